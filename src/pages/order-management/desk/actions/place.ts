import type {OmsOrder} from '@/api/order-management/orders'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'

/** The order that operations are about, and where at the desk it stands. */
export interface Place {
  order: OmsOrder
  storeId: number
  orderType: OrderType
  /** The sub-tab; empty where there are none. */
  tabType: string
}

/** The same for a page about the order, whose address names it. */
export const placeOf = ({order, storeId, orderType, tabType}: Place): DeskPlace => ({
  storeId,
  orderType,
  tabType,
  ...(orderType === ORDER_TYPE.express
    ? {allotOrderCode: order.allotOrderCode ?? undefined}
    : {fulfilmentOrderCode: order.fulfilmentOrderCode ?? undefined}),
})
