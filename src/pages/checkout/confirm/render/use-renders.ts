import {useRef, useState} from 'react'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {RequestError} from '@/api/request'
import {postApiTradeOrderRender, postApiTradeOrderRenderPresale} from '@/api/trade/checkout'
import type {TradeRenderRequest, TradeRenderResult} from '@/api/trade/checkout'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useStillShown} from '@/hooks/use-still-shown'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {defaultFirst} from '@/services/address'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {paramsOf} from '../params'
import {readAnswer} from './answer'
import {methodFor, methodsOf, toFulfillment} from './methods'
import {linesOf, renderRequestOf, sentIdOf, shopTypeChange} from './request'
import {choicesAfter} from './selections'
import {tellObstacle} from './verdict'

const {pickup, online} = ORDER_DELIVERY_METHOD

type Change = Partial<TradeRenderRequest>

interface Rendered {
  answer: TradeRenderResult
  methods: DeliveryMethod[]
  method: DeliveryMethod | undefined
  hasAddresses: boolean
}

interface Memory {
  turn: number
  /** Changes that no answer has taken up yet: a request that overtakes another one asks for them too. */
  changes: Change
  /** The way of delivery that was last asked for. */
  asked: DeliveryMethod | undefined
  /** What the goods allowed at first. */
  ways: string[] | undefined
  /** The checkout has changed the way of delivery by itself: ever, and since the buyer last did something. */
  hasSwitched: boolean
  hasJustSwitched: boolean
}

export const getSlot = (): CheckoutCommonData => getCommonData().preOrderCommonData ?? {}

export const writeSlot = (changes: Partial<CheckoutCommonData>) =>
  refresh('preOrderCommonData', (now) => ({...now, ...changes}))

/**
 * Asks the backend how the order stands, and takes over what its answer chooses. Only the newest request counts, and only
 * while the checkout shows: behind another page, the buyer may be choosing something else.
 */
