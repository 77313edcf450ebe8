import {post} from '../endpoint'
import type {QueryCondition, QueryParams} from '../query-conditions'
import type {PagedResult} from '../types'

/**
 * What a member needs for a level. A single condition has a measure in `left` (`UP_CONDITION_TYPE_DICT`) and its value
 * in `right`. Others join the conditions `head` and `tail`.
 */
export interface LevelCondition {
  left?: {code: string; name?: string | null} | null
  right?: {value?: number | null} | null
  /** How much the member has beyond the value. A negative number is what is missing. */
  difference?: number | null
  head?: LevelCondition | null
  tail?: LevelCondition | null
}

export interface MemberLevel {
  id: number
  levelName?: string | null
  levelDesc?: string | null
  levelTemplate?: {id: number} | null
  upCondition?: LevelCondition | null
}

export const postApiMemberWebLevelPaging = post<
  PagedResult<MemberLevel> | null,
  {levelTemplateId: {value: number}; levelStatusDict: QueryCondition<'ENABLED'>; queryParams: QueryParams}
>('/api/member/web/level/paging')

export interface MemberBenefit {
  benefitName?: string | null
  benefitIcon?: string | null
  benefitDesc?: string | null
}

interface BenefitQuery {
  retailFormatId?: number | undefined
  /** The id of the level, or for a paying membership that of the member. */
  ownerId?: number | string | undefined
  ownerTypeDict: 'LEVEL' | 'PAID_SERVICE'
}

export const postApiMemberWebLevelBenefitQuery = post<MemberBenefit[] | null, BenefitQuery>(
  '/api/member/web/level/benefit/query',
)

export const postApiMemberWebLevelDifferenceQuery = post<
  {nextLevel?: {levelName?: string | null} | null; nextLevelDifference?: LevelCondition | null} | null,
  {ownerType: 'Member'; ownerId?: number | undefined; levelTemplateId?: number | undefined; levelId: number}
>('/api/member/web/level/difference/query')
