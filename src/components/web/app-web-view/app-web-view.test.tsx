import {render, screen} from '@testing-library/react-native'
import {WebView} from '@/platform/web-view'
import {NavigationService} from '@/services/navigation'
import {AppWebView} from '.'

jest.mock('@/platform/web-view', () => ({WebView: () => null}))

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation()
afterEach(() => navigate.mockClear())

const load = (url: string) => screen.UNSAFE_getByType(WebView).props.onShouldStartLoadWithRequest({url})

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
])('$url loads: $loads', ({url, loads, opens}) => {
  render(<AppWebView source={{uri: 'https://a.example'}} />)
  expect(load(url)).toBe(loads)
  expect(navigate.mock.calls).toEqual(opens ? [[{path: opens}]] : [])

  render(<AppWebView source={{uri: url}} />) // as the first address
  expect(!!screen.UNSAFE_queryByType(WebView)).toBe(loads)
})
