/*
 * Checks which site, merchant, search words and pop-ups the market shows while places change,
 * answers come late or the network fails. `openMarket` fills the sandbox with one designed page,
 * whose text proves that the page has loaded. The `host` of the requests tells which site was
 * asked for, and `trouble` slows or breaks single requests so that old answers arrive after new
 * ones.
 */
import {screen} from '@testing-library/react-native'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {publishMerchant} from '@/services/area-merchant'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {moveTo} from '@/services/position'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {androidPhone, phoneIn} from '@/testing/phone'
import type {PopUp} from '../../../sandbox/records/marketing'

const CONTENT = '半小时送达'
const LOOKUP = '*/matchByGeoLocation'
const BEIJING = {id: 42, merchantId: 32, domain: 'beijing.mall.example'}

/**
 * A business type opens the page through `AliasMarket`; an empty or absent one uses the `Market`
 * tab.
 */
const openMarket = ({before, ...options}: Options = {}, businessType?: string) =>
  openPage(
    businessType ? 'AliasMarket' : 'Market',
    {businessType},
    {
      ...options,
      // The page is set up first, so a test's own `before` can still replace the data or break the
      // requests.
      async before(sandbox) {
        await sandbox.setData({designPages: {market: {widgets: [{key: 'text', config: {content: CONTENT}}]}}})
        await before?.(sandbox)
      },
    },
  )

// Every test starts in Shanghai, whose merchant is 31, unless it moves the phone itself.
beforeEach(() => void phoneIn('上海市'))

test("the market shows the site of the shopper's area, and publishes the merchant that it has looked up", async () => {
  const {sent, shown} = await openMarket()
  expect(screen.getByText(CONTENT)).toBeTruthy()
  expect(sent('*/page/list')).toMatchObject([{query: {host: 'shanghai.mall.example'}}])
  expect(getCommonData()).toMatchObject({designScope: 'o2o', merchantInfo: {merchantId: 31, isQX: false}})
  await press('退烧药')
  expect(shown()).toMatchObject({name: 'SearchPop', params: {from: '商城'}})
})

// Every plain object inherits `constructor`, so a bare lookup by this name would find something
// and take it for a mall.
test.each(['', 'constructor'])(
  'an address with the unknown business type "%s" opens the nearby stores',
  async (businessType) => {
    await openMarket({}, businessType)
    expect(screen.getByText(CONTENT)).toBeTruthy()
  },
)

// Without a domain of its own, be it empty or missing, the market falls back to the common host.
test.each([
  {who: 'a merchant with a site', merchant: BEIJING, host: BEIJING.domain},
  {who: 'a merchant without one', merchant: {...BEIJING, domain: ''}, host: 'design.example.com'},
  {who: 'an area without a merchant', merchant: {}, host: 'design.example.com'},
])('$who needs no further lookup, and the market opens $host', async ({merchant, host}) => {
  phoneIn()
  jest.spyOn(console, 'warn').mockReturnValueOnce()
  // The merchant is published before the page opens, so the market has no reason to look one up by
  // position.
  const {sent} = await openMarket({before: () => publishMerchant(merchant)})
  expect(sent(LOOKUP)).toEqual([])
  expect(sent('*/page/list')).toMatchObject([{query: {host}}])
  expect(screen.getByText(CONTENT)).toBeTruthy()
})

test('a late answer about the last place changes neither merchant nor site', async () => {
  // Shanghai's lookup takes 3000 ms, and Beijing is published meanwhile. The late answer must
  // leave merchant 32 in place, and the design is requested just once, for Beijing.
  const {sent} = await openMarket({before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'slow', ms: 3000})})
  await change(() => publishMerchant(BEIJING))
  await pass(3000)
  expect(getCommonData().merchantInfo.merchantId).toBe(32)
  expect(sent('*/design-data')).toMatchObject([{query: {host: BEIJING.domain}}])
})

test('choosing a place in another area opens the site of that area', async () => {
  const {sandbox, sent} = await openMarket()
  await sandbox.trouble('*/page/list', {does: 'slow', ms: 500, times: 1})
  const beijing = {latitude: 39.9, longitude: 116.4, addressComponent: {adcode: '110105'}}
  // The move isn't awaited here; `pass(500)` gives the slowed page list the time to answer.
  void moveTo(beijing)
  await pass(500)
  expect(sent('*/design-data').map(({query}) => query.host)).toEqual(['shanghai.mall.example', BEIJING.domain])
  expect(getCommonData().designHost).toBe(BEIJING.domain)
})

test('opening a page of another site doesn’t change the market’s site, and links open on the site of their page', async () => {
  const {sent, shown} = await openPage(
    'DistributionApply',
    {},
    {
      also: ['Market', 'Activity', 'ShopHome'],
      before: (sandbox) => sandbox.setData({designPages: {sale: {path: '/sale', title: '换季专场', widgets: []}}}),
    },
  )
  // Opens the same link from wherever the person is. `dh` in the new page's params shows which
  // site the link has taken over.
  async function follow(dh: string) {
    await change(() => NavigationService.openLink('/sale'))
    expect(screen.getByText('换季专场')).toBeVisible()
    expect(shown().params).toEqual({path: '/sale', sc: 'o2o', dh})
  }
  const openMarketTab = () => change(() => NavigationService.navigate('Market'))
  // The market hasn't been opened yet, so the link gets the common host. After the market it gets
  // Shanghai's, and after the Beijing page Beijing's.
  await follow('design.example.com')
  await openMarketTab()
  await follow('shanghai.mall.example')
  await change(() => NavigationService.push('Activity', {path: '/sale', domain: BEIJING.domain}))
  await follow(BEIJING.domain)
  await openMarketTab()
  // Only the market asks for `/index`. One request in all means that coming back neither loads it
  // again nor moves it to Beijing's site.
  const ofMarket = sent('*/design-data').filter(({query}) => query.path === '/index')
  expect(ofMarket.map(({query}) => query.host)).toEqual(['shanghai.mall.example'])

  // A shop's page follows the market's site too, although a Beijing page was opened in between.
  await change(() => NavigationService.push('ShopHome', {shopId: 301}))
  expect(sent('*/design-data').at(-1)?.query).toMatchObject({owner: '301', host: 'shanghai.mall.example'})
})

