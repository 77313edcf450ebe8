/** @jest-environment jsdom */
import {pageOf, readReport} from './page'

/**
 * The script is cut out of a real page, so it carries the password that `readReport` expects.
 * Without options, `picturesUntil` is Infinity.
 */
const [, script = ''] = /<script[^>]*>([^]*?)<\/script>/.exec(pageOf('')) ?? []

/** Runs the script in a page whose height the test sets. */
function openPage(ResizeObserver?: unknown) {
  // The script takes its timers from the global scope, so they must be faked before it runs.
  jest.useFakeTimers()
  const page = {offsetHeight: 40, offsetWidth: 351, querySelectorAll: () => []}
  const postMessage = jest.fn()
  const window = {ReactNativeWebView: {postMessage}, innerWidth: 351}
  // Window and document share this record. That works because the script listens to no event on
  // both of them.
  const listeners: Record<string, () => void> = {}
  const addEventListener = (event: string, listener: () => void) => (listeners[event] = listener)
  const names = ['window', 'document', 'ResizeObserver', 'addEventListener']
  new Function(...names, script)(
    window,
    {documentElement: page, querySelectorAll: () => [], addEventListener},
    ResizeObserver,
    addEventListener,
  )
  const heights = () => postMessage.mock.calls.map(([message]) => readReport(message).height)
  return {page, window, listeners, heights}
}

test('the height is reported after two seconds, and again when a late picture comes, but not without end', () => {
  let resized = () => {}
  const {page, window, listeners, heights} = openPage(
    class {
      /**
       * The script passes `measure` to the constructor. Keeping it lets the test decide when the
       * size changes.
       */
      constructor(measure: () => void) {
        resized = measure
      }
      observe() {}
    },
  )
  listeners.DOMContentLoaded!()
  jest.advanceTimersByTime(1999)
  expect(heights()).toEqual([])
  jest.advanceTimersByTime(1)
  expect(heights()).toEqual([40])
  page.offsetHeight = 640
  listeners.load!()
  expect(heights()).toEqual([40, 640])

  // The text is always a bit higher than its window, which follows it.
  for (let round = 0; round < 100; round++) {
    // Two reports came before, so only eight of these hundred changes get through until the limit
    // of ten. The page's own width flickers between 351 and 350, which must not reset the count.
    // Only `innerWidth` does.
    page.offsetHeight += 100
    page.offsetWidth = 351 - (round % 2)
    resized()
  }
  expect(heights()).toHaveLength(10)
  window.innerWidth = 640
  resized()
  expect(heights().at(-1)).toBe(page.offsetHeight)
})

test('in an old web view, which has no ResizeObserver, the height is measured every half second', () => {
  const {page, listeners, heights} = openPage()
  listeners.DOMContentLoaded!()
  // `load` measures at once, without waiting for the two seconds.
  listeners.load!()
  expect(heights()).toEqual([40])
  for (const height of [640, 700]) {
    page.offsetHeight = height
    jest.advanceTimersByTime(500)
  }
  expect(heights()).toEqual([40, 640, 700])
  jest.advanceTimersByTime(5000)
  // The timer of two seconds has also called `begin` by now. It clears the pending timer first, so
  // there is still one chain of measurements and not two. Unchanged heights were measured but not
  // reported.
  expect(jest.getTimerCount()).toBe(1)
})

test('no link in a text keeps its address, or a middle click could ask the mall’s endpoints as the reader', () => {
  const address = '/api/basic/patient/delete/1'
  document.body.innerHTML = `
    <a href="${address}">药</a>
    <map><area href="${address}"></map>
    <svg><a xlink:href="${address}"/><foreignObject><math><mi href="${address}">x</mi></math></foreignObject></svg>
    <math href="${address}"><mrow xlink:href="${address}"><mi>y</mi></mrow></math>`
  // Until `begin` runs, the script only constructs the observer, so an empty class is enough.
  new Function('ResizeObserver', script)(class {})
  document.dispatchEvent(new Event('DOMContentLoaded'))
  // `*|` matches the attribute in any namespace, so `xlink:href` is found too. The last `mi` has
  // no address and stays out of the list.
  const links = [...document.querySelectorAll('[*|href]')]
  expect(links.map((link) => [link.localName, link.getAttribute('href')])).toEqual(
    ['a', 'area', 'a', 'mi', 'math', 'mrow'].map((name) => [name, '#']),
  )
})

