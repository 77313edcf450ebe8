import type {BuyingGroup} from '@/api/trade/group-buying'

export const placesLeft = ({groupThreshold, joinGroupNum}: BuyingGroup) => groupThreshold - joinGroupNum

/** Who has begun it. */
export const sponsorOf = ({groupPersonList}: BuyingGroup) =>
  groupPersonList?.find(({groupPersonIdentity}) => groupPersonIdentity === 'SPONSOR')

/** How long it still waits, in milliseconds: whole seconds, and none too few, or it would be asked about before its end. */
export const restTimeOf = ({groupExpiredAt}: BuyingGroup) => Math.ceil((groupExpiredAt - Date.now()) / 1000) * 1000
