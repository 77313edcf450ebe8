import {message, type Message} from './message'

/** Ways to pay as the cashier offers them. */
export const PAY_CHANNEL_NAME = {
  MOCKPAY: message('trade.pay.simulatedPayment', '模拟支付'),
  DA_LIAN_MEDICAL_INSURANCE: message('trade.pay.DA_LIAN_MEDICAL_INSURANCE', '医保支付'),
  XIN_JIANG_MEDICAL_INSURANCE: message('trade.pay.XIN_JIANG_MEDICAL_INSURANCE', '医保支付'),
  ALIPAY_APP: message('trade.pay.Alipay', '支付宝'),
  WECHATPAY_APP: message('trade.pay.wechatPay', '微信支付'),
  UNIONPAY_APP: message('trade.pay.cloudQuickPass', '云闪付'),
  ALLIN_ALIPAY: message('trade.pay.Alipay', '通联支付宝'),
  ALLIN_WECHATPAY: message('trade.pay.wechatPay', '通联微信'),
  ALLIN_YSF: message('trade.pay.allin.cloudQuickPass', '云闪付'),
  ALIPAY_WAP: message('trade.pay.Alipay', '支付宝'),
  WECHATPAY_H5: message('trade.pay.wechatPay', '微信支付'),
  WECHATPAY_JSAPI: message('trade.pay.wechatPay', '微信支付'),
  UNIONPAY_WAP: message('trade.pay.cloudQuickPass', '云闪付'),
  WECHATPAY_WXAPP: message('trade.pay.wechatPay', '微信支付'),
  SHEN_ZHEN_EBAO: message('trade.pay.SHEN_ZHEN_EBAO', '医保移动支付'),
  SHENZHEN_ONLINE_MEDICAL: message('trade.pay.SHENZHEN_ONLINE_MEDICAL', '医保支付'),
  SHANGHAI_MEDICAL_INSURANCE_ALIPAY: message('trade.pay.SHANGHAI_MEDICAL_INSURANCE_ALIPAY', '医保支付'),
}

export type PayChannel = keyof typeof PAY_CHANNEL_NAME

export const PAY_CHANNEL_ENUM = Object.fromEntries(Object.keys(PAY_CHANNEL_NAME).map((code) => [code, code])) as {
  readonly [Code in PayChannel]: Code
}

const stripe = message('trade.pay.stripe', 'stripe')
const alipay = message('trade.pay.Alipay', '支付宝')
const wechat = message('trade.pay.wechatPay', '微信支付')
const unionPay = message('trade.pay.unionPay', '银联支付')

/** How an order was paid. An order with any other code shows no channel. */
export const PAY_CHANNEL: Record<string, Message | undefined> = {
  UNKNOWN: message('trade.pay.unknown', '未知'),
  STRIPE: stripe,
  STRIPE_PAY_QUICK: stripe,
  STRIPE_PRE_AUTH_QUICK: stripe,
  STRIPE_PAY_APP: stripe,
  STRIPE_PRE_AUTH_APP: stripe,
  STRIPE_PAY_WAP: stripe,
  STRIPE_PRE_AUTH_WAP: stripe,
  STRIPE_PAY_PC: stripe,
  STRIPE_PRE_AUTH_PC: stripe,
  ALIPAY_PC: alipay,
  ALIPAY_APP: alipay,
  ALIPAY_WAP: alipay,
  ALIPAY_SCANNER: alipay,
  WECHATPAY_QR: wechat,
  WECHATPAY_APP: wechat,
  WECHATPAY_JSAPI: wechat,
  WECHATPAY_H5: wechat,
  WECHATPAY_WXAPP: wechat,
  WECHATPAY_SCANNER: wechat,
  UNIONPAY_PC: unionPay,
  UNIONPAY_NR: unionPay,
  UNIONPAY_B2B: unionPay,
  UNIONPAY_APP: unionPay,
  UNIONPAY_WAP: unionPay,
  UNIONPAY_BUSINESS: unionPay,
  MOCKPAY: PAY_CHANNEL_NAME.MOCKPAY,
  DA_LIAN_MEDICAL_INSURANCE: PAY_CHANNEL_NAME.DA_LIAN_MEDICAL_INSURANCE,
  XIN_JIANG_MEDICAL_INSURANCE: PAY_CHANNEL_NAME.XIN_JIANG_MEDICAL_INSURANCE,
  NONE: message('trade.pay.none', '零元购'),
  VIRTUALPAY: message('trade.pay.virtualPay', '虚拟币支付'),
  CASHPAY: message('trade.pay.cashPay', '现金支付'),
  SHEN_ZHEN_EBAO: message('trade.pay.SHEN_ZHEN_EBAO', '医保支付'),
  SHANGHAI_MEDICAL_INSURANCE_ALIPAY: PAY_CHANNEL_NAME.SHANGHAI_MEDICAL_INSURANCE_ALIPAY,
}

/** What the backend says of a payment. */
export const PAYMENT_STATUS = {
  UN_PAID: 'PAY_UNPAID',
  PENDING: 'PAY_PENDING',
  SUCCESS: 'PAY_SUCCESS',
  FAILED: 'PAY_FAILED',
  CLOSE: 'PAY_CLOSED',
  AUTH_SUCCESS: 'PRE_AUTH_SUCCESS',
} as const

/** What the result page is told. */
export const PAYMENT_RESULT_STATUS = {
  FAILED: 'failed',
  SUCCESS: 'success',
  PENDING: 'pending',
  UNPAID: 'unpaid',
} as const

/** Written behind amounts of virtual coins. */
export const virtualCoinUnit = '新豆'
