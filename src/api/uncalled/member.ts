import {post, put} from '../endpoint'

export const agreeAgreement = put('/api/user/web/agreeAgreement')
export const equityPointsDetail = post('/api/member/card/signForIntegrals/detail')
export const getAllCardList = post('/api/member/card/all/cards')
export const getMemberCardGift = post('/api/member/card/check/memberCardGift')

export const postApiMemberWebLevelAvailableExperienceFind = post('/api/member/web/level/available/experience/find')

export const postQueryExchangeRecord = post('/api/member/web/point/queryExchangeRecord')
export const postApiMemberWebPointTransPaging = post('/api/member/web/point/trans/paging')

export const postApiMemberBenefitRelationPagingBenefitRelation = post(
  '/api/member/benefit/relation/pagingBenefitRelation',
)
export const postApiMemberWebProfileCancel = post('/api/member/web/profile/cancel')
export const postApiMemberWebProfileFindByCode = post('/api/member/web/profile/findByCode')
export const postApiMemberWebProfileFindByMobile = post('/api/member/web/profile/findByMobile')
export const postApiMemberWebProfilePaging = post('/api/member/web/profile/paging')
export const postApiMemberWebProfilePaidFindById = post('/api/member/web/profile/paid/findById')
export const postApiMemberWebProfileUpdate = post('/api/member/web/profile/update')
