/*
 * Plays through the change of an order's address, from the choice in the sheet to the data that
 * the sandbox backend finally holds. Many tests turn on timing: `sandbox.trouble` delays the
 * saving or listing of addresses while the buyer confirms, leaves or makes another address. The
 * page must then neither lose the buyer's last choice nor hand an address to the wrong order.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {typeNewAddress} from '@/testing/new-address'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const as = mobiles.shopper
const update = '*/order/update/address'
const newAddress = '上海市浦东新区望潮大厦18层前台'

// React Navigation warns about functions among the parameters, such as the one with which the form hands back an address.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())

/**
 * Opens the page and picks an existing address, the starting point of most tests here. `options`
 * is spread last, so an `also` or `as` given by a test replaces the one set here.
 */
async function choose(options?: Options) {
  const page = await openPage('OrderModifyAddress', {orderId: 700600}, {as, also: ['CreateAddress'], ...options})
  await press('请选择新的收货地址')
  await press(newAddress)
  await pass(1000)
  return page
}

test('an order gets the chosen address, even if the first attempt fails', async () => {
  const {sandbox, sent, shown, stack} = await choose()
  await sandbox.trouble(update, {does: 'fail', times: 1})
  await press('确认修改')
  // This request succeeds technically, but `false` doesn't confirm the change. It brings no reason
  // either, so the general text is expected.
  await sandbox.trouble(update, {does: 'answer', data: false, times: 1})
  await press('确认修改')
  expect(screen.getByText('地址未修改，订单仍会送往原地址')).toBeOnTheScreen()
  expect(screen.getByText(newAddress)).toBeVisible()
  expect(screen.queryByText('修改地址成功')).toBeNull()

  // Two presses in a row may send only one request. With the failed and the refused attempt that
  // makes the three counted below.
  await press('确认修改')
  await press('确认修改')
  expect(screen.getByText('修改地址成功')).toBeOnTheScreen()
  expect(sent(update)).toHaveLength(3)
  expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe(newAddress)
  // As long as the page leaves its message to be read. Afterwards the form must be gone from the
  // stack, so that going back doesn't lead to it.
  await pass(3000)
  expect(shown().name).toBe('Orders')
  expect(stack()).not.toContain('OrderModifyAddress')
})

const DONE = '修改地址成功'
const REFUSED = '地址未修改，订单仍会送往原地址'

// The second value is the text that people read: the backend's own reason if there is one,
// otherwise the general refusal. `{code: 1}` and `0` contain neither a true flag nor a text.
test.each<[answer: unknown, message: string]>([
  [{}, DONE],
  [true, DONE],
  [{success: true, message: '成功'}, DONE],
  [{operationFlag: true, success: null}, DONE],
  ['骑手已出发', '骑手已出发'],
  [{message: '骑手已出发'}, '骑手已出发'],
  [{success: false, message: null, msg: '骑手已出发'}, '骑手已出发'],
  [{success: true, operationFlag: false}, REFUSED],
  [{success: false}, REFUSED],
  [{code: 1}, REFUSED],
  [0, REFUSED],
])('if the backend answers %j, people read %s', async (data, message) => {
  const {sandbox, sent, shown} = await choose()
  await sandbox.trouble(update, {does: 'answer', data})
  await press('确认修改')
  expect(screen.getByTestId('toast-message')).toHaveTextContent(message)
  // Opening the page loads the order once, and a refusal loads it a second time.
  expect(sent('*/order/detail')).toHaveLength(message === DONE ? 1 : 2) // The order may have changed elsewhere.
  await pass(3000)
  expect(shown().name).toBe(message === DONE ? 'Orders' : 'OrderModifyAddress')
  if (message !== DONE) expect(screen.getByText(newAddress)).toBeVisible()
})

