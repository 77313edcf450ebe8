import {picture} from '../pictures'
import type {Call, Service} from '../service'
import {liveRoom} from '../views/live-room'

function findRoomOnAir({data, now}: Call<{}>) {
  const rooms = Object.values(data.liveRooms).map((room) => liveRoom(room, now))
  const room = rooms.find(({status}) => status === 'LIVING')
  return room && {outNo: room.outNo, feedsImg: picture.liveHost(room.id, data.liveRooms[room.id].cover.hue)}
}

export const live: Service = {
  'POST /api/live/streaming/general': findRoomOnAir,
}