test('a page that failed to load is requested again when the user returns', async () => {
  // Just the first two design requests fail, so the return to the tab can succeed without a press
  // on the retry button.
  await openMarket({before: (sandbox) => sandbox.trouble('/api/design/*', {does: 'offline', times: 2})})
  expect(screen.getByText('重试')).toBeTruthy()
  await change(() => NavigationService.navigate('Home'))
  await change(() => NavigationService.navigate('Market'))
  expect(screen.getByText(CONTENT)).toBeTruthy()
})

test('without a network the market keeps showing the last page of the last site', async () => {
  await openMarket()
  // The first visit is there to produce a real stored page. The second one gets it back before it
  // opens, and then has nothing else to show, as every request fails.
  const kept = (await storage.get('designPage.o2o'))!
  await openMarket({
    async before(sandbox) {
      await storage.set('designPage.o2o', kept)
      await sandbox.trouble('/api/*', {does: 'offline'})
    },
  })
  expect(screen.getByText(CONTENT)).toBeTruthy()
})

test('on Android the market loads without waiting for Home to ask for the location', async () => {
  androidPhone()
  await openMarket()
  // Declining the location must not leave the market empty.
  await press('不同意')
  expect(screen.getByText(CONTENT)).toBeTruthy()
})

test('search words belong to the merchant chosen last, even if another merchant’s arrive later', async () => {
  // Only the first merchant's words are slow. Beijing's arrive at once, and the old answer comes
  // in after them, when it must no longer replace them.
  await openMarket({before: (sandbox) => sandbox.trouble('*/hot-word', {does: 'slow', ms: 3000, times: 1})})
  await press('梧桐里小区')
  await change(() => publishMerchant(BEIJING))
  await change(NavigationService.goBack)
  await pass(3000)
  expect(screen.getByText('感冒')).toBeTruthy()
})

// The toast is counted to show that one failure is reported once. Until the return, the search box
// falls back to its general prompt.
test('a failure to load the search words is reported, and they are requested again on return', async () => {
  const toast = jest.spyOn(Toast, 'info')
  await openMarket({before: (sandbox) => sandbox.trouble('*/hot-word', {does: 'fail', times: 1})})
  expect(toast).toHaveBeenCalledTimes(1)
  expect(screen.getByText('请输入商品信息')).toBeTruthy()
  await change(() => NavigationService.navigate('Home'))
  await change(() => NavigationService.navigate('Market'))
  expect(screen.getByText('退烧药')).toBeTruthy()
})

describe('pop-ups', () => {
  // Two pop-ups for each of two merchants. The id joins merchant and place: 32 * 10 + 1 = 321 is
  // the first one of merchant 32.
  const popUps = [31, 32].flatMap((merchantId) =>
    [1, 2].map((place): PopUp => {
      const id = merchantId * 10 + place
      return {id, merchantId, site: 'MERCHANT_HOME_PAGE', popTimes: 'ONCE', photoInfoPOS: [{image: '//a/b.png'}]}
    }),
  )
  const signedIn: Options = {as: mobiles.shopper, before: (sandbox) => sandbox.setData({popUps})}

  test('are requested a second after the last change of merchant, and only that merchant’s show', async () => {
    const {sent, sandbox} = await openMarket(signedIn)
    const counted = () => sent('*/play-up/count').map(({query}) => query.id)
    // Only the first request, for merchant 31, is slow. It goes out after 1000 ms and is answered
    // 5000 ms later, when merchant 32 has long been chosen.
    await sandbox.trouble('*/play-up/get', {does: 'slow', ms: 5000, times: 1})
    await pass(1000)
    await change(() => publishMerchant({id: 43, merchantId: 33}))
    // Merchant 33 is replaced after 900 ms, before its second is over, so no request ever names
    // it.
    await pass(900)
    await change(() => publishMerchant(BEIJING))
    await pass(6000)
    expect(sent('*/play-up/get').map(({query}) => query.merchantId)).toEqual(['31', '32'])

    await press('关闭')
    // After 300 ms the next pop-up is still held back. Another 200 ms complete the gap of 500, and
    // 322 is counted.
    await pass(300)
    expect(counted()).toEqual(['321'])
    await pass(200)
    expect(counted()).toEqual(['321', '322'])
  })

  test('don’t show in the online mall, whose header has a label in place of the position', async () => {
    await openMarket(signedIn, 'bbc')
    // Twice the 1000 ms that the pop-ups wait before they are requested.
    await pass(2000)
    expect(screen.getByText('BBC电商商城')).toBeTruthy()
    expect(screen.getByText(CONTENT)).toBeTruthy()
    expect(screen.queryByText('梧桐里小区')).toBeNull()
    expect(getCommonData().designScope).toBe('bbc')
  })
})
