/*
 * Looks up the site for the user's position and makes it the current one of the mall for staff.
 * For general staff, the merchant found there also goes into the shared employee info, from which
 * the quota card reads it. Each write sits in an effect that depends on one string, so renders
 * with an unchanged answer write nothing.
 */
import {useEffect} from 'react'
import {matchEmployeeDomain} from '@/api/item/merchant'
import {useDesign} from '@/design/engine/use-design'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useSiteOfLinks} from '@/hooks/use-site'
import {areaQueryOf} from '@/services/area-merchant'
import {refresh, useCommonData} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {refreshStaffStatus} from '@/services/staff-status'

export const SCOPE = 'internal'
export const PATH = '/internal/index'

/** Switches the mall for staff to the site of the user's place. General staff buy from the merchant of that place. */
export function useInHouseSite() {
  const {location, loading} = useCommonPosition()
  const {employeeInfo, merchantInfo} = useCommonData()
  const {employeeInternal, isGeneralEmployee, merchantId} = employeeInfo
  // After a link, no other page has loaded the user's status yet.
  useAnswer(employeeInternal === undefined ? refreshStaffStatus : null, merchantInfo.merchantId)

  const area = useAnswer(loading ? null : matchEmployeeDomain, {
    ...areaQueryOf(location),
    isGeneralEmployee,
    merchantId,
  })
  const {domain: host, merchantId: seller} = area.data ?? {}
  const {scopeData} = useDesign()

  useSiteOfLinks({scope: SCOPE, host: scopeData[SCOPE]?.host})
  useEffect(() => {
    if (host) void changeSite({scope: SCOPE, host})
  }, [host])
  // Undefined leaves the stored merchant as it is: without a host, for other staff, or while the
  // answer is outdated. A seller of 31 becomes the string '31'.
  const userMerchantId = host && isGeneralEmployee && !area.isOutdated ? String(seller ?? '') : undefined
  useEffect(() => {
    if (userMerchantId !== undefined) void refresh('employeeInfo', (now) => ({...now, userMerchantId}))
  }, [userMerchantId])

  // A design that was loaded before counts as a site too, even without a host from the lookup.
  return {
    hasSite: !!host || !!scopeData[SCOPE]?.hasInitial,
    isError: area.isError,
    error: area.error,
    isPending: loading || area.isPending,
    retry: area.refetch,
  }
}
