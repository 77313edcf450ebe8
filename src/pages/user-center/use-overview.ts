import {useEffect} from 'react'
import {getApiBasicNoticeStationLetterCount} from '@/api/basic/station-letter'
import {postApiPurchasePrescriptionCount} from '@/api/item/purchase'
import {getBeanAccount, postApiMemberWebProfileGet} from '@/api/member/profile'
import {getHomeStatInfo} from '@/api/mirb'
import {getApiQueryEmployeeCertification} from '@/api/trade/employee-certification'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'
import {refreshStaffStatus} from '@/services/staff-status'

/** All numbers of the page. They come together: if one fails, the old ones stay. */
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
    /** Of the health beans, as the list of cards wants it. */
    beanAccount: {
      ownerId: profile?.pointAccount?.ownerId,
      pointTypeId: getBeanAccount(profile)?.pointTypeId,
      retailFormatId: profile?.retailFormatId,
    },
  }
}

export type Overview = Awaited<ReturnType<typeof getOverview>>

/** Asked for on each return to the page. Nothing until an answer has come. */
export function useOverview() {
  const {data} = useAnswer(getOverview)
  const isCertified = data?.isEmployeeCertification
  useEffect(() => {
    if (isCertified !== undefined) void refresh('isEmployeeCertification', isCertified)
  }, [isCertified])
  return data ?? undefined
}

/** Asks on each return, and for another merchant, what the user may do as staff. Answers whether that is still open. */
export function useStaffStatus() {
  const {merchantId} = useCommonData().merchantInfo
  return useAnswer(merchantId === undefined ? null : refreshStaffStatus, merchantId).isPending
}
