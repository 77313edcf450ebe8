import type {ReceiveAddress} from '../basic/address'
import type {InvoiceTitle} from '../basic/invoice'
import type {MemberCoupon} from '../coupon'
import {post} from '../endpoint'
import type {CampaignFigures, CartCampaign} from './cart-campaigns'

// Amounts are yuan: numbers, or texts that read as such. The backend leaves out whatever an order doesn't have.

type Amount = number | string | null

/** Whose goods they are. It goes back to the backend as it came. */
export interface OrderShop {
  id?: number
  shopName?: string | null
  address?: {detailAddress?: string | null} | null
}

/** When a store delivers, or has the goods ready. Two are the same if their `hashKey` is. */
export interface TimeSlot {
  hashKey?: string
  /** Milliseconds. */
  day?: number | string
  startTime?: string
  endTime?: string
  /** Off: it is fully booked. */
  enable?: boolean
}

/** A promotion, as it counts for some lines of an order. */
export interface MatchedBenefit {
  id?: number
  benefitId?: number
  /** A `CAMPAIGN_SUB_TYPE`, "MEMBERBENEFITS" or "FULL_REBATE". */
  playType?: string | null
  playTags?: string | null
  playDescription?: string | null
  /** The order reaches what the promotion asks for. */
  satisfied?: boolean | null
  /** Of a "FULL_REBATE": there are coupons left to give. */
  couponIsEnough?: boolean | null
  /** "USER_CHOICE": the buyer picks the gifts. */
  giftSendType?: CartCampaign['giftSendType']
  display?: {
    /** An `ACTIVITY_KEY_TYPE`. */
    key?: string | null
    /** Also the gifts that may be taken, and those that are. */
    details?: (CampaignFigures & {limitedQuantity?: Amount; validGiftQuantity?: Amount}) | null
  } | null
  /** Of "MEMBERBENEFITS": what a piece costs paying members. */
  payAmount?: Amount
}

export interface PresaleInfo {
  /** A `PRESALE_TYPE`. */
  preSaleEventType?: string | null
  /** The deposit, and what remains. */
  preSaleAmount?: Amount
  balanceSaleAmount?: Amount
  balancePaymentStartTime?: number | null
  /** "RELATIVE_TIME": so many days after the payment. */
  deliveryTimeType?: string | null
  relativeDay?: number | null
  /** "LATEST": within those days. Else after them. */
  deliveryTimeLimitDict?: string | null
  absoluteTime?: number | null
}

