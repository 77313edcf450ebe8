import {links} from '@/platform/links'
import {isReturnFromOtherApp} from '@/services/links'

// The navigator hears links only once it is drawn. A link that comes earlier, for example over the consent screen,
// waits here.
let latest: string | undefined

export const getEarlyLink = () => latest

export function keepEarlyLinks() {
  latest = undefined
  return links.onOpen((url) => {
    if (!isReturnFromOtherApp(url)) latest = url
  })
}
