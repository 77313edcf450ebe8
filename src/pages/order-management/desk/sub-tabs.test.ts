import {subTabsOf} from './sub-tabs'

test.each([
  {why: 'the store checks nothing', type: 'PICK_UP', counts: {pickUpNumMap: {WAIT_REVIEW: -1}}, review: undefined},
  {why: 'the same as a text', type: 'PICK_UP', counts: {pickUpNumMap: {WAIT_REVIEW: '-1'}}, review: undefined},
  {why: 'no word of it', type: 'FLASH', counts: {}, review: undefined},
  {why: 'nothing to check now', type: 'EXPRESS', counts: {expressNumMap: {WAIT_REVIEW: 0}}, review: '待复核 '},
  {why: 'too many to tell', type: 'FLASH', counts: {flashNumMap: {WAIT_REVIEW: 250}}, review: '待复核 99+'},
] as const)('the tab of goods to check: $why', ({type, counts, review}) => {
  expect(subTabsOf(type, counts).find(({key}) => key === 'WAIT_REVIEW')?.title).toBe(review)
})
