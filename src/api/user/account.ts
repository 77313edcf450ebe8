import {get, post, put} from '../endpoint'

export interface CurrentUser {
  id: number
  username: string
  nickname?: string
  mobile?: string
  avatar?: string
  /** True if the user has agreed to the latest agreements. */
  hasAgreeAgreement?: boolean
  passwordExist?: boolean
  createdAt?: number
  /** The text "false" switches personal recommendations off. */
  extra?: {enableAutoRecommend?: string}
  userDetail?: {gender?: number; birthday?: number | string} | null
}

/** The backend's codes for the reasons to delete an account. "other" comes with a `reason` in the user's own words. */
export const LEAVING_REASON = {unused: 1, newNumber: 2, other: 3}

interface Deletion {
  /** A `LEAVING_REASON`. */
  ansNo: number | null
  reason: string
  mobile: string
  captcha: string
  smsCode: string
}

export const getApiUserWebCurrentUser = get<CurrentUser | null>('/api/user/web/current-user')

export const putApiUserWebUserDestroy = put<unknown, Deletion>('/api/user/web/user-destroy')
export const updateUserInfo = put<unknown, Partial<Pick<CurrentUser, 'nickname' | 'avatar' | 'userDetail'>>>(
  '/api/user/web/user-info',
  {changes: 'user'},
)
export const postAutoRecommendUpdate = post<unknown, {enableAutoRecommend: boolean}>(
  '/api/basic/user/auto-recommend/update',
)