export interface RenderedLine {
  uniqueKey?: number | string
  shopSkuId?: number
  /** Has decimals for goods by weight. */
  tradeQty?: number
  qualityLimitFlag?: string | null
  campaignSubType?: string | null
  preSaleInfoTO?: PresaleInfo | null
  /** "GIFT" or "EXCHANGE", if it has come into the order as such. */
  promotionTag?: string | null
  /** "NORMAL", "GIFT" or "EXCHANGE". */
  tradeOrderLineBusinessType?: string | null
  matchedPlatformBenefitList?: MatchedBenefit[] | null
  matchedAllBenefitList?: MatchedBenefit[] | null
  tradeOrderLinePrice?: {
    displayUnitAmt?: Amount
    /** Of the whole line: what goods by weight show. */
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
  /** Its lines, by their `uniqueKey`: those that are bought, and its gifts and exchange purchases. */
  tradeOrderLineSet?: (number | string)[] | null
  giftTradeOrderLineSet?: (number | string)[] | null
  giftSelectedQty?: number | null
}

/** The server has ticked the one that counts. */
export type OfferedCoupon = MemberCoupon & {checked?: boolean | null}

/** What one shop sells in a checkout. */
export interface RenderedOrder {
  shop?: OrderShop | null
  shopId?: number
  sellerId?: number
  renderTradeOrderLineRspVOList?: RenderedLine[] | null
  shopBenefitGroupList?: BenefitGroup[] | null
  availableShopCouponList?: OfferedCoupon[] | null
  disableShopCouponList?: OfferedCoupon[] | null
  shopCouponDiscountAmt?: Amount
  shopDiscountAmt?: Amount
  taxAmt?: Amount
  /** How its riders can bring the goods: codes of `ORDER_DELIVERY_METHOD`. */
  rapidDistributeTypeList?: string[] | null
  rapidDistributeType?: string | null
  /** Only the first list counts. */
  shopScheduleTimeList?: {arriveTimeList?: TimeSlot[] | null}[] | null
  /** The earliest slot. */
  immediateDeliveryTime?: TimeSlot | null
  /** A slot must be chosen. */
  rapidDeliveryTime?: boolean | null
  orderPrompt?: string | null
  skuTotalCount?: number | null
  orderTotalAmt?: Amount
  actualNeedPayPoints?: number | null
}

/** A gift card of the buyer's, and what this order would take of it. */
export interface CardBenefit {
  id?: number
  benefitId?: number
  /** The card's number. */
  resourceId?: string | null
  activity?: {
    id?: number
    shopId?: number | string | null
    startAt?: number | null
    expiredAt?: number | null
    /** The order uses it. */
    checked?: boolean | null
    extra?: {useRemark?: string | null} | null
  } | null
  display?: {details?: {discount?: Amount} | null} | null
  available?: Amount
  currentUse?: Amount
  /** Its fields count in place of the card's own. */
  benefitUsageInfo?: Partial<Omit<CardBenefit, 'benefitUsageInfo'>> | null
}

/** Why an order can't be placed as it stands, and what can be done about it. */
export interface Purchasability {
  canBuy?: boolean | null
  reason?: string | null
  /** "0": only to go back. "3": to buy less, as `extObj` says. Else: to choose another address. */
  operation?: string | number | null
}

/** What a checkout shows. */
export interface TradeRenderResult {
  renderTradeContractRspVO?: {
    id?: number
    tradeSource?: object | null
    /** Of who is real-named, for goods from abroad. */
    certificateId?: number | null
    /** The ways of delivery that it allows. */
    bizArea?: string[] | null
    medicalInsuranceOrder?: boolean | null
    selectedAddress?: ReceiveAddress | null
    renderTradeOrderTOList?: RenderedOrder[] | null
    skuTotalCount?: number | null
    /** What is due now. */
    needPayAmt?: Amount
    platformDiscountAmt?: Amount
    availablePlatformCouponList?: OfferedCoupon[] | null
    disablePlatformCouponList?: OfferedCoupon[] | null
    platformCouponDiscountAmt?: Amount
    shippingAmtExcludeShopDiscount?: Amount
    shippingDiscountAmt?: Amount
    // Health beans go by the name of points here. In the points mall these are points.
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
  /** How many can still be bought, by shop SKU. */
  extObj?: Record<string, number> | null
  benefitInfo?: {
    availableList?: CardBenefit[] | null
    unavailableList?: CardBenefit[] | null
    totalUsedCount?: number | null
  } | null
  priceInfo?: {benefitDiscountFee?: Amount} | null
  preSale?: {mobile?: string | null} | null
  /** The lines once more, by promotion. */
  orderList?:
    | {activityOrderList?: {orderLineGroups?: {orderLineList?: RenderedLine[] | null}[] | null}[] | null}[]
    | null
}

/** What the checkout shows or allows. A flag that is missing is off. */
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

export interface RenderLineRequest {
  /** After a switch between stores and parcels its general code, by which the backend finds it in another shop. */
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
  childPreviewTradeContractLineReq?: RenderLineRequest[]
  /** Lines of prescription demands, by demand. */
  purchaseOrderMap?: Record<string, (number | string)[]>
}

interface ChosenCoupon {
  couponId?: number
}

export interface ShopCouponChoice {
  shop?: OrderShop | null
  noUseShopCoupon: boolean
  chosenBenefit: ChosenCoupon | null
  /** All that the shop would have taken, if none is wanted. */
  availableShopCouponIdList?: (number | undefined)[]
}

/** What is missing is left to the backend, which takes the best. */
export interface CouponChoices {
  chosenShopCouponList?: ShopCouponChoice[]
  chosenPlatformCoupon?: ChosenCoupon | null
  noUsePlatformCoupon?: boolean
  availablePlatformCouponIdList?: (number | undefined)[]
}

/** A gift card for the order, or points. */
export interface BenefitParam {
  activityId?: number
  benefitId?: number
  shopId?: number | string | null
  /** A `BENEFIT_TYPE`. */
  benefitType: string
}

/** Has the goods come from other shops, of another type: from a store nearby, or by parcel. */
export interface DeliveryTypeChange {
  /** How each shop's riders bring them. */
  shopIdAndTypeMap?: Record<string, string>
  varietyIdList?: number[]
  /** From general codes to the shop SKUs so far. */
  generalCodeWithSkuMap?: Record<string, number>
  beforeTradeType?: 'B2C' | 'O2O'
  afterTradeType?: 'B2C' | 'O2O'
  location?: {lat?: number; lon?: number}
}

export interface ChosenInvoice {
  shop?: OrderShop | null
  invoice: InvoiceTitle
}

/** How a checkout stands, and what has just been changed. */
export interface TradeRenderRequest extends CouponChoices {
  orderSource?: string
  /** A `TRADE_TYPE`, or "NORMAL_POINT_REDEEM". */
  tradeType: string
  tradeSource: {channel: {channelCode: string}; touchPoint: {touchPointCode: string}}
  disableItemCoupon?: false
  /** The contract whose balance is to be paid. Such a request has little else. */
  id?: number
  preSellPayTypeDict?: string
  activityTag?: string
  isGroupPurchasing?: boolean
  groupPurchasingId?: number | null
  renderTradeOrderLineReqVO?: RenderLineRequest[]
  /** An address, or the region in which the buyer is. */
  selectedAddress?: ReceiveAddress | {id?: number; districtList?: object[]} | null
  /** The buyer has just chosen it. */
  addressChange?: true
  /** "SITE_SHIPPING" or "SITE_PICK_UP". */
  fulfillmentType?: string
  deliveryTypeChangeInfo?: DeliveryTypeChange
  buyerSelectedInvoiceList?: ChosenInvoice[]
  enablePointDeduction?: boolean
  usedPointNum?: number | null
  useCommission?: boolean
  benefitParams?: BenefitParam[]
  /** The `hashKey` of each shop's slot. */
  shopExpectedDeliveryTime?: Record<string, string | undefined> | null
  shopAndPurchaseMap?: Record<string, number | string>
  saleChannel?: string
  /** The benefit that has just been changed: an `OPERATION_PROMOTION_TYPE`. */
  extraParam?: {currentPromotionType?: string}
}

export const postApiTradeOrderRender = post<TradeRenderResult, TradeRenderRequest>('/api/trade/order/render')
export const postApiTradeOrderRenderPresale = post<TradeRenderResult, TradeRenderRequest>(
  '/api/trade/order/render/presale',
)

interface ShopOrderRequest {
  remark?: string
  fulfillmentType: string
  sellerId?: number
  shopId?: number
  tradeOrderLineReqList: {shopSkuId?: number; sellerId?: number; tradeQty?: number; memberPrice?: Amount}[]
}

/** What orders have in common, whether they are new or their balance is paid. */
interface OrderRequest extends CouponChoices {
  /** The contract's, as the last answer has it. */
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

/** Who a registered medicine is for. */
export interface MedicineBuyer<Sex> {
  name?: string
  sex?: Sex
  contactDetails?: string
  age?: number | string
}

export interface PresaleConfirmRequest
  extends OrderRequest, Pick<TradeRenderRequest, 'orderSource' | 'tradeType' | 'disableItemCoupon'> {}

/** What a checkout has become. */
export interface CreatedContract {
  id?: number
  /** There is nothing to pay. */
  isFreeTrade?: boolean | null
  /** Names its payment. */
  payUniqueKey?: string
  tradeOrderIdList?: number[] | null
  orderCode?: string | null
  medicalInsuranceOrder?: boolean | null
  medicalType?: string | null
  buyCanBuyTO?: Purchasability | null
}

export const postApiTradeOrderCreate = post<CreatedContract, TradeOrderCreateRequest>('/api/trade/order/create')
export const postApiTradeOrderUpdatePresale = post<CreatedContract, PresaleConfirmRequest>(
  '/api/trade/order/update/presale',
)

interface ShopChange {
  /** Both are the new shop. */
  id: number
  shopId: number
  varietyIds: number[]
  generalCodeWithSkuMap: Record<string, number>
}

/** Whether another store can deliver these goods. `afterChangeMap`: from the SKUs so far to the new store's. */
export const changeShop = post<
  {canChange?: boolean | null; msg?: string | null; afterChangeMap?: Record<string, number> | null},
  ShopChange
>('/api/trade/order/change/shop')

/** What a buyer has at the merchant of a points-mall item. */
export interface PointsMember {
  integral?: number | null
  /** Points that are worth one yuan. */
  proportion?: number | null
  areaId?: number | string
  cardNo?: string
}

/** The buyer's card in the points mall. */
export const queryMemberIntegral = post<PointsMember | null, {shopId?: number; merchantId?: number}>(
  '/api/trade/order/queryMember',
  {ignoreMerchantId: true},
)
