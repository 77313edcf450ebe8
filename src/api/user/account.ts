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
  userDetail?: {gender?: number; birthday?: number | string}
}

export const getApiUserWebCurrentUser = get<CurrentUser | null>('/api/user/web/current-user')

export const postApiUserWebAvatarUpload = post('/api/user/web/avatar/upload', {payloadIn: 'formData'})
export const postApiUserWebDestroySendEmailCode = post('/api/user/web/destroy-send-email-code')
export const postApiUserWebDestroySendSmsCode = post('/api/user/web/destroy-send-sms-code')
export const putApiUserWebUserDestroy = put('/api/user/web/user-destroy', {payloadIn: 'query'})
export const putApiUserWebUserDestroyByEmail = put('/api/user/web/user-destroy-by-email')
export const putApiUserWebUserDestroyByMobile = put('/api/user/web/user-destroy-by-mobile')
export const getApiUserWebUserInfo = get('/api/user/web/user-info')
export const putApiUserWebUserInfo = put('/api/user/web/user-info')
export const postAutoRecommendUpdate = post('/api/basic/user/auto-recommend/update')
