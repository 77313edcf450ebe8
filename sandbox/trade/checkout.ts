import {groupBy, sumBy} from 'es-toolkit'
import type {DeliveryTypeChange, RenderLineRequest, TradeRenderRequest} from '@/api/trade/checkout'
import {DEFAULT_LOCATION} from '@/constants/address'
import {percentOf, type Fen} from '../money'
import type {Data} from '../records'
import type {SingleCampaign} from '../records/campaigns'
import type {OwnedCoupon} from '../records/coupons'
import type {Position, Shop} from '../records/shops'
import type {GiftCard} from '../records/trade'
import type {CartLine, User} from '../records/users'
import {byId, fail, type Mall} from '../service'
import {balanceOf, cardsOf, commissionOf, isUsable, pointsOf} from './balances'
import {isOpen} from './buying-groups'
import {leftOf, reckon, spread, taxOf, type CartEntry, type Deal} from './cart'
import {countsFor, statusOfOwned} from './coupons'
import {delivers, distanceTo, freightOf, isStore} from './delivery'
import {goodsOf, isOnSale, isPrescription, type Goods} from './goods'

/** What one shop sells in a checkout. */
export interface Part {
  shop: Shop
  /** Gifts and exchange purchases too. */
  entries: CartEntry[]
  deals: Deal[]
  coupons: CouponOffer[]
  coupon?: CouponOffer
  tax: Fen
  freight: Fen
  /** With all that lowers it, but not with what pays for it besides money. */
  total: Fen
}

export interface CouponOffer {
  own: OwnedCoupon
  /** What it takes off. */
  worth: Fen
  /** Enough is bought of what it counts for. */
  isMet: boolean
}

/** An order that is about to be placed, with all that its total is made of. */
export interface Checkout {
  isPickUp: boolean
  address: User['addresses'][0] | undefined
  parts: Part[]
  /** Those of the platform. */
  deals: Deal[]
  coupons: CouponOffer[]
  coupon?: CouponOffer
  /** Sold out or no longer for sale. */
  invalid: CartEntry[]
  presale?: DepositPresale
  beans: {usable: number; used: number; worth: Fen}
  /** In the points mall; `worth` is what they take off a price in money. */
  points: {needed: number; worth: Fen}
  cards: {card: GiftCard; amount: Fen}[]
  commission: {balance: Fen; used: Fen}
  /** To be paid now, in money. */
  due: Fen
}

type DepositPresale = Extract<SingleCampaign, {deposit: Fen}>

interface Circumstances {
  mall: Mall
  /** The balance of a presale is paid: its prices are those of that moment, and its goods are put aside. */
  depositPaidAt?: number
}

const BEANS_A_YUAN = 10
export const POINTS_A_YUAN = 10

