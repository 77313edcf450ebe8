/*
 * Builds the sample promotions and the open buying groups. Their times are counted from the `now`
 * that is passed in, so that running, past and future cases exist whenever the data is made.
 * Shared objects give the campaigns their period and group type, and a field written after such a
 * spread overrides it. The groups belong to campaign 805 and refer to it by id.
 */
import {range} from 'es-toolkit'
import {picture} from '../pictures'
import type {BuyingGroup, Campaign} from '../records/campaigns'
import {DAY, HOUR} from '../time'

/**
 * `flashSale` shifts by this same length, so each sale starts exactly when the one before it ends.
 */
const SESSION = 8 * HOUR

// oxfmt-ignore
export function campaigns(now: number): Campaign[] {
  // Rounds down to the full hour, so calls within the same hour give the same periods.
  const hour = now - (now % HOUR)
  const running = {startAt: hour - 3 * DAY, endAt: hour + 14 * DAY}
  const single = {...running, groupType: 'SKU'} as const
  const ofShop = {...running, groupType: 'SHOP'} as const

  /** Three sales fill the day. At any time one is over, one runs and one is still to come. */
  const flashSale = (turn: -1 | 0 | 1) => {
    // At 10:25, turn 0 runs from 9:00 to 17:00, turn -1 from 1:00 to 9:00, and turn 1 from 17:00
    // to 1:00. The running sale has at least six hours left when the data is made.
    const startAt = hour - HOUR + turn * SESSION
    const times = {startAt, endAt: startAt + SESSION, announcedFor: SESSION, isSoldBefore: true, isDaily: true}
    return {...single, ...times, playType: 'SECKILL'} as const
  }

  // Amounts are in fen, so 99_00 is ¥99. `percent` is the share of the price that remains: 85 goes
  // with the tag 2件8.5折. `range` leaves out its end, so `range(301, 309)` covers 301 to 308. Gift
  // ids are SKUs, so 15031 is the first pack of product 1503. Campaign 808 replaces only the start
  // of `running`, and so lasts from day 2 to day 14.
  return [
    {id: 801, name: '限时秒杀·家庭常备', ...flashSale(0), productIds: [1101, 1104, 407, 1202], percent: 60},
    {id: 802, name: '限时秒杀·日常护理', ...flashSale(1), productIds: [1102, 1105, 604, 1207], percent: 60},
    {id: 803, name: '限时秒杀·轻松生活', ...flashSale(-1), productIds: [1103, 1106, 1004, 1401], percent: 60},
    {id: 804, name: '换季直降', ...single, playType: 'STRAIGHT_DOWN', productIds: [502, 602, 705, 1201, 1404], percent: 85},
    {id: 805, name: '头茬枸杞两人团', ...single, playType: 'GROUP_PURCHASING', productIds: [601], percent: 70,
      groupSize: 2, isPasserbyGroup: true},
    {id: 806, name: '制氧机定金预售', ...single, playType: 'PRESELL', productIds: [706], percent: 90,
      preSellPayTypeDict: 'DEPOSIT_PAYMENT', deposit: 100_00, deliveryDay: 7,
      balancePeriod: {startAt: running.startAt, endAt: running.endAt + 3 * DAY}},
    {id: 807, name: '按摩枪新品预售', ...single, playType: 'PRESELL', productIds: [708], percent: 90,
      preSellPayTypeDict: 'FULL_PAYMENT', deliveryDay: 7},
    {id: 808, name: '洗鼻器新款预售', ...single, playType: 'PRESELL', productIds: [707], percent: 85,
      startAt: hour + 2 * DAY, announcedFor: 7 * DAY, preSellPayTypeDict: 'FULL_PAYMENT', deliveryDay: 10},

    {id: 811, name: '皮肤护理跨店满减', ...running, groupType: 'PLATFORM', playType: 'FULL_DEDUCTION', playTags: '满99减10',
      productIds: range(301, 309), displayKey: 'deduction', threshold: {fee: 99_00}, deduction: 10_00},
    {id: 812, name: '母婴护理多件折', ...ofShop, playType: 'FULL_OFF', playTags: '2件8.5折',
      productIds: range(901, 909), displayKey: 'percent.discount', threshold: {quantity: 2}, percent: 85},
    {id: 813, name: '买血糖仪送药盒', ...ofShop, playType: 'FULL_GIFT', playTags: '满149赠药盒',
      productIds: [702], displayKey: 'emit.free.gift', threshold: {fee: 149_00}, giftSkuIds: [15031, 15032, 15033], pieces: 1},
    {id: 814, name: '额温计加价换购', ...ofShop, playType: 'PROMOTION_EXCHANGE', playTags: '9.9元换购',
      productIds: [703], displayKey: 'emit.exchange', threshold: {fee: 89_00}, giftSkuIds: [1041, 11081], pieces: 2,
      exchangePrice: 9_90},
  ]
}

/** Strangers who wait for one more buyer. */
export const groups = (now: number): BuyingGroup[] =>
  (
    [
      ['林间小鹿', 0.4],
      ['阿禾', 5.2],
      ['晚风', 26.05],
    ] as const
  ).map(([name, hours], index) => {
    // One id serves the group, its only member and the avatar. Hours may be fractions: 0.4 leaves
    // the first group 24 minutes.
    const id = 851 + index
    return {id, campaignId: 805, expiredAt: now + hours * HOUR, members: [{id, name, avatar: picture.avatar(id)}]}
  })
