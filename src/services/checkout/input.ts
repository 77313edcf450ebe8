import type {CartLine, CartShop} from '@/api/trade/cart'
import {CART_LINE_TAG, CART_PRODUCT_PROMO_TAG_MAP} from '@/constants/cart'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {ORDER_SOURCE} from '@/constants/order'
import {SHOP_TYPE} from '@/constants/shop'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {districtsOf} from '@/utils/address'
import type {RegionAddress} from '@/utils/address'
import {isFromAbroad} from '@/utils/product'

/** What the checkout begins with. Whoever opens it writes this, and nothing else, into `preOrderCommonData`. */
export interface CheckoutInput {
  /** "O2O" or "o2o": a store nearby; "cbe": from abroad; "point": the points mall. Anything else: by parcel. */
  tradeType: string
  orderLineList: CheckoutLine[]
  orderSource?: (typeof ORDER_SOURCE)[keyof typeof ORDER_SOURCE]
  /** The region until the buyer has chosen an address. */
  locationList?: Partial<ReturnType<typeof districtsOf>> & {id?: number}
  /** The ways of delivery that all lines allow. */
  distributeMode?: string[]
  deliveryTypeChangeInfo?: {shopIdAndTypeMap: Record<string, string>}
  disableItemCoupon?: boolean
  /** The buyer's place is one that the shop doesn't deliver to. */
  overCoveredArea?: true
  /** The promotion of the price: a `CAMPAIGN_SUB_TYPE`, or "MEMBERBENEFITS". */
  activityTag?: string
  /** Of a presale: a `PRESALE_TYPE`. */
  preSellPayTypeDict?: string
  /** Bought together with others; `false`: alone, though it is sold to groups. */
  isGroupPurchasing?: boolean
  /** The group to join. `null` opens a new one. */
  groupPurchasingId?: number | null
  /** Of the points mall. */
  integralMall?: {merchantId?: number; shopId?: number; shopType?: string | null; pointPriceType?: string | null}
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
  /** For what a distributor earns, who it is, and their user. */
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
      /** Only the balance of this contract's presale is paid. */
      tradeContractId?: number
      /** Opened from an order, which has nothing to do with an earlier checkout. */
      orderSource?: 'order'
    }
  }
}

/** What an earlier checkout left behind goes. An order may name the message that has led to it. */
export async function openCheckout(
  redirectParams: CheckoutInput,
  from: 'cart' | 'itemDetail',
  message?: {messageId?: string; source?: string},
) {
  await refresh('preOrderCommonData', {redirectParams})
  NavigationService.navigate('PreOrder', {from, ...message})
}

/** A line of a cart. One of a store's own cart knows little more than its SKU and its shop. */
export type ChosenLine = Partial<CartLine> & Pick<CartLine, 'skuQty'> & {cartShop?: CartShop | null}

/** A cart's lines, as the checkout takes them over. Those that aren't ticked stay behind. */
export function checkoutInputOf(lines: readonly ChosenLine[], address: Partial<RegionAddress>): CheckoutInput {
  const chosen = lines.filter(({isSelected}) => isSelected)
  const modes = chosen.map(({item}) => item?.distributeMode ?? []).filter(({length}) => length > 0)
  const distributeMode = (modes[0] ?? []).filter((mode) => modes.every((allowed) => allowed.includes(mode)))
  return {
    tradeType: chosen.reduce((before, line) => tradeTypeOf(line) ?? before, 'O2O'),
    orderLineList: chosen.map(orderLineOf),
    orderSource: ORDER_SOURCE.cart,
    locationList: districtsOf(address),
    distributeMode,
    ...deliveryTypeOf(distributeMode, chosen.at(-1)?.cartShop?.id),
  }
}

const {cold, rapid, city} = ORDER_DELIVERY_METHOD

/** How a store brings the goods. Cold chain alone is no choice of the shopper's. */
export function deliveryTypeOf(modes: string[], shopId?: number): Pick<CheckoutInput, 'deliveryTypeChangeInfo'> {
  const type = [cold, rapid, city].find((mode) => modes.includes(mode))
  const isChoice = modes.includes(rapid) || modes.includes(city)
  return isChoice && type && shopId !== undefined ? {deliveryTypeChangeInfo: {shopIdAndTypeMap: {[shopId]: type}}} : {}
}

/** The last line that says something decides. */
function tradeTypeOf({type, item}: ChosenLine) {
  if (type === SHOP_TYPE.b2c) return 'B2C'
  return isFromAbroad(item) ? 'cbe' : undefined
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

/** The shop's campaign and the platform's, which comes last: it also decides who picks the gifts. */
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
