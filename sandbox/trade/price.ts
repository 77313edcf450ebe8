/*
 * Works out what goods cost in the chosen mall, by the piece and by the line. For each line, price
 * asks unitOf for the price of one piece, multiplies it by the quantity and rounds. The totals add
 * up these rounded lines, so they agree with what the lines show. The points mall has its own
 * price, and elsewhere unitOf gathers the prices open to this buyer and takes the lowest.
 */
import {minBy, sumBy} from 'es-toolkit'
import {percentOf, type Fen} from '../money'
import type {SingleCampaign} from '../records/campaigns'
import {fail, type Mall} from '../service'
import {isRunning} from './campaigns'
import {hasFixedPrice, type Goods} from './goods'

interface Line {
  goods: Goods
  /** Quantities have decimals for goods by weight. */
  quantity: number
}

export interface Choices {
  mall: Mall
  isPayingMember?: boolean
}

interface Unit {
  price: Fen
  points: number
  reason?: 'campaign' | 'member' | 'in-house' | 'points'
  campaign?: SingleCampaign
}

const IN_HOUSE_PERCENT = 80

/** All pages get their prices from here, so that they agree. */
export function price<Given extends Line>(lines: Given[], choices: Choices, now: number) {
  const priced = lines.map((line) => {
    const unit = unitOf(line.goods, choices, now)
    return {
      ...line,
      unit,
      amount: Math.round(unit.price * line.quantity),
      points: Math.ceil(unit.points * line.quantity),
    }
  })
  return {lines: priced, amount: sumBy(priced, ({amount}) => amount), points: sumBy(priced, ({points}) => points)}
}

/** Reductions can't be combined. */
function unitOf({product, shopSku, campaigns}: Goods, {mall, isPayingMember}: Choices, now: number): Unit {
  if (mall === 'points') {
    const {points, cash} = shopSku.pointPrice ?? fail('trade.point.unsupported', '该商品不支持积分兑换')
    return {price: cash, points, reason: 'points'}
  }

  const own = {price: shopSku.price, points: 0}
  // Leaving here keeps campaigns, members' prices and the staff price away from such goods.
  if (hasFixedPrice(product)) return own

  // The shop's own price comes first because minBy keeps the first of equals, so a reduction that
  // saves nothing gives no reason.
  const units: Unit[] = [own]
  for (const campaign of campaigns) {
    if (campaign.groupType !== 'SKU' || !isRunning(campaign, now)) continue
    // Staff can't buy in a group or before the sale begins, so their mall doesn't have these prices.
    if (mall === 'in-house' && (campaign.playType === 'GROUP_PURCHASING' || campaign.playType === 'PRESELL')) continue
    // Every reduction starts from the full price: 100_00 with a campaign at 85% costs staff 80_00,
    // not 68_00.
    units.push({...own, price: percentOf(own.price, campaign.percent), reason: 'campaign', campaign})
  }
  // A member price of 0 counts as none, or it would win as the lowest.
  if (isPayingMember && shopSku.memberPrice) units.push({...own, price: shopSku.memberPrice, reason: 'member'})
  if (mall === 'in-house') units.push({...own, price: percentOf(own.price, IN_HOUSE_PERCENT), reason: 'in-house'})
  return minBy(units, (unit) => unit.price) ?? own
}
