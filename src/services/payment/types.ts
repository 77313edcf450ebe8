import type {PAYMENT_RESULT_STATUS} from '@/constants/payment'

type Id = number | string

export interface CashierParams {
  tradeId: Id
  contractId: Id
  orderId?: Id
  orderCode?: string
  shopId?: Id
  /** A list of ids as JSON. */
  tradeOrderIdList?: string
  /** Whether the medical insurance of Dalian pays part of the order. */
  needDaLianHipp?: boolean
  medicalType?: string
  /** The order's code at the medical insurance. */
  outCode?: string
}

export interface PaymentResultParams {
  tradeId: Id
  contractId: Id
  payChannel?: string
  medicalType?: string
  outCode?: string
  /** What the cashier knew about the order, for another attempt to pay. No link can carry a record. */
  order?: Partial<CashierParams>
  /** The result that a wallet or an insurance has told the app. It is a record, because no link can carry one. */
  told?: {status: PaymentResultStatus}
}

export type PaymentResultStatus = (typeof PAYMENT_RESULT_STATUS)[keyof typeof PAYMENT_RESULT_STATUS]

declare module '@/services/navigation/types' {
  interface RouteParams {
    Cashier: CashierParams
    Checkout: PaymentResultParams
  }
}
