import {askPerson} from '../ask-person'
import {PlatformError} from '../error'
import {hasOtherApps, openOtherApp} from '../other-apps'
import {getOuterWindow} from '../outer-window'
import {say} from '../page-language/index.web'
import type {Links} from './types'

// Only web addresses may be opened in the browser. One that comes from outside could begin with "javascript:" and would
// run inside this page.
const WEB = /^https?:/i
const PHONE = /^tel:/i
const APP = /^(alipays|weixin):/i

const returns = new Set<(awayMs: number) => void>()
let leftAt = Date.now()
/**
 * True while the sandbox plays another app. Coming back from another tab of the browser doesn't count as a return from
 * that app.
 */
let isAway = false
const comeBack = () => {
  isAway = false
  returns.forEach((listener) => listener(Date.now() - leftAt))
}

/** Returns whether the browser has let the window open. With "noopener" it wouldn't tell. */
function openWindow(url: string) {
  const opened = window.open(url)
  if (opened) opened.opener = null // Otherwise the site could lead the app's own window elsewhere.
  return !!opened
}

/**
 * In this time the page that has opened a site can close. Otherwise Back would lead to that page, which would open the
 * site again.
 */
const CLOSING_MS = 500

async function openSite(url: string, isStillWanted = async () => true, showInApp?: () => void) {
  if (!WEB.test(url)) throw new PlatformError('unavailable')
  leftAt = Date.now()
  // Browsers block a new window unless the person has just pressed something. Then the app asks, and the answer is that
  // press.
  if (openWindow(url)) return true
  const choices = [{value: 'open', label: say('standIn.openPage.ok')}]
  // Anybody may have written the address, so the question shows only its host.
  const question = {title: say('standIn.openPage'), text: new URL(url).host, choices, isStillWanted}
  const isWanted = !!(await askPerson(question)) && (await isStillWanted())
  if (isWanted && openWindow(url)) return true
  comeBack()
  if (!isWanted) return false
  if (showInApp) {
    showInApp()
    return false
  }
  // Browsers inside chat apps have only one window. There the site takes the app's place, and Back returns.
  setTimeout(() => getOuterWindow().location.assign(url), CLOSING_MS)
  return true
}

export const links: Links = {
  canOpen: async (url) => WEB.test(url) || PHONE.test(url) || (APP.test(url) && hasOtherApps()),
  async open(url) {
    const [, app] = APP.exec(url) ?? []
    if (app && hasOtherApps()) {
      leftAt = Date.now()
      const {outcome} = await openOtherApp(app.toLowerCase(), {url})
      isAway = true
      void outcome.catch(() => {}).then(comeBack)
    } else if (PHONE.test(url)) {
      // On a computer without a phone app nothing would happen, so the person is shown the number first.
      const isCalling = await askPerson({
        title: say('standIn.call'),
        text: url.slice('tel:'.length),
        choices: [{value: 'call', label: say('standIn.call.ok')}],
      })
      if (isCalling) window.location.assign(url)
    } else await openSite(url)
  },
  openSite,
  // The address without a path counts as a start by the app's icon, so there is no link.
  getFirst: async () => (window.location.pathname === '/' ? null : window.location.href),
  isReload() {
    // Only the window knows how it was opened, and not the frame in it.
    const loads = [window, getOuterWindow()].flatMap((one) => one.performance.getEntriesByType('navigation'))
    return loads.some((load) => (load as PerformanceNavigationTiming).type !== 'navigate')
  },
  onOpen: () => () => {}, // In the browser every link loads the page anew.
  onReturn(listener) {
    const onChange = () => {
      if (isAway) return
      if (document.visibilityState === 'visible') listener(Date.now() - leftAt)
      else leftAt = Date.now()
    }
    returns.add(listener)
    document.addEventListener('visibilitychange', onChange)
    return () => {
      returns.delete(listener)
      document.removeEventListener('visibilitychange', onChange)
    }
  },
}
