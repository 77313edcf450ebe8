import type {ReceiveAddress} from '../basic/address'
import type {InvoiceTitle} from '../basic/invoice'
import type {MemberCoupon} from '../coupon'
import {post} from '../endpoint'
import type {CampaignFigures, CartCampaign} from './cart-campaigns'

// Amounts are in yuan. The backend leaves out the fields that an order doesn't need.

type Amount = number | null

/** The shop that sells the goods. Requests send it back as it came. */
export interface OrderShop {
  id?: number
  shopName?: string | null
  address?: {detailAddress?: string | null} | null
}

/** A time at which a store delivers, or has the goods ready. Two slots are the same if their `hashKey` is the same. */
export interface TimeSlot {
  hashKey?: string
  /** In milliseconds. */
  day?: number | string
  startTime?: string
  endTime?: string
  enable?: boolean
}

export interface MatchedBenefit {
  id?: number
  benefitId?: number
  /** A `CAMPAIGN_SUB_TYPE`, "MEMBERBENEFITS" or "FULL_REBATE". */
  playType?: string | null
  playTags?: string | null
  playDescription?: string | null
  satisfied?: boolean | null
  couponIsEnough?: boolean | null
  giftSendType?: CartCampaign['giftSendType']
  display?: {
    /** An `ACTIVITY_KEY_TYPE`. */
    key?: string | null
    /**
     * `limitedQuantity` is the number of gifts that may be taken, and `validGiftQuantity` the number that were taken.
     */
    details?: (CampaignFigures & {limitedQuantity?: Amount; validGiftQuantity?: Amount}) | null
  } | null
  /** The price of one piece for paying members. Only "MEMBERBENEFITS" have it. */
  payAmount?: Amount
}

export interface PresaleInfo {
  /** A `PRESALE_TYPE`. */
  preSaleEventType?: string | null
  /** The deposit. `balanceSaleAmount` is the rest of the price. */
  preSaleAmount?: Amount
  balanceSaleAmount?: Amount
  balancePaymentStartTime?: number | null
  balancePaymentEndTime?: number | null
  /** "RELATIVE_TIME" is `relativeDay` days after the payment, "ABSOLUTE_TIME" is `absoluteTime`. */
  deliveryTimeType?: string | null
  relativeDay?: number | null
  /** "LATEST" means that the goods come within these days, and anything else that they come after them. */
  deliveryTimeLimitDict?: string | null
  absoluteTime?: number | null
}

export interface CalculatedLine {
  uniqueKey?: number | string
  shopSkuId?: number
  tradeQty?: number
  qualityLimitFlag?: string | null
  campaignSubType?: string | null
  preSaleInfoTO?: PresaleInfo | null
  /** "GIFT" or "EXCHANGE" if the line was added to the order as one. */
  promotionTag?: string | null
  /** "NORMAL", "GIFT" or "EXCHANGE". */
  tradeOrderLineBusinessType?: string | null
  matchedPlatformBenefitList?: MatchedBenefit[] | null
  matchedAllBenefitList?: MatchedBenefit[] | null
  tradeOrderLinePrice?: {
    displayUnitAmt?: Amount
    /** The price of the whole line. Goods that are sold by weight show it. */
    displaySkuAmt?: Amount
    taxAmt?: Amount
    pointUnitAmt?: number | null
  } | null
  shopSku?: {
    id?: number
    generalCode?: string
    image?: string | null
    attributes?: {attrVal?: string}[] | null
    marketingUnit?: string | null
    pointPriceType?: string | null
    shopItem?: {
      varietyId?: number
      itemName?: string
      mainImage?: string | null
      businessType?: string | null
      commerceType?: string | null
      validMedicalInsuranceItem?: boolean | null
      medicineType?: string | null
      existsPurchaseOrder?: boolean | null
      medicineRegister?: boolean | null
      transportMethod?: string | null
      isDtp?: boolean | null
    } | null
  } | null
}

interface BenefitGroup {
  matchedShopBenefit?: MatchedBenefit | null
  /** The `uniqueKey` of each line that takes part. Gifts and exchange purchases are in `giftTradeOrderLineSet`. */
  tradeOrderLineSet?: (number | string)[] | null
  giftTradeOrderLineSet?: (number | string)[] | null
  giftSelectedQty?: number | null
}