/** The shop's rules for a total, one after the other. Whatever a checkout shows, charges or orders comes from here. */
export function checkoutOf(
  data: Data,
  user: User,
  request: TradeRenderRequest,
  {mall, depositPaidAt}: Circumstances,
  now: number,
): Checkout {
  const address = addressOf(user, request)
  const isPickUp = request.fulfillmentType === 'SITE_PICK_UP'
  const lines = linesOf(data, request, positionOf(address)).map(({line, goods}) => ({
    line,
    goods: {
      ...goods,
      campaigns: goods.campaigns.filter((campaign) => holds(campaign.playType, request, mall)),
      ...(depositPaidAt && {shopSku: {...goods.shopSku, stock: Infinity}}),
    },
  }))
  const isPayingMember = user.member.isPaid
  const cart = reckon(lines, {mall, isPayingMember, reaches: () => true}, depositPaidAt ?? now)
  const entries = [...cart.entries, ...cart.deals.flatMap(({rewards}) => rewards)]
  const presale = entries.map(({campaign}) => campaign).find((one): one is DepositPresale => !!one && 'deposit' in one)
  const isDeposit = !!presale && !depositPaidAt

  const hasCoupons = mall !== 'points' && !isDeposit
  const taken = new Set<CouponOffer['own']>()
  const parts = Object.values(groupBy(entries, ({goods}) => `shop ${goods.shop.id}`)).map((own): Part => {
    const {shop} = own[0].goods
    const choice = request.chosenShopCouponList?.find((one) => one.shop?.id === shop.id)
    const coupons = hasCoupons ? offersOf(data, user, own, request, now, shop).filter((one) => !taken.has(one.own)) : []
    const coupon = choose(coupons, choice?.noUseShopCoupon, choice?.chosenBenefit?.couponId)
    if (coupon) {
      taken.add(coupon.own) // it counts once, also if several shops take it
      spread(coupon.worth, eligibleFor(data, coupon.own, own), 'SHOP_COUPON')
    }
    return {
      shop,
      entries: own,
      deals: cart.deals.filter(({shopId}) => shopId === shop.id),
      coupons,
      coupon,
      tax: 0,
      freight: 0,
      total: 0,
    }
  })
  const coupons = hasCoupons ? offersOf(data, user, entries, request, now) : []
  const coupon = choose(coupons, request.noUsePlatformCoupon, request.chosenPlatformCoupon?.couponId)
  if (coupon) spread(coupon.worth, eligibleFor(data, coupon.own, entries), 'PLATFORM_COUPON')

  for (const part of parts) {
    const goods = sumBy(part.entries, leftOf)
    part.tax = sumBy(part.entries, taxOf)
    part.freight = isPickUp || !part.entries.some(isDelivered) ? 0 : freightOf(part.shop, goods)
    part.total = goods + part.tax + part.freight
  }

  const total = sumBy(parts, (part) => part.total)
  const deposit = presale ? sumBy(entries, ({quantity}) => presale.deposit * quantity) : 0
  const payable = isDeposit ? deposit : total - deposit
  const wants = request.enablePointDeduction !== false
  // Beans make neither a medicine on prescription nor a gift card cheaper.
  const reducible = isDeposit || mall === 'points' ? 0 : Math.min(payable, sumBy(entries.filter(isReducible), leftOf))

  const beans = Math.min(
    Math.floor(pointsOf(user, 'beans') / BEANS_A_YUAN) * BEANS_A_YUAN,
    Math.floor(reducible / 100) * BEANS_A_YUAN,
  )
  const usedBeans = wants ? beans : 0
  const beansWorth = (usedBeans / BEANS_A_YUAN) * 100
  const points = pointsFor(entries, payable, pointsOf(user), wants)
  let rest = payable - beansWorth - points.worth

  // They pay for freight and tax too, but not for other gift cards.
  const unpayable = sumBy(entries.filter(isGiftCard), leftOf)
  const cards = cardsOf(data, user)
    .filter((card) => !isDeposit && mall !== 'points' && isUsable(card, now) && isChosen(card, request))
    .map((card) => {
      const amount = Math.min(balanceOf(card), Math.max(0, rest - unpayable))
      rest -= amount
      return {card, amount}
    })
  const balance = commissionOf(data, user)
  const commission = {balance, used: request.useCommission && !isDeposit ? Math.min(balance, rest) : 0}
  return {
    isPickUp,
    address,
    parts,
    deals: cart.deals.filter(({shopId}) => !shopId),
    coupons,
    coupon,
    invalid: cart.invalid,
    presale,
    beans: {usable: beans, used: usedBeans, worth: beansWorth},
    points,
    cards,
    commission,
    due: rest - commission.used,
  }
}

/** Which promotions of an item's price hold depends on how it is bought. */
function holds(playType: string, request: TradeRenderRequest, mall: Mall) {
  if (mall === 'points') return false
  if (playType === 'GROUP_PURCHASING') return !!request.isGroupPurchasing
  return playType !== 'PRESELL' || !!request.preSellPayTypeDict
}

export const isDelivered = ({goods}: CartEntry) =>
  goods.product.itemType === 'COMMON' || goods.product.itemType === 'GIFT'

export const isGiftCard = ({goods: {product}}: CartEntry) => product.businessType === 'ELECTRONIC_GIFT_CARD'
const isReducible = (entry: CartEntry) => !isPrescription(entry.goods.product) && !isGiftCard(entry)

/** The chosen address, else the buyer's usual one. */
const addressOf = ({addresses}: User, {selectedAddress}: TradeRenderRequest) =>
  addresses.find(({id}) => id === Number(selectedAddress?.id)) ??
  addresses.find(({isDefault}) => isDefault) ??
  addresses.at(0)

export function positionOf(address: Checkout['address']): Position {
  const {lat, lon} = address?.location ?? {}
  return lat && lon
    ? {lat: Number(lat), lon: Number(lon)}
    : {lat: DEFAULT_LOCATION.latitude, lon: DEFAULT_LOCATION.longitude}
}

