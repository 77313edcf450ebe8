/*
 * Finds live rooms, either the one to feature now or a list by name and host with the goods of
 * each room. Whether a room is on air is worked out from the time of each call, so moving the
 * clock changes the answers without any change to the rooms.
 */
import {sortBy} from 'es-toolkit'
import type {postApiLiveStreamingPage} from '@/api/live'
import {picture} from '../pictures'
import {page, type Call, type Service} from '../service'
import {search} from '../trade/search'
import {frontItem} from '../views/front-item'
import {coverOf, liveRoom} from '../views/live-room'

function findFeaturedRoom({data, now}: Call<{}>) {
  // A room without featuredAt gets Infinity, which no time reaches, so it is never featured. Of
  // several that qualify, the first in the data wins.
  const room = Object.values(data.liveRooms).find(
    (one) => now >= (one.featuredAt ?? Infinity) && liveRoom(one, now).status === 'LIVING',
  )
  return room && {outNo: liveRoom(room, now).outNo, feedsImg: picture.livePoster(coverOf(room))}
}

/** Rooms that are over come last, the latest first. */
function findRooms({data, body, mall, now}: Call<Parameters<typeof postApiLiveStreamingPage>[0]>) {
  const word = body.searchWord?.trim() ?? ''
  // The line break between the two names keeps a word from matching across the end of one and the
  // start of the other.
  const found = Object.values(data.liveRooms).filter(({name, anchorName}) => `${name}\n${anchorName}`.includes(word))
  const isOver = ({endAt}: (typeof found)[0]) => now >= endAt
  // false sorts before true, so rooms that are over go last. Their start is negated: of starts 100
  // and 200, -200 comes before -100, the later one first.
  const rooms = sortBy(found, [isOver, (room) => (isOver(room) ? -room.startAt : room.startAt)])
  return page(rooms, body, (room) => ({
    ...liveRoom(room, now),
    shopItemLiveVoList: search(data, {varietyIds: room.productIds}, mall).map((goods) =>
      frontItem(data, goods, mall, now),
    ),
  }))
}

export const live: Service = {
  'POST /api/live/streaming/general': findFeaturedRoom,
  'POST /api/live/streaming/list-by-time': findRooms,
}