/** `checked` marks the coupon that the backend has chosen. */
export type OfferedCoupon = MemberCoupon & {checked?: boolean | null}

export interface CalculatedOrder {
  shop?: OrderShop | null
  shopId?: number
  sellerId?: number
  renderTradeOrderLineRspVOList?: CalculatedLine[] | null
  shopBenefitGroupList?: BenefitGroup[] | null
  availableShopCouponList?: OfferedCoupon[] | null
  disableShopCouponList?: OfferedCoupon[] | null
  shopCouponDiscountAmt?: Amount
  shopDiscountAmt?: Amount
  taxAmt?: Amount
  /** The ways in which the shop's riders can bring the goods: codes of `ORDER_DELIVERY_METHOD`. */
  rapidDistributeTypeList?: string[] | null
  rapidDistributeType?: string | null
  /** Only the first entry counts. */
  shopScheduleTimeList?: {arriveTimeList?: TimeSlot[] | null}[] | null
  immediateDeliveryTime?: TimeSlot | null
  /** True if the buyer must choose a time slot. */
  rapidDeliveryTime?: boolean | null
  orderPrompt?: string | null
  skuTotalCount?: number | null
  orderTotalAmt?: Amount
  actualNeedPayPoints?: number | null
}

/** A gift card of the buyer, and the amount that this order would take from it. */
export interface CardBenefit {
  id?: number
  benefitId?: number
  resourceId?: string | null
  activity?: {
    id?: number
    shopId?: number | string | null
    startAt?: number | null
    expiredAt?: number | null
    checked?: boolean | null
    extra?: {useRemark?: string | null} | null
  } | null
  display?: {details?: {discount?: Amount} | null} | null
  available?: Amount
  currentUse?: Amount
  /** These fields count in place of the card's own. */
  benefitUsageInfo?: Partial<Omit<CardBenefit, 'benefitUsageInfo'>> | null
}

export interface Purchasability {
  canBuy?: boolean | null
  reason?: string | null
  /**
   * "0" lets the buyer only go back. "3" lets them buy less, as `extObj` says. Anything else lets them choose another
   * address.
   */
  operation?: string | number | null
}

export interface Calculation {
  renderTradeContractRspVO?: {
    id?: number
    tradeSource?: object | null
    /** The id of the certified person in whose name goods from abroad are bought. */
    certificateId?: number | null
    /** The ways of delivery that the checkout allows. */
    bizArea?: string[] | null
    medicalInsuranceOrder?: boolean | null
    selectedAddress?: ReceiveAddress | null
    renderTradeOrderTOList?: CalculatedOrder[] | null
    skuTotalCount?: number | null
    /** The amount to pay now. For a presale, that is only a part. */
    needPayAmt?: Amount
    platformDiscountAmt?: Amount
    availablePlatformCouponList?: OfferedCoupon[] | null
    disablePlatformCouponList?: OfferedCoupon[] | null
    platformCouponDiscountAmt?: Amount
    shippingAmtExcludeShopDiscount?: Amount
    shippingDiscountAmt?: Amount
    // Points are health beans here. Only in the points mall, they are points.
    canUsePoints?: number[] | null
    usedPointNum?: number | null
    pointDiscountTotalAmt?: Amount
    pointInfo?: {
      pointDeductionResultDO?: {
        deductionRule?: {deductionScalePoint?: number | null; deductionScaleAmt?: Amount} | null
      } | null
    } | null
    actualNeedPayPoints?: number | null
    useCommission?: boolean | null
    totalCommissionAmt?: Amount
    useCommissionAmt?: Amount
  } | null
  visibleTO?: ({[Part in VisiblePart]?: boolean | null} & {invoiceText?: string | null}) | null
  visibleInfo?: {shoppingCardInfoVisible?: boolean | null} | null
  buyCanBuyTO?: Purchasability | null
  /** The number of pieces that can still be bought, in all lines together, by the id of the shop SKU. */
  extObj?: Record<string, number> | null
  benefitInfo?: {
    availableList?: CardBenefit[] | null
    unavailableList?: CardBenefit[] | null
    totalUsedCount?: number | null
  } | null
  priceInfo?: {benefitDiscountFee?: Amount} | null
  preSale?: {mobile?: string | null} | null
  /** The same lines again, grouped by promotion. */
  orderList?:
    | {activityOrderList?: {orderLineGroups?: {orderLineList?: CalculatedLine[] | null}[] | null}[] | null}[]
    | null
}

