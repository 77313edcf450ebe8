import {formatPrice} from '@/utils/price'

type Amount = number | null | undefined

export const amount = (price: Amount) => formatPrice({price})

/** Writes a discount: "-¥10.00", or "¥0.00" without one. */
export const deduction = (price: Amount) => amount(-(price ?? 0))