function linesOf(data: Data, request: TradeRenderRequest, position: Position) {
  const asked = request.renderTradeOrderLineReqVO ?? []
  const codes = asked.flatMap(({shopSkuId}) => (isCode(shopSkuId) ? shopSkuId : []))
  const shop = codes.length ? shopFor(data, codes, request.deliveryTypeChangeInfo, position) : undefined
  return asked.map((line, index): {line: CartLine; goods: Goods} => {
    const {shopSkuId = 0, tradeQty = 1, chosenShopBenefit, chosenPlatformBenefit} = line
    const goods = shop && isCode(shopSkuId) ? packIn(data, shop, shopSkuId)! : goodsOf(data, shopSkuId)
    return {
      goods,
      line: {
        id: index + 1,
        shopSkuId: goods.shopSku.id,
        skuQty: tradeQty,
        shopCampaignId: line.noUseShopCampaigns ? null : chosenShopBenefit && Number(chosenShopBenefit.linkId),
        platformCampaignId: line.noUsePlatformCampaigns
          ? null
          : chosenPlatformBenefit && Number(chosenPlatformBenefit.linkId),
        ...(isReward(line) && {rewardOf: Number((chosenShopBenefit ?? chosenPlatformBenefit)?.linkId)}),
      },
    }
  })
}

const isReward = ({businessType}: RenderLineRequest) => businessType === 'GIFT' || businessType === 'EXCHANGE'

/** Goods that are to come from another shop are named by their general code. */
const isCode = (id: number | string | undefined): id is string => !!id && Number.isNaN(Number(id))

/** A general code's pack in a shop, if it can be bought there. */
export function packIn(data: Data, shop: Shop, generalCode: string) {
  const product = Object.values(data.products).find(({skus}) => skus.some((sku) => sku.generalCode === generalCode))
  const sku = product?.skus.find((one) => one.generalCode === generalCode)
  const shopSku = Object.values(data.shopSkus).find(
    ({skuId, shopItemId}) => skuId === sku?.id && data.shopItems[shopItemId].shopId === shop.id,
  )
  const goods = shopSku && goodsOf(data, shopSku.id)
  return goods && isOnSale(goods) && shopSku.stock > 0 ? goods : undefined
}

/** The nearest shop of the other kind that has all of it. */
function shopFor(data: Data, codes: string[], change: DeliveryTypeChange | undefined, position: Position) {
  const wantsStore = change?.afterTradeType === 'O2O'
  const found = Object.values(data.shops)
    .filter((shop) => (wantsStore ? shop.shopType === 'O2O' : shop.shopType === 'B2C') && shop.status === 'OPEN')
    .toSorted((one, other) => distanceTo(one, position) - distanceTo(other, position))
    .find((shop) => codes.every((code) => packIn(data, shop, code)))
  return found ?? fail('trade.shop.none', wantsStore ? '附近门店暂时没有全部商品' : '这些商品暂不支持快递')
}

const eligibleFor = (data: Data, {couponId}: OwnedCoupon, entries: CartEntry[]) =>
  entries.filter(({goods, line}) => line.rewardOf === undefined && countsFor(data.coupons[couponId], goods))

/** The buyer's coupons for one shop's part, or for the whole. */
function offersOf(
  data: Data,
  user: User,
  entries: CartEntry[],
  {disableItemCoupon}: TradeRenderRequest,
  now: number,
  shop?: Shop,
) {
  return user.coupons.flatMap((own): CouponOffer[] => {
    const {group, shopIds, benefit, threshold} = data.coupons[own.couponId]
    const status = statusOfOwned(own, now)
    const fits = shop ? group !== 'PLATFORM' && (!shopIds || shopIds.includes(shop.id)) : group === 'PLATFORM'
    // One for certain goods counts only where the buyer has come to exchange it.
    if (!fits || (benefit.type === 'ITEM' && disableItemCoupon !== false)) return []
    if (status !== 'NOTUSE' && status !== 'FREEZE') return []
    const eligible = eligibleFor(data, own, entries)
    const amount = sumBy(eligible, leftOf)
    const reduction = {
      CASH: () => (benefit.type === 'CASH' ? Math.min(benefit.amount, amount) : 0),
      DISCOUNT: () => (benefit.type === 'DISCOUNT' ? amount - percentOf(amount, benefit.percent) : 0),
      ITEM: () => Math.min(eligible.at(0)?.unitPrice ?? 0, amount),
    }
    return [{own, worth: reduction[benefit.type](), isMet: amount > 0 && amount >= threshold}]
  })
}

/** The chosen one, else the best, unless none is wanted. */
function choose(offers: CouponOffer[], isDeclined = false, chosenId?: number) {
  const usable = offers.filter(({own, isMet}) => isMet && own.status === 'NOTUSE')
  if (isDeclined) return undefined
  const best = usable.toSorted((one, other) => other.worth - one.worth).at(0)
  return usable.find(({own}) => own.id === Number(chosenId)) ?? best
}

