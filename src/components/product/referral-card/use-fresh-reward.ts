import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import {refreshStaffStatus} from '@/services/staff-status'

/** For what lists referral cards: asks whether the distributor is staff, so that cards and items promise one reward. */
export function useFreshReward() {
  const {distributorInfo, merchantInfo} = useCommonData()
  useAnswer(distributorInfo.id ? refreshStaffStatus : null, merchantInfo.merchantId)
}
