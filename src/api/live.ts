import {post} from './endpoint'
import type {FrontItem} from './item/search'

export interface LiveRoom {
  id: number
  /** "LIVE" and "LIVING" say the same. */
  status?: 'LIVE' | 'LIVING' | 'SUSPEND' | 'WAITING' | 'COMPLETED'
  /** It can't be watched afterwards. */
  closeReplay?: boolean | number | null
  startTime?: number
  shareImg?: string | null
  name?: string
  anchorName?: string
  /** The number by which the mini program opens it. */
  outNo?: string | number | null
  /** What the host shows. */
  shopItemLiveVoList?: FrontItem[] | null
}

interface LiveRoomQuery {
  pageNo?: number
  pageSize?: number
  /** In the room's name or its host's. */
  searchWord?: string
}

/** The room that is on air, if there is one. */
export const getLive = post<{feedsImg?: string; outNo?: string | number | null} | null, {}>(
  '/api/live/streaming/general',
)

export const postApiLiveStreamingPage = post<{data: LiveRoom[]; total: number}, LiveRoomQuery>(
  '/api/live/streaming/list-by-time',
)
