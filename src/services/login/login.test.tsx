import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act as actNow, render, screen} from '@testing-library/react-native'
import {useCallback} from 'react'
import {initRequestConfig, request, RequestError} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import type {RouteName} from '@/constants/routes'
import {Portal} from '@/kit/portal'
import {storage} from '@/platform/storage'
import {markUnderWay} from '@/platform/under-way'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import {installPathRouter} from '@/services/links/path-intercept'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {resetStores} from '@/testing/stores'
import {finishLogin, handleLoginClose, handleUnauthorized, loadAgain, loginIntercept, requireLogin} from '.'

const {getCurrentNav, goBack} = NavigationService
const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()
const Page = () => null

/** A page for members. */
function OwnPage() {
  // The refusal has already gone through the request configuration by the time the promise
  // rejects, so the page itself has nothing left to handle.
  useScreenFocusEffect(useCallback(() => void request('/api/own').catch(() => {}), []))
  const isGuest = !useCommonData().user.id
  // The callback changes with `isGuest`, so the effect follows a user who is lost or gained while
  // the page is in focus.
  useScreenFocusEffect(useCallback(() => void (isGuest && requireLogin()), [isGuest]))
  return null
}

const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Home" component={Page} />
    <Tabs.Screen name="UserCenter" component={Page} />
    <Tabs.Screen name="VipCode" component={OwnPage} />
  </Tabs.Navigator>
)

const Auth = () => (
  <Stack.Navigator>
    <Stack.Screen name="Login" component={Page} />
    <Stack.Screen name="ForgetPassword" component={Page} />
    <Stack.Screen name="BindAccount" component={Page} />
  </Stack.Navigator>
)

/**
 * Auth is part of the stack for a guest, or while `showAuth` is true. The second condition is
 * needed after an expiry, when the store still has the user's id and the first one is false.
 */
function Screens() {
  const {user, routeController} = useCommonData()
  return (
    <Stack.Navigator>
      <Stack.Screen name="Main" component={Main} />
      {(!user.id || routeController.showAuth) && (
        <Stack.Screen name="Auth" component={Auth} listeners={{beforeRemove: handleLoginClose}} />
      )}
      <Stack.Screen name="Search" component={Page} />
      <Stack.Screen name="ItemDetail" component={Page} />
      <Stack.Screen name="Orders" component={OwnPage} />
      <Stack.Screen name="OrderDetail" component={OwnPage} />
    </Stack.Navigator>
  )
}

/** Waits until an action has reached the screen. */
const act = (work: () => unknown) =>
  actNow(async () => {
    // The work is started first and awaited last. Under fake timers, work that waits for a timeout
    // would never settle if it were awaited before the clock moves.
    const done = work()
    await jest.advanceTimersByTimeAsync(500)
    await done
  })

const open = (name: RouteName, params?: object) => act(() => NavigationService.navigate(name, params))
const back = () => act(goBack)
const shown = () => getCurrentNav()?.name

let signedIn: number | undefined
/**
 * Only the backend forgets the user. The store keeps {id: 5}, as in an app that hasn't yet noticed
 * the expiry.
 */
const expire = () => (signedIn = undefined)

const logIn = (id = 5) =>
  act(() => {
    // This has to come first, because the requests that `finishLogin` sends are answered according
    // to `signedIn`.
    signedIn = id
    return finishLogin()
  })

/**
 * A failure resolves to its message instead of rejecting, so tests can compare either outcome as a
 * value and can drop the promise without an unhandled rejection.
 */
const ask = (options?: RequestOptions) => request('/api/x', options).catch(({message}: Error) => message)

beforeEach(async () => {
  jest.useFakeTimers()
  signedIn = 5
  // Every address gets the same answer, the question of who is signed in included. Assigning it
  // anew for each test also replaces any spy or substitute that the previous test put on `fetch`.
  global.fetch = async () => Response.json({id: signedIn, hasAgreeAgreement: true}, {status: signedIn ? 200 : 401})
  initRequestConfig({
    async beforeSend(url, options) {
      // The key is read at the time of sending, since another screen may be in front when the
      // answer arrives.
      return {url, options: {...options, sentFrom: getCurrentNav()?.key}}
    },
    onReceive(_, {status}) {
      if (status === 401) throw new RequestError('uc.login', '请先登录', 401)
    },
    convertData: (json) => json,
    onError() {},
    onUnauthorized: handleUnauthorized,
  })
  resetStores()
  await storage.set('authorized_from', '')
  // The user is stored before the first render, so the navigator starts without the Auth screen.
  await refresh('user', {id: 5})
  await refresh('routeController', {showAuth: false})
  render(
    <>
      <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
        <Screens />
      </NavigationContainer>
      <Portal.Host />
    </>,
  )
  installPathRouter('mall.example.com')
})

