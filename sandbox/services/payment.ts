/*
 * Takes a contract from the cashier to its result: it lists the channels, begins a payment,
 * reports how it went and closes it. A contract has dues, the amounts to be paid, and each attempt
 * to pay a due is a payment of its own. Therefore a due can have several payments, and the latest
 * one counts when the app asks. Whether the due itself is paid outranks the status of any attempt.
 */
import type {
  postApiTradeOrderCustomerPay,
  postApiTradeOrderPayCloseRecord,
  postApiTradeOrderPayFirstPay,
  postApiTradeOrderPaySecondaryPay,
  postApiTradePayCashier,
  TradePayment,
} from '@/api/trade/payment'
import {PAY_CHANNEL_ENUM, PAYMENT_STATUS} from '@/constants/payment'
import {toYuan} from '../money'
import type {Contract} from '../records/trade'
import type {User} from '../records/users'
import {byId, fail, refuseRequest, type Call, type CallOf, type Service} from '../service'
import {isOpen} from '../trade/buying-groups'
import {cancelUnpaid, timeToPay} from '../trade/contracts'
import {checkOpen, checkUnpaid, endPayment, findDue, findPayment, openPayment} from '../trade/payments'
import {SECOND} from '../time'
import {paymentPages} from '../web/payment'

/** MOCKPAY is for trying things out, and succeeds by itself. */
const USUAL_CHANNELS = ['ALIPAY_APP', 'WECHATPAY_APP', 'MOCKPAY']

/** Alipay pays these on a web page, for phones without its app. */
const ON_A_PAGE: string[] = [PAY_CHANNEL_ENUM.ALIPAY_WAP, PAY_CHANNEL_ENUM.ALLIN_ALIPAY]

/**
 * The contract may belong to the account itself or to one of its customers, so staff can pay for
 * those they order for. Callers pass the account that signed in, not the user it acts for.
 */
function checkPayer({profile, customerIds}: User, {userId}: Contract) {
  if (![profile.id, ...customerIds].includes(userId)) fail('trade.payment.unknown', '没有找到这笔交易')
}

function openCashier({data, account, user, body, now}: CallOf<typeof postApiTradePayCashier>) {
  const {contract, due} = findDue(data, body.tradeId)
  checkPayer(account, contract)
  checkUnpaid(contract, due)
  const shops = contract.orderIds.map((id) => data.shops[data.orders[id].shopId])
  // The first shop that has channels of its own decides for the whole contract, even if its other
  // orders come from shops without any.
  const channels = shops.find(({payChannels}) => payChannels)?.payChannels ?? USUAL_CHANNELS
  // Staff who order for a customer can show them a code to pay by.
  const all = account === user ? channels : [...channels, 'ALLIN_SCAN_CODE']
  // The remaining time is rounded up to whole seconds: 1.2 seconds are reported as 2, so the app
  // doesn't show zero while there is time left.
  return {
    paymentOrderId: due.id,
    cashierChannelTOList: all.map((payProductCode) => ({
      payProductCode,
      payAmount: toYuan(due.amount),
      discountAmount: 0,
    })),
    expireDuration: Math.ceil(timeToPay(data, contract, now) / SECOND),
  }
}

/** Begins a payment. The buyer completes it in the wallet's app. */
function pay({data, session, account, body, now, locale}: CallOf<typeof postApiTradeOrderPayFirstPay>) {
  const contract = byId(data.contracts, body.contractId)
  checkPayer(account, contract)
  // Searches only this contract's dues, so the id of another contract's due isn't found.
  const due = byId(contract.dues, body.paymentOrderId ?? 0)
  checkUnpaid(contract, due)
  // Orders without a group add nothing to the list, because flatMap drops the empty array. For an
  // ordinary purchase the check below therefore never applies.
  const groups = contract.orderIds.flatMap((id) => data.groups[data.orders[id].groupId ?? 0] ?? [])
  // One group that is no longer open is enough to stop the payment of the whole contract.
  if (groups.some((group) => !isOpen(data, group, now))) {
    cancelUnpaid(data, contract, now) // The order can never be paid, so its coupons and beans go back at once.
    // This is returned as data and not raised with fail, so the app gets an ordinary answer with
    // the reason in it.
    return {error: 'group.full'}
  }
  const payment = openPayment(data, {contract, due, channel: body.payChannel}, now)
  const {id} = payment
  // Channels that pay on a web page get an address as redirectInfo, the others an object for the
  // wallet's app. Both carry the same payment.
  return {
    outOrderNo: String(id),
    redirectInfo: ON_A_PAGE.includes(body.payChannel)
      ? `${paymentPages.add({session, payment})}?locale=${locale}`
      : {orderStr: `payment=${id}`, payment: id},
    redirectUrl: `alipays://platformapi/startapp?payment=${id}`,
  }
}

