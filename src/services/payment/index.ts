export {secondaryHelper} from './pay-again'
export {fetchPaymentResultInterval, stopIntervalRequest} from './result'
export type {AwaitedPayment, CashierParams, PaymentResultParams, PaymentResultStatus} from './types'
