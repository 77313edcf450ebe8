import type {GroupOrderInfo, GroupPerson} from '@/api/trade/group-buying'
import {GROUP_PURCHASING_STATUS} from '@/constants/order'

interface Seat {
  /** "free" is a seat that somebody can still take. "others" stands for members who don't fit on the screen. */
  kind: 'sponsor' | 'member' | 'free' | 'others'
  icon?: string | null | undefined
}

const MOST = 5

const isSponsor = ({groupPersonIdentity}: GroupPerson) => groupPersonIdentity === 'SPONSOR'

export function seatsOf({groupPersonList, groupThreshold, groupStatus}: GroupOrderInfo): Seat[] {
  const people = groupPersonList ?? []
  const sponsor = people.filter(isSponsor).at(-1)
  const taken: Seat[] = [
    {kind: sponsor ? 'sponsor' : 'member', icon: sponsor?.icon},
    ...people.filter((one) => !isSponsor(one)).map(({icon}) => ({kind: 'member' as const, icon})),
  ]
  const seats = taken.slice(0, MOST)
  if ((groupThreshold ?? 0) <= seats.length) return seats
  return [...seats.slice(0, MOST - 1), {kind: groupStatus === GROUP_PURCHASING_STATUS.ongoing ? 'free' : 'others'}]
}
