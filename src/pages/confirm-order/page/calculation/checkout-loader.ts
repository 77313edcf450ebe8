import {pick} from 'es-toolkit/object/pick'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import type {ReceiveAddress} from '@/api/basic/address'
import {untilAnswered} from '@/api/changes'
import {isAskingQuietly, RequestError, START_TIMEOUT} from '@/api/request'
import {postApiTradeOrderRender, postApiTradeOrderRenderPresale} from '@/api/trade/checkout'
import type {RequestOptions} from '@/api/types'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {resolveReferences} from '@/services/checkout/answer'
import {getCommonData, refresh, shopperMobileOf} from '@/services/common-data'
import {tellMore} from '@/services/failures'
import {NavigationService} from '@/services/navigation'
import {ordersOf} from '../../shared/goods'
import {isAnswered} from '../context'
import type {Answered} from '../context'
import type {CheckoutParams} from '../params'
import {getSlot, writeSlot} from '../slot'
import {getAddresses, newestOf} from './addresses'
import {correctDelivery} from './correct-delivery'
import type {Calculated} from './correct-delivery'
import {showCouponNews} from './coupon-news'
import {getDepositChoices} from './deposit'
import {showAddressIsGone, showDeliveryNews, showOnlyPickup} from './delivery-news'
import {methodChange} from './method-change'
import {moveNotesAndInvoices} from './notes-and-invoices'
import {isRefused, showObstacle} from './obstacle'
import {priceNews} from './price-news'
import {linesLeft, calculationRequestOf} from './request'
import {addressIn, choicesAfter} from './selections'

const {pickup} = ORDER_DELIVERY_METHOD

interface CheckoutState {
  /** The newest answer. It stays on the screen until the next one has come. */
  answered?: Answered
  /** The newest list of the buyer's addresses. */
  addresses: ReceiveAddress[]
  /** Set while the backend is asked. Only the answer to the newest calculation counts. */
  calculation?: object | undefined
  /** Why the newest calculation has failed. */
  error?: unknown
}

/**
 * Has the backend calculate the order. The slot `preOrderCommonData` is the draft: each choice is written there at once,
 * and stays until the buyer changes it. `answered` keeps the newest answer with the choices that it answers. The order
 * can be placed only while these are the choices in the draft.
 */
