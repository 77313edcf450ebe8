/*
 * Checks that two uses counted at the same moment both reach storage, whether it held nothing,
 * broken JSON or earlier days.
 */
import dayjs from 'dayjs'
import {storage} from '@/platform/storage'
import {countUse} from '.'

const daysAgo = (days: number) => dayjs().startOf('day').subtract(days, 'day').valueOf()

// In the last case the entry from eight days ago is dropped, and today's 3 becomes 5.
test.each([
  {stored: null, now: [{time: daysAgo(0), count: 2}]},
  {stored: '[{"time', now: [{time: daysAgo(0), count: 2}]},
  {
    stored: JSON.stringify([daysAgo(8), daysAgo(6), daysAgo(0)].map((time) => ({time, count: '3'}))),
    now: [
      {time: daysAgo(6), count: 3},
      {time: daysAgo(0), count: 5},
    ],
  },
])('two uses at once are both counted after $stored', async ({stored, now}) => {
  if (stored) await storage.set('usePosition', stored)
  await Promise.all([countUse('usePosition'), countUse('usePosition')])
  expect(JSON.parse((await storage.get('usePosition'))!)).toEqual(now)
})
