import {isEqual} from 'es-toolkit/predicate/isEqual'
import {createStore} from 'zustand/vanilla'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {RequestError, START_TIMEOUT} from '@/api/request'
import {postApiTradeOrderRender, postApiTradeOrderRenderPresale} from '@/api/trade/checkout'
import type {TradeRenderRequest, TradeRenderResult} from '@/api/trade/checkout'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {defaultFirst} from '@/services/address'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {resolveReferences} from '@/services/checkout/answer'
import {getCommonData, shopperMobileOf} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {ordersOf} from '../../shared/goods'
import type {Shown} from '../context'
import type {CheckoutParams} from '../params'
import {getSlot, writeSlot} from '../slot'
import {methodChange} from './method-change'
import {methodAfter, methodsOf, toFulfillment} from './methods'
import {linesLeft, renderRequestOf} from './request'
import {choicesAfter, timesLeft} from './selections'
import {tellObstacle} from './verdict'
import {wishesFor} from './wishes'

/** What a request tells about the buyer's last step, in addition to the choices in the slot. */
type Remarks = Pick<TradeRenderRequest, 'addressChange' | 'extraParam' | 'enablePointDeduction' | 'usedPointNum'>

interface Rendered {
  request: TradeRenderRequest
  answer: TradeRenderResult
}

interface CheckoutState {
  /** The last answer stays until the next one has come. */
  shown?: Shown | undefined
  isRendering: boolean
  isFailed: boolean
}

/**
 * Keeps one order as the backend last answered. The buyer's choices are written into the slot, and each request sends
 * all of them, so only the newest answer counts. After a failure the slot gets back the choices of the last answer,
 * which is still shown.
 */
