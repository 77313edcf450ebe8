import {post} from '../endpoint'

export const postApiBasicUserSendDestroySms = post<unknown, {token: string; mobile: string; captcha: string}>(
  '/api/basic/user-sms/bbc/destroy-send-sms-code',
)
export const postApiBasicUserCheckDestroy = post('/api/basic/user/check-destroy')
export const postApiBasicUserDestroyBySms = post('/api/basic/user/destroy-by-sms')
export const postApiBasicUserDestroyByEmail = post('/api/basic/user/destroy-by-email')
export const postApiBasicUserSendDestroyEmail = post('/api/basic/user/send-destroy-email')
