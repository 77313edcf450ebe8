/*
 * Runs the after-sales lists as a shopper: withdrawing a request, opening one from the history,
 * and following a link while a search is already open.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper

test('a withdrawn request shows as withdrawn at once, and can only be looked at', async () => {
  const {sent} = await openPage('SearchAfterSales', {keyword: '711900'}, {as, also: ['ASDetail']})
  await press('撤销申请')
  expect(screen.getByText('西洋参片 100g x1')).toBeOnTheScreen()
  await press('再想想')
  // Backing out of the question must not send anything.
  expect(sent('*/revoke')).toHaveLength(0)
  await press('撤销申请')
  // The first press opens the question again, the second confirms it.
  await press('撤销申请')
  expect(sent('*/revoke').map(({body}) => body)).toMatchObject([{id: 711900}])
  expect(screen.getByText('售后取消')).toBeVisible()
  expect(screen.queryByText('撤销申请')).toBeNull()
  await press('查看详情')
  expect(screen.getByText('您的售后已取消')).toBeVisible()
})

test('an after-sale in the history opens', async () => {
  await openPage('AfterSales', {}, {as, also: ['ASDetail']})
  await press('历史退款/售后')
  await press(screen.getByRole('link', {name: /x1/}))
  expect(screen.getByText('您的售后已完成')).toBeVisible()
})

test('a link from another order shows that order’s after-sales', async () => {
  await openPage('SearchAfterSales', {keyword: '711900'}, {as})
  expect(screen.getByText('待商家审核')).toBeVisible()
  // The search page is already on top, so this changes its params instead of opening it anew. The
  // list must follow the new keyword and drop the earlier result.
  await change(() => NavigationService.navigate('SearchAfterSales', {keyword: '712100'}))
  expect(screen.getByText('待商家验货')).toBeVisible()
  expect(screen.queryByText('待商家审核')).toBeNull()
})
