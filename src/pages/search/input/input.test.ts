/*
 * Tests the search input page from typing to the results: which page a search opens, how the
 * stored history changes, and when suggestions are loaded. openPage starts the app with given
 * params and stored values, and the tests then act through the search field and read the history
 * straight from the storage. Tests about suggestions let time go by with pass, to place a request
 * or an answer before or after the next word.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {SEARCH_HISTORY_STORAGE_KEY as HISTORY} from '@/constants/search'
import {storage} from '@/platform/storage'
import {refresh} from '@/services/common-data'
import {forgetUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const SUGGEST = '/api/item/search/suggest'
const DEFAULT = '维生素C'

const field = () => screen.getByTestId('search-bar-input')

const submit = (text: string) => change(() => void fireEvent(field(), 'submitEditing', {nativeEvent: {text}}))

/**
 * A missing entry gives null, which the tests tell apart from the empty list that is left after
 * deleting the words.
 */
const history = async () => JSON.parse((await storage.get(HISTORY)) ?? 'null')

test.each([
  {why: 'the mall', params: {from: '首页'}, opens: 'Search'},
  {why: 'a store', params: {shopId: 301}, opens: 'Search'},
  {why: 'what one can sell', params: {isDistribution: true}, opens: 'DistributionSearch'},
  {why: 'a link that says no to that', params: {isDistribution: 'false'}, opens: 'Search'},
  {why: 'staff who order for a customer', params: {from: 'customerMarket'}, opens: 'CustomerMarket'},
  {why: 'the points mall', params: {isDistribution: true}, stored: {integralMall: 'integralMall'}, opens: 'Search'},
])('searching from $why replaces this page with the results in $opens', async ({params, stored, opens}) => {
  const {shown, stack} = await openPage('SearchPop', params as object, {stored})
  await submit(' 感冒 ')
  const {shopId, from} = params as {shopId?: number; from?: string}
  // toEqual treats an undefined property like a missing one, so this also fits rows without shopId
  // or from. Only a search within a store gets a selectKey.
  expect(shown()).toEqual(
    expect.objectContaining({name: opens, params: {keyword: '感冒', shopId, from, selectKey: shopId && 'item'}}),
  )
  expect(stack()).toEqual(['Main', opens])
  expect(await history()).toEqual(['感冒'])
})

// The history keeps five words here. A known word moves to the front, as "c" does, and a new one
// pushes out the last, as "f" does with "e". Blanks search for the default word, which enters the
// history as well. Special characters and very long words stay as they are.
test.each([
  {typed: 'c', next: ['c', 'a', 'b', 'd', 'e']},
  {typed: 'f', next: ['f', 'a', 'b', 'c', 'd']},
  {typed: '  ', next: [DEFAULT, 'a', 'b', 'c', 'd']},
  {typed: '100% & #1', next: ['100% & #1', 'a', 'b', 'c', 'd']},
  {typed: '很'.repeat(500), next: ['很'.repeat(500), 'a', 'b', 'c', 'd']},
])('a search for "$typed" finds the right words, and puts them first in the history', async ({typed, next}) => {
  const stored = {[HISTORY]: JSON.stringify(['a', 'b', 'c', 'd', 'e'])}
  const {sent} = await openPage('SearchPop', {}, {stored, also: ['Search']})
  await submit(typed)
  expect(sent('*/smart/front-item')[0]?.body).toMatchObject({keyword: next[0]})
  expect(await history()).toEqual(next)
})

test('a second search within a store finds that store’s goods', async () => {
  const {sent} = await openPage('ShopSearch', {shopId: 301, keyword: '感冒'}, {also: ['SearchPop', 'Search']})
  await press('搜索 感冒')
  await submit('口罩')
  // The last request counts, because the page that was opened first has already searched for 感冒.
  expect(sent('*/search/front-item').at(-1)?.body).toMatchObject({shopId: 301, keyword: '口罩'})
  // A single match could be just the word in the search box.
  expect(screen.getAllByText(/口罩/).length).toBeGreaterThan(1)
})

test('after a look at the cart, the next search leads back to the item where it began', async () => {
  const {stack} = await openPage('ItemDetail', {shopId: 301, shopItemId: 30101}, {over: ['SearchPop', 'Cart']})
  await press('搜索 请输入关键字')
  // A second SearchPop opens on top. A return to the first one would close the cart and the item,
  // and the way back to them would be lost.
  expect(stack()).toEqual(['Main', 'SearchPop', 'Cart', 'ItemDetail', 'SearchPop'])
})

test('an empty search uses the word that the page before has shown', async () => {
  const {shown} = await openPage('SearchPop', {defaultWord: '退热贴'})
  expect(screen.getByPlaceholderText('退热贴')).toBeVisible()
  await submit('')
  expect(shown()).toMatchObject({name: 'Search', params: {keyword: '退热贴'}})
})

