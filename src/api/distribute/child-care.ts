import {get, post} from '../endpoint'

export const getWXUserId = get('/api/basic/childrenProtect/getOpenId')
export const getChildrenProtectVisit = post('/api/basic/childrenProtect/visitData')
