import {render, screen, waitFor} from '@testing-library/react-native'
import {HtmlView} from '.'

const GATEWAY = 'navigateto://gateway?token=19900005678'
const SITE = 'https://other.example/'

test('on a phone no other page can replace the text, but frames in the text load', async () => {
  render(<HtmlView html="<p>正文</p>" />)
  const {props} = await waitFor(() => screen.UNSAFE_getByType('WebView' as never))
  const loads = (url: string, isTopFrame?: boolean) => props.onShouldStartLoadWithRequest({url, isTopFrame})
  // Android leaves `isTopFrame` undefined.
  for (const url of [GATEWAY, SITE]) expect([loads(url), loads(url, true)]).toEqual([false, false])
  expect([loads('about:blank', true), loads(SITE, false), loads(GATEWAY, false)]).toEqual([true, true, false])
})
