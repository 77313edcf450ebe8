/*
 * Gives names to payment channels and values to payment states. The keys of the cashier's table
 * supply both the type PayChannel and the enum-like object, so a channel is added in one place. A
 * second, looser table names the channel of an order. Both tables lead to message ids, which still
 * have to be translated, and they may differ for one code: UNIONPAY_APP is cloudQuickPass at the
 * cashier and unionPay on an order.
 */
import type {MessageId} from '@/locales/zh-cn'

/** The ways to pay that the cashier offers. */
export const PAY_CHANNEL_NAME = {
  MOCKPAY: 'trade.pay.simulatedPayment',
  DA_LIAN_MEDICAL_INSURANCE: 'trade.pay.DA_LIAN_MEDICAL_INSURANCE',
  XIN_JIANG_MEDICAL_INSURANCE: 'trade.pay.XIN_JIANG_MEDICAL_INSURANCE',
  ALIPAY_APP: 'trade.pay.Alipay',
  WECHATPAY_APP: 'trade.pay.wechatPay',
  UNIONPAY_APP: 'trade.pay.cloudQuickPass',
  ALLIN_ALIPAY: 'trade.pay.Alipay',
  ALLIN_WECHATPAY: 'trade.pay.wechatPay',
  ALLIN_YSF: 'trade.pay.cloudQuickPass',
  ALIPAY_WAP: 'trade.pay.Alipay',
  WECHATPAY_H5: 'trade.pay.wechatPay',
  WECHATPAY_JSAPI: 'trade.pay.wechatPay',
  UNIONPAY_WAP: 'trade.pay.cloudQuickPass',
  WECHATPAY_WXAPP: 'trade.pay.wechatPay',
  SHEN_ZHEN_EBAO: 'trade.pay.SHEN_ZHEN_EBAO',
  SHENZHEN_ONLINE_MEDICAL: 'trade.pay.SHENZHEN_ONLINE_MEDICAL',
  SHANGHAI_MEDICAL_INSURANCE_ALIPAY: 'trade.pay.SHANGHAI_MEDICAL_INSURANCE_ALIPAY',
} as const satisfies Record<string, MessageId>

/**
 * The union of the table's keys. It stays exact because the table is checked with `satisfies` and
 * not annotated as a Record.
 */
export type PayChannel = keyof typeof PAY_CHANNEL_NAME

/**
 * Maps each code to itself. Object.fromEntries only knows string keys, so the assertion restores
 * the literal types: PAY_CHANNEL_ENUM.MOCKPAY has the type 'MOCKPAY'.
 */
export const PAY_CHANNEL_ENUM = Object.fromEntries(Object.keys(PAY_CHANNEL_NAME).map((code) => [code, code])) as {
  readonly [Code in PayChannel]: Code
}

const stripe = 'trade.pay.stripe'
const alipay = 'trade.pay.Alipay'
const wechat = 'trade.pay.wechatPay'
const unionPay = 'trade.pay.unionPay'

/** The ways in which an order can be paid, as its page names them. */
export const PAY_CHANNEL: Record<string, MessageId | undefined> = {
  UNKNOWN: 'trade.pay.unknown',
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
  NONE: 'trade.pay.none',
  VIRTUALPAY: 'trade.pay.virtualPay',
  CASHPAY: 'trade.pay.cashPay',
  SHEN_ZHEN_EBAO: PAY_CHANNEL_NAME.SHEN_ZHEN_EBAO,
  SHANGHAI_MEDICAL_INSURANCE_ALIPAY: PAY_CHANNEL_NAME.SHANGHAI_MEDICAL_INSURANCE_ALIPAY,
}

/**
 * Compare with the values, because the keys are worded differently: UN_PAID stands for
 * 'PAY_UNPAID'.
 */
export const PAYMENT_STATUS = {
  UN_PAID: 'PAY_UNPAID',
  PENDING: 'PAY_PENDING',
  SUCCESS: 'PAY_SUCCESS',
  FAILED: 'PAY_FAILED',
  CLOSE: 'PAY_CLOSED',
  AUTH_SUCCESS: 'PRE_AUTH_SUCCESS',
} as const

/**
 * A vocabulary apart from PAYMENT_STATUS: 'failed' here never equals 'PAY_FAILED' there.
 */
export const PAYMENT_RESULT_STATUS = {
  FAILED: 'failed',
  SUCCESS: 'success',
  PENDING: 'pending',
} as const
