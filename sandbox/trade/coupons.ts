import type {Coupon, CouponCampaign, OwnedCoupon} from '../records/coupons'
import type {User} from '../records/users'
import {fail, newId} from '../service'
import {DAY} from '../time'
import {statusOf} from './campaigns'

type Refusal = [code: string, message: string]

/** Why a coupon can't be received now. A guest is offered what a new user would get. */
export function refusalOf(
  coupon: Coupon,
  campaign: CouponCampaign,
  user: User | undefined,
  now: number,
): Refusal | undefined {
  const status = statusOf(campaign, now)
  const held = user?.coupons.filter(({couponId}) => couponId === coupon.id) ?? []
  if (!campaign.couponIds.includes(coupon.id)) return ['coupon.not.offered', '该活动没有这张优惠券']
  if (status === 'INIT') return ['coupon.campaign.not.started', '活动还没开始']
  if (status === 'ENDED') return ['coupon.campaign.ended', '活动已结束']
  if (held.length >= coupon.limitPerUser) return ['coupon.limit.reached', `每人限领${coupon.limitPerUser}张，您已领取`]
  if (coupon.stock <= 0) return ['coupon.stock.short', '优惠券已领完']
}

export function receiveCoupon(coupon: Coupon, campaign: CouponCampaign, user: User, now: number) {
  const refusal = refusalOf(coupon, campaign, user, now)
  if (refusal) fail(...refusal)
  coupon.stock--
  const endAt = now + coupon.validDays * DAY
  user.coupons.push({id: newId(), couponId: coupon.id, status: 'NOTUSE', startAt: now, endAt})
}

/** What a user has of a coupon's state: an unused one expires. */
export const statusOfOwned = ({status, endAt}: OwnedCoupon, now: number) =>
  status === 'NOTUSE' && now >= endAt ? 'INVALID' : status
