import type {Coupon, CouponCampaign} from '../records/coupons'
import {DAY, HOUR} from '../time'

const usual = {validDays: 7, stock: 2000, limitPerUser: 1}

// oxfmt-ignore
export const coupons = (): Coupon[] => [
  {...usual, id: 8211, name: '自营药房满59减5', group: 'SHOP', shopIds: [301, 302, 303], threshold: 59_00,
    benefit: {type: 'CASH', amount: 5_00}, notes: '限松果湾自营店铺使用，每单限用一张，处方药除外。'},
  {...usual, id: 8221, name: '全场满99减10', group: 'PLATFORM', threshold: 99_00,
    benefit: {type: 'CASH', amount: 10_00}, notes: '全场通用，可与店铺券同时使用，处方药除外。'},
  {...usual, id: 8231, name: '全场满199享9折', group: 'PLATFORM', threshold: 199_00, validDays: 15,
    benefit: {type: 'DISCOUNT', percent: 90}, notes: '全场通用，可与店铺券同时使用，处方药除外。'},
  {...usual, id: 8241, name: '医用纱布块兑换券', group: 'SKU', shopIds: [303], threshold: 0, validDays: 30, stock: 200,
    benefit: {type: 'ITEM', shopSkuId: 311061}, notes: '可在松果湾健康旗舰店兑换医用纱布块一份。'},
]

export function couponCampaigns(now: number): CouponCampaign[] {
  const hour = now - (now % HOUR)
  const running = {startAt: hour - 3 * DAY, endAt: hour + 30 * DAY}
  return [
    {id: 821, name: '自营药房领券', ...running, couponIds: [8211]},
    {id: 822, name: '换季全场券', ...running, couponIds: [8221]},
    {id: 823, name: '囤货折扣券', ...running, couponIds: [8231]},
    {id: 824, name: '家庭药箱好礼', ...running, couponIds: [8241]},
  ]
}
