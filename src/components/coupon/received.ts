import {useMemo, useState} from 'react'
import {sortBy} from 'es-toolkit/array/sortBy'
import type {MemberCoupon} from '@/api/coupon'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {backendNow} from '@/utils/clock'

const DAY = 86_400_000

/** Turns an offer that the user has received into a coupon that they can use. */
export function ownCopy(offer: MemberCoupon, now: number): MemberCoupon {
  const {couponStartDate, couponEndDate, intervalDays, validDays} = offer.coupon ?? {}
  const [startTime, endTime] =
    couponStartDate && couponEndDate
      ? [couponStartDate, couponEndDate]
      : [now + (intervalDays ?? 0) * DAY, now + (validDays ?? 0) * DAY]
  return {...offer, coupon: {...offer.coupon, couponStatus: 'NOTUSE', startTime, endTime}}
}

const placeOf = ({coupon}: MemberCoupon, list: readonly MemberCoupon[]) =>
  list.findIndex((one) => one.coupon?.id === coupon?.id)

interface Received {
  own: MemberCoupon
  /** The list that contained the offer, and the offer's index there. */
  from: readonly MemberCoupon[]
  place: number
}

/**
 * Merges the offers with the coupons that the user has received. A received coupon takes the place of its offer, and
 * stays there when a newer list lacks the offer. If a newer list still contains the offer, it can be received again.
 * Duplicate offers are dropped.
 */
export function withReceived(offers: readonly MemberCoupon[], received: readonly Received[]) {
  const byId = new Map<number, MemberCoupon>()
  for (const offer of offers) if (offer.coupon?.id) byId.set(offer.coupon.id, offer)
  const shown = [...byId.values()]
  for (const {own, from, place} of sortBy(received, ['place'])) {
    const now = placeOf(own, shown)
    if (now < 0) shown.splice(place, 0, own)
    else if (from === offers) shown[now] = own
  }
  return shown
}

/** `offers` must stay the same array until another answer has come. */
export function useReceived(offers: readonly MemberCoupon[]) {
  const [received, setReceived] = useState<readonly Received[]>([])
  const shown = useMemo(() => withReceived(offers, received), [offers, received])
  // A newer list may have come since the press. The coupon then takes the place that its offer has in that list.
  const keep = usePersistFn((offer: MemberCoupon) => {
    const place = placeOf(offer, shown)
    const own = ownCopy(offer, backendNow())
    setReceived((now) => [...now, {own, from: offers, place: place < 0 ? shown.length : place}])
  })
  return [shown, keep] as const
}
