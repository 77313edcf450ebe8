import {useEffect} from 'react'
import {getApiBasicNoticeStationLetterCount} from '@/api/basic/station-letter'
import {postApiPurchasePrescriptionCount} from '@/api/item/purchase'
import {getBeanAccount, postApiMemberWebProfileGet} from '@/api/member/profile'
import {getHomeStatInfo} from '@/api/mirb'
import {getApiQueryEmployeeCertification} from '@/api/trade/employee-certification'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'
import {refreshStaffStatus} from '@/services/staff-status'

/** Loads all numbers of the page together. If one request fails, the old numbers stay. */
async function getOverview() {
  const [stats, letters, certification, profile, demandCount] = await Promise.all([
    getHomeStatInfo(),
    getApiBasicNoticeStationLetterCount(),
    getApiQueryEmployeeCertification(),
    postApiMemberWebProfileGet(),
    postApiPurchasePrescriptionCount(),
  ])
  return {
    personal: stats?.PersonalStats ?? {},
    couponCount: stats?.couponStats?.availableQty ?? 0,
    orderStats: stats?.orderStats ?? [],
    unreadCount: letters?.unReadCount ?? 0,
    demandCount: demandCount ?? 0,
    isEmployeeCertification: certification?.isEmployeeCertification,
    /** The ids of the health beans' account, which are passed to the list of cards. */
    beanAccount: {
      ownerId: profile?.pointAccount?.ownerId,
      pointTypeId: getBeanAccount(profile)?.pointTypeId,
      retailFormatId: profile?.retailFormatId,
    },
  }
}

export type Overview = Awaited<ReturnType<typeof getOverview>>

/** The numbers of the page, loaded on each return. Undefined until the first answer has come. */
export function useOverview() {
  const {data} = useAnswer(getOverview)
  const isCertified = data?.isEmployeeCertification
  useEffect(() => {
    if (isCertified !== undefined) void refresh('isEmployeeCertification', isCertified)
  }, [isCertified])
  return data ?? undefined
}

/**
 * Asks which services the user may use as staff, on each return and for each merchant. Returns whether the answer is
 * still pending.
 */
export function useStaffStatus() {
  const {merchantId} = useCommonData().merchantInfo
  return useAnswer(merchantId === undefined ? null : refreshStaffStatus, merchantId).isPending
}
