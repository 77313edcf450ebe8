import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import {refreshStaffStatus} from '@/services/staff-status'

/**
 * Asks again whether the distributor is staff, who earn other rewards. Lists of referral cards call this, so that the
 * cards promise the same reward as the items' pages.
 */
export function useFreshReward() {
  const {distributorInfo, merchantInfo} = useCommonData()
  useAnswer(distributorInfo.id ? refreshStaffStatus : null, merchantInfo.merchantId)
}
