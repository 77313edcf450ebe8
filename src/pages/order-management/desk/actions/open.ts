import type {OrderOrParcel} from '@/api/order-management/orders'
import {ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import {NavigationService} from '@/services/navigation'
import type {Job} from './types'

// What leads to another page.

export const auditOrder = ({order, orderType, tabType}: Job) =>
  NavigationService.navigate('OrderAudit', {
    id: order.id,
    orderType,
    tabType,
    ...(orderType === ORDER_TYPE.express
      ? {allotOrderCode: order.allotOrderCode ?? undefined}
      : {fulfilmentOrderCode: order.fulfilmentOrderCode ?? undefined}),
    channelId: order.channel?.id,
  })

export const auditAfterSale = ({order: {id, initiateSaleOrder}, orderType}: Job) =>
  NavigationService.navigate('OrderAudit', {id, orderType, channelId: initiateSaleOrder?.channel?.id})

export const auditPaper = ({order: {id, prescriptionOMSCode}, orderType, tabType}: Job) =>
  NavigationService.navigate('OrderAudit', {
    id,
    orderType,
    tabType,
    prescriptionOMSCode: prescriptionOMSCode ?? undefined,
  })

export const courierCall = ({order, orderType}: Job) =>
  NavigationService.navigate('OrderCallExpress', {roleCategory: orderType, allotOrderId: order.id})

export const tracking = ({order}: Job) => NavigationService.navigate('OmsExpressLogistics', {allotOrderId: order.id})

export const riderCall = ({order, orderType}: Job) =>
  NavigationService.navigate('OmsCallRider', {roleCategory: orderType, fulfilmentOrderId: order.id})

export const ownDelivery = ({order}: Job) => NavigationService.navigate('OmsSelfDistribution', {id: order.id})

export const ownDeliveryAfterAll = ({order}: Job) =>
  NavigationService.navigate('OmsSelfDistribution', {id: order.id, toSelf: true})

export const crowdDelivery = ({order, orderType}: Job) =>
  NavigationService.navigate('OmsSelfToExpress', {roleCategory: orderType, fulfilmentOrderId: order.id})

export const partRefund = (job: Job) =>
  NavigationService.navigate('OmsRefund', {
    ...goodsOf(job),
    ...(job.tabType === 'SEND_DELIVERY' && {hasDelivery: true}),
  })

export const review = (job: Job) => NavigationService.navigate('OmsRefund', {...goodsOf(job), from: 'WAIT_DELIVERY'})

const goodsOf = ({order: {id}, orderType}: Job): OrderOrParcel =>
  orderType === ORDER_TYPE.flash ? {fulfilmentOrderId: id} : {allotOrderId: id}
