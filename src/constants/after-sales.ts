import type {MessageId} from '@/locales/zh-cn'

export const APPLY_TYPE = {
  SALE_RETURN: {code: 0, desc: 'trade.asApply.return', value: 'SALE_RETURN'},
  SALE_EXCHANGE: {code: 1, desc: 'trade.asApply.replacement', value: 'SALE_EXCHANGE'},
  SALE_REFUND: {code: 2, desc: 'trade.asApply.refund', value: 'SALE_REFUND'},
  SALE_CANCEL_BEFORE_SHIP: {
    code: 3,
    desc: 'trade.afterSales.saleCancelBeforeDelivery',
    value: 'SALE_CANCEL_BEFORE_SHIP',
  },
} as const satisfies Record<string, {code: number; desc: MessageId; value: string}>

/** Reasons that the after-sales form offers. It finds the code again by the text, so no two may read alike. */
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

/** Reasons that an after-sales record may carry. */
export const AFTERSALES_REASON_TYPE: Record<string, MessageId | undefined> = {
  ...AFTERSALES_APPLY_REASON_TYPE,
  SERVICE_OVER_DUE: 'trade.afterSales.serviceMaturity',
}
