/*
 * Describes coupons for the app, both those on offer and those a user already owns. An owned
 * coupon is the general description with its own id, status and dates laid over it. The list for
 * the cart joins the two kinds for one shop or for the platform.
 */
import type {BenefitCampaignLink, MemberCoupon} from '@/api/coupon'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Coupon, CouponCampaign, OwnedCoupon} from '../records/coupons'
import type {User} from '../records/users'
import {refusalOf, statusOfOwned} from '../trade/coupons'
import {goodsOf} from '../trade/goods'

export const couponEntry = (data: Data, coupon: Coupon): MemberCoupon => ({
  id: coupon.id,
  coupon: {
    id: coupon.id,
    couponId: coupon.id,
    couponName: coupon.name,
    couponTypeDict: coupon.benefit.type,
    notes: coupon.notes,
    durationTypeDict: 'FIXDAY',
    validDays: coupon.validDays,
    intervalDays: 0,
  },
  discount: {
    discountGroupDict: coupon.group,
    discountContentTypeDict: coupon.benefit.type === 'ITEM' ? 'ITEM' : undefined,
    discountContents: [{discount: {fee: {value: {value: valueOf(coupon)}}}, useCondition: conditionOf(coupon)}],
  },
  couponContent: contentOf(data, coupon),
})

/**
 * The spread comes first so that the fields after it win. Fixed dates replace the number of valid
 * days, and the duration type is cleared to match.
 */
export function ownCouponEntry(data: Data, own: OwnedCoupon, now: number): MemberCoupon {
  const entry = couponEntry(data, data.coupons[own.couponId])
  return {
    ...entry,
    id: own.id,
    coupon: {
      ...entry.coupon,
      couponContent: entry.couponContent,
      couponStatus: statusOfOwned(own, now),
      durationTypeDict: null,
      startTime: own.startAt,
      endTime: own.endAt,
      unavailableReason: own.status === 'FREEZE' ? '待付款订单正在使用' : undefined,
    },
  }
}

export function cartCoupons(data: Data, user: User, now: number, shopId?: number): MemberCoupon[] {
  // Without a shop id only platform coupons fit. With one, the coupon must name that shop; a shop
  // coupon without a list of shops fits nowhere.
  const fits = ({group, shopIds}: Coupon) =>
    shopId ? group === 'SHOP' && shopIds?.includes(shopId) : group === 'PLATFORM'
  const own = user.coupons.filter((one) => fits(data.coupons[one.couponId]) && statusOfOwned(one, now) === 'NOTUSE')
  // Coupons that are given by link or refused to this user are left out. A coupon in two campaigns
  // is listed for each, since the campaign id differs.
  const offers = Object.values(data.couponCampaigns).flatMap((campaign) =>
    campaign.couponIds
      .map((id) => data.coupons[id])
      .filter((coupon) => !campaign.isByLink && fits(coupon) && !refusalOf(coupon, campaign, user, now))
      .map((coupon) => ({...couponEntry(data, coupon), promotionCampaignID: campaign.id, endTime: campaign.endAt})),
  )
  return [...offers, ...own.map((one) => ownCouponEntry(data, one, now))]
}

export const benefitLink = (coupon: Coupon, {id}: CouponCampaign): BenefitCampaignLink => ({
  id: coupon.id,
  benefit: {id: coupon.id, name: coupon.name, description: coupon.notes, couponCondition: conditionOf(coupon)},
  campaign: {id},
})

/**
 * A percent of 85 becomes 8.5, the Chinese way to write a discount. A coupon for an item has no
 * value in money and gives 0.
 */
function valueOf({benefit}: Coupon) {
  if (benefit.type === 'CASH') return toYuan(benefit.amount)
  return benefit.type === 'DISCOUNT' ? benefit.percent / 10 : 0
}

/**
 * The condition is a JSON text with the amount as a string inside it. Without a threshold it is
 * null.
 */
const conditionOf = ({threshold}: Coupon) =>
  threshold ? JSON.stringify({operator: 'AND', conditions: [{left: 'AMOUNT', right: String(toYuan(threshold))}]}) : null

/**
 * A coupon for an item is described by the product's name, the others by their threshold.
 */
function contentOf(data: Data, {benefit, threshold}: Coupon) {
  if (benefit.type === 'ITEM') return goodsOf(data, benefit.shopSkuId).product.name
  return threshold ? `满${toYuan(threshold)}元可用` : '无门槛'
}
