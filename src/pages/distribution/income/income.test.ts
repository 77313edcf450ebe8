/*
 * Opens the income page in a sandbox and checks the texts on the screen along with the queries
 * that were sent. The order of the presses matters, because a later query keeps the filter that an
 * earlier press has set.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'

test('status and day filter the list together, and the subtotal belongs to the rows', async () => {
  const sale = {at: 0, settledAt: 1, customerId: 83001, level: 1, shopSkuId: 105011, quantity: 1} as const
  // Amounts are in hundredths, so 4_50 and 3_00 make the subtotal of ¥7.50. Neither sale counts
  // for yesterday or the last seven days, which is why those tabs empty the list.
  const sold = [
    {...sale, id: 1, amount: 4_50, paid: 80_00},
    {...sale, id: 2, amount: 3_00, paid: 50_00},
  ]
  const {sandbox, sent} = await openPage(
    'DistributionIncome',
    {status: 'settled'},
    {
      as: mobiles.employee,
      async before({getData, setData}) {
        const {commissions} = (await getData()).users[90002]!
        // Only the settled commissions are exchanged. The unsettled ones stay, because the end of
        // the test needs several of them.
        await setData({users: {90002: {commissions: [...sold, ...commissions.filter((one) => !one.settledAt)]}}})
      },
    },
  )
  expect(textsOnScreen()).toMatch(
    /小计: +\| \+¥7.50 .+ \+¥4.50 .+ 订单金额 \| ¥80.00 \| [^|]+ \| 已结算 .+ \+¥3.00 .+ 订单金额 \| ¥50.00/,
  )
  await press('昨天')
  await press('近七天')
  expect(screen.getByText('¥0.00')).toBeVisible()
  expect(screen.getByText('暂无收益明细')).toBeVisible()

  // One request fails and the next succeeds, so the retry brings rows. In between, the subtotal
  // must be a dash and not zero. Both requests count as sent, hence the two equal pairs at the
  // end.
  await sandbox.trouble('*/page-with-summary', {does: 'fail', times: 1})
  await press('未结算')
  expect(screen.getByText('-')).toBeVisible()
  await press('重试')
  expect(screen.getAllByText(/^订单号: /).length).toBeGreaterThan(1)
  expect(sent('*/page-with-summary').map(({query}) => [query.status, query.dateType])).toEqual([
    ['SETTLE', undefined],
    ['SETTLE', 'YESTERDAY'],
    ['SETTLE', 'RECENT_7_DAYS'],
    ['TO_SETTLE', 'RECENT_7_DAYS'],
    ['TO_SETTLE', 'RECENT_7_DAYS'],
  ])
})

test('a press on the selected status loads the list again, and a link can change the status', async () => {
  const {sent} = await openPage('DistributionIncome', {status: 'unsettled'}, {as: mobiles.employee})
  // This status is selected already, so the press changes no filter and still has to send a second
  // TO_SETTLE.
  await press('未结算')
  await change(() => NavigationService.navigate('DistributionIncome', {status: 'settled'}))
  expect(sent('*/page-with-summary').map(({query}) => query.status)).toEqual(['TO_SETTLE', 'TO_SETTLE', 'SETTLE'])
})
