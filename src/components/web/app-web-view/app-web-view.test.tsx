/*
 * Tests which addresses the web view loads and what takes its place when it can't stay. The native
 * view is replaced by a component that draws nothing, and the tests play its part: they read the
 * props that `AppWebView` hands to `WebView` and call them with addresses, loading states and the
 * end of the process. Links into the app and, in the last test, the phone's browser are
 * intercepted, so that their calls can be compared.
 */
import {DeviceEventEmitter, StyleSheet, View} from 'react-native'
import type {MeasureInWindowOnSuccessCallback} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {system} from '@/platform/system'
import {WebView} from '@/platform/web-view'
import {NavigationService} from '@/services/navigation'
import {AppWebView} from '.'

jest.mock('@/platform/web-view', () => ({WebView: () => null}))

const openLink = jest.spyOn(NavigationService, 'openLink').mockImplementation()
afterEach(() => openLink.mockClear())

/**
 * Asks the filter as the native view does before a step: true lets the address load, false stops
 * it.
 */
const load = (url: string) => screen.UNSAFE_getByType(WebView).props.onShouldStartLoadWithRequest({url})

test('the host of a foreign site is shown in full above the page, and follows each step', () => {
  render(<AppWebView namesSite source={{uri: 'https://mall.example.com/mapEchat'}} />)
  const visit = (url: string, loading = false) =>
    act(() => screen.UNSAFE_getByType(WebView).props.onNavigationStateChange({url, loading}))
  expect(screen.queryByText(/提供/)).toBeNull()
  // What stands before the @ is a user name, so the host is a.example although the address begins
  // like the mall's.
  visit('https://mall.example.com@a.example/login')
  expect(screen.getByText('此网页由 a.example 提供')).toBeOnTheScreen()
  visit('https://mall.example.com.a.example/login')
  // This page of the mall is still loading, so the foreign page before it is still visible and
  // must keep its name.
  visit('https://mall.example.com/never-comes', true)
  expect(screen.getByText('此网页由 mall.example.com.a.example 提供')).toBeOnTheScreen()
  visit('https://m.mall.example.com/mactivity/spring')
  expect(screen.queryByText(/提供/)).toBeNull()
})

// `opens` is the path expected at `openLink`, and without it no page of the app may open. The
// logout address appears twice, because only a payment may load that endpoint.
test.each([
  {url: 'https://a.example/b', loads: true},
  {url: 'HTTP://a.example', loads: true},
  {url: 'about:blank', loads: true},
  {url: 'https://', loads: false},
  {url: 'javascript:fetch("https://a.example")', loads: false},
  {url: 'file:///data/secret?https://a.example', loads: false},
  {url: 'intent://x#Intent;S.browser_fallback_url=https://a.example;end', loads: false},
  {url: 'weixinto://pages/index', loads: false},
  {url: 'navigateto://customer-market?tabIndex=1', loads: false, opens: '/customer-market?tabIndex=1'},
  {url: 'navigateto://orders?tab=1&JLState=2', loads: false, opens: '/orders?tab=1'},
  {url: 'navigateto://gateway?token=1', loads: false},
  {url: 'https://mall.example.com/gateway?token=1', loads: false},
  {url: 'https://mall.example.com/api/user/web/logout', loads: false},
  {url: 'https://mall.example.com/api/user/web/logout', loads: true, isPayment: true},
])('the view loads $url: $loads', ({url, loads, opens, isPayment}) => {
  render(<AppWebView isPayment={isPayment} source={{uri: 'https://a.example'}} />)
  expect(load(url)).toBe(loads)
  expect(openLink.mock.calls).toEqual(opens ? [[opens]] : [])

  // The filter isn't asked about the first address, so the view must check that itself.
  render(<AppWebView isPayment={isPayment} source={{uri: url}} />)
  expect(!!screen.UNSAFE_queryByType(WebView)).toBe(loads)
})

