import {post} from '../endpoint'

export interface MemberLevel {
  id: number
  levelName?: string
  levelStatusDict: string
  levelTemplate?: {id: number}
}

export interface MemberProfile {
  id: number
  merchantId?: number
  retailFormatId?: number
  isPaid?: boolean
  levelList?: MemberLevel[]
  paidServiceRecord?: {paidServiceRecordStatusDict: string; expiredAt?: number; desc?: string}
  memberCards?: unknown[]
  pointAccount?: {ownerId: number; pointTypeId: number}
  pointAccountDOS?: {pointTypeId: number; pointType: {pointTypeCode: string}; availableAmt: number}[]
}

/** Refused if the merchant doesn't know the user as a member. */
export const postApiAggMemberInfo = post<unknown, {merchantId: number | string}>(
  '/api/member/web/profile/aggMemberInfo',
)
export const postApiMemberBenefitRelationPagingBenefitRelation = post(
  '/api/member/benefit/relation/pagingBenefitRelation',
)
export const postApiMemberWebLevelAvailableExperienceFind = post('/api/member/web/level/available/experience/find')
export const postApiMemberWebLevelBenefitQuery = post('/api/member/web/level/benefit/query')
export const postApiMemberWebLevelDifferenceQuery = post('/api/member/web/level/difference/query')
export const postApiMemberWebLevelPaging = post('/api/member/web/level/paging')
export const postApiMemberWebPointExpiringPointQuery = post('/api/member/web/point/expiring/point/query', {
  ignoreMerchantId: true,
})
export const postApiMemberWebPointTransDetailPaging = post('/api/member/web/point/trans/detail/paging')
export const postApiMemberWebPointTransPaging = post('/api/member/web/point/trans/paging')
export const postApiMemberWebProfileCancel = post('/api/member/web/profile/cancel')
export const postApiMemberWebProfileFindByCode = post('/api/member/web/profile/findByCode')
export const postApiMemberWebProfileFindByMobile = post('/api/member/web/profile/findByMobile')

/** Given an empty record, it answers for the merchant that the app shows. */
export const postApiMemberWebProfileGet = post<MemberProfile | null, object | void>('/api/member/web/profile/get')

export const postApiMemberWebProfilePaging = post('/api/member/web/profile/paging')
export const postApiMemberWebProfilePaidFindById = post('/api/member/web/profile/paid/findById')
export const postApiMemberWebProfilePaidQuery = post('/api/member/web/profile/paid/query')
export const postApiMemberWebProfileUpdate = post('/api/member/web/profile/update')
