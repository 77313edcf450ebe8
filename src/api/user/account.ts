import {get, post, put} from '../endpoint'

export interface CurrentUser {
  id: number
  username: string
  nickname?: string
  mobile?: string
  avatar?: string
  /** Has agreed to the agreements as they stand now. */
  hasAgreeAgreement?: boolean
  passwordExist?: boolean
  createdAt?: number
  /** The text "false" switches personal recommendations off. */
  extra?: {enableAutoRecommend?: string}
  userDetail?: {gender?: number; birthday?: number | string} | null
}

/** The codes that the deletion asks for: "other" comes with a `reason` of the user's own. */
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
/** Changes what is given, and leaves the rest as it is. */
export const updateUserInfo = put<unknown, Partial<Pick<CurrentUser, 'nickname' | 'avatar' | 'userDetail'>>>(
  '/api/user/web/user-info',
)
/** Whether the user is shown goods by their own taste. */
export const postAutoRecommendUpdate = post<unknown, {enableAutoRecommend: boolean}>(
  '/api/basic/user/auto-recommend/update',
)
