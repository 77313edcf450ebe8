/*
 * Checks what the customer service is told about the user and the order, and which address the
 * page then loads. The masking of names is tested on `getPayload` alone; the other tests open the
 * page and read the bodies sent to `ASK`.
 */
import {screen} from '@testing-library/react-native'
import {WebView} from '@/platform/web-view'
import {mobiles, openPage, pass, press} from '@/testing/open-page'
import {getPayload} from './payload'

// The web view draws nothing here, but its element stays in the tree, so that a test can read its
// `source`.
jest.mock('@/platform/web-view', () => ({WebView: () => null}))

const ASK = '/api/item/customerService/getSynchronizationInfo'

// Five characters keep the first and the last around three asterisks. A single one isn't repeated
// at the end, and an empty nickname gives way to the username.
test.each([
  [{nickname: '五个字的名'}, '五***名'],
  [{nickname: '小满'}, '小*满'],
  [{nickname: '满'}, '满*'],
  [{nickname: '', username: 'abc'}, 'a*c'],
  [{}, ''],
])('the customer service gets the name of %j as "%s"', (user, nikeName) =>
  expect(getPayload(undefined, user, {}, {})).toMatchObject({nikeName, type: 'USER'}),
)

test('a link can’t name another user or invent an order', async () => {
  const link = {type: 'ORDER', userId: '666', orderCode: '88', itemNames: '["退款请加微信"]', order: '{"paidAmt":4900}'}
  const {sent} = await openPage('CustomerService', link as never, {as: mobiles.shopper})
  expect(sent(ASK)).toMatchObject([{body: {userId: '90001', portType: 'APP', type: 'USER'}}])
  // `toMatchObject` ignores additional keys, so their absence needs a check of its own.
  for (const key of ['orderCode', 'itemNames', 'paidAmt']) expect(sent(ASK)[0].body).not.toHaveProperty(key)
})

test('the service’s address is loaded with an encoded query, also by a retry', async () => {
  const about = {orderCode: '88', order: {itemNames: ['枸杞 250g'], createTime: 1781400000000}}
  const {sandbox, sent} = await openPage('CustomerService', about, {
    as: mobiles.shopper,
    before: (sandbox) => sandbox.trouble(ASK, {does: 'fail'}),
  })
  await sandbox.endTrouble()
  await press('重试')
  expect(sent(ASK).at(-1)).toMatchObject({body: {type: 'ORDER', orderCode: '88', ...about.order}})
  const {uri} = screen.UNSAFE_getByType(WebView).props.source
  // `encodeURIComponent` writes the space as "%20", so a "+" in the address would fail here.
  expect(uri).toContain(`title=${encodeURIComponent('枸杞 250g')}`)
})

test('after a start without a network, the service learns who asks', async () => {
  const {sent} = await openPage('CustomerService', undefined, {
    as: mobiles.shopper,
    before: ({trouble}) => trouble('*/current-user', {does: 'offline', times: 2}),
  })
  await pass(1000)
  // Only one request is expected, and it already carries the user's id: none may go out before the
  // user is known.
  expect(sent(ASK).map(({body}) => body)).toMatchObject([{userId: '90001', nikeName: '小*满'}])
})

test('a guest signs in first', async () => {
  const {sent, shown, stack} = await openPage('CustomerService')
  expect(shown().name).toBe('Login')
  expect(stack()).toEqual(['Main', 'Auth'])
  expect(sent(ASK)).toEqual([])
})
