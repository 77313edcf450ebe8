import {isEqual} from 'es-toolkit/predicate/isEqual'
import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {untilAnswered} from '@/api/changes'
import {isAskingQuietly, RequestError, START_TIMEOUT} from '@/api/request'
import {postApiTradeOrderRender, postApiTradeOrderRenderPresale} from '@/api/trade/checkout'
import type {Calculation, CalculationRequest} from '@/api/trade/checkout'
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
import {showAddressIsGone, showDeliveryNews} from './delivery-news'
import {methodChange} from './method-change'
import {isFromStore, methodAfter, methodsOf, toFulfillment} from './methods'
import {moveNotesAndInvoices} from './notes-and-invoices'
import {showObstacle} from './obstacle'
import {linesLeft, calculationRequestOf} from './request'
import {choicesAfter, timesLeft} from './selections'

const {online, pickup} = ORDER_DELIVERY_METHOD

/** The part of a request that tells what the buyer has just changed. All else comes from the slot. */
type LatestChange = Pick<CalculationRequest, 'addressChange' | 'extraParam' | 'enablePointDeduction' | 'usedPointNum'>

interface Calculated {
  request: CalculationRequest
  answer: Calculation
}

interface CheckoutState {
  /** The last answer. It stays on the screen until the next one has come. */
  shown?: Shown | undefined
  isCalculating: boolean
  /** Why the newest request has failed. */
  error?: unknown
}

/**
 * Keeps an order up to date with the backend. Each choice of the buyer is written into the slot `preOrderCommonData`,
 * and each request sends the whole slot. So the newest request contains all earlier choices, and only its answer
 * counts. If it fails, the slot returns to the choices of the last answer, which is still on the screen.
 */
