import {post} from './endpoint'
import type {FrontItem} from './item/search'

export interface LiveRoom {
  id: number
  /** "LIVE" and "LIVING" mean the same. */
  status?: 'LIVE' | 'LIVING' | 'SUSPEND' | 'WAITING' | 'COMPLETED'
  /** True or 1 if the recording can't be watched. */
  closeReplay?: boolean | number | null
  startTime?: number
  shareImg?: string | null
  name?: string
  anchorName?: string
  /** The number by which the mini program opens the room. */
  outNo?: string | number | null
  shopItemLiveVoList?: FrontItem[] | null
}

interface LiveRoomQuery {
  pageNo?: number
  pageSize?: number
  searchWord?: string
}

/** Answers the room that is on air, if there is one. */
export const getLive = post<{feedsImg?: string; outNo?: string | number | null} | null, {}>(
  '/api/live/streaming/general',
)

export const postApiLiveStreamingPage = post<{data: LiveRoom[]; total: number}, LiveRoomQuery>(
  '/api/live/streaming/list-by-time',
)
