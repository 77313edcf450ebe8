/*
 * Checks how WithHeightWebView sorts what its page sends, and how pageOf rewrites heights in
 * inline styles. The first test plays the page itself: it calls the onMessage prop of the mocked
 * WebView and compares what reached onHeight and onMessage.
 */
import {render, screen} from '@testing-library/react-native'
import {WebView} from '@/platform/web-view'
import {WithHeightWebView} from '.'
import {pageOf} from './page'

jest.mock('@/platform/web-view', () => ({WebView: () => null}))

// A height counts only under the topic "rnaw". The second row has a height but no such topic,
// "1234" is valid JSON without being an object, and "hello" isn't JSON, so all three have to
// arrive unchanged as messages.
test.each([
  {data: '{"topic":"rnaw","height":640}', heights: [640], messages: []},
  {data: '{"type":"setHeight","height":640}', heights: [], messages: ['{"type":"setHeight","height":640}']},
  {data: '1234', heights: [], messages: ['1234']},
  {data: 'hello', heights: [], messages: ['hello']},
])('$data is a height, or a message of the page’s', ({data, heights, messages}) => {
  const told: {heights: number[]; messages: string[]} = {heights: [], messages: []}
  render(
    <WithHeightWebView
      source={{html: '<p>文章</p>'}}
      onHeight={(height) => told.heights.push(height)}
      onMessage={({nativeEvent}) => told.messages.push(nativeEvent.data)}
    />,
  )
  const view = screen.UNSAFE_getByType(WebView).props
  expect(view).toMatchObject({autoHeight: true, javaScriptEnabled: false})
  view.onMessage({nativeEvent: {data}})
  expect(told).toEqual({heights, messages})
})

test('nothing is as high as a share of the window, which would grow with it', () => {
  // Only the unit in the style changes, from 100vh to 100vw. The text "100%" and the "1vh" within
  // the image's address must survive.
  const [given, shown] = ['min-height: 100vh;width:50vw', 'min-height: 100vw;width:50vw']
  expect(pageOf(`<p style="${given}">100%</p><img src="data:,a+1vh/b">`)).toContain(
    `<p style="${shown}">100%</p><img src="data:,a+1vh/b">`,
  )
})
