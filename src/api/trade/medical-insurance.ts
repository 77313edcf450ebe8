import {post} from '../endpoint'

/** An order of this mall. With a `platform`, it is an order of a partner. */
export interface InsuredOrder {
  orderId?: number | string
  platform?: string | undefined
}

/**
 * The parts of an order's costs that the insurance and the buyer pay. Amounts are in yuan.
 */
export interface InsuranceShares {
  storeName?: string | null
  feeSumamt?: number | null
  fundPay?: number | null
  /** The part that the buyer's own account at the insurance pays. */
  psnAcctPay?: number | null
  ownPayAmt?: number | null
  shipFeeAmt?: number | null
  needPayAmt?: number | null
}

/** A refusal by the insurer. The codes 700, 701 and 702 mean that the insurance won't pay for this order. */
export interface InsuranceRefusal {
  code?: number | string | null
  msg?: string | null
}

interface Settlement {
  output?: InsuranceShares | null
  orderFrom?: string | null
}

interface Prepared extends Settlement {
  /** -1 means a failure, and `err_msg` is the reason. */
  infcode?: number | null
  err_msg?: string | null
}

interface AccountChoice extends InsuredOrder {
  /** 1 means that the buyer's own account at the insurance pays too. */
  acctUsedFlag: 0 | 1
}

interface ShanghaiInsuranceRequest {
  orderId: number | string | undefined
  orderType: 'ORDER'
  idNo: string | undefined
  name: string | undefined
}

/** Answers the id of the insurance's mini program in Alipay. */
export const postSubmitSHMedicalInsurance = post<{res?: string} | null, ShanghaiInsuranceRequest>(
  '/api/trade/medicalInsurance/sh/submit',
)

/** The state of a payment by an insurance that works through Alipay. */
export interface InsurancePayment {
  /**
   * 0 means that the insurance has paid and the buyer must pay the rest, 1 that all is paid, and 2 that the payment has
   * failed. Missing while the result is unknown.
   */
  payStatus?: number | string | null
  orderId?: number | null
  orderSn?: string | null
  totalFee?: number | null
  ebaoAmount?: number | null
  thirdAmount?: number | null
  orderFee?: number | null
  receiveName?: string | null
  receivePhone?: string | null
  receiveAddress?: string | null
}

export const postApiEBaoResult = post<InsurancePayment | null, {orderId: number}>(
  '/api/trade/medicalInsurance/queryPay',
)

/** In `payStatus`, 0 means that the payment is under way, 1 that it is done, and 2 that it has failed. */
export const postMedicalInsuranceQueryPayResult = post<
  {payStatus?: number | string | null; payMethod?: string | null} | null,
  InsuredOrder
>('/api/trade/medicalInsurance/queryPayResult')

/** Asks what the insurance and the buyer would pay. The buyer must have allowed this question. */
export const postQueryMedicalPresettle = post<
  (Settlement & InsuranceRefusal) | null,
  InsuredOrder & {payAuthNo: string}
>('/api/trade/medical/presettle')

export const postOnlineAgainFeeUploadIn = post<Prepared | null, AccountChoice>('/api/trade/medical/againFeeUploadIn')
export const postApiAgainFeeUploadIn = post<Prepared | null, AccountChoice>('/api/trade/order/yyb/againFeeUploadIn')

export const postApiBeforePayOrder = post<
  Prepared | null,
  {
    /** The id of the contract. */
    id?: number | string
    /** The number of the order at the insurance. */
    outCode?: string
    longitude?: number | string
    latitude?: number | string
  }
>('/api/trade/order/yyb/beforePayOrder')

/** Answers the page of the insurer's mini program on which the buyer allows the shop to ask. */
export const postWechatMedicalAuthUrl = post<string | InsuranceRefusal | null, InsuredOrder>(
  '/api/trade/medical/getAuthUrl',
)

/** Answers the number under which the order can be settled. */
export const postWechatQueryAuthResult = post<
  string | InsuranceRefusal | null,
  InsuredOrder & {authCode?: string; openId?: string}
>('/api/trade/medical/queryAuthResult')

/** Answers the mini program in which the buyer pays. Any `err_code` but "0" is a failure. */
export const postApiWxMiPay = post<
  {err_code?: string; err_code_des?: string | null; pay_appid?: string; pay_url?: string} | null,
  InsuredOrder & {openId?: string}
>('/api/trade/medicalInsurance/wxMiPay')

export interface PaidShares {
  totalAmt?: number | null
  fundPay?: number | null
  psnAcctPay?: number | null
  cashFee?: number | null
  shippingAmt?: number | null
}

export const postQueryPayAmount = post<PaidShares | null, {orderId: number | string}>(
  '/api/trade/medical/queryPayAmount',
)
