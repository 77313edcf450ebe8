export {secondaryHelper} from './pay-again'
export {fetchPaymentResultInterval, stopIntervalRequest} from './result'
export type {CashierParams, PaymentResultParams, PaymentResultStatus} from './types'
