import type {CART_LINE_TAG} from '@/constants/cart'
import type {MemberCoupon} from '../coupon'
import type {LiveStatus} from '../item/search'
import {post} from '../endpoint'
import type {CampaignChoice, CartCampaign, GiftLineInfo, NewCampaignLine, OptionalCampaign} from './cart-campaigns'

export interface CartCommonParams {
  location: {districtList: readonly string[]; geo?: {lat: number; lon: number}}
  /** Asks for the cart of a single shop. */
  smallCarId?: number
}

/** The whole cart. Every change of the cart answers with a new one. */
export interface CalculatedCart {
  group?: CartRoot | null
  total?: CartTotal | null
}

export interface CartRoot {
  totalLineCnt?: number
  /** The platform's campaigns, in which lines from all shops can take part. */
  hitPlatformCampaignList?: CartCampaign[] | null
  platformCartCouponList?: MemberCoupon[] | null
  children?: (CartSection | OtherNode)[] | null
}

/** Counts the lines below a node, including those in campaigns. */
export interface LineCounts {
  totalLineCnt?: number
  disableLineCnt?: number
  selectedLineCnt?: number
}

export interface CartSection extends LineCounts {
  type: 'VALID' | 'INVALID'
  children?: (CartShopNode | CartLineNode | OtherNode)[] | null
}

export interface CartShopNode extends LineCounts {
  type: 'SHOP'
  shop?: CartShop | null
  shopCouponList?: MemberCoupon[] | null
  children?: (CartLineNode | CartCampaignNode | OtherNode)[] | null
}

export interface CartCampaignNode {
  type: 'CAMPAIGN'
  cartCampaign: CartCampaign
  campaignSelectedQuantity?: number | null
  giftLineInfoList?: GiftLineInfo[] | null
  children?: {cartLine: CartLine}[] | null
}

export interface CartLineNode {
  type: 'LINE'
  cartLine: CartLine
}

/** The app leaves out all nodes that it doesn't know. */
interface OtherNode {
  type: 'OTHER'
}

export interface CartShop {
  id: number
  name?: string | null
  tradeType?: string | null
  entity?: {id?: number} | null
  companyEntity?: {id?: number} | null
}

export interface CartLine {
  id: number
  isSelected?: boolean
  isEnabled?: boolean
  /** Goods that are sold by weight have decimals here. */
  skuQty: number
  minLimitQty?: number | null
  maxLimitQty?: number | null
  shopId: number
  shopSkuId: number
  item?: CartItem | null
  sku?: CartSku | null
  shop?: {id: number} | null
  price?: {actualAmt?: number | null; memberPrice?: number | null; tariff?: number | null} | null
  type?: string | null
  /** Tells whether the line is a gift or an exchange purchase. */
  sourceType?: CartLineTag | null
  cartLineSourceDict?: CartLineTag | null
  cartLineTypeDict?: string | null
  itemType?: string | null
  /** The campaign that decides the price. */
  itemPromotion?: {campaignId?: number; benefitId?: number} | null
  matchSkuCampaign?: {playType?: string | null} | null

  optionalCampaignList?: OptionalCampaign[] | null
  /** The campaign of the shop in which the line takes part. `matchPlatformCampaign` is that of the platform. */
  matchShopCampaign?: OptionalCampaign | null
  matchPlatformCampaign?: OptionalCampaign | null
  /** The ids of the campaigns that the buyer has chosen. The next two fields say that the buyer wants none. */
  selectShopCampaign?: number | null
  selectPlatformCampaign?: number | null
  noUseShopCampaign?: boolean | null
  noUsePlatformCampaign?: boolean | null

  bundledCode?: string | null
  /** The flag of a `QuantityLimit`. */
  qualityLimitFlag?: string | null
  /** The medical insurance pays for the line if any flag here or in `dlItemVO` says so. */
  validMedicalInsuranceItem?: boolean | null
  supportDlMedical?: boolean | null
  dlItemVO?: {
    validMedicalInsuranceItem?: boolean | null
    supportDlMedical?: boolean | null
  } | null
  invalidType?: CartInvalidType | null
}

export type CartLineTag = (typeof CART_LINE_TAG)[keyof typeof CART_LINE_TAG]

export type CartInvalidType = 'NONE' | 'SOLD_OUT' | 'OFF_SHELF' | 'OUT_OF_RANGE' | 'CAMPAIGN_NOT_SATISFIED'

