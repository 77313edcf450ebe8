import {message, type Message} from './message'

export const APPLY_TYPE = {
  SALE_RETURN: {code: 0, desc: message('trade.asApply.return', '退货退款'), value: 'SALE_RETURN'},
  SALE_EXCHANGE: {code: 1, desc: message('trade.asApply.replacement', '换货'), value: 'SALE_EXCHANGE'},
  SALE_REFUND: {code: 2, desc: message('trade.asApply.refund', '仅退款'), value: 'SALE_REFUND'},
  SALE_CANCEL_BEFORE_SHIP: {
    code: 3,
    desc: message('trade.afterSales.saleCancelBeforeDelivery', '发货前取消'),
    value: 'SALE_CANCEL_BEFORE_SHIP',
  },
} as const

/** Reasons that the after-sales form offers. It finds the code again by the text, so no two may read alike. */
export const AFTERSALES_APPLY_REASON_TYPE: Record<string, Message | undefined> = {
  DO_NOT_WANT: message('trade.afterSales.unwanted', '不想要了'),
  ADDRESS_ERROR: message('trade.afterSales.addressErr', '地址填写错误'),
  COMMODITY_ITEM_MISMATCH: message('trade.afterSales.descriptionNotMatch', '商品与描述不符'),
  COMMODITY_MISSING: message('trade.afterSales.sendWrong', '发错/漏发'),
  UNUSED_COUPON: message('trade.afterSales.notUsingCoupons', '未使用优惠券'),
  FORGOT_INVOICE: message('trade.afterSales.applyInvoice', '忘记申请发票'),
  OTHER: message('trade.afterSales.other', '其它'),
  COMMODITY_DAMAGED: message('trade.afterSales.commodityDamaged', '货品破损'),
  COMMODITY_DELIVERY_MISMATCH: message('trade.afterSales.commodityDeliveryMismatch', '货品发错'),
  COMMODITY_QUALITY_PROBLEM: message('trade.afterSales.commodityQualityProblem', '商品质量问题'),
  STOCK_OUT_COMPENSATION: message('trade.afterSales.stockOutCompensation', '缺货补差'),
  WEIGHING_COMPENSATION: message('trade.afterSales.weighingCompensation', '称重补差'),
  UN_DELIVERY_REFUND: message('trade.afterSales.unDeliveryRefund', '未发货前退款'),
  DAMAGED_PACKAGING: message('trade.afterSales.damagedPackaging', '包装破损'),
  TEMPERATURE_EXCEEDED_UPON_ARRIVAL: message('trade.afterSales.uponArrival', '到达温度超标'),
  TEMPERATURE_EXCEEDED_DURING_TRANSPORTATION: message('trade.afterSales.transportatton', '运输过程温度超标'),
  WRONG_QUANTITY_OF_GOODS: message('trade.afterSales.wrongQuantityofGoods', '商品数量不对'),
  NOT_ACTUAL_PRODUCT: message('trade.afterSales.notActualProduct', '购买商品与实物不符'),
  NOT_PRODUCT_NAME: message('trade.afterSales.notProductName', '商品品名有误'),
}

/** Reasons that an after-sales record may carry. */
export const AFTERSALES_REASON_TYPE: Record<string, Message | undefined> = {
  ...AFTERSALES_APPLY_REASON_TYPE,
  SERVICE_OVER_DUE: message('trade.afterSales.serviceMaturity', '服务到期'),
}
