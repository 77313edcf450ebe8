import {links} from '@/platform/links'

// The navigator hears links only once it is drawn. A link that comes before, such as over the consent screen, is kept
// here for it.
let latest: string | undefined

export const getEarlyLink = () => latest

export function keepEarlyLinks() {
  latest = undefined
  return links.onOpen((url) => {
    latest = url
  })
}