export interface CartItem {
  id: number
  itemName?: string | null
  mainImage?: string | null
  businessType?: string | null
  commerceType?: string | null
  medicineType?: string | null
  existsPurchaseOrder?: boolean | null
  medicineRegister?: boolean | null
  transportMethod?: string | null
  isDtp?: boolean | null
  distributeMode?: string[] | null
  validMedicalInsuranceItem?: boolean | null
  itemFootMarkType?: string | null
  itemFootMark?: string | null
  shopItemLiveStatusTO?: LiveStatus | null
}

export interface CartSku {
  id: number
  generalCode?: string | null
  image?: string | null
  attributes?: {attrKey: string; attrVal: string}[] | null
  marketingUnit?: string | null
  adjustStep?: number | null
}

/** The sums of all ticked lines, in yuan. */
export interface CartTotal {
  /** The amount to pay, without the delivery fee. */
  totalAmt?: number | null
  /** The amount before the discounts of the shops and the platform. */
  excludeSkuTotalAmt?: number | null
  shopDiscountAmt?: number | null
  platformDiscountAmt?: number | null
  totalTariff?: number | null
  selectedItemQty?: number | null
  /** True if a campaign allows more gifts or exchange purchases than the buyer has chosen. */
  needReconfirm?: boolean | null
}

type Change<More = unknown> = CartCommonParams & More

/** A guest who has pressed for a change signs in first. Then the request is sent again. */
const afterLogin = {focusLogin: true}

export const postApiTradeCartCount = post<number | null, object>('/api/trade/cart/count')
export const postApiTradeCartRender = post<CalculatedCart | null, Change<{geo: {lon: number; lat: number}}>>(
  '/api/trade/cart/render',
)

export interface NewCartLine {
  shopSkuId: number
  skuQty: number
  /** The price that the buyer saw. */
  snapshotPrc?: number
  merchantId?: number | string
  selectShopCampaign?: number | string
  selectPlatformCampaign?: number | string
}

export const postApiTradeCartBatchAdd = post<boolean | null, NewCartLine[]>('/api/trade/cart/batch-add', afterLogin)

/** The goods are in the cart only if the answer is above 0. */
export const postApiTradeCartBatchAddV1 = post<number | null, NewCartLine[]>('/api/trade/cart/batch-add-v1', afterLogin)

export const postApiTradeCartUpdateQuantity = post<
  CalculatedCart | null,
  Change<{cartLines: {id: number; skuQty: number}[]}>
>('/api/trade/cart/update-quantity', afterLogin)

export const postApiTradeCartUpdateSelectedStatus = post<
  CalculatedCart | null,
  Change<{cartLines: {id: number; isSelected: boolean}[]}>
>('/api/trade/cart/update-selected-status', afterLogin)

export const postApiTradeCartUpdateSku = post<
  CalculatedCart | null,
  Change<{cartLine: {id: number; shopSkuId: number}}>
>('/api/trade/cart/update-sku', afterLogin)

/** With `needRefreshCart: false`, the answer is empty. */
export const postApiTradeCartUpdateCampaign = post<
  CalculatedCart | null,
  Change<{cartLines: CampaignChoice[]}> | {cartLines: CampaignChoice[]; needRefreshCart: false}
>('/api/trade/cart/update-campaign', afterLogin)

export const postApiTradeCartBatchDelete = post<
  CalculatedCart | null,
  Change<{cartLineIds: number[]}> | {cartLineIds: number[]; needRefreshCart: false}
>('/api/trade/cart/batch-delete', afterLogin)

export const postApiTradeCartMoveToFavorite = post<CalculatedCart | null, Change<{cartLineIds: number[]}>>(
  '/api/trade/cart/move-to-favorite',
  afterLogin,
)

export interface PartialCart {
  total?: {totalAmt?: number | null} | null
  group?: {selectHitCampaign?: Pick<CartCampaign, 'satisfied' | 'display'> | null} | null
}

export const postApiTradeCartPartialRender = post<
  PartialCart | null,
  Change<{selectShopCampaign?: number | string; selectPlatformCampaign?: number | string}>
>('/api/trade/cart/partial-render')

/** Replaces all gifts or exchange purchases that were chosen before. */
export const postApiTradeCartCampaignBatchAdd = post<
  unknown,
  {campaignCartLineList: NewCampaignLine[]; cartLineIds: string[]; sourceType: CartLineTag}
>('/api/trade/cart/campaign/batch-add', afterLogin)
