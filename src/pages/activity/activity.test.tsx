/*
 * Opens the Activity page against the sandbox and checks which site it comes from, what it shows
 * and how it is left. `open` seeds three pages, lets the case prepare the sandbox further and then
 * opens the route. The `host` in the requests that were sent tells which site was asked. The
 * second group opens addresses that go to a mocked web view, whose messages the tests post by
 * hand.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {WebView} from '@/platform/web-view'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import {openWidget, openWidgets} from '@/testing/open-widget'
import {phoneIn} from '@/testing/phone'
import type {Sandbox} from '../../../sandbox/control-client'

/**
 * Its count of calls tells whether a press on the back button went to the site or to the app.
 */
const mockGoBack = jest.fn()
jest.mock('@/platform/web-view', () => ({
  WebView({ref}: {ref: {current: object}}) {
    // The mock draws nothing, so it has to fill the ref itself for the page to call `goBack`.
    ref.current = {goBack: mockGoBack}
    return null
  },
}))

const DATA = '/api/design/page/design-data'
const CONFIG = '*/app/config'
const LOOKUP = '*/matchByGeoLocation'
const SHANGHAI = 'shanghai.mall.example'
/**
 * Expected where no merchant serves the area or the lookup fails.
 */
const DEFAULT = 'design.example.com'

type Before = (sandbox: Sandbox) => unknown

/**
 * The pages are seeded before the case's own preparation runs, so a case can build on them or add
 * trouble.
 */
const open = (params: RouteParams['Activity'], before?: Before) =>
  openPage('Activity', params, {
    async before(sandbox) {
      const page = (path: string, title: string) => ({path, title, widgets: []})
      // `/a` and `/distribution/a` share a title, so one check of the text serves all rows of the
      // table of sites.
      await sandbox.setData({
        designPages: {a: page('/a', '甲'), b: page('/b', '乙'), zone: page('/distribution/a', '甲')},
      })
      await before?.(sandbox)
    },
  })

/**
 * Here the lookup answers but finds no merchant, whereas `lookupFails` makes the request itself
 * fail.
 */
const nobodyServes: Before = (sandbox) => sandbox.setData({areaMerchants: []})
const lookupFails: Before = (sandbox) => sandbox.trouble(LOOKUP, {does: 'fail'})

