import type {CartLine, CartShop} from '@/api/trade/cart'
import {CART_LINE_TAG, CART_PRODUCT_PROMO_TAG_MAP} from '@/constants/cart'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {ORDER_SOURCE} from '@/constants/order'
import {SHOP_TYPE} from '@/constants/shop'
import {refresh} from '@/services/common-data'
import {showCheckout} from '@/services/shopping-mode'
import {districtsOf} from '@/utils/address'
import type {RegionAddress} from '@/utils/address'
import {isFromAbroad} from '@/utils/product'

/**
 * The data with which the checkout begins. Pages that open the checkout write this into `preOrderCommonData`, and
 * nothing else.
 */
export interface CheckoutInput {
  /** "O2O" or "o2o" is a store nearby, "cbe" goods from abroad, "point" the points mall, and anything else a parcel. */
  tradeType: string
  orderLineList: CheckoutLine[]
  orderSource?: (typeof ORDER_SOURCE)[keyof typeof ORDER_SOURCE]
  /** The region that counts until the buyer has chosen an address. */
  locationList?: Partial<ReturnType<typeof districtsOf>> & {id?: number}
  /** The ways of delivery that all lines allow. */
  distributeMode?: string[]
  deliveryTypeChangeInfo?: {shopIdAndTypeMap: Record<string, string>}
  /** The stores nearby whose goods are in the order. Their riders bring these, even if the other goods are parcels. */
  storeIds?: string[]
  disableItemCoupon?: boolean
  /** The shop doesn't deliver to the buyer's place. */
  overCoveredArea?: true
  /** The promotion that sets the price: a `CAMPAIGN_SUB_TYPE`, or "MEMBERBENEFITS". */
  activityTag?: string
  /** The `PRESALE_TYPE` of a presale. */
  preSellPayTypeDict?: string
  /** True for a group purchase, and false if the buyer buys alone what is also sold to groups. */
  isGroupPurchasing?: boolean
  /** The group to join. Null opens a new group. */
  groupPurchasingId?: number | null
  /** Only for orders in the points mall. */
  pointsMall?: {merchantId?: number; shopId?: number; shopType?: string | null; pointPriceType?: string | null}
}

interface Id {
  id?: number
}

export interface CheckoutLine {
  cartLineId?: number
  item?: Id & {medicineType?: string | null; existsPurchaseOrder?: boolean | null; medicineRegister?: boolean | null}
  sku?: Id
  skuShopRelation: Id
  shopItem?: Id
  shop?: Id & {entity?: Id; companyEntity?: Id}
  seller?: Id
  tradeQty: number
  orderedQty: number
  bundledCode?: string | null
  campaignId?: number
  ostrelBenefitId?: number
  /** "GIFT", "EXCHANGE" or "NORMAL". */
  itemBusinessTypeDict?: string | null
  noUseShopCampaigns?: true
  chosenShopBenefit?: {linkId: number | string}
  noUsePlatformCampaigns?: true
  chosenPlatformBenefit?: {linkId: number}
  giftSendType?: string | null
  lineGroupTypeDict?: string | null
  __pellmarExtendFields?: {tradeContactOrderLineBusinessType?: string} | null
  /** The parts of a line that is made of several SKUs. */
  diySkuList?: CheckoutLine[] | null
  /** The kind of a distributor's reward, the distributor, and their user. */
  distributeRewardMode?: string
  distributorId?: number
  distributorUserId?: number
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    PreOrder: {
      from?: 'cart' | 'itemDetail' | 'prescription-list' | 'MemberChooseRegisterStore' | 'MemberChooseRegisterShop'
      /** The message that has led to the item. */
      messageId?: string
      source?: string
      /** Set if only the balance of this contract's presale is paid. */
      tradeContractId?: number
      /** The order of this contract. A link may lack it. */
      orderId?: number
      /** Tells the backend that the checkout was opened from an order. */
      orderSource?: 'order'
    }
  }
}

/**
 * Opens the checkout without the choices of an earlier one. `message` is the message that led the buyer to the item.
 */
export async function openCheckout(
  redirectParams: CheckoutInput,
  from: 'cart' | 'itemDetail',
  message?: {messageId?: string; source?: string},
) {
  await refresh('preOrderCommonData', {redirectParams})
  showCheckout({from, ...message})
}

