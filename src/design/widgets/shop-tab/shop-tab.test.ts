/*
 * Follows the tabs through changes of place, time and answers. The position is moved with
 * `moveTo`, and the sandbox delays, fails or empties the list of shops. After each step the tests
 * compare the selected tab with the shop's page below it, because the two must agree.
 */
import {screen} from '@testing-library/react-native'
import {pass, press, visitOtherApp} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'
import {moveTo} from '@/testing/phone'

const FUNCTION = '*/bbc_item_FrontShopSearchFunc'

/**
 * A product on the shop's page makes that page send a request with its `shopId`, which shows whose
 * page is open.
 */
const goods = {key: 'goods', config: {VARIETY: '101'}}

const open = () =>
  openWidget(
    'shop-tab',
    {},
    {
      // The shop's page is reduced to its card and one product, so its name and its request can be
      // found easily.
      before: (sandbox) => sandbox.setData({designPages: {shop: {widgets: [{key: 'shop/shop-info'}, goods]}}}),
    },
  )

function expectChosen(name: RegExp) {
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent(name)
  expect(screen.getByRole('button', {name})).toBeOnTheScreen() // The card on the shop's page has the name too.
}

test('the tabs wait for a position, begin at the nearest shop, and change the page below them', async () => {
  const {sent} = await open()
  // Without a position the endpoint is null, so nothing may have been sent yet.
  expect(sent(FUNCTION)).toEqual([])
  expect(screen.getByText('选择位置')).toBeOnTheScreen()
  await moveTo(31.196, 121.479)
  expectChosen(/滨江路店/)
  await press('松果湾健康旗舰店')
  expectChosen(/旗舰店/)
  // Each shop's page asks for its own goods.
  expect(sent('*/front-item')).toMatchObject([{body: {shopId: 301}}, {body: {shopId: 303}}])
  expect(sent(FUNCTION)).toMatchObject([{body: [{location: {lat: 31.196, lon: 121.479}, page: {no: 1, size: 10}}]}])
  await moveTo(31.21, 121.47)
  expectChosen(/梧桐里店/)
})

test('after a night, a closed shop has no tab any more, and the chosen shop stays', async () => {
  const {sandbox} = await open()
  await moveTo(31.196, 121.479)
  await press('松果湾健康旗舰店')
  // Closes the first shop and not the chosen one. The chosen id is still in the next answer, so
  // the choice must survive.
  await sandbox.setData({shops: {301: {status: 'CLOSE'}}})
  // Eight hours in milliseconds, long enough for the half-hourly answer to be requested anew.
  await visitOtherApp(8 * 60 * 60_000)
  expect(screen.queryByRole('tab', {name: /滨江路店/})).toBeNull()
  expectChosen(/旗舰店/)
})

test("a late answer doesn't bring the last place's shops back", async () => {
  const {sandbox} = await open()
  // Only the first request is slow. The second place's answer comes before it, and the 2500 ms
  // below let the late one arrive as well.
  await sandbox.trouble(FUNCTION, {does: 'slow', ms: 2000, times: 1})
  await moveTo(31.196, 121.479)
  await moveTo(31.21, 121.47)
  await pass(2500)
  expectChosen(/梧桐里店/)
})

test('a first failure can be retried, and an empty list removes the tabs but not the page', async () => {
  const {sandbox} = await open()
  await sandbox.trouble(FUNCTION, {does: 'fail', times: 1})
  await moveTo(31.196, 121.479)
  await press('重试')
  expectChosen(/滨江路店/)
  // With these shops closed, the far place below has an empty list. There is then no first id to
  // change to, so the last shop's page stays.
  await sandbox.setData({shops: {303: {status: 'CLOSE'}, 304: {status: 'CLOSE'}}})
  await moveTo(39.9, 116.4)
  expect(screen.queryByRole('tab')).toBeNull()
  expect(screen.getByText(/滨江路店/)).toBeOnTheScreen()
})
