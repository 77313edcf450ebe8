/*
 * Opens the shop's page in the app's test harness against a sandbox backend, and checks it as its
 * owner, as a guest and as another distributor. The tests press texts on the screen and then look
 * at the screen, at the requests in `sent` or at the open route.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, scrollToEnd} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import {shopIdOf} from './shop-id'

const OWN = {shopId: 70001}

// 'shopId123' splits into '' and '123', which gives 123. 'dId7' has no second part, yet it gives 0
// and not undefined, since undefined would open the user's own shop instead of an error.
test.each([
  [{shopId: '5', scene: 'shopId123'}, 123],
  [{shopId: '5'}, 5],
  [{shopId: '5', scene: 'dId7'}, 0],
  [{shopId: 'mine'}, 0],
  [{}, undefined],
])('%j opens the shop %j', (params, id) => expect(shopIdOf(params)).toBe(id))

test('an item is removed from the shop after a question', async () => {
  const {sandbox, sent} = await openPage('DistributionShop', OWN, {as: mobiles.employee})
  await pass(1000)
  expect(screen.getByText('我的店铺')).toBeOnTheScreen()
  const removeFirst = async (answer: string) => {
    await press(screen.getAllByText('删除')[0]!)
    await press(answer)
  }
  await removeFirst('取消')
  expect(sent('*/shopItem/remove/*')).toEqual([])
  // Counted while no question is open, because its confirming button has the same text as the
  // buttons of the rows.
  const count = screen.getAllByText('删除').length
  const asked = sent('*/shopItem/page').length
  await removeFirst('删除')
  // One removal loads exactly one page again.
  expect(sent('*/shopItem/page')).toHaveLength(asked + 1)
  expect(screen.getAllByText('删除')).toHaveLength(count - 1)

  await sandbox.trouble('*/shopItem/remove/*', {does: 'fail', times: 1})
  await removeFirst('删除')
  // The failed removal leaves its row in place, so the count is the same as before it.
  expect(screen.getAllByText('删除')).toHaveLength(count - 1)
  // There are `count - 1` rows left, and each round removes one until the list is empty.
  for (let left = count - 1; left; left--) await removeFirst('删除')
  expect(screen.getByText('店铺暂无商品')).toBeOnTheScreen()
})

test('after a removal further down, the list stays where it is', async () => {
  await openPage('DistributionShop', OWN, {
    as: mobiles.employee,
    // Gives the shop exactly 15 items, so that the number of rows is known once the list has been
    // scrolled to its end.
    async before({getData, setData}) {
      const shopItemIds = Object.keys((await getData()).shopItems)
        .slice(0, 15)
        .map(Number)
      await setData({users: {90002: {distributor: {shopItemIds}}}})
    },
  })
  await scrollToEnd()
  await pass(1000)
  expect(screen.getAllByText('删除')).toHaveLength(15)
  await press(screen.getAllByText('删除').at(-1)!)
  await press('删除')
  // If the removal reset the list to its start, rows that were loaded by scrolling would be
  // missing here.
  expect(screen.getAllByText('删除')).toHaveLength(14)
})

test('a removal that takes long shows that it is under way', async () => {
  const {sandbox} = await openPage('DistributionShop', OWN, {as: mobiles.employee})
  await sandbox.trouble('*/shopItem/remove/*', {does: 'slow', ms: 3000})
  await pass(1000)
  await press(screen.getAllByText('删除')[0]!)
  await press('删除')
  // Halfway through the 3000 ms of the slow request, the removal must still be under way.
  await pass(1500)
  expect(screen.getByLabelText('加载中')).toBeVisible()
})

test('a distributor shares their shop with its code', async () => {
  const {sent} = await openPage('DistributionShop', {}, {as: mobiles.employee})
  await press('分享赚钱')
  expect(sent('*/dis-shop-share/generate')[0]?.query).toMatchObject({
    shopName: '青禾的健康小铺',
    qrUrl: expect.stringContaining('/qr-code/'),
    isSunCode: 'true',
  })
})

test('an item that was added on another page shows in the shop', async () => {
  await openPage('DistributionShop', OWN, {as: mobiles.employee, also: ['DistributionSearch']})
  // The shop has already loaded its list by now, so the new item shows only if that list is loaded
  // again.
  await change(() => NavigationService.navigate('DistributionSearch', {keyword: '灵芝孢子粉'}))
  await press(screen.getAllByText('加入我的店铺')[0]!)
  await press('我的店铺')
  expect(screen.getByText(/灵芝孢子粉/)).toBeOnTheScreen()
})

test.each([
  {who: 'a guest', as: undefined},
  {who: 'another distributor', as: mobiles.shopper},
])('$who can’t edit the shop, and their orders earn its owner a commission', async ({as}) => {
  // User 90001 becomes a distributor with a shop of their own. Their id 60009 differs from 60001,
  // the owner of the open shop, whose id has to reach the item's page as `dId`.
  const before = ({setData}: Sandbox) =>
    setData({users: {90001: {distributor: {id: 60009, status: 'ENABLED', shop: {name: '小满的店'}}}}})
  const {shown} = await openPage('DistributionShop', {scene: 'shopId70001'}, {as, before})
  expect(screen.getByText('店铺')).toBeOnTheScreen()
  // Neither the buttons for removing and sharing nor the expected earnings may appear to a
  // visitor.
  expect(screen.queryByText(/^(删除|分享赚钱|预计赚.*)$/)).toBeNull()
  expect(screen.getByText('2人团')).toBeOnTheScreen()
  expect(screen.getByText('¥32.62')).toBeOnTheScreen() // This is the price for a group. A buyer alone pays more.
  await press(/头茬枸杞/)
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 30601, dId: 60001}})
})

test('a link to another shop replaces the open one', async () => {
  await openPage('DistributionShop', OWN)
  await change(() => NavigationService.navigate('DistributionShop', {shopId: 70002}))
  // The rows of the first shop must go even though the second one can't be shown, or they would
  // pass for its items.
  expect(screen.queryByText(/头茬枸杞/)).toBeNull()
  expect(screen.getByText('重试')).toBeOnTheScreen()
})