describe('a page of the operator’s', () => {
  // A full address of the shop's opens the same page as its bare path. The two rows for
  // `/distribution/a` carry the same `dh.example` but expect different hosts: the area's site if
  // the lookup finds a merchant, and `dh.example` if nobody serves the area.
  test.each([
    {params: {}, scope: 'scope', host: 'www.mall.example'},
    {params: {path: 'https://mall.example.com/a?x=1'}, scope: 'scope', host: 'www.mall.example'},
    {params: {sc: 'o2o'}, scope: 'o2o', host: SHANGHAI},
    {params: {sc: 'o2o', dh: 'dh.example'}, scope: 'o2o', host: 'dh.example'},
    {params: {domain: 'area.example'}, scope: 'o2o', host: 'area.example'},
    {params: {path: '/distribution/a', sc: 'scope', dh: 'dh.example'}, scope: 'o2o', host: SHANGHAI},
    {params: {path: '/distribution/a', dh: 'dh.example'}, before: nobodyServes, scope: 'o2o', host: 'dh.example'},
    {params: {sc: 'o2o'}, before: nobodyServes, scope: 'o2o', host: DEFAULT},
    {params: {sc: 'bbc'}, before: lookupFails, scope: 'bbc', host: DEFAULT},
  ])('opened with $params comes from the site $host', async ({params, before, scope, host}) => {
    // The row's parameters are spread last, so its own `path` replaces `/a`.
    const {sent} = await open({path: '/a', ...params}, before)
    expect(screen.getByText('甲')).toBeVisible()
    // Comparing the whole list also proves that there was one request; a first try at another site
    // would add a host.
    expect(sent(DATA).map(({query}) => query.host)).toEqual([host])
    expect(getCommonData().designScope).toBe(scope)
  })

  // The last code holds JSON that is cut off. It has to be ignored, so the link's own page `/a`
  // opens.
  test.each([
    {activityParam: '{"sc":"o2o","path":"/b","dh":"dh.example"}', title: '乙', host: 'dh.example'},
    {activityParam: '{"sc":"scope","path":"/b"}', title: '乙', host: 'www.mall.example'},
    {activityParam: '{"sc":', title: '甲', host: 'www.mall.example'},
  ])('a scanned code with $activityParam opens $title', async ({activityParam, title, host}) => {
    const shareCodes = {x: {sharePath: 'pages/activity/index', activityParam}}
    const {sent} = await open({path: '/a', scene: 'x'}, (sandbox) => sandbox.setData({shareCodes}))
    expect(screen.getByText(title)).toBeVisible()
    expect(sent(DATA).map(({query}) => query.host)).toEqual([host])
  })

  test('the link’s own page opens if the scanned code has expired', async () => {
    await open({path: '/a', scene: 'old'})
    // The notice and the page have to appear together: an expired code must not leave the screen
    // without a page.
    expect(screen.getByText('分享码已失效')).toBeOnTheScreen()
    expect(screen.getByText('甲')).toBeVisible()
  })

  test('opens on the site of the phone’s town, even if the phone is located only during the first lookup', async () => {
    phoneIn('北京市', 1000)
    // The location comes after 1000 ms, while the first lookup still has 1000 of its 2000 ms to
    // go. Waiting 3000 ms leaves time for another lookup of 2000 ms that starts at 1000.
    const {sent} = await open({path: '/a', sc: 'o2o'}, ({trouble}) => trouble(LOOKUP, {does: 'slow', ms: 2000}))
    await pass(3000)
    expect(screen.getByText('甲')).toBeVisible()
    // A page fetched for the place assumed earlier would add a second host here.
    expect(sent(DATA).map(({query}) => query.host)).toEqual(['beijing.mall.example'])
  })

  test('stays the same while a page of another site is open above it', async () => {
    const {sent} = await open({path: '/a', sc: 'o2o'})
    // Counts only the requests for `/a`. The single host at the end shows that coming back three
    // times didn't load the page again.
    const hostsOfA = () => sent(DATA).flatMap(({query}) => (query.path === '/a' ? query.host : []))
    // Opens `/b` above `/a` and goes back. The design scope is shared data, so it has to be `o2o`
    // again for the page below, whatever the visited page used.
    async function visit(params: RouteParams['Activity']) {
      NavigationService.openLink('/b', params)
      await settle()
      expect(screen.getByText('乙')).toBeVisible()
      await press('返回')
      expect(screen.getByText('甲')).toBeVisible()
      expect(getCommonData().designScope).toBe('o2o')
    }
    // The visits run one after another on the same stack, so anything that one leaves behind would
    // show in the next.
    await visit({})
    await visit({sc: 'scope'})
    await visit({dh: 'dh.example'})
    expect(hostsOfA()).toEqual([SHANGHAI])
  })

  test.each([
    {exists: true, later: 'area.example'},
    {exists: false, later: SHANGHAI},
  ])('after a link to an area’s site (exists: $exists), the next page comes from $later', async (site) => {
    const {sent, sandbox} = await open({path: '/a', domain: 'area.example'}, async ({trouble}) => {
      // A failing list of pages is how the site turns out not to exist. The next page then has to
      // come from the located area's site.
      if (!site.exists) await trouble('/api/design/page/list', {does: 'fail', message: '站点不存在'})
    })
    // Ended before the next page opens, so its host follows from what was remembered and not from
    // a request that still fails.
    await sandbox.endTrouble()
    await change(() => NavigationService.push('Activity', {path: '/b', sc: 'o2o'}))
    await settle()
    expect(screen.getByText('乙')).toBeVisible()
    expect(sent(DATA).at(-1)!.query.host).toBe(site.later)
  })

  test('later links still work after a link to a site that doesn’t exist', async () => {
    const {sent} = await openPage('UserCenter', {}, {as: mobiles.shopper, also: ['Activity']})
    await change(() => NavigationService.openLink('/activity?path=/season&sc=o2o&dh=nowhere.example'))
    await settle()
    await change(NavigationService.goBack)
    // This link names no site, so a remembered `nowhere.example` would show up in the last
    // request.
    await change(() => NavigationService.openLink('/season'))
    await settle()
    expect(sent(DATA).at(-1)!.query.host).toBe('www.mall.example')
  })

  test('a link can’t replace Home’s site', async () => {
    const {sent} = await openPage('Home', {}, {also: ['Activity']})
    await change(() => NavigationService.openLink('/activity?path=/season&sc=o2o&dh=scope'))
    await settle()
    // Collects the paths asked from the host `scope`. If the link had replaced Home's site, Home's
    // own requests could add paths besides `/season`.
    const asked = sent(DATA).flatMap(({query}) => (query.host === 'scope' ? query.path : []))
    expect(asked).toEqual(['/season'])
  })

  test('a page that doesn’t exist says so', async () => {
    await open({path: '/nowhere'})
    expect(screen.getByText('抱歉，您访问的页面不存在')).toBeVisible()
  })

  test('shows without waiting for the list of its site’s pages', async () => {
    // The list takes 30 seconds, so a page that waited for it would still be loading when its text
    // is looked for.
    await open({path: '/a'}, (sandbox) => sandbox.trouble('/api/design/page/list', {does: 'slow', ms: 30_000}))
    expect(screen.getByText('甲')).toBeVisible()
  })

  test('can be left while it is loading', async () => {
    const {stack} = await open({path: '/a'}, (sandbox) => sandbox.trouble(DATA, {does: 'slow', ms: 30_000}))
    expect(screen.getByLabelText('加载中')).toBeVisible()
    // The loading sign has to be the page's own, without the overlay, as the back button must
    // still work.
    expect(screen.queryByTestId('loading-overlay')).toBeNull()
    await press('返回')
    expect(stack()).toEqual(['Main'])
  })

  test('a retry finds the platform’s site if the start has failed to', async () => {
    // The config request fails at the start, so the platform's site is unknown when the page
    // opens. The retry has to ask for it again, not just for the page.
    const {sandbox} = await open({path: '/a'}, (sandbox) => sandbox.trouble(CONFIG, {does: 'fail'}))
    await sandbox.endTrouble()
    await press('重试')
    expect(screen.getByText('甲')).toBeVisible()
  })

  test.each([
    {params: {}, sc: 'scope', dh: 'www.mall.example'},
    {params: {sc: 'o2o'}, sc: 'o2o', dh: SHANGHAI},
    {params: {sc: 'o2o', dh: 'dh.example'}, sc: 'o2o', dh: 'dh.example'},
  ])('shared after being opened with $params, it opens from $dh', async ({params, sc, dh}) => {
    const widget = {key: 'activity-share', config: {isShowShare: 'show', sharePageThumb: {src: '//a.example/a.png'}}}
    // The title `甲` is still expected further down, so this adds a widget to the seeded page `a`
    // and keeps its other fields.
    const {sent} = await open({path: '/a', ...params}, (sandbox) =>
      sandbox.setData({designPages: {a: {widgets: [widget]}}}),
    )
    await press('分享')
    // The parameter travels as JSON text and is parsed before the comparison. Even a page opened
    // without any site in its link is shared with its host spelled out.
    expect(JSON.parse(String(sent('*/sun-code')[0]!.query.activityParam))).toEqual({sc, path: '/a', dh})
    expect(sent('*/dis-shop-share/generate')[0]!.query).toMatchObject({shopName: '甲', isSunCode: 'true'})
  })

  test('takes its title from the share widget, and has no search and no cart without goods', async () => {
    await openWidget('activity-share', {sharePageTitle: '换季专场'})
    expect(screen.getByRole('heading')).toHaveTextContent('换季专场')
    // The widget is given a title but no `isShowShare`, so there is no share button.
    expect(screen.queryByLabelText('分享')).toBeNull()
    expect(screen.queryByLabelText(/购物车/)).toBeNull()
    expect(screen.queryByPlaceholderText('请输入内容')).toBeNull()
  })

  test('the goods of a page that was opened from Home can be searched', async () => {
    const goods = {key: 'goods', config: {VARIETY: '101,102'}}
    const {sent} = await openWidgets([goods], {}, '?routeName=Home')
    // The spaces around the keyword have to be gone in the request.
    fireEvent(screen.getByPlaceholderText('请输入内容'), 'submitEditing', {nativeEvent: {text: ' 感冒 '}})
    await settle()
    expect(sent('*/front-item').at(-1)?.body).toMatchObject({keyword: '感冒'})
  })

  test('a page without goods has no search, even if it was opened from Home', async () => {
    // Opened with the same query as the page of goods that can be searched, so the missing goods
    // alone decide this.
    await openWidgets([{key: 'category', config: {}}], {}, '?routeName=Home')
    expect(screen.getByText('感冒发热')).toBeVisible()
    expect(screen.queryByPlaceholderText('请输入内容')).toBeNull()
  })

  test.each([
    {internal: '', opens: {name: 'Cart'}},
    {internal: 'INTERNAL', opens: {name: 'InternalPurchase', params: {tabIndex: 2}}},
  ])('the cart button of a page with goods opens $opens.name', async ({internal, opens}) => {
    // The stored value decides where the button leads: an empty one to the cart, `INTERNAL` to tab
    // index 2 of the internal purchase page.
    const {shown} = await openWidget('goods', {}, {as: mobiles.employee, stored: {internal}})
    // The count is part of the button's label, so the press finds it by `购物车 120`, with the number
    // written in full.
    await refresh('cartCount', 120)
    await settle()
    await press('购物车 120')
    expect(shown()).toMatchObject(opens)
  })
})

