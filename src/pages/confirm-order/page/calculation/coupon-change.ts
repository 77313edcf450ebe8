import {uniqBy} from 'es-toolkit/array/uniqBy'
import type {Calculation, CouponChoices, OfferedCoupon} from '@/api/trade/checkout'
import {ordersOf} from '../../shared/goods'
import type {CouponChoice} from '../context'
import {couponId, couponIds, couponsIn} from './selections'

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
  const newest = {
    shop: own?.shop,
    noUseShopCoupon: forceUnuse,
    chosenBenefit: chosen,
    availableShopCouponIdList: couponIds(own?.availableShopCouponList ?? []),
  }
  const {chosenShopCouponList: used = []} = couponsIn(answer, {})
  // A backend may use no other shop coupons than those in this list. So the list also names those of the other shops.
  const ofShops = uniqBy([newest, ...(current?.chosenShopCouponList ?? []), ...used], ({shop}) => shop?.id)
  // A coupon can be used only once. If another shop has used the new one so far, the list leaves that shop out.
  const [, ...others] = uniqBy(ofShops, ({shop, chosenBenefit}) => chosenBenefit?.couponId ?? shop)
  return {chosenShopCouponList: [...others, newest], chosenPlatformCoupon: null}
}

/** The coupons as the buyer has ticked them. The last answer may know nothing of that yet. */
export function asTicked(offered: OfferedCoupon[], choices: CouponChoices = {}, shopId: number | undefined) {
  const ofShop = choices.chosenShopCouponList?.find(({shop}) => shop?.id === shopId)
  const isDeclined = shopId === undefined ? choices.noUsePlatformCoupon : ofShop?.noUseShopCoupon
  const chosen = shopId === undefined ? choices.chosenPlatformCoupon : ofShop?.chosenBenefit
  return offered.map((entry) => ({
    ...entry,
    checked: !isDeclined && (chosen ? chosen.couponId === entry.coupon?.id : entry.checked),
  }))
}
