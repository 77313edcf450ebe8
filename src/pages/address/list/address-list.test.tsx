/*
 * Runs the address pages against a sandbox backend whose requests can be made to fail or hang. The
 * tests cover the order of the list after changes, lists opened while a save is still unfinished,
 * and where a chosen address ends up for the checkout and for a courier.
 */
import {screen, within} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {finishLogin, forgetUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press, pressBack} from '@/testing/open-page'

const as = mobiles.shopper

/**
 * Finds the address lines by their first three characters, such as 上海市, and returns them in the
 * order shown. Names and buttons don't match.
 */
const shownAddresses = () => screen.getAllByText(/^[上北].市/).map(({props}) => props.children)

test('the default comes first, there is only one, and a deleted address is gone', async () => {
  const {sandbox} = await openPage('AddressManage', {}, {as})
  const [home, office, parents] = shownAddresses()
  expect(home).toBe('上海市黄浦区梧桐里小区3号楼602室')

  // The third checkbox belongs to the parents' address. It moves to the top, and the former
  // default falls behind the office.
  await press(screen.getAllByRole('checkbox')[2]!)
  expect(shownAddresses().slice(0, 3)).toEqual([parents, office, home])
  expect(screen.getAllByRole('checkbox', {checked: true})).toHaveLength(1)

  await sandbox.trouble('*/delete/*', {does: 'fail', times: 1})
  // The list starts with four addresses. The first deletion fails, so four are left, and the
  // second one succeeds and leaves three.
  for (const left of [4, 3]) {
    await press(screen.getAllByText('删除')[0]!)
    expect(screen.getByText(parents!, {exact: false})).toBeOnTheScreen()
    await press('删除')
    expect(shownAddresses()).toHaveLength(left)
  }
  expect(shownAddresses()).not.toContain(parents)
})

test('the next user doesn’t wait for a change of the last one', async () => {
  const {sandbox} = await openPage('CreateAddress', {addressId: 502}, {as, also: ['AddressManage']})
  // The save never ends, so the change of the addresses that it belongs to is still open when the
  // next user opens the list.
  await sandbox.trouble('*/address/save', {does: 'hang'})
  await press('保存')
  await change(forgetUser)
  await sandbox.signIn(mobiles.employee)
  await change(finishLogin)
  await change(() => NavigationService.navigate('AddressManage'))
  expect(screen.getByText(/^您暂未添加地址信息/)).toBeOnTheScreen()
})

test('a list that a link opens above the login page doesn’t wait for a change that waits for the login', async () => {
  const {sandbox, stack} = await openPage('CreateAddress', {addressId: 502}, {as, also: ['AddressManage']})
  // The one refused save leads to the login page, and the save stays pending while the link opens
  // the list above it.
  await sandbox.trouble('*/address/save', {does: 'fail', status: 401, times: 1})
  await press('保存')
  expect(stack()).toContain('Auth')
  await change(() => NavigationService.openLink('/address/manage'))
  expect(shownAddresses()).toHaveLength(4)
})

test('the checkout gets the chosen address, and keeps all its other choices', async () => {
  const {stack} = await openPage('SelectAddress', {selectedId: 501}, {as, over: ['PreOrder']})
  // Another choice of the checkout is stored first, to show below that choosing an address adds to
  // this data and doesn't replace it.
  await change(() => refresh('preOrderCommonData', {selectedInvoices: {301: {}}}))
  expect(within(screen.getByRole('radio', {checked: true})).getByText(/望潮大厦/)).toBeOnTheScreen()

  await press('管理')
  await press(/槐荫小区/) // While the list is being edited, a press on an address doesn't choose it.
  // Back only ends the editing here. The list stays open, and the next press on the same address
  // chooses it.
  await pressBack()

  await press(/槐荫小区/)
  expect(stack()).toEqual(['Main', 'PreOrder'])
  expect(getCommonData().preOrderCommonData).toEqual({
    selectedInvoices: {301: {}},
    selectedAddress: expect.objectContaining({id: 503, personName: '林知秋', poiName: '槐荫小区'}),
  })
})

test('whoever has no address can make one and choose it', async () => {
  const {sandbox, stack} = await openPage(
    'SelectAddress',
    {from: 'SFDoorToDoor'},
    {
      as,
      over: ['SFDoorToDoor'],
      // The address book must be empty before the page first asks for it.
      before: ({setData}) => setData({users: {90001: {addresses: []}}}),
    },
  )
  await press('新建地址')
  const addresses = [{id: 1, receiverName: '陆青杉', poi: '银杏大厦'}] as never
  // The new address is put straight into the backend's data while the form is open. The list has
  // to show it after the return, without a save from the form.
  await sandbox.setData({users: {90001: {addresses}}})
  await pressBack()
  await press(/银杏大厦/)
  expect(stack()).toEqual(['Main', 'SFDoorToDoor'])
  expect(getCommonData()).toMatchObject({doorToDoorSelectedAd: {id: 1}})
})

test('an address chosen for a courier doesn’t change the checkout', async () => {
  await openPage('SelectAddress', {selectedId: 501, from: 'SFDoorToDoor'}, {as, over: ['SFDoorToDoor']})
  await press(/槐荫小区/)
  expect(getCommonData()).toMatchObject({doorToDoorSelectedAd: {id: 503}})
  expect(getCommonData().preOrderCommonData).toBeUndefined()
})