describe('a page of another site', () => {
  // Hands a message straight to the page's handler, since the mocked view runs no site. It throws
  // if no web view is on the screen.
  async function post(data: string) {
    screen.UNSAFE_getByType(WebView).props.onMessage({nativeEvent: {data}})
    await settle()
  }

  test.each([
    {path: 'https://other.example/a?b=1', uri: 'https://other.example/a?b=1'},
    {path: '//other.example/a', uri: 'https://other.example/a'},
    {path: '/sandbox/web/health-guide', uri: 'https://mall.example.com/sandbox/web/health-guide'},
    {path: 'javascript:alert("https://")', uri: undefined},
    {path: 'file:///etc/hosts', uri: undefined},
  ])('$path loads $uri', async ({path, uri}) => {
    const {sent} = await open({path})
    // The query gives null if there is no web view, so `undefined` is also what a missing view
    // yields.
    expect(screen.UNSAFE_queryByType(WebView)?.props.source.uri).toBe(uri)
    expect(sent(DATA)).toEqual([])
  })

  test('shows its own title, and survives messages that make no sense', async () => {
    await open({path: 'https://other.example'})
    await post('{"method":"setTitle","title":"指南"}')
    // `640` is valid JSON but no object, and the other message has no `method`. Both have to leave
    // the title as it is.
    for (const other of ['640', '{"topic":"rnaw"}']) await post(other)
    expect(screen.getByText('指南')).toBeVisible()
    await post('<b>')
    expect(screen.queryByText('指南')).toBeNull()
    // An object can't be drawn as text. Finding the back button afterwards shows that the page
    // survived.
    await post('{"method":"setTitle","title":{"a":1}}')
    expect(screen.getByLabelText('返回')).toBeVisible()
  })

  test('the back button stays within the site only while the site says that it can go back', async () => {
    const {stack} = await open({path: 'https://other.example'})
    await post('{"method":"navigationStateChange","canGoBack":true}')
    await press('返回')
    expect([mockGoBack.mock.calls.length, stack()]).toEqual([1, ['Main', 'Activity']])
    // No new message has come since the first press, so the site's earlier word counts for one
    // step back only, and this press leaves the page.
    await press('返回')
    expect(stack()).toEqual(['Main'])
  })

  test('after the end of the site’s process, the new view has no way back, so the back button leaves at once', async () => {
    const {stack} = await open({path: 'https://other.example'})
    await post('{"method":"navigationStateChange","canGoBack":true}')
    // The earlier `canGoBack` has to be forgotten together with the old process; otherwise the
    // press would go to a view without a history.
    await change(() => screen.UNSAFE_getByType(WebView).props.onProcessGone())
    await press('返回')
    expect(stack()).toEqual(['Main'])
  })
})
