/*
 * Renders the whole app as on a first start and follows it from the consent screen to later pages.
 * Each test calls `start`, which resets the storage and returns the consent button, and then
 * presses that button to reach the navigator.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Linking, StatusBar} from 'react-native'
import {storage} from '@/platform/storage'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {App} from '.'

// Jest lifts this call above the imports, so the app already gets the mock when it loads.
jest.mock('@/platform/splash')

const listeners = new Set<(event: {url: string}) => void>()
const follow = (url: string) => act(() => listeners.forEach((listener) => listener({url})))
/**
 * Several status bars can be mounted at once, and the last one decides what the phone shows.
 */
const statusBar = () => screen.UNSAFE_getAllByType(StatusBar).at(-1)!.props.barStyle
const untilShown = (route: object) => waitFor(() => expect(NavigationService.getCurrentNav()).toMatchObject(route))

/** The first start after the installation, on a phone without a network. */
async function start() {
  // Fake timers come before the render, so that timers the app starts are under Jest's control.
  jest.useFakeTimers()
  global.fetch = () => Promise.reject(new TypeError('Network request failed'))
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener)
    return {remove: () => void listeners.delete(listener)} as ReturnType<typeof Linking.addEventListener>
  })
  // The clearing has to come before the language is set, or it would wipe it. The button is then
  // found by its Chinese label.
  await storage.clearStorage()
  await storage.set('language', 'zh-CN')
  render(<App />)
  return screen.findByRole('button', {name: '同意'})
}

afterEach(() => {
  // Pending fake timers are dropped while the fake clock is still installed.
  jest.clearAllTimers()
  jest.useRealTimers()
})

test('the last link that arrives while the consent screen shows is followed after the consent', async () => {
  const agree = await start()
  follow('pkzr://about')
  // This link replaces the first. Its path `/items/3/12` gives `shopId` "3" and `shopItemId` "12",
  // both as text.
  follow('https://mall.example.com/items/3/12')
  fireEvent.press(agree)
  await untilShown({name: 'ItemDetail', params: {shopId: '3', shopItemId: '12'}})
  // Going back lands on Home, which shows that the first link left no page behind.
  act(NavigationService.goBack)
  await untilShown({name: 'Home'})
})

test('the status bar can be read on the dimmed consent screen, on Home, and on the white pages after it', async () => {
  const agree = await start()
  expect(statusBar()).toBe('light-content')
  fireEvent.press(agree)
  await untilShown({name: 'Home'})
  expect(statusBar()).toBe('light-content')
  act(() => NavigationService.navigate('About'))
  await untilShown({name: 'About'})
  expect(statusBar()).toBe('dark-content')
})

test('on a phone where nothing can be written, the app opens all the same, and so does the login page', async () => {
  const agree = await start()
  jest.spyOn(console, 'warn').mockReturnValue()
  // Writing fails only from here on, because `start` itself has to clear and fill the storage.
  for (const write of ['setItem', 'multiSet', 'removeItem', 'multiRemove'] as const) {
    jest.mocked(AsyncStorage[write]).mockRejectedValue(new Error('database or disk is full'))
  }
  fireEvent.press(agree)
  await untilShown({name: 'Home'})
  global.fetch = async () => Response.json({}, {status: 401})
  await act(async () => void loginIntercept())
  await untilShown({name: 'Login'})
})
