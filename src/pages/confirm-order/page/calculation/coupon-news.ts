import type {Calculation} from '@/api/trade/checkout'
import {isForGoods} from '@/components/coupon/worth'
import {t} from '@/services/intl'
import {errorModal} from '@/utils/dialogs'
import {ordersOf} from '../../shared/goods'

const offeredIn = (answer: Calculation) => [
  ...(answer.renderTradeContractRspVO?.availablePlatformCouponList ?? []),
  ...ordersOf(answer).flatMap(({availableShopCouponList}) => availableShopCouponList ?? []),
]

/**
 * Tells the buyer if the coupon that pays for their goods can't be used any more, as in another shop. They would have to
 * pay now, so the message stays until they have read it.
 */
export function showCouponNews(shown: Calculation, now: Calculation) {
  const used = offeredIn(shown).find((entry) => entry.checked && isForGoods(entry))?.coupon
  if (!used || offeredIn(now).some(({coupon}) => coupon?.id === used.id)) return
  errorModal(t('common.modal.tipTitle'), t('common.couponItem.unavailable'), undefined, {about: used.couponName})
}
