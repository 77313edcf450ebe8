import {formatPrice} from '@/utils/price'

type Amount = number | string | null | undefined

export const amount = (price: Amount) => formatPrice({price: price ?? 0})

/** Such as "-¥10.00", or "¥0.00" if nothing is taken off. */
export const deduction = (price: Amount) => amount(-Number(price ?? 0))
