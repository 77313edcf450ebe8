import type {Calculation, CouponChoices} from '@/api/trade/checkout'
import {ordersOf} from '../../shared/goods'
import type {CouponChoice} from '../context'
import {couponId, couponIds} from './selections'

/**
 * Changes the coupon of a shop or of the platform. A shop's new coupon changes the sum, so the backend chooses the
 * platform's coupon again, unless the buyer wants none of the platform's.
 */
export function couponChange(
  answer: Calculation,
  current: CouponChoices | undefined,
  {coupon, forceUnuse}: CouponChoice,
  shopId: number | undefined,
): CouponChoices {
  const chosen = coupon && couponId(coupon)
  if (shopId === undefined) {
    const offered = answer.renderTradeContractRspVO?.availablePlatformCouponList ?? []
    return {
      noUsePlatformCoupon: forceUnuse,
      chosenPlatformCoupon: chosen,
      availablePlatformCouponIdList: couponIds(offered),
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
    chosenPlatformCoupon: null,
  }
}
