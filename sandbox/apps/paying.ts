import {PAYMENT_STATUS} from '@/constants/payment'
import type {Question, Reply} from '@/platform/ask-person'
import {PayResultCode, type WalletAnswer} from '@/platform/pay-bridge/types'
import {formatPriceNumber} from '@/utils/price'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Payment} from '../records/trade'
import {contractPaidBy, endPayment} from '../trade/payments'
import type {AppCall} from './types'

/** The sum, and to whom it goes. */
export function askToPay(data: Data, payment: Payment, wallet: string): Question {
  const {orderIds, code} = contractPaidBy(data, payment)
  const sellers = orderIds.map((id) => data.shops[data.orders[id].shopId].name)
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