afterEach(() => jest.useRealTimers())

// Each row has the page, the request's options, the screen after the refusal and the screen after
// going back. Orders lies below and sends its own request once it is in focus: in the first row
// Search stays, but going back to Orders opens the login. In the fourth row the way back from the
// login skips both OrderDetail and Orders and ends on Home.
test.each<[RouteName, RequestOptions, string, string]>([
  ['Search', {}, 'Search', 'Login'],
  ['Search', {focusLogin: true}, 'Login', 'Search'],
  ['ItemDetail', {}, 'Login', 'ItemDetail'],
  ['OrderDetail', {}, 'Login', 'Home'],
  ['OrderDetail', {preventToLogin: true}, 'OrderDetail', 'Login'],
  ['UserCenter', {}, 'Login', 'UserCenter'],
  ['VipCode', {}, 'Login', 'Home'],
])('an expired login on %s with %j shows %s, and behind it %s', async (page, options, then, behind) => {
  await open('Orders') // This page needs a login too.
  await open(page, {id: 3})
  expire()
  await act(() => void ask(options))
  expect(shown()).toBe(then)
  await back()
  await act(() => {}) // The page behind sends its request only when it is shown.
  expect(shown()).toBe(behind)
})

test.each<RouteName>(['ItemDetail', 'OrderDetail', 'UserCenter'])(
  'after a new login in place of one that has expired on %s, the same screen is shown',
  async (name) => {
    await open(name, {id: 3})
    const page = getCurrentNav()
    expire()
    // Two refusals at once and a third one on the login page must still lead to a single way back.
    await act(() => void Promise.all([ask(), ask()]))
    await act(() => void ask())
    expect([shown(), getCommonData().user]).toEqual(['Login', {id: 5}])
    await logIn()
    // The whole route is compared, with its key. A second copy of the page with the same name and
    // parameters would fail here.
    expect(getCurrentNav()).toEqual(page)
  },
)

test('after a guest has gone back without a login, only a press opens the login from a page for guests', async () => {
  await act(() => refresh('user', {}))
  expire()
  await open('ItemDetail')
  await act(() => void ask())
  expect(shown()).toBe('Login')
  await back()
  await act(() => void ask())
  await open('Home')
  await open('ItemDetail')
  await act(() => void ask())
  expect(shown()).toBe('ItemDetail')
  // The same request that was ignored a moment ago opens the login again once it counts as a
  // press.
  await act(() => void markUnderWay(ask))
  expect(shown()).toBe('Login')
  await back()
  // The request leaves 100 ms after the callback has returned, so the permission to open the login
  // has to outlast the call itself.
  await act(() => loadAgain(() => void setTimeout(ask, 100)))
  expect(shown()).toBe('Login')
  await back()
  // Nothing is requested here, and the permission must not carry over to the page that is opened
  // next.
  await act(() => loadAgain(() => {}))
  await open('Home')
  await open('ItemDetail')
  await act(() => void ask())
  expect(shown()).toBe('ItemDetail')
})

test.each<[object | null, RouteName]>([
  [{id: 5}, 'ItemDetail'],
  [null, 'Login'],
])('if a part of a page is refused, and the backend says that %j is signed in, %s shows', async (user, page) => {
  await open('ItemDetail')
  // The order of the two answers matters: the first refuses the part of the page, the second
  // answers the check of who is signed in. With {id: 5} only that part was refused, with null the
  // login has really expired.
  const answer = jest.spyOn(global, 'fetch').mockResolvedValueOnce(Response.json({}, {status: 401}))
  answer.mockResolvedValueOnce(Response.json(user))
  await act(() => void ask())
  expect(shown()).toBe(page)
})

test('parts of a page that are refused together ask once who is signed in', async () => {
  await open('ItemDetail')
  expire()
  // The spy has no answer of its own and passes calls on to the `fetch` from `beforeEach`.
  const {calls} = jest.spyOn(global, 'fetch').mock
  await act(() => void Promise.all([ask(), ask(), ask()]))
  expect(calls.filter(([url]) => String(url).includes('current-user'))).toHaveLength(1)
})

