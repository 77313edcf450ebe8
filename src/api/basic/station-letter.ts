/*
 * Declares the requests that count letters, group them, page through them and mark them as read.
 * None names any records in `reads` or `changes`, so nothing here makes a count wait for a letter
 * that is just being marked.
 */
import type {MESSAGE_BUSINESS_TYPE} from '@/constants/content'
import {get, path, put} from '../endpoint'
import type {PagedResult} from '../types'

export interface StationLetter {
  id: number | string
  updatedAt?: number
  isRead?: boolean
  title?: string
  /** A JSON text. `utils/station-letter` reads it. */
  content?: string | null
}

/**
 * The union of the values in `MESSAGE_BUSINESS_TYPE`, so a value added there is accepted here too.
 * The import is for types only and loads nothing at run time.
 */
export type LetterBusinessType = (typeof MESSAGE_BUSINESS_TYPE)[keyof typeof MESSAGE_BUSINESS_TYPE]

export interface StationLetterGroup {
  id: number | string
  name: string
  icon: string
  unReadCount: number
  latest?: StationLetter | null
}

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
export const putApiBasicNoticeStationLetterReadAll = put('/api/basic/notice/station-letter/read-all')
