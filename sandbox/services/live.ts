import {picture} from '../pictures'
import type {Call, Service} from '../service'
import {coverOf, liveRoom} from '../views/live-room'

function findFeaturedRoom({data, now}: Call<{}>) {
  const room = Object.values(data.liveRooms).find(
    (one) => now >= (one.featuredAt ?? Infinity) && liveRoom(one, now).status === 'LIVING',
  )
  return room && {outNo: liveRoom(room, now).outNo, feedsImg: picture.livePoster(coverOf(room))}
}

export const live: Service = {
  'POST /api/live/streaming/general': findFeaturedRoom,
}
