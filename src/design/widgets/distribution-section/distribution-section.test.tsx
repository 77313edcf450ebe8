/*
 * Opens the distribution section on the sandbox backend and checks which goods it asks for and
 * what different visitors see. The cases cover the settings of older pages, the reward of staff,
 * visitors who earn nothing, and a request that fails.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'
import type {Sandbox} from '../../../../sandbox/control-client'

const ITEMS = '*/distribute/item/page'

test('the item ids of an older page count only if the three lists are empty', async () => {
  const {sent} = await openWidget('distribution-section', {SHOP: '', VARIETY: '505', shopItemIds: '10501'})
  // `toMatchObject` also compares the length of an array, so this proves that a single request was
  // sent, and none for the older ids.
  expect(sent(ITEMS).map(({body}) => body)).toMatchObject([{varietyIds: ['505'], isDecoration: true, inStock: true}])
  // The number 0 and an empty array count as empty lists too, just like an empty string.
  const older = await openWidget('distribution-section', {SHOP: 0, VARIETY: [], shopItemIds: '10501,30601'})
  expect(older.sent(ITEMS).map(({body}) => body)).toMatchObject([{shopItemIds: ['10501', '30601']}])
})

test('staff see their own, higher reward', async () => {
  const reward = async (employeeInternal: string) => {
    const before = async (sandbox: Sandbox) => {
      await sandbox.setData({users: {90002: {employee: {employeeInternal}}}})
    }
    await openWidget('distribution-section', {SHOP: '10501'}, {as: mobiles.employee, before})
    // Cuts off the three characters of the label and the one after them, so that the text left for
    // `parseFloat` starts with the number.
    return parseFloat(screen.getByText(/^预计赚/).props.children.slice(4))
  }
  expect(await reward('ENABLED')).toBeGreaterThan(await reward('NOT_FOUND'))
})

test.each([
  {who: 'not a distributor', as: mobiles.shopper},
  {who: 'a frozen distributor', as: mobiles.employee},
])('somebody who is $who sees no reward, and buys without a distributor’s id', async ({as}) => {
  const before = (sandbox: Sandbox) => sandbox.setData({users: {90002: {distributor: {status: 'DISABLED'}}}})
  const {shown} = await openWidget('distribution-section', {SHOP: '10501'}, {as, before})
  expect(screen.queryByText(/预计|我的店铺/)).toBeNull()
  await press(/维生素C/)
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 10501, dId: undefined}})
})

test('a section that failed can be tried again', async () => {
  await openWidget(
    'distribution-section',
    {SHOP: '10501'},
    {
      // Only the first request fails, so the one sent by the retry button gets its answer.
      before: (sandbox) => sandbox.trouble(ITEMS, {does: 'fail', times: 1}),
    },
  )
  await press('重试')
  expect(screen.getByText(/维生素C/)).toBeOnTheScreen()
})
