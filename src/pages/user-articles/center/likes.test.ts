/*
 * Checks how like counts are written and how a press changes them.
 */
import {formatLikes, getLikes} from './likes'

test.each([
  [0, ''],
  [9999, '9999'],
  [10_000, '1w+'],
  [19_999, '1w+'],
])('%s likes are written as "%s"', (count, text) => expect(formatLikes(count)).toBe(text))

// The 5 loaded likes already include an earlier like of the user, so taking that back gives 4,
// while a new one gives 6.
test.each([
  {operated: ['LOOK', 'LIKE'], now: undefined, isLiked: true, count: 5},
  {operated: ['LOOK', 'LIKE'], now: false, isLiked: false, count: 4},
  {operated: ['LOOK'], now: true, isLiked: true, count: 6},
  {operated: null, now: false, isLiked: false, count: 5},
])('an article with $operated, then liked: $now, has $count likes', ({operated, now, ...likes}) =>
  expect(getLikes({id: 1, likeCount: 5, operated}, now)).toEqual(likes),
)
