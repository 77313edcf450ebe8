import {BENEFIT_GROUP_TYPE} from '@/constants/campaign'

/** The field that puts a cart line into a campaign. A line can be in two: one of its shop and one of the platform. */
export const asChosenCampaign = <Id>({id, groupType}: {id: Id; groupType?: string | undefined}) =>
  groupType === BENEFIT_GROUP_TYPE.platform ? {selectPlatformCampaign: id} : {selectShopCampaign: id}
