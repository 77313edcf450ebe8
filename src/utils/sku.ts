// Which of an item's packs and models ("SKUs") the chosen values lead to, and which values still go together.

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

const isOnSale = ({skuStatusDict, skuStatus}: Sku) => skuStatusDict === 'ENABLED' || skuStatus === 'ENABLED'

const carries = ({attributes}: Sku, key: string, value: string | undefined) =>
  !!attributes?.some(({attrKey, attrVal}) => attrKey === key && attrVal === value)

export const choiceOf = (sku?: Sku | null): SkuChoice =>
  Object.fromEntries((sku?.attributes ?? []).map(({attrKey, attrVal}) => [attrKey, attrVal]))

/** What a press on a value makes of the choice. A second press takes the value back. */
export function pressValue(choice: SkuChoice, {attrKey, attrVal}: SkuValue): SkuChoice {
  const {[attrKey]: old, ...others} = choice
  return old === attrVal ? others : {...others, [attrKey]: attrVal}
}

/**
 * Whether a value goes with the choice: for each value chosen in another row, some SKU on sale carries both. That may be
 * a different SKU for each, so the buyer can move from one to another a row at a time.
 */
export function goesWith(skus: readonly Sku[], choice: SkuChoice, {attrKey, attrVal}: SkuValue) {
  const partners = skus.filter((sku) => isOnSale(sku) && carries(sku, attrKey, attrVal))
  const others = Object.entries(choice).filter(([key]) => key !== attrKey)
  return partners.length > 0 && others.every(([key, value]) => partners.some((sku) => carries(sku, key, value)))
}

/** The SKU that a full choice means, whether it is on sale or not. */
export const findSku = <One extends Sku>(skus: readonly One[], choice: SkuChoice) =>
  skus.find(
    ({attributes}) => attributes?.length && attributes.every(({attrKey, attrVal}) => choice[attrKey] === attrVal),
  )
