import type {PatientRecord} from '@/api/item/purchase'
import type {MedicineNeed} from '@/api/trade/drug-demand'

/** The status of a demand until it is ordered. From then on, the order tells how it stands. */
export type DemandStatus =
  | 'COMMITTING'
  | 'COMMITTED_FAILED'
  | 'WAITING_SYC'
  | 'WAITING_AUDIT'
  | 'AUDIT_REJECT'
  | 'WAITING_ORDER'
  | 'ADDED_CART'
  | 'PARTIAL_ADDED_CART'
  | 'WAITING_WIPE'
  | 'EXPIRED'
  | 'CLOSE'

/** A request for prescription medicines for one patient. */
export interface Demand {
  id: number
  status: DemandStatus
  at: number
  isInHouse?: boolean
  /** The demand was made elsewhere, so it can't be bought in the app. */
  isFromElsewhere?: boolean
  patient: PatientRecord
  lines: {id: number; shopSkuId: number; quantity: number}[]
  /** The doctor's page leads back to this address. */
  backUrl?: string
  prescribedAt?: number
  /** The app can get the prescription's picture only through the backend. */
  isBehindService?: boolean
  diagnosis?: string
  /** The pharmacist will refuse the prescription. */
  isDoubtful?: boolean
  /** The pharmacist will answer after a while. Without this, as in the samples, the prescription waits forever. */
  isUnderReview?: boolean
  refusal?: string
  orderId?: number
}

/** A medicine that a user has asked for because no shop has it. */
export interface Need extends Omit<MedicineNeed, 'registerId'> {
  id: number
  at: number
  reply?: {text: string; at: number}
}

/** A prescription on paper that the staff of a store have to approve. */
export interface PaperPrescription {
  id: number
  shopId: number
  at: number
  patient: {name: string; certificateNumber: string; age: number; isMan: boolean}
  hospital: string
  doctor: string
  diagnosis: string
  medicine: string
  answer?: 'PASS' | 'REFUSE'
}
