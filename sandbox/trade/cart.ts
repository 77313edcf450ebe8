import {groupBy, partition, round, sum, sumBy} from 'es-toolkit'
import {percentOf, shareOut, type Fen} from '../money'
import type {Data} from '../records'
import type {Campaign, SingleCampaign, ThresholdCampaign} from '../records/campaigns'
import type {Position, Shop} from '../records/shops'
import type {CartLine, User} from '../records/users'
import type {Mall} from '../service'
import {isRunning} from './campaigns'
import {delivers} from './delivery'
import {goodsOf, isDelivered, isOnSale, type Goods} from './goods'
import {price} from './price'

type Level = ThresholdCampaign['groupType']

/** Reductions that several lines share. The checkout adds those of coupons. */
type Reductions = Record<Level | 'SHOP_COUPON' | 'PLATFORM_COUPON', Fen>

export interface CartEntry {
  line: CartLine
  goods: Goods
  quantity: number
  unitPrice: Fen
  /** The price of all pieces, before the reductions that several lines share. */
  amount: Fen
  /** The price of all pieces in the points mall, in points. */
  points: number
  reductions: Reductions
  campaign?: SingleCampaign
  isForMembers?: boolean
  maxQuantity: number
  /** A line that can't be bought, or not in this quantity, can't be ticked. */
  isEnabled: boolean
  isSelected: boolean
  invalidType?: 'SOLD_OUT' | 'OFF_SHELF' | 'OUT_OF_RANGE' | 'CAMPAIGN_NOT_SATISFIED'
}

/** The lines that count together for a campaign, in one shop or in all of them. */
export interface Deal {
  campaign: ThresholdCampaign
  shopId?: number
  entries: CartEntry[]
  /** The gifts or exchange purchases that the buyer has taken from this campaign. */
  rewards: CartEntry[]
  /** Only ticked lines count here. */
  amount: Fen
  quantity: number
  isMet: boolean
}

export interface Cart {
  /**
   * The newest first. Gifts and exchange purchases are in `deals`, or in `invalid` if the buyer can't have them any
   * more.
   */
  entries: CartEntry[]
  invalid: CartEntry[]
  deals: Deal[]
}

interface Choices {
  mall: Mall
  position: Position
  shopId?: number
}

interface Circumstances {
  mall: Mall
  isPayingMember?: boolean
  reaches: (shop: Shop) => boolean
}

export function cartOf(data: Data, user: User, {mall, position, shopId}: Choices, now: number): Cart {
  const lines = user.cart
    .map((line) => ({line, goods: soldInCarts(goodsOf(data, line.shopSkuId))}))
    .filter(({goods}) => !shopId || goods.shop.id === shopId)
    .reverse()
  const circumstances: Circumstances = {
    // The points mall has no cart, so goods in a cart have their ordinary price there.
    mall: mall === 'points' ? 'public' : mall,
    isPayingMember: user.member.isPaid,
    reaches: (shop) => delivers(shop, position),
  }
  return reckon(lines, circumstances, now)
}

/** Another phone may have added pieces to an ordered line. These stay in the cart. */
export function takeOutOfCart(user: User, isOrdered: (line: CartLine) => boolean, quantity: number) {
  user.cart = user.cart
    .map((line) => (isOrdered(line) ? {...line, skuQty: round(line.skuQty - quantity, 3)} : line))
    .filter(({skuQty}) => skuQty > 0)
}

/** Each line gets its own price first. Then the shops' campaigns lower it, and the platform's last. */
export function reckon(
  lines: {line: CartLine; goods: Goods}[],
  {reaches, ...choices}: Circumstances,
  now: number,
): Cart {
  const counted = lines.map((one) => ({...one, quantity: one.line.skuQty}))
  const [bought, taken] = partition(counted, ({line}) => line.rewardOf === undefined)
  const priced = price(bought, choices, now).lines.map(({unit, ...line}) =>
    entryOf({...line, unitPrice: unit.price, campaign: unit.campaign, isForMembers: unit.reason === 'member'}, reaches),
  )
  const [entries, invalid] = partition(priced, ({invalidType}) => !invalidType)
  const deals = [...dealsOf(entries, 'SHOP', now), ...dealsOf(entries, 'PLATFORM', now)]

  for (const line of taken) {
    const deal = deals.find(({campaign, shopId: id}) => campaign.id === line.line.rewardOf && id === line.goods.shop.id)
    const unitPrice = deal?.campaign.playType === 'PROMOTION_EXCHANGE' ? deal.campaign.exchangePrice : 0
    const reward = entryOf({...line, unitPrice, amount: unitPrice * line.quantity, points: 0}, reaches)
    if (deal?.isMet && offers(deal, reward) && !reward.invalidType) deal.rewards.push(reward)
    else invalid.push({...reward, invalidType: reward.invalidType ?? 'CAMPAIGN_NOT_SATISFIED'})
  }
  return {entries, invalid, deals}
}

/** The app asks for a reward by its campaign. Others than the campaign's own, and too many of them, aren't given. */
const offers = (deal: Deal, {goods, quantity}: CartEntry) =>
  'giftSkuIds' in deal.campaign && deal.campaign.giftSkuIds.includes(goods.sku.id) && quantity <= piecesLeft(deal)

/** The prices of group purchases and presales apply on the item's page, but not in the cart. */
const soldInCarts = (goods: Goods): Goods => ({
  ...goods,
  campaigns: goods.campaigns.filter(({playType}) => playType !== 'GROUP_PURCHASING' && playType !== 'PRESELL'),
})

type Priced = Omit<CartEntry, 'reductions' | 'maxQuantity' | 'isEnabled' | 'isSelected' | 'invalidType'>

