import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'

test('status and day filter the list together, and the subtotal belongs to the rows', async () => {
  const {sandbox, sent} = await openPage('DistributionIncome', {status: 'settled'}, {as: mobiles.employee})
  expect(screen.getAllByText(/^订单号: /).length).toBeGreaterThan(5)
  await press('近七天')
  expect(screen.getByText('¥0.00')).toBeVisible()
  expect(screen.getByText('暂无收益明细')).toBeVisible()

  await sandbox.trouble('*/page-with-summary', {does: 'fail', times: 1})
  await press('未结算')
  expect(screen.getByText('-')).toBeVisible()
  await press('重试')
  expect(screen.getAllByText(/^订单号: /).length).toBeGreaterThan(1)
  expect(sent('*/page-with-summary').map(({query}) => [query.status, query.dateType])).toEqual([
    ['SETTLE', undefined],
    ['SETTLE', 'RECENT_7_DAYS'],
    ['TO_SETTLE', 'RECENT_7_DAYS'],
    ['TO_SETTLE', 'RECENT_7_DAYS'],
  ])
})

test('a press on the selected status loads the list again, and a link can change the status', async () => {
  const {sent} = await openPage('DistributionIncome', {status: 'unsettled'}, {as: mobiles.employee})
  await press('未结算')
  await change(() => NavigationService.navigate('DistributionIncome', {status: 'settled'}))
  expect(sent('*/page-with-summary').map(({query}) => query.status)).toEqual(['TO_SETTLE', 'TO_SETTLE', 'SETTLE'])
})
