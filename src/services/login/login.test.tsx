import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act as actNow, render, screen, waitFor} from '@testing-library/react-native'
import {initRequestConfig, request, RequestError} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import type {RouteName} from '@/constants/routes'
import {Portal} from '@/kit/portal'
import {storage} from '@/platform/storage'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import {supportPathRouter} from '@/services/links/path-intercept'
import {NavigationService} from '@/services/navigation'
import {finishLogin, jumpOutLogin, loginIntercept, unauthorized} from '.'

const {getCurrentNav, goBack} = NavigationService
const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()
const Page = () => null

const tabs =
  (...names: RouteName[]) =>
  () => (
    <Tabs.Navigator>
      {names.map((name) => (
        <Tabs.Screen key={name} name={name} component={Page} />
      ))}
    </Tabs.Navigator>
  )

const Main = tabs('Home', 'UserCenter')
const AliasMain = tabs('AliasHome', 'AliasTabCart')

const Auth = () => (
  <Stack.Navigator>
    <Stack.Screen name="Login" component={Page} />
    <Stack.Screen name="ForgetPassword" component={Page} />
    <Stack.Screen name="BindAccount" component={Page} />
  </Stack.Navigator>
)

/** As in the app, the login pages exist only for those who need them. */
function Screens() {
  const {user, routeController} = useCommonData()
  return (
    <Stack.Navigator>
      <Stack.Screen name="Main" component={Main} />
      <Stack.Screen name="AliasMain" component={AliasMain} />
      {(!user.id || routeController.showAuth) && <Stack.Screen name="Auth" component={Auth} />}
      {['Search', 'ItemDetail', 'ItemDetailWithoutId', 'OrderDetail'].map((name) => (
        <Stack.Screen key={name} name={name} component={Page} />
      ))}
    </Stack.Navigator>
  )
}

/** Lets what was done reach the screen. */
const act = (work: () => unknown) =>
  actNow(async () => {
    const done = work()
    await jest.advanceTimersByTimeAsync(1000)
    await done
  })

const open = (name: RouteName, params?: object) => act(() => NavigationService.navigate(name, params))
const back = () => act(goBack)
const logIn = (id = 5) => act(() => refresh('user', {id}).then(jumpOutLogin))
const shown = () => getCurrentNav()?.name

/** A request whose answer says that the login has expired. */
const ask = (options?: RequestOptions) => expect(request('/api/x', options)).rejects.toThrow('请先登录')

beforeEach(async () => {
  jest.useFakeTimers()
  global.fetch = (async () => ({status: 401, text: async () => '{}'})) as unknown as typeof fetch
  initRequestConfig({
    beforeSend: async (url, options) => ({url, options}),
    onReceive(_, {status}) {
      if (status === 401) throw new RequestError('uc.login', '请先登录', 401)
    },
    convertData: (json) => json,
    onError() {},
    onUnauthorized: unauthorized,
  })
  await storage.set('authorized_from', '')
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
  supportPathRouter('mall.example.com')
})

afterEach(() => jest.useRealTimers())

test.each<[RouteName, RequestOptions, string, string]>([
  ['Search', {}, 'Search', 'Home'],
  ['Search', {focusLogin: true}, 'Login', 'Search'],
  ['ItemDetail', {}, 'Login', 'ItemDetail'],
  ['ItemDetailWithoutId', {}, 'Login', 'ItemDetailWithoutId'],
  ['OrderDetail', {}, 'Login', 'Home'],
  ['OrderDetail', {preventToLogin: true}, 'OrderDetail', 'Home'],
  ['UserCenter', {}, 'Login', 'Home'],
  ['AliasTabCart', {}, 'Login', 'AliasHome'],
])('an expired login on %s with %j shows %s, and behind it %s', async (page, options, then, behind) => {
  await open(page, {id: 3})
  await act(() => ask(options))
  expect(shown()).toBe(then)
  await back()
  expect(shown()).toBe(behind)

  await logIn()
  expect(getCurrentNav()).toMatchObject(options.preventToLogin ? {name: 'Home'} : {name: page, params: {id: 3}})
})

