// These mocks replace what a phone has and a test lacks. Each is loaded only by tests that use it.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
// `findBy…` and `waitFor` wait only a second by default, which is too short while builds and browsers run beside the
// tests.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({asyncUtilTimeout: 15_000})
  return library
})
// A phone reports each page that has come into sight. Until then, a press can still reach the page below.
jest.mock('react-native-screens/lib/commonjs/fabric/ScreenNativeComponent', () => {
  const {createElement, useEffect} = require('react')
  const {default: Native} = jest.requireActual('react-native-screens/lib/commonjs/fabric/ScreenNativeComponent')
  function Screen(props) {
    useEffect(() => {
      setImmediate(() => props.onAppear?.({nativeEvent: {}}))
    }, [])
    return createElement(Native, props)
  }
  return {__esModule: true, default: Screen}
})
jest.mock('expo-video', () => {
  const player = {play() {}, pause() {}, replay() {}, addListener: () => ({remove() {}})}
  return {VideoView: 'VideoView', useVideoPlayer: () => player}
})
jest.mock('react-native-webview', () => ({__esModule: true, default: 'WebView'}))
jest.mock('react-native-svg', () => ({__esModule: true, default: 'Svg', Path: 'Path'}))
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: 'Map',
  Marker: jest.requireActual('react-native').Pressable, // This keeps all props, so that tests can read them.
}))
// In a test nothing has a size. This gives lists one, since they draw only the rows that fit: nine and a few more.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({x: 0, y: 0, width: 400, height: 900}),
  measureFirstChildLayout: () => ({x: 0, y: 0, width: 400, height: 900}),
  measureItemLayout: () => ({x: 0, y: 0, width: 400, height: 100}),
}))

// In tests the phone can't be located, which the app logs on every page with products. The log hides this error.
const mockNowhere = new Error('No position')
jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getLastKnownPositionAsync: () => Promise.reject(mockNowhere),
}))
const {warn} = console
console.warn = (...parts) => void (parts[0]?.cause === mockNowhere || warn(...parts))

// Uploads go through React Native's own `XMLHttpRequest`. Here its native side calls `fetch`, so that a test has only one
// network to control.
jest.mock('react-native/Libraries/Network/RCTNetworking', () => {
  const events = new (jest.requireActual('node:events'))()
  const connections = []
  const network = {
    addListener(event, listener) {
      const tell = (...args) => listener(args)
      events.on(event, tell)
      return {remove: () => events.off(event, tell)}
    },
    async sendRequest(method, _, url, headers, body, _type, _isIncremental, _timeout, tellId) {
      const connection = new AbortController()
      const id = connections.push(connection)
      tellId(id)
      try {
        const answer = await fetch(url, {method, headers, body, signal: connection.signal})
        events.emit('didReceiveNetworkResponse', id, answer.status, Object.fromEntries(answer.headers ?? []))
        events.emit('didReceiveNetworkData', id, await answer.text())
        events.emit('didCompleteNetworkResponse', id)
      } catch (error) {
        events.emit('didCompleteNetworkResponse', id, error.message, error.name === 'TimeoutError')
      }
    },
    abortRequest: (id) => connections[id - 1].abort(),
  }
  return {__esModule: true, default: network}
})
Object.defineProperty(globalThis, 'XMLHttpRequest', {
  get: () => jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default,
})

// `openPage` needs this to reset all stores between tests.
jest.mock('zustand/vanilla', () => require('@/testing/stores').zustand)

// These two lines make tests faster. React would store a stack for each element that is created, and jest would record
// each call that asks for the time.
const {__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE: react} = require('react')
Object.defineProperty(react, 'recentlyCreatedOwnerStacks', {get: () => Infinity, set() {}})
performance.now = () => Date.now()
