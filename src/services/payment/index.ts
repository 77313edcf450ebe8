export {endOf} from './end'
export {payUnpaidOrder} from './pay-again'
export type {CashierParams, PaymentResultParams, PaymentResultStatus} from './types'
