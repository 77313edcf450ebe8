/*
 * Plays the cashier that the app opens in WeChat for a trade. Both steps read the trade again from
 * the path, because nothing is kept between the two requests except the session's data. An order
 * for the online insurance is sent on to a page of the shop. For others, `question` opens a
 * payment and `answer` ends it.
 */
import {MALL_NAME} from '@/constants/names'
import {PAY_CHANNEL_ENUM} from '@/constants/payment'
import type {MiniProgramPage} from '@/platform/social/types'
import type {Data} from '../records'
import {findDue, openPayment} from '../trade/payments'
import {askToPay, endPaying} from './paying'
import type {OtherApp} from './types'

const {ALLIN_WECHATPAY, SHENZHEN_ONLINE_MEDICAL} = PAY_CHANNEL_ENUM

function read(data: Data, path: string) {
  const query = new URLSearchParams(path.split('?')[1])
  const {contract, due} = findDue(data, query.get('tradeId'))
  const [orderId = 0] = contract.orderIds
  // An insurance that people can use only in WeChat has its own pages.
  const insurancePage =
    query.get('medicalType') === SHENZHEN_ONLINE_MEDICAL &&
    `/ebao/detail?contractId=${contract.id}&tradeOrderId=${orderId}&channel=${SHENZHEN_ONLINE_MEDICAL}`
  return {contract, due, insurancePage}
}

/** The cashier of the shop's mini program. People can pay there in ways that the app doesn't offer. */
export const mallInWechat: OtherApp<MiniProgramPage> = {
  question({data, now, payload, locale}) {
    const {contract, due, insurancePage} = read(data, payload.path)
    const title = `微信 · ${MALL_NAME}`
    // This comes before `openPayment`, so a closed or paid order gets no new payment.
    if (contract.closedAt || due.paidAt) return {title, text: due.paidAt ? '订单已支付' : '订单已关闭', choices: []}
    if (insurancePage) {
      return {title, text: '使用医保支付这笔订单', choices: [{value: 'insurance', label: '去医保支付'}]}
    }
    return askToPay(data, openPayment(data, {contract, due, channel: ALLIN_WECHATPAY}, now), 'wechat', locale)
  },
  answer(call, reply) {
    const {contract, due, insurancePage} = read(call.data, call.payload.path)
    if (insurancePage) return reply ? {link: insurancePage} : {result: null}
    // The payment was opened by `question`, so the latest one with this due and channel is the one
    // that the person saw.
    const payment = contract.payments.findLast(({dueId, channel}) => dueId === due.id && channel === ALLIN_WECHATPAY)
    return {result: payment && endPaying(call, payment, reply)}
  },
}
