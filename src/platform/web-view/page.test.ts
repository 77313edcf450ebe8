/*
 * Checks where markup goes into a page, which messages count as a height, and when the height
 * script reports.
 */
import {HEIGHT_SCRIPT, insertIntoHead, readHeight} from './page'

// The plus sign stands for the script. In the second case `<header>` must not pass for `<head>`,
// so the doctype decides.
test.each([
  {
    html: '<!doctype html><html><head lang="zh"><title>A</title>',
    result: '<!doctype html><html><head lang="zh">+<title>A</title>',
  },
  {html: '<!DOCTYPE html><body><header>A</header>', result: '<!DOCTYPE html>+<body><header>A</header>'},
  {html: '<p>A</p>', result: '+<p>A</p>'},
])('the script goes into the head and never before the doctype: $html', ({html, result}) => {
  expect(insertIntoHead(html, '+')).toBe(result)
})

// A missing height fails the comparison with 0, and "null" throws when it is taken apart, which is
// caught like text that isn't JSON.
test.each([
  {message: '{"topic":"rnaw","height":640}', height: 640},
  {message: '{"type":"setHeight","height":640}', height: undefined},
  {message: '{"topic":"rnaw"}', height: undefined},
  {message: '640', height: undefined},
  {message: 'null', height: undefined},
  {message: 'hello', height: undefined},
])('only a height report is read as a height: $message', ({message, height}) => {
  expect(readHeight(message)).toBe(height)
})

test('a slow picture holds the height back for two seconds, and changes it when it comes', () => {
  jest.useFakeTimers()
  const page = {offsetHeight: 40, offsetWidth: 351}
  const postMessage = jest.fn()
  let load = () => {}
  // Does nothing, so each height here comes from the script's own start.
  class ResizeObserver {
    observe() {}
  }
  const names = ['window', 'document', 'ResizeObserver', 'addEventListener']
  // The script runs as a function whose parameters hide the globals of the same names.
  // `setTimeout` isn't among them, so the script gets the fake timer.
  new Function(...names, HEIGHT_SCRIPT)(
    {ReactNativeWebView: {postMessage}},
    {documentElement: page, readyState: 'interactive'},
    ResizeObserver,
    (_event: 'load', listener: () => void) => (load = listener),
  )
  const heights = () => postMessage.mock.calls.map(([message]) => readHeight(message))

  jest.advanceTimersByTime(1999)
  expect(heights()).toEqual([])
  jest.advanceTimersByTime(1)
  expect(heights()).toEqual([40])
  page.offsetHeight = 640
  // The load event starts the script a second time; it reports again only because 640 differs from
  // the last height, 40.
  load()
  expect(heights()).toEqual([40, 640])
})
