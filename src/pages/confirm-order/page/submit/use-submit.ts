import {isUnanswered} from '@/api/request'
import {postApiTradeOrderCreate, postApiTradeOrderUpdatePresale} from '@/api/trade/checkout'
import type {CreatedContract} from '@/api/trade/checkout'
import {checkPurchaseLimit} from '@/components/product/purchase-list/quality-limit'
import {removeOrdered} from '@/components/product/purchase-list/stored-list'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {trackOrder} from '@/services/analytics/order'
import {getCommonData, refresh, shopperIdOf} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, createStillShown} from '@/services/navigation'
import {getShoppingMode} from '@/services/shopping-mode'
import {askYesNo} from '@/utils/dialogs'
import type {Checkout} from '../context'
import {openersLinesIn} from '../render/request'
import {getSlot} from '../slot'
import {isHint, missingIn, qualityFlagOf} from './checks'
import {balanceRequestOf, createRequestOf} from './request'

type Send = () => Promise<CreatedContract>

export function useSubmit({answer, params, contract, orders, reload}: Checkout) {
  /** Questions to the buyer are part of the same press, so nobody can leave or order again until they are answered. */
  const [run, isPlacing] = useSendOnce((step: () => Promise<unknown>) => step())

  async function place(send: Send): Promise<void> {
    const isPageShown = createStillShown()
    const slot = getSlot()
    // The page may show another checkout by the time of the answer.
    const isSameCheckout = () => getSlot().redirectParams === slot.redirectParams
    const isStillShown = async () => isSameCheckout() && (await isPageShown())
    // Empties the checkout of a buyer who has gone on to another page, so that they can't return and order the same
    // again. The order is in their list.
    const leave = () => void (isSameCheckout() && refresh('preOrderCommonData', {}))
    const ordered = openersLinesIn(params, slot)
    let created: CreatedContract
    try {
      created = await send()
    } catch (error) {
      if (!isUnanswered(error)) throw error
      if (!(await isStillShown())) return leave()
      // Nobody knows whether the order exists. Sending the same request again finds out. If the checkout were changed
      // first, that would place a second order, so the buyer can only ask again or look at their orders.
      const isToAsk = await askYesNo(t('common.modal.tipTitle'), t('trade.preorder.unanswered.text'), {
        okText: t('trade.preorder.unanswered.again'),
        cancelText: t('trade.payResult.lookOrder'),
      })
      if (isToAsk) return place(send)
      return (await isStillShown()) ? NavigationService.replace('Orders') : leave()
    }
    const {canBuy, reason} = created.buyCanBuyTO ?? {}
    if (canBuy && !params.isBalance) {
      removeOrdered(shopperIdOf(getCommonData()), ordered).catch(console.error)
      trackOrder('Um_Event_OrderSubmit', created.id)
    }
    const {isInternal} = await getShoppingMode()
    if (!(await isStillShown())) return canBuy ? leave() : undefined
    if (canBuy) return openPayment(created, orders[0]?.shopId, isInternal)
    const hasSeen = await askYesNo(t('common.modal.tipTitle'), reason, {cancelText: t('common.modal.closeBtn')})
    if (hasSeen) NavigationService.goBack()
    else if (await isStillShown()) reload()
  }

  function submit() {
    const slot = getSlot()
    const missing = missingIn({answer, slot, params})
    if (missing) return (isHint(missing) ? Toast.info : Toast.fail)(t(missing))
    const send = () =>
      params.isBalance
        ? postApiTradeOrderUpdatePresale(balanceRequestOf(answer, slot, params))
        : postApiTradeOrderCreate(createRequestOf(answer, slot, params, getCommonData().referralSource))
    if (!params.isCbe || contract.certificateId) return run(() => place(send))
    // Customs need the buyer's verified name. That page replaces the checkout, so the order is placed from there. If
    // that fails, the checkout opens again.
    const afterCreate = () =>
      run(async () => {
        const isStillShown = createStillShown()
        await place(send).finally(async () => {
          if (await isStillShown()) NavigationService.replace('PreOrder', params.route)
        })
      })
    NavigationService.replace('CreateCertification', {afterCreate})
  }

  /** Checks first whether the goods may be sold without a warning. */
  function begin() {
    if (checkPurchaseLimit(qualityFlagOf(orders), submit)) submit()
  }
  return [begin, isPlacing] as const
}

function openPayment(created: CreatedContract, shopId: number | undefined, isInternal: boolean) {
  const {id = 0, payUniqueKey = '', tradeOrderIdList, medicalType, medicalInsuranceOrder, orderCode} = created
  const payment = {tradeId: payUniqueKey, contractId: id}
  if (created.isFreeTrade) return NavigationService.replace('Checkout', payment)
  NavigationService.replace('Cashier', {
    ...payment,
    orderId: tradeOrderIdList?.[0],
    shopId: shopId ?? '',
    tradeOrderIdList: JSON.stringify(tradeOrderIdList ?? []),
    needDaLianHipp: !!medicalInsuranceOrder && medicalType === 'DALIAN_MEDICAL',
    medicalType: (!isInternal && medicalType) || '',
    orderCode: orderCode ?? '',
  })
}
