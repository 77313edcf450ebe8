import type {MESSAGE_BUSINESS_TYPE} from '@/constants/content'
import {get, path, put} from '../endpoint'
import type {PagedResult} from '../types'

/** A message of the mall to its user. */
export interface StationLetter {
  id: number | string
  updatedAt?: number
  isRead?: boolean
  title?: string
  /** JSON: `formatMessageData` reads it. */
  content?: string | null
}

/** What letters about the user's own articles tell of. */
export type LetterBusinessType = (typeof MESSAGE_BUSINESS_TYPE)[keyof typeof MESSAGE_BUSINESS_TYPE]

/** The letters of one kind. */
export interface StationLetterGroup {
  id: number | string
  name: string
  icon: string
  unReadCount: number
  latest?: StationLetter | null
}

/** How many letters wait to be read. */
export const getApiBasicNoticeStationLetterCount = get<{unReadCount?: number} | null>(
  '/api/basic/notice/station-letter/count',
)
export const getApiBasicNoticeStationLetterGroup = get<StationLetterGroup[] | null>(
  '/api/basic/notice/station-letter/group',
)
export const getApiBasicNoticeStationLetterPage = get<
  PagedResult<StationLetter>,
  {typeId?: number | string; businessType?: LetterBusinessType; no: number; size: number}
>('/api/basic/notice/station-letter/page')
export const putApiBasicNoticeStationLetterReadById = ({id}: {id: number | string}) =>
  put(path`/api/basic/notice/station-letter/read/${id}`)
/** Every letter counts as read; none is deleted. */
export const putApiBasicNoticeStationLetterReadAll = put('/api/basic/notice/station-letter/read-all')
