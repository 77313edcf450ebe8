/*
 * Joins the shared slot, the render cycle of `useRenders` and the buyer's actions into one
 * checkout object. Several actions write their choice to the slot first and then call `change`,
 * which asks the backend again; its answer arrives as `rendered` and rebuilds the checkout. Until
 * the first answer the checkout is null.
 */
import {useEffect, useMemo} from 'react'
import {OPERATION_PROMOTION_TYPE} from '@/constants/campaign'
import {refresh, useCommonData} from '@/services/common-data'
import {NavigationService, useIsScreenShown} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {couponChange} from './changes/coupons'
import type {Checkout, CheckoutActions} from './context'
import {hasOrder, paramsOf} from './params'
import {getSlot, useRenders, writeSlot} from './render/use-renders'

/** The order that is about to be placed, and what the buyer can do with it. */
export function useOpenCheckout(route: Partial<RouteParams['PreOrder']>) {
  const {preOrderCommonData: slot} = useCommonData()
  const redirect = slot?.redirectParams
  // Depends on the redirect alone, so that writing a note or a delivery time to the slot doesn't
  // rebuild the params.
  const params = useMemo(() => paramsOf(route, {redirectParams: redirect}), [route, redirect])
  const {rendered, isRendering, isError, change, changeMethod, getRequest, hasSwitched} = useRenders(route)

  const answer = rendered?.answer
  const actions = useMemo(
    (): CheckoutActions => ({
      reload: () => change(),
      changeMethod,
      async changeAddress(selectedAddress) {
        // `hasSwitched` stays true once the checkout has changed the way of delivery by itself, so
        // later address changes go out without `addressChange` as well.
        const isFar = getSlot().redirectParams?.overCoveredArea || hasSwitched()
        // The write is awaited because the next request is built from the slot.
        await writeSlot({selectedAddress})
        change({selectedAddress, ...(!isFar && {addressChange: true})})
      },
      async changeTime(shopId, time) {
        await writeSlot({deliveryTimeMap: {...getSlot().deliveryTimeMap, [shopId]: time}})
        change()
      },
      changeRiders(shopId, type) {
        // `getRequest` includes changes still waiting for an answer. If shop 1 and then shop 2 are
        // changed in quick succession, the second request carries both entries.
        const {deliveryTypeChangeInfo: now} = getRequest()
        change({deliveryTypeChangeInfo: {...now, shopIdAndTypeMap: {...now?.shopIdAndTypeMap, [shopId]: type}}})
      },
      chooseCoupon(choice, shopId) {
        change({...couponChange(answer ?? {}, getRequest(), choice, shopId), ...justChanged('coupon')})
      },
      async usePoints(isWanted) {
        await writeSlot({enablePointDeduction: isWanted})
        const {usedPointNum} = answer?.renderTradeContractRspVO ?? {}
        const isInPointsMall = getSlot().redirectParams?.tradeType === 'point'
        // In the points mall only the wish itself is sent; elsewhere the points used in the last
        // answer go with it.
        change({enablePointDeduction: isWanted, ...(!isInPointsMall && {usedPointNum, ...justChanged('point')})})
      },
      async useCommission(isWanted) {
        await writeSlot({wantsCommission: isWanted})
        change()
      },
      async openCards() {
        // Awaited before navigating, so that the answer and request are stored when the card page
        // opens.
        await refresh('cardCommonData', {preOrderData: answer ?? {}, renderParams: getRequest()})
        NavigationService.navigate('SelectCard', {selectedCards: getSlot().selectedCards})
      },
    }),
    [answer, change, changeMethod, getRequest, hasSwitched],
  )

  // The balance of an old order has nothing to do with what was last chosen here.
  useEffect(() => {
    if (route.orderSource === 'order') void refresh('preOrderCommonData', {})
  }, [route.orderSource])

  // Other pages write what is chosen there into the slot: each return asks how the order stands with it.
  const isShown = useIsScreenShown()
  // Reduced to a yes or no outside the effect: with the slot itself as a dependency, each write to
  // it would trigger another request.
  const isThere = hasOrder(route, slot)
  useEffect(() => {
    if (!isShown) return
    if (isThere) change()
    else NavigationService.replace('Cart')
  }, [isShown, isThere, change])

  // `visible` and `contract` fall back to empty objects, so components can read their fields
  // without checking for them first.
  const checkout = useMemo(
    (): Checkout | null =>
      rendered
        ? {
            ...rendered,
            ...actions,
            params,
            visible: rendered.answer.visibleTO ?? {},
            contract: rendered.answer.renderTradeContractRspVO ?? {},
          }
        : null,
    [rendered, actions, params],
  )
  return {checkout, isRendering, isError, reload: actions.reload}
}

const justChanged = (benefit: keyof typeof OPERATION_PROMOTION_TYPE) => ({
  extraParam: {currentPromotionType: OPERATION_PROMOTION_TYPE[benefit]},
})
