import {PayChannel, type Wallet} from '@/platform/pay-bridge/types'
import type {Data} from '../records'
import {findPayment} from '../trade/payments'
import {alipayInsurance} from './medical-insurance'
import {askToPay, endPaying} from './paying'
import type {OtherApp} from './types'

const names = {[PayChannel.AliPay]: 'alipay', [PayChannel.WechatPay]: 'wechat'} as const

/** The order for the wallet, or the link, holds a text such as "payment=7". */
const paymentIn = (data: Data, order: unknown) => {
  const [, id] = /payment\W+(\d+)/.exec(JSON.stringify(order)) ?? []
  return id ? findPayment(data, id) : undefined
}

export const wallet: OtherApp<{wallet: Wallet; order: unknown}> = {
  question: ({data, payload, locale}) => askToPay(data, paymentIn(data, payload.order)!, names[payload.wallet], locale),
  answer: (call, reply) => ({result: endPaying(call, paymentIn(call.data, call.payload.order)!, reply)}),
}

/** A link opens Alipay. It names a payment if it comes from an acquirer. Otherwise it belongs to an insurance. */
export const alipays: OtherApp<{url: string}> = {
  question(call) {
    const payment = paymentIn(call.data, call.payload.url)
    return payment ? askToPay(call.data, payment, 'alipay', call.locale) : alipayInsurance.question(call)
  },
  answer(call, reply) {
    const payment = paymentIn(call.data, call.payload.url)
    return payment ? {result: endPaying(call, payment, reply)} : alipayInsurance.answer(call, reply)
  },
}
