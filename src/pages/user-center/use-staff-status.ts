import {useEffect} from 'react'
import {getApiQueryEmployeeCertification} from '@/api/trade/employee-certification'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'
import {refreshStaffStatus} from '@/services/staff-status'

/**
 * Asks which services the user may use as staff, on each return and for each merchant. Returns whether the answer is
 * still pending.
 */
export function useStaffStatus() {
  const {merchantId} = useCommonData().merchantInfo
  const isCertified = useAnswer(getApiQueryEmployeeCertification).data?.isEmployeeCertification
  useEffect(() => {
    if (isCertified !== undefined) void refresh('isEmployeeCertification', isCertified)
  }, [isCertified])
  return useAnswer(merchantId === undefined ? null : refreshStaffStatus, merchantId).isPending
}
