interface PriceOptions {
  price: number | string
  /** The divisor: 100 for amounts in cents. */
  percent?: number
  /** Digits behind the point. */
  decimal?: number
  /** Leaves out zeros at the end. */
  isSimple?: boolean
  needComma?: boolean
}

const AMOUNT = /^[+-]?(0|[1-9]\d*)(\.\d+)?$/

/** 1234.5 → "1,234.50". What is no amount comes back as it is, so that "-" or "面议" can stand in its place. */
export function formatPrice({price, percent = 1, decimal = 2, isSimple = false, needComma = true}: PriceOptions) {
  if (!AMOUNT.test(String(price))) return price
  if (percent === 0) return 0
  const scale = 10 ** decimal
  const rounded = Math.round((Number(price) / percent) * scale) / scale
  const [whole = '', fraction = ''] = (rounded || 0).toFixed(decimal).split('.')
  const digits = isSimple ? fraction.replace(/0+$/, '') : fraction
  const grouped = needComma ? whole.replace(/\B(?=(\d{3})+$)/g, ',') : whole
  return digits ? `${grouped}.${digits}` : grouped
}

/** Whether a price was lowered, so that the old one shows crossed out beside it. */
export const isShowOriginPrice = (price?: number | string | null, originPrice?: number | string | null) =>
  Number(originPrice ?? 0) > Number(price ?? 0)

/** Yuan → whole cents. What is no amount comes back as it is. */
export const centFormat = <Other>(amount: number | string | Other) =>
  typeof amount === 'number' || (typeof amount === 'string' && amount)
    ? Number((Number(amount) * 100).toFixed(0))
    : amount

/** A price reduced to 85 % is sold at "8.5" tenths, as Chinese shops say. */
export const formatPercent = (percent: number) => (percent / 10).toFixed(percent % 10 ? 1 : 0)

export interface PricedItem {
  /** The price of a campaign; 0 gives the item away. */
  discountPrice?: number | null
  lowPrc?: number | null
  salePrc?: number | null
  campaigns?: readonly {playType?: string | null; memberPrice?: number | null}[] | null
}

/** What everybody pays for an item, at its cheapest. */
export const getLowPrice = (item: PricedItem = {}) => item.discountPrice ?? (item.lowPrc || item.salePrc || 0)

/** What members pay for an item, 0 without such a price. */
export const getMemberPrice = (item: PricedItem = {}) =>
  item.campaigns?.find(({playType}) => playType === 'MEMBERBENEFITS')?.memberPrice || 0

/** Whether an item shows its member price, which then takes the place of other prices and campaigns. */
export const hasMemberPrice = (item: PricedItem) =>
  getMemberPrice(item) !== 0 && getMemberPrice(item) < getLowPrice(item)

/** Every amount is in yuan, whatever the language. */
export const CURRENCY = '¥'

interface AmountOptions extends Omit<PriceOptions, 'price'> {
  price: PriceOptions['price'] | null | undefined
  isPrefix?: boolean
}

/** "¥1,234.50". An amount that the backend left out reads "-". */
export const formatPriceNumber = ({price, isPrefix = true, ...options}: AmountOptions) =>
  price == null ? '-' : `${isPrefix ? CURRENCY : ''}${formatPrice({price, ...options})}`
