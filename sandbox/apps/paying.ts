/*
 * Shows the paying screen of a wallet and turns the person's reply into the code that the app gets
 * from a real wallet. `askToPay` only reads the payment, while `endPaying` also changes it. Both
 * expect a payment that has been opened before.
 */
import {PAYMENT_STATUS} from '@/constants/payment'
import type {Question, Reply} from '@/platform/ask-person'
import {PayResultCode, type WalletAnswer} from '@/platform/pay-bridge/types'
import type {Locale} from '@/services/intl/types'
import {formatPrice} from '@/utils/price'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Payment} from '../records/trade'
import {contractPaidBy, endPayment} from '../trade/payments'
import type {AppCall} from './types'

const texts = {
  'zh-CN': {
    wallets: {alipay: '支付宝', wechat: '微信支付'},
    title: '付款',
    seller: '收款方：',
    code: '交易单号：',
    pay: '支付',
    fail: '支付失败',
    late: '交易已关闭，没有扣款',
    failed: '支付失败，没有扣款',
  },
  'en-US': {
    wallets: {alipay: 'Alipay', wechat: 'WeChat Pay'},
    title: 'Payment',
    seller: 'To: ',
    code: 'Payment no.: ',
    pay: 'Pay',
    fail: 'Let the payment fail',
    late: 'This payment is closed. You have paid nothing',
    failed: 'The payment failed. You have paid nothing',
  },
}

export function askToPay(data: Data, payment: Payment, wallet: 'alipay' | 'wechat', locale: Locale): Question {
  const text = texts[locale]
  const {orderIds, code} = contractPaidBy(data, payment)
  // One contract can hold orders from several shops, so each order adds its shop's name.
  const sellers = orderIds.map((id) => data.shops[data.orders[id].shopId].name)
  const amount = formatPrice({price: toYuan(payment.amount)})
  return {
    title: `${text.wallets[wallet]} · ${text.title}`,
    text: [amount, text.seller + sellers.join('、'), text.code + code].join('\n'),
    choices: [
      {value: 'pay', label: `${text.pay} ${amount}`},
      {value: 'fail', label: text.fail},
    ],
  }
}

/**
 * A payment that comes too late changes nothing, because the order is closed or another attempt has taken its place.
 */
export function endPaying(
  {data, now, locale}: Pick<AppCall<unknown>, 'data' | 'now' | 'locale'>,
  payment: Payment,
  reply: Reply | null,
): WalletAnswer {
  const {SUCCESS, FAILED, CLOSE} = PAYMENT_STATUS
  // A closed wallet, where `reply` is `null`, ends the payment as closed rather than as failed.
  endPayment(data, payment, reply?.choice === 'pay' ? SUCCESS : reply ? FAILED : CLOSE, now)
  // The status decides, not the reply: someone who chooses to pay after the order has expired
  // still gets FAILED.
  if (payment.status === SUCCESS) return {code: PayResultCode.SUCCESS}
  // This must come before the last line, since a closed wallet also leaves the status CLOSE and
  // would be reported as too late.
  if (!reply) return {code: PayResultCode.USER_CANCEL}
  return {code: PayResultCode.FAILED, message: texts[locale][payment.status === CLOSE ? 'late' : 'failed']}
}
