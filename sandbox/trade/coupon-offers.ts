import {sumBy} from 'es-toolkit'
import type {TradeRenderRequest} from '@/api/trade/checkout'
import {percentOf, type Fen} from '../money'
import type {Data} from '../records'
import type {OwnedCoupon} from '../records/coupons'
import type {Shop} from '../records/shops'
import type {User} from '../records/users'
import {leftOf, type CartEntry} from './cart'
import {countsFor, statusOfOwned} from './coupons'

/** What a buyer's coupon does for an order. */
export interface CouponOffer {
  own: OwnedCoupon
  /** What it takes off, and of which lines. */
  worth: Fen
  eligible: CartEntry[]
  /** Enough is bought of what it counts for. */
  isMet: boolean
}

/** Those for one shop's part, or for the whole. */
export function offersOf(
  data: Data,
  user: User,
  entries: CartEntry[],
  {disableItemCoupon}: TradeRenderRequest,
  now: number,
  shop?: Shop,
) {
  return user.coupons.flatMap((own): CouponOffer[] => {
    const coupon = data.coupons[own.couponId]
    const {group, shopIds, benefit, threshold} = coupon
    const status = statusOfOwned(own, now)
    const fits = shop ? group !== 'PLATFORM' && (!shopIds || shopIds.includes(shop.id)) : group === 'PLATFORM'
    // One for certain goods counts only where the buyer has come to exchange it.
    if (!fits || (benefit.type === 'ITEM' && disableItemCoupon !== false)) return []
    if (status !== 'NOTUSE' && status !== 'FREEZE') return []
    const eligible = entries.filter(({goods, line}) => line.rewardOf === undefined && countsFor(coupon, goods))
    const amount = sumBy(eligible, leftOf)
    const reduction = {
      CASH: () => (benefit.type === 'CASH' ? Math.min(benefit.amount, amount) : 0),
      DISCOUNT: () => (benefit.type === 'DISCOUNT' ? amount - percentOf(amount, benefit.percent) : 0),
      ITEM: () => Math.min(eligible.at(0)?.unitPrice ?? 0, amount),
    }
    return [{own, worth: reduction[benefit.type](), eligible, isMet: amount > 0 && amount >= threshold}]
  })
}

/** The chosen one, else the best, unless none is wanted. */
export function choose(offers: CouponOffer[], isDeclined = false, chosenId?: number) {
  if (isDeclined) return undefined
  const usable = offers.filter(({own, isMet}) => isMet && own.status === 'NOTUSE')
  const best = usable.toSorted((one, other) => other.worth - one.worth).at(0)
  return usable.find(({own}) => own.id === Number(chosenId)) ?? best
}
