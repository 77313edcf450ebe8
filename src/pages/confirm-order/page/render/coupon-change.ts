import type {CouponChoices, TradeRenderResult} from '@/api/trade/checkout'
import {ordersOf} from '../../shared/goods'
import type {CouponChoice} from '../context'
import {couponId, couponIds} from './selections'

/**
 * Changes the coupon of a shop or of the platform. A shop's new coupon changes the sum, so the backend chooses the
 * platform's coupon again.
 */
export function couponChange(
  answer: TradeRenderResult,
  current: CouponChoices | undefined,
  {coupon, forceUnuse}: CouponChoice,
  shopId: number | undefined,
): CouponChoices {
  const ofPlatform = answer.renderTradeContractRspVO?.availablePlatformCouponList ?? []
  const chosen = coupon && couponId(coupon)
  if (shopId === undefined) {
    return {
      noUsePlatformCoupon: forceUnuse,
      chosenPlatformCoupon: chosen,
      availablePlatformCouponIdList: couponIds(ofPlatform),
    }
  }
  const own = ordersOf(answer).find(({shop}) => shop?.id === shopId)
  return {
    chosenShopCouponList: [
      ...(current?.chosenShopCouponList ?? []).filter(({shop}) => shop?.id !== shopId),
      {
        shop: own?.shop,
        noUseShopCoupon: forceUnuse,
        chosenBenefit: chosen,
        availableShopCouponIdList: couponIds(own?.availableShopCouponList ?? []),
      },
    ],
    noUsePlatformCoupon: !ofPlatform.some(({checked}) => checked),
    chosenPlatformCoupon: null,
  }
}
