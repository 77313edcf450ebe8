import {PRESALE_TYPE} from '@/constants/campaign'
import {t} from '@/services/intl'
import {needsPrescription} from '@/utils/medicine'
import {formatPrice} from '@/utils/price'
import {runningPromotionOf} from '../data/promotion'
import type {ItemDynamicData} from '../data/records'

/**
 * The price with which an item is shared. `originalPrc` is set only if a promotion has lowered the price, and never for a
 * prescription medicine. `deposit` is a text, set only for a presale with a deposit.
 */
export function offerOf(item: Pick<ItemDynamicData, 'price' | 'singlePromotion'>, medicineType?: string | null) {
  const {price} = item
  const {activity, activityPrice: now, presellPay} = runningPromotionOf(item) ?? {}
  const isLower = now != null && price != null && now < price
  const hasDeposit = activity?.preSellPayTypeDict === PRESALE_TYPE.deposit
  return {
    price: isLower ? now : price,
    ...(isLower && !needsPrescription(medicineType) && {originalPrc: price}),
    ...(hasDeposit && {deposit: t('order.presaleStage.goodsDeposit', {amount: formatPrice({price: presellPay})})}),
  }
}
