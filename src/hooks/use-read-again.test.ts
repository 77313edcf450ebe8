/*
 * Opens whole pages on a sandbox backend, changes or disturbs that backend behind their back, and
 * checks when they read their content again. Three things can lead to a new read: a return to the
 * app after more than `LONG_MS`, the end of a change that was still being sent when the screen
 * came up, and a failed press. Absences are therefore chosen around the limit of five minutes. A
 * picture choice or an upload under way holds the read back.
 */
import {act, renderHook, screen} from '@testing-library/react-native'
import {delay} from 'es-toolkit/promise/delay'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import {markUnderWay} from '@/platform/under-way'
import {change, leaveAndReturn, mobiles, openPage, pass, press, scrollToEnd, visitOtherApp} from '@/testing/open-page'
import {useReadAgain} from './use-read-again'

/**
 * This is a mobile number: `openPage` takes it, and the cart test finds the user's record by it.
 */
const as = mobiles.shopper
const item = {shopId: 301, shopItemId: 10701}
const MINUTE = 60_000
const NIGHT = 8 * 60 * MINUTE

test('a cart that another phone has emptied is empty after a night', async () => {
  const {sandbox} = await openPage('Cart', {}, {as})
  const {users} = await sandbox.getData()
  const [{profile}] = Object.values(users).filter((user) => user.profile.mobile === as)
  await sandbox.setData({users: {[profile.id]: {cart: []}}})
  // Four minutes are below the limit of five, so the page still shows the old cart.
  await visitOtherApp(4 * MINUTE)
  expect(screen.queryByText('购物车中没有商品喔')).toBeNull()
  await visitOtherApp(NIGHT)
  expect(screen.getByText('购物车中没有商品喔')).toBeOnTheScreen()
})

test('after two weeks an expired coupon can’t be used, once the phone has a network again', async () => {
  const {sandbox} = await openPage('MyCoupon', {}, {as})
  await sandbox.trouble('*', {does: 'offline'})
  // The read after this absence fails without a message, so both coupons stay. Only the next
  // return, with a network, shows that one has expired.
  await visitOtherApp(13 * 24 * 60 * MINUTE)
  expect(screen.getAllByText('立即使用')).toHaveLength(2)
  expect(screen.queryByText(/网络/)).toBeNull()
  await sandbox.endTrouble()
  await visitOtherApp(NIGHT)
  expect(screen.getAllByText('立即使用')).toHaveLength(1)
})

test('a group that was closed early invites nobody any more', async () => {
  const {sandbox} = await openPage('GroupDetail', {orderLineId: 700501, groupId: 700500}, {as})
  // Without this check, a page that never showed the invitation would pass too.
  expect(screen.getByText('邀请参团')).toBeVisible()
  await sandbox.setData({groups: {700500: {expiredAt: Date.now()}}})
  // Six minutes are just over the limit.
  await visitOtherApp(6 * MINUTE)
  expect(screen.queryByText('邀请参团')).toBeNull()
})

test('an item that was sold out overnight says so', async () => {
  const {sandbox} = await openPage('ItemDetail', item, {as})
  await sandbox.setData({shopSkus: {107011: {stock: 0}}})
  await visitOtherApp(NIGHT)
  expect(screen.getByText('无货')).toBeVisible()
})

test.each([
  ['ItemDetail', item],
  ['Search', {keyword: '血压计'}],
] as const)('without a network %s stays as it is, and shows no message', async (route, params) => {
  const {sandbox, sent} = await openPage(route, params, {as})
  await sandbox.trouble('*', {does: 'offline'})
  const [before, shown] = [sent('*').length, screen.toJSON()]
  await visitOtherApp(NIGHT)
  // This proves that the page did try to read. Otherwise an unchanged screen would say nothing
  // about failures.
  expect(sent('*').length).toBeGreaterThan(before)
  expect(screen.toJSON()).toEqual(shown)
})

