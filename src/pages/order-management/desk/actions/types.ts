import type {OrderAtDesk} from './order-at-desk'

/** Awaits a request that changes the order. Then the desk loads again, even after a failure. */
export type Change = (request: Promise<unknown>) => Promise<void>

/** Operations for which staff must give a reason. */
export type Refusal = 'cancel' | 'refuseGoods'

export interface Job extends OrderAtDesk {
  change: Change
  askReason: (refusal: Refusal) => void
  askPickUpCode: () => void
  showPrescription: () => void
}