// The rows are text that isn't JSON, JSON that isn't a list, and a list in which only one entry is
// a usable word.
test.each(['no list', '{"a": 1}', '[1, null, "", "布洛芬"]'])(
  'the page works with the stored history %s',
  async (text) => {
    await openPage('SearchPop', {}, {stored: {[HISTORY]: text}})
    await submit('感冒')
    // 布洛芬 can remain from the last row only, so it is left out of the comparison. Everything else
    // that was stored must be gone.
    expect((await history()).filter((word: unknown) => word !== '布洛芬')).toEqual(['感冒'])
  },
)

test('staff who order for a customer see no recent searches, and leave none behind', async () => {
  await openPage('SearchPop', {from: 'customerMarket'}, {stored: {[HISTORY]: '["血糖仪"]'}})
  expect(screen.getByText('血糖仪')).toBeVisible()
  // The customer is set while the page is open, so the list has to disappear without a new visit.
  await change(() => refresh('customerId', 90001))
  expect(screen.queryByText('血糖仪')).toBeNull()
  await submit('感冒')
  // The old list is only hidden, not deleted, and 感冒 hasn't been added to it.
  expect(await history()).toEqual(['血糖仪'])
})

test('staff whose login has expired can type to the end, and sign in for the results', async () => {
  const staff = {as: mobiles.employee, stored: {internal: 'INTERNAL'}, also: ['Search' as const]}
  const {sandbox, sent, shown} = await openPage('SearchPop', {}, staff)
  await sandbox.endLogin()
  await fill(DEFAULT, '感')
  await pass(300)
  // The suggestions were requested with the expired login, yet the page stays, so that typing
  // isn't interrupted. Only the search for results leads to the login.
  expect([sent(SUGGEST).length, shown().name]).toEqual([1, 'SearchPop'])
  await submit('感冒')
  expect(shown().name).toBe('Login')
})

test('recent searches are deleted when the user signs out', async () => {
  await openPage('SearchPop', {}, {as: mobiles.shopper, stored: {[HISTORY]: '["血糖仪"]'}})
  expect(screen.getByText('血糖仪')).toBeVisible()
  await change(forgetUser)
  expect(screen.queryByText('血糖仪')).toBeNull()
  // The entry itself is gone from the storage, unlike after deleting the words by hand.
  expect(await history()).toBeNull()
})

test('a history that is deleted in a store is deleted in the mall too', async () => {
  const stored = {[HISTORY]: '["布洛芬片", "感冒"]'}
  const store = {shopId: 302, merchantId: 32, from: 'shopHome'}
  const {shown, sent} = await openPage('SearchPop', {}, {stored, also: ['ShopSearchPop']})
  await change(() => NavigationService.navigate('ShopSearchPop', store))
  expect(sent('*/hot-word').at(-1)?.body).toMatchObject({merchantId: 32, status: 'ENABLE'})
  await press('删除')
  await press('删除')
  expect(await history()).toEqual([])
  await press('取消')
  // The mall's search page was open below the store's all the time, so it has to drop its list
  // without being opened anew.
  expect(screen.queryByText('最近搜索')).toBeNull()

  await change(() => NavigationService.navigate('ShopSearchPop', store))
  await press('血压计')
  // The store's search page calls the merchant merchantId, but the results take it as
  // shopMerchantId.
  const {merchantId: shopMerchantId, ...params} = store
  expect(shown()).toMatchObject({
    name: 'Search',
    params: {...params, keyword: '血压计', selectKey: 'item', shopMerchantId},
  })
  expect(await history()).toEqual(['血压计'])
})

test('suggestions load after a pause in typing, and stay if the next ones fail', async () => {
  const {sandbox, sent} = await openPage('SearchPop', {keyword: '口罩'})
  // The answer for 血压 takes three seconds, so it arrives after the one for 维生素.
  await sandbox.trouble(SUGGEST, {does: 'slow', ms: 3000, times: 1})
  await fill(DEFAULT, '血')
  await pass(200)
  await fill(DEFAULT, '血压')
  await pass(300)
  await fill(DEFAULT, ' 维生素 ')
  await pass(300)
  await pass(5000)
  // 血 is replaced after 200 ms and so never requested, while 血压 and 维生素 each stand for 300 ms. The
  // blanks around 维生素 are cut off.
  expect(sent(SUGGEST).map(({body}) => body)).toMatchObject([{keyword: '血压'}, {keyword: '维生素', pageSize: 10}])
  expect(screen.getByText('复合维生素B片')).toBeVisible()
  // The late answer for 血压 has come in during the five seconds, but must not replace the newer
  // suggestions.
  expect(screen.queryByText(/血压/)).toBeNull()

  await sandbox.trouble(SUGGEST, {does: 'fail', times: 1})
  await fill(DEFAULT, '维生素B')
  await pass(300)
  // The request for 维生素B has failed, so the suggestions for 维生素 remain.
  expect(screen.getByText('复合维生素B片')).toBeVisible()
  await fill(DEFAULT, ' ')
  await pass(300)
  expect(screen.getByText('热门搜索')).toBeVisible()

  await sandbox.trouble(SUGGEST, {does: 'slow', ms: 3000, times: 1})
  await fill(DEFAULT, '血')
  await pass(300)
  // The field was blank in between, so the old suggestions must not come back while the answer for
  // 血 is on its way.
  expect(screen.getByText('热门搜索')).toBeVisible()
})
