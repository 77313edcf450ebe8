import type {CouponCondition, MemberCoupon} from '@/api/coupon'
import {discountFigure, t} from '@/services/intl'
import {formatThreshold} from '@/utils/price'
import {readJson} from '@/utils/json'

/** Whether the coupon is exchanged for goods, instead of reducing a price. */
export const isForGoods = ({coupon, discount}: MemberCoupon) =>
  discount?.discountContentTypeDict === 'ITEM' || coupon?.couponTypeDict === 'ITEM'

/** `value` is an amount in yuan. For a percentage it is the number before "折" or "% off". */
export function worthOf({coupon, discount}: MemberCoupon) {
  const type = coupon?.extendType || coupon?.couponTypeDict
  const isPercentage = type === 'DISCOUNT' || (type === 'LIVE' && discount?.tool?.toolCodeDict === 'DISCOUNT')
  const value = discount?.discountContents?.[0]?.discount?.fee?.value?.value
  return {value: isPercentage ? discountFigure(value) : value, isPercentage}
}

/** The purchase that the coupon requires, in yuan or in pieces. `NaN` if the condition can't be read. */
export function thresholdOf({discount}: MemberCoupon, kind: 'AMOUNT' | 'QUANTITY') {
  const text = discount?.discountContents?.[0]?.useCondition
  const conditions = text ? readJson<CouponCondition | null>(text, null)?.conditions : []
  return Array.isArray(conditions) ? Number(conditions.findLast((one) => one?.left === kind)?.right ?? 0) : NaN
}

/** An unreadable condition gives an empty text, because it must not look as if there were no condition. */
export function conditionTextOf(coupon: MemberCoupon) {
  const amount = thresholdOf(coupon, 'AMOUNT')
  const quantity = thresholdOf(coupon, 'QUANTITY')
  if (Number.isNaN(amount) || Number.isNaN(quantity)) return ''
  const fee = formatThreshold(amount)
  if (amount && quantity) return t('common.couponItem.overAmountAndQuantity', {needFee: fee, needQuantity: quantity})
  if (quantity) return t('common.couponItem.overQuantity', {quantity})
  return amount ? t('common.couponItem.overAmount', {fee}) : t('common.couponItem.threshold')
}
