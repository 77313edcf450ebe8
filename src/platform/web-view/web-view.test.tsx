/** @jest-environment jsdom */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {system} from '../system'
import {WebView} from '.'

// The first two titles are only the page's address, with and without its scheme, and come out as
// an empty text. The third contains a colon and a slash too, yet it stays, so neither sign alone
// may count as an address.
test.each([
  ['https://doctor.example/talk?token=1', ''],
  ['doctor.example/talk?token=1&name=张三', ''],
  ['问诊: 林医生/内科', '问诊: 林医生/内科'],
])('a page that the phone calls "%s" has the title "%s"', async (given, title) => {
  const onNavigationStateChange = jest.fn()
  render(<WebView source={{uri: 'https://doctor.example'}} onNavigationStateChange={onNavigationStateChange} />)
  await act(async () => {})
  fireEvent(screen.UNSAFE_getByType('WebView' as never), 'navigationStateChange', {title: given})
  expect(onNavigationStateChange).toHaveBeenCalledWith({title})
})

test('on Android no site can send the user’s login with a picture, or load a page that no filter sees', async () => {
  render(<WebView source={{uri: 'https://a.example'}} />)
  await act(async () => {})
  const {thirdPartyCookiesEnabled, setSupportMultipleWindows} = screen.UNSAFE_getByType('WebView' as never).props
  expect([thirdPartyCookiesEnabled, setSupportMultipleWindows]).toEqual([false, false])
})

test('on Android, a press on a site’s field for photos opens the album, even if the field asks for the camera', async () => {
  jest.replaceProperty(system, 'isAndroid', true)
  render(<WebView source={{uri: 'https://doctor.example'}} />)
  await act(async () => {})
  // Runs the script in jsdom's document, as a web view would run it in its page. The field is
  // added only afterwards, so the script has to work for fields that don't exist yet when it runs.
  new Function(screen.UNSAFE_getByType('WebView' as never).props.injectedJavaScript)()
  document.body.innerHTML = '<label>拍照<input type="file" capture hidden></label>'
  document.querySelector('label')!.click()
  // The attribute must be gone as soon as `click()` returns. A removal that came later would be
  // too late for the browser's own handling of the press.
  expect(document.querySelector('input')!.hasAttribute('capture')).toBe(false)
  // The site's own script may find the field by this attribute at the next press.
  await waitFor(() => expect(document.querySelector('[capture]')).not.toBeNull())
})
