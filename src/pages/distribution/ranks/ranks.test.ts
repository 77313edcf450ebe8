/*
 * Plays through the ranking page in a sandbox: its end, a user without a place, a failed load and
 * a long absence. Each test opens the page anew as an employee.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press, scrollToEnd, visitOtherApp} from '@/testing/open-page'

const as = mobiles.employee

test('a ranking ends with its hundredth place', async () => {
  const {sent} = await openPage('DistributionRankList', {}, {as})
  // Opening loads places 1 to 10, and nine more pages reach 100. The scrolls beyond that would
  // reveal a request too many.
  for (let page = 0; page < 11; page++) await scrollToEnd()
  expect(sent('*/rank/profit')).toHaveLength(10)
  expect(screen.getByText('100')).toBeVisible()
  expect(screen.queryByText('101')).toBeNull()
  expect(screen.getByText('到底了')).toBeVisible()
  expect(screen.getByText('用户已注销')).toBeVisible()
})

test('without a place of their own, distributors see only the ranking', async () => {
  // getRanking turns the empty personalRank into undefined, so no own entry is drawn, not even the
  // text for having no place.
  const data = {rankVOPaging: {data: [{rank: 1, distributorName: '青禾'}], total: 1}, personalRank: {}}
  await openPage('DistributionRankList', {}, {as, before: ({trouble}) => trouble('*/rank/*', {does: 'answer', data})})
  expect(screen.getByText('青***')).toBeVisible()
  expect(screen.queryByText('暂未入榜')).toBeNull()
})

test('a ranking that failed to load shows no rows of the last one, and can be loaded again', async () => {
  const {sandbox, sent} = await openPage('DistributionRankList', {}, {as})
  // Only one request fails, so the retry below succeeds.
  await sandbox.trouble('*/rank/customer', {does: 'fail', times: 1})
  await press('客户排行')
  expect(screen.queryByText(/\*\*\*/)).toBeNull()
  await press('重试')
  expect(screen.getAllByText(/^[1-9]\d*人$/).length).toBeGreaterThan(9)
  await press('上月')
  expect(sent('*/rank/customer').at(-1)?.query).toEqual({pageNo: '1', dateType: 'LAST_MONTH'})
})

test('all places that had loaded are still there after a while in another app', async () => {
  await openPage('DistributionRankList', {}, {as})
  const countPlaces = () => screen.getAllByText(/^¥/).length - 1 // One is the distributor's own.
  await scrollToEnd()
  await scrollToEnd()
  await visitOtherApp(60 * 60_000)
  // One page from opening and two from scrolling make 3 × 10 places. The next scroll must then add
  // the fourth page.
  expect(countPlaces()).toBe(30)
  await scrollToEnd()
  expect(countPlaces()).toBe(40)
})
