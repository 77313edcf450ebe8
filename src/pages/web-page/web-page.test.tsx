/*
 * Checks the page that shows web sites, with a web view that draws nothing. The tests play the
 * site's part by calling the props that the page hands to the view: `report` for a change of
 * address or title, `say` for messages. `open` puts the page above About, so the stack tells
 * whether a step closed nothing, this page alone, or too much.
 */
import {screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {WebView} from '@/platform/web-view'
import type {WebViewState} from '@/platform/web-view'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {change, openPage, pass, press} from '@/testing/open-page'
import {androidPhone} from '@/testing/phone'

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockGoBack = jest.fn()
jest.mock('@/platform/web-view', () => ({
  WebView({ref}: {ref: {current: object}}) {
    // Fills the page's ref as the real view would, so that going back within the site can be
    // counted.
    ref.current = {goBack: mockGoBack}
    return null
  },
}))
beforeEach(() => mockGoBack.mockClear())

const uri = 'https://other.example/a'
const open = (params: Partial<RouteParams['WebPage']> = {}) => openPage('WebPage', {uri, ...params}, {over: ['About']})

const view = () => screen.UNSAFE_getByType(WebView).props
/**
 * The given state comes last and replaces the defaults. A report without a title therefore means a
 * site with an empty title.
 */
const report = (state: Partial<WebViewState>) =>
  change(() => view().onNavigationStateChange({url: uri, title: '', loading: false, canGoBack: false, ...state}))
/**
 * Sends all messages within one `change`, so the second comes before the test has waited for the
 * effects of the first.
 */
const say = (...messages: string[]) => change(() => messages.forEach((data) => view().onMessage({nativeEvent: {data}})))

// The view goes back only if the option is set and there is a visited page to return to. In the
// other cases the screen closes.
test.each([
  {handleBackPress: true, canGoBack: true, leaves: false},
  {handleBackPress: true, canGoBack: false, leaves: true},
  {handleBackPress: false, canGoBack: true, leaves: true},
])(
  '"back" and a message close the page: $leaves, with handleBackPress $handleBackPress and canGoBack $canGoBack',
  async ({leaves, ...given}) => {
    for (const goBack of [() => press('返回'), () => say('{"height":640}')]) {
      const {stack} = await open({title: '指南', options: {handleBackPress: given.handleBackPress}})
      // The page starts with `canGoBack` false and learns of visited pages only through such a
      // report.
      await report({canGoBack: given.canGoBack})
      await goBack()
      expect(stack()).toEqual(leaves ? ['Main', 'About'] : ['Main', 'About', 'WebPage'])
    }
    // Two calls, one for the button and one for the message, since the mock is cleared before each
    // test and not between the two rounds.
    expect(mockGoBack).toHaveBeenCalledTimes(leaves ? 0 : 2)
  },
)

test('several messages, or one while another page covers this one, close nothing else', async () => {
  const {stack} = await open()
  await change(() => NavigationService.navigate('LiveList'))
  const {onMessage} = view()
  await change(() => onMessage({nativeEvent: {data: 'close'}}))
  expect(stack()).toEqual(['Main', 'About', 'WebPage', 'LiveList'])
  await change(NavigationService.goBack)
  // The first message closes the page, which then no longer has the focus. The second must be
  // ignored, or it would close About as well.
  await say('close', 'close')
  expect(stack()).toEqual(['Main', 'About'])
})

test('a web page can open pages of the app only while it shows', async () => {
  const {stack} = await open()
  const lead = () => change(() => view().onShouldStartLoadWithRequest({url: 'navigateto://about'}))
  await change(() => NavigationService.navigate('LiveList'))
  // The same request is made twice: it must do nothing while LiveList covers the page, and open
  // About once the page shows again.
  await lead()
  expect(stack()).toEqual(['Main', 'About', 'WebPage', 'LiveList'])
  await change(NavigationService.goBack)
  await lead()
  expect(stack()).toEqual(['Main', 'About', 'WebPage', 'About'])
})

test('the header shows the web page’s title if the options say so, and keeps its back button without one', async () => {
  const handleUrlChange = jest.fn()
  // React Navigation warns that a function among the parameters can't be stored.
  jest.spyOn(console, 'warn').mockImplementation()
  await open({title: '问诊', handleUrlChange, options: {usePageTitle: true, useDefaultTitle: '在线问诊'}})
  expect(screen.getByRole('heading')).toHaveTextContent('问诊')
  await report({title: '林医生'})
  expect(screen.getByRole('heading')).toHaveTextContent('林医生')
  // This report has an empty title, so the default title takes over, and not 林医生 from the report
  // before.
  await report({url: `${uri}/paid`})
  expect(screen.getByRole('heading')).toHaveTextContent('在线问诊')
  expect(handleUrlChange.mock.calls).toEqual([[uri], [`${uri}/paid`]])

  // Without options, another site's own title is never shown. No title was given either, so the
  // header stays empty.
  await open()
  await report({title: '林医生'})
  expect(screen.queryByText('林医生')).toBeNull()
  expect(screen.getByLabelText('返回')).toBeVisible()
})

test('a title from a link shows above another site, but never above a page of the mall', async () => {
  const title = '账户异常 请致电 400-555-0199'
  const mall = 'https://mall.example.com/index'
  await open({title})
  expect(screen.getByRole('heading')).toHaveTextContent(title)
  await report({url: mall, title, loading: true}) // Phones still report the title of the site before.
  expect(screen.queryByText(title)).toBeNull()
  await report({url: mall, title: '岚穆健康商城'})
  expect(screen.getByRole('heading')).toHaveTextContent('岚穆健康商城')

  // The page starts as loading, and the address belongs to the mall, so the given title is dropped
  // from the first moment, before any report.
  await open({title, uri: mall})
  expect(screen.queryByText(title)).toBeNull()
})

// For these addresses no web view is drawn at all, but the header with its back button must
// remain.
test.each(['javascript:alert("https://")', 'file:///etc/hosts', 'https://mall.example.com/api/user/web/logout', ''])(
  'the address "%s" isn’t loaded, and the page can be left',
  async (uri) => {
    const {stack} = await open({uri})
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull()
    await press('返回')
    expect(stack()).toEqual(['Main', 'About'])
  },
)

test('on Android, a link’s site opens in the phone’s browser', async () => {
  androidPhone()
  const browser = jest.spyOn(links, 'open').mockResolvedValue()
  // A link can carry the options only as text. Text isn't accepted as a record, so `isPartner` has
  // no effect and the site goes to the browser.
  const {stack} = await open({options: '{"isPartner":true}' as never})
  expect([browser.mock.calls, stack()]).toEqual([[[uri]], ['Main', 'About']])

  // Only the first attempt fails. The page then stays open with 重试, and the later press finds a
  // browser that opens, which closes the page.
  browser.mockRejectedValueOnce(new Error('There is no browser'))
  const again = await open()
  await press('重试') // The second tap of a double tap presses nothing on a web page.
  expect(again.stack()).toEqual(['Main', 'About', 'WebPage'])
  await pass(500)
  await press('重试')
  expect(again.stack()).toEqual(['Main', 'About'])
})