export function createCheckoutLoader(params: CheckoutParams) {
  const store = createStore<CheckoutState>(() => ({addresses: []}))
  const {getState, setState} = store
  const onPage: RequestOptions = {
    focusLogin: true,
    failsOnPage: true,
    // Buyers may come back while the balance is still being sent. That request would replace what they choose now.
    ...(params.isBalance && {reads: `balance ${params.route.tradeContractId}`}),
  }
  /** These close the last dialogs, which may still be open. */
  let closeObstacle: (() => void) | undefined
  let closeNews: (() => void) | undefined
  let isPlacing = false
  /** The choices from before the first answer, until there is an order that can be placed. */
  let opening: CheckoutCommonData | undefined

  const requestOf = (draft: CheckoutCommonData) => calculationRequestOf(params, draft, getCommonData().referralSource)

  async function ask(draft: CheckoutCommonData, quiet: boolean): Promise<Calculated> {
    const request = requestOf(draft)
    const send = params.isBalance ? postApiTradeOrderRenderPresale : postApiTradeOrderRender
    return {request, answer: resolveReferences(await send(request, {...onPage, quiet}))}
  }

  async function calculate() {
    const calculation = {}
    const isNewest = () => getState().calculation === calculation
    /** Ends this calculation if a newer one has replaced it by the time the step is done. */
    async function whileNewest<Result>(step: Promise<Result>) {
      const result = await step
      if (!isNewest()) throw new PlatformError('cancelled')
      return result
    }
    // The buyer may be waiting for an earlier calculation, which this one replaces.
    const isQuiet = isAskingQuietly() && !getState().calculation
    setState({calculation, error: undefined})
    try {
      const isAddressSaved = await whileNewest(untilAddressIsSaved())
      const {tradeContractId, orderId} = params.route
      if (tradeContractId && getSlot().tradeContractId !== tradeContractId) {
        const chosen = await whileNewest(getDepositChoices(tradeContractId, orderId, {...onPage, quiet: isQuiet}))
        void refresh('preOrderCommonData', {...chosen, tradeContractId})
      }
      const asked = ask(getSlot(), isQuiet)
      asked.catch(() => {}) // If the address has changed, nobody waits for this answer.
      const addresses = params.isBalance ? undefined : await whileNewest(getAddresses())
      let first = await whileNewest(followAddress(addresses) ? ask(getSlot(), isQuiet) : asked)
      // Some backends calculate for a region at first. The buyer's own address may cost more, or be out of reach.
      const lacksAddress = !getSlot().selectedAddress && !addressIn(first.answer, params)
      if (lacksAddress && addresses?.[0] && first.answer.visibleTO?.addressInfoIsVisible) {
        void writeSlot({selectedAddress: addresses[0]})
        first = await whileNewest(ask(getSlot(), isQuiet))
      }

      const {draft, ways, isFar} = correctDelivery(first, getSlot(), getState().answered, params)
      // Another way of delivery or another time may change the price.
      const last = isEqual(requestOf(draft), first.request) ? first : await whileNewest(ask(draft, isQuiet))

      const {answer, request} = last
      const choices = choicesAfter({answer, request, addresses}, draft, params)
      show({answer, choices, ways, isFar, addresses: getState().addresses}, request)
      if (!isAddressSaved) await calculate()
    } catch (error) {
      if (!isNewest()) return
      if (!(error instanceof RequestError)) console.error(error)
      setState({error})
      tellObstacle()
    } finally {
      if (isNewest()) stop()
    }
  }

  /** Called on each return to the page. An order that is being placed may have taken the goods, which is no news. */
  const calculateOnReturn = () => void (isPlacing || calculate())

  async function whilePlacing<Result>(place: () => Promise<Result>) {
    isPlacing = true
    try {
      return await place()
    } finally {
      isPlacing = false
    }
  }

  /** Called when the page is left, too. Answers that come later are ignored. */
  const stop = () => setState({calculation: undefined})

  /**
   * An order must not go to the old address while the buyer's correction is being saved. If that takes long, the first
   * order shows all the same, but can't be placed before it has been worked out again.
   */
  function untilAddressIsSaved() {
    const isSaved = untilAnswered('addresses').then(() => true)
    return getState().answered ? isSaved : Promise.race([isSaved, delay(START_TIMEOUT).then(() => false)])
  }

  /** Takes over the chosen address if it was corrected or deleted on another page, and tells whether it was. */
  function followAddress(addresses: ReceiveAddress[] | undefined) {
    if (!addresses) return false
    const {selectedAddress: chosen} = getSlot()
    const selectedAddress = newestOf(chosen, getState().addresses, addresses)
    setState({addresses})
    if (selectedAddress === chosen) return false
    if (!selectedAddress) showAddressIsGone()
    void writeSlot({selectedAddress})
    return true
  }

  function show(answered: Answered, request: Calculated['request']) {
    const {answer, choices} = answered
    const before = getState().answered
    const wanted = getSlot()
    // Answer and draft change at once. Otherwise old amounts would stand beside new choices.
    setState({answered})
    void writeSlot({
      ...choices,
      ...moveNotesAndInvoices(ordersOf(answer), wanted),
      ...mobilesAfter(answered, before, wanted),
    })

    // The backend replaces a deleted address. The list can't tell that if it failed to load, or came too early.
    const wantedId = wanted.selectedAddress && request.selectedAddress?.id
    if (wantedId && wantedId !== choices.selectedAddress?.id) showAddressIsGone()
    // After a change by the buyer, another price is no news.
    const price = before && isAnswered(before, wanted) ? priceNews(before, answered, params) : undefined
    const closeNext = before && showDeliveryNews(before, wanted, choices, params, price)
    if (closeNext) {
      closeNews?.()
      closeNews = closeNext
    } else if (price) tellMore(price)
    if (before) showCouponNews(before.answer, answer)
    else opening = wanted
    // The dialog about an obstacle would cover this message.
    if (opening && !isRefused(answer)) {
      showOnlyPickup(answered, opening, params)
      opening = undefined
    }
    tellObstacle()
  }

  function tellObstacle() {
    const {answered} = getState()
    closeObstacle?.()
    if (!answered || !isAnswered(answered, getSlot())) return
    closeObstacle = showObstacle(answered.answer, {
      addressId: getSlot().selectedAddress?.id,
      leave: NavigationService.goBack,
      buyLess: (left) => choose({renderTradeOrderLineReqVO: linesLeft(left, params, getSlot())}),
    })
  }

  function choose(choice: CheckoutCommonData, latest?: CheckoutCommonData['latestChange']) {
    void writeSlot({...choice, ...(latest && {latestChange: {...getSlot().latestChange, ...latest}})})
    void calculate()
  }

  /** The change starts from the last answer, because the draft may hold a way of delivery that has never had one. */
  function chooseMethod(method: DeliveryMethod) {
    const {answered} = getState()
    if (!answered) return
    Toast.hide() // A message may still say that only the last way of delivery is possible.
    const {choices} = answered
    choose(method === choices.selectedDeliveryMethod ? pick(choices, DELIVERY_CHOICES) : methodChange(method, answered))
  }

  /** Returns to the choices of the last answer. The address stays as it is now. */
  function undo() {
    const {answered, addresses, calculation} = getState()
    if (!answered) return
    stop()
    const {choices} = answered
    void writeSlot({...choices, selectedAddress: newestOf(choices.selectedAddress, answered.addresses, addresses)})
    // A calculation that was under way may have been waiting for a corrected address.
    if (!calculation && isAnswered(answered, getSlot())) tellObstacle()
    else void calculate()
  }

  return {
    store,
    calculate,
    calculateOnReturn,
    whilePlacing,
    stop,
    choose,
    chooseMethod,
    undo,
    getRequest: () => requestOf(getSlot()),
  }
}

/** What `methodChange` changes. */
const DELIVERY_CHOICES = [
  'selectedDeliveryMethod',
  'deliveryTimeMap',
  'afterChangeMap',
  'deliveryTypeChangeInfo',
] as const

/**
 * Keeps the phone numbers that the buyer has typed. Once the goods are no longer picked up, the number for the pick-up is
 * the buyer's own again.
 */
function mobilesAfter({answer, choices}: Answered, before: Answered | undefined, wanted: CheckoutCommonData) {
  const own = shopperMobileOf(getCommonData()) ?? null
  const {presaleMobile = answer.preSale?.mobile ?? null, pickupMobile = own} = wanted
  const isPickupOver = before?.choices.selectedDeliveryMethod === pickup && choices.selectedDeliveryMethod !== pickup
  return {presaleMobile, pickupMobile: isPickupOver ? own : pickupMobile}
}