const isChosen = ({id}: GiftCard, {benefitParams = []}: TradeRenderRequest) =>
  benefitParams.some(({benefitId, benefitType}) => benefitType === 'SHOPPING_CARD' && Number(benefitId) === id)

/** Some goods cost points; with others, points take something off the price. */
function pointsFor(entries: CartEntry[], payable: Fen, balance: number, wants: boolean): Checkout['points'] {
  const needed = sumBy(entries, ({points}) => points)
  if (!entries.some(({goods}) => goods.shopSku.pointPrice?.type === 'POINT_TURN_CASH' && needed === 0)) {
    return {needed, worth: 0}
  }
  return {needed: 0, worth: 0, ...(wants && turnToCash(payable, balance))}
}

function turnToCash(payable: Fen, balance: number) {
  const yuan = Math.min(Math.floor(balance / POINTS_A_YUAN), Math.floor(payable / 100))
  return {needed: yuan * POINTS_A_YUAN, worth: yuan * 100}
}

/** Why it can't be ordered as it stands, and what the buyer can do about it. */
export interface Obstacle {
  reason: string
  operation: '0' | '1' | '3'
  /** What is left of each line, by the id that was asked for. */
  left?: Record<string, number>
}

export function obstacleOf(data: Data, user: User, request: TradeRenderRequest, checkout: Checkout, now: number) {
  const {parts, invalid, isPickUp, address, points} = checkout
  const cartLineIds = (request.renderTradeOrderLineReqVO ?? []).flatMap(({cartLineId}) => cartLineId ?? [])
  if (!cartLineIds.every((lineId) => user.cart.some(({id}) => id === lineId))) {
    return obstacle('0', '这些商品已经下单，或已从购物车移除')
  }
  const entries = parts.flatMap((part) => part.entries)
  const short = [...entries.filter(({isEnabled}) => !isEnabled), ...invalid]
  if (short.length || !entries.length) {
    const idOf = ({line}: CartEntry) => String(request.renderTradeOrderLineReqVO?.[line.id - 1].shopSkuId)
    const most = entries.map((entry) => [idOf(entry), Math.min(entry.quantity, entry.most)] as const)
    const left = Object.fromEntries(most.filter(([, quantity]) => quantity > 0))
    const name = short.at(0)?.goods.product.name ?? ''
    return Object.keys(left).length
      ? obstacle('3', `“${name}”库存不足，是否继续购买其余商品？`, left)
      : obstacle('0', `“${name}”已售罄或已下架，看看其他商品吧`)
  }
  if (points.needed > pointsOf(user)) return obstacle('0', `积分不足，您当前有${pointsOf(user)}积分`)
  const group = request.groupPurchasingId && byId(data.groups, request.groupPurchasingId)
  if (group && !isOpen(data, group, now)) return obstacle('0', '该团已满员或已结束，请重新开团')
  const far = parts.find(
    ({shop, entries: own}) => !isPickUp && own.some(isDelivered) && address && !delivers(shop, positionOf(address)),
  )
  if (far) return obstacle('1', `收货地址超出${far.shop.name}的配送范围，请更换地址`)
  return undefined
}

const obstacle = (operation: Obstacle['operation'], reason: string, left?: Record<string, number>): Obstacle => ({
  operation,
  reason,
  left,
})

/** Below its minimum a store sends nobody out: the goods can be fetched. What costs points has none. */
export const isBelowMinimum = ({shop, entries}: Part) =>
  isStore(shop) &&
  entries.some(isDelivered) &&
  !entries.some(({points}) => points) &&
  sumBy(entries, leftOf) < shop.minimumFee

/** The ways in which a whole checkout can reach the buyer. */
export function openWaysOf(data: Data, {parts, address}: Checkout) {
  const [first] = parts
  if (!first?.entries.some(isDelivered)) return ['SITE_SHIPPING']
  const canShip = parts.every((part) => !isBelowMinimum(part))
  const canFetch = parts.length === 1 && (first.shop.shipType.includes('SELF') || hasStoreFor(data, first, address))
  return [...(canShip ? ['SITE_SHIPPING'] : []), ...(canFetch ? ['SITE_PICK_UP'] : [])]
}

/** What a warehouse sends, a store nearby may have too. */
function hasStoreFor(data: Data, {shop, entries}: Part, address: Checkout['address']) {
  if (shop.shopType !== 'B2C') return false
  return Object.values(data.shops).some(
    (store) =>
      store.shopType === 'O2O' &&
      store.status === 'OPEN' &&
      delivers(store, positionOf(address)) &&
      entries.every(({goods}) => packIn(data, store, goods.sku.generalCode)),
  )
}
