import {get, post, put} from '../endpoint'

export const postApiUserWebAvatarUpload = post('/api/user/web/avatar/upload', {payloadIn: 'formData'})
export const postApiUserWebDestroySendEmailCode = post('/api/user/web/destroy-send-email-code')
export const postApiUserWebDestroySendSmsCode = post('/api/user/web/destroy-send-sms-code')
export const putApiUserWebUserDestroy = put('/api/user/web/user-destroy', {payloadIn: 'query'})
export const putApiUserWebUserDestroyByEmail = put('/api/user/web/user-destroy-by-email')
export const putApiUserWebUserDestroyByMobile = put('/api/user/web/user-destroy-by-mobile')
export const getApiUserWebUserInfo = get('/api/user/web/user-info')
export const putApiUserWebUserInfo = put('/api/user/web/user-info')
export const postAutoRecommendUpdate = post('/api/basic/user/auto-recommend/update')
