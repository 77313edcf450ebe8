/*
 * Checks the notice period around the end of a month, then the whole page with its notice, its
 * tabs and its retry. openPage returns sent, through which the tests look at the requests, and
 * takes a before function that prepares data, the clock or failures.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'
import {noticePeriod} from './notice-period'

const card = {cardNo: '310000900011', merchantId: 31, id: 90001, retailFormatId: 1}

// At 23:00 on 31 December less than a whole day is left, so the difference is 0 and the fallback
// of 30 days leads to 30 January. At noon on 1 February 27 whole days are left, which leads to the
// 28th.
test.each([
  {now: '2026-12-30T00:00', days: 1, end: '2026-12-31'},
  {now: '2026-12-31T23:00', days: 30, end: '2027-01-30'},
  {now: '2026-02-01T12:00', days: 27, end: '2026-02-28'},
])('at $now in China, points are announced that expire within $days days, until $end', ({now, days, end}) => {
  // The explicit offset makes this a time in China, whatever the time zone of the machine that
  // runs the test.
  expect(noticePeriod(Date.parse(`${now}+08:00`))).toEqual({days, end})
})

test('the page shows the points that expire soon, and the records of the card', async () => {
  const {sent} = await openPage('PointsRecordPage', card, {as: mobiles.shopper})
  expect(screen.getByText(/^您有40积分将于\d{4}-\d\d-\d\d过期，尽快使用嗷～$/)).toBeVisible()
  expect(screen.getByRole('button', {name: '兑换健康豆'})).toBeVisible()
  await press('权益积分')
  expect(screen.getByText('完成健康问卷')).toBeVisible()
  expect(screen.queryByText('购物')).toBeNull()
  // Switching tabs must ask for page 1 again with the new filter, so the last request is the one
  // that counts.
  expect(sent('*/integrals/detail').at(-1)?.body).toMatchObject({operateTypeDict: 'online', pageNo: 1, pageSize: 10})
})

test('points that expire next month aren’t announced yet', async () => {
  // The period runs to 31 January. The 40 points that expire on the 25th fall within it and the 7
  // of 5 February don't, so the notice says 40 and not 47.
  const now = Date.parse('2027-01-10T12:00:00')
  const points = [
    {amount: 40, expiresAt: Date.parse('2027-01-25')},
    {amount: 7, expiresAt: Date.parse('2027-02-05')},
  ].map((entry, id) => ({...entry, id, at: 0, reason: '购物', merchantId: 31}))
  await openPage('PointsRecordPage', card, {
    as: mobiles.shopper,
    before({setData}) {
      // The clock has to be set before the page renders, since the period is worked out during the
      // render.
      jest.setSystemTime(now)
      return setData({users: {90001: {points}}})
    },
  })
  expect(screen.getByText(/^您有40积分将于2027-01-31过期/)).toBeVisible()
})

test('a page opened by a link loads the balance itself, and again on a retry', async () => {
  // The cast lets in integral, which the route's type doesn't have. The page must not show its
  // 99999 but the 1280 that it loads.
  await openPage('PointsRecordPage', {cardNo: '310000900011', merchantId: 31, integral: '99999'} as never, {
    as: mobiles.shopper,
    async before({trouble}) {
      // Each path fails once only, so the first view has no balance and the retry succeeds.
      for (const path of ['*/integral/query', '*/integrals/detail']) await trouble(path, {does: 'fail', times: 1})
    },
  })
  expect(screen.getByText('-')).toBeVisible()
  await press('重试')
  expect(screen.getByText('1280')).toBeVisible()
})
