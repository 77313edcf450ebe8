/*
 * Declares one GET that trades a `code` for an `openId`.
 */
import {get} from '../endpoint'

export const getWXUserId = get<{openId?: string} | null, {code: string}>('/api/basic/childrenProtect/getOpenId')
