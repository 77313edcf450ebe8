import type {PAYMENT_STATUS} from '@/constants/payment'
import {post} from '../endpoint'

type PaymentStatus = (typeof PAYMENT_STATUS)[keyof typeof PAYMENT_STATUS]

export interface TradePayment {
  contractId: number | string
  payUniqueKey: number | string
}

export const postApiTradePayCashier = post('/api/trade/pay/cashier')
export const postApiTradeOrderPayFirstPay = post('/api/trade/order/pay/first-pay')

/** Answers with a code for the customer to scan, where staff ordered. */
export const postApiTradeOrderCustomerPay = post('/api/trade/order/replace/pay/code')

export interface PaymentResult {
  paymentRecord?: {recordStatus?: PaymentStatus}
  tradeContract?: object
}

export const postApiTradeOrderPayResultQuery = post<PaymentResult | null, TradePayment>(
  '/api/trade/order/pay-result/query',
  {payloadIn: 'query'},
)

/** How the last payment stands, before an order is paid again. */
export const postApiTradeOrderPaySecondaryPay = post<
  {paymentRecordStatus?: PaymentStatus; paymentRecordId?: number | string} | null,
  TradePayment
>('/api/trade/order/pay/secondary-pay')

export const postApiTradeOrderPayCloseRecord = post<
  unknown,
  {paymentRecordId?: number | string; tradeContractId: number | string}
>('/api/trade/order/pay/close-record')
export const postApiTradeOrderContractQueryForPay = post('/api/trade/order/contract/query/for-pay', {
  payloadIn: 'query',
})
export const postApiTradeOrderPayContractQuery = post('/api/trade/order/pay/contract/query', {payloadIn: 'query'})
export const postApiTradePayAuthority = post('/api/trade/pay/authority')
export const postApiTradePayResult = post('/api/trade/pay/result')
export const postApiTradePayToPay = post('/api/trade/pay/toPay')
