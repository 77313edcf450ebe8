import type {PatientRecord} from '@/api/item/purchase'
import type {MedicineNeed} from '@/api/trade/drug-demand'

/** How a demand stands, save that it was ordered: the order tells. */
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

/** Medicines on prescription that somebody wants for a patient. */
export interface Demand {
  id: number
  status: DemandStatus
  at: number
  /** Whose mall it was made in. */
  isInHouse?: boolean
  /** Made elsewhere: it can't be bought in the app. */
  isFromElsewhere?: boolean
  patient: PatientRecord
  lines: {id: number; shopSkuId: number; quantity: number}[]
  /** Where the doctor's page leads back to. */
  backUrl?: string
  /** Since then the pharmacist has it. */
  prescribedAt?: number
  /** Only the backend can fetch the prescription's picture. */
  isBehindService?: boolean
  /** What the doctor has found. The pharmacist refuses a prescription that is `isDoubtful`. */
  diagnosis?: string
  isDoubtful?: boolean
  /** The pharmacist will answer. The samples wait for good. */
  isUnderReview?: boolean
  refusal?: string
  /** What it was bought with. */
  orderId?: number
}

/** A medicine that was asked for because nobody has it. */
export interface Need extends Omit<MedicineNeed, 'registerId'> {
  id: number
  at: number
  reply?: {text: string; at: number}
}

/** A prescription on paper, for the staff of a store to approve. */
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