/** A line of a cart. The cart of a single store gives little more than the SKU and the shop. */
export type ChosenLine = Partial<CartLine> & Pick<CartLine, 'skuQty'> & {cartShop?: CartShop | null}

export function checkoutInputOfCart(lines: readonly ChosenLine[], address: Partial<RegionAddress>): CheckoutInput {
  const chosen = lines.filter(({isSelected}) => isSelected)
  const modes = chosen.map(({item}) => item?.distributeMode ?? []).filter(({length}) => length > 0)
  const distributeMode = (modes[0] ?? []).filter((mode) => modes.every((allowed) => allowed.includes(mode)))
  const kinds = chosen.map(kindOf)
  return {
    // The last goods from abroad or of a "B2C" shop decide. Those of a "BBC" shop never make such an order domestic.
    tradeType: kinds.findLast((kind) => kind === 'B2C' || kind === 'cbe') ?? (kinds.includes('BBC') ? 'B2C' : 'O2O'),
    orderLineList: chosen.map(orderLineOf),
    orderSource: ORDER_SOURCE.cart,
    locationList: districtsOf(address),
    distributeMode,
    ...deliveryTypeOf(distributeMode, chosen.at(-1)?.cartShop?.id),
    storeIds: chosen.filter((line) => kindOf(line) === 'O2O').map(({cartShop}) => String(cartShop?.id)),
  }
}

const {cold, rapid, city} = ORDER_DELIVERY_METHOD

/** The way in which a store delivers. Cold chain alone isn't offered as a choice. */
export function deliveryTypeOf(modes: string[], shopId?: number): Pick<CheckoutInput, 'deliveryTypeChangeInfo'> {
  const type = [cold, rapid, city].find((mode) => modes.includes(mode))
  const isChoice = modes.includes(rapid) || modes.includes(city)
  return isChoice && type && shopId !== undefined ? {deliveryTypeChangeInfo: {shopIdAndTypeMap: {[shopId]: type}}} : {}
}

/** "O2O" stands for a store nearby, and "cbe" for goods from abroad. "B2C" and "BBC" shops send parcels. */
function kindOf({type, item}: ChosenLine) {
  if (type === SHOP_TYPE.b2c) return 'B2C'
  if (isFromAbroad(item)) return 'cbe'
  return type === SHOP_TYPE.bbc ? 'BBC' : 'O2O'
}

const idOf = (record?: {id?: number} | null): Id => ({id: record?.id})

function orderLineOf(line: ChosenLine): CheckoutLine {
  const {item, sku, cartShop, sourceType, itemPromotion} = line
  const isPlain = !sourceType || sourceType === CART_LINE_TAG.normal
  return {
    cartLineId: line.id,
    item: {
      id: item?.id,
      medicineType: item?.medicineType,
      existsPurchaseOrder: item?.existsPurchaseOrder,
      medicineRegister: item?.medicineRegister,
    },
    sku: idOf(sku),
    skuShopRelation: idOf(sku),
    shop: {id: cartShop?.id, entity: idOf(cartShop?.entity), companyEntity: idOf(cartShop?.companyEntity)},
    seller: idOf(cartShop?.companyEntity),
    tradeQty: line.skuQty,
    orderedQty: line.skuQty,
    bundledCode: line.bundledCode,
    ...(itemPromotion && {campaignId: itemPromotion.campaignId, ostrelBenefitId: itemPromotion.benefitId}),
    ...(!isPlain && {itemBusinessTypeDict: CART_PRODUCT_PROMO_TAG_MAP[sourceType] ?? null}),
    ...benefitsOf(line),
  }
}

/** The campaigns of the shop and of the platform. The platform's comes last, so it also decides who picks the gifts. */
function benefitsOf(line: ChosenLine): Partial<CheckoutLine> {
  const {matchShopCampaign: shop, matchPlatformCampaign: platform} = line
  const sendType = (campaign: typeof shop) =>
    line.sourceType === CART_LINE_TAG.gift && {giftSendType: campaign?.giftSendType}
  return {
    ...(line.noUseShopCampaign
      ? {noUseShopCampaigns: true}
      : shop?.id && {...sendType(shop), chosenShopBenefit: {linkId: shop.id}}),
    ...(line.noUsePlatformCampaign
      ? {noUsePlatformCampaigns: true}
      : platform?.id && {...sendType(platform), chosenPlatformBenefit: {linkId: platform.id}}),
  }
}
