import {links} from '@/platform/links'

// The navigator hears links only once it is there. One that comes before, as over the consent screen, waits here for it.
let latest: string | undefined

export const getEarlyLink = () => latest

/** Gives back what ends the keeping. */
export function keepEarlyLinks() {
  latest = undefined
  return links.onOpen((url) => {
    latest = url
  })
}
