import type {Place} from './place'

/** Awaits a request that changes the order. Whatever comes of it, the desk then shows how things stand. */
export type Change = (request: Promise<unknown>) => Promise<void>

/** What staff must give a reason for: an order that they cancel, or goods that came back and that they refuse. */
export type Refusal = 'cancel' | 'refuseGoods'

/** What an operation works with. */
export interface Job extends Place {
  change: Change
  askReason: (refusal: Refusal) => void
  askPickUpCode: () => void
  showPrescription: () => void
}
