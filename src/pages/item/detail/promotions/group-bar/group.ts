import type {BuyingGroup} from '@/api/trade/group-buying'

export const placesLeft = ({groupThreshold, joinGroupNum}: BuyingGroup) => groupThreshold - joinGroupNum

export const sponsorOf = ({groupPersonList}: BuyingGroup) =>
  groupPersonList?.find(({groupPersonIdentity}) => groupPersonIdentity === 'SPONSOR')
