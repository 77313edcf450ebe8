import type {Writer} from '@/api/item/article'
import {shortName} from '@/utils/short-name'

export const writerNameOf = (writer?: Writer | null) => shortName(writer?.nickname || writer?.username)
