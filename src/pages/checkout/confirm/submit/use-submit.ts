/*
 * Takes a press of the order button through to the next page. `begin` lets the quality check
 * decide first, `submit` looks for missing entries and then sends either a new order or the
 * balance of a presale, and `follow` turns the reply into a dialog or a payment page. The buyer's
 * choices are read from the slot at the moment of submitting, while the contract and params come
 * from the checkout passed in.
 */
import {postApiTradeOrderCreate, postApiTradeOrderUpdatePresale} from '@/api/trade/checkout'
import type {CreatedContract} from '@/api/trade/checkout'
import {checkProduct} from '@/components/product/purchase-list/quality-limit'
import {removeOrdered} from '@/components/product/purchase-list/stored-list'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {SessionManage, trackEvent} from '@/services/analytics'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getShoppingMode} from '@/services/shopping-mode'
import {showConfirmDialog} from '@/utils/dialogs'
import type {Checkout} from '../context'
import {getSlot} from '../render/use-renders'
import {isHint, missingIn, qualityFlagOf} from './checks'
import {balanceRequestOf, createRequestOf} from './request'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `afterCreate` is what waits for a proved name. */
    CreateCertification: {afterCreate?: () => Promise<void>} | undefined
  }
}

/** Places the order, and leads on to its payment. */
export function useSubmit(checkout: Checkout) {
  const {answer, params, contract} = checkout

  const [submit, isSubmitting] = useSendOnce(async () => {
    const slot = getSlot()
    const request = createRequestOf(answer, slot, params, getCommonData().referralSource)
    const missing = missingIn({answer, slot, params, request})
    // Either toast ends the attempt before anything is sent.
    if (missing) return (isHint(missing) ? Toast.info : Toast.fail)(t(missing))

    // A closure, because it may run at once or later from the certification page; it then still
    // sends the request built at this press.
    const send = async () => {
      if (params.isBalance) return follow(await postApiTradeOrderUpdatePresale(balanceRequestOf(answer, slot, params)))
      const created = await postApiTradeOrderCreate(request)
      // A refused order keeps its goods in the purchase list and isn't reported.
      if (created.buyCanBuyTO?.canBuy) {
        await removeOrdered(getCommonData().user.id, params.redirect.orderLineList ?? [])
        reportOrder(created)
      }
      return follow(created)
    }
    // Without a certificate nothing is sent from here: the page is replaced, and `send` goes along
    // as `afterCreate`.
    if (!params.isCbe || contract.certificateId) return send()
    // Customs want to know who buys.
    NavigationService.replace('CreateCertification', {afterCreate: onceAtATime(send)})
  })

  async function follow(created: CreatedContract) {
    const {id = 0, payUniqueKey = '', buyCanBuyTO, tradeOrderIdList} = created
    // A reply without `buyCanBuyTO` counts as a refusal too. Cancelling the dialog asks the
    // backend for the order's state again.
    if (!buyCanBuyTO?.canBuy) {
      return showConfirmDialog(t('common.modal.tipTitle'), buyCanBuyTO?.reason, NavigationService.back, {
        cancelText: t('common.modal.closeBtn'),
        onCancel: checkout.reload,
      })
    }
    const payment = {tradeId: payUniqueKey, contractId: id}
    // Leaving by `replace` takes this page out of the history, so going back doesn't lead to a
    // checkout that has already been ordered. A free order skips the cashier.
    if (created.isFreeTrade) return NavigationService.replace('Checkout', payment)
    const {isInternal} = await getShoppingMode()
    const {medicalType, medicalInsuranceOrder, orderCode} = created
    NavigationService.replace('Cashier', {
      ...payment,
      orderId: tradeOrderIdList?.[0],
      shopId: contract.renderTradeOrderTOList?.[0]?.shopId ?? '',
      tradeOrderIdList: JSON.stringify(tradeOrderIdList ?? []),
      needDaLianHipp: !!medicalInsuranceOrder && medicalType === 'DALIAN_MEDICAL',
      medicalType: (!isInternal && medicalType) || '',
      orderCode: orderCode ?? '',
    })
  }

  /** Goods that may not be bought without further ado stop here. */
  function begin() {
    // A truthy result submits at once. Otherwise `submit` has merely been handed to
    // `checkProduct`, and nothing more happens here.
    if (checkProduct(qualityFlagOf(contract.renderTradeOrderTOList ?? []), submit)) void submit()
  }
  return [begin, isSubmitting] as const
}

/** The page behind it may ask again before it has ended. */
function onceAtATime(send: () => Promise<void>) {
  let running: Promise<void> | undefined
  // Calls made during a run share its promise, so two quick ones send one request. Once it has
  // settled, even by failing, the next call sends anew.
  return () => (running ??= send().finally(() => (running = undefined)))
}

function reportOrder({id}: CreatedContract) {
  const {element} = SessionManage
  void trackEvent({
    eventId: 'Um_Event_OrderSubmit',
    args: {
      Um_Key_UserID: String(getCommonData().user.id ?? ''),
      Um_Key_ComponentType: element.Um_Key_ComponentType ?? '',
      Um_Key_ElementInfo: element.Um_Key_ElementInfo ?? '',
      Um_Key_OrderContractID: String(id ?? ''),
    },
  })
}