function entryOf(priced: Priced, reaches: Circumstances['reaches']): CartEntry {
  const {line, goods, quantity} = priced
  const invalidType = whyInvalid(goods, reaches)
  const maxQuantity = Math.min(goods.shopItem.maxLimitQty ?? Infinity, goods.shopSku.stock)
  const isEnabled = !invalidType && quantity <= maxQuantity
  // The buyer can't tick a gift or an exchange purchase. It goes with the goods that have earned it.
  const isSelected = isEnabled && (line.rewardOf !== undefined || line.isSelected !== false)
  const reductions = {SHOP: 0, PLATFORM: 0, SHOP_COUPON: 0, PLATFORM_COUPON: 0}
  return {...priced, reductions, maxQuantity, isEnabled, isSelected, invalidType}
}

function whyInvalid(goods: Goods, reaches: Circumstances['reaches']): CartEntry['invalidType'] {
  if (!isOnSale(goods)) return 'OFF_SHELF'
  if (goods.shopSku.stock <= 0) return 'SOLD_OUT'
  return isDelivered(goods.product) && !reaches(goods.shop) ? 'OUT_OF_RANGE' : undefined
}

export const thresholdCampaignsOf = ({goods}: Pick<CartEntry, 'goods'>, now: number) =>
  goods.campaigns.filter(
    (campaign): campaign is ThresholdCampaign => campaign.groupType !== 'SKU' && isRunning(campaign, now),
  )

function chosenOf(entry: CartEntry, level: Level, now: number) {
  const {shopCampaignId, platformCampaignId} = entry.line
  const chosenId = level === 'SHOP' ? shopCampaignId : platformCampaignId
  const options = thresholdCampaignsOf(entry, now).filter(({groupType}) => groupType === level)
  return chosenId === null ? undefined : (options.find(({id}) => id === chosenId) ?? options.at(0))
}

export const leftOf = ({amount, reductions}: Pick<CartEntry, 'amount' | 'reductions'>) =>
  amount - sum(Object.values(reductions))

function dealsOf(all: CartEntry[], level: Level, now: number): Deal[] {
  const joined = all.flatMap((entry) => {
    const campaign = chosenOf(entry, level, now)
    return campaign ? {entry, campaign, shopId: level === 'SHOP' ? entry.goods.shop.id : undefined} : []
  })
  return Object.values(groupBy(joined, ({campaign, shopId}) => `${campaign.id} in ${shopId}`)).map((group) => {
    const [{campaign, shopId}] = group
    const entries = group.map(({entry}) => entry)
    const ticked = entries.filter(({isSelected}) => isSelected)
    const amount = sumBy(ticked, leftOf)
    const quantity = sumBy(ticked, (entry) => entry.quantity)
    const isMet = isReached(campaign, amount, quantity)
    if (isMet && amount) spread(reductionOf(campaign, amount), ticked, level)
    return {campaign, shopId, entries, rewards: [], amount, quantity, isMet}
  })
}

export const isReached = ({threshold}: ThresholdCampaign, amount: Fen, quantity: number) =>
  'fee' in threshold ? amount >= threshold.fee : quantity >= threshold.quantity

function reductionOf(campaign: ThresholdCampaign, amount: Fen) {
  if (campaign.playType === 'FULL_DEDUCTION') return Math.min(campaign.deduction, amount)
  return campaign.playType === 'FULL_OFF' ? amount - percentOf(amount, campaign.percent) : 0
}

export function spread(reduction: Fen, entries: CartEntry[], kind: keyof Reductions) {
  const shares = shareOut(reduction, entries.map(leftOf))
  for (const [index, entry] of entries.entries()) entry.reductions[kind] = shares[index]
}

const TAX_PERCENT = 9.1

export const taxOn = (amount: Fen, {product}: Goods) =>
  product.taxRateBearer === 'BUYER' ? percentOf(amount, TAX_PERCENT) : 0

export const taxOf = (entry: CartEntry) => taxOn(leftOf(entry), entry.goods)

export const hasDelivery = (entries: CartEntry[]) => entries.some(({goods}) => isDelivered(goods.product))

export const hasPresale = (entries: CartEntry[]) => entries.some(({campaign}) => campaign?.playType === 'PRESELL')

export const piecesOf = ({goods, quantity}: Pick<CartEntry, 'goods' | 'quantity'>) =>
  goods.product.businessType === 'WEIGH' ? 1 : quantity

export const typeOf = ({line, unitPrice}: CartEntry) =>
  line.rewardOf === undefined ? 'NORMAL' : unitPrice ? 'EXCHANGE' : 'GIFT'

export function totalOf({entries, deals}: Cart) {
  const ticked = [...entries.filter(({isSelected}) => isSelected), ...deals.flatMap(({rewards}) => rewards)]
  return {
    goods: sumBy(ticked, ({amount}) => amount),
    reductions: {
      SHOP: sumBy(ticked, ({reductions}) => reductions.SHOP),
      PLATFORM: sumBy(ticked, ({reductions}) => reductions.PLATFORM),
    },
    amount: sumBy(ticked, leftOf),
    tax: sumBy(ticked, taxOf),
    pieces: sumBy(ticked, piecesOf),
    isIncomplete: deals.some((deal) => deal.isMet && piecesLeft(deal) > 0),
  }
}

export function rewardsOf(data: Data, campaign: Campaign, shopId: number) {
  const skuIds = 'giftSkuIds' in campaign ? campaign.giftSkuIds : []
  return Object.values(data.shopSkus)
    .filter(({skuId, shopItemId}) => skuIds.includes(skuId) && data.shopItems[shopItemId].shopId === shopId)
    .map(({id}) => goodsOf(data, id))
}

export const piecesLeft = ({campaign, rewards}: Deal) =>
  'pieces' in campaign ? campaign.pieces - sumBy(rewards, ({quantity}) => quantity) : 0