function showCode({data, account, user, origin, body, now}: CallOf<typeof postApiTradeOrderCustomerPay>) {
  // When account and user are the same, nobody is ordering for a customer.
  if (account === user) fail('trade.payment.staff.only', '只有代客下单时可以展示收款码')
  const payment = findPayment(data, body.outOrderNo)
  // Records on the payment itself when its code was last shown.
  payment.codeShownAt = now
  return {redirectUrl: `${origin}/pay?payment=${payment.id}`}
}

/**
 * Finds the due by payUniqueKey, checks the payer, and returns the latest attempt to pay it. The
 * payment is undefined if none has begun, which callers have to handle.
 */
function lastPaymentOf(
  {data, account}: Pick<Call<unknown>, 'data' | 'account'>,
  {contractId, payUniqueKey}: Partial<TradePayment>,
) {
  const {contract, due} = findDue(data, payUniqueKey)
  checkPayer(account, contract)
  // The key alone already leads to a contract. The id that came with it must name the same one,
  // and may be text.
  if (contract.id !== Number(contractId)) refuseRequest(`${payUniqueKey} is no payment of the contract ${contractId}`)
  // Searches from the end and only among attempts for this due, since the contract's other dues
  // have their payments in the same list.
  return {contract, due, payment: contract.payments.findLast(({dueId}) => dueId === due.id)}
}

function findResult({data, account, query}: Call<unknown>) {
  const {contract, due, payment} = lastPaymentOf({data, account}, query)
  // A paid due counts as a success whatever the latest attempt says, and even without one. An
  // unpaid due takes the status of its latest attempt, or UN_PAID if there was none.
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

function findLast({data, account, body}: CallOf<typeof postApiTradeOrderPaySecondaryPay>) {
  const {contract, due, payment} = lastPaymentOf({data, account}, body)
  // A paid due can be asked about at any time, but an unpaid one only while its contract is open.
  if (!due.paidAt) checkOpen(contract)
  const paymentRecordStatus = due.paidAt ? PAYMENT_STATUS.SUCCESS : payment?.status
  // Null tells the app that the due is unpaid and no payment was ever begun. A paid due without a
  // payment gives a success without an id.
  return payment || due.paidAt ? {paymentRecordStatus, paymentRecordId: payment?.id} : null
}

function close({data, account, body, now}: CallOf<typeof postApiTradeOrderPayCloseRecord>) {
  const contract = byId(data.contracts, body.tradeContractId)
  checkPayer(account, contract)
  const payment = byId(contract.payments, body.paymentRecordId ?? 0)
  // A payment that succeeded can't be closed afterwards, so this has to come before endPayment.
  if (payment.status === PAYMENT_STATUS.SUCCESS) fail('trade.contract.paid', '订单已支付')
  endPayment(data, payment, PAYMENT_STATUS.CLOSE, now)
  return true
}

export const payment: Service = {
  'POST /api/trade/pay/cashier': openCashier,
  'POST /api/trade/order/pay/first-pay': pay,
  'POST /api/trade/order/replace/pay/code': showCode,
  'POST /api/trade/medicalInsurance/sh/submit': () => ({res: '2021000000000001'}),
  'POST /api/trade/order/pay-result/query': findResult,
  'POST /api/trade/order/pay/secondary-pay': findLast,
  'POST /api/trade/order/pay/close-record': close,
}
