/*
 * Opens whole pages against a sandbox backend and checks when people read that rows have changed
 * under their finger. A test changes the data behind the page's back or makes a request slow, lost
 * or refused, and then looks at the newest message. Such trouble has to be set up before the step
 * that makes the page read again. Several tests expect silence, because a change that people cause
 * themselves, or a failure on another page, is no reason for the message.
 */
import {screen, within} from '@testing-library/react-native'
import {markUnderWay} from '@/platform/under-way'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, scrollToEnd, visitOtherApp} from '@/testing/open-page'
import type {Sandbox} from '../../sandbox/control-client'

const as = mobiles.shopper
const CHANGED = '页面已更新，请核对后再操作'
const ADDRESSES = '*/address/list'
const ORDERS = '*/order/page'
const NIGHT = 8 * 60 * 60_000

/** The newest message hides the others. */
const message = () => screen.queryAllByTestId('toast-message').at(-1)?.children.join('')

/**
 * A press that fails without any request of its own, so no message about a failed request gets in
 * the way.
 */
const failPress = () => change(() => markUnderWay(() => Promise.reject(new Error('refused'))).catch(() => {}))

type Addresses = Awaited<ReturnType<Sandbox['getData']>>['users'][number]['addresses']

async function changeAddresses({getData, setData}: Sandbox, change: (all: Addresses) => Addresses) {
  const {users} = await getData()
  const {profile, addresses} = Object.values(users).find((user) => user.profile.mobile === as)!
  await setData({users: {[profile.id]: {addresses: change(addresses)}}})
}

// The shopper needs at least two addresses in the sandbox: with a single one, reversing the list
// would change nothing. In the last case the page starts without rows, so the change is counted
// when what stood in place of the list goes away.
test.each<{rows: string; before?: Addresses; now: (all: Addresses) => Addresses}>([
  {rows: 'one has gone', now: (all) => all.slice(0, -1)},
  {rows: 'they have changed places', now: (all) => all.toReversed()},
  {rows: 'all have gone', now: () => []},
  {rows: 'one has come to an empty list', before: [], now: () => [{id: 1} as Addresses[number]]},
])(
  'if a page reads again after a failed press, people read that its rows have changed: $rows',
  async ({before, now}) => {
    const {sandbox} = await openPage('AddressManage', undefined, {
      as,
      before: (sandbox) => before && changeAddresses(sandbox, () => before),
    })
    await changeAddresses(sandbox, now)
    // Only the next reading takes 9 seconds. So the test can see that the failed press alone says
    // nothing, and that the message waits for the new rows.
    await sandbox.trouble(ADDRESSES, {does: 'slow', ms: 9000, times: 1})
    await failPress()
    expect(message()).toBeUndefined()
    await pass(9000)
    expect(message()).toBe(CHANGED)
    // The first message must have closed by now. The second reading brings the rows that are
    // already drawn, so it must not add another.
    await pass(4000)
    await failPress()
    expect(message()).toBeUndefined()
  },
)

test('the reason of the failure stays above the message about changed rows', async () => {
  const {sandbox} = await openPage('AddressManage', undefined, {as})
  await press(screen.getAllByText('删除')[0]!)
  // Set between the two presses, so that it meets the deletion, which the second press confirms.
  // The address goes although the answer is lost, so people have to read both the reason and the
  // change.
  await sandbox.trouble('*/address/delete/*', {does: 'lose-answer', times: 1})
  await press('删除')
  expect(message()).toBe(`请求响应异常\n${CHANGED}`)
})

test.each<{what: string; tab?: string; step: (sandbox: Sandbox) => unknown}>([
  {what: 'when more rows load', step: scrollToEnd},
  {
    what: 'when another filter overtakes the reading',
    async step(sandbox) {
      // Only the reading after the failed press is slow. The filter changes before that answer
      // comes, so the other rows are what the person asked for.
      await sandbox.trouble(ORDERS, {does: 'slow', ms: 1000, times: 1})
      await failPress()
      await press('待发货')
      await pass(1000)
    },
  },
  {what: 'after a night', tab: 'unpaid', step: () => visitOtherApp(NIGHT)},
])('nobody reads that rows have changed $what', async ({tab, step}) => {
  const {sandbox} = await openPage('Orders', {tab}, {as})
  const countOrders = () => screen.queryAllByText(/^共\d+件/).length
  const before = countOrders()
  await sandbox.passTime(NIGHT) // Unpaid orders are closed by then.
  await step(sandbox)
  // The rows must really have changed, or the silence below would prove nothing.
  expect(countOrders()).not.toBe(before)
  expect(message()).toBeUndefined()
})

test('a cart whose lines are deleted without an answer says that it has changed', async () => {
  const {sandbox} = await openPage('Cart', {}, {as})
  await press('编辑')
  await press('全选')
  await press(within(screen.getByTestId('bottom-bar')).getByText('删除'))
  // With `times: 1` only the deletion loses its answer, and the cart can be read again afterwards.
  await sandbox.trouble('*/cart/*', {does: 'lose-answer', times: 1})
  await press('删除')
  expect(message()).toBe(`请求响应异常\n${CHANGED}`)
})

test('a cart that reads again on a covered page says nothing on the page in front', async () => {
  const {sandbox} = await openPage('Cart', {}, {as})
  const {users} = await sandbox.getData()
  const {profile} = Object.values(users).find((user) => user.profile.mobile === as)!
  await sandbox.setData({users: {[profile.id]: {cart: []}}})
  await sandbox.trouble('*/cart/render', {does: 'slow', ms: 1000})
  await failPress()
  // The cart's answer is still 1000 ms away when the other page covers it. Once it is there,
  // `isStillShown` finds the cart out of focus, so the changed lines aren't mentioned.
  await change(() => NavigationService.navigate('About'))
  await pass(1000)
  expect(message()).toBeUndefined()
})

test('a page says nothing about a press that has failed on the page above', async () => {
  const {sandbox} = await openPage('AddressManage', undefined, {as})
  let end = () => {}
  // This action begins on the address page and stays under way until `end` is called. In between,
  // another one fails while the other page is in front. The rows are reversed before the first
  // action ends well, so a message at that point would blame this page for a failure that wasn't
  // its own.
  void markUnderWay(() => new Promise<void>((resolve) => (end = resolve)))
  await change(() => NavigationService.navigate('About'))
  await failPress()
  await change(() => NavigationService.goBack())
  await changeAddresses(sandbox, (all) => all.toReversed())
  await change(() => end())
  expect(message()).toBeUndefined()
})

test('a failed press that has changed no row keeps its message, although countdowns go on', async () => {
  const {sandbox} = await openPage('Orders', {tab: 'unpaid'}, {as})
  await press(screen.getAllByText('取消订单')[0]!)
  await sandbox.trouble('*/order/cancel', {does: 'fail', message: '系统繁忙'})
  // Two seconds pass so that the countdowns move on while the question is open. Changes are
  // counted by the keys of the rows, so a new remaining time is none, and the refused order keeps
  // its row. The message is therefore the backend's text alone.
  await pass(2000)
  await press('取消订单')
  expect(message()).toBe('系统繁忙')
})
