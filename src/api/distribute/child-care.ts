import {get, post} from '../endpoint'

export const getWXUserId = get<{openId?: string} | null, {code: string}>('/api/basic/childrenProtect/getOpenId')
export const getChildrenProtectVisit = post('/api/basic/childrenProtect/visitData')
