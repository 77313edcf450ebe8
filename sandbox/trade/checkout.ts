import {groupBy, sortBy, sumBy} from 'es-toolkit'
import type {CalculationRequest} from '@/api/trade/checkout'
import {ORDER_SOURCE} from '@/constants/order'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {SingleCampaign} from '../records/campaigns'
import type {OwnedCoupon} from '../records/coupons'
import type {Position, Shop} from '../records/shops'
import type {Contract} from '../records/trade'
import type {User} from '../records/users'
import type {Mall} from '../service'
import {linesOf} from './asked-lines'
import {hasDelivery, leftOf, reckon, spread, taxOf, type Cart, type CartEntry, type Deal} from './cart'
import {choose, offersOf, type CouponOffer} from './coupon-offers'
import {deductionsOf, type Deductions} from './deductions'
import {DEFAULT_POSITION, freightOf, isStore, positionOfAddress} from './delivery'
import {goodsOf, isGiftCard} from './goods'

export interface Part {
  shop: Shop
  /** Gifts and exchange purchases are included. */
  entries: CartEntry[]
  deals: Deal[]
  coupons: CouponOffer[]
  coupon?: CouponOffer
  tax: Fen
  freight: Fen
  /** The app shows this sum below the shop's goods. It is without the freight and the platform's reductions. */
  subtotal: Fen
  /** The goods cost too little for the store to deliver them, but can be picked up. */
  isBelowMinimum: boolean
  /** The price after all reductions. What gift cards, beans and the like will pay is still included. */
  total: Fen
}

export interface Checkout extends Deductions {
  isPickUp: boolean
  address: User['addresses'][0] | undefined
  position: Position
  parts: Part[]
  /** The campaigns and coupons of the platform. Those of a shop are in its part. */
  deals: Deal[]
  coupons: CouponOffer[]
  coupon?: CouponOffer
  invalid: CartEntry[]
  presale?: DepositPresale
}

type DepositPresale = Extract<SingleCampaign, {deposit: Fen}>

interface Circumstances {
  mall: Mall
  /** Set when the balance of a presale is paid. The ordered goods keep their price. */
  presale?: Contract
}

/** Every total that is shown, charged or ordered comes from here. */
export function checkoutOf(
  data: Data,
  user: User,
  request: CalculationRequest,
  {mall, presale: contract}: Circumstances,
  now: number,
): Checkout {
  const address = addressOf(user, request)
  const position = address ? positionOfAddress(address) : DEFAULT_POSITION
  const isPickUp = request.fulfillmentType === 'SITE_PICK_UP'
  const cart = contract ? cartOfOrder(data, contract) : cartOfRequest(data, user, request, {mall, position}, now)
  const entries = [...cart.entries, ...cart.deals.flatMap(({rewards}) => rewards)]
  const presale = entries.map(({campaign}) => campaign).find((one): one is DepositPresale => !!one && 'deposit' in one)
  const isDeposit = !!presale && !contract

  const hasCoupons = mall !== 'points' && !isDeposit
  const taken = new Set<OwnedCoupon>()
  const parts = Object.values(groupBy(entries, ({goods}) => `shop ${goods.shop.id}`)).map((own): Part => {
    const {shop} = own[0].goods
    const choice = request.chosenShopCouponList?.find((one) => one.shop?.id === shop.id)
    const coupons = hasCoupons ? offersOf(data, user, own, request, now, shop).filter((one) => !taken.has(one.own)) : []
    const coupon = choose(coupons, choice?.noUseShopCoupon, choice?.chosenBenefit?.couponId)
    if (coupon) {
      taken.add(coupon.own) // A coupon can be used only once, even if it fits several shops.
      spread(coupon.worth, coupon.eligible, 'SHOP_COUPON')
    }
    return {
      shop,
      entries: own,
      deals: cart.deals.filter(({shopId}) => shopId === shop.id),
      coupons,
      coupon,
      tax: 0,
      freight: 0,
      subtotal: 0,
      isBelowMinimum: false,
      total: 0,
    }
  })
  const coupons = hasCoupons ? offersOf(data, user, entries, request, now) : []
  const coupon = choose(coupons, request.noUsePlatformCoupon, request.chosenPlatformCoupon?.couponId)
  if (coupon) spread(coupon.worth, coupon.eligible, 'PLATFORM_COUPON')

  for (const part of parts) {
    const {shop, entries: own} = part
    const price = sumBy(own, leftOf)
    const isSent = hasDelivery(own)
    part.tax = sumBy(own, taxOf)
    part.subtotal = price + part.tax + sumBy(own, ({reductions}) => reductions.PLATFORM + reductions.PLATFORM_COUPON)
    part.freight = isPickUp || !isSent ? 0 : freightOf(shop, part.subtotal - cardsIn(own))
    part.isBelowMinimum = mall !== 'points' && isStore(shop) && isSent && part.subtotal < shop.minimumFee
    part.total = price + part.tax + part.freight
  }

  const total = sumBy(parts, (part) => part.total)
  const payable = isDeposit
    ? sumBy(entries, ({quantity}) => presale.deposit * quantity)
    : total - (contract?.dues[0].amount ?? 0)
  return {
    isPickUp,
    address,
    position,
    parts,
    deals: cart.deals.filter(({shopId}) => !shopId),
    coupons,
    coupon,
    invalid: cart.invalid,
    presale,
    ...deductionsOf(data, user, request, {entries, payable, isDeposit, isPointsMall: mall === 'points'}, now),
  }
}

