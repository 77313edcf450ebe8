import type {OrderOrParcel} from '@/api/order-management/orders'
import {ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import {NavigationService} from '@/services/navigation'
import {deskPlaceOf} from './order-at-desk'
import type {Job} from './types'

export const auditOrder = (job: Job) =>
  NavigationService.navigate('OrderAudit', {...deskPlaceOf(job), id: job.order.id, channelId: job.order.channel?.id})

export const auditAfterSale = ({order: {id, initiateSaleOrder}, storeId, orderType, tabType}: Job) =>
  NavigationService.navigate('OrderAudit', {
    id,
    storeId,
    orderType,
    tabType,
    fulfilmentOrderCode: initiateSaleOrder?.fulfilmentOrderCode ?? undefined,
    channelId: initiateSaleOrder?.channel?.id,
  })

export const auditPaper = ({order: {id, prescriptionOMSCode}, storeId, orderType, tabType}: Job) =>
  NavigationService.navigate('OrderAudit', {
    id,
    storeId,
    orderType,
    tabType,
    prescriptionOMSCode: prescriptionOMSCode ?? undefined,
  })

export const courierCall = (job: Job) =>
  NavigationService.navigate('OrderCallExpress', {
    ...deskPlaceOf(job),
    roleCategory: job.orderType,
    allotOrderId: job.order.id,
  })

export const tracking = ({order}: Job) => NavigationService.navigate('OmsExpressLogistics', {allotOrderId: order.id})

const toRiders = (job: Job) => ({
  ...deskPlaceOf(job),
  roleCategory: job.orderType,
  fulfilmentOrderId: job.order.id,
})

export const riderCall = (job: Job) => NavigationService.navigate('OmsCallRider', toRiders(job))

export const crowdDelivery = (job: Job) => NavigationService.navigate('OmsSelfToExpress', toRiders(job))

export const ownDelivery = (job: Job) =>
  NavigationService.navigate('OmsSelfDistribution', {...deskPlaceOf(job), id: job.order.id})

export const ownDeliveryAfterAll = (job: Job) =>
  NavigationService.navigate('OmsSelfDistribution', {...deskPlaceOf(job), id: job.order.id, toSelf: true})

export const partRefund = (job: Job) =>
  NavigationService.navigate('OmsRefund', {
    ...goodsOf(job),
    ...(job.tabType === 'SEND_DELIVERY' && {hasDelivery: true}),
  })

export const review = (job: Job) =>
  NavigationService.navigate('OmsRefund', {...deskPlaceOf(job), ...goodsOf(job), from: 'WAIT_DELIVERY'})

const goodsOf = ({order: {id}, orderType}: Job): OrderOrParcel =>
  orderType === ORDER_TYPE.flash ? {fulfilmentOrderId: id} : {allotOrderId: id}
