import {isUnanswered, mayBeDone, RequestError} from '@/api/request'
import type {CalculatedOrder, CreatedContract} from '@/api/trade/checkout'
import {nameGoods} from '@/components/order/order-name'
import {takeOff} from '@/components/product/purchase-list'
import {Toast} from '@/kit/toast'
import {trackOrder} from '@/services/analytics/order'
import {getCommonData, refresh, shopperIdOf} from '@/services/common-data'
import {isSignedOutError} from '@/services/common-data/slots'
import {t} from '@/services/intl'
import {sendNoted} from '@/services/late-requests'
import {NavigationService, createStillShown} from '@/services/navigation'
import {openOrders} from '@/services/shopping-mode'
import type {ShoppingMode} from '@/services/shopping-mode'
import {askYesNo, errorModal, showConfirmDialog} from '@/utils/dialogs'
import type {Checkout} from '../context'
import {isRefused} from '../calculation/obstacle'
import {openersLinesIn} from '../calculation/request'
import {getSlot} from '../slot'
import {findCreated, keepLooking} from './find-created'
import {noteOrder, settleLastOrder, settleStoreCart} from './last-order'
import {lateTextsOf} from './texts'

/** Remembers who has pressed the button, and where. An answer can come after the buyer has gone on. */
function rememberBuyer() {
  const isPageShown = createStillShown()
  const {redirectParams} = getSlot()
  const balanceInFront = () => NavigationService.getParams()?.tradeContractId
  const balance = balanceInFront()
  const {customerId} = getCommonData()
  const shopperId = shopperIdOf(getCommonData())
  // The page may show another checkout by the time of the answer.
  const isSameCheckout = () => getSlot().redirectParams === redirectParams
  return {
    customerId,
    shopperId,
    isSameShopper: () => shopperIdOf(getCommonData()) === shopperId,
    isStillShown: async () => isSameCheckout() && balanceInFront() === balance && (await isPageShown()),
    /** Empties the checkout of a buyer who has gone on, so that they can't return and order the same again. */
    emptyCheckout: () => void (isSameCheckout() && refresh('preOrderCommonData', {})),
  }
}

type Send = () => Promise<CreatedContract | null>

/** Leads the buyer on to the payment, or out of a refusal. */
async function leadOn(
  {params, orders, reload}: Checkout,
  mode: ShoppingMode,
  buyer: ReturnType<typeof rememberBuyer>,
  created: CreatedContract,
) {
  const pay = (open: 'push' | 'replace') => openPayment(created, orders[0]?.shopId, mode, open)
  if (!(await buyer.isStillShown())) {
    if (buyer.isSameShopper()) tellLate(created, lateTextsOf(params), nameOf(orders), () => pay('push'))
    return
  }
  if (!isRefused(created)) return pay('replace')
  const isLeaving = await askYesNo(t('common.modal.tipTitle'), created.buyCanBuyTO?.reason, {
    okText: t('common.modal.backBtn'),
    cancelText: t('common.modal.closeBtn'),
  })
  if (isLeaving) NavigationService.goBack()
  else if (await buyer.isStillShown()) reload()
}

/** Sends a presale's balance. The order exists already, so a press that has failed can simply be repeated. */
export async function payBalance(checkout: Checkout, mode: ShoppingMode, send: Send) {
  const buyer = rememberBuyer()
  return leadOn(checkout, mode, buyer, (await send()) ?? {})
}

