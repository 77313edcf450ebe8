import type {
  postApiTradeOrderPayCloseRecord,
  postApiTradeOrderPayFirstPay,
  postApiTradeOrderPayResultQuery,
  postApiTradeOrderPaySecondaryPay,
  postApiTradePayCashier,
  TradePayment,
} from '@/api/trade/payment'
import {PAYMENT_STATUS} from '@/constants/payment'
import {toYuan} from '../money'
import type {Data} from '../records'
import {byId, fail, type Call, type CallOf, type Service} from '../service'
import {isOpen} from '../trade/buying-groups'
import {endPayment, findDue, findPayment, openPayment, UNPAID_FOR} from '../trade/contracts'
import {SECOND} from '../time'

/** The last one is for trying things out: it goes through by itself. */
const CHANNELS = {
  usual: ['ALIPAY_APP', 'WECHATPAY_APP', 'MOCKPAY'],
  /** Through an acquirer. */
  acquirer: ['ALLIN_ALIPAY', 'ALLIN_WECHATPAY', 'MOCKPAY'],
}
const SHOP_WITH_ACQUIRER = 302

function openCashier({data, account, user, body, now}: CallOf<typeof postApiTradePayCashier>) {
  const {contract, due} = findDue(data, body.tradeId)
  if (contract.userId !== user.profile.id) fail('trade.payment.unknown', '没有找到这笔交易')
  if (contract.closedAt) fail('trade.contract.closed', '订单已关闭，请重新下单')
  if (due.paidAt) fail('trade.contract.paid', '订单已支付')
  const shopIds = contract.orderIds.map((id) => data.orders[id].shopId)
  const channels = shopIds.includes(SHOP_WITH_ACQUIRER) ? CHANNELS.acquirer : CHANNELS.usual
  // Who orders for a customer can show them a code.
  const all = account === user ? channels : [...channels, 'ALLIN_SCAN_CODE']
  return {
    paymentOrderId: due.id,
    cashierChannelTOList: all.map((payProductCode) => ({
      payProductCode,
      payAmount: toYuan(due.amount),
      discountAmount: 0,
    })),
    expireDuration: Math.max(0, Math.ceil((contract.createdAt + UNPAID_FOR - now) / SECOND)),
  }
}

/** Begins an attempt. What comes of it, the wallet's app says. */
function pay({data, body, now}: CallOf<typeof postApiTradeOrderPayFirstPay>) {
  const contract = byId(data.contracts, body.contractId)
  const due = byId(contract.dues, body.paymentOrderId ?? 0)
  const groups = contract.orderIds.flatMap((id) => data.groups[data.orders[id].groupId ?? 0] ?? [])
  if (groups.some((group) => !isOpen(data, group, now))) return {error: 'group.full'}
  const {id} = openPayment(data, {contract, due, channel: body.payChannel}, now)
  return {
    outOrderNo: String(id),
    redirectInfo: {orderStr: `payment=${id}`, payment: id},
    redirectUrl: `alipays://platformapi/startapp?payment=${id}`,
  }
}

const lastPaymentOf = (data: Data, {payUniqueKey}: TradePayment) => {
  const {contract, due} = findDue(data, payUniqueKey)
  return {contract, due, payment: contract.payments.findLast(({dueId}) => dueId === due.id)}
}

function findResult({data, query}: CallOf<typeof postApiTradeOrderPayResultQuery> & Call<unknown>) {
  const {contract, due, payment} = lastPaymentOf(data, {contractId: query.contractId, payUniqueKey: query.payUniqueKey})
  return {
    paymentRecord: {
      recordStatus: due.paidAt ? PAYMENT_STATUS.SUCCESS : (payment?.status ?? PAYMENT_STATUS.UN_PAID),
      tradeAmt: toYuan(due.amount),
      updatedAt: payment?.updatedAt ?? due.paidAt,
      payChannel: payment?.channel,
    },
    tradeContract: {
      contractCode: contract.code,
      tradeOrderList: contract.orderIds.map((id) => ({
        id,
        groupPurchasingAggregationInfo: {groupId: data.orders[id].groupId},
        tradeOrderLineList: data.orders[id].lines.map((line) => ({id: line.id})),
      })),
    },
  }
}

function findLast({data, body}: CallOf<typeof postApiTradeOrderPaySecondaryPay>) {
  const {due, payment} = lastPaymentOf(data, body)
  const paymentRecordStatus = due.paidAt ? PAYMENT_STATUS.SUCCESS : payment?.status
  return payment || due.paidAt ? {paymentRecordStatus, paymentRecordId: payment?.id} : null
}

function close({data, body, now}: CallOf<typeof postApiTradeOrderPayCloseRecord>) {
  const payment = findPayment(data, body.paymentRecordId)
  if (payment.status === PAYMENT_STATUS.SUCCESS) fail('trade.contract.paid', '订单已支付')
  endPayment(data, payment, PAYMENT_STATUS.CLOSE, now)
  return true
}

export const payment: Service = {
  'POST /api/trade/pay/cashier': openCashier,
  'POST /api/trade/order/pay/first-pay': pay,
  'POST /api/trade/order/pay-result/query': findResult,
  'POST /api/trade/order/pay/secondary-pay': findLast,
  'POST /api/trade/order/pay/close-record': close,
}
