/*
 * Plays through the search for goods that earn a commission, as an employee and as a shopper who
 * gets the mall's search. The label for sorting by commission tells on screen which search is
 * shown. Failing, slow or offline requests are set up in the sandbox just before the step they are
 * meant for.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

const WORD = {keyword: '灵芝孢子粉'}
/** The request that finds the merchant at the shopper's place. */
const LOOKUP = '*/matchByGeoLocation'

test('a distributor can add an item to their shop and share it', async () => {
  const {sandbox, sent, shown} = await openPage('DistributionSearch', WORD, {as: mobiles.employee})
  await press('佣金')
  expect(sent('*/distribute/item/search').at(-1)?.body).toMatchObject({sortType: 'DISTRIBUTION_REWARD_ASC'})

  const add = () => press(screen.getAllByText('加入我的店铺')[0]!)
  // Only the first attempt fails. The item must not look added after it, and the same button must
  // work again.
  await sandbox.trouble('*/shopItem/add/*', {does: 'fail', times: 1})
  await add()
  expect(screen.queryByText('移出我的店铺')).toBeNull()
  await add()
  await press('移出我的店铺') // The second tap of a double tap.
  // The item must survive a press that follows at once. The next test waits before it presses,
  // because there a removal is wanted.
  expect(screen.getByText('移出我的店铺')).toBeOnTheScreen()

  await press(screen.getAllByText(/^预计赚¥/)[0]!)
  const {name, params} = shown()
  expect(name).toBe('DistributionShare')
  expect(params).toMatchObject({item: {qrUrl: expect.stringMatching(/\?dId=60001&duid=90002$/)}})
})

test('an item that was just added stays in the shop if its removal never leaves the phone', async () => {
  const {sandbox} = await openPage('DistributionSearch', WORD, {as: mobiles.employee})
  await press(screen.getAllByText('加入我的店铺')[0]!)
  // Without this pause the press below could pass for the second tap of a double tap, and the test
  // would succeed without trying a removal.
  await pass(500)
  // This comes after the item was added, so only the removal is cut off.
  await sandbox.trouble('/api/*', {does: 'offline'})
  await press('移出我的店铺')
  await pass(500)
  expect(screen.getByText('移出我的店铺')).toBeOnTheScreen()
})

test('an employee sees the reward for staff', async () => {
  await openPage('DistributionSearch', {keyword: '维生素C咀嚼片'}, {as: mobiles.employee})
  expect(screen.getByText('预计赚¥4.79')).toBeOnTheScreen()
})

test('the store icon opens the distributor’s own shop', async () => {
  const {shown} = await openPage('DistributionSearch', WORD, {as: mobiles.employee})
  await press('我的店铺')
  expect(shown()).toMatchObject({name: 'DistributionShop', params: {shopId: 70001}})
})

test('a search before the merchant is known still looks for goods that earn a commission', async () => {
  const {shown} = await openPage('DistributionSearch', WORD, {
    as: mobiles.employee,
    // Set up before the page opens, so that the checks below run while the lookup is still
    // pending.
    before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'slow', ms: 5000}),
  })
  expect(screen.queryByText('佣金')).toBeNull()
  await press(WORD.keyword)
  // The sorting is still absent here, but the search that opens must already know its kind.
  expect(shown()).toMatchObject({name: 'SearchPop', params: {isDistribution: true}})
})

test('other shoppers get the mall’s search, even without a merchant', async () => {
  await openPage('DistributionSearch', WORD, {
    as: mobiles.shopper,
    before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'fail'}),
  })
  expect(screen.queryByText('佣金')).toBeNull()
  // The keyword itself is on the page once, so only a further match proves that goods were found.
  expect(screen.getAllByText(/灵芝孢子粉/).length).toBeGreaterThan(1)
})
