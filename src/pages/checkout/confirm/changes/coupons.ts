/*
 * Turns one coupon choice into the choices for the whole order, from the last rendered answer and
 * the choices made so far.
 */
import type {CouponChoices, TradeRenderResult} from '@/api/trade/checkout'
import type {CouponChoice} from '../context'
import {shopOf} from '../render/request'
import {couponId, couponIds} from '../render/selections'

/** With another coupon of a shop, the platform's is chosen anew: what the order comes to decides which one counts. */
export function couponChange(
  {renderTradeContractRspVO}: TradeRenderResult,
  current: CouponChoices | undefined,
  {coupon, forceUnuse}: CouponChoice,
  shopId: number | undefined,
): CouponChoices {
  const {availablePlatformCouponList, renderTradeOrderTOList} = renderTradeContractRspVO ?? {}
  const ofPlatform = availablePlatformCouponList ?? []
  const chosen = coupon && couponId(coupon)
  // Compared with `undefined` and not by truthiness, so a shop with the id 0 still counts as a
  // shop.
  if (shopId === undefined) {
    return {
      noUsePlatformCoupon: forceUnuse,
      chosenPlatformCoupon: chosen,
      availablePlatformCouponIdList: couponIds(ofPlatform),
    }
  }
  const orders = renderTradeOrderTOList ?? []
  const own = orders.find(({shop}) => shop?.id === shopId)
  // The shop's earlier entry is filtered out before the new one is added. With choices for shops 1
  // and 2, another coupon for 2 leaves 1 as it was and one entry for 2.
  return {
    chosenShopCouponList: [
      ...(current?.chosenShopCouponList ?? []).filter(({shop}) => shop?.id !== shopId),
      {
        shop: shopOf(orders, shopId),
        noUseShopCoupon: forceUnuse,
        chosenBenefit: chosen,
        availableShopCouponIdList: couponIds(own?.availableShopCouponList ?? []),
      },
    ],
    noUsePlatformCoupon: !ofPlatform.some(({checked}) => checked),
    chosenPlatformCoupon: null,
  }
}
