/*
 * Renders the phone's `HtmlView` and checks what it hands to the native web view: the page's HTML,
 * the filter for addresses and the injected messages. The page's script doesn't run here, so the
 * tests play its part by firing the view's events themselves.
 */
import {AppState} from 'react-native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {setBackend} from '../own-endpoints'
import {HtmlView} from '.'

const GATEWAY = 'navigateto://gateway?token=19900005678'
const SITE = 'https://other.example/'

/**
 * The web view's module is loaded lazily, so the element isn't there right after `render`.
 */
const view = () => waitFor(() => screen.UNSAFE_getByType('WebView' as never))

test('on a phone, a picture or video whose address begins with "//" loads, and none can be the mall’s own "/api/a"', async () => {
  render(<HtmlView html="<p>正文</p>" />)
  const [, base] = /<base href="([^"]+)">/.exec((await view()).props.source.html) ?? []
  expect(new URL('//a.example/b.mp4', base).href).toBe('https://a.example/b.mp4')
  expect(new URL('/api/a', base).hostname).toMatch(/\.invalid$/)
})

test.each([
  {backend: 'http://192.168.1.2:8080', upgrades: false},
  {backend: 'https://mall.example.com', upgrades: true},
])('with the backend $backend, a text on a phone loads all by https: $upgrades', async ({backend, upgrades}) => {
  // The policy is worked out while the view renders, so the backend must be set before.
  setBackend(backend, 'mall.example.com')
  render(<HtmlView html="<p>正文</p>" />)
  const [, policy = ''] = /-Policy" content="([^"]+)"/.exec((await view()).props.source.html) ?? []
  expect(policy.includes('upgrade-insecure-requests')).toBe(upgrades)
})

test('on a phone no other page can replace the text, but frames in the text load', async () => {
  render(<HtmlView html="<p>正文</p>" />)
  const {props} = await view()
  const loads = (url: string, isTopFrame?: boolean) => props.onShouldStartLoadWithRequest({url, isTopFrame})
  // Android leaves `isTopFrame` undefined.
  for (const url of [GATEWAY, SITE]) expect([loads(url), loads(url, true)]).toEqual([false, false])
  // The blank page passes whatever the frame. The site passes only inside a frame, and the gateway
  // fails even there, because its scheme is neither http nor https.
  expect([loads('about:blank', true), loads(SITE, false), loads(GATEWAY, false)]).toEqual([true, true, false])
})

test('on a phone, the page is told how far down its pictures may load', async () => {
  const injectJavaScript = jest.fn()
  const draw = (picturesUntil: number) => <HtmlView html='<img src="https://a.example/b.png">' {...{picturesUntil}} />
  // The test renderer has no native views, so this object becomes the ref that receives the
  // injected scripts.
  render(draw(800), {createNodeMock: () => ({injectJavaScript})})
  expect((await view()).props.source.html).toContain('<img data-src="https://a.example/b.png">')
  screen.rerender(draw(1600))
  expect(injectJavaScript).toHaveBeenLastCalledWith(expect.stringContaining('postMessage(1600,'))

  // A new view has the same height, but didn't hear what was said while it loaded.
  fireEvent(await view(), 'renderProcessGone')
  screen.rerender(draw(2400))
  // The new height has already been injected by the rerender. Clearing the mock proves that the
  // report below sends it again.
  injectJavaScript.mockClear()
  // The content doesn't matter: any message raises the count of reports, on which the effect
  // depends.
  fireEvent(await view(), 'message', {nativeEvent: {data: '{}'}})
  expect(injectJavaScript).toHaveBeenLastCalledWith(expect.stringContaining('postMessage(2400,'))
})

test('a text whose process the phone has ended is drawn anew when it is seen, and given up if it ends by itself', async () => {
  const renderError = jest.fn()
  const draw = (picturesUntil: number, isCovered = false) => (
    <HtmlView html="<img src=a>" {...{picturesUntil, isCovered}} renderError={renderError} />
  )
  const views = () => screen.UNSAFE_queryAllByType('WebView' as never)
  const endProcess = () => fireEvent(views()[0]!, 'renderProcessGone')
  render(draw(800))
  const first = await view()
  screen.rerender(draw(2400, true))
  endProcess()
  expect(views()).toEqual([]) // On Android, the dead view must not stay.
  // The spy must be in place before the text is uncovered, so that the listener can be called by
  // hand below.
  const follow = jest.spyOn(AppState, 'addEventListener')
  AppState.currentState = 'background'
  screen.rerender(draw(2400))
  expect(views()).toEqual([])
  AppState.currentState = 'active'
  // The second argument of `addEventListener` is the listener.
  act(() => follow.mock.lastCall![1]('active' as never))
  expect(views()).not.toEqual([first])
  // The pictures load as far as the reader has come.
  expect(views()[0]!.props.source.html).toContain('picturesUntil = 2400')

  // This time the text is in sight and nothing has covered it, so it isn't drawn again until
  // `restart` is called.
  endProcess()
  expect(views()).toEqual([])
  // `renderError` was given `restart` as its argument.
  act(renderError.mock.lastCall[0])
  expect(views()).toHaveLength(1)
})
