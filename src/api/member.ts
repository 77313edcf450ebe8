import {post} from './endpoint'

export interface MemberLevel {
  id: number
  levelName?: string
  levelStatusDict: string
  levelTemplate?: {id: number}
}

export interface MemberProfile {
  id: number
  merchantId?: number
  retailFormatId?: number
  isPaid?: boolean
  levelList?: MemberLevel[]
}

/** Given an empty record, it answers for the merchant that the app shows. */
export const postApiMemberWebProfileGet = post<MemberProfile | null, object | void>('/api/member/web/profile/get')