test('staff who change an order of their own mall stay in that mall', async () => {
  const employee = {merchantInternal: true, employeeInternal: 'ENABLED', merchantId: 31} as const
  const {stack, shown} = await choose({
    over: [['InternalPurchase', {tabIndex: 3}]],
    stored: {internal: 'INTERNAL'},
    before: ({setData}) => setData({users: {90001: {employee}}, orders: {700600: {isInHouse: true}}}),
  })
  await press('确认修改')
  await pass(3000)
  // The mall's page that lay below the form is shown again with its old `tabIndex`, and no list of
  // orders is added to the stack.
  expect([stack(), shown().params]).toEqual([['Main', 'InternalPurchase'], {tabIndex: 3}])
})

test('the list of orders doesn’t open if the user has left before the answer', async () => {
  const {shown} = await choose()
  await press('确认修改')
  // The buyer leaves within the 3000 ms for which the message is shown, so the wait on the page
  // must end without opening the list.
  await change(() => NavigationService.navigate('AddressManage'))
  await pass(3000)
  expect(shown().name).toBe('AddressManage')
})

test('without a choice nothing is sent', async () => {
  const {sent} = await openPage('OrderModifyAddress', {orderId: 700600}, {as})
  await press('确认修改')
  expect(screen.getByText('请选择新的收货地址！')).toBeOnTheScreen()
  expect(sent(update)).toHaveLength(0)
})

test('an order gets the chosen address, although the backend answers others before it', async () => {
  const {sandbox} = await openPage('OrderModifyAddress', {orderId: 700600}, {as})
  await press('请选择新的收货地址')
  const {addresses} = (await sandbox.getData()).users[90001]!
  // The order of the addresses is reversed after the sheet was opened. Whoever took the address by
  // its former position would now send a different one.
  await sandbox.trouble('*/address/list', {does: 'answer', data: addresses.toReversed()})
  await press(newAddress)
  await pass(1000)
  expect(screen.getByText(newAddress)).toBeVisible()
  await press('确认修改')
  expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe(newAddress)
})

test.each([
  {when: 'is still being saved', isEarly: true},
  {when: 'was saved, but can’t be shown yet', isEarly: false},
])('an order gets the chosen address with a correction that $when', async ({isEarly}) => {
  const {sandbox} = await choose()
  await change(() => NavigationService.navigate('CreateAddress', {addressId: 501}))
  await fill('详细地址', '19层前台')
  await sandbox.trouble('*/address/save', {does: 'slow', ms: 3000})
  await press('保存')
  // Going back leaves the save running, so the confirmation has to wait for it. Otherwise the old
  // text would be sent.
  if (isEarly) await change(NavigationService.goBack)
  else {
    // Set before the save ends, so that it hits the load that follows. The page can't show the
    // correction then, but confirming must still send it.
    await sandbox.trouble('*/address/list', {does: 'fail', times: 1})
    await pass(3000)
  }
  await press('确认修改')
  await pass(3000)
  expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe('上海市浦东新区望潮大厦19层前台')
})

/**
 * Opens the sheet through the address shown at present and fills in the form without saving.
 * `door` tells the addresses of a test apart.
 */
async function typeNew(door: string) {
  await press(/^上海市/)
  await typeNewAddress('陆青杉', door)
}
async function saveNew(sandbox: Sandbox, door: string, ms = 2000) {
  await typeNew(door)
  // Must be set before the press, because the save starts with it. It holds for one request, so
  // two saves in a test can take different times.
  await sandbox.trouble('*/address/save', {does: 'slow', ms, times: 1})
  await press('保存')
}
/**
 * The full text expected for an address from `typeNew`; it varies in its last part alone.
 */
const madeHere = (door: string) => `上海市黄浦区瞿溪路1077弄${door}`

const openOther = () => NavigationService.openLink('/buyer/order/modify-address/700300')
const returnToOrder = () => NavigationService.navigate('OrderModifyAddress', {orderId: 700600})