test('pictures wait until the frame has a size, because before all of them seem to be at the top', () => {
  document.body.innerHTML = '<img data-src="data:,">'
  new Function('ResizeObserver', script)(class {})
  document.dispatchEvent(new Event('DOMContentLoaded'))
  const [picture] = document.images
  // jsdom does no layout, so `offsetWidth` is 0 and `loadPictures` has returned early.
  expect(picture!.getAttribute('src')).toBeNull()
  const width = jest.spyOn(document.documentElement, 'offsetWidth', 'get').mockReturnValue(351)
  // The number is the new `picturesUntil`. In jsdom the picture's top is 0, which is less than
  // 1000.
  window.dispatchEvent(new MessageEvent('message', {data: 1000}))
  expect(picture!.getAttribute('src')).toBe('data:,')
  width.mockRestore()
})

test('a covered text is silent, and starts nothing that the reader has paused', () => {
  const site = 'https://a.example/'
  // The height shows that the empty frame keeps the other attributes, so the text doesn't jump.
  document.body.innerHTML = `<audio></audio><video></video><iframe height="90" src="${site}"></iframe>`
  document.querySelector('video')!.muted = true // An animation may have no button that starts it again.
  const silenced: string[] = []
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation(function (this: HTMLMediaElement) {
    silenced.push(this.localName)
  })
  const play = jest.spyOn(HTMLMediaElement.prototype, 'play')
  new Function('ResizeObserver', script)(class {})
  const frames = () => [...document.querySelectorAll('iframe')].map(({height, src}) => [height, src])
  const cover = (data: boolean) => window.dispatchEvent(new MessageEvent('message', {data}))
  // Each new height of the text repeats the message.
  for (const isCovered of [true, true]) cover(isCovered)
  // The set drops repeats, because each covering message pauses the sound again. The muted video
  // is missing from it.
  expect([new Set(silenced), frames()]).toEqual([new Set(['audio']), [['90', '']]])
  for (const isCovered of [false, false]) cover(isCovered)
  expect(frames()).toEqual([['90', site]])
  expect(play).not.toHaveBeenCalled()
})

test('a text full of unfinished pictures is ready at once', () => {
  const start = performance.now()
  // No tag is ever closed. A pattern that needs the ">" would read to the end from each of the
  // 50,000 starts, which takes quadratic time. A finite `picturesUntil` is needed for
  // `holdPictures` to run at all.
  pageOf('<img src'.repeat(50_000), {picturesUntil: 1000})
  expect(performance.now() - start).toBeLessThan(1000)
})

// "null" can't be destructured and "hello" can't be parsed, so both end in the `catch`. The number
// and the objects in JSON lack the right password.
test.each(['{"report":{"link":"/cart"}}', '{"password":"","report":{"link":"/cart"}}', 'null', '640', 'hello', {a: 1}])(
  'a message that is not from the app’s own script is ignored: %j',
  (message) => expect(readReport(message)).toEqual({}),
)

// `wbr` shows nothing and has no closing tag, so leftover attributes do no harm. "metadata" stays
// because the name must end after "meta". The "1vh" in the picture's address stays because a plus
// sign precedes it, not a colon, a space or a bracket.
test.each([
  ['<META http-equiv="refresh" content="0;url=//a.example">', '<wbr http-equiv="refresh" content="0;url=//a.example">'],
  ['<template/shadowrootmode=closed><a href=b>', '<wbr/shadowrootmode=closed><a href=b>'],
  ['<metadata>', '<metadata>'],
  [
    '<iframe sandbox="allow-top-navigation">',
    '<iframe sandbox="allow-scripts allow-same-origin" sandbox="allow-top-navigation">',
  ],
  ['<p style="min-height: 100vh;width:50vw">100%</p>', '<p style="min-height: 100vw;width:50vw">100%</p>'],
  ['<p style="height:calc(100dvb - 9vmax)">', '<p style="height:calc(100vw - 9vw)">'],
  ['<img src="data:,a+1vh/b">', '<img src="data:,a+1vh/b">'],
])('%s becomes %s', (text, shown) => expect(pageOf(text)).toContain(`<body>${shown}</body>`))
