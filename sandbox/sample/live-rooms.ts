/*
 * Makes the sample live rooms with times relative to `now`, so that each room stays in the same
 * state whenever a session begins. Two helpers give the start and end that are spread into the
 * rooms.
 */
import type {LiveRoom} from '../records/content'
import {DAY, HOUR, MINUTE, startOfDay} from '../time'

/**
 * Rooms 1 and 5 are on air, and 5 has a break. Rooms 2 and 6 are still to come. Rooms 3 and 7 can be watched again,
 * room 4 can't.
 */
// oxfmt-ignore
export function liveRooms(now: number): LiveRoom[] {
  // `onAir(25)` began 25 minutes ago and goes on for 6 more hours, so room 1's `featuredAt`, 10
  // minutes ahead, falls within the broadcast.
  const onAir = (minutes: number) => ({startAt: now - minutes * MINUTE, endAt: now + 6 * HOUR})
  const inTheEvening = (days: number) => {
    // 19.5 hours after the start of the day is 19:30, and the room ends at 21:30. Use 1 or more
    // for a coming room and -1 or less for a past one, since with 0 the state would depend on the
    // time of day.
    const startAt = startOfDay(now) + days * DAY + 19.5 * HOUR
    return {startAt, endAt: startAt + 2 * HOUR}
  }
  return [
    {id: 1, name: '换季药箱怎么备', anchorName: '林药师', ...onAir(25), featuredAt: now + 10 * MINUTE,
      productIds: [501, 402, 703], cover: {slogan: '家庭小药箱 药师带你备齐', hue: 'teal'}},
    {id: 2, name: '在家怎样测血压', anchorName: '周药师', ...inTheEvening(1),
      productIds: [701, 704, 702], cover: {slogan: '血压测得准 手把手教你', hue: 'blue'}},
    {id: 3, name: '枸杞西洋参怎么挑', anchorName: '沈药师', ...inTheEvening(-2),
      productIds: [601, 602, 604], cover: {slogan: '应季滋补课 好料这样挑', hue: 'orange'}},
    {id: 4, name: '宝宝皮肤护理十问', anchorName: '许药师', ...inTheEvening(-5), closeReplay: true,
      productIds: [901, 906, 907], cover: {slogan: '宝宝护肤课 新手爸妈十问', hue: 'rose'}},
    {id: 5, name: '维生素和鱼油，你真的需要补吗', anchorName: '顾营养师', ...onAir(70), isPaused: true,
      productIds: [503, 502, 507], cover: {slogan: '营养怎么补 缺什么补什么', hue: 'green'}},
    {id: 6, name: '一口好牙：刷牙之外还要做什么', anchorName: '陆药师', ...inTheEvening(3),
      productIds: [1002, 1004, 1001], cover: {slogan: '护好一口牙 清洁三步走', hue: 'violet'}},
    {id: 7, name: '爸妈的关节和骨骼怎么养', anchorName: '林药师', ...inTheEvening(-9),
      productIds: [1201, 1205, 1203], cover: {slogan: '骨骼关节课 陪爸妈走更远', hue: 'gold'}},
  ]
}
