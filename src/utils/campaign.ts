import {BENEFIT_GROUP_TYPE} from '@/constants/campaign'

/** What makes a cart line count for a campaign. It can count for two: one of its shop, and one of the platform. */
export const asChosenCampaign = <Id>({id, groupType}: {id: Id; groupType?: string | undefined}) =>
  groupType === BENEFIT_GROUP_TYPE.platform ? {selectPlatformCampaign: id} : {selectShopCampaign: id}
