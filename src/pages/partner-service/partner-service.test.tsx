/*
 * Runs the partner page against the sandbox backend, with the opening of other apps replaced by a
 * mock. The tests follow a visit through its steps: finding the merchant, checking the membership,
 * getting a link, opening it and leaving when the user returns. Others stop it at each step, or
 * let the user leave, come back by a link or sign in on the way.
 */
import {screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {storage} from '@/platform/storage'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const MEMBER = '*/aggMemberInfo'
const SCHEME = '/api/distribute/shop/scheme'

const opened = jest.spyOn(links, 'open')
// Each test starts without earlier calls and with an opening that succeeds. A test that needs a
// missing app overrides this in `before`, which runs later.
beforeEach(() => void opened.mockReset().mockResolvedValue())

/**
 * The page lies over `About` while `from` names another page, so the tests can tell going back
 * from going to `from`.
 */
const open = (thirdId: number, options: Options = {}) =>
  openPage('IntegrateThirdHome', {thirdId, from: 'UserCenter'}, {as: mobiles.shopper, over: ['About'], ...options})

/**
 * The values are strings, even `ver`, because they are compared with the query of the sent
 * request.
 */
const launcher = (thirdId: number) => ({
  path: 'package/pages/integrate-third-home',
  query: `from=UserCenter&thirdId=${thirdId}`,
  ver: '1',
})
/**
 * The inner address has a query of its own, so it's encoded as a whole to remain one value of
 * `route`.
 */
const route = encodeURIComponent(`/user/internetHospitalDelivery/List?phone=${mobiles.shopper}`)

test.each([
  {thirdId: 2, asksMember: 0, scheme: [launcher(2)], link: /^weixin:/},
  {thirdId: 3, asksMember: 1, scheme: [launcher(3)], link: /^weixin:/},
  {thirdId: 6, asksMember: 1, scheme: [{path: 'pages/webview', query: `route=${route}`, ver: '0'}], link: /^weixin:/},
  {thirdId: 7, asksMember: 1, scheme: [], link: /^weixin:\/\/$/},
  {thirdId: 11, asksMember: 0, scheme: [], link: /^https:.*self-test$/},
])(
  'the partner’s service $thirdId opens, and the user later returns to the page before',
  async ({thirdId, ...expected}) => {
    const {sent, shown, stack} = await open(thirdId)
    expect(sent(MEMBER)).toHaveLength(expected.asksMember)
    // Services 7 and 11 have links that the backend doesn't make, so no scheme is requested for
    // them.
    expect(sent(SCHEME).map(({query}) => query)).toEqual(expected.scheme)
    expect(opened.mock.calls).toEqual([[expect.stringMatching(expected.link)]])

    // No timer closes the page after a successful opening. Only the user's return does.
    await pass(60_000)
    expect(shown().name).toBe('IntegrateThirdHome')
    await visitOtherApp()
    // `About` is gone from the stack too, since going to `from` leads back into `Main`.
    expect([shown().name, stack()]).toEqual(['UserCenter', ['Main']])
    expect(await storage.get('THIRD_PAGE_KEY')).toBeNull()
  },
)

test.each<{why: string; thirdId?: number; before: NonNullable<Options['before']>; says: string}>([
  {why: 'there is no such service', thirdId: 10, before() {}, says: '该服务即将开放，敬请期待'},
  {
    why: 'nobody serves the area',
    // The search succeeds but yields no merchant, so the page gives the same message as for an
    // unknown service.
    before: (sandbox) => sandbox.setData({areaMerchants: []}),
    says: '该服务即将开放，敬请期待',
  },
  {
    why: 'the merchant of the area can’t be found out',
    before: (sandbox) => sandbox.trouble('*/matchByGeoLocation', {does: 'fail', message: '网络繁忙'}),
    says: '网络繁忙',
  },
  {
    why: 'the merchant knows no such member',
    before: (sandbox) => sandbox.trouble(MEMBER, {does: 'fail', message: '商家为空'}),
    says: '商家为空',
  },
  {
    why: 'the backend has no link',
    before: (sandbox) => sandbox.trouble(SCHEME, {does: 'fail', message: '服务暂不可用'}),
    says: '服务暂不可用',
  },
  {
    why: 'the other app is missing',
    before: () => opened.mockRejectedValue(new Error('unavailable')),
    says: '跳转失败,如果未安装微信，请先安装',
  },
])('when $why, a message says so and the page closes', async ({thirdId = 3, before, says}) => {
  const {shown} = await open(thirdId, {before})
  expect(screen.getByText(/\S/)).toHaveTextContent(says) // This also makes sure that no other text is on the screen.
  // The message stays for 2000 ms: the page is still there after 1900, and gone after another 100.
  await pass(1900)
  expect(shown().name).toBe('IntegrateThirdHome')
  await pass(100)
  expect(shown().name).toBe('UserCenter')
})

test('a user who returns by a link first sees the link’s page, and then the page before the service', async () => {
  const {shown, stack} = await open(3)
  // The link's page covers this one before the return is noticed, so the page must wait until it's
  // shown again.
  await change(() => NavigationService.navigate('LiveList'))
  await visitOtherApp()
  expect(shown().name).toBe('LiveList')
  await change(NavigationService.goBack)
  expect([shown().name, stack()]).toEqual(['UserCenter', ['Main']])
})

test('the service doesn’t open if the user leaves before its link has come', async () => {
  const {stack} = await open(3, {before: (sandbox) => sandbox.trouble(SCHEME, {does: 'slow', ms: 3000})})
  await press('返回')
  // The link comes after 3000 ms, so by now its answer has met a page that is closed.
  await pass(6000)
  expect(stack()).toEqual(['Main', 'About'])
  expect(opened).not.toHaveBeenCalled()
})

test('a guest whose phone is located slowly signs in, and then the service opens', async () => {
  const {sandbox, shown} = await openPage(
    'IntegrateThirdHome',
    {thirdId: 3, from: 'UserCenter'},
    {
      over: ['About'],
      also: ['Login'],
      // The delay puts the request that needs a login well after the page has opened.
      before: (before) => before.trouble('*/matchByGeoLocation', {does: 'slow', ms: 3000}),
    },
  )
  await pass(3000)
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  // The visit goes on where the login interrupted it, and doesn't open the service twice.
  expect(opened).toHaveBeenCalledTimes(1)
})
