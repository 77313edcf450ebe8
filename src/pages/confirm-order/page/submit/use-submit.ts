import {isUnanswered} from '@/api/request'
import {postApiTradeOrderCreate, postApiTradeOrderUpdatePresale} from '@/api/trade/checkout'
import type {CreatedContract} from '@/api/trade/checkout'
import {checkProduct} from '@/components/product/purchase-list/quality-limit'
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
  /**
   * One press places one order. The questions that follow belong to the same run, so until they are answered nobody can
   * leave or order again.
   */
  const [run, isPlacing] = useSendOnce((step: () => Promise<unknown>) => step())

  async function place(send: Send): Promise<void> {
    const isPageShown = createStillShown()
    const slot = getSlot()
    // The next checkout may be open on the same page.
    const isSameCheckout = () => getSlot().redirectParams === slot.redirectParams
    const isStillShown = async () => isSameCheckout() && (await isPageShown())
    // Empties the checkout, so that a buyer who has left can't come back and order the same again.
    const leave = () => void (isSameCheckout() && refresh('preOrderCommonData', {}))
    const ordered = openersLinesIn(params, slot)
    let created: CreatedContract
    try {
      created = await send()
    } catch (error) {
      if (!isUnanswered(error)) throw error
      if (!(await isStillShown())) return leave()
      // Nobody knows whether the order was placed. The same request finds out when it is sent again, but after a change
      // of the checkout it would be another order. So the buyer can only ask again or look at their orders.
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
    if (hasSeen) NavigationService.back()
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
    // Customs need the buyer's proved identity. If the order fails after that, the buyer comes back to this page.
    const afterCreate = () =>
      run(async () => {
        const isStillShown = createStillShown()
        await place(send).finally(async () => {
          if (await isStillShown()) NavigationService.replace('PreOrder', params.route)
        })
      })
    NavigationService.replace('CreateCertification', {afterCreate})
  }

  /** Goods with a purchase limit or a warning stop the order here. */
  function begin() {
    if (checkProduct(qualityFlagOf(orders), submit)) submit()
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
