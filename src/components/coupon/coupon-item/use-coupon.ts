/*
 * Gives the button of one coupon its three actions: receive the offer, show the user's own
 * coupons, or use the coupon. All of them run through the same `press`, so they share one busy
 * state. Using a coupon for goods asks the backend for those goods and opens the checkout with
 * them, while another coupon opens the search with the coupon as its purpose. Failures are
 * reported to the caller's callback and then thrown on.
 */
import {delay} from 'es-toolkit/promise/delay'
import {postApiCouponWebCouponGetCouponGoodsInfo} from '@/api/coupon'
import type {MemberCoupon} from '@/api/coupon'
import {couponIdOf, receiveOffer} from '@/components/coupon/offers'
import {isForGoods} from '@/components/coupon/worth'
import {DEFAULT_ADDRESS} from '@/constants/address'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Toast} from '@/kit/toast'
import {openCheckout} from '@/services/checkout/input'
import type {CheckoutInput} from '@/services/checkout/input'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, createStillWanted} from '@/services/navigation'
import {districtsOf} from '@/utils/address'

export interface CouponCallbacks {
  onFailure?: ((coupon: MemberCoupon) => void) | undefined
  onReceived?: ((offer: MemberCoupon) => void) | undefined
  /** Called only in the cart's tab, where a new coupon may change the prices. */
  onReceivedInCart?: (() => unknown) | undefined
}

export function useCoupon(data: MemberCoupon, {onFailure, onReceived, onReceivedInCart}: CouponCallbacks) {
  // The error is thrown again after the callback, so the steps that follow in `receive` are
  // skipped and `press` still sees the failure.
  const attempt = async (action: () => Promise<unknown>) => {
    try {
      await action()
    } catch (error) {
      onFailure?.(data)
      throw error
    }
  }

  const receive = async () => {
    // A guest only gets a hint here. The request is sent all the same, with the option that leads
    // to the login.
    if (!getCommonData().user.id) Toast.info(t('common.couponItem.login'), 2)
    await attempt(() => receiveOffer(data))
    Toast.info(t('common.couponItem.applySuccess'))
    onReceived?.(data)
    if (isCartTab()) await onReceivedInCart?.()
    await delay(DOUBLE_TAP_MS) // The button now uses the coupon. The second tap of a double tap must not do that.
  }
  const orderGoods = async () => {
    // This is created before the request and asked after it, so a late answer doesn't open the
    // checkout once the check says no.
    const isStillShown = createStillWanted()
    const order = await getOrder(data)
    if (await isStillShown()) await openCheckout(order, 'itemDetail')
  }
  const use = async () => {
    if (isForGoods(data)) await attempt(orderGoods)
    else {
      // An id of 0 counts as missing here. `id` comes first, unlike in `couponIdOf`: `{id: 5,
      // couponId: 9}` searches with 5.
      const couponId = data.coupon?.id || data.coupon?.couponId || undefined
      NavigationService.navigate('Search', {couponId, purpose: {coupon: data}})
    }
  }
  const [press, isBusy] = useSendOnce((action: typeof use) => action())
  const showOwn = async () => NavigationService.navigate('MyCoupon')
  return {receive: () => press(receive), received: () => press(showOwn), use: () => press(use), isBusy}
}

/**
 * Without a current route the answer is false.
 */
const isCartTab = () => ['TabCart', 'AliasTabCart'].includes(NavigationService.getCurrentNav()?.name ?? '')

/**
 * Makes one order line per item, from its first SKU only. An `eachQty` of 6 orders 6 pieces, and a
 * missing one or 0 orders 1. A null answer gives an order without lines.
 */
async function getOrder(data: MemberCoupon): Promise<CheckoutInput> {
  const answer = await postApiCouponWebCouponGetCouponGoodsInfo({couponId: couponIdOf(data)}, {focusLogin: true})
  const orderLineList = (answer?.itemList ?? []).map(({id, shopId, skuList}) => {
    const sku = skuList?.[0]
    const quantity = sku?.eachQty || 1
    return {
      skuShopRelation: {id: sku?.id},
      shopItem: {id},
      shop: {id: shopId},
      itemBusinessTypeDict: 'NORMAL',
      tradeQty: quantity,
      orderedQty: quantity,
    }
  })
  const locationList = districtsOf(DEFAULT_ADDRESS)
  return {orderLineList, locationList, tradeType: 'bbc', disableItemCoupon: false}
}