test('requests that fail together, or once the login page shows, open it once and lead back to their page', async () => {
  await open('ItemDetail', {id: 3})
  await act(() => Promise.all([ask(), ask()]))
  await act(() => ask())
  await back()
  expect(shown()).toBe('ItemDetail')
  expect(await storage.get('authorized_from')).toBe('{"routeName":"ItemDetail","params":{"id":3},"userId":5}')
})

test('who only looks like a guest while the start asks for them stays signed in', async () => {
  await act(() => Promise.all([refresh('user', {}), refresh('isStarting', true)]))
  await act(() => void loginIntercept({focusLogin: true}))
  await act(() => Promise.all([refresh('user', {id: 5}), refresh('isStarting', false)]))
  expect([shown(), getCommonData().user.id]).toEqual(['Home', 5])
})

test('what tells who somebody is stays out of what is stored', async () => {
  await open('OrderDetail', {id: 3, certificateNumber: '310101199205201224'})
  await act(() => ask())
  expect(await storage.get('authorized_from')).toBe('{"routeName":"OrderDetail","params":{"id":3},"userId":5}')
})

test('a request that was sent before a login does not undo it, one that was sent after it does', async () => {
  await open('ItemDetail')
  const refusal = await fetch('/api/x')
  let answer = () => {}
  jest.spyOn(global, 'fetch').mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(refusal))))
  const slow = ask()
  await act(() => ask())
  await logIn()

  answer()
  await act(() => slow)
  expect([shown(), getCommonData().user.id]).toEqual(['ItemDetail', 5])
  await act(() => ask())
  expect(shown()).toBe('Login')
})

test('nor does it undo a login whose user is still being asked for', async () => {
  await open('OrderDetail')
  const refusal = await fetch('/api/x')
  const answers: ((response: Response) => void)[] = []
  const backend = jest.spyOn(global, 'fetch').mockImplementation(() => new Promise((answer) => answers.push(answer)))
  const slow = ask()
  await waitFor(() => expect(answers).toHaveLength(1))
  let login: Promise<void>
  await act(() => void (login = finishLogin()))
  await waitFor(() => expect(answers).toHaveLength(4))
  backend.mockRestore()

  const [late, ...fresh] = answers
  late!(refusal)
  await act(() => slow)
  for (const answer of fresh) answer(Response.json({id: 5}))
  await act(() => login)
  expect([shown(), getCommonData().user.id]).toEqual(['OrderDetail', 5])
})

test.each<RouteName>(['BindAccount', 'ForgetPassword'])('a missing login on %s keeps the way back', async (page) => {
  await open('OrderDetail', {id: 3})
  await act(() => ask())
  await open(page)
  await act(() => ask())
  await logIn()
  expect(getCurrentNav()).toMatchObject({name: 'OrderDetail', params: {id: 3}})
})

test('whoever signs in where another login has expired, finds nothing of that page', async () => {
  await open('Search')
  await open('OrderDetail', {id: 3})
  await act(() => Promise.all([ask(), ask()]))
  await logIn(6)
  expect(shown()).toBe('Home')
  await back()
  expect(shown()).toBe('Home')
})

test('from another login page, the way to the first one is a way back', async () => {
  await act(() => ask())
  await open('ForgetPassword')
  await open('Login')
  await back()
  expect(shown()).toBe('Home')
})

test.each([
  [undefined, 0],
  [true, 0],
  [false, 1],
])('with quiet %s, a missing login is told %i times', async (quiet, times) => {
  await act(() => ask({quiet}))
  expect(screen.queryAllByText('请先登录')).toHaveLength(times)
})

test.each([
  ['', 'ItemDetail'],
  ['{"routeName":', 'Home'],
  ['{}', 'Home'],
  ['{"routeName":null,"params":null}', 'Home'],
])('after a login, the stored return "%s" leads to %s, once', async (stored, page) => {
  await open('ItemDetail')
  await storage.set('authorized_from', stored)
  await act(jumpOutLogin)
  expect(shown()).toBe(page)
  expect(await storage.get('authorized_from')).toBeFalsy()
})
