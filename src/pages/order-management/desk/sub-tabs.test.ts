/*
 * Checks when the `WAIT_REVIEW` sub-tab appears and how its title shows the count, with the real
 * `ORDER_TABS` and texts.
 */
import {subTabsOf} from './sub-tabs'

test.each([
  {why: 'the store checks nothing', type: 'PICK_UP', counts: {pickUpNumMap: {WAIT_REVIEW: -1}}, review: undefined},
  {
    why: 'the store checks nothing, told as a text',
    type: 'PICK_UP',
    counts: {pickUpNumMap: {WAIT_REVIEW: '-1'}},
    review: undefined,
  },
  {why: 'the backend sends no count', type: 'FLASH', counts: {}, review: undefined},
  {why: 'nothing to check now', type: 'EXPRESS', counts: {expressNumMap: {WAIT_REVIEW: 0}}, review: '待复核 '},
  {why: 'more than 99 orders', type: 'FLASH', counts: {flashNumMap: {WAIT_REVIEW: 250}}, review: '待复核 99+'},
] as const)('the tab of goods to check shows its count, or is missing: $why', ({type, counts, review}) => {
  // A missing tab gives `undefined` through `?.`, so one assertion covers both outcomes. For a
  // count of 0 the title keeps the space before the empty number.
  expect(subTabsOf(type, counts).find(({key}) => key === 'WAIT_REVIEW')?.title).toBe(review)
})
