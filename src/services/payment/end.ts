import {PAYMENT_RESULT_STATUS, PAYMENT_STATUS} from '@/constants/payment'

/** How a payment has ended. Undefined while it is under way, and also in a state that the app doesn't know. */
export function endOf(status: string | null | undefined) {
  switch (status) {
    case PAYMENT_STATUS.SUCCESS:
      return PAYMENT_RESULT_STATUS.SUCCESS
    case PAYMENT_STATUS.UN_PAID:
    case PAYMENT_STATUS.FAILED:
    case PAYMENT_STATUS.CLOSE:
    case PAYMENT_STATUS.AUTH_SUCCESS:
      return PAYMENT_RESULT_STATUS.FAILED
  }
}
