import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import {refreshStaffStatus} from '@/services/staff-status'

/**
 * Asks which services the user may use as staff, on each return and for each merchant. Returns whether the answer is
 * still pending.
 */
export function useStaffStatus() {
  const {merchantId} = useCommonData().merchantInfo
  return useAnswer(merchantId === undefined ? null : refreshStaffStatus, merchantId).isPending
}
