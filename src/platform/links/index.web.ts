import {askPerson} from '../ask-person'
import {PlatformError} from '../error'
import type {Links} from './types'

// A browser has no other apps. And an address can come from outside: as "javascript:" it would run inside this one.
const OPENABLE = /^(https?|tel):/i

export const links: Links = {
  canOpen: async (url) => OPENABLE.test(url),
  async open(url) {
    if (!OPENABLE.test(url)) throw new PlatformError('unavailable', `Nothing opens ${url}`)
    if (!/^tel:/i.test(url)) return void window.open(url, '_blank', 'noopener')
    // A computer without a dialler would show nothing at all.
    const isCalling = await askPerson({
      title: '拨打电话',
      text: url.slice('tel:'.length),
      choices: [{value: 'call', label: '拨打'}],
    })
    if (isCalling) window.location.assign(url)
  },
  // The address without a path is the app's own icon, so to speak.
  getFirst: async () => (window.location.pathname === '/' ? null : window.location.href),
  onOpen: () => () => {}, // every link loads the page anew
}
