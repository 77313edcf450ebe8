import {badgeOf, dateLineOf} from './status'

const now = new Date(2026, 5, 14, 9).getTime()
const evening = (day: number) => new Date(2026, 5, day, 19, 30).getTime()

test.each([
  {room: {status: 'LIVING', startTime: now}, badge: 'common.product.living', date: ''},
  {room: {status: 'LIVE', startTime: now}, badge: 'common.product.living', date: ''},
  {room: {status: 'SUSPEND', startTime: now}, badge: 'common.product.living', date: ''},
  {room: {status: 'WAITING', startTime: evening(14)}, badge: 'live.status.pre', date: '19:30'},
  {room: {status: 'WAITING', startTime: evening(15)}, badge: 'live.status.pre', date: '6月15日 19:30'},
  {room: {status: 'WAITING'}, badge: 'live.status.pre', date: ''},
  {room: {status: 'COMPLETED', startTime: evening(2)}, badge: 'live.status.review', date: '6月02日'},
  {room: {status: 'COMPLETED', startTime: evening(2), closeReplay: 1}, badge: 'live.status.end', date: '6月02日'},
] as const)(
  'a room with the status $room.status has the badge "$badge" and the date "$date"',
  ({room, badge, date}) => {
    expect([badgeOf(room)?.text, dateLineOf(room, now)]).toEqual([badge, date])
  },
)
