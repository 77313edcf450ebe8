/**
 * The fields without which the backend refuses a request about money, health, deliveries or a login. They can stand in
 * the body or in the query. In a list, each row needs them. Fields that are missing at times don't belong here.
 */
export const requiredFields: Record<string, string[]> = {
  // The cart
  'POST /api/trade/cart/batch-add': ['shopSkuId', 'skuQty'],
  'POST /api/trade/cart/batch-add-v1': ['shopSkuId', 'skuQty'],
  'POST /api/trade/cart/update-selected-status': ['cartLines.id', 'cartLines.isSelected'],
  'POST /api/trade/cart/update-quantity': ['cartLines.id', 'cartLines.skuQty'],
  'POST /api/trade/cart/update-sku': ['cartLine.id', 'cartLine.shopSkuId'],
  'POST /api/trade/cart/update-campaign': ['cartLines.id'],
  'POST /api/trade/cart/batch-delete': ['cartLineIds'],
  'POST /api/trade/cart/move-to-favorite': ['cartLineIds'],

  // The checkout
  'POST /api/trade/order/render': [
    'tradeType',
    'tradeSource.channel.channelCode',
    'tradeSource.touchPoint.touchPointCode',
    'fulfillmentType',
    'renderTradeOrderLineReqVO.shopSkuId',
    'renderTradeOrderLineReqVO.tradeQty',
  ],
  'POST /api/trade/order/create': [
    'id',
    'tradeOrderReqList.fulfillmentType',
    'tradeOrderReqList.tradeOrderLineReqList',
  ],
  'POST /api/trade/order/render/presale': ['id'],
  'POST /api/trade/order/update/presale': ['id', 'tradeOrderReqList.shopId'],
  'POST /api/trade/order/change/shop': ['shopId', 'generalCodeWithSkuMap'],
  'POST /api/trade/order/queryMember': ['merchantId'],

  // Payments
  'POST /api/trade/pay/cashier': ['tradeId'],
  'POST /api/trade/order/pay/first-pay': ['payChannel', 'paymentOrderId', 'contractId'],
  'POST /api/trade/order/replace/pay/code': ['outOrderNo'],
  'POST /api/trade/order/pay-result/query': ['contractId', 'payUniqueKey'],
  'POST /api/trade/order/pay/secondary-pay': ['contractId', 'payUniqueKey'],
  'POST /api/trade/order/pay/close-record': ['tradeContractId', 'paymentRecordId'],
  'POST /api/trade/order/contract/query/for-pay': ['tradeContractId'],
  'POST /api/trade/medicalInsurance/sh/submit': ['orderId', 'idNo', 'name'],
  'POST /api/trade/medical/getAuthUrl': ['orderId'],
  'POST /api/trade/medical/queryAuthResult': ['orderId', 'authCode', 'openId'],
  'POST /api/trade/medical/presettle': ['orderId', 'payAuthNo'],
  'POST /api/trade/medical/againFeeUploadIn': ['orderId', 'acctUsedFlag'],
  'POST /api/trade/order/yyb/againFeeUploadIn': ['orderId', 'acctUsedFlag'],
  'POST /api/trade/order/yyb/beforePayOrder': ['id'],
  'POST /api/trade/medicalInsurance/wxMiPay': ['orderId', 'openId'],
  'POST /api/trade/medicalInsurance/queryPayResult': ['orderId'],
  'POST /api/trade/medicalInsurance/queryPay': ['orderId'],
  'POST /api/trade/medical/queryPayAmount': ['orderId'],

  // Orders and after-sales
  'POST /api/trade/order/detail': ['tradeOrderId'],
  'POST /api/trade/order/cancel': ['tradeContractId'],
  'POST /api/trade/order/close/order/after/paid': ['tradeOrderId'],
  'POST /api/trade/order/delete/order': ['tradeOrderId'],
  'POST /api/trade/order/buy-again': ['tradeOrderId'],
  'POST /api/trade/order/update/address': ['tradeOrderId', 'address.id'],
  'POST /api/trade/order/supplemental-invoice': ['tradeOrderId', 'invoice.id'],
  'POST /api/trade/fulfillment/packages/sign/search': ['tradeOrderId'],
  'POST /api/trade/fulfillment/packages/to-sign': ['orderId', 'packageId'],
  'POST /api/trade/fulfillment/packages/to-postpone/order': ['orderId'],
  'POST /api/trade/order/coldChain/detail': ['tradeOrderId'],
  'POST /api/trade/order/coldChain/sign': ['tradeOrderId'],
  'POST /api/trade/order/coldChain/reject': ['tradeOrderId', 'rejectType'],
  'POST /api/trade/reverse/buy/detail/:id': ['isArchived'],
  'POST /api/trade/reverse/buy/select-item': ['id', 'orderId', 'orderLineId'],
  'POST /api/trade/reverse/buyer/render': [
    'reverseTradeOrder.tradeOrderId',
    'reverseTradeOrder.reverseTradeOrderLineList.tradeOrderLineId',
  ],
  'POST /api/trade/reverse/buyer/apply': [
    'reverseTradeOrder.tradeOrderId',
    'reverseTradeOrder.reverseTradeOrderType',
    'reverseTradeOrder.reverseTradeOrderLineList.tradeOrderLineId',
    'reverseTradeOrder.reverseTradeOrderLineList.reverseQty',
  ],
  'POST /api/trade/reverse/buyer/return': ['id', 'packageInfo.serviceCode', 'packageInfo.serviceProvider.name'],
  'POST /api/trade/reverse/buyer/revoke': ['id'],
  'POST /api/pellmar/flow/bbc_trade_QueryReverseTradeOrderFlow': ['reverseTradeOrder.id'],
  'POST /api/pellmar/flow/bbc_trade_CreatePickupOrderFlow': ['reverseTradeOrder.id', 'bookTime', 'sendAddress.id'],

  // Buying groups
  'POST /api/group/buy/param': ['code'],
  'GET /api/group/buy/sun-code': ['orderLineId', 'groupId'],
  'POST /api/trade/market/group/group-order/search': ['orderLineId', 'groupId'],
  'POST /api/trade/market/group/group-detail/search': ['id'],
  'POST /api/trade/market/group/group/is-succeed': ['id'],
  'POST /api/trade/market/group/processing-group/search': ['promotionId', 'shopSkuId'],

  // The desk of a store's staff
  'POST /api/order/queryTabNumber': ['storeId'],
  'POST /api/order/search': ['storeId', 'orderType'],
  'POST /api/order/getReasonList': ['channelId', 'reasonConfigTypeDict'],
  'POST /api/order/cancel': ['reasonConfigDetailId', 'reasonContent'],
  'POST /api/order/verifyPickupCode': ['fulfilmentOrderId', 'pickupCode'],
  'POST /api/order/auditPrescription': ['fulfilmentOrderId', 'auditResult', 'shopId'],
  'POST /api/order/auditOfflinePrescription': ['prescriptionOMSCode', 'auditOperationTypeDict'],
  'POST /api/order/agreeReverse': ['reverseApplyOrderId', 'isRefundShipAmt'],
  'POST /api/order/rejectReverse': ['reverseApplyOrderId', 'reasonConfigDetailId', 'reasonContent'],
  'POST /api/order/confirmReceiveGoods': ['reverseApplyOrderId'],
  'POST /api/order/refuseReceiveGoods': ['reverseApplyOrderId', 'reasonConfigDetailId', 'reasonContent'],
  'POST /api/order/getDeliveryInfo': ['allotOrderId'],
  'POST /api/order/getCarrierList': ['roleCategory'],
  'POST /api/order/getCarrierAccountList': ['carrierId', 'roleCategory'],
  'POST /api/order/getCourierByAllotOrderId': ['allotOrderId'],
  'POST /api/order/callCourier': ['allotOrderId', 'callType', 'senderName', 'senderMobile', 'senderAddress'],
  'POST /api/order/expressDeliver': ['allotOrderId'],
  'POST /api/order/cancelExpress': ['allotOrderId', 'fulfilmentOrderId'],
  'POST /api/order/cancelIntercept': ['allotOrderId', 'fulfilmentOrderId'],
  'POST /api/order/getLogisticsDetail': ['allotOrderId'],
  'POST /api/order/callDeliveryRider': ['fulfilmentOrderId', 'callType'],
  'POST /api/order/selfToExpressDelivery': ['fulfilmentOrderId', 'carrierId', 'carrierAccountId'],
  'POST /api/order/selfDelivery': ['fulfilmentOrderId', 'expressDriverName', 'expressDriverPhone'],
  'POST /api/order/expressToSelfDelivery': ['fulfilmentOrderId', 'expressDriverName', 'expressDriverPhone'],
  'POST /api/order/delivered': ['fulfilmentOrderId'],
  'POST /api/order/partRefund': ['partRefundLineTOList.refundNum', 'applyType', 'isRefundShipAmt'],
  'POST /api/order/get/reviewInfo': ['fulfilmentOrderCode'],
  'POST /api/order/get/lotNo': ['posCode', 'allotOrderId'],
  'POST /api/order/review': ['allotOrderId'],

  // Patients and prescriptions
  'POST /api/basic/patient/update': ['id'],
  'POST /api/item/purchase/detail': ['purchaseOrderId'],
  'POST /api/item/purchase/order/relation': ['purchaseOrderId'],
  'POST /api/item/purchase/last/waiting/order': ['shopSkuIdList', 'id_no'],
  'POST /api/item/purchase/drugs/indications': ['shopSkuIdList'],
  'POST /api/item/purchase/inquiries': [
    'backUrl',
    'purchaseOrder.purchaseOrderLineList.shopSkuId',
    'purchaseOrder.purchaseOrderLineList.purchaseQty',
    'purchaseOrder.baseData.patientInfo.mobile',
    'purchaseOrder.baseData.patientInfo.liver_function',
    'purchaseOrder.baseData.patientInfo.renal_function',
    'purchaseOrder.baseData.patientInfo.special',
  ],
  'POST /api/trade/demand/create': [
    'registerId',
    'registerName',
    'idCard',
    'age',
    'sex',
    'phoneNumber',
    'disease',
    'outStockReason',
    'medicineRegisterFrontTOList.medicineName',
  ],

  // Gift cards, coupons and points
  'GET /api/promotion/user/card/usage': ['benefitId'],
  'POST /api/promotion/user/card/exchange': ['resourceCode'],
  'POST /api/promotion/web/coupon/receiveCampaignCoupon': ['couponID', 'promotionCampaignID'],
  'POST /api/promotion/web/coupon/batchReceiveCampaignCoupon': ['couponID', 'promotionCampaignID'],
  'POST /api/coupon/web/coupon/receiveCoupon': ['couponCode'],
  'POST /api/member/card/receive/card': ['merchantId', 'shopId'],
  'POST /api/member/card/replace/main': ['merchantId', 'cardNo', 'oldCardNo'],
  'POST /api/member/web/point/exchange': ['merchantId', 'cardNo', 'changeAmt', 'exchangeRuleId'],

  // Selling for a commission
  'POST /api/distribute/apply/create': ['isRepeat'],
  'POST /api/distribute/customer/remark': ['id'],
  'POST /api/distribute/withdraw-address/create': ['holderName', 'idNumber', 'mobile'],
  'PUT /api/distribute/withdraw-address/update': ['id', 'holderName', 'idNumber', 'mobile'],
  'POST /api/distribute/withdraw/apply': ['withdrawAmt', 'withdrawAddressId'],

  // The login and the account
  'POST /api/basic/user-sms/bbc/login-send-sms-code': ['mobile', 'prefix'],
  'POST /api/user/web/login/login-by-sms-code': ['mobile', 'smsCode', 'prefix'],
  'POST /api/user/web/check-by-sms-code': ['mobile', 'smsCode', 'prefix'],
  'POST /api/user/web/login/buyer/identify': ['identify', 'password'],
  'POST /api/user/web/third-part/bind/mobile-send-sms-code': ['mobile', 'prefix'],
  'POST /api/user/web/third-part/bind/mobile-by-sms-code': ['mobile', 'smsCode', 'prefix'],
  'POST /api/basic/user-sms/bbc/forget-send-sms-code': ['mobile', 'mobilePrefix'],
  'POST /api/user/web/password/reset-sms-code-verify': ['mobile', 'smsCode', 'mobilePrefix'],
  'POST /api/user/web/password/reset-by-sms-verify-token': ['mobile', 'verifyToken', 'password', 'confirm'],
  'PUT /api/user/web/password/change-password': ['newPassword'],
  'POST /api/user/web/mobile/reset/check-sms-code': ['receiver', 'verifyCode'],
  'POST /api/user/web/mobile/reset': ['receiver', 'verifyCode', 'verifyToken', 'mobilePrefix'],
  'PUT /api/user/web/user-destroy': ['mobile', 'smsCode'],
}