function cartOfRequest(
  data: Data,
  user: User,
  request: CalculationRequest,
  {mall, position}: {mall: Mall; position: Position},
  now: number,
) {
  const lines = linesOf(data, request, position).map(({line, goods}) => {
    const campaigns = goods.campaigns.filter(({playType}) => applies(playType, request, mall))
    return {line, goods: {...goods, campaigns}}
  })
  return reckon(lines, {mall, isPayingMember: user.member.isPaid, reaches: () => true}, now)
}

/** Prices may have changed since the deposit, and the goods or the store may be gone. */
const cartOfOrder = (data: Data, {orderIds}: Contract): Cart => ({
  entries: orderIds
    .flatMap((id) => data.orders[id].lines)
    .map(({shopSkuId, quantity, unitPrice, amount, points, reductions, campaignId = 0}, index) => ({
      line: {id: index + 1, shopSkuId, skuQty: quantity},
      goods: goodsOf(data, shopSkuId),
      quantity,
      unitPrice,
      amount,
      points,
      reductions: {...reductions, SHOP_COUPON: 0, PLATFORM_COUPON: 0}, // The buyer chooses the coupons only now.
      campaign: data.campaigns[campaignId] as SingleCampaign | undefined,
      maxQuantity: quantity,
      isEnabled: true,
      isSelected: true,
    })),
  invalid: [],
  deals: [],
})

/** The price of the gift cards among the lines. They don't count towards free delivery. */
const cardsIn = (entries: CartEntry[]) => sumBy(entries, ({goods, amount}) => (isGiftCard(goods.product) ? amount : 0))

function applies(playType: string, request: CalculationRequest, mall: Mall) {
  if (mall === 'points') return false
  if (playType === 'GROUP_PURCHASING') return !!request.isGroupPurchasing
  return playType !== 'PRESELL' || !!request.preSellPayTypeDict
}

/** An item's page names the place to which it sends the goods. So they go to an address of that region or city. */
function addressOf({addresses}: User, {selectedAddress, orderSource}: CalculationRequest) {
  const own = sortBy(addresses, [({isDefault}) => !isDefault])
  const isFromItem = orderSource === ORDER_SOURCE.pdp || orderSource === ORDER_SOURCE.live
  const [, city, region] = (isFromItem && selectedAddress?.districtList) || []
  const findIn = (place?: {id?: number | string}) =>
    place && own.find(({districtList}) => districtList?.some(({id}) => Number(id) === Number(place.id)))
  return own.find(({id}) => id === Number(selectedAddress?.id)) ?? findIn(region) ?? findIn(city) ?? own.at(0)
}