/** The parts that the checkout shows or allows. A missing flag means no, but only a false `canOrder` forbids the order. */
type VisiblePart =
  | 'canOrder'
  | 'deliveryTypeVisible'
  | 'addressInfoIsVisible'
  | 'pickupTimeVisible'
  | 'reservedPhoneNumberVisible'
  | 'deliveryTimeVisible'
  | 'isNeedRegister'
  | 'isSpecialNeedRegister'
  | 'buyerNoteIsVisible'
  | 'shopActivityFeeIsVisible'
  | 'platformActivityFeeIsVisible'
  | 'couponInfoIsVisible'
  | 'shippingFeeIsVisible'
  | 'shoppingCardInfoVisible'
  | 'memberPointsIsVisible'
  | 'showCommission'
  | 'invoiceInfoIsVisible'
  | 'invoiceIsEnable'
  | 'shipTimeVisible'
  | 'canShowBalanceTime'

export interface RequestedLine {
  /**
   * After a switch between stores and parcels, this is the general code, by which the backend finds the goods in
   * another shop.
   */
  shopSkuId?: number | string
  tradeQty?: number
  orderedQty?: number
  campaignId?: number
  businessType?: string | null
  lineGroupTypeDict?: string | null
  noUsePlatformCampaigns?: boolean
  noUseShopCampaigns?: boolean
  chosenShopBenefit?: {linkId: number | string}
  cartLineId?: number
  ostrelBenefitId?: number
  chosenPlatformBenefit?: {linkId: number | string}
  giftSendType?: string | null
  bundledCode?: string | null
  tradeContactOrderLineBusinessType?: string
  distributeRewardMode?: string
  distributorId?: number
  childPreviewTradeContractLineReq?: RequestedLine[]
  /** The lines that come from prescription demands, by the id of the demand. */
  purchaseOrderMap?: Record<string, (number | string)[]>
}

interface ChosenCoupon {
  couponId?: number
}

export interface ShopCouponChoice {
  shop?: OrderShop | null
  noUseShopCoupon: boolean
  chosenBenefit: ChosenCoupon | null
  /** If the buyer wants no coupon, these are the ids of all coupons that they could have used. */
  availableShopCouponIdList?: (number | undefined)[]
}

/** The backend takes the best coupons if a choice is missing. */
export interface CouponChoices {
  chosenShopCouponList?: ShopCouponChoice[]
  chosenPlatformCoupon?: ChosenCoupon | null
  noUsePlatformCoupon?: boolean
  availablePlatformCouponIdList?: (number | undefined)[]
}

/** A gift card or points that the order uses. */
export interface BenefitParam {
  activityId?: number
  benefitId?: number
  shopId?: number | string | null
  benefitType: string
}

/** Moves the goods to shops of another type: from parcels to a store nearby, or back. */
export interface DeliveryTypeChange {
  /** The way in which the riders bring the goods, by the id of the shop. */
  shopIdAndTypeMap?: Record<string, string>
  varietyIdList?: number[]
  /** The shop SKUs before the switch, by general code. */
  generalCodeWithSkuMap?: Record<string, number>
  beforeTradeType?: 'B2C' | 'O2O'
  afterTradeType?: 'B2C' | 'O2O'
  location?: {lat?: number; lon?: number}
}

export interface ChosenInvoice {
  shop?: OrderShop | null
  invoice: InvoiceTitle
}

