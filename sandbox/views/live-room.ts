/*
 * Shows a stored live room as the API record, working out its status from the clock on each call.
 */
import type {LiveRoom as LiveRoomRecord} from '@/api/live'
import {picture} from '../pictures'
import type {LiveRoom} from '../records/content'
import {pictured} from '../sample/pages/parts'

export const coverOf = ({id, cover, productIds}: LiveRoom) => ({...cover, host: id, goods: productIds.map(pictured)})

export function liveRoom(room: LiveRoom, now: number): LiveRoomRecord {
  const {id, name, anchorName, startAt, closeReplay} = room
  return {
    id,
    outNo: String(6000 + id),
    name,
    anchorName,
    status: statusOf(room, now),
    startTime: startAt,
    closeReplay,
    shareImg: picture.liveCover(coverOf(room)),
  }
}

function statusOf({startAt, endAt, isPaused}: LiveRoom, now: number) {
  // The start belongs to the broadcast and the end doesn't: from 100 to 200, time 100 is LIVING
  // and 200 is COMPLETED. A pause shows only in between.
  if (now < startAt) return 'WAITING'
  if (now >= endAt) return 'COMPLETED'
  return isPaused ? 'SUSPEND' : 'LIVING'
}
