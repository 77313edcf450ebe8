/*
 * Hands coupons to users and works out the state of those they hold. Claiming from a campaign
 * checks the campaign first and then limit and stock, while redeeming a code checks only the
 * latter two. Both paths end in the same grant, which changes the coupon's stock and the user's
 * list together.
 */
import type {Coupon, CouponCampaign, OwnedCoupon} from '../records/coupons'
import type {User} from '../records/users'
import {fail, newId} from '../service'
import {DAY} from '../time'
import {statusOf} from './campaigns'
import {hasFixedPrice, type Goods} from './goods'

type Refusal = [code: string, message: string]

/**
 * The first failed check decides the message, and undefined means the coupon can be claimed.
 * Without a user, the limit is compared with zero held coupons.
 */
export function refusalOf(
  coupon: Coupon,
  campaign: CouponCampaign,
  user: User | undefined,
  now: number,
): Refusal | undefined {
  const status = statusOf(campaign, now)
  if (!campaign.couponIds.includes(coupon.id)) return ['coupon.not.offered', '该活动没有这张优惠券']
  if (status === 'INIT') return ['coupon.campaign.not.started', '活动还没开始']
  if (status === 'ENDED') return ['coupon.campaign.ended', '活动已结束']
  return shortageOf(coupon, user)
}

function shortageOf({id, stock, limitPerUser}: Coupon, user: User | undefined): Refusal | undefined {
  // Used and expired coupons count too, so with a limit of 2, spending one of two doesn't allow a
  // third.
  const held = user?.coupons.filter(({couponId}) => couponId === id) ?? []
  if (held.length >= limitPerUser) return ['coupon.limit.reached', `每人限领${limitPerUser}张，您已领取`]
  if (stock <= 0) return ['coupon.stock.short', '优惠券已领完']
}

/**
 * An item coupon ignores `shopIds` and fixed prices. For the others, a missing `shopIds` admits
 * every shop, but an empty list admits none.
 */
export const countsFor = ({benefit, shopIds}: Coupon, {shop, product, shopSku}: Goods) =>
  benefit.type === 'ITEM'
    ? shopSku.id === benefit.shopSkuId
    : !hasFixedPrice(product) && (!shopIds || shopIds.includes(shop.id))

export function receiveCoupon(coupon: Coupon, campaign: CouponCampaign, user: User, now: number) {
  const refusal = refusalOf(coupon, campaign, user, now)
  if (refusal) fail(...refusal)
  giveCoupon(coupon, user, now)
}

export function exchangeCode(coupons: Coupon[], code: string, user: User, now: number) {
  // Only the input is normalised, so " ab1 " finds "AB1", but a code stored in lower case never
  // matches.
  const coupon = coupons.find((one) => one.code && one.code === code.trim().toUpperCase())
  if (!coupon) fail('coupon.code.unknown', `兑换码不正确，可以试试${coupons.find((one) => one.code)?.code}`)
  const refusal = shortageOf(coupon, user)
  if (refusal) fail(...refusal)
  giveCoupon(coupon, user, now)
}

/** Gives the coupon to the user without any checks. */
export function giveCoupon(coupon: Coupon, user: User, now: number) {
  coupon.stock--
  const own: OwnedCoupon = {
    id: newId(),
    couponId: coupon.id,
    status: 'NOTUSE',
    startAt: now,
    endAt: now + coupon.validDays * DAY,
  }
  user.coupons.push(own)
  return own
}

/**
 * Expiry is derived on reading and starts exactly at `endAt`. A frozen coupon stays FREEZE past
 * that moment, and reads as INVALID once it is set back to NOTUSE.
 */
export const statusOfOwned = ({status, endAt}: OwnedCoupon, now: number) =>
  status === 'NOTUSE' && now >= endAt ? 'INVALID' : status

/** A coupon that an unpaid order holds counts in none of these numbers. */
export function countCoupons({coupons}: User, now: number) {
  const count = (status: string) => coupons.filter((own) => statusOfOwned(own, now) === status).length
  return {availableQty: count('NOTUSE'), usedQty: count('USE'), invalidQty: count('INVALID')}
}
