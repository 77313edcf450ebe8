import {sumBy} from 'es-toolkit'
import type {CalculationRequest} from '@/api/trade/checkout'
import {percentOf, type Fen} from '../money'
import type {Data} from '../records'
import type {Coupon, OwnedCoupon} from '../records/coupons'
import type {Shop} from '../records/shops'
import type {User} from '../records/users'
import {leftOf, type CartEntry} from './cart'
import {countsFor, statusOfOwned} from './coupons'

export interface CouponOffer {
  own: OwnedCoupon
  /** The coupon takes `worth` off the price of the `eligible` lines. */
  worth: Fen
  eligible: CartEntry[]
  isMet: boolean
}

/** Without a shop, this tells whether the coupon is the platform's. */
export const isOf = (shopId: number | undefined, {group, shopIds}: Coupon) =>
  shopId ? group !== 'PLATFORM' && (!shopIds || shopIds.includes(shopId)) : group === 'PLATFORM'

/**
 * With a `shop`, these are the coupons for its part of the order, otherwise the platform's coupons for the whole order.
 */
export function offersOf(
  data: Data,
  user: User,
  entries: CartEntry[],
  {disableItemCoupon}: CalculationRequest,
  now: number,
  shop?: Shop,
) {
  return user.coupons.flatMap((own): CouponOffer[] => {
    const coupon = data.coupons[own.couponId]
    const {benefit, threshold} = coupon
    const status = statusOfOwned(own, now)
    // A coupon for certain goods counts only in a checkout that was opened to exchange it.
    if (!isOf(shop?.id, coupon) || (benefit.type === 'ITEM' && disableItemCoupon !== false)) return []
    if (status !== 'NOTUSE' && status !== 'FREEZE') return []
    const eligible = entries.filter(({goods, line}) => line.rewardOf === undefined && countsFor(coupon, goods))
    const amount = sumBy(eligible, leftOf)
    // A shop's coupon must not put a better one of the platform out of reach.
    const beforeCoupons = amount + sumBy(eligible, ({reductions}) => reductions.SHOP_COUPON)
    return [{own, worth: worthOf(coupon, eligible, amount), eligible, isMet: amount > 0 && beforeCoupons >= threshold}]
  })
}

function worthOf({benefit}: Coupon, eligible: CartEntry[], amount: Fen): Fen {
  if (benefit.type === 'DISCOUNT') return amount - percentOf(amount, benefit.percent)
  return Math.min(benefit.type === 'CASH' ? benefit.amount : (eligible.at(0)?.unitPrice ?? 0), amount)
}

export function choose(offers: CouponOffer[], isDeclined = false, chosenId?: number) {
  if (isDeclined) return undefined
  const usable = offers.filter(({own, isMet}) => isMet && own.status === 'NOTUSE')
  const best = usable.toSorted((one, other) => other.worth - one.worth).at(0)
  return usable.find(({own}) => own.id === Number(chosenId)) ?? best
}
