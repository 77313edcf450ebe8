/** @jest-environment jsdom */
import {readFileSync} from 'node:fs'

const page = readFileSync('public/index.html', 'utf8')

// The iPad and the Mac send the same user agent, so only the number of touch points can tell them
// apart.
test.each([
  {phone: 'Android phone', userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8)', touches: 5, isLimited: false},
  {phone: 'iPhone', userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X)', touches: 5, isLimited: true},
  {phone: 'iPad', userAgent: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', touches: 5, isLimited: true},
  {phone: 'Mac', userAgent: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', touches: 0, isLimited: false},
])('the web page limits the zoom on this $phone: $isLimited', ({userAgent, touches, isLimited}) => {
  // This must come before the page is written, because the page's scripts run while it is parsed.
  // The properties are configurable so that the next case can replace them.
  Object.defineProperties(navigator, {
    userAgent: {value: userAgent, configurable: true},
    maxTouchPoints: {value: touches, configurable: true},
  })
  // Opening the document again drops the page of the case before.
  document.open()
  document.write(page)
  document.close()
  const {content} = document.querySelector<HTMLMetaElement>('meta[name="viewport"]')!
  expect(content.includes('maximum-scale')).toBe(isLimited)
})
