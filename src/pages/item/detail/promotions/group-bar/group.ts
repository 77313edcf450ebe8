import type {BuyingGroup} from '@/api/trade/group-buying'
import {maskMobile} from '@/utils/mask'

export const placesLeft = ({groupThreshold, joinGroupNum}: BuyingGroup) => groupThreshold - joinGroupNum

/** Without a nickname, the sponsor's name is the user name, and that is often a phone number. */
export function sponsorOf({groupPersonList}: BuyingGroup) {
  const sponsor = groupPersonList?.find(({groupPersonIdentity}) => groupPersonIdentity === 'SPONSOR')
  return sponsor && {...sponsor, name: maskMobile(sponsor.name)}
}
