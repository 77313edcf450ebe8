import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'
import {restOfMonth} from './rest-of-month'

test.each([
  {now: '2026-12-30T00:00:00', days: 1},
  {now: '2026-12-31T00:00:00', days: 0},
  {now: '2026-02-01T12:00:00', days: 27},
])('at $now, the month has $days whole days left', ({now, days}) =>
  expect(restOfMonth(new Date(now).getTime()).days).toBe(days),
)

test('the page shows the points that expire soon, and the records of the card', async () => {
  const card = {cardNo: '310000900011', merchantId: 31, id: 90001, retailFormatId: 1}
  const {sent} = await openPage('PointsRecordPage', card, {as: mobiles.shopper})
  expect(screen.getByText(/^您有40积分将于\d{4}-\d\d-\d\d过期，尽快使用嗷～$/)).toBeVisible()
  expect(screen.getByRole('button', {name: '兑换健康豆'})).toBeVisible()
  await press('权益积分')
  expect(screen.getByText('完成健康问卷')).toBeVisible()
  expect(screen.queryByText('购物')).toBeNull()
  expect(sent('*/integrals/detail').at(-1)?.body).toMatchObject({operateTypeDict: 'online', pageNo: 1, pageSize: 10})
})

test('a page opened by a link loads the balance itself, and again on a retry', async () => {
  await openPage('PointsRecordPage', {cardNo: '310000900011', merchantId: 31, integral: '99999'} as never, {
    as: mobiles.shopper,
    async before({trouble}) {
      for (const path of ['*/integral/query', '*/integrals/detail']) await trouble(path, {does: 'fail', times: 1})
    },
  })
  expect(screen.getByText('-')).toBeVisible()
  await press('重试')
  expect(screen.getByText('1280')).toBeVisible()
})
