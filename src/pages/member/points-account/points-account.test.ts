/*
 * Checks the wording for each direction and status by calling describe directly, then opens the
 * page to see that scrolling loads one page after another. describe is imported as read, because
 * under its own name it would hide Jest's global function.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, scrollToEnd} from '@/testing/open-page'
import {describe as read} from './describe'

/**
 * Midnight in China is still 4 January in UTC, so the note reads 2027-01-05 only if the day is
 * worked out for China.
 */
const expireDate = Date.parse('2027-01-05T00:00+08:00')

test.each([
  {direction: 'UP', status: 'SUCCESS', amount: '+45', tone: 'red'},
  {direction: 'UP', status: 'EXPIRED', amount: '已过期   +45', tone: 'red'},
  {direction: 'UP', status: 'CANCEL', amount: '已取消   +45', tone: 'grey'},
  {direction: 'UP', status: 'FROZEN', amount: '+45', tone: 'grey'},
  {direction: 'DOWN', status: 'SUCCESS', amount: '-45', tone: 'green'},
  {direction: 'DOWN', status: 'EXPIRED', amount: '-45', tone: 'green'},
  {direction: 'DOWN', status: 'CANCEL', amount: '已取消   -45', tone: 'grey'},
  {direction: 'DOWN', status: 'FROZEN', amount: '已冻结   -45', tone: 'grey'},
] as const)('a change $direction in the state $status is written as $amount', ({direction, status, ...look}) =>
  expect(read({totalAmt: 45, transDetailStatusDict: status, expireDate}, direction)).toEqual({
    ...look,
    note: direction === 'UP' ? '过期时间:2027-01-05' : undefined,
  }),
)

test('the list shows the member’s points, and loads all pages', async () => {
  const {sent} = await openPage('PointsRunningAccountPage', {}, {as: mobiles.shopper})
  // Opening the page loads page 1, so two scrolls bring pages 2 and 3.
  for (const _ of [2, 3]) await scrollToEnd()
  expect(screen.getByText('没有更多了...')).toBeVisible()
  // toMatchObject ignores further fields in a body but compares the length of the arrays, so a
  // fourth request would fail the test.
  expect(sent('*/trans/detail/paging').map(({body}) => body)).toMatchObject(
    [1, 2, 3].map((no) => ({
      operateTypeDict: {value: 'UP'},
      ownerId: {value: 70001},
      queryParams: {page: {no, size: 10}, order: {field: 'createdAt', asc: false}},
    })),
  )
})
