/*
 * Shortens the nickname, or the username if the nickname is missing or empty.
 */
import type {Writer} from '@/api/item/article'
import {shortName} from '@/utils/short-name'

export const nameOf = (writer?: Writer | null) => shortName(writer?.nickname || writer?.username)
