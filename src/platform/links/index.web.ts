import {askPerson} from '../ask-person'
import {PlatformError} from '../error'
import {hasOtherApps, openOtherApp} from '../other-apps'
import {say} from '../page-language/index.web'
import type {Links} from './types'

// An address can come from outside: as "javascript:" it would run inside this page.
const WEB = /^https?:/i
const PHONE = /^tel:/i
/** Of apps that the sandbox plays. */
const APP = /^(alipays|weixin):/i

const returns = new Set<() => void>()
/** Another app shows. Who looks at another tab of the browser and comes back is still there. */
let isAway = false
const comeBack = () => {
  isAway = false
  returns.forEach((listener) => listener())
}

export const links: Links = {
  canOpen: async (url) => WEB.test(url) || PHONE.test(url) || (APP.test(url) && hasOtherApps()),
  async open(url) {
    const [, app] = APP.exec(url) ?? []
    if (app && hasOtherApps()) {
      const {outcome} = await openOtherApp(app.toLowerCase(), {url})
      isAway = true
      void outcome.catch(() => {}).then(comeBack)
    } else if (WEB.test(url)) {
      // A browser opens nothing by itself, but only shortly after a press.
      const mayOpen = navigator.userActivation?.isActive ?? true
      const choices = [{value: 'open', label: say('standIn.openPage.ok')}]
      const question = {title: say('standIn.openPage'), text: url, choices}
      if (mayOpen || (await askPerson(question))) window.open(url, '_blank', 'noopener')
      else comeBack()
    } else if (PHONE.test(url)) {
      // A computer without a dialler would show nothing at all.
      const isCalling = await askPerson({
        title: say('standIn.call'),
        text: url.slice('tel:'.length),
        choices: [{value: 'call', label: say('standIn.call.ok')}],
      })
      if (isCalling) window.location.assign(url)
    } else throw new PlatformError('unavailable')
  },
  // The address without a path is the app's own icon, so to speak.
  getFirst: async () => (window.location.pathname === '/' ? null : window.location.href),
  onOpen: () => () => {}, // every link loads the page anew
  onReturn(listener) {
    const onChange = () => document.visibilityState === 'visible' && !isAway && listener()
    returns.add(listener)
    document.addEventListener('visibilitychange', onChange)
    return () => {
      returns.delete(listener)
      document.removeEventListener('visibilitychange', onChange)
    }
  },
}
