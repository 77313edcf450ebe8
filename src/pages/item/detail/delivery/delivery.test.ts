/*
 * Tests the delivery rules as plain functions, then the address bar on the whole item page. The
 * tables feed stock, promotion and visit to the rules and compare the outcome. The page tests
 * press through the address sheet against the sandbox and watch the requests, the navigation stack
 * and the texts on screen.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {addresses} from '../../../../../sandbox/sample/address-book'
import {promotionOf} from '../testing'
import {availabilityOf, sourceOf} from './rules'

/**
 * Activity 7 is the one an invitation must name. The rows below vary this promotion by one field
 * at a time.
 */
const running = promotionOf({promotionType: 'GROUP_PURCHASING', activity: {id: 7, code: ''}})

test.each([
  {stock: 3, state: 'inStock'},
  {stock: 0, state: 'outOfStock'},
  {stock: 3, step: 5, state: 'outOfStock'},
  {stock: 0, promotion: running, state: 'inStock'},
  {stock: 3, promotion: {...running, activityStock: 0}, state: 'outOfStock'},
  {stock: 3, isReached: false, state: 'notDelivered'},
])(
  'an item is $state at the address with a stock of $stock',
  ({stock, step = 1, promotion, isReached = true, state}) => {
    // With a step of 5, a stock of 3 can't fill one step and counts as sold out. A running
    // promotion's own stock replaces the SKU's in both directions.
    const offer = {
      selectedSkuStock: stock,
      sku: {adjustStep: step},
      singlePromotion: promotion,
      inCoveredArea: isReached,
    }
    expect(availabilityOf(offer)).toBe(state)
  },
)

/**
 * With activity 6 in place of 7 the invitation doesn't fit, and the buyer starts from an ordinary
 * group purchase.
 */
const invited = {isFromLive: false, groupId: 5, activityId: 7}

test.each([
  {promotion: running, visit: {isFromLive: false}, source: 'group-purchase-buy'},
  {promotion: running, visit: invited, source: 'group-purchase-shared'},
  {promotion: running, visit: {...invited, activityId: 6}, source: 'group-purchase-buy'},
  {promotion: {...running, isStart: false}, visit: invited, source: 'origin'},
  {promotion: {...running, promotionType: 'SECKILL'} as const, visit: invited, source: 'origin'},
  {promotion: undefined, visit: invited, source: 'origin'},
])('a press on the chosen SKU opens the sheet for $source', ({promotion, visit, source}) => {
  expect(sourceOf({singlePromotion: promotion}, visit)).toBe(source)
})

test('choosing another address, even in the same district, shows whether the item is delivered there', async () => {
  const [office, home, beijing] = addresses()
  // Same district as `home`, but another id. Only a comparison by address, not by district, tells
  // them apart.
  const neighbour = {...home!, id: 505, receiverName: '邻居', detail: '5号楼101室', isDefault: false}
  const {sent} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10701},
    {
      as: mobiles.shopper,
      before: ({setData}) => setData({users: {90001: {addresses: [office!, home!, beijing!, neighbour]}}}),
    },
  )
  const asked = () => sent('*/shopItem/dynamic').length

  await press('送至')
  await press(/梧桐里小区3号楼/)
  // Counted after the first choice has settled, so the checks below see only later requests.
  const before = asked()
  await press('送至')
  expect(screen.getByRole('radio', {checked: true})).toHaveTextContent(/3号楼602室/)
  await press(screen.getByRole('radio', {checked: true}))
  // Pressing the address that is already chosen must not load the item again.
  expect(asked()).toBe(before)

  await press('送至')
  await press(/5号楼101室/)
  // Exactly one request more, although the district is the same.
  expect(asked()).toBe(before + 1)
  expect(screen.getByText(/5号楼101室/)).toBeOnTheScreen()
  expect(screen.getByText('有货')).toBeOnTheScreen()

  await press('送至')
  await press(/林知秋/)
  expect(screen.queryByText('有货')).toBeNull()
})

test('a guest learns what tax and freight cost, and signs in before they choose an address', async () => {
  const imported = {shopId: 304, shopItemId: 40503}
  const before: Options['before'] = ({setData}) => setData({shopSkus: {405031: {price: 50_00}}})
  const {stack} = await openPage('ItemDetail', imported, {before})
  expect(textsOnScreen()).toContain('进口税 | 预计¥4.55 | 运费 | 预计¥8.00')
  await press('送至')
  expect(stack()).toEqual(['Main', 'ItemDetail', 'Auth'])
})

test('an address that the buyer has corrected on another page is the one that the item is delivered to', async () => {
  const {sandbox} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10701, addressId: 502},
    {as: mobiles.shopper, also: ['CreateAddress']},
  )
  await change(() => NavigationService.navigate('CreateAddress', {addressId: 502}))
  await fill('详细地址', '3号楼902室')
  // The slow answer arrives only after the buyer has gone back, so the item page has to take up
  // the new address while it is already in sight.
  await sandbox.trouble('*/address/save', {does: 'slow', ms: 2000})
  await press('保存')
  await pressBack()
  await pass(2000)
  expect(screen.getByText(/3号楼902室/)).toBeOnTheScreen()
})