test.each<RouteName>(['OrderDetail', 'VipCode'])('a guest is led to the login from %s each time', async (page) => {
  await act(() => refresh('user', {}))
  expire()
  // The second round shows that going back doesn't silence a members' page, unlike a page for
  // guests.
  for (const _ of [1, 2]) {
    await open(page)
    await act(() => {})
    expect(shown()).toBe('Login')
    await back()
    await act(() => {})
    expect(shown()).toBe('Home')
  }
})

// A waiting request is repeated only for the user who sent it. After a login by user 6 it fails
// with the login message, so that nothing of user 5 is done in another name. The last row fails
// even for user 5, as it is neither a press nor marked with `focusLogin`.
test.each<{what: string; send: () => Promise<unknown>; on: RouteName; by: number; answer: unknown}>([
  {what: 'a press', send: () => markUnderWay(ask), on: 'ItemDetail', by: 5, answer: {id: 5}},
  {what: 'a press', send: () => markUnderWay(ask), on: 'ItemDetail', by: 6, answer: '请先登录'},
  {what: 'a press', send: () => markUnderWay(ask), on: 'Home', by: 6, answer: '请先登录'},
  {what: 'a visit that has to go on', send: () => ask({focusLogin: true}), on: 'ItemDetail', by: 5, answer: {id: 5}},
  {what: 'the page', send: ask, on: 'ItemDetail', by: 5, answer: '请先登录'},
])('the request of $what on $on by user 5 gives $answer after a login by user $by', async ({send, on, by, answer}) => {
  await open(on)
  expire()
  let answered: Promise<unknown>
  // The promise is kept outside and not returned, because `act` would wait for it, and it settles
  // only after the login.
  await act(() => void (answered = send()))
  await logIn(by)
  expect(await answered!).toEqual(typeof answer === 'string' ? answer : expect.objectContaining(answer))
})

test('a request fails if the person goes back without a login', async () => {
  await open('ItemDetail')
  expire()
  let answered: Promise<unknown>
  await act(() => void (answered = ask({focusLogin: true})))
  await back()
  expect(await answered!).toBe('请先登录')
})

test('a user who is not known yet while the app starts does not have to sign in', async () => {
  // An empty user means a guest in the other tests. Here `isStarting` says that the answer is
  // still to come.
  await act(() => Promise.all([refresh('user', {}), refresh('isStarting', true)]))
  await act(() => void loginIntercept())
  await act(() => Promise.all([refresh('user', {id: 5}), refresh('isStarting', false)]))
  expect([shown(), getCommonData().user.id]).toEqual(['Home', 5])
})

test('personal parameters are not stored for the way back, but the page has them again after the login', async () => {
  expire()
  await act(() => refresh('user', {}))
  const params = {orderId: 3, certificateNumber: '310101199205201224'}
  await open('OrderDetail', params)
  expect(shown()).toBe('Login')
  expect(JSON.parse((await storage.get('authorized_from'))!)).toEqual({routeName: 'OrderDetail', params: {orderId: 3}})
  await storage.set('authorized_from', '') // A login on another tab does this.
  await logIn()
  // The stored entry was overwritten before the login and never had the certificate number, so
  // both parameters must come from memory.
  expect(getCurrentNav()).toMatchObject({name: 'OrderDetail', params})
})

test.each([
  {why: 'the page that sent it has been left', goOn: () => open('Search')},
  {why: 'somebody has signed in since', goOn: () => logIn()},
])('a late refusal opens no login page when $why', async ({goOn}) => {
  await open('ItemDetail')
  let refuse = () => {}
  const refusal = Response.json({}, {status: 401})
  // The executor runs at once, so `refuse` is already the real function when the test calls it
  // later.
  jest.spyOn(global, 'fetch').mockReturnValueOnce(new Promise((resolve) => (refuse = () => resolve(refusal))))
  await act(() => void ask({focusLogin: true}))
  await goOn()
  // Noted after the person has moved on: Search in the first case, ItemDetail in the second. With
  // `focusLogin`, a refusal in time would have opened the login.
  const before = shown()
  await act(() => refuse())
  expect([shown(), getCommonData().user.id]).toEqual([before, 5])
})

