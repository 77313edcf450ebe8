/*
 * Ties the loader of one checkout to the screen. The route and the slot's `redirectParams` give
 * `params`, these give a loader, and the answers in the loader's store become the `Checkout` that
 * the page reads. The buyer's choices go the other way: each action turns one into changes for the
 * loader, whose new answer then rebuilds the checkout. Calculation starts with the focus of the
 * screen, not with the creation of the loader.
 */
import {useCallback, useMemo} from 'react'
import {useStore} from 'zustand'
import {OPERATION_PROMOTION_TYPE} from '@/constants/campaign'
import {useLeaveWithoutCheckout} from '@/hooks/use-leave-without-checkout'
import {useTellFailure} from '@/hooks/use-tell-failure'
import {refresh, useCommonData} from '@/services/common-data'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {ordersOf} from '../shared/goods'
import type {Answered, Checkout, CheckoutActions} from './context'
import {hasOrder, paramsOf} from './params'
import type {CheckoutParams} from './params'
import {createCheckoutLoader} from './calculation/checkout-loader'
import {couponChange} from './calculation/coupon-change'
import {getSlot} from './slot'

export function useOpenCheckout(route: Partial<RouteParams['PreOrder']>) {
  const {preOrderCommonData: slot} = useCommonData()
  // Each page that opens the checkout writes a new `redirectParams`, so another object means another order.
  const input = route.tradeContractId ? undefined : slot?.redirectParams
  // `route` has to stay the same object between renders. Another one would give new `params` and
  // so a new loader.
  const params = useMemo(() => paramsOf(route, {redirectParams: input}), [route, input])
  const loader = useMemo(() => createCheckoutLoader(params), [params])
  const {answered, calculation, error} = useStore(loader.store)
  useTellFailure(error)

  // Other pages write their choices into the slot, so each return has the order calculated again.
  const isThere = hasOrder(route, slot)
  useLeaveWithoutCheckout(isThere)
  useScreenFocusEffect(
    useCallback(() => {
      // Without an order nothing is calculated, so there is nothing to stop either.
      if (!isThere) return
      loader.calculateOnReturn()
      return loader.stop
    }, [isThere, loader]),
  )

  const checkout = useMemo((): Checkout | null => {
    // Is null before the first answer, and also once the order has gone, even if the store still
    // holds an answer.
    if (!answered || !isThere) return null
    const {answer, choices} = answered
    const {visibleTO, renderTradeContractRspVO} = answer
    return {
      ...answered,
      ...actionsFor(loader, answered, params),
      params,
      method: choices.selectedDeliveryMethod,
      visible: visibleTO ?? {},
      contract: renderTradeContractRspVO ?? {},
      orders: ordersOf(answer),
    }
  }, [answered, isThere, loader, params])
  return {checkout, isCalculating: !!calculation, error, reload: () => void loader.calculate()}
}

/**
 * Built again for each answer, so `answer` and `isFar` belong to what the buyer sees. `getSlot`
 * and `getRequest` are called at the press instead, so that a choice builds on the newest ones.
 */
const actionsFor = (
  {calculate, whilePlacing, undo, choose, chooseMethod, getRequest}: ReturnType<typeof createCheckoutLoader>,
  {answer, isFar}: Answered,
  {isPointsMall}: CheckoutParams,
): CheckoutActions => ({
  reload: () => void calculate(),
  whilePlacing,
  undo,
  changeMethod: chooseMethod,
  changeAddress: (selectedAddress) => choose({selectedAddress}, isFar ? {} : {addressChange: true}),
  // Copies the other shops' times: with a time for shop 7 in the slot, a choice for shop 9 passes
  // both on.
  changeTime: (shopId, time) => choose({deliveryTimeMap: {...getSlot().deliveryTimeMap, [shopId]: time}}),
  changeRiders(shopId, type) {
    const {deliveryTypeChangeInfo: now} = getRequest()
    const shopIdAndTypeMap = {...now?.shopIdAndTypeMap, [shopId]: type}
    // Keeps the other fields of the change and the types of the other shops.
    choose({deliveryTypeChangeInfo: {...now, shopIdAndTypeMap}})
  },
  chooseCoupon(choice, shopId) {
    const {selectedCoupons} = getSlot()
    const change = couponChange(answer, selectedCoupons, choice, shopId)
    choose({selectedCoupons: {...selectedCoupons, ...change}}, justChanged('coupon'))
  },
  useNewCoupon: () => choose({}, {}), // An empty `latestChange` also counts as a choice, so another price is no news.
  usePoints(isWanted) {
    const {usedPointNum} = answer.renderTradeContractRspVO ?? {}
    // In the points mall only the wish itself is passed on. Elsewhere the points of the last
    // answer go with it.
    choose(
      {enablePointDeduction: isWanted},
      {enablePointDeduction: isWanted, ...(!isPointsMall && {usedPointNum, ...justChanged('point')})},
    )
  },
  useCommission: (isWanted) => choose({wantsCommission: isWanted}),
  async openCards() {
    // Awaited, so that the answer and its request are stored before the page for the cards opens.
    await refresh('cardCommonData', {preOrderData: answer, calculationRequest: getRequest()})
    NavigationService.navigate('SelectCard', {selectedCards: getSlot().selectedCards})
  },
})

const justChanged = (benefit: keyof typeof OPERATION_PROMOTION_TYPE) => ({
  extraParam: {currentPromotionType: OPERATION_PROMOTION_TYPE[benefit]},
})
