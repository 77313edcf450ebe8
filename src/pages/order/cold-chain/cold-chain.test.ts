/*
 * Tests the page on which a buyer accepts or refuses a cold-chain delivery, and the address of the
 * map for its route. Apart from the first test, each opens `ReceiptFrom` for the same order,
 * presses buttons by their text, and reads the screen, the sent requests or the open pages.
 * Acceptance depends on time: a press counts only after `pass(500)`, so the order of presses and
 * waits matters.
 */
import {screen} from '@testing-library/react-native'
import {coldChainDetail} from '@/api/trade/cold-chain'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import {routeMapAddress} from './route-map-address'

const as = mobiles.shopper
const order = {orderId: 701300, orderLineIdStr: '701301'}

test('a delivery address with signs such as "&" and "#" reaches the map unchanged', () => {
  // The `id` of the point must not reach the address, and the missing `endAddressShort` must
  // become an empty value.
  const receipt = {track: [{temp: 3.5, createdAt: 7, id: 1}], startAddressShort: '门店', endAddress: '3#楼 A&B 100%+'}
  const address = routeMapAddress('https://map.example.com', receipt, 42)
  expect(address).toContain('/mapEchat?track=[{"temp":3.5,"createdAt":7}]&startAddressShort=门店&endAddressShort=&')
  // Encoded are "#" as %23, "&" as %26, "%" as %25 and "+" as %2B. Left bare, "#" would end the
  // query, "&" would end the value, and "+" would be read as a space.
  expect(address).toContain('&endAddress=3%23楼 A%26B 100%25%2B&')
  const {searchParams} = new URL(address)
  expect(searchParams.get('endAddress')).toBe(receipt.endAddress)
  expect(searchParams.get('time')).toBe('42')
  // A receipt without a track still gives a list that the map can parse.
  expect(new URL(routeMapAddress('https://map.example.com', {}, 42)).searchParams.get('track')).toBe('[]')
})

test('accepting the delivery completes the order and leads back, but a double tap on the page before does nothing', async () => {
  const {sandbox, sent, shown} = await openPage('ReceiptFrom', order, {as, over: ['Orders']})
  expect(screen.getByText('益生菌冻干粉 2g×20条 x1')).toBeVisible()
  expect(screen.getByText('LL-0300')).toBeVisible()
  expect(screen.queryByText('确认签收时间')).toBeNull()
  expect(sent('*/ws/geocoder/v1/')).toHaveLength(1)
  // Comes right after the page has opened, like the second half of a double tap, so no request may
  // go out.
  await press('确认签收')
  expect(sent('*/coldChain/sign')).toEqual([])
  await pass(500)

  // Only the first attempt fails. The page must stay open then, so that the next press can
  // succeed.
  await sandbox.trouble('*/coldChain/sign', {does: 'fail', times: 1})
  await press('确认签收')
  expect(shown().name).toBe('ReceiptFrom')

  await press('确认签收')
  expect(shown().name).toBe('Orders')
  const {orders} = await sandbox.getData()
  expect(orders[701300]!.steps.at(-1)!.stage).toBe('COMPLETE')

  // Opens the page afresh with the completed order, because the page before has closed itself.
  await openPage('ReceiptFrom', order, {as, before: (next) => next.setData({orders: {701300: orders[701300]!}})})
  expect(screen.getByText('确认签收时间')).toBeVisible()
  expect(screen.queryByRole('button', {name: '拒绝签收'})).toBeNull()
})

test('after a lost answer the page shows that the delivery was accepted', async () => {
  const {sandbox, shown} = await openPage('ReceiptFrom', order, {as, over: ['Orders']})
  // Here the backend does accept the delivery and only its answer gets lost, so the page has to
  // show the new state without a second press.
  await sandbox.trouble('*/coldChain/sign', {does: 'lose-answer', times: 1})
  await pass(500)
  await press('确认签收')
  expect(shown().name).toBe('ReceiptFrom')
  expect(screen.getByText('确认签收时间')).toBeVisible()
  expect(screen.queryByRole('button', {name: '拒绝签收'})).toBeNull()
})

test('a buyer who returns from another app accepts nothing before reading the temperature of now', async () => {
  const {sandbox, sent} = await openPage('ReceiptFrom', order, {as, over: ['Orders']})
  await pass(500)
  // Fetched before the trouble is set up, so the later answer differs from the real receipt only
  // in its temperature.
  const receipt = await coldChainDetail({tradeOrderId: order.orderId})
  await sandbox.trouble('*/coldChain/detail', {does: 'slow', ms: 1000})
  await sandbox.trouble('*/coldChain/detail', {does: 'answer', data: {...receipt, finishTemp: 15}})
  await visitOtherApp()
  // The new receipt is still on its way, so this press would accept a temperature that is out of
  // date.
  await press('确认签收')
  await pass(1000)
  expect(screen.getByText('15℃')).toBeVisible()
  // The new temperature has only just appeared, so this press is too early as well. The one after
  // another 500 sends the only request.
  await press('确认签收')
  expect(sent('*/coldChain/sign')).toEqual([])
  await pass(500)
  await press('确认签收')
  expect(sent('*/coldChain/sign')).toHaveLength(1)
})

test('refusing the delivery opens the application for a refund of all its lines, and can be done once', async () => {
  const {sandbox, sent, shown, stack} = await openPage('ReceiptFrom', order, {as, also: ['AsApply']})
  await press('拒绝签收')
  // Takes the refusal back, which must leave the buyer on the page.
  await press('按错了')
  expect(shown().name).toBe('ReceiptFrom')
  await press('拒绝签收')
  // The first press only asks for confirmation; this one gives it.
  await press('拒绝签收')
  expect(shown()).toMatchObject({
    name: 'AsApply',
    params: {asType: 'SALE_REFUND', asStatus: 3, tradeOrderId: 701300, tradeOrderLineId: '701301'},
  })
  // Opening the application refuses nothing yet. The rejection goes out when the application is
  // submitted.
  expect(sent('*/coldChain/reject')).toHaveLength(0)

  for (const text of ['售后原因', '确定', '提交']) await press(text)
  expect(sent('*/coldChain/reject')).toHaveLength(1)
  expect(stack()).toEqual(['Main', 'AfterSales'])
  // The refusal must stay closed both while the refund is running and after the order has been
  // cancelled.
  for (const state of ['REVERSING', 'CANCEL_ALL']) {
    await change(() => NavigationService.navigate('ReceiptFrom', order))
    expect(screen.getByText('LL-0300')).toBeVisible()
    // The state stands on both sides, so a failure names the round in which the button was still
    // there.
    expect([state, screen.queryByRole('button', {name: '拒绝签收'})]).toEqual([state, null])
    await change(() => NavigationService.navigate('About'))
    await sandbox.passTime(60) // The store refunds the order.
  }
})
