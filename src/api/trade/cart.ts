import type {CART_LINE_TAG} from '@/constants/cart'
import type {MemberCoupon} from '../coupon'
import type {LiveStatus} from '../item/search'
import {post} from '../endpoint'
import type {CampaignChoice, CartCampaign, GiftLineInfo, NewCampaignLine, OptionalCampaign} from './cart-campaigns'

/** What every request of a cart begins with. */
export interface CartCommonParams {
  location: {districtList: readonly string[]; geo?: {lat: number; lon: number}}
  /** One shop's own cart. */
  smallCarId?: number
}

/** The whole cart, as the backend works it out. Every change answers it anew. */
export interface CartRenderResult {
  group?: CartRoot | null
  total?: CartTotal | null
}

export interface CartRoot {
  /** 0 or less: the cart is empty. */
  totalLineCnt?: number
  /** In which lines of the cart take part, in whatever shop. */
  hitPlatformCampaignList?: CartCampaign[] | null
  /** What can be received. */
  platformCartCouponList?: MemberCoupon[] | null
  children?: (CartSection | OtherNode)[] | null
}

/** Of the lines below a node, campaigns' included. Missing counts as 0. */
export interface LineCounts {
  totalLineCnt?: number
  /** Which can't be ticked. */
  disableLineCnt?: number
  selectedLineCnt?: number
}

/** What can be bought, or can't any more. */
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
  /** Pieces of its gifts or exchange goods. */
  campaignSelectedQuantity?: number | null
  giftLineInfoList?: GiftLineInfo[] | null
  children?: {cartLine: CartLine}[] | null
}

export interface CartLineNode {
  type: 'LINE'
  cartLine: CartLine
}

/** What the app doesn't know it leaves out. */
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
  /** May be ticked. */
  isEnabled?: boolean
  /** Has decimals for goods by weight. */
  skuQty: number
  minLimitQty?: number | null
  maxLimitQty?: number | null
  shopId: number
  shopSkuId: number
  item?: CartItem | null
  sku?: CartSku | null
  shop?: {id: number} | null
  price?: {actualAmt?: number | null; memberPrice?: number | null; tariff?: number | null} | null
  /** A `SHOP_TYPE`. */
  type?: string | null
  /** Whether it is a gift or an exchange purchase. */
  sourceType?: CartLineTag | null
  cartLineSourceDict?: CartLineTag | null
  cartLineTypeDict?: string | null
  itemType?: string | null
  /** The campaign of its price. */
  itemPromotion?: {campaignId?: number; benefitId?: number} | null
  matchSkuCampaign?: {playType?: string | null} | null

  optionalCampaignList?: OptionalCampaign[] | null
  /** What the line counts for. */
  matchShopCampaign?: OptionalCampaign | null
  matchPlatformCampaign?: OptionalCampaign | null
  /** What the buyer has chosen: ids, or none. */
  selectShopCampaign?: number | null
  selectPlatformCampaign?: number | null
  noUseShopCampaign?: boolean | null
  noUsePlatformCampaign?: boolean | null

  bundledCode?: string | null
  /** See `QuantityLimit`. */
  qualityLimitFlag?: string | null
  /** Whether the medical insurance pays for it: any of these four says so. */
  validMedicalInsuranceItem?: boolean | null
  supportDlMedical?: boolean | null
  dlItemVO?: {
    validMedicalInsuranceItem?: boolean | null
    supportDlMedical?: boolean | null
    itemFootMark?: string | null
  } | null
  /** Why it can't be bought. */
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
  /** In which ways it can be delivered. */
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
  /** The unit of goods by weight. */
  marketingUnit?: string | null
  adjustStep?: number | null
}

/** In yuan, of what is ticked. */
export interface CartTotal {
  /** To pay, freight excluded. */
  totalAmt?: number | null
  /** Before the discounts of shops and platform. */
  excludeSkuTotalAmt?: number | null
  shopDiscountAmt?: number | null
  platformDiscountAmt?: number | null
  /** Estimated tax of goods from abroad. */
  totalTariff?: number | null
  selectedItemQty?: number | null
  /** Fewer gifts or exchange goods are chosen than a campaign allows. */
  needReconfirm?: boolean | null
}

type Change<More = unknown> = CartCommonParams & More

/** What a buyer has pressed for is done after the login. */
const byPress = {focusLogin: true}

export const postApiTradeCartCount = post<number | null, object>('/api/trade/cart/count')
export const postApiTradeCartRender = post<CartRenderResult | null, Change<{geo: {lon: number; lat: number}}>>(
  '/api/trade/cart/render',
)

export interface NewCartLine {
  shopSkuId: number
  skuQty: number
  /** The price that the buyer saw. */
  snapshotPrc?: number
  merchantId?: number | string
  /** The campaign that it is to count for. */
  selectShopCampaign?: number | string
  selectPlatformCampaign?: number | string
}

/** Answers whether they are in the cart. */
export const postApiTradeCartBatchAdd = post<boolean | null, NewCartLine[]>('/api/trade/cart/batch-add', byPress)

/** They are in the cart only if the answer is above 0. */
export const postApiTradeCartBatchAddV1 = post<number | null, NewCartLine[]>('/api/trade/cart/batch-add-v1', byPress)

export const postApiTradeCartUpdateQuantity = post<
  CartRenderResult | null,
  Change<{cartLines: {id: number; skuQty: number}[]}>
>('/api/trade/cart/update-quantity', byPress)

export const postApiTradeCartUpdateSelectedStatus = post<
  CartRenderResult | null,
  Change<{cartLines: {id: number; isSelected: boolean}[]}>
>('/api/trade/cart/update-selected-status', byPress)

export const postApiTradeCartUpdateSku = post<
  CartRenderResult | null,
  Change<{cartLine: {id: number; shopSkuId: number}}>
>('/api/trade/cart/update-sku', byPress)

/** `needRefreshCart: false` answers nothing. */
export const postApiTradeCartUpdateCampaign = post<
  CartRenderResult | null,
  Change<{cartLines: CampaignChoice[]}> | {cartLines: CampaignChoice[]; needRefreshCart: false}
>('/api/trade/cart/update-campaign', byPress)

export const postApiTradeCartBatchDelete = post<
  CartRenderResult | null,
  Change<{cartLineIds: number[]}> | {cartLineIds: number[]; needRefreshCart: false}
>('/api/trade/cart/batch-delete', byPress)

export const postApiTradeCartMoveToFavorite = post<CartRenderResult | null, Change<{cartLineIds: number[]}>>(
  '/api/trade/cart/move-to-favorite',
  byPress,
)

/** What a campaign's lines come to. */
export interface PartialCart {
  total?: {totalAmt?: number | null} | null
  group?: {selectHitCampaign?: Pick<CartCampaign, 'satisfied' | 'display'> | null} | null
}

export const postApiTradeCartPartialRender = post<
  PartialCart | null,
  Change<{selectShopCampaign?: number | string; selectPlatformCampaign?: number | string}>
>('/api/trade/cart/partial-render')

/** Replaces the gifts or exchange goods that were chosen before. */
export const postApiTradeCartCampaignBatchAdd = post<
  unknown,
  {campaignCartLineList: NewCampaignLine[]; cartLineIds: string[]; sourceType: CartLineTag}
>('/api/trade/cart/campaign/batch-add', byPress)
