import {get} from './endpoint'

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
  userDetail?: {gender?: number; birthday?: number | string}
}

export const getApiUserWebCurrentUser = get<CurrentUser | null>('/api/user/web/current-user')
