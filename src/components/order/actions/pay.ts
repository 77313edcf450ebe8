import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {payUnpaidOrder} from '@/services/payment'
import type {Job} from './types'

const DALIAN = 'DALIAN_MEDICAL'
const {pickup} = ORDER_DELIVERY_METHOD

export function order({order}: Pick<Job, 'order'>) {
  const {id, tradeId = '', tradeContractId = '', orderCode = '', shop, medicalType, medicalInsuranceOrder} = order
  return payUnpaidOrder({
    tradeId,
    contractId: tradeContractId,
    orderId: id,
    orderCode,
    ...(shop?.id && {shopId: shop.id}),
    tradeOrderIdList: JSON.stringify([id]),
    needDaLianHipp: !!medicalInsuranceOrder && !order.medicalInsuranceOrderPay && medicalType === DALIAN,
    isBlance: !!order.ebaoAmt,
    medicalType: medicalType || 'default',
  })
}

/**
 * The checkout works out a presale's balance when the buyer pays it for the first time. It begins with what the buyer
 * chose with the deposit: the note, the invoice, and whether they collect the goods.
 */
export async function balance(job: Job) {
  const {notFirstTime, tradeContractId, shop, buyerNote, invoice, fulfillmentType, pickupPhone} = job.order
  if (notFirstTime) return order(job)
  const shopId = String(shop?.id)
  await refresh('preOrderCommonData', {
    ...(buyerNote && {buyerNotes: {[shopId]: buyerNote}}),
    ...(invoice && {selectedInvoices: {[shopId]: invoice}}),
    ...(fulfillmentType === pickup && {
      selectedDeliveryMethod: pickup,
      ...(pickupPhone && {pickupMobile: pickupPhone}),
    }),
  })
  NavigationService.navigate('PreOrder', {tradeContractId, orderSource: 'order'})
}

export async function together({order: {tradeContractId}, openSheet, isStillShown}: Job) {
  const contract = await postApiTradeOrderContractQueryForPay({tradeContractId})
  if (await isStillShown()) openSheet({together: 'pay', contract})
}
