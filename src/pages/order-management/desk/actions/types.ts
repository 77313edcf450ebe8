import type {MessageId} from '@/locales/zh-cn'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import type {OrderAtDesk} from './order-at-desk'

/** Sends an operation and tells the staff how it ended. Then the desk loads again. */
export type Change = (code: string, send: () => Promise<unknown>, done: MessageId) => Promise<void>

/** An operation and the record for which it was pressed, such as `Job<DeskParcel>`. */
export interface Job<Order extends DeskRecord = DeskRecord> extends OrderAtDesk<Order> {
  change: Change
  /**
   * Undefined if the record has changed since the desk has loaded, or since a question has `named` it. The staff have then
   * been told. `code` is the operation that they have pressed.
   */
  findNewest: (code?: string, named?: DeskRecord) => Promise<DeskRecord | undefined>
  isStillShown: () => Promise<boolean>
  /** Asks why an order is cancelled, or why returned goods are refused. */
  askReason: () => unknown
  askPickUpCode: () => unknown
  showPrescription: () => void
}
