import type {Writer} from '@/api/item/article'
import {maskMobile} from '@/utils/mask'
import {shortName} from '@/utils/short-name'

/** Many people's user name is their phone number. */
export const writerNameOf = (writer?: Writer | null) => shortName(writer?.nickname || maskMobile(writer?.username))