/** Finds the first field of the list that a request lacks. */
export const missingIn = (given: unknown, fields: string[] = []) =>
  fields.find((field) => lacks(given, field.split('.')))

/**
 * Walks one dotted field name through the request, one name per call, and answers true as soon as
 * something on the way is absent. `missingIn` splits the name and stops at the first field for
 * which this is true, so the order of a list in `requiredFields` decides which field is reported.
 * For "cartLines.skuQty" and {cartLines: [{id: 1, skuQty: 2}, {id: 2}]}, the first call finds the
 * list, the next tries its rows with ["skuQty"], the first row has 2, the second has nothing, and
 * the answer is true. `path` must hold at least one name, which `split` ensures.
 */
function lacks(given: unknown, path: string[]): boolean {
  // A list uses up no name of the path: each row is tried with the same `path`, so the names in
  // `requiredFields` carry no index or sign for a list. This has to come before the lookup below,
  // which would otherwise search the array itself for a property such as "id" and report it as
  // missing. A list can stand at any depth, even as the whole request, and lists within lists work
  // too. One incomplete row is enough for true. An empty list has no such row, so `some` gives
  // false and the fields of its rows count as present.
  if (Array.isArray(given)) return given.some((row) => lacks(row, path))
  // Takes the next name off by copying. "reverseTradeOrder.reverseTradeOrderLineList.reverseQty"
  // gives `field` "reverseTradeOrder" and leaves the other two names in `deeper`, and at the last
  // name `deeper` is an empty array. `path` itself must stay unchanged, because the line above
  // hands the same array to every row of a list. If the name were removed with `shift`, the first
  // row would use it up and the second would be tried with a path that is too short.
  const [field, ...deeper] = path
  // The cast only satisfies the type checker and tests nothing at run time. `given` must not be
  // null or undefined here, or reading the field throws a TypeError. Calls from the last line keep
  // to this, since they pass on a value only after ruling out both, but the request handed to
  // `missingIn` and the rows of a list arrive unchecked. Where an object is expected and a number
  // or a boolean stands instead, the lookup gives undefined, so the field counts as missing and
  // nothing is thrown.
  const value = (given as Record<string, unknown>)[field]
  // Compares with three exact values instead of using `!value`, since 0 and false are real
  // answers: {isSelected: false} has its field, while {isSelected: ''} lacks it. Text made only of
  // spaces counts as present, and so does an empty list under the last name, such as {cartLineIds:
  // []}. The order matters, because null and undefined must be ruled out before the recursion
  // reads from `value`. The length check ends the walk: with no names left, another call would
  // look up a property called "undefined", find nothing in a value such as 5, and report a
  // complete field as missing.
  return value === undefined || value === null || value === '' || (deeper.length > 0 && lacks(value, deeper))
}
