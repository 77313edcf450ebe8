/*
 * Opens whole pages against a sandbox backend and compares the requests sent with the cards on the
 * screen. For most tests the activity page is replaced by the bare section, and `open` signs a
 * shopper in and sets the place first. The last test uses the cart page instead.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import {RecommendItems} from '.'

const RECOMMEND = '/api/item/search/recommend-item'

/**
 * The mocked page gets no props from a test, so the store reaches it through this variable, which
 * must be set before `open`.
 */
let shopId: number | undefined
const MockPage = () => <RecommendItems shopId={shopId} />
jest.mock('@/pages/activity', () => ({__esModule: true, default: () => <MockPage />}))

afterEach(() => {
  shopId = undefined
})

const place = {longitude: 121.48, latitude: 31.2, districts: ['310000', '310100', '310101', '310101020000']}
const query = {pageSize: 20, inStock: true, districts: place.districts, geoLocation: {lon: 121.48, lat: 31.2}}

async function open(trouble?: (sandbox: Sandbox) => unknown) {
  const {sent, sandbox} = await openPage(
    'Activity',
    {path: '/trial'},
    {
      as: mobiles.shopper,
      async before(sandbox) {
        // Set before the page opens, because a later change of place would start a second list and
        // add requests to those the tests compare.
        await refresh('changedPosition', place)
        await trouble?.(sandbox)
      },
    },
  )
  // A function, so that each call sees the requests sent up to then.
  return {sandbox, bodies: () => sent(RECOMMEND).map(({body}) => body)}
}

const countCards = () => screen.queryAllByRole('link').length

test('three pages load one after the other, and no fourth', async () => {
  const {bodies} = await open()
  // `toMatchObject` also compares the length of an array, so a fourth request would fail here.
  expect(bodies()).toMatchObject([1, 2, 3].map((pageNo) => ({...query, pageNo})))
  expect(countCards()).toBe(60)
})

test.each([
  {why: 'a page that isn’t full is the last one', shop: 304, cards: 1},
  {why: 'without products there is no title either', shop: 306, cards: 0},
  {why: 'after a failure no other page is requested', shop: 301, fails: true, cards: 0},
])('$why', async ({shop, fails, cards}) => {
  shopId = shop
  const {bodies} = await open((sandbox) => fails && sandbox.trouble(RECOMMEND, {does: 'fail'}))
  // Exactly one request in all three cases: nothing asks for page 2.
  expect(bodies()).toMatchObject([{...query, shopId, pageNo: 1}])
  expect([countCards(), !!screen.queryByText('猜你喜欢')]).toEqual([cards, cards > 0])
})

test('another place loads new recommendations, and a late answer for the old place is ignored', async () => {
  const {sandbox} = await open()
  // Only the next request is slow, the one for longitude 121.47. The one for 121.46 overtakes it.
  await sandbox.trouble(RECOMMEND, {does: 'slow', ms: 3000, times: 1})
  await change(() => refresh('changedPosition', {...place, longitude: 121.47}))
  // The old cards and the title go at once, since the new list starts empty.
  expect(screen.queryByText('猜你喜欢')).toBeNull()
  await change(() => refresh('changedPosition', {...place, longitude: 121.46}))
  expect(countCards()).toBe(60)
  // Now the delayed answer is due, and it must not change the count.
  await pass(3000)
  expect(countCards()).toBe(60)
})

test('a guest who signs in keeps the products', async () => {
  const {sandbox, sent} = await openPage('Activity', {path: '/trial'})
  // Counted before the login, so the test doesn't depend on how many pages a guest loads.
  const asked = sent(RECOMMEND).length
  await sandbox.signIn(mobiles.shopper)
  await change(finishLogin)
  expect(sent(RECOMMEND)).toHaveLength(asked)
  expect(countCards()).toBe(60)
})

test('a second press on the cart button doesn’t add another pack that has just taken the place of a sold-out one', async () => {
  const {sandbox, sent} = await openPage('Cart', {}, {as: mobiles.shopper})
  const findButton = () => screen.getByLabelText(/^加入购物车：蒙脱石散/)
  const packsSent = () => sent('*/cart/batch-add-v1').map(({body}) => (body as {shopSkuId: number}[])[0].shopSkuId)
  // The stock runs out after the page was drawn, so the button still offers pack 302011 at the
  // first press.
  await sandbox.setData({shopSkus: {302011: {stock: 0}}})
  await press(findButton())
  expect(findButton()).toHaveAccessibleName('加入购物车：蒙脱石散 3g×20袋')
  // Pressed right after the label changed to the other pack. This press must send nothing.
  fireEvent.press(findButton())
  await settle()
  expect(packsSent()).toEqual([302011])
  // A later press counts again and adds the new pack, 302012.
  await press(findButton())
  expect(packsSent()).toEqual([302011, 302012])
})