// `last` is the page on show when the process ends, and `begins` is the address at which the next
// view must start.
test.each([
  {last: 'https://a.example/chat', begins: 'https://a.example/chat', why: 'a link that may be for one visit'},
  {
    last: 'https://pay.example/confirm',
    isPayment: true,
    begins: 'https://a.example/?once=1',
    why: 'a payment, whose form isn’t sent again',
  },
  {last: 'https://mall.example.com/api/user/web/logout', begins: 'https://a.example/?once=1', why: 'an endpoint'},
])('after the end of its process, the page begins at $begins: $why', ({last, isPayment, begins}) => {
  const onNavigationStateChange = jest.fn()
  const uri = 'https://a.example/?once=1'
  render(<AppWebView {...{isPayment, onNavigationStateChange}} source={{uri}} />)
  const view = () => screen.UNSAFE_getByType(WebView).props
  act(() => view().onNavigationStateChange({url: last, title: '', loading: false, canGoBack: true}))
  // A visited page must not flow back into `source` while the view lives, because a changed source
  // would load again.
  expect(view().source.uri).toBe(uri)
  act(() => view().onProcessGone())
  expect(view().source.uri).toBe(begins)
  // The page was told before that it can go back, and this call must take that back.
  expect(onNavigationStateChange).toHaveBeenLastCalledWith(expect.objectContaining({canGoBack: false}))

  // A second end isn't followed by another view at once: the retry button takes its place and
  // leads to the same address.
  act(() => view().onProcessGone())
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull()
  fireEvent.press(screen.getByText('重试'))
  expect(view().source.uri).toBe(begins)
})

test.each([
  {phone: 'Android', isAndroid: true, covered: 336},
  {phone: 'an iPhone', isAndroid: false, covered: 0},
])('on $phone, the page gives up $covered points to the keyboard', ({isAndroid, covered}) => {
  jest.replaceProperty(system, 'isAndroid', isAndroid)
  // The frame reaches from 80 to 80 + 764 = 844. The keyboard's top is at 508, so it covers 844 -
  // 508 = 336 points.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((tell) => (tell as MeasureInWindowOnSuccessCallback)(0, 80, 390, 764))
  render(<AppWebView isPartner source={{uri: 'https://a.example'}} />)
  const room = () => StyleSheet.flatten(screen.UNSAFE_getByType(WebView).parent!.props.style)?.paddingBottom ?? 0
  act(() => DeviceEventEmitter.emit('keyboardWillShow', {endCoordinates: {screenY: 508}}))
  expect(room()).toBe(covered)
  act(() => DeviceEventEmitter.emit('keyboardWillHide', {endCoordinates: {screenY: 844}}))
  expect(room()).toBe(0)
})

test('on Android and in the browser, only the mall’s sites and partners stay in the view', async () => {
  jest.replaceProperty(system, 'isAndroid', true)
  const browser = jest.spyOn(links, 'open').mockResolvedValue()
  const foreign = 'https://a.example/b'
  const isInView = () => !!screen.UNSAFE_queryByType(WebView)

  render(<AppWebView isPartner source={{uri: foreign}} />)
  // A partner may lead to further sites, so even a host that differs from the partner's own stays
  // in the view.
  expect([load(foreign), load('https://bank.example')]).toEqual([true, true])
  expect(browser).not.toHaveBeenCalled()

  const own = 'https://mall.example.com/mapEchat'
  // The async `act` also waits for the promises that opening the browser starts.
  const report = (url: string, loading: boolean) =>
    act(async () => screen.UNSAFE_getByType(WebView).props.onNavigationStateChange({url, loading}))
  render(<AppWebView source={{uri: own}} />)
  await report(own, false)
  // A page of the mall is on show here, so the foreign link opens in the browser while the view
  // stays.
  expect([load('https://m.mall.example.com/mactivity/spring'), load(foreign)]).toEqual([true, false])
  expect([isInView(), browser.mock.calls]).toEqual([true, [[foreign]]])
  // The filter isn't asked about every page.
  await report(foreign, true)
  // The foreign page has already begun to load in the view, so the view itself gives way and the
  // browser is opened a second time.
  expect([isInView(), browser.mock.calls]).toEqual([false, [[foreign], [foreign]]])

  // No page has shown yet in this new view, so a step to a foreign site leaves nothing to keep:
  // the view goes, and the browser opens for the third time.
  render(<AppWebView source={{uri: own}} />)
  await act(async () => load(foreign))
  expect([isInView(), browser.mock.calls.length]).toEqual([false, 3])
})
