/*
 * Opens Home as a whole and checks the text on screen, the requests that were sent and the state
 * that the app shares. Tests go through `openHome`, which gives the sandbox a page with one plain
 * text, so finding that text means that the page has loaded. The phone is set up before the page
 * is opened, and the clock then moves only as far as a test lets it with `pass`. A test's own
 * `before` runs after the plain page is set, so it can replace that page or make requests slow or
 * failing.
 */
import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {publishMerchantAt} from '@/services/area-merchant'
import {getCommonData, refresh} from '@/services/common-data'
import {enterPointsMall} from '@/services/shopping-mode'
import {leaveAndReturn, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {androidPhone, phoneIn} from '@/testing/phone'
import {turn} from '@/testing/time'
import type {Sandbox} from '../../../sandbox/control-client'

const CONTENT = '今日好物'
const LOOKUP = '*/matchByGeoLocation'

/**
 * `before` is taken out of the options so that both steps run in a fixed order: first the plain
 * page, then whatever the test adds. Other options pass through unchanged.
 */
const withPlainPage = ({before, ...options}: Options = {}): Options => ({
  ...options,
  async before(sandbox: Sandbox) {
    await sandbox.setData({designPages: {home: {widgets: [{key: 'text', config: {content: CONTENT}}]}}})
    await before?.(sandbox)
  },
})

const openHome = (options?: Options) => openPage('Home', {}, withPlainPage(options))

// `void` drops the spy that is returned, since a Jest hook should return nothing or a promise.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())

test('Home shows while the phone is being located, and looks up the merchant afterwards', async () => {
  phoneIn('北京市', 5000)
  const {sent} = await openHome()
  expect(screen.getByText(CONTENT)).toBeTruthy()
  expect(screen.getByText('定位中')).toBeTruthy()
  // The position takes 5000 ms to arrive, so no lookup can have been sent yet, although the page
  // is already drawn.
  expect(sent(LOOKUP)).toEqual([])

  await pass(5000)
  expect(sent(LOOKUP)).toMatchObject([{query: {cityId: '110100'}}])
  expect(getCommonData().merchantInfo).toMatchObject({merchantId: 32, isQX: false})
  // Storage holds text, so the merchant that is the number 32 in the shared data is '32' here.
  expect(await storage.get('merchantId')).toBe('32')
})

// One request is for the site's list of pages and one for Home's page. `prepare` starts both and
// the mounted page needs them again, so a third request would mean that something was loaded
// twice. With 0 ms the answers are there at once, with 1000 ms they are still under way when Home
// is drawn.
test.each([0, 1000])('the site’s list and Home’s page are loaded only once if they take %d ms', async (ms) => {
  const {sent} = await openHome({before: (sandbox) => sandbox.trouble('*/design-data', {does: 'slow', ms})})
  await pass(ms)
  expect(screen.getByText(CONTENT)).toBeTruthy()
  expect(sent('/api/design/*')).toHaveLength(2)
})

test('a place that is chosen while the lookup runs keeps its merchant', async () => {
  phoneIn('上海市')
  // Only the first lookup, for the phone's own place, is slow. The one for the chosen place is
  // answered at once with merchant 32, and the late answer after 3000 ms must not replace it.
  await openHome({before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'slow', ms: 3000, times: 1})})
  await turn(() => void publishMerchantAt({addressComponent: {adcode: '110101'}}))
  await pass(3000)
  expect(getCommonData().merchantInfo.merchantId).toBe(32)
})

test('a place that is chosen while the phone is being located stays', async () => {
  phoneIn('上海市', 5000)
  await openHome()
  // The choice is made while the phone still needs 5000 ms. When its answer comes, the chosen name
  // must stay in the header.
  await turn(() => refresh('changedPosition', {poi: {name: '银杏大厦'}, latitude: 39.9, longitude: 116.4}))
  await pass(5000)
  expect(screen.getByText('银杏大厦')).toBeTruthy()
})

test('widgets don’t try to locate the phone again after a failure', async () => {
  const locate = phoneIn()
  // The slow page makes the widget appear only after locating has failed. A widget that asked by
  // itself would then raise the count of `locate` to 2.
  await openHome({
    async before(sandbox) {
      await sandbox.setData({designPages: {home: {widgets: [{key: 'nearby-stores'}]}}})
      await sandbox.trouble('*/design-data', {does: 'slow', ms: 1000})
    },
  })
  await pass(1000)
  expect(screen.getByText('附近门店')).toBeTruthy()
  expect(locate).toHaveBeenCalledTimes(1)
})

