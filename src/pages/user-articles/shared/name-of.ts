import type {Writer} from '@/api/item/article'

/** What others call somebody who writes. */
export const nameOf = (writer?: Writer | null) => writer?.nickname || writer?.username || ''