export function createCheckoutLoader(params: CheckoutParams) {
  const store = createStore<CheckoutState>(() => ({isCalculating: false}))
  let lastCall = 0
  let shownChoices: Partial<CheckoutCommonData> = {}
  let knownAddresses: ReceiveAddress[] = []
  /**
   * The changes that the backend hasn't answered yet. `pendingDelivery` is written into the slot only with the answer,
   * because another way of delivery changes much of the page.
   */
  let latestChange: LatestChange = {}
  let pendingDelivery: Partial<CheckoutCommonData> = {}
  /** The part of `pendingDelivery` that the buyer has chosen. The rest follows from earlier answers. */
  let chosenDelivery: Partial<CheckoutCommonData> = {}
  /** All ways of delivery that the goods have allowed since the checkout was opened. */
  let knownWays: string[] = []
  /** Whether the goods can't reach the buyer in the intended way. */
  let isFar = !!params.input.overCoveredArea
  /** Closes the last dialog about an obstacle, which may still be open. */
  let closeObstacle: (() => void) | undefined
  let closeNews: (() => void) | undefined

  const getChoices = () => ({...getSlot(), ...pendingDelivery})

  const getRequest = (): CalculationRequest => ({
    ...calculationRequestOf(params, getChoices(), getCommonData().referralSource),
    ...latestChange,
  })

  async function ask(quiet: boolean): Promise<Calculated> {
    const request = getRequest()
    const send = params.isBalance ? postApiTradeOrderRenderPresale : postApiTradeOrderRender
    return {request, answer: resolveReferences(await send(request, {focusLogin: true, failsOnPage: true, quiet}))}
  }

  async function calculate(more: LatestChange = {}) {
    const call = ++lastCall
    latestChange = {...latestChange, ...more}
    // The buyer may be waiting for the answer to an earlier call, which this one replaces.
    const isQuiet = isAskingQuietly() && !store.getState().isCalculating
    store.setState({isCalculating: true, error: undefined})
    try {
      const isAddressSaved = await untilAddressIsSaved()
      if (call !== lastCall) return
      const [asked, addresses] = await Promise.all([ask(isQuiet), getAddresses()])
      if (call !== lastCall) return
      const first = (await followAddress(addresses)) ? await ask(isQuiet) : asked
      if (call !== lastCall) return
      const method = decideMethod(first)
      const isOtherWay = !!method && toFulfillment(method) !== first.request.fulfillmentType
      const deliveryTimeMap = timesLeft(first.answer, getChoices())
      if (isOtherWay) pendingDelivery = switchTo(method, getChoices(), first.answer)
      else if (deliveryTimeMap) pendingDelivery = {...pendingDelivery, deliveryTimeMap}
      // Another way of delivery or another time may change the price.
      const calculated = isOtherWay || deliveryTimeMap ? await ask(isQuiet) : first
      if (call === lastCall) await show(calculated, method, addresses)
      if (call === lastCall && !isAddressSaved) await calculate()
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      if (call === lastCall) await fallBack(error)
    } finally {
      if (call === lastCall) store.setState({isCalculating: false})
    }
  }

  /**
   * An order must not go to the old address while the buyer's correction is being saved. If that takes long, the first
   * order shows all the same, but can't be placed before it has been worked out again.
   */
  function untilAddressIsSaved() {
    const isSaved = untilAnswered('addresses').then(() => true)
    return store.getState().shown ? isSaved : Promise.race([isSaved, delay(START_TIMEOUT).then(() => false)])
  }

  /** Takes over the chosen address if it was corrected or deleted on another page, and tells whether it was. */
  async function followAddress(addresses = knownAddresses) {
    const chosenId = getSlot().selectedAddress?.id
    const [before, now] = [knownAddresses, addresses].map((list) => list.find(({id}) => id === chosenId))
    // The balance belongs to an order, which keeps its address.
    if (params.isBalance || !before || isEqual(before, now)) return false
    if (!now) showAddressIsGone()
    const selectedAddress = now ?? null
    shownChoices = {...shownChoices, selectedAddress}
    await writeSlot({selectedAddress})
    return true
  }

  function decideMethod({request: {fulfillmentType = ''}, answer}: Calculated) {
    const allowed = answer.renderTradeContractRspVO?.bizArea
    isFar ||= !params.isPointsMall && allowed?.includes(fulfillmentType) === false
    const {selectedDeliveryMethod: method} = getChoices()
    // If a store's goods are sent as a parcel, the answer is about a warehouse, and not about the store's riders.
    if (!knownWays.length || (method && isFromStore(method) === params.isNearby)) {
      knownWays = [online, pickup].filter((way) => knownWays.includes(way) || allowed?.includes(way))
    }
    return methodAfter(answer, methodsOf(knownWays, params, answer), params, {method, fulfillmentType})
  }

  async function show({request, answer}: Calculated, method: DeliveryMethod | undefined, list?: ReceiveAddress[]) {
    const {shown: before} = store.getState()
    // If the list of addresses failed to load, the last one is still the best.
    knownAddresses = list ?? knownAddresses
    const {selectedAddress} = answer.renderTradeContractRspVO ?? {}
    const addresses = list ?? (selectedAddress ? [selectedAddress] : [])
    const wantedId = getSlot().selectedAddress && request.selectedAddress?.id
    shownChoices = choicesAfter({answer, request, addresses, method}, params, getChoices())
    // The backend replaces a deleted address. The list can't tell that if it failed to load, or came too early.
    if (wantedId && !params.isBalance && wantedId !== shownChoices.selectedAddress?.id) showAddressIsGone()
    const closeNext = before && showDeliveryNews(before, {...getSlot(), ...chosenDelivery}, shownChoices, params)
    if (closeNext) {
      closeNews?.()
      closeNews = closeNext
    }
    latestChange = pendingDelivery = chosenDelivery = {}
    store.setState({
      shown: {answer, method, methods: methodsOf(knownWays, params, answer), hasAddresses: addresses.length > 0},
    })
    const isPickupOver = before?.method === pickup && method !== pickup
    const own = shopperMobileOf(getCommonData()) ?? null
    // Keeps the numbers that the buyer has typed, also when a new language draws the page again.
    const {presaleMobile = answer.preSale?.mobile ?? null, pickupMobile = own} = getSlot()
    const notesAndInvoices = moveNotesAndInvoices(ordersOf(answer), getSlot())
    await writeSlot({
      ...shownChoices,
      ...notesAndInvoices,
      presaleMobile,
      pickupMobile: isPickupOver ? own : pickupMobile,
    })
    checkObstacle(answer)
  }

  async function fallBack(error: unknown) {
    const {shown} = store.getState()
    latestChange = pendingDelivery = chosenDelivery = {}
    store.setState({error})
    await writeSlot(shownChoices)
    if (shown) checkObstacle(shown.answer)
  }

  function checkObstacle(answer: Calculation) {
    closeObstacle?.()
    closeObstacle = showObstacle(answer, {
      addressId: getSlot().selectedAddress?.id,
      leave: NavigationService.goBack,
      buyLess: (left) => choose({renderTradeOrderLineReqVO: linesLeft(left, params, getSlot())}),
    })
  }

  async function choose(choice: Partial<CheckoutCommonData>, more?: LatestChange) {
    await writeSlot(choice)
    await calculate(more)
  }

  return {
    store,
    calculate,
    /** Called when the page is left. Answers that come later are ignored. */
    stop() {
      lastCall++
      store.setState({isCalculating: false})
    },
    choose,
    chooseMethod(method: DeliveryMethod) {
      chosenDelivery = pendingDelivery = switchTo(method, shownChoices, store.getState().shown?.answer)
      return calculate()
    },
    getRequest,
    isFar: () => isFar,
  }
}

/**
 * Loads the buyer's addresses, the default one first. The order can be shown without them, so this gives up early, and
 * doesn't wait for changes: `untilAddressIsSaved` has done that.
 */
const getAddresses = () =>
  getApiBasicAddressList(undefined, {reads: undefined, quiet: true, timeout: START_TIMEOUT, focusLogin: true}).then(
    (list) => defaultFirst(list ?? []),
    () => undefined,
  )

/** `before` and `answer` must belong together: they tell which goods may have to come from other shops. */
function switchTo(method: DeliveryMethod, before: CheckoutCommonData, answer: Calculation = {}) {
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
