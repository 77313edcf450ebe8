/*
 * Maps the codes of after-sales requests to the ids of their texts: the kinds of request, the
 * reasons, the statuses and the steps of the history. APPLY_TYPE keeps its literal keys, so its
 * type knows just those four kinds. The other tables accept any string and give undefined for a
 * code that they don't list, so whoever reads them has to deal with a missing text.
 */
import type {MessageId} from '@/locales/zh-cn'

/** Buyers choose among these, in this order. */
export const APPLY_TYPE = {
  SALE_REFUND: 'trade.afterSales.refundOnly',
  SALE_RETURN: 'trade.afterSales.returnRefund',
  SALE_EXCHANGE: 'trade.afterSales.exchangeGoods',
  SALE_CANCEL_BEFORE_SHIP: 'trade.afterSales.saleCancelBeforeDelivery',
} as const satisfies Record<string, MessageId>

/**
 * AFTERSALES_REASON_TYPE spreads this table, so a reason added here gets its text there too. The
 * reverse doesn't hold.
 */
export const AFTERSALES_APPLY_REASON_TYPE: Record<string, MessageId | undefined> = {
  DO_NOT_WANT: 'trade.afterSales.unwanted',
  ADDRESS_ERROR: 'trade.afterSales.addressErr',
  COMMODITY_ITEM_MISMATCH: 'trade.afterSales.descriptionNotMatch',
  COMMODITY_MISSING: 'trade.afterSales.sendWrong',
  UNUSED_COUPON: 'trade.afterSales.notUsingCoupons',
  FORGOT_INVOICE: 'trade.afterSales.applyInvoice',
  OTHER: 'trade.afterSales.other',
  COMMODITY_DAMAGED: 'trade.afterSales.commodityDamaged',
  COMMODITY_DELIVERY_MISMATCH: 'trade.afterSales.commodityDeliveryMismatch',
  COMMODITY_QUALITY_PROBLEM: 'trade.afterSales.commodityQualityProblem',
  STOCK_OUT_COMPENSATION: 'trade.afterSales.stockOutCompensation',
  WEIGHING_COMPENSATION: 'trade.afterSales.weighingCompensation',
  UN_DELIVERY_REFUND: 'trade.afterSales.unDeliveryRefund',
  DAMAGED_PACKAGING: 'trade.afterSales.damagedPackaging',
  TEMPERATURE_EXCEEDED_UPON_ARRIVAL: 'trade.afterSales.uponArrival',
  TEMPERATURE_EXCEEDED_DURING_TRANSPORTATION: 'trade.afterSales.transportatton',
  WRONG_QUANTITY_OF_GOODS: 'trade.afterSales.wrongQuantityofGoods',
  NOT_ACTUAL_PRODUCT: 'trade.afterSales.notActualProduct',
  NOT_PRODUCT_NAME: 'trade.afterSales.notProductName',
}

/**
 * Has one reason more than the table above. SERVICE_OVER_DUE stands only here, so code that lists
 * the entries of AFTERSALES_APPLY_REASON_TYPE doesn't come across it. The spread comes first,
 * which means that an entry written after it wins over a spread one with the same key.
 */
export const AFTERSALES_REASON_TYPE: Record<string, MessageId | undefined> = {
  ...AFTERSALES_APPLY_REASON_TYPE,
  SERVICE_OVER_DUE: 'trade.afterSales.serviceMaturity',
}

/**
 * Four keys also occur in APPLY_TYPE, but lead to other texts here: SALE_REFUND gives
 * "type.refund" instead of "refundOnly". SALE_CANCEL_AFTER_PAID, PURCHASE_RETURN and SALE_REISSUE
 * have a text here although APPLY_TYPE doesn't offer them.
 */
