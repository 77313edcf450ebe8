/*
 * Checks that choices of an address or a SKU survive requests whose answers never came. Each test
 * breaks the requests for the item's dynamic data or the address list, makes a choice, and then
 * buys or adds to the cart once answers come again. What counts is the order that was prepared or
 * the request that was sent, not just the text on the page. A lost answer keeps the choice,
 * whereas a refusal takes it back.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'

const DYNAMIC = '*/shopItem/dynamic'
const [home, otherCity] = [502, 503]

/**
 * Without an addressId the link names no address, and the page has to find a place by itself.
 */
const open = (addressId?: number, shopItemId = 10701, before?: Options['before']) =>
  openPage('ItemDetail', {shopId: 301, shopItemId, addressId}, {as: mobiles.shopper, before})
/** The page shows the cheapest SKU, which is sold out. */
const openSoldOut = () => open(home, 10701, ({setData}) => setData({shopSkus: {107011: {stock: 0}}}))
const choose = (value: string) => press(screen.getByRole('checkbox', {name: value}))
/** The SKU sheet's button comes after the page's button of the same name. */
const pressInSheet = (name: string) => press(screen.getAllByRole('button', {name}).at(-1)!)
const isSheetOpen = () => !!screen.queryByText('选择规格')
/**
 * Reads what was prepared for the checkout, so these tests needn't look at the checkout page.
 */
const getPurchase = () => getCommonData().preOrderCommonData?.redirectParams

test('an item is bought for the chosen address though its answer was lost, and nothing opens before the next one', async () => {
  const {sandbox} = await open(otherCity) // The item isn't delivered there.
  // One loss is for the choice of the address, the other for the first press on the button, which
  // asks again. The second press gets the answer and opens the sheet.
  await sandbox.trouble(DYNAMIC, {does: 'lose-answer', times: 2})
  await press('送至')
  await press(/梧桐里小区/)
  expect(screen.getByText(/梧桐里小区/)).toBeVisible()
  await press('立即购买')
  expect(isSheetOpen()).toBe(false)

  await press('立即购买')
  await pressInSheet('立即购买')
  expect(getPurchase()).toMatchObject({locationList: {id: home}})
})

test('an item is bought for the place that was chosen on another page, though its answer was lost', async () => {
  const {sandbox} = await open(undefined, 10701, ({setData}) => setData({users: {90001: {addresses: []}}}))
  // Only the choice of the place loses its answer here, so the first press already succeeds and
  // opens the sheet.
  await sandbox.trouble(DYNAMIC, {does: 'lose-answer', times: 1})
  await change(() =>
    refresh('changedPosition', {latitude: 39.9, longitude: 116.4, addressComponent: {adcode: '110105'}}),
  )
  await press('立即购买')
  await pressInSheet('立即购买')
  // The districts come from the adcode: 110105 gives the province 110000, the city 110100 and the
  // district itself.
  expect(getPurchase()).toMatchObject({locationList: {districtList: [{id: '110000'}, {id: '110100'}, {id: '110105'}]}})
})

test('a SKU without an answer goes into the cart once the network is back, though the last one is sold out', async () => {
  const {sandbox, sent} = await openSoldOut()
  const getAdded = () => sent('*/cart/batch-add').flatMap(({body}) => body)
  await press('已选')
  // Without a number of times, the trouble lasts until endTrouble.
  await sandbox.trouble(DYNAMIC, {does: 'offline'})
  await choose('语音款')
  await pressInSheet('加入购物车')
  expect(textsOnScreen()).toMatch(/^选择规格 \| - \| 语音款/) // The price of the last SKU would mislead.
  expect(getAdded()).toEqual([])

  await sandbox.endTrouble()
  // The SKU isn't chosen again. The press itself has to fetch its data and then add 107012, not
  // the sold-out 107011.
  await pressInSheet('加入购物车')
  expect(getAdded()).toEqual([expect.objectContaining({shopSkuId: 107012})])
})

test('a SKU without an answer stays chosen when its sheet is closed', async () => {
  const {sandbox} = await openSoldOut()
  await press('已选')
  await sandbox.trouble(DYNAMIC, {does: 'offline'})
  await choose('语音款')
  await press('关闭')
  expect(screen.getByText(/^语音款/)).toBeVisible()

  await sandbox.endTrouble()
  await press('立即购买')
  await pressInSheet('立即购买')
  expect(getPurchase()).toMatchObject({orderLineList: [{skuShopRelation: {id: 107012}}]})
})

test('a refused address goes, and the SKU that was chosen before stays', async () => {
  const {sandbox} = await open(home)
  await press('已选')
  // The SKU's request gets no answer, so the choice stays open and is repeated later.
  await sandbox.trouble(DYNAMIC, {does: 'offline', times: 1})
  await choose('语音款')
  await press('关闭')
  // This time the server answers with a failure. The new address is dropped, and the order goes to
  // the address from the link.
  await sandbox.trouble(DYNAMIC, {does: 'fail', times: 1})
  await press('送至')
  await press(/林知秋/)
  await press('立即购买')
  await pressInSheet('立即购买')
  expect(getPurchase()).toMatchObject({
    orderLineList: [{skuShopRelation: {id: 107012}}],
    locationList: {id: home},
  })
})

test.each(['lose-answer', 'do-and-fail'] as const)(
  'another item of the series keeps the address, though the address list had no answer: %s',
  async (does) => {
    const {sandbox} = await open(otherCity, 10501)
    await press('立即购买')
    await sandbox.trouble('*/address/list', {does, times: 1})
    await choose('钙维生素D软胶囊')
    // The list of addresses is loaded again. The address from the link, 503, must come through
    // this and not give way to the default one.
    await press('重试')
    await pressInSheet('立即购买')
    expect(getPurchase()).toMatchObject({locationList: {id: otherCity}})
  },
)
