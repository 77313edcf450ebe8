import {round} from './round'

/** Every amount is in yuan, whatever the language. */
export const CURRENCY = '¥'

type Amount = number | string | null | undefined

interface SplitOptions {
  /** Leaves out ".00", as coupons and conditions do: "¥20", but "¥12.50". */
  isShort?: boolean | undefined
  /** Puts a plus before an amount that somebody gets: "+¥5.00". */
  isGain?: boolean | undefined
}

/** -1234.5 → "-¥", "1,234" and ".50". A text that is no amount, such as "面议", stays whole. A missing price is "-". */
export function splitPrice(price: Amount, {isShort, isGain}: SplitOptions = {}) {
  const amount = price == null || price === '' ? NaN : Number(String(price).replaceAll(',', ''))
  if (Number.isNaN(amount)) return {sign: '', whole: typeof price === 'string' && price ? price : '-', decimals: ''}
  const value = round(Math.abs(amount), 2)
  const mark = !value ? '' : amount < 0 ? '-' : isGain ? '+' : ''
  const [whole = '', decimals = ''] = value.toFixed(2).split('.')
  return {
    sign: mark + CURRENCY,
    whole: whole.replace(/\B(?=(\d{3})+$)/g, ','),
    decimals: isShort && decimals === '00' ? '' : `.${decimals}`,
  }
}

interface PriceOptions extends SplitOptions {
  price: Amount
  /** Whether "¥" stands in front. Leave it out in texts that name the unit themselves, such as "满99元". */
  isPrefix?: boolean
}

/** "¥1,234.50", or "-¥5.00" for a reduction. */
export function formatPrice({price, isPrefix = true, ...options}: PriceOptions) {
  const {sign, whole, decimals} = splitPrice(price, options)
  return `${isPrefix ? sign : sign.replace(CURRENCY, '')}${whole}${decimals}`
}

/** The amount that a coupon or a campaign asks for or takes off, in texts such as "满99元" and "Spend ¥99". */
export const formatThreshold = (price: Amount) => formatPrice({price, isShort: true, isPrefix: false})

/** Whether the old price was higher, and so is shown crossed out beside the new one. Unknown prices aren't compared. */
export const isReduced = (price?: number | string | null, originPrice?: number | string | null) =>
  price != null && Number(originPrice ?? 0) > Number(price)

/** Yuan → whole cents. An empty or missing amount is returned as it is. */
export const toCents = <Other>(amount: number | string | Other) =>
  typeof amount === 'number' || (typeof amount === 'string' && amount)
    ? Number((Number(amount) * 100).toFixed(0))
    : amount

/** Chinese shops write a price reduced to 85 % as "8.5" tenths. */
export const formatPercent = (percent: number) => (percent / 10).toFixed(percent % 10 ? 1 : 0)

export interface PricedItem {
  /** The price in a campaign. 0 means that the item is free. */
  discountPrice?: number | null
  lowPrc?: number | null
  salePrc?: number | null
  campaigns?: readonly {playType?: string | null; memberPrice?: number | null}[] | null
}

/** The lowest price that everybody can get. */
export const getLowPrice = (item: PricedItem = {}) =>
  item.discountPrice ?? (item.lowPrc || (item.salePrc ?? item.lowPrc))

export const getMemberPrice = (item: PricedItem = {}) =>
  item.campaigns?.find(({playType}) => playType === 'MEMBERBENEFITS')?.memberPrice || 0

/** Whether an item shows its member price, which then replaces other prices and campaigns. */
export const hasMemberPrice = (item: PricedItem) =>
  getMemberPrice(item) !== 0 && getMemberPrice(item) < (getLowPrice(item) ?? 0)
