import type {PaymentResult, TradePayment} from '@/api/trade/payment'
import type {PAYMENT_RESULT_STATUS} from '@/constants/payment'

type Id = number | string

/** What is to be paid, as the checkout or an unpaid order hands it to the cashier. */
export interface CashierParams {
  tradeId: Id
  contractId: Id
  orderId?: Id
  orderCode?: string
  shopId?: Id
  /** JSON. */
  tradeOrderIdList?: string
  /** Part of the order is paid by the medical insurance of Dalian. */
  needDaLianHipp?: boolean
  /** The medical insurance that the order is for. */
  medicalType?: string
  /** The order's code at that insurance. */
  outCode?: string
}

export interface PaymentResultParams {
  tradeId: Id
  contractId: Id
  payChannel?: string
  medicalType?: string
  outCode?: string
  /** What a wallet or an insurance has told the app. Being a record, it can't come from a link. */
  told?: {status: PaymentResultStatus}
}

export type PaymentResultStatus = (typeof PAYMENT_RESULT_STATUS)[keyof typeof PAYMENT_RESULT_STATUS]

export interface AwaitedPayment extends TradePayment {
  /** Paid in a WeChat mini program: the payment counts as unpaid until the buyer has finished there. */
  isAppWeChat?: boolean
  /** Hears each answer; nothing after a request that has failed. */
  onAnswer?: (result?: PaymentResult) => void
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    Cashier: CashierParams
    Checkout: PaymentResultParams
  }
}