test('on the login page a refused press fails at once, and one on the page below goes on after the login', async () => {
  await open('ItemDetail')
  expire()
  let refuse = () => {}
  const refusal = new Promise<Response>((resolve) => (refuse = () => resolve(Response.json({}, {status: 401}))))
  jest.spyOn(global, 'fetch').mockReturnValueOnce(refusal)
  let below: Promise<unknown>
  let above: Promise<unknown>
  await act(() => void (below = markUnderWay(ask)))
  // The login page opens while the press below is still unanswered, so its refusal arrives with
  // the login already in front.
  await act(() => void loginIntercept())
  await act(refuse)
  await act(() => void (above = markUnderWay(ask)))
  expect(await above!).toBe('请先登录')
  await logIn()
  expect(await below!).toMatchObject({id: 5})
})

test('a slow answer to whether the login has expired opens no login page after the next login', async () => {
  await open('ItemDetail')
  expire()
  // The substitute below needs the earlier function, since calling `global.fetch` inside it would
  // call itself without end.
  const {fetch} = global
  let answer = () => {}
  const slow = new Promise<Response>((resolve) => (answer = () => resolve(Response.json({}, {status: 401}))))
  await act(() => {
    void ask()
    // Only the first check of who is signed in hangs. The later press can therefore open the login
    // without waiting for it.
    let checks = 0
    global.fetch = (url, options) =>
      String(url).includes('current-user') && ++checks === 1 ? slow : fetch(url, options)
  })
  await act(() => void markUnderWay(ask))
  expect(shown()).toBe('Login')
  await logIn()
  await act(answer)
  expect(shown()).toBe('ItemDetail')
})

test('a slow login does not take the person away from the page that they have opened meanwhile', async () => {
  await open('OrderDetail')
  expire()
  await act(() => void ask())
  let answer = () => {}
  const user = Response.json({id: 5, hasAgreeAgreement: true})
  jest.spyOn(global, 'fetch').mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(user))))
  await act(() => void finishLogin())
  await open('Home')
  await open('Search')
  // The delayed answer serves one request only. Those that follow it reach the usual `fetch`,
  // which would refuse them without this.
  signedIn = 5
  await act(() => answer())
  expect([shown(), getCommonData().user.id]).toEqual(['Search', 5])
})

test.each<RouteName>(['BindAccount', 'ForgetPassword'])(
  'a refused request on %s keeps the way back to the page before the login',
  async (page) => {
    await open('OrderDetail', {id: 3})
    expire()
    await act(() => void ask())
    await open(page)
    // This refusal comes from inside Auth and must not replace OrderDetail as the page to return
    // to.
    await act(() => void ask())
    await logIn()
    expect(getCurrentNav()).toMatchObject({name: 'OrderDetail', params: {id: 3}})
  },
)

test('somebody else who signs in does not get the page of the user whose login has expired', async () => {
  await open('Search')
  await open('OrderDetail', {id: 3})
  expire()
  await act(() => void ask())
  await logIn(6)
  expect(shown()).toBe('Home')
  // Going back again proves that Search and OrderDetail have left the stack and aren't merely
  // covered.
  await back()
  expect(shown()).toBe('Home')
})

test('opening the login page from another login page goes back to it', async () => {
  expire()
  await act(() => void ask())
  await open('ForgetPassword')
  await open('Login')
  await back()
  expect(shown()).toBe('Home')
})

// Leaving `quiet` out acts like true here: only an explicit false shows the message.
test.each([
  [undefined, 0],
  [true, 0],
  [false, 1],
])('with quiet %s, %i messages say that a login is needed', async (quiet, times) => {
  expire()
  await act(() => void ask({quiet}))
  expect(screen.queryAllByText('请先登录')).toHaveLength(times)
})

// Text that can't be parsed, or that names no route, leads to Home. A key that matches no screen
// is harmless, as Search is found by its name. An entry of user 6 isn't used for user 5, who signs
// in here.
test.each([
  ['', 'ItemDetail'],
  ['{"routeName":', 'Home'],
  ['{}', 'Home'],
  ['{"routeName":null,"params":null}', 'Home'],
  ['{"routeName":"Search","key":"gone"}', 'Search'],
  ['{"routeName":"Search","userId":6}', 'Home'],
])('after a reload and a login, the stored return "%s" leads to %s, once', async (stored, page) => {
  await act(resetStores)
  await act(() => refresh('user', {}))
  await open('ItemDetail')
  await open('Login')
  // Written only now, so that nothing stored on the way to the login page can replace it.
  await storage.set('authorized_from', stored)
  await logIn()
  expect(shown()).toBe(page)
  expect(await storage.get('authorized_from')).toBeFalsy()
})