// `leave` runs while the address is still being saved, `goOn` after that. Without them the buyer
// just waits on the form.
test.each([
  {buyer: 'waits'},
  {buyer: 'goes back early', leave: NavigationService.goBack},
  {buyer: 'opens another order’s page meanwhile', leave: openOther, goOn: returnToOrder},
])(
  'an order gets the address that was made for it, and an open checkout keeps its own: the buyer $buyer',
  async ({leave, goOn}) => {
    const {sandbox} = await choose({over: ['PreOrder']})
    // An open checkout has its own chosen address, which must be untouched after the new one was
    // saved for the order.
    const checkout = {selectedAddress: {id: 502}}
    await refresh('preOrderCommonData', checkout)
    await saveNew(sandbox, '5号')
    if (leave) await change(leave)
    await pass(3000)
    if (goOn) await change(goOn)
    expect(screen.getByText(madeHere('5号'))).toBeVisible()
    expect(screen.queryByText(newAddress)).toBeNull()
    expect(getCommonData().preOrderCommonData).toEqual(checkout)
    await press('确认修改')
    expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe(madeHere('5号'))
  },
)

// In the first case the second address is saved after 5 seconds and the first one arrives 15 or so
// seconds later, when it must be ignored. In the second case they arrive in the order in which
// they were made.
test.each([
  {first: 20_000, second: 5000},
  {first: 5000, second: 20_000},
])('of two new addresses, an order gets the last one: they take $first and $second ms', async ({first, second}) => {
  const {sandbox} = await choose()
  await saveNew(sandbox, '5号', first)
  await change(NavigationService.goBack)
  await saveNew(sandbox, '6号', second)
  await change(NavigationService.goBack)
  await pass(20_000)
  expect(screen.getByText(madeHere('6号'))).toBeVisible()
})

test('a new address goes to the order for which it was made, and the form for another one stays as it was', async () => {
  await choose()
  await typeNew('5号')
  // Leaves the form for the first order open with its text and starts a second form for another
  // order on top of it.
  await change(openOther)
  await press('请选择新的收货地址')
  await press(newAddress)
  await typeNew('6号')
  await press('保存')
  expect(screen.getByText(madeHere('6号'))).toBeVisible()
  // Going back from the second order uncovers the first form, and going back once more the first
  // order, which still has the address chosen at the start.
  await change(NavigationService.goBack)
  expect(screen.getByDisplayValue('5号')).toBeVisible()
  await change(NavigationService.goBack)
  expect(screen.getByText(newAddress)).toBeVisible()
})

test('a new address that is saved late replaces none that the buyer has confirmed', async () => {
  const {sandbox} = await choose()
  await saveNew(sandbox, '5号')
  await change(NavigationService.goBack)
  await press('确认修改')
  // The save takes 2000 ms and the message stays for 3000 ms. At 2500 ms the late address has
  // arrived while the page still exists, so a wrong replacement would be seen.
  await pass(2500)
  expect(screen.getByText('修改地址成功')).toBeOnTheScreen()
  expect(screen.getByText(newAddress, {includeHiddenElements: true})).toBeOnTheScreen()
  expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe(newAddress)
})

test('a chosen address that somebody has deleted isn’t sent', async () => {
  const {sandbox, sent} = await choose()
  // The address vanishes between choice and confirmation, so the lookup before sending must find
  // that it is gone and clear the choice.
  await sandbox.setData({users: {90001: {addresses: []}}})
  await press('确认修改')
  expect(screen.getByText('该地址已删除，请重新选择')).toBeOnTheScreen()
  expect(screen.queryByText(newAddress)).toBeNull()
  expect(sent(update)).toEqual([])
})

test('an order’s page shows the new address, even if the user returns there before it is saved', async () => {
  const {sandbox} = await openPage(
    'OrderModifyAddress',
    {orderId: 700600},
    {as, over: [['OrderDetail', {orderId: 700600}]], also: ['OrderDetail']},
  )
  await press('请选择新的收货地址')
  await press(newAddress)
  await pass(1000)
  // Delays the lookup before the change is sent. The buyer is thus back on the order's page before
  // the order has its new address, and that page must catch up by itself.
  await sandbox.trouble('*/address/list', {does: 'slow', ms: 1000, times: 1})
  await press('确认修改')
  await change(NavigationService.goBack)
  await pass(1000)
  expect(screen.getByText(newAddress)).toBeOnTheScreen()
})
