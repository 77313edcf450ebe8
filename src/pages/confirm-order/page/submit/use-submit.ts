import {isUnanswered} from '@/api/request'
import {postApiTradeOrderCreate, postApiTradeOrderUpdatePresale} from '@/api/trade/checkout'
import type {CreatedContract} from '@/api/trade/checkout'
import {takeOff} from '@/components/product/purchase-list'
import {checkPurchaseLimit} from '@/components/product/purchase-list/quality-limit'
import {useReadAgain} from '@/hooks/use-return-to-app'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {trackOrder} from '@/services/analytics/order'
import {getCommonData, refresh, shopperIdOf} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, createStillShown} from '@/services/navigation'
import {openOrders, useShoppingMode} from '@/services/shopping-mode'
import type {ShoppingMode} from '@/services/shopping-mode'
import {askYesNo, errorModal, showConfirmDialog} from '@/utils/dialogs'
import type {Checkout} from '../context'
import {openersLinesIn} from '../render/request'
import {getSlot} from '../slot'
import {isHint, isTimeOver, missingIn, qualityFlagOf} from './checks'
import {findCreated} from './find-created'
import type {Send} from './find-created'
import {balanceRequestOf, createRequestOf} from './request'

export function useSubmit({answer, params, contract, orders, reload}: Checkout) {
  const mode = useShoppingMode()
  /** Questions to the buyer are part of the same press, so nobody can leave or order again until they are answered. */
  const [run, isPlacing] = useSendOnce((step: () => Promise<unknown>) => step())
  // The delivery time on the screen may be over by then.
  useReadAgain(reload, true)

  async function place(send: Send): Promise<void> {
    const isPageShown = createStillShown()
    const slot = getSlot()
    const shopperId = shopperIdOf(getCommonData())
    const isSameShopper = () => shopperIdOf(getCommonData()) === shopperId
    // The page may show another checkout by the time of the answer.
    const isSameCheckout = () => getSlot().redirectParams === slot.redirectParams
    const isStillShown = async () => isSameCheckout() && (await isPageShown())
    // Empties the checkout of a buyer who has gone on to another page, so that they can't return and order the same
    // again.
    const leave = () => void (isSameCheckout() && refresh('preOrderCommonData', {}))
    const ordered = openersLinesIn(params, slot)

    async function conclude(created: CreatedContract) {
      const {canBuy, reason} = created.buyCanBuyTO ?? {}
      if (canBuy && !params.isBalance) {
        if (shopperId) takeOff(shopperId, ordered).catch(console.error)
        trackOrder('Um_Event_OrderSubmit', created.id)
      }
      const pay = (open: 'push' | 'replace') => openPayment(created, orders[0]?.shopId, mode, open)
      if (!(await isStillShown())) {
        if (canBuy) leave()
        if (isSameShopper()) tellLate(created, () => pay('push'))
        return
      }
      if (canBuy) return pay('replace')
      const isLeaving = await askYesNo(t('common.modal.tipTitle'), reason, {
        okText: t('common.modal.backBtn'),
        cancelText: t('common.modal.closeBtn'),
      })
      if (isLeaving) NavigationService.goBack()
      else if (await isStillShown()) reload()
    }

    try {
      return await conclude(await send())
    } catch (error) {
      if (!isUnanswered(error)) throw error
    }
    // Nobody knows whether the order exists. Sending the same request again finds out. If the checkout were changed
    // first, that would place a second order, so the buyer can only ask again or leave.
    if (await isStillShown()) {
      const isToAsk = await askYesNo(t('common.modal.tipTitle'), t('trade.preorder.unanswered.text'), {
        okText: t('trade.preorder.unanswered.again'),
        cancelText: t(mode.customerId ? 'common.modal.backBtn' : 'trade.payResult.lookOrder'),
      })
      if (isToAsk) return place(send)
    }
    if (await isStillShown()) await openOrders()
    else leave()
    if (params.isBalance) return
    void findCreated(contract.id, send, isSameShopper).then((created) => created && conclude(created))
  }

  function submit() {
    const slot = getSlot()
    if (isTimeOver({answer, slot, params})) {
      reload() // The answer brings the times that are still possible.
      return Toast.info(t('trade.common.timeOver'))
    }
    const missing = missingIn({answer, slot, params})
    if (missing) return (isHint(missing) ? Toast.info : Toast.fail)(t(missing))
    const {referralSource} = getCommonData()
    const send: Send = (options) =>
      params.isBalance
        ? postApiTradeOrderUpdatePresale(balanceRequestOf(answer, slot, params), options)
        : postApiTradeOrderCreate(createRequestOf(answer, slot, params, referralSource), options)
    if (!params.isCbe || contract.certificateId) return run(() => place(send))
    // Customs need the buyer's verified name. That page replaces the checkout, so the order is placed from there, unless
    // the buyer has left it before the name is saved. If the order fails, the checkout opens again.
    const afterCreate = () =>
      run(async () => {
        if (!(await isStillShown())) return
        await place(send).finally(async () => {
          if (await isStillShown()) NavigationService.replace('PreOrder', params.route)
        })
      })
    NavigationService.replace('CreateCertification', {afterCreate})
    const isStillShown = createStillShown() // Only now is the page for the name in front.
  }

  /** Checks first whether the goods may be sold without a warning. */
  function begin() {
    if (checkPurchaseLimit(qualityFlagOf(orders), submit)) submit()
  }
  return [begin, isPlacing] as const
}

/** Tells buyers who have left the checkout what has become of their order. */
function tellLate({id, buyCanBuyTO, isFreeTrade}: CreatedContract, pay: () => void) {
  // The buyer may have found the order in the list, and be paying it.
  if (Number(NavigationService.getParams()?.contractId) === id) return
  if (!buyCanBuyTO?.canBuy) {
    return errorModal(t('trade.preorder.late.refused'), buyCanBuyTO?.reason, undefined, {ofApp: true})
  }
  // The list may have been loaded before the order arrived.
  const reloadOrders = () => {
    if (NavigationService.getCurrentNav()?.name === 'Orders') NavigationService.replace('Orders', {tab: 'all'})
  }
  showConfirmDialog(t('trade.preorder.late.placed'), undefined, pay, {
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
