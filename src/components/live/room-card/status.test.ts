/*
 * Checks the badge and the date of a live room for various statuses, including a waiting room
 * without a start time and a finished one whose replay is closed.
 */
import {t} from '@/services/intl'
import {badgeOf, dateLineOf} from './status'

const now = new Date(2026, 5, 14, 9).getTime()
/**
 * The month is the same as that of `now`, so 14 is today, 15 is tomorrow and 2 is past.
 */
const evening = (day: number) => new Date(2026, 5, day, 19, 30).getTime()

test.each([
  {room: {status: 'LIVING', startTime: now}, badge: '直播中', date: ''},
  {room: {status: 'LIVE', startTime: now}, badge: '直播中', date: ''},
  {room: {status: 'SUSPEND', startTime: now}, badge: '直播中', date: ''},
  {room: {status: 'WAITING', startTime: evening(14)}, badge: '预告', date: '19:30'},
  {room: {status: 'WAITING', startTime: evening(15)}, badge: '预告', date: '6月15日 19:30'},
  {room: {status: 'WAITING'}, badge: '预告', date: ''},
  {room: {status: 'COMPLETED', startTime: evening(2)}, badge: '回放', date: '6月02日'},
  {room: {status: 'COMPLETED', startTime: evening(2), closeReplay: 1}, badge: '已结束', date: '6月02日'},
] as const)(
  'a room with the status $room.status has the badge "$badge" and the date "$date"',
  ({room, badge, date}) => {
    // Passing `now` fixes which day is today, so the result doesn't depend on the clock. The `!`
    // holds because every status in the table has a badge.
    expect([t(badgeOf(room)!.text), dateLineOf(room, now)]).toEqual([badge, date])
  },
)
