/*
 * Lists the promotions of a pack and the gifts that a purchase earns. A promotion can be a
 * campaign on the pack itself, the member price or a threshold campaign, and the three are brought
 * into one form. Whether a campaign shows depends on the `now` passed in. Details go out as a JSON
 * string in `playConfig`.
 */
import type {GiftStock, HitPromotion} from '@/api/item/product'
import {toYuan, type Fen} from '../money'
import type {Data} from '../records'
import type {SingleCampaign, ThresholdCampaign} from '../records/campaigns'
import {DAY} from '../time'
import {isRunning} from '../trade/campaigns'
import {isReached, thresholdCampaignsOf, rewardsOf} from '../trade/cart'
import type {Goods} from '../trade/goods'
import {price} from '../trade/price'
import {balanceTimes} from './presale'

/**
 * A running campaign comes before an announced one. Without `announcedFor` a campaign shows from
 * its start; with two hours, one that starts at 10:00 shows from 8:00. The result is undefined if
 * neither kind is found.
 */
export function singleCampaignOf({campaigns}: Goods, now: number) {
  const open = campaigns.flatMap((campaign) => (campaign.groupType === 'SKU' && now < campaign.endAt ? campaign : []))
  return (
    open.find((campaign) => isRunning(campaign, now)) ??
    open.find(({startAt, announcedFor = 0}) => now >= startAt - announcedFor)
  )
}

export function promotionsOf(goods: Goods, isPayingMember: boolean | undefined, now: number): HitPromotion[] {
  const single = singleCampaignOf(goods, now)
  // The member benefit is listed when the member price is the one that decides what this buyer
  // pays.
  const {unit} = price([{goods, quantity: 1}], {mall: 'public', isPayingMember}, now).lines[0]
  return [
    ...(single ? [singlePromotion(single, goods, now)] : []),
    ...(unit.reason === 'member' ? [memberBenefit(toYuan(unit.price), now)] : []),
    ...thresholdCampaignsOf({goods}, now).map(thresholdPromotion),
  ]
}

const TAGS = {SECKILL: '秒杀', STRAIGHT_DOWN: '直降', GROUP_PURCHASING: '拼团', PRESELL: '预售'}

function singlePromotion(campaign: SingleCampaign, goods: Goods, now: number): HitPromotion {
  const {id, name, playType, startAt, endAt, announcedFor, isSoldBefore} = campaign
  // An announced campaign is priced as of its start. At 9:00, a campaign that begins at 10:00
  // would otherwise show the price without it.
  const {unit} = price([{goods, quantity: 1}], {mall: 'public'}, Math.max(now, startAt)).lines[0]
  // `JSON.stringify` drops undefined values, so unset announcement fields don't appear in
  // `playConfig`. Deposit and balance times are added just for presales that have a deposit.
  return {
    id,
    playType,
    name,
    playTags: TAGS[playType],
    playDescription: name,
    playStartTime: startAt,
    playEndTime: endAt,
    payAmount: toYuan(unit.price),
    playConfig: JSON.stringify({
      benefitId: id * 10,
      group: 'SHOP',
      preHeatingStartTime: announcedFor && startAt - announcedFor,
      limitPreHeat: isSoldBefore,
      ...(playType === 'GROUP_PURCHASING' && {isPasserbyGroup: campaign.isPasserbyGroup}),
      ...(playType === 'PRESELL' && {
        preSellPayTypeDict: campaign.preSellPayTypeDict,
        deliveryTimeTypeDict: 'RELATIVE_TIME',
        deliveryDay: campaign.deliveryDay,
        ...('deposit' in campaign && {
          preSellProductList: [{skuId: goods.sku.id, preSellDeposit: {value: toYuan(campaign.deposit)}}],
          ...balanceTimes(campaign),
        }),
      }),
    }),
  }
}

/**
 * The member price has no period of its own, so the range is laid around `now` and the benefit
 * counts as running at the time of the answer.
 */
const memberBenefit = (payAmount: number, now: number): HitPromotion => ({
  id: 899,
  playType: 'MEMBERBENEFITS',
  name: '会员价',
  playDescription: '付费会员专享价',
  payAmount,
  playStartTime: now - 30 * DAY,
  playEndTime: now + 30 * DAY,
})

const thresholdPromotion = (campaign: ThresholdCampaign): HitPromotion => ({
  id: campaign.id,
  playType: campaign.playType,
  name: campaign.name,
  playTags: campaign.playTags,
  playDescription: campaign.name,
  playStartTime: campaign.startAt,
  playEndTime: campaign.endAt,
  playConfig: JSON.stringify({group: campaign.groupType}),
})

/**
 * What the buyer is about to pay for how many pieces; a threshold can be measured by either.
 */
interface Purchase {
  amount: Fen
  quantity: number
}

export function giftsOf(data: Data, goods: Goods, {amount, quantity}: Purchase, now: number) {
  const gifts = thresholdCampaignsOf({goods}, now).flatMap((campaign): GiftStock[] => {
    if (campaign.playType !== 'FULL_GIFT' || !isReached(campaign, amount, quantity)) return []
    const offered = rewardsOf(data, campaign, goods.shop.id).map(({shopSku}) => shopSku)
    // The first gift with enough stock is taken. If none has enough, the first one offered is sent
    // as far as it lasts. For 2 pieces, stocks of 1 and 5 give two of the second; stocks of 1 and
    // 0 give one of the first.
    const gift = offered.find(({stock}) => stock >= campaign.pieces) ?? offered.at(0)
    return gift
      ? [{shopSkuId: gift.id, promotionId: campaign.id, sendNumber: Math.min(gift.stock, campaign.pieces)}]
      : []
  })
  // Both lists come from the same gifts and are linked by the campaign's id.
  return {
    giftShopSkuStockSouringTOList: gifts,
    usablePromotions: gifts.map(({promotionId}) => ({
      id: promotionId,
      discount: {discountContents: [{discount: {gift: {giftSendModeDict: 'ALL'}}}]},
    })),
  }
}