export const REVERSE_TYPE_MAP: Record<string, MessageId | undefined> = {
  SALE_CANCEL_AFTER_PAID: 'trade.afterSales.type.salesCancel',
  SALE_REFUND: 'trade.afterSales.type.refund',
  SALE_RETURN: 'trade.afterSales.type.return',
  SALE_EXCHANGE: 'trade.afterSales.type.replace',
  PURCHASE_RETURN: 'trade.afterSales.type.purchaseReturn',
  SALE_REISSUE: 'trade.afterSales.type.reissue',
  SALE_CANCEL_BEFORE_SHIP: 'trade.afterSales.type.beforeShip',
}

/**
 * Some statuses share a text, so a text can't be turned back into its status:
 * WAITING_FOR_BUYER_CONFIRMED and BUYER_RECEIVING both give "buyerConfirm", REFUND_DONE and
 * REVERSE_DONE both give "aftersalesCompletion". The keys here are whole statuses, whereas
 * AS_STATUS_TIPS joins two parts with an underscore: the step AUDIT with the status error makes
 * AUDIT_error, which gives "tip.refuse". A pair without an entry, such as APPLY_error, gives
 * undefined.
 */
export const AS_STATUS_MAP: Record<string, MessageId | undefined> = {
  AS_APPLIED: 'trade.afterSales.helper.submitApplication',
  WAITING_FOR_AUDIT_BY_SELLER: 'trade.afterSales.helper.pendingMerchantReview',
  WAITING_FOR_BUYER_RETURN: 'trade.afterSales.helper.returned',
  WAITING_FOR_QC_DONE: 'trade.afterSales.helper.pendingInspection',
  WAITING_FOR_REFUND: 'trade.afterSales.helper.pendingRefund',
  WAITING_FOR_SELLER_SHIP: 'trade.afterSales.helper.merchantExchange',
  WAITING_FOR_BUYER_CONFIRMED: 'trade.afterSales.helper.buyerConfirm',
  BUYER_RECEIVING: 'trade.afterSales.helper.buyerConfirm',
  REFUND_PENDING: 'trade.afterSales.helper.refundProcessing',
  REFUND_DONE: 'trade.afterSales.helper.aftersalesCompletion',
  REVERSE_DONE: 'trade.afterSales.helper.aftersalesCompletion',
  REVERSE_CANCELED: 'trade.afterSales.helper.afterSaleCancel',
  REFUND_FAIL: 'trade.afterSales.helper.refundFailed',
  REVERSE_CLOSE: 'trade.afterSales.helper.closed',
}

/** For the history of an after-sales record. A key consists of a step and its status. */
export const AS_STATUS_TIPS: Record<string, MessageId | undefined> = {
  APPLY_process: 'trade.afterSales.tip.submitApplication',
  APPLY_finish: 'trade.afterSales.tip.submitApplication',
  AUDIT_error: 'trade.afterSales.tip.refuse',
  AUDIT_process: 'trade.afterSales.tip.submitApplication',
  AUDIT_finish: 'trade.afterSales.tip.returned',
  REFUND_process: 'trade.afterSales.tip.pendingRefund',
  REFUND_finish: 'trade.afterSales.tip.aftersalesComplete',
  REFUND_error: 'trade.afterSales.tip.refundFailed',
  RETURN_process: 'trade.afterSales.tip.deliver',
  RETURN_finish: 'trade.afterSales.tip.deliver',
  QC_process: 'trade.afterSales.tip.inspectionCompleted',
  QC_finish: 'trade.afterSales.tip.inspectionCompleted',
  QC_error: 'trade.afterSales.tip.inspectionFailed',
  SHIP_process: 'trade.afterSales.tip.buyerConfirm',
  SHIP_finish: 'trade.afterSales.tip.buyerConfirm',
  RECEIVE_finish: 'trade.afterSales.tip.received',
  REVERSE_DONE_finish: 'trade.afterSales.tip.aftersalesComplete',
  REVERSE_CANCELED_error: 'trade.afterSales.tip.afterSaleCancel',
  REVOKE_error: 'trade.afterSales.tip.revoke',
}
