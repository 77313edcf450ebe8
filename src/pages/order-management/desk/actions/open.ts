/*
 * Holds the operations that continue on another page. Each turns the job into route parameters and
 * navigates; nothing is looked up or sent here. Most add `deskPlaceOf(job)`, with which the page
 * can find the record again, and then the ids that the page needs.
 */
import type {OrderOrParcel} from '@/api/order-management/orders'
import type {DeskAfterSale, DeskOrder, DeskParcel, DeskPaper} from '@/pages/order-management/shared/search-desk'
import {ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import {NavigationService} from '@/services/navigation'
import {deskPlaceOf} from './order-at-desk'
import type {Job} from './types'

export const auditOrder = (job: Job<DeskOrder | DeskParcel>) =>
  NavigationService.navigate('OrderAudit', {...deskPlaceOf(job), id: job.order.id, channelId: job.order.channel?.id})

/**
 * An after-sale record takes its channel from the sale order that it belongs to. If that is
 * missing, `channelId` is undefined and the page still opens.
 */
export const auditAfterSale = (job: Job<DeskAfterSale>) =>
  NavigationService.navigate('OrderAudit', {
    ...deskPlaceOf(job),
    id: job.order.id,
    channelId: job.order.initiateSaleOrder?.channel?.id,
  })

export const auditPaper = (job: Job<DeskPaper>) =>
  NavigationService.navigate('OrderAudit', {...deskPlaceOf(job), id: job.order.id})

export const courierCall = (job: Job<DeskParcel>) =>
  NavigationService.navigate('OrderCallExpress', {
    ...deskPlaceOf(job),
    roleCategory: job.orderType,
    allotOrderId: job.order.id,
  })

/**
 * The one page here that gets no desk place, just the parcel's id.
 */
export const tracking = ({order}: Job<DeskParcel>) =>
  NavigationService.navigate('OmsExpressLogistics', {allotOrderId: order.id})

/**
 * The two rider pages take the same parameters, so they are built once. The order's id goes out as
 * `fulfilmentOrderId`.
 */
const toRiders = (job: Job<DeskOrder>) => ({
  ...deskPlaceOf(job),
  roleCategory: job.orderType,
  fulfilmentOrderId: job.order.id,
})

export const riderCall = (job: Job<DeskOrder>) => NavigationService.navigate('OmsCallRider', toRiders(job))

export const crowdDelivery = (job: Job<DeskOrder>) => NavigationService.navigate('OmsSelfToExpress', toRiders(job))

export const ownDelivery = (job: Job<DeskOrder>) =>
  NavigationService.navigate('OmsSelfDistribution', {...deskPlaceOf(job), id: job.order.id})

export const ownDeliveryAfterAll = (job: Job<DeskOrder>) =>
  NavigationService.navigate('OmsSelfDistribution', {...deskPlaceOf(job), id: job.order.id, toSelf: true})

/**
 * Outside the `SEND_DELIVERY` sub-tab the spread of `false` adds nothing, so `hasDelivery` is
 * absent rather than false.
 */
export const partRefund = (job: Job<DeskOrder | DeskParcel>) =>
  NavigationService.navigate('OmsRefund', {
    ...deskPlaceOf(job),
    ...goodsOf(job),
    ...(job.tabType === 'SEND_DELIVERY' && {hasDelivery: true}),
  })

export const review = (job: Job<DeskOrder | DeskParcel>) =>
  NavigationService.navigate('OmsRefund', {...deskPlaceOf(job), ...goodsOf(job), from: 'WAIT_DELIVERY'})

/**
 * Names the goods by one id. Parcel 7 gives `{allotOrderId: 7}`, and order 5 gives
 * `{fulfilmentOrderId: 5}` in the flash tab but `{allotOrderId: 5}` in another.
 */
function goodsOf({order, orderType}: Job<DeskOrder | DeskParcel>): OrderOrParcel {
  // The kind must be checked before the order type, since a parcel is named by its own id whatever
  // the tab.
  if (order.kind === 'parcel') return {allotOrderId: order.id}
  if (orderType === ORDER_TYPE.flash) return {fulfilmentOrderId: order.id}
  // An order that the buyer fetches has no parcel. For its goods, the backend wants its own id in this field.
  return {allotOrderId: order.id as number}
}
