import type {OmsOrder} from '@/api/order-management/orders'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'

export interface OrderAtDesk {
  order: OmsOrder
  storeId: number
  orderType: OrderType
  /** The sub-tab. Empty if the tab has none. */
  tabType: string
}

/** The parameters with which a page about this order finds it again. */
export const deskPlaceOf = ({order, storeId, orderType, tabType}: OrderAtDesk): DeskPlace => ({
  storeId,
  orderType,
  tabType,
  ...(orderType === ORDER_TYPE.express
    ? {allotOrderCode: order.allotOrderCode ?? undefined}
    : {fulfilmentOrderCode: order.fulfilmentOrderCode ?? undefined}),
})
