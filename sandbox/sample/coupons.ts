/*
 * Defines the sample coupons, those that a shopper already holds, and the campaigns that hand
 * coupons out. The lists are linked by coupon id, so a coupon can't be removed without checking
 * the other two. Coupons 8201 to 8203 are out of stock and in no campaign, but the shopper's
 * records still point to them. An owned coupon has its own period beside its status: 8902 is
 * NOTUSE, yet it ended five days ago.
 */
import type {Coupon, CouponCampaign, OwnedCoupon} from '../records/coupons'
import {DAY, HOUR} from '../time'

/**
 * Spread first into each coupon, so that later fields win: 8231 is valid for 15 days instead of 7.
 * The periods in `shopperCoupons` repeat these lengths by hand. For 8231 that is from 3 days ago
 * to 12 days ahead, so a change here needs one there.
 */
const usual = {validDays: 7, stock: 2000, limitPerUser: 1}

// oxfmt-ignore
export const coupons = (): Coupon[] => [
  {...usual, id: 8211, name: '自营药房满59减5', group: 'SHOP', shopIds: [301, 302, 303], threshold: 59_00,
    benefit: {type: 'CASH', amount: 5_00}, notes: '限松果湾自营店铺使用，每单限用一张，处方药和礼品卡除外。'},
  {...usual, id: 8221, name: '全场满99减10', group: 'PLATFORM', threshold: 99_00,
    benefit: {type: 'CASH', amount: 10_00}, notes: '全场通用，可与店铺券同时使用，处方药和礼品卡除外。'},
  {...usual, id: 8231, name: '全场满199享9折', group: 'PLATFORM', threshold: 199_00, validDays: 15,
    benefit: {type: 'DISCOUNT', percent: 90}, notes: '全场通用，可与店铺券同时使用，处方药和礼品卡除外。'},
  {...usual, id: 8241, name: '医用纱布块兑换券', group: 'SKU', shopIds: [303], threshold: 0, validDays: 30, stock: 200,
    benefit: {type: 'ITEM', shopSkuId: 311061}, notes: '可在松果湾健康旗舰店兑换医用纱布块一份。'},
  {...usual, id: 8251, name: '健康讲座听众券 满39减6', group: 'PLATFORM', threshold: 39_00,
    benefit: {type: 'CASH', amount: 6_00}, notes: '感谢参加社区健康讲座。满39元减6元，领取后7天内有效，处方药和礼品卡除外。'},
  {...usual, id: 8252, name: '慢病关怀券 满149减18', group: 'PLATFORM', threshold: 149_00, validDays: 30,
    benefit: {type: 'CASH', amount: 18_00}, notes: '血压计、血糖仪等家用器械均可使用。满149元减18元，领取后30天内有效。'},
  {...usual, id: 8261, name: '好友分享券 满79减12', group: 'PLATFORM', threshold: 79_00, validDays: 30, code: 'SONGGUO88',
    benefit: {type: 'CASH', amount: 12_00}, notes: '凭兑换码领取，每人一张，处方药和礼品卡除外。'},
  // These can't be received any more.
  {...usual, id: 8201, name: '会员日满129减15', group: 'PLATFORM', threshold: 129_00, stock: 0,
    benefit: {type: 'CASH', amount: 15_00}, notes: '限会员日当周使用，处方药和礼品卡除外。'},
  {...usual, id: 8202, name: '秋冬护理满159减20', group: 'SHOP', shopIds: [303], threshold: 159_00, stock: 0,
    benefit: {type: 'CASH', amount: 20_00}, notes: '限松果湾健康旗舰店使用。'},
  {...usual, id: 8203, name: '新人满39减4', group: 'PLATFORM', threshold: 39_00, stock: 0,
    benefit: {type: 'CASH', amount: 4_00}, notes: '限首次下单使用。'},
]

/** 小满 has two coupons that she can use, and one in each other state. */
export const shopperCoupons = (now: number): OwnedCoupon[] => [
  {id: 8901, couponId: 8201, status: 'USE', startAt: now - 40 * DAY, endAt: now - 33 * DAY},
  {id: 8902, couponId: 8202, status: 'NOTUSE', startAt: now - 12 * DAY, endAt: now - 5 * DAY},
  {id: 8903, couponId: 8203, status: 'FREEZE', startAt: now - 2 * DAY, endAt: now + 5 * DAY},
  {id: 8904, couponId: 8241, status: 'NOTUSE', startAt: now - 6 * DAY, endAt: now + 24 * DAY},
  {id: 8905, couponId: 8231, status: 'NOTUSE', startAt: now - 3 * DAY, endAt: now + 12 * DAY},
]

/**
 * Coupon 8261 is in none of these campaigns and has a `code` instead. Campaign 825 is the only one
 * marked `isByLink`, and the only one with two coupons.
 */
export function couponCampaigns(now: number): CouponCampaign[] {
  const hour = now - (now % HOUR)
  // The start lies three days back, so all the campaigns are already running at `now`.
  const running = {startAt: hour - 3 * DAY, endAt: hour + 30 * DAY}
  return [
    {id: 821, name: '自营药房领券', ...running, couponIds: [8211]},
    {id: 822, name: '换季全场券', ...running, couponIds: [8221]},
    {id: 823, name: '囤货折扣券', ...running, couponIds: [8231]},
    {id: 824, name: '家庭药箱好礼', ...running, couponIds: [8241]},
    {id: 825, name: '社区健康讲座', ...running, couponIds: [8251, 8252], isByLink: true},
  ]
}
