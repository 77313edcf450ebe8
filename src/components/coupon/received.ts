import {useMemo, useState} from 'react'
import {sortBy} from 'es-toolkit/array/sortBy'
import type {MemberCoupon} from '@/api/coupon'
import {usePersistFn} from '@/hooks/use-persist-fn'

const DAY = 86_400_000

/** What an offer becomes once the user has received it: a coupon of their own, that can be used. */
export function ownCopy(offer: MemberCoupon, now: number): MemberCoupon {
  const {couponStartDate, couponEndDate, validDays} = offer.coupon ?? {}
  const [startTime, endTime] =
    couponStartDate && couponEndDate ? [couponStartDate, couponEndDate] : [now, now + (validDays ?? 0) * DAY]
  return {...offer, coupon: {...offer.coupon, couponStatus: 'NOTUSE', startTime, endTime}}
}

const placeOf = ({coupon}: MemberCoupon, list: readonly MemberCoupon[]) =>
  list.findIndex((one) => one.coupon?.id === coupon?.id)

interface Received {
  own: MemberCoupon
  /** The list in which it was offered, and where it stood. */
  from: readonly MemberCoupon[]
  place: number
}

/**
 * What is offered, each coupon once, and what the user has received of it. Their own takes the offer's place, and keeps
 * it when the list has come anew without that. What the backend still offers can be received again.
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

/** `offers` must stay the same list until another answer has come. */
export function useReceived(offers: readonly MemberCoupon[]) {
  const [received, setReceived] = useState<readonly Received[]>([])
  const shown = useMemo(() => withReceived(offers, received), [offers, received])
  // Another answer may have come since the press, and it is this one's place that the coupon takes.
  const keep = usePersistFn((offer: MemberCoupon) => {
    const place = placeOf(offer, shown)
    const own = ownCopy(offer, Date.now())
    setReceived((now) => [...now, {own, from: offers, place: place < 0 ? shown.length : place}])
  })
  return [shown, keep] as const
}