/** The state of a checkout, together with the buyer's latest change. */
export interface CalculationRequest extends CouponChoices {
  orderSource?: string
  /** A `TRADE_TYPE`, or "NORMAL_POINT_REDEEM". */
  tradeType: string
  tradeSource: {channel: {channelCode: string}; touchPoint: {touchPointCode: string}}
  disableItemCoupon?: false
  /** The contract whose balance is to be paid. Such a request has few other fields. */
  id?: number
  preSellPayTypeDict?: string
  activityTag?: string
  isGroupPurchasing?: boolean
  groupPurchasingId?: number | null
  renderTradeOrderLineReqVO?: RequestedLine[]
  selectedAddress?: ReceiveAddress | {id?: number; districtList?: object[]} | null
  addressChange?: true
  /** "SITE_SHIPPING" or "SITE_PICK_UP". */
  fulfillmentType?: string
  deliveryTypeChangeInfo?: DeliveryTypeChange
  buyerSelectedInvoiceList?: ChosenInvoice[]
  enablePointDeduction?: boolean
  usedPointNum?: number | null
  useCommission?: boolean
  benefitParams?: BenefitParam[]
  /** The `hashKey` of the time slot that was chosen for each shop. */
  shopExpectedDeliveryTime?: Record<string, string | undefined> | null
  shopAndPurchaseMap?: Record<string, number | string>
  saleChannel?: string
  /** Names the benefit that the buyer has just changed, by an `OPERATION_PROMOTION_TYPE`. */
  extraParam?: {currentPromotionType?: string}
}

export const postApiTradeOrderRender = post<Calculation, CalculationRequest>('/api/trade/order/render')
export const postApiTradeOrderRenderPresale = post<Calculation, CalculationRequest>('/api/trade/order/render/presale')

interface ShopOrderRequest {
  remark?: string
  fulfillmentType: string
  sellerId?: number
  shopId?: number
  tradeOrderLineReqList: {shopSkuId?: number; sellerId?: number; tradeQty?: number; memberPrice?: Amount}[]
}

interface OrderRequest extends CouponChoices {
  id?: number
  pickupPhone: string | null
  tradeOrderReqList: ShopOrderRequest[]
  buyerSelectedInvoiceList: ChosenInvoice[]
  usedPointNum: number
  tradeSource?: object | null
}

export interface TradeOrderCreateRequest extends OrderRequest {
  selectedAddress?: ReceiveAddress | null
  medicineInfo: MedicineBuyer<string> | null
  buyerInformation?: object
  useCommission?: boolean | null
  areaId?: number | string
  cardNo?: string
  messageId?: string
  source?: string
  salePlatform?: string
  saleChannel?: string
}

export interface MedicineBuyer<Sex> {
  name?: string
  sex?: Sex
  contactDetails?: string
  age?: number | string
}

export interface PresaleConfirmRequest
  extends OrderRequest, Pick<CalculationRequest, 'orderSource' | 'tradeType' | 'disableItemCoupon'> {}

export interface CreatedContract {
  id?: number
  isFreeTrade?: boolean | null
  payUniqueKey?: string
  tradeOrderIdList?: number[] | null
  orderCode?: string | null
  medicalInsuranceOrder?: boolean | null
  medicalType?: string | null
  buyCanBuyTO?: Purchasability | null
}

export const postApiTradeOrderCreate = post<CreatedContract | null, TradeOrderCreateRequest>(
  '/api/trade/order/create',
  {changes: 'orders'},
)
export const postApiTradeOrderUpdatePresale = post<CreatedContract | null, PresaleConfirmRequest>(
  '/api/trade/order/update/presale',
)

interface ShopChange {
  /** `id` and `shopId` are both the id of the new shop. */
  id: number
  shopId: number
  varietyIds: number[]
  generalCodeWithSkuMap: Record<string, number>
}

/**
 * Asks whether another store can deliver these goods. `afterChangeMap` leads from the old SKUs to those of the new
 * store.
 */
export const changeShop = post<
  {canChange?: boolean | null; msg?: string | null; afterChangeMap?: Record<string, number> | null} | null,
  ShopChange
>('/api/trade/order/change/shop')

/** The buyer's points at the merchant of an item in the points mall. */
export interface PointsMember {
  integral?: number | null
  /** The number of points that are worth one yuan. */
  proportion?: number | null
  areaId?: number | string
  cardNo?: string
}

export const queryMemberIntegral = post<PointsMember | null, {shopId?: number; merchantId?: number | string}>(
  '/api/trade/order/queryMember',
  {ignoreMerchantId: true},
)
