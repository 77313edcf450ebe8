import type {Writer} from '@/api/item/article'
import {shortName} from '@/utils/short-name'

/** What others call somebody who writes. */
export const nameOf = (writer?: Writer | null) => shortName(writer?.nickname || writer?.username)
