/*
 * Checks `NavigationService` and the screen hooks against real React Navigation navigators, with
 * tabs and a login stack nested in an outer stack. Every test but the first calls `start` and then
 * navigates inside `act`, so that React has applied the change before the next step. The tests
 * read the outcome from `getCurrentNav` or by walking back with `wayBack`, while `Page` records in
 * `seen` and `shown` what the hooks report. The service keeps its state in its module, so that
 * state outlives the container of a single test.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render} from '@testing-library/react-native'
import {useCallback} from 'react'
import {
  NavigationService,
  useIsScreenShownDeferred,
  useScreenBlurEffect,
  useScreenFocusEffect,
  createStillShown,
} from '.'

const {navigate, push, replace, replaceFrom, goBack, getCurrentNav} = NavigationService
const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()
let seen: string[] = []
const shown: Record<string, boolean> = {}

function Page({route: {name}}: {route: {name: string}}) {
  // `void` matters here: whatever a focus effect returns counts as its cleanup, and `push` returns
  // a number.
  useScreenFocusEffect(useCallback(() => void seen.push(`${name} shown`), [name]))
  useScreenBlurEffect(() => seen.push(`${name} left`))
  shown[name] = useIsScreenShownDeferred()
  return null
}

const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Home" component={Page} />
    <Tabs.Screen name="UserCenter" component={Page} />
  </Tabs.Navigator>
)

const Auth = () => (
  <Stack.Navigator>
    <Stack.Screen name="Login" component={Page} />
  </Stack.Navigator>
)

function start() {
  render(
    <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Main} />
        <Stack.Screen name="Auth" component={Auth} />
        <Stack.Screen name="Search" component={Page} />
        <Stack.Screen name="Orders" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Drops what the pages reported during the first render, so a test sees only what it caused
  // itself.
  seen = []
}

/**
 * Lists the page in front before each press, so there is one name more than `presses`. The last
 * press still happens, but nobody sees where it leads: `wayBack(1)` presses twice and returns two
 * names.
 */
const wayBack = (presses: number) =>
  Array.from({length: presses + 1}, () => {
    const name = getCurrentNav()?.name
    act(goBack)
    return name
  })

test('nothing happens before the navigator exists', () => {
  navigate('Orders')
  goBack()
  expect(getCurrentNav()).toBeUndefined()
})

test('a tab learns that it is hidden and shown again, even if another page covers all tabs at the same moment', () => {
  start()
  act(() => navigate('Main', {screen: 'UserCenter'}))
  // Search covers the tabs in the same step that selects Home. UserCenter must still learn that it
  // is hidden, and Home must not count as shown.
  act(() => {
    navigate('Main', {screen: 'Home'})
    navigate('Search')
  })
  expect(shown).toMatchObject({UserCenter: false, Home: false, Search: true})
  seen = []
  act(() => navigate('Main', {screen: 'UserCenter'}))
  expect(shown).toMatchObject({UserCenter: true, Home: false})
  expect(seen).toEqual(['Search left', 'UserCenter shown'])
})

test('navigate returns to an open screen, push opens it again, and replace takes the place of the last one', () => {
  start()
  act(() => navigate('Search', {keyword: '口罩'}))
  act(() => navigate('Orders'))
  act(() => navigate('Search', {keyword: '维生素'}))
  expect(NavigationService.getParams()).toEqual({keyword: '维生素'})
  act(() => push('Search'))
  // Nothing in this container reports pages as in sight. Without this call, `once` would take the
  // next `push` for a repeat and drop it.
  NavigationService.noteInSight(getCurrentNav()?.key)
  act(() => push('Search'))
  act(() => replace('Orders'))
  expect(wayBack(3)).toEqual(['Orders', 'Search', 'Search', 'Home'])
})

test.each([
  {operation: replace, below: 'Home'},
  {operation: push, below: 'Orders'},
])('a double tap leaves the login page open that the first tap has led to, above $below', ({operation, below}) => {
  start()
  act(() => navigate('Orders'))
  act(() => operation('Auth', {screen: 'Login'}))
  // The login page isn't in sight yet, so `opening` still holds both calls that led to it, and
  // this one equals the first. If it got through, Orders would come to the front instead of Login.
  act(() => navigate('Orders'))
  expect(wayBack(1)).toEqual(['Login', below])
})

test('a screen of an inner navigator can open screens outside of it', () => {
  start()
  act(() => {
    navigate('Auth', {screen: 'Login', params: {from: 'cart'}})
    // Inside `act` the login stack has no screens of its own yet, so the name and parameters come
    // from those passed to Auth. After `act` they come from the real inner route.
    expect(getCurrentNav()).toMatchObject({name: 'Login', params: {from: 'cart'}})
  })
  expect(getCurrentNav()?.name).toBe('Login')
  act(() => replace('Orders'))
  act(() => navigate('Main', {screen: 'UserCenter'}))
  expect(wayBack(1)).toEqual(['UserCenter', 'Home'])
})

test.each([
  {verb: 'replace', open: () => replace('Orders')},
  {verb: 'replaceFrom', open: () => replaceFrom('Orders')},
])('$verb leaves the tabs open, and the way back leads to the same tab', ({open}) => {
  start()
  act(() => navigate('Main', {screen: 'UserCenter'}))
  // Orders isn't open, so `replaceFrom` falls back to `replace`, and that pushes when the tabs are
  // in front.
  act(open)
  expect(wayBack(2)).toEqual(['Orders', 'UserCenter', 'Home'])
})

test('the way back from a page without any below it leads to Home', () => {
  start()
  act(() => NavigationService.reset({routes: [{name: 'Orders'}]}))
  // The first press finds nothing below and replaces Orders with Main. The second does nothing,
  // because Main is already the lowest page.
  expect(wayBack(2)).toEqual(['Orders', 'Home', 'Home'])
})

test('of two open pages with the same name, each knows whether it is in front, and the lower one can be closed', async () => {
  start()
  act(() => navigate('Search', {keyword: '口罩'}))
  const isStillShown = createStillShown()
  const {key} = getCurrentNav()!
  act(() => push('Search'))
  expect(await isStillShown()).toBe(false)
  act(goBack)
  expect(await isStillShown()).toBe(true)
  act(() => push('Orders'))
  act(() => NavigationService.close(key))
  // No open page has this key any more, so the second call must not close anything else.
  act(() => NavigationService.close(key))
  expect(wayBack(1)).toEqual(['Orders', 'Home'])
})

test('the intercept gets every navigation, and can handle it in place of the navigator', () => {
  start()
  const intercept = jest.fn((target: unknown) => target !== 'Search')
  NavigationService.setNavIntercept(intercept)
  act(() => replace('Orders', {keyword: '口罩'}))
  act(() => push('Orders'))
  expect(getCurrentNav()?.name).toBe('Home')
  act(() => push('Search'))
  expect(getCurrentNav()?.name).toBe('Search')
  // The intercept is told `replace`, although above the tabs this would be carried out as a push.
  expect(intercept.mock.calls).toEqual([
    ['Orders', {keyword: '口罩'}, 'replace'],
    ['Orders', undefined, 'push'],
    ['Search', undefined, 'push'],
  ])
  NavigationService.setNavIntercept(() => false)
})

test('a screen learns when it is shown and left', () => {
  start()
  act(() => navigate('Search'))
  act(goBack)
  // In both directions the upper page reports first: Search is shown before Home is left, and is
  // left before Home is shown.
  expect(seen).toEqual(['Search shown', 'Home left', 'Search left', 'Home shown'])
})
