import {post} from './endpoint'

export interface LiveRoom {
  id: number
  status?: 'LIVING' | 'SUSPEND' | 'WAITING' | 'COMPLETED'
  /** It can't be watched afterwards. */
  closeReplay?: boolean | number | null
  startTime?: number
  shareImg?: string | null
  name?: string
  anchorName?: string
  /** The number by which the mini program opens it. */
  outNo?: string | number | null
}

/** The room that is on air, if there is one. */
export const getLive = post<{feedsImg?: string; outNo?: string | number | null} | null, {}>(
  '/api/live/streaming/general',
)
