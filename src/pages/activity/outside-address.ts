import type {Env} from '@/services/environment'
import {parseUrl} from '@/utils/url'

/** What the web view is given for a link; nothing if it names a page of the operator's. */
export function outsideAddress(link: string, {host, url, outsidePagesPath}: Env) {
  const {protocol, hostname, pathname} = parseUrl(link)
  // Also what is no web address: the web view refuses it, where the mall would show its start page.
  if (!hostname && /^\s*[a-z][\w+.-]*:/i.test(link)) return link
  const isOwn = !hostname || hostname === host
  if (isOwn && !(outsidePagesPath && pathname.startsWith(outsidePagesPath))) return undefined
  return protocol ? link : new URL(link, url).href
}
