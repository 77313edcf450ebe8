/*
 * Draws the buttons that lead on from a payment's result, chosen by the status, the ids in the
 * params and the shopping mode. A paid payment, or one that lacks an id, leads home; otherwise the
 * buyer can pay again once the backend has answered. That button sends the orders through
 * `payUnpaidOrder`, and shows as busy meanwhile.
 */
import type {PaidContract} from '@/api/trade/payment'
import {useUntilChange} from '@/components/order/use-until-change'
import {PAYMENT_RESULT_STATUS} from '@/constants/payment'
import {useSendOnce} from '@/hooks/use-send-once'
import {t} from '@/services/intl'
import {NavigationService, openHome} from '@/services/navigation'
import {payUnpaidOrder} from '@/services/payment'
import type {PaymentResultParams, PaymentResultStatus} from '@/services/payment'
import {openOrders, useShoppingMode} from '@/services/shopping-mode'
import {Way} from '../shared/result-band'

interface Props {
  status: PaymentResultStatus
  /** Until the backend has answered, nobody is asked to pay again. */
  isAnswered: boolean | undefined
  params: Partial<PaymentResultParams>
  orders: NonNullable<PaidContract['tradeOrderList']>
}

export function Ways({status, isAnswered, params, orders}: Props) {
  const {customerId} = useShoppingMode()
  const isPaid = status === PAYMENT_RESULT_STATUS.SUCCESS
  // The first order decides for the whole payment. With an empty list this is undefined, so the
  // order list is offered instead of the group.
  const groupId = orders[0]?.groupPurchasingAggregationInfo?.groupId

  const {tradeId, contractId, medicalType = 'default', outCode, order} = params
  const untilChange = useUntilChange(isPaid)
  const [payAgain, isAsking] = useSendOnce(async () => {
    // The button isn't drawn without both ids; the check also narrows their types for the call
    // below.
    if (!tradeId || !contractId) return
    // Numeric ids 5 and 6 travel as the text "[5,6]".
    const tradeOrderIdList = JSON.stringify(orders.map(({id}) => id))
    const signal = untilChange()
    // The position of `order` matters: its fields replace the three before it, but never the ids
    // or the signal after it.
    await payUnpaidOrder({medicalType, outCode, tradeOrderIdList, ...order, tradeId, contractId, signal})
  })

  const openGroup = () =>
    NavigationService.replace('GroupDetail', {orderLineId: orders[0]?.tradeOrderLineList?.[0]?.id, groupId})

  return (
    <>
      {/* Staff who order for a customer have no list of their orders. */}
      {!customerId && !groupId && <Way text={t('trade.payResult.lookOrder')} onPress={openOrders} />}
      {!customerId && !!groupId && isPaid && <Way text={t('trade.payResult.viewGroup')} onPress={openGroup} />}
      {isPaid || !tradeId || !contractId ? (
        <Way text={t('trade.payResult.backToHome')} onPress={openHome} />
      ) : (
        isAnswered && (
          <Way
            isMain={status === PAYMENT_RESULT_STATUS.FAILED}
            text={t('trade.payResult.repay')}
            isBusy={isAsking}
            onPress={payAgain}
          />
        )
      )}
    </>
  )
}