export function createCheckoutLoader(params: CheckoutParams) {
  const store = createStore<CheckoutState>(() => ({isRendering: false, isFailed: false}))
  let newest = 0
  /** The choices that belong to the shown answer. */
  let settled: Partial<CheckoutCommonData> = {}
  /** The buyer's addresses at the time of the shown answer. */
  let saved: ReceiveAddress[] = []
  /**
   * `remarks` and `delivery` are waiting for an answer. Another way of delivery changes much of the page, so the slot
   * gets it only with the answer.
   */
  let remarks: Remarks = {}
  let delivery: Partial<CheckoutCommonData> = {}
  /** The ways of delivery that the goods allowed at the opening. */
  let ways: string[] = []
  /** The goods can't be delivered to the buyer in the way that was asked for at the opening. */
  let isFar = !!params.input.overCoveredArea

  const getChoices = () => ({...getSlot(), ...delivery})

  const getRequest = (): TradeRenderRequest => ({
    ...renderRequestOf(params, getChoices(), getCommonData().referralSource),
    ...remarks,
  })

  async function ask(): Promise<Rendered> {
    const request = getRequest()
    const send = params.isBalance ? postApiTradeOrderRenderPresale : postApiTradeOrderRender
    return {request, answer: resolveReferences(await send(request))}
  }

  async function render(more: Remarks = {}) {
    const own = ++newest
    remarks = {...remarks, ...more}
    store.setState({isRendering: true, isFailed: false})
    try {
      const [asked, addresses] = await Promise.all([ask(), getAddresses()])
      if (own !== newest) return
      const first = (await followAddress(addresses)) ? await ask() : asked
      if (own !== newest) return
      const method = decideMethod(first)
      const isOtherWay = !!method && toFulfillment(method) !== first.request.fulfillmentType
      const deliveryTimeMap = timesLeft(first.answer, getChoices())
      if (isOtherWay) delivery = switchTo(method, getChoices(), first.answer)
      else if (deliveryTimeMap) delivery = {...delivery, deliveryTimeMap}
      // Another way or time of delivery than the requested one can change the price, so the order is loaded again.
      const rendered = isOtherWay || deliveryTimeMap ? await ask() : first
      if (own === newest) await show(rendered, method, addresses)
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      if (own === newest) await fallBack()
    } finally {
      if (own === newest) store.setState({isRendering: false})
    }
  }

  /** Takes over an address that was corrected or deleted on another page. Returns whether it has changed. */
  async function followAddress(addresses = saved) {
    const chosenId = getSlot().selectedAddress?.id
    const [before, now] = [saved, addresses].map((list) => list.find(({id}) => id === chosenId))
    if (!before || isEqual(before, now)) return false
    const selectedAddress = now ?? null
    settled = {...settled, selectedAddress}
    await writeSlot({selectedAddress})
    return true
  }

  function decideMethod({request: {fulfillmentType = ''}, answer}: Rendered) {
    const allowed = answer.renderTradeContractRspVO?.bizArea ?? []
    if (!ways.length) ways = allowed
    isFar ||= !params.isPointsMall && !allowed.includes(fulfillmentType)
    const {selectedDeliveryMethod: method} = getChoices()
    return methodAfter(answer, methodsOf(ways, params, answer), params, {method, fulfillmentType})
  }

  async function show({request, answer}: Rendered, method: DeliveryMethod | undefined, list?: ReceiveAddress[]) {
    const {shown: before} = store.getState()
    // If the addresses couldn't be loaded, the last known ones stay.
    saved = list ?? saved
    const addresses = list ?? [answer.renderTradeContractRspVO?.selectedAddress ?? []].flat()
    settled = choicesAfter({answer, request, addresses, method}, params, getChoices())
    remarks = delivery = {}
    store.setState({
      shown: {answer, method, methods: methodsOf(ways, params, answer), hasAddresses: addresses.length > 0},
    })
    const {pickup} = ORDER_DELIVERY_METHOD
    const isPickupOver = before?.method === pickup && method !== pickup
    const own = shopperMobileOf(getCommonData()) ?? null
    // What the buyer has typed stays, even if the page is drawn anew in another language.
    const {presaleMobile = answer.preSale?.mobile ?? null, pickupMobile = own} = getSlot()
    const wishes = wishesFor(ordersOf(answer), getSlot())
    await writeSlot({...settled, ...wishes, presaleMobile, pickupMobile: isPickupOver ? own : pickupMobile})
    tell(answer)
  }

  async function fallBack() {
    const {shown} = store.getState()
    remarks = delivery = {}
    store.setState({isFailed: true})
    await writeSlot(settled)
    if (shown) tell(shown.answer)
  }

  const tell = (answer: TradeRenderResult) =>
    tellObstacle(answer, {
      addressId: getSlot().selectedAddress?.id,
      leave: NavigationService.back,
      buyLess: (left) => choose({renderTradeOrderLineReqVO: linesLeft(left, params, getSlot())}),
    })

  async function choose(choice: Partial<CheckoutCommonData>, more?: Remarks) {
    await writeSlot(choice)
    await render(more)
  }

  return {
    store,
    render,
    /** Call this when the page is left. Answers that are still to come are then ignored. */
    stop() {
      newest++
      store.setState({isRendering: false})
    },
    choose,
    chooseMethod(method: DeliveryMethod) {
      delivery = switchTo(method, settled, store.getState().shown?.answer)
      return render()
    },
    getRequest,
    isFar: () => isFar,
  }
}

/**
 * The buyer's addresses, the default one first. The checkout can do without them, so it waits only for a short time.
 */
const getAddresses = () =>
  getApiBasicAddressList(undefined, {quiet: true, timeout: START_TIMEOUT}).then(
    (list) => defaultFirst(list ?? []),
    () => undefined,
  )

/** `before` and `answer` must belong together: they describe the goods that may now have to come from other shops. */
function switchTo(method: DeliveryMethod, before: CheckoutCommonData, answer: TradeRenderResult = {}) {
  const {changedPosition, autoPosition} = getCommonData()
  return methodChange(method, {
    method: before.selectedDeliveryMethod,
    orders: ordersOf(answer),
    moved: before.afterChangeMap,
    location: {
      lat: changedPosition.latitude ?? autoPosition.latitude,
      lon: changedPosition.longitude ?? autoPosition.longitude,
    },
  })
}
