import type {Question, Reply} from '@/platform/ask-person'
import {PayChannel, PayResultCode, type Wallet, type WalletAnswer} from '@/platform/pay-bridge/types'
import {PAYMENT_STATUS} from '@/constants/payment'
import {formatPriceNumber} from '@/utils/price'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Payment} from '../records/trade'
import {endPayment, findPayment} from '../trade/contracts'
import {alipayInsurance} from './medical-insurance'
import type {AppCall, OtherApp} from './types'

const names: Record<Wallet, string> = {[PayChannel.AliPay]: '支付宝', [PayChannel.WechatPay]: '微信支付'}

/** The sum, and to whom it goes. */
export function askToPay({contracts, orders, shops}: Data, payment: Payment, wallet: string): Question {
  const {orderIds, code} = Object.values(contracts).find(({payments}) => payments.includes(payment))!
  const sellers = orderIds.map((id) => shops[orders[id].shopId].name)
  const amount = formatPriceNumber({price: toYuan(payment.amount)})
  return {
    title: `${wallet} · 付款`,
    text: [amount, `收款方：${sellers.join('、')}`, `交易单号：${code}`].join('\n'),
    choices: [
      {value: 'pay', label: `支付 ${amount}`},
      {value: 'fail', label: '支付失败'},
    ],
  }
}

/** Who pays too late pays nothing: the order is closed by then, or another payment has taken this one's place. */
export function endPaying(
  {data, now}: Pick<AppCall<unknown>, 'data' | 'now'>,
  payment: Payment,
  reply: Reply | null,
): WalletAnswer {
  const {SUCCESS, FAILED, CLOSE} = PAYMENT_STATUS
  endPayment(data, payment, reply?.choice === 'pay' ? SUCCESS : reply ? FAILED : CLOSE, now)
  if (payment.status === SUCCESS) return {code: PayResultCode.SUCCESS}
  if (!reply) return {code: PayResultCode.USER_CANCEL}
  return {code: PayResultCode.FAILED, message: payment.status === CLOSE ? '交易已关闭，没有扣款' : '支付失败，没有扣款'}
}

/** What the first payment's answer has put into an order for the wallet or into a link: "payment=7". */
const paymentIn = (data: Data, order: unknown) => {
  const [, id] = /payment\W+(\d+)/.exec(JSON.stringify(order)) ?? []
  return id ? findPayment(data, id) : undefined
}

/** Asked by the app itself. */
export const wallet: OtherApp<{wallet: Wallet; order: unknown}> = {
  question: ({data, payload}) => askToPay(data, paymentIn(data, payload.order)!, names[payload.wallet]),
  answer: (call, reply) => ({result: endPaying(call, paymentIn(call.data, call.payload.order)!, reply)}),
}

/** Opened by a link: of an acquirer, which names the payment, or of an insurance. */
export const alipays: OtherApp<{url: string}> = {
  question(call) {
    const payment = paymentIn(call.data, call.payload.url)
    return payment ? askToPay(call.data, payment, names[PayChannel.AliPay]) : alipayInsurance.question(call)
  },
  answer(call, reply) {
    const payment = paymentIn(call.data, call.payload.url)
    return payment ? {result: endPaying(call, payment, reply)} : alipayInsurance.answer(call, reply)
  },
}
