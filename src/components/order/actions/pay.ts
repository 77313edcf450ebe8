/*
 * Starts the payment of an order, of a presale's balance, or of orders that belong to one
 * contract. The first two go straight to the payment service or the checkout, while `together`
 * only opens a sheet, which calls `order` once the buyer confirms.
 */
import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import {refresh} from '@/services/common-data'
import {payUnpaidOrder} from '@/services/payment'
import {showCheckout} from '@/services/shopping-mode'
import type {Job} from './types'

const DALIAN = 'DALIAN_MEDICAL'

/**
 * Asks for just two fields of the job, so that `TogetherSheet` can call it without having a whole
 * one.
 */
export function order({order, signal}: Pick<Job, 'order' | 'signal'>) {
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
    signal,
  })
}

/** The checkout works out a presale's balance when the buyer pays it for the first time. */
export function balance(job: Job) {
  // `job.order` isn't unpacked under its own name, because that would hide the function `order`
  // called below.
  const {id, notFirstTime, tradeContractId} = job.order
  if (notFirstTime) return order(job)
  void refresh('preOrderCommonData', {}) // The choices of an earlier checkout don't count.
  return showCheckout({tradeContractId, orderId: id, orderSource: 'order'})
}

export async function together({order: {tradeContractId}, openSheet, isStillShown}: Job) {
  const contract = await postApiTradeOrderContractQueryForPay({tradeContractId})
  if (await isStillShown()) openSheet({together: 'pay', contract})
}
