/*
 * Plays the screens on which a medical insurance pays: `miniProgram` in WeChat and
 * `alipayInsurance` in Alipay. In WeChat, the payload decides the screen: `extraData` means a
 * return to the caller, a path under the authorising page asks for consent, and any other path
 * must name a payment. In Alipay, the order is found by the code in the link, and the person may
 * let the fund pay its share first and owe the rest. `question` and `answer` must test the cases
 * in the same order, or a reply would be taken for that of another screen.
 */
import {MALL_NAME} from '@/constants/names'
import {PAY_CHANNEL_ENUM, PAYMENT_STATUS} from '@/constants/payment'
import {CURRENCY} from '@/utils/price'
import {priceText, type Fen} from '../money'
import type {Data} from '../records'
import {fail} from '../service'
import {insuranceSharesOf, payFundShare} from '../trade/medical-insurance'
import {contractPaidBy, dueOf, endPayment, findPayment, openPayment} from '../trade/payments'
import {endPaying} from './paying'
import type {OtherApp} from './types'

export const INSURANCE_PAGES = {authorise: 'pages/authorise/index', pay: 'pages/pay/index'}
export const PAYMENT_APP = 'wx-insurance-payment'
export const AUTH_CODE = 'insurance-authorised'

const price = (amount: Fen) => `${CURRENCY}${priceText(amount)}`

/**
 * For a path such as "pages/pay/index?payment=7", this finds payment 7, then the contract it pays,
 * and splits that contract into shares.
 */
function sharesOfPayment(data: Data, path: string) {
  const payment = findPayment(data, new URLSearchParams(path.split('?')[1]).get('payment'))
  return {payment, ...insuranceSharesOf(data, contractPaidBy(data, payment))}
}

const results: Record<number, string | undefined> = {1: '支付成功', 2: '支付失败', 3: '支付中'}

interface MiniProgramVisit {
  path?: string
  /** The shop's own mini program sends this back to the one that has opened it. */
  extraData?: {payResult?: number}
}

/** Mini programs that open in WeChat while the shop itself runs there as a mini program. */
export const miniProgram: OtherApp<MiniProgramVisit> = {
  question({data, payload: {path = '', extraData}}) {
    if (extraData) {
      return {
        title: '微信 · 返回来源小程序',
        text: results[extraData.payResult ?? 0],
        choices: [{value: 'orders', label: '查看订单'}],
      }
    }
    if (path.startsWith(INSURANCE_PAGES.authorise)) {
      return {
        title: '微信 · 医保授权',
        text: `允许${MALL_NAME}查询你的医保信息，用于本次支付`,
        choices: [
          {value: 'allow', label: '同意授权'},
          {value: 'refuse', label: '拒绝'},
        ],
      }
    }
    // Freight is paid in cash too: with 500 fen of cash and 800 of freight, the button asks for
    // 1300.
    const {fund, account, cash, freight} = sharesOfPayment(data, path)
    return {
      title: '微信 · 医保移动支付',
      text: `医保基金 ${price(fund)}，个人账户 ${price(account)}，现金 ${price(cash + freight)}`,
      choices: [
        {value: 'pay', label: `支付 ${price(cash + freight)}`},
        {value: 'fail', label: '支付失败'},
      ],
    }
  },
  answer(call, reply) {
    const {path = '', extraData} = call.payload
    if (extraData) return reply ? {link: '/buyer/orders'} : {result: null}
    if (path.startsWith(INSURANCE_PAGES.authorise)) {
      if (!reply) return {error: 'cancelled'}
      return {result: reply.choice === 'allow' ? {retCode: 0, authCode: AUTH_CODE} : {retCode: 1}}
    }
    endPaying(call, sharesOfPayment(call.data, path).payment, reply)
    return {result: null}
  },
}

/** The link that leads back to the shop isn't encoded, so its "&" must not be taken for the end. */
function readLaunch(data: Data, url: string) {
  const query = new URL(url).searchParams.get('query') ?? ''
  const [, code, returnUrl = ''] = /mtOrdId=([^&]*).*?&returnUrl=(.*)&platform=/.exec(query) ?? []
  const order = Object.values(data.orders).find((one) => one.code === code)
  const contract = data.contracts[order?.contractId ?? 0] ?? fail('data.not.found', '没有找到这笔订单')
  return {contract, link: returnUrl.replace(/^\w+:\//, '')}
}

/** The mini program in Alipay in which Shanghai's insurance pays. */
export const alipayInsurance: OtherApp<{url: string}> = {
  question({data, payload}) {
    const {contract} = readLaunch(data, payload.url)
    const due = dueOf(contract)
    if (!due) return {title: '支付宝 · 上海医保', text: '订单已支付', choices: [{value: 'back', label: '返回商城'}]}
    // A second due shows that the contract is already split, so the fund's share isn't offered
    // again.
    const hasFundPaid = contract.dues.length > 1
    const {fund} = insuranceSharesOf(data, contract)
    return {
      title: '支付宝 · 上海医保',
      text: `待支付 ${price(due.amount)}`,
      choices: [
        {value: 'all', label: `医保全额支付 ${price(due.amount)}`},
        ...(hasFundPaid ? [] : [{value: 'share', label: `医保支付 ${price(fund)}，其余自付`}]),
        {value: 'fail', label: '支付失败'},
      ],
    }
  },
  answer({data, now, payload}, reply) {
    if (!reply) return {error: 'cancelled'}
    const {contract, link} = readLaunch(data, payload.url)
    const channel = PAY_CHANNEL_ENUM.SHANGHAI_MEDICAL_INSURANCE_ALIPAY
    const due = dueOf(contract)
    // This pays the fund's share only. The other choices settle the whole due as paid or failed.
    if (due && reply.choice === 'share') payFundShare(data, contract, channel, now)
    else if (due) {
      const status = reply.choice === 'all' ? PAYMENT_STATUS.SUCCESS : PAYMENT_STATUS.FAILED
      endPayment(data, openPayment(data, {contract, due, channel}, now), status, now)
    }
    // If nothing is due any more, no payment is touched and the person just returns to the shop.
    return {link}
  },
}
