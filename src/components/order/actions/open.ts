/*
 * Operations that leave the order unchanged and only lead elsewhere. Each takes the job, or the
 * part it needs, and navigates with the order's id or related ids, opens a sheet, or shows why it
 * can't go on.
 */
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {claimTypesOf, lineIds, openClaim} from './claims'
import type {Job} from './types'

// These operations open another page or a sheet.

export const coldReceipt = ({order}: Job) =>
  NavigationService.navigate('ReceiptFrom', {orderId: order.id, orderLineIdStr: lineIds(order)})

/** Refused goods go back with the courier, so the buyer only applies for a refund. */
const refuse = ({order}: Job, asStatus: number) =>
  NavigationService.navigate('AsApply', {
    tradeOrderId: order.id,
    tradeOrderLineId: lineIds(order),
    asType: 'SALE_REFUND',
    asStatus,
  })

/**
 * The second argument tells the form what is refused: 1 for the whole delivery, 2 for a part of
 * it.
 */
export const refusalOfAll = (job: Job) => refuse(job, 1)

/** A medical insurance takes its money back only for the whole order. */
export const refusalOfSome = (job: Job) =>
  job.order.medicalInsuranceOrderPay ? Toast.fail(t('trade.asApply.insuredWhole')) : refuse(job, 2)

/**
 * `tradeType` is left out entirely if the order has none, instead of being passed as undefined.
 */
export const tracking = ({order: {id, tradeType}}: Job) =>
  NavigationService.navigate('OrderLogistics', {orderId: id, ...(tradeType && {tradeType})})

export const address = ({order}: Job) => NavigationService.navigate('OrderModifyAddress', {orderId: order.id})

export const evaluation = ({order}: Job) => NavigationService.navigate('CreateComment', {orderId: order.id})

export const afterSales = ({order}: Job) =>
  NavigationService.navigate('SearchAfterSales', {keyword: order.orderCode ?? ''})

/**
 * The ids of shop and invoice are added only if they are present.
 */
export const invoice = ({order: {id, archivedTime, shop, invoice: issued}}: Job) =>
  NavigationService.navigate('InvoiceList', {
    from: 'order',
    orderId: id,
    archivedTime,
    ...(shop?.id && {shopId: shop.id}),
    ...(issued?.id && {selectedInvoiceId: issued.id}),
  })

export const group = ({order}: Pick<Job, 'order'>) =>
  NavigationService.navigate('GroupDetail', {
    orderLineId: order.tradeOrderLineList?.[0]?.id,
    groupId: order.groupPurchasingAggregationInfo?.groupId,
  })

/**
 * The first line that is a service or a gift card decides which page opens. With the types
 * `[undefined, 'ELECTRONIC_GIFT_CARD', 'SERVICE']` it is `Vouchers`. If no line matches, nothing
 * happens.
 */
export function vouchers({order: {id: orderId, tradeOrderLineList}}: Job) {
  const kinds = tradeOrderLineList?.map(({shopSku}) => shopSku?.businessType)
  const kind = kinds?.find((one) => one === 'SERVICE' || one === 'ELECTRONIC_GIFT_CARD')
  if (kind) NavigationService.navigate(kind === 'SERVICE' ? 'ServiceDetail' : 'Vouchers', {orderId})
}

/**
 * The sheet lets the buyer choose a kind of after-sale. If none is known, `openClaim` goes on
 * without one.
 */
export const claims = ({order, openSheet}: Job) => (claimTypesOf(order).length ? openSheet('claim') : openClaim(order))
export const pickUpCode = ({openSheet}: Job) => openSheet('pickUpCode')
