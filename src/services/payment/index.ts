export {payUnpaidOrder} from './pay-again'
export {awaitPaymentResult, stopAwaitingPayment} from './result'
export type {CashierParams, PaymentResultParams, PaymentResultStatus} from './types'
