import {render, screen, waitFor} from '@testing-library/react-native'
import {HtmlView} from '.'

const GATEWAY = 'navigateto://gateway?token=19900005678'
const SITE = 'https://other.example/'

const view = () => waitFor(() => screen.UNSAFE_getByType('WebView' as never))

test('on a phone, a picture or video whose address begins with "//" loads, and none can be the mall’s own "/api/a"', async () => {
  render(<HtmlView html="<p>正文</p>" />)
  const [, base] = /<base href="([^"]+)">/.exec((await view()).props.source.html) ?? []
  expect(new URL('//a.example/b.mp4', base).href).toBe('https://a.example/b.mp4')
  expect(new URL('/api/a', base).hostname).toMatch(/\.invalid$/)
})

test('on a phone no other page can replace the text, but frames in the text load', async () => {
  render(<HtmlView html="<p>正文</p>" />)
  const {props} = await view()
  const loads = (url: string, isTopFrame?: boolean) => props.onShouldStartLoadWithRequest({url, isTopFrame})
  // Android leaves `isTopFrame` undefined.
  for (const url of [GATEWAY, SITE]) expect([loads(url), loads(url, true)]).toEqual([false, false])
  expect([loads('about:blank', true), loads(SITE, false), loads(GATEWAY, false)]).toEqual([true, true, false])
})

test('on a phone, the page is told how far down its pictures may load', async () => {
  const injectJavaScript = jest.fn()
  const draw = (picturesUntil: number) => <HtmlView html='<img src="https://a.example/b.png">' {...{picturesUntil}} />
  render(draw(800), {createNodeMock: () => ({injectJavaScript})})
  expect((await view()).props.source.html).toContain('<img data-src="https://a.example/b.png">')
  screen.rerender(draw(1600))
  expect(injectJavaScript).toHaveBeenLastCalledWith(expect.stringContaining('postMessage(1600,'))
})