test('a store that was covered for an hour still shows the same category, and as many goods', async () => {
  const {sent} = await openPage('ShopHome', {shopId: 301, selectKey: 'item'})
  await press('全部商品')
  // More goods are loaded first, so that a list that started anew would be noticed.
  await scrollToEnd()
  const [asked, shown] = [sent('*/front-item').length, screen.toJSON()]
  // The page is covered inside the app here. Even an hour of that is no return from another app,
  // so the goods are not asked for again.
  await leaveAndReturn(() => pass(60 * MINUTE))
  expect(screen.toJSON()).toEqual(shown)
  expect(sent('*/front-item')).toHaveLength(asked)
})

test('nothing is read again while the person chooses a picture, or while it is uploaded', async () => {
  const shopSku = JSON.stringify([{shopSkuId: 108021, purchaseQty: 1}])
  const {sandbox, sent} = await openPage('ConsultationInfo', {shopSku}, {as})
  const getCount = () => sent('*/patient/list').length
  const before = getCount()
  let choose = (_: Picture[]) => {}
  // The executor runs at once and puts `resolve` into `choose`, so the picker stays open until the
  // test chooses.
  jest.spyOn(pictures, 'pick').mockReturnValueOnce(new Promise((resolve) => (choose = resolve)))
  await press(screen.getAllByLabelText('添加图片')[0]!)
  await press('相册')
  await visitOtherApp(NIGHT)
  expect(getCount()).toBe(before)

  await sandbox.trouble('*/files/upload', {does: 'slow', ms: 1000})
  const size = {fileSize: 9, width: 1, height: 1}
  await change(() => choose([{uri: 'file:///1.png', fileName: '1.png', type: 'image/png', ...size}]))
  await visitOtherApp(NIGHT)
  expect(getCount()).toBe(before)
  // The upload ends here. The two returns that were held back are not made up for: the next one
  // reads once, hence `before + 1`.
  await pass(1000)
  await visitOtherApp(NIGHT)
  expect(getCount()).toBe(before + 1)
})

// `useReadAgain` looks once, in a timer of 0 ms, whether something is under way. A press that ends
// at once is over by then, but one of 1000 ms is not, and its end leads to one read.
test.each([
  {press: 'only opens the page', ms: 0, reads: 0},
  {press: 'is still being sent', ms: 1000, reads: 1},
])('a page reads $reads times more after a press that $press', async ({ms, reads}) => {
  // The fake clock must be in place before the delay and the hook set their timers.
  jest.useFakeTimers()
  const read = jest.fn()
  // The work starts before the hook is mounted, as with a press that opens a page. With 0 ms it
  // waits for nothing.
  void markUnderWay(async () => void (ms && (await delay(ms))))
  renderHook(() => useReadAgain(read))
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(read).toHaveBeenCalledTimes(reads)
})

// In the first three cases the answer to the deletion is lost. In the last one the deletion is
// answered, and the list that is read next gets lost.
test.each([
  {page: 'AddressManage', record: /3号楼602室$/, answer: '*/address/delete/*'},
  {page: 'InvoiceList', record: /林小满/, answer: '*/invoice/delete*'},
  {page: 'UserCertification', record: '林*满', answer: '*/certification/delete*'},
  {page: 'AddressManage', record: /3号楼602室$/, answer: '*/address/list'},
] as const)('what was deleted on $page is gone, although the answer to $answer got lost', async (row) => {
  const {page, record, answer} = row
  const {sandbox} = await openPage(page, {}, {as})
  expect(screen.getByText(record)).toBeVisible()
  await press(screen.getAllByText('删除')[0]!)
  // The trouble starts between the two presses, so it hits what the second one sends. `times: 1`
  // lets a later read get through.
  await sandbox.trouble(answer, {does: 'lose-answer', times: 1})
  await press('删除')
  expect(screen.queryByText(record)).toBeNull()
})

test('an order that was cancelled in a list has gone, although the next answer to the list got lost', async () => {
  const {sandbox} = await openPage('Orders', {tab: 'unpaid'}, {as})
  const before = screen.getAllByText('取消订单').length
  await press(screen.getAllByText('取消订单')[0]!)
  await sandbox.trouble('*/order/page', {does: 'lose-answer', times: 1})
  await press('取消订单')
  expect(screen.queryAllByText('取消订单')).toHaveLength(before - 1)
  // The cancellation itself succeeded, so the last message must say so and not report the lost
  // list.
  expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent('订单取消成功')
})
