import {get, post} from '../endpoint'

export const postApiBasicUserCheckDestroy = post('/api/basic/user/check-destroy')
export const postApiBasicUserDestroyBySms = post('/api/basic/user/destroy-by-sms')
export const postApiBasicUserDestroyByEmail = post('/api/basic/user/destroy-by-email')
export const postApiBasicUserSendDestroyEmail = post('/api/basic/user/send-destroy-email')

export const getApiBasicRegionPage = get('/api/basic/region/page')

export const getApiBasicLanguageList = get('/api/basic/language/list')
export const getApiBasicCacheCleanup = get('/api/basic/cache/cleanup')
export const postApiBasicWechatSign = post('/api/basic/wechat/sign')

export const postApiBasicNoticeSend = post('/api/basic/notice/send')