describe('on Android', () => {
  test('nothing is located before the person agrees', async () => {
    androidPhone()
    const locate = phoneIn('上海市')
    await openHome()
    expect(locate).not.toHaveBeenCalled()
    await press('同意')
    expect(screen.getByText('梧桐里小区')).toBeTruthy()
  })

  test('a shopper who refuses gets the home town’s merchant, and isn’t asked again', async () => {
    androidPhone()
    const locate = phoneIn('北京市')
    await openHome()
    await press('不同意')
    // Without a position, the lookup falls back to the home town, whose merchant is 31 here.
    expect(getCommonData().merchantInfo.merchantId).toBe(31)

    // The second opening gets just the stored refusal, read back from storage, so the test doesn't
    // depend on how an answer is written down.
    await openHome({stored: {rejectLocationPermission: (await storage.get('rejectLocationPermission'))!}})
    expect(screen.getByText('点击获取定位')).toBeTruthy()
    expect(screen.getByText(CONTENT)).toBeTruthy()
    expect(locate).not.toHaveBeenCalled()
  })

  test('a permission given in the settings ends an earlier refusal', async () => {
    androidPhone({hasPermission: true})
    phoneIn('上海市')
    // The stored refusal contradicts the permission that the phone reports. The permission wins,
    // and the refusal is deleted rather than kept for later.
    await openHome({stored: {rejectLocationPermission: '1'}})
    expect(screen.getByText('梧桐里小区')).toBeTruthy()
    expect(await storage.get('rejectLocationPermission')).toBeNull()
  })

  test('pop-ups wait for the answer', async () => {
    androidPhone()
    const popUps = [
      {id: 1, site: 'HOME_PAGE' as const, popTimes: 'ONCE' as const, photoInfoPOS: [{image: '//a/b.png'}]},
    ]
    const {sent} = await openHome({as: mobiles.shopper, before: (sandbox) => sandbox.setData({popUps})})
    // The queue of pop-ups is ready only once a merchant with an id is known. Choosing a place
    // provides one while the question about the location is still open.
    await turn(() => void publishMerchantAt({addressComponent: {adcode: '110101'}}))
    await pass(1000)
    // The list has been fetched once, but no pop-up has been counted, because none is drawn before
    // the question is answered.
    expect([sent('*/play-up/get').length, sent('*/play-up/count').length]).toEqual([1, 0])
    await press('不同意')
    expect(screen.getByLabelText('查看活动')).toBeTruthy()
  })
})

// `mend` is a function, so that it runs only after the trouble has ended. The paths break
// different steps: the design requests, the page's data, or the app's settings.
test.each([
  {path: '/api/design/*', way: 'the button', mend: () => press('重试')},
  {path: '/api/design/*', way: 'a return', mend: () => leaveAndReturn()},
  {path: '*/design-data', way: 'a return', mend: () => leaveAndReturn()},
  {path: '*/app/config', way: 'the button', mend: () => press('重试')},
])('after $path has failed, $way loads the page', async ({path, mend}) => {
  const {sandbox} = await openHome({before: (sandbox) => sandbox.trouble(path, {does: 'fail'})})
  expect(screen.queryByText(CONTENT)).toBeNull()
  // The trouble must end first, or the new attempt would fail as well.
  await sandbox.endTrouble()
  await mend()
  expect(screen.getByText(CONTENT)).toBeTruthy()
})

test('a first start whose settings are late says that the request timed out, and asks for them again', async () => {
  // The answer takes 12 s, longer than the 10 s after which the app gives up. Because of `times:
  // 1`, the second request is answered without delay.
  const isLate = {does: 'slow', ms: 12_000, times: 1} as const
  const {sent} = await openHome({before: (sandbox) => sandbox.trouble('*/app/config', isLate)})
  await pass(10_000)
  expect(screen.getByText('请求超时，请稍后重试')).toBeTruthy()
  // On a first start no earlier host is stored, so without the settings it isn't known which site
  // to ask for.
  expect(sent('/api/design/*')).toEqual([])
  await press('重试')
  expect(screen.getByText(CONTENT)).toBeTruthy()
})

test('a site without a first page says that the page is missing, and offers no way to Home itself', async () => {
  await openHome({before: (sandbox) => sandbox.setData({designPages: {home: {onlyOn: 'areas'}}})})
  expect(screen.getByText('抱歉，您访问的页面不存在')).toBeTruthy()
  expect(screen.queryByText('随便逛逛')).toBeNull()
})

test('a merchant that failed to load is loaded on the next return', async () => {
  await openHome({before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'fail', times: 1})})
  expect(getCommonData().merchantInfo).toEqual({})
  // Coming back gives Home the focus again, which repeats a lookup that is still due.
  await leaveAndReturn()
  expect(getCommonData().merchantInfo.merchantId).toBe(31)
})

test('a return to Home leaves the special malls, and loads only the live room again', async () => {
  const {sent, sandbox} = await openHome({before: (one) => one.passTime(600)})
  await pass(2000)
  expect(screen.getByText('直播中')).toBeTruthy()
  // Requests up to here belong to the first opening. Cutting them off leaves what the return
  // causes.
  const before = sent().length
  await leaveAndReturn(async () => {
    await enterPointsMall()
    await sandbox.trouble('*/streaming/general', {does: 'fail', times: 1})
  })
  // The array must match in length too, so any further request fails the test. The header shows
  // that the points mall was left. The request itself fails, yet the earlier live room stays on
  // screen.
  expect(sent().slice(before)).toMatchObject([{path: '/api/live/streaming/general', headers: {'client-type': 'APP'}}])
  expect(screen.getByText('直播中')).toBeTruthy()
})

test.each([
  {text: '维生素C', opens: {name: 'SearchPop', params: {from: '首页', defaultWord: '维生素C'}}},
  {text: '平台资质', opens: {name: 'Article', params: {articleId: 5, title: {text: '平台资质'}}}},
])('$text in the header opens $opens.name', async ({text, opens}) => {
  const {shown} = await openHome()
  await press(text)
  expect(shown()).toMatchObject(opens)
})

test('the online mall shows its sign instead of the position, and can preview a page', async () => {
  // `_pre_` asks for a preview, which reaches the backend as `release: '0'`.
  const {sent} = await openPage('AliasHome', {businessType: 'bbc', _pre_: '1'}, withPlainPage())
  expect(screen.getByText('BBC电商商城')).toBeTruthy()
  expect(screen.queryByText('点击获取定位')).toBeNull()
  expect(sent('*/design-data')).toMatchObject([{query: {release: '0'}}])
})
