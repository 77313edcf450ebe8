/*
 * Checks `addMoves` with single switches of stores, from the moves known before to those known
 * after.
 */
import {addMoves} from './moved-goods'

// In the fourth case `before` leads from 2 to 3 already, so the move from 2 to 4 also turns each 3
// into 4.
test.each<Record<'before' | 'moves' | 'codes' | 'after', Record<string, number>> & {why: string}>([
  {why: 'a first switch', before: {}, moves: {1: 2}, codes: {SG1: 1}, after: {1: 2, SG1: 2}},
  {why: 'a second switch', before: {1: 2, SG1: 2}, moves: {2: 3}, codes: {SG1: 2}, after: {1: 3, 2: 3, SG1: 3}},
  {why: 'a switch back', before: {1: 2, SG1: 2}, moves: {2: 1}, codes: {SG1: 2}, after: {1: 1, 2: 1, SG1: 1}},
  {
    why: 'a switch after one without an answer',
    before: {1: 3, 2: 3, SG1: 3},
    moves: {2: 4},
    codes: {SG1: 2},
    after: {1: 4, 2: 4, SG1: 4},
  },
  {
    why: 'another store’s goods stay',
    before: {1: 2, SG1: 2},
    moves: {11: 12},
    codes: {SG11: 11},
    after: {1: 2, SG1: 2, 11: 12, SG11: 12},
  },
])('each SKU leads to the store that was chosen last: $why', ({before, moves, codes, after}) =>
  expect(addMoves(before, moves, codes)).toEqual(after),
)
