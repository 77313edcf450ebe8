// An item's packs and models are its SKUs. The buyer finds one by choosing a value for each attribute, such as colour
// and size.

interface SkuValue {
  attrKey: string
  attrVal: string
}

interface Sku {
  skuStatusDict?: string | null
  skuStatus?: string | null
  attributes?: readonly SkuValue[] | null
}

/** The value chosen for each attribute: `{颜色: '红'}`. */
export type SkuChoice = Readonly<Record<string, string>>

/** A SKU without a status counts as on sale. */
export const isOnSale = ({skuStatusDict, skuStatus}: Sku) =>
  skuStatusDict === 'ENABLED' || (skuStatus ?? skuStatusDict ?? 'ENABLED') === 'ENABLED'

const carries = ({attributes}: Sku, key: string, value: string | undefined) =>
  !!attributes?.some(({attrKey, attrVal}) => attrKey === key && attrVal === value)

export const choiceOf = (sku?: Sku | null): SkuChoice =>
  Object.fromEntries((sku?.attributes ?? []).map(({attrKey, attrVal}) => [attrKey, attrVal]))

/** Adds the pressed value to the choice, or removes it if it was chosen already. */
export function pressValue(choice: SkuChoice, {attrKey, attrVal}: SkuValue): SkuChoice {
  const {[attrKey]: old, ...others} = choice
  return old === attrVal ? others : {...others, [attrKey]: attrVal}
}

/**
 * Whether a value can still be chosen: for each value chosen in another row, some SKU on sale has both. That may be a
 * different SKU for each, so the buyer can move from one SKU to another, row by row.
 */
export function goesWith(skus: readonly Sku[], choice: SkuChoice, {attrKey, attrVal}: SkuValue) {
  const partners = skus.filter((sku) => isOnSale(sku) && carries(sku, attrKey, attrVal))
  const others = Object.entries(choice).filter(([key]) => key !== attrKey)
  return partners.length > 0 && others.every(([key, value]) => partners.some((sku) => carries(sku, key, value)))
}

/** The SKU of a complete choice, even if it isn't on sale. */
export const findSku = <One extends Sku>(skus: readonly One[], choice: SkuChoice) =>
  skus.find(
    ({attributes}) => attributes?.length && attributes.every(({attrKey, attrVal}) => choice[attrKey] === attrVal),
  )
