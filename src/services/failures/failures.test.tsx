/*
 * Makes requests fail on opened pages and checks where people read the reason: in place of missing
 * content, or as a toast over content that is still there. The later tests follow the timing and
 * stacking of toasts, which last 3000 ms from the latest failure.
 */
import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {Toast} from '@/kit/toast'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const message = '系统正在结算，请在明天上午九点以后再试'
const refusal = {does: 'fail', message} as const
const ADDRESSES = '/api/basic/address/list'
const toast = () => screen.queryByTestId('toast-message')

test.each<{what: string; route: RouteName; path: string; params?: object}>([
  {what: 'an answer', route: 'AddressManage', path: ADDRESSES},
  {what: 'a list', route: 'PatientList', path: '/api/*patient*'},
  {what: 'the cart', route: 'Cart', path: '/api/trade/cart/*'},
  {what: 'an item', route: 'ItemDetail', path: '*/shopItem/static', params: {shopId: 301, shopItemId: 10701}},
])('$what that fails to load gives the reason in its place, and not as a toast', async ({route, path, params}) => {
  // The trouble starts before the page opens, so there is no earlier content that could stay.
  const options: Options = {as: mobiles.shopper, before: (sandbox) => sandbox.trouble(path, refusal)}
  await openPage(route as 'About', params as undefined, options)
  expect(screen.getByText(message)).toBeVisible()
  expect(toast()).toBeNull()
})

test('a failure that leaves the old content on the page shows as a toast', async () => {
  const {sandbox} = await openPage('AddressManage', undefined, {as: mobiles.shopper})
  await sandbox.trouble(ADDRESSES, refusal)
  // Leaving and coming back makes the page read its addresses again, this time in vain.
  await change(() => NavigationService.push('About'))
  await change(NavigationService.goBack)
  expect(screen.getAllByRole('button', {name: /编辑/})[0]).toBeVisible()
  expect(toast()).toHaveTextContent(message)
})

test('a failure of the page waits until people have read the message of their press, and is dropped if they leave', async () => {
  const {sandbox} = await openPage('AddressManage', undefined, {as: mobiles.shopper})
  await sandbox.trouble(ADDRESSES, refusal)
  const newest = () => screen.queryAllByTestId('toast-message').at(-1)
  // In the first round the person stays, and the reason follows once the success message has gone.
  // In the second they leave while that message still shows, and the waiting reason must never
  // appear.
  for (const isLeft of [false, true]) {
    await change(() => NavigationService.push('About'))
    Toast.success('发货成功！')
    await change(NavigationService.goBack)
    expect(newest()).toHaveTextContent('发货成功！')
    if (isLeft) await change(() => NavigationService.push('About'))
    await pass(3500)
    if (isLeft) expect(newest()).toBeUndefined()
    else expect(newest()).toHaveTextContent(message)
    // Lets the reason of this round run out, so that the next round starts without a toast.
    await pass(3500)
  }
})

test('after a press that fails again, the reason stays as long as after the first', async () => {
  const {sandbox} = await openPage('OrderDetail', {orderId: 700100}, {as: mobiles.shopper})
  await sandbox.trouble('*/order/cancel', refusal)
  // The second failure comes about 2000 ms after the first, and the check at about 4000 ms. The
  // first timer alone would have closed the toast at 3000 ms; started anew, it runs until about
  // 5000 ms.
  for (const _ of [1, 2]) {
    await press('取消订单')
    await press('取消订单')
    await pass(2000)
  }
  expect(toast()).toHaveTextContent(message)
})

test('a press that fails again for an earlier reason hides the newer one', async () => {
  const {sandbox} = await openPage('OrderDetail', {orderId: 700100}, {as: mobiles.shopper})
  // No time passes between the failures, so the first toast still lies under the second when its
  // reason comes back. It has to be closed and shown anew to end on top.
  for (const reason of [message, '系统繁忙', message]) {
    await sandbox.trouble('*/order/cancel', {does: 'fail', message: reason, times: 1})
    await press('取消订单')
    await press('取消订单')
  }
  expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent(message) // The others lie below it.
})
