import {screen} from '@testing-library/react-native'
import {WebView} from '@/platform/web-view'
import type {RouteParams} from '@/services/navigation/types'
import {mobiles, openPage, press} from '@/testing/open-page'
import {getPayload} from './payload'

jest.mock('@/platform/web-view', () => ({WebView: () => null}))

const ASK = '/api/item/customerService/getSynchronizationInfo'

test.each([
  [{nickname: '五个字的名'}, '五***名'],
  [{nickname: '小满'}, '小*满'],
  [{nickname: '满'}, '满*'],
  [{nickname: '', username: 'abc'}, 'a*c'],
  [{}, ''],
])('the service knows %j as "%s"', (user, nikeName) =>
  expect(getPayload({}, user, {}, {})).toMatchObject({nikeName, type: 'USER'}),
)

const order = {
  type: 'ORDER',
  itemCodes: '["A1","B2"]',
  itemNames: 'no list',
  createTime: '1781400000000',
  payTime: '',
} as const

test('an order brings its lists and times as such, and what is unreadable as nothing', async () => {
  const {sent} = await openPage('CustomerService', {...order, orderCode: '88'}, {as: mobiles.shopper})
  expect(sent(ASK)).toHaveLength(1)
  expect(sent(ASK)[0].body).toMatchObject({
    userId: '90001',
    portType: 'APP',
    type: 'ORDER',
    orderCode: '88',
    itemCodes: ['A1', 'B2'],
    itemNames: [],
    payProductCode: [],
    activityList: [],
    createTime: 1781400000000,
    payTime: '',
  })
})

test('the answered address is loaded with its query encoded, and a failure can be retried', async () => {
  const item: RouteParams['CustomerService'] = {type: 'ITEM', itemName: '枸杞 250g', price: '49'}
  const {sandbox} = await openPage('CustomerService', item, {
    as: mobiles.shopper,
    before: (sandbox) => sandbox.trouble(ASK, {does: 'fail'}),
  })
  await sandbox.endTrouble()
  await press('重试')
  const {uri} = screen.UNSAFE_getByType(WebView).props.source
  expect(uri).toContain(`title=${encodeURIComponent('枸杞 250g')}`)
})

test('a guest signs in first', async () => {
  const {sent, shown, stack} = await openPage('CustomerService')
  expect(shown().name).toBe('Login')
  expect(stack()).toEqual(['Main', 'Auth'])
  expect(sent(ASK)).toEqual([])
})