/** Places the order, and leads the buyer on to the payment, or out of whatever went wrong. */
export async function placeOrder(checkout: Checkout, mode: ShoppingMode, send: Send): Promise<void> {
  const {params, contract} = checkout
  const buyer = rememberBuyer()
  const ordered = openersLinesIn(params, getSlot())

  async function conclude(created: CreatedContract) {
    const isPlaced = !isRefused(created)
    if (!isPlaced) await forgetTry()
    else if (buyer.isSameShopper()) await forget() // Staff who order for somebody else by now hear of it later.
    if (isPlaced) {
      if (buyer.shopperId) takeOff(buyer.shopperId, ordered).catch(console.error)
      trackOrder('Um_Event_OrderSubmit', created.id)
      if (!(await buyer.isStillShown())) buyer.emptyCheckout()
    }
    return leadOn(checkout, mode, buyer, created)
  }

  /**
   * Nobody knows whether the order exists. The same request is sent again only if it isn't found, because not every
   * backend knows a request again. If the checkout were changed first, that would place a second order, so the buyer can
   * only ask again or leave.
   */
  async function goOnWithoutAnswer(): Promise<void> {
    if (await buyer.isStillShown()) {
      const isToAsk = await askYesNo(t('common.modal.tipTitle'), t('trade.preorder.unanswered.text'), {
        okText: t('trade.preorder.unanswered.again'),
        cancelText: t(mode.customerId ? 'common.modal.backBtn' : 'trade.payResult.lookOrder'),
      })
      if (isToAsk) {
        // A refusal can mean that there is no such order. If nobody answers, the buyer can ask once more.
        const found = await findCreated(contract.id, {}).catch((error: unknown) =>
          isUnanswered(error) || isSignedOutError(error) ? 'unknown' : undefined,
        )
        if (found && found !== 'unknown') return conclude(found)
        // Somebody else may have signed in since the buyer has left, and the order would become theirs.
        const isToSend = !found && (await buyer.isStillShown())
        return isToSend ? placeOrder(checkout, mode, send) : goOnWithoutAnswer()
      }
    }
    if (await buyer.isStillShown()) openOrders()
    else buyer.emptyCheckout()
    void keepLooking(contract.id, buyer.isSameShopper).then((created) => created && conclude(created))
  }

  if (!(await settleLastOrder(buyer, contract.id)) || !(await settleStoreCart(buyer, params, ordered))) return
  const {note, forget, forgetTry} = await noteOrder(buyer.customerId, {contractId: contract.id, lines: ordered})
  let created: CreatedContract | null
  try {
    created = await sendNoted(send, note)
  } catch (error) {
    if (isUnanswered(error)) return goOnWithoutAnswer()
    // If nobody tells whether the order exists, the press ends here. The next one asks again.
    const found = mayBeDone(error) && (await findCreated(contract.id))
    if (found) {
      Toast.hide() // The message about the failure would ask for another try.
      return conclude(found)
    }
    if (error instanceof RequestError) await forgetTry()
    throw error
  }
  if (created) return conclude(created)
  await note() // The order has arrived, but without data nobody knows what to pay.
  return goOnWithoutAnswer()
}

const nameOf = (orders: CalculatedOrder[]) =>
  nameGoods(
    orders.flatMap(({renderTradeOrderLineRspVOList: lines}) =>
      (lines ?? []).map(({shopSku, tradeQty = 0}) => {
        const {itemName, businessType} = shopSku?.shopItem ?? {}
        return {shopSku: {skuName: itemName, businessType, marketingUnit: shopSku?.marketingUnit}, tradeQty}
      }),
    ),
  )

/**
 * Tells buyers who have left the checkout what has become of their order, or of a presale's balance. `about` names the
 * order, because they may be ordering something else by now.
 */
function tellLate(created: CreatedContract, texts: ReturnType<typeof lateTextsOf>, about: string, pay: () => void) {
  const {id, buyCanBuyTO, isFreeTrade} = created
  const {contractId, tradeContractId} = NavigationService.getParams() ?? {}
  // The buyer may have found the order in the list, and be paying it.
  if (Number(contractId) === id) return
  if (isRefused(created)) {
    return errorModal(t(texts.refused), buyCanBuyTO?.reason, undefined, {about, ofApp: true})
  }
  // The buyer has come back to pay the balance, and that page has a button for it.
  if (!isFreeTrade && Number(tradeContractId) === id) return
  // The list may have been loaded before the order arrived. In the staff's mall it is a tab.
  const reloadOrders = () => {
    const {name, params} = NavigationService.getCurrentNav() ?? {}
    if (name === 'Orders' || (name === 'InternalPurchase' && Number(params?.tabIndex) === 3)) openOrders()
  }
  showConfirmDialog(t(isFreeTrade ? texts.paid : texts.placed), undefined, pay, {
    about,
    okText: t(isFreeTrade ? 'trade.payResult.lookOrder' : 'trade.insurance.pay'),
    cancelText: t('common.modal.closeBtn'),
    onCancel: reloadOrders,
    onClose: reloadOrders,
    ofApp: true,
  })
}

function openPayment(
  created: CreatedContract,
  shopId: number | undefined,
  {isInternal}: ShoppingMode,
  open: 'push' | 'replace',
) {
  const {id = 0, payUniqueKey = '', tradeOrderIdList, medicalType, medicalInsuranceOrder, orderCode} = created
  if (!id || !payUniqueKey) return openOrders() // The order can be paid from there.
  const payment = {tradeId: payUniqueKey, contractId: id}
  if (created.isFreeTrade) return NavigationService[open]('Checkout', payment)
  NavigationService[open]('Cashier', {
    ...payment,
    orderId: tradeOrderIdList?.[0],
    shopId: shopId ?? '',
    tradeOrderIdList: JSON.stringify(tradeOrderIdList ?? []),
    needDaLianHipp: !!medicalInsuranceOrder && medicalType === 'DALIAN_MEDICAL',
    medicalType: (!isInternal && medicalType) || '',
    orderCode: orderCode ?? '',
  })
}
