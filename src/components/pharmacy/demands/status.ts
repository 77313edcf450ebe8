import type {PrescriptionDemand} from '@/api/item/purchase'
import type {MessageId} from '@/locales/zh-cn'

export const statusMap: Record<string, MessageId | undefined> = {
  COMMITTING: 'prescription.status.sending',
  COMMITTED_FAILED: 'prescription.status.notSent',
  WAITING_SYC: 'prescription.status.waitsForDoctor',
  WAITING_AUDIT: 'prescription.status.inReview',
  AUDIT_REJECT: 'prescription.status.refused',
  WAITING_ORDER: 'prescription.status.ready',
  ADDED_CART: 'prescription.status.addedToCart',
  PARTIAL_ADDED_CART: 'prescription.status.partlyInCart',
  WAITING_WIPE: 'prescription.status.used',
  DONE: 'prescription.status.used',
  EXPIRED: 'prescription.status.expired',
  CLOSE: 'prescription.status.closed',
}

type DemandState = Partial<Pick<PrescriptionDemand, 'status' | 'saleChannelCode'>>

export const isReady = ({status, saleChannelCode}: DemandState) =>
  (status === 'WAITING_ORDER' || status === 'PARTIAL_ADDED_CART') && saleChannelCode !== 'SZYYB'

/** The doctor or the pharmacist hasn't answered yet. */
export const isUnderWay = ({status}: DemandState) =>
  ['COMMITTING', 'WAITING_SYC', 'WAITING_AUDIT'].includes(status ?? '')

/** The doctor hasn't answered yet, never got the demand, or has written a prescription that is out of date now. */
export const canConsultAgain = ({status}: DemandState) =>
  ['WAITING_SYC', 'COMMITTED_FAILED', 'EXPIRED'].includes(status ?? '')

/** The demand has become an order. */
export const isUsed = ({status}: DemandState) => status === 'DONE' || status === 'WAITING_WIPE'
