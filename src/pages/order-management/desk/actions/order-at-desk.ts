import type {Id} from '@/api/types'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'

export interface OrderAtDesk<Order extends DeskRecord = DeskRecord> {
  order: Order
  storeId: Id<'store'>
  orderType: OrderType
  /** The sub-tab. Empty if the tab has none. */
  tabType: string
}

/** The parameters with which a page about this order finds it again. */
export const deskPlaceOf = ({order, storeId, orderType, tabType}: OrderAtDesk): DeskPlace => ({
  storeId,
  orderType,
  tabType,
  ...(order.kind === 'parcel' && {allotOrderCode: order.allotOrderCode ?? undefined}),
  ...(order.kind === 'order' && {fulfilmentOrderCode: order.fulfilmentOrderCode ?? undefined}),
  ...(order.kind === 'after-sale' && {fulfilmentOrderCode: order.initiateSaleOrder?.fulfilmentOrderCode ?? undefined}),
  ...(order.kind === 'paper' && {prescriptionOMSCode: order.prescriptionOMSCode ?? undefined}),
})
