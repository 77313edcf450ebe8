import {post} from '../endpoint'

/** An order of the shop's, or with `platform` one of a partner's. */
export interface InsuredOrder {
  orderId?: number | string
  platform?: string | undefined
}

/** How the insurance shares an order's costs. Amounts are in yuan, and shown as they come. */
export interface InsuranceShares {
  /** Who is paid. */
  storeName?: string | null
  feeSumamt?: string | null
  fundPay?: string | null
  /** From the buyer's own account with the insurance. */
  psnAcctPay?: string | null
  ownPayAmt?: string | null
  /** No insurance pays for it. */
  shipFeeAmt?: string | null
  /** What is left to the buyer. */
  needPayAmt?: string | null
}

/** The insurer has refused: with 700, 701 or 702 the order won't be paid by it. */
export interface InsuranceRefusal {
  code?: number | string | null
  msg?: string | null
}

interface Settlement {
  output?: InsuranceShares | null
  /** The partner who has sent the order. */
  orderFrom?: string | null
}

interface Prepared extends Settlement {
  /** -1: it has failed, and `err_msg` says why. */
  infcode?: number | null
  err_msg?: string | null
}

interface AccountChoice extends InsuredOrder {
  /** 1: the buyer's own account pays too. */
  acctUsedFlag: 0 | 1
}

interface ShanghaiInsuranceRequest {
  orderId: number | string | undefined
  orderType: 'ORDER'
  /** Number and name of who is insured. */
  idNo: string | undefined
  name: string | undefined
}

/** Answers with the id of the insurance's mini program in Alipay. */
export const postSubmitSHMedicalInsurance = post<{res?: string} | null, ShanghaiInsuranceRequest>(
  '/api/trade/medicalInsurance/sh/submit',
)

/** What an insurance that pays in Alipay has made of an order. */
export interface InsurancePayment {
  /** 0: the insurance has paid, the rest is the buyer's; 1: all is paid; 2: failed. Missing while nobody knows. */
  payStatus?: 0 | 1 | 2 | null
  orderId?: number | null
  orderSn?: string | null
  totalFee?: number | string | null
  ebaoAmount?: number | string | null
  thirdAmount?: number | string | null
  /** Still to pay. */
  orderFee?: number | string | null
  receiveName?: string | null
  receivePhone?: string | null
  receiveAddress?: string | null
}

export const postApiEBaoResult = post<InsurancePayment | null, {orderId: number}>(
  '/api/trade/medicalInsurance/queryPay',
)

/** 0: under way, 1: paid, 2: failed. */
export const postMedicalInsuranceQueryPayResult = post<
  {payStatus?: number | string | null; payMethod?: string | null} | null,
  InsuredOrder
>('/api/trade/medicalInsurance/queryPayResult')

/** What each side would pay, for a buyer who has allowed the shop to ask. */
export const postQueryMedicalPresettle = post<
  (Settlement & InsuranceRefusal) | null,
  InsuredOrder & {payAuthNo: string}
>('/api/trade/medical/presettle')

export const postOnlineAgainFeeUploadIn = post<Prepared | null, AccountChoice>('/api/trade/medical/againFeeUploadIn')
export const postApiAgainFeeUploadIn = post<Prepared | null, AccountChoice>('/api/trade/order/yyb/againFeeUploadIn')

export const postApiBeforePayOrder = post<
  Prepared | null,
  {
    /** Of the contract. */
    id?: number | string
    /** The order's code at the insurance. */
    outCode?: string
    longitude?: number | string
    latitude?: number | string
  }
>('/api/trade/order/yyb/beforePayOrder')

/** Answers with the page of the insurer's mini program where the buyer allows the shop to ask. */
export const postWechatMedicalAuthUrl = post<string | InsuranceRefusal | null, InsuredOrder>(
  '/api/trade/medical/getAuthUrl',
)

/** Answers with the number under which the order can be settled. */
export const postWechatQueryAuthResult = post<
  string | InsuranceRefusal | null,
  InsuredOrder & {authCode?: string; openId?: string}
>('/api/trade/medical/queryAuthResult')

/** Answers with the mini program where the buyer pays. Any `err_code` but "0" is a failure. */
export const postApiWxMiPay = post<
  {err_code?: string; err_code_des?: string | null; pay_appid?: string; pay_url?: string} | null,
  InsuredOrder & {openId?: string}
>('/api/trade/medicalInsurance/wxMiPay')

/** What each side has paid, in yuan. */
export interface PaidShares {
  totalAmt?: number | string | null
  fundPay?: number | string | null
  psnAcctPay?: number | string | null
  cashFee?: number | string | null
  shippingAmt?: number | string | null
}

export const postQueryPayAmount = post<PaidShares | null, {orderId: number | string}>(
  '/api/trade/medical/queryPayAmount',
)