export function useRenders(route: Partial<RouteParams['PreOrder']>) {
  const [rendered, setRendered] = useState<Rendered>()
  const [isRendering, setRendering] = useState(false)
  const [isError, setError] = useState(false)
  const isStillShown = useStillShown()
  const memory = useRef<Memory>({
    turn: 0,
    changes: {},
    asked: undefined,
    ways: undefined,
    hasSwitched: false,
    hasJustSwitched: false,
  })

  const getRequest = usePersistFn((): TradeRenderRequest => {
    const slot = getSlot()
    return {...renderRequestOf(paramsOf(route, slot), slot, getCommonData().referralSource), ...memory.current.changes}
  })

  const render = usePersistFn(async (change: Change = {}) => {
    const now = memory.current
    const turn = ++now.turn
    now.changes = {...now.changes, ...change}
    const request = getRequest()
    const isWanted = async () => (await isStillShown()) && turn === now.turn
    setRendering(true)
    setError(false)
    try {
      const ask = route.tradeContractId ? postApiTradeOrderRenderPresale : postApiTradeOrderRender
      const [answer, addresses] = await Promise.all([
        ask(request),
        getApiBasicAddressList(undefined, {quiet: true}).catch(() => undefined),
      ])
      if (await isWanted()) await apply(readAnswer(answer), request, addresses)
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      if (await isWanted()) await giveUp()
    } finally {
      if (turn === now.turn) setRendering(false)
    }
  })

  async function apply(answer: TradeRenderResult, request: TradeRenderRequest, list?: ReceiveAddress[] | null) {
    const now = memory.current
    const slot = getSlot()
    const params = paramsOf(route, slot)
    const {bizArea, selectedAddress} = answer.renderTradeContractRspVO ?? {}
    const ways = bizArea ?? []
    const isFirst = !now.ways
    now.ways ??= ways
    const methods = methodsOf(now.ways.length ? now.ways : ways, params, answer)
    const fitting = methodFor(answer, methods, params, slot, {fulfillmentType: request.fulfillmentType, isFirst})
    const method = now.asked ?? fitting
    // A list that didn't come says nothing about the buyer's addresses.
    const addresses = list === undefined ? [selectedAddress ?? []].flat() : defaultFirst(list ?? [])
    const choices = choicesAfter({answer, request, addresses, method}, params, slot)
    const {deliveryTypeChangeInfo} = now.changes
    now.changes = {}
    await writeSlot({
      ...choices,
      selectedDeliveryMethod: method,
      ...(deliveryTypeChangeInfo && {deliveryTypeChangeInfo}),
      ...(isFirst && {
        presaleMobile: answer.preSale?.mobile ?? null,
        pickupMobile: getCommonData().user.mobile ?? null,
      }),
    })
    setRendered({answer, methods, method, hasAddresses: addresses.length > 0})

    tellObstacle(answer, {
      addressId: choices.selectedAddress?.id,
      leave: NavigationService.back,
      buyLess,
    })
    if (params.redirect.tradeType === 'point' || ways.includes(request.fulfillmentType ?? '')) return
    const next = [fitting, ...methods].find((one) => one && ways.includes(toFulfillment(one)))
    if (!next || now.hasJustSwitched) return
    now.hasJustSwitched = true
    now.hasSwitched = true
    await switchMethod(next)
  }

  /** The last answer stays, and so does the way of delivery that it showed. */
  async function giveUp() {
    const now = memory.current
    const slot = getSlot()
    const {shopIdAndTypeMap} = slot.deliveryTypeChangeInfo ?? {}
    now.changes = {}
    now.asked = slot.selectedDeliveryMethod
    await writeSlot({
      afterChangeMap: undefined,
      deliveryTypeChangeInfo: shopIdAndTypeMap && {shopIdAndTypeMap},
    })
    setError(true)
  }

  async function buyLess(left: Record<string, number>) {
    const slot = getSlot()
    const lines = linesOf(paramsOf(route, slot), slot).flatMap((line) => {
      const quantity = left[sentIdOf(line, slot)]
      return quantity ? {...line, tradeQty: quantity, orderedQty: quantity} : []
    })
    await writeSlot({renderTradeOrderLineReqVO: lines})
    change()
  }

  async function switchMethod(method: DeliveryMethod) {
    const {selectedDeliveryMethod: current, deliveryTypeChangeInfo, renderTradeOrderTOList = []} = getSlot()
    const {changedPosition, autoPosition, user} = getCommonData()
    const location = {
      lat: changedPosition.latitude ?? autoPosition.latitude,
      lon: changedPosition.longitude ?? autoPosition.longitude,
    }
    const isSame = method === current
    // Riders, and those who fetch their goods, come from the same stores.
    const isInStores = method !== online && current !== online
    const otherShops =
      isSame || isInStores ? undefined : shopTypeChange(renderTradeOrderTOList, current, method, location)
    memory.current.asked = method
    await writeSlot({
      deliveryTimeMap: {},
      afterChangeMap: undefined,
      deliveryTypeChangeInfo: otherShops ?? {shopIdAndTypeMap: deliveryTypeChangeInfo?.shopIdAndTypeMap},
      ...(current === pickup && {pickupMobile: user.mobile}),
    })
    void render({
      fulfillmentType: toFulfillment(method),
      ...(!isSame && {deliveryTypeChangeInfo: otherShops ?? {}}),
    })
  }

  /** Something that the buyer does. The checkout may answer it with one change of its own. */
  const change = usePersistFn((fields?: Change) => {
    memory.current.hasJustSwitched = false
    void render(fields)
  })

  const hasSwitched = usePersistFn(() => memory.current.hasSwitched)

  const changeMethod = usePersistFn((method: DeliveryMethod) => {
    memory.current.hasJustSwitched = false
    void switchMethod(method)
  })

  return {
    rendered,
    isRendering,
    isError: isError && !rendered,
    change,
    changeMethod,
    getRequest,
    /** The goods didn't get to the buyer in the way that was asked for first. */
    hasSwitched,
  }
}
