import type {PAYMENT_STATUS} from '@/constants/payment'
import {post} from '../endpoint'
import type {TradeOrder} from './order'

type PaymentStatus = (typeof PAYMENT_STATUS)[keyof typeof PAYMENT_STATUS]

export interface TradePayment {
  contractId: number | string
  payUniqueKey: number | string
}

export interface CashierChannel {
  /** A `PAY_CHANNEL_ENUM`, or "ALLIN_SCAN_CODE". */
  payProductCode?: string
  payAmount?: number | null
  discountAmount?: number | null
}

export interface CashierDetail {
  paymentOrderId?: number
  cashierChannelTOList?: CashierChannel[] | null
  /** Seconds until an unpaid order is cancelled. */
  expireDuration?: number | null
}

export const postApiTradePayCashier = post<CashierDetail | null, {tradeId: number | string; environment: 'APP'}>(
  '/api/trade/pay/cashier',
)

interface FirstPayRequest {
  payChannel: string
  paymentOrderId?: number
  contractId: number | string
  environment: 'APP'
}

export interface FirstPayAnswer {
  outOrderNo?: string
  /** A web address, or the data that a wallet app needs. */
  redirectInfo?: string | {orderStr?: string; [field: string]: unknown} | null
  /** An address that opens the acquirer's app. */
  redirectUrl?: string | null
  /** Any value means that the group which the buyer wanted to join is full. */
  error?: unknown
}

export const postApiTradeOrderPayFirstPay = post<FirstPayAnswer | null, FirstPayRequest>(
  '/api/trade/order/pay/first-pay',
)

/** Answers a code that the customer scans to pay, if staff have ordered for them. */
export const postApiTradeOrderCustomerPay = post<{redirectUrl?: string | null} | null, {outOrderNo?: string}>(
  '/api/trade/order/replace/pay/code',
)

interface PaymentRecord {
  recordStatus?: PaymentStatus
  tradeAmt?: number | null
  updatedAt?: number | null
  payChannel?: string | null
}

export interface PaidContract {
  contractCode?: string | null
  tradeOrderList?:
    | {
        id: number
        groupPurchasingAggregationInfo?: {groupId?: number | null} | null
        tradeOrderLineList?: {id: number}[] | null
      }[]
    | null
}

export interface PaymentResult {
  paymentRecord?: PaymentRecord | null
  tradeContract?: PaidContract | null
}

export const postApiTradeOrderPayResultQuery = post<PaymentResult | null, TradePayment>(
  '/api/trade/order/pay-result/query',
  {payloadIn: 'query'},
)

/** The state of the last payment. It is asked before an order is paid again. */
export const postApiTradeOrderPaySecondaryPay = post<
  {paymentRecordStatus?: PaymentStatus; paymentRecordId?: number | string} | null,
  TradePayment
>('/api/trade/order/pay/secondary-pay')

export const postApiTradeOrderPayCloseRecord = post<
  unknown,
  {paymentRecordId?: number | string; tradeContractId: number | string}
>('/api/trade/order/pay/close-record')

export interface ContractToPay {
  tradeOrderList?: TradeOrder[] | null
  /** The amount that the cashier asks for. */
  needPayAmt?: number | null
}

export const postApiTradeOrderContractQueryForPay = post<ContractToPay | null, {tradeContractId: number | undefined}>(
  '/api/trade/order/contract/query/for-pay',
  {payloadIn: 'query'},
)
