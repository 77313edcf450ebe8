import type {Env} from '@/services/environment'
import {parseUrl} from '@/utils/url'

/**
 * The web address that the web view opens for a link, or nothing if the link names a page that the operator laid out.
 */
export function outsideAddress(link: string, {host, url, outsidePagesPath}: Env) {
  const {protocol, hostname, pathname} = parseUrl(link)
  // Links such as "tel:" go to the web view too, which refuses them. The mall would show its start page for them.
  if (!hostname && /^\s*[a-z][\w+.-]*:/i.test(link)) return link
  const isOwn = !hostname || hostname === host
  if (isOwn && !(outsidePagesPath && pathname.startsWith(outsidePagesPath))) return undefined
  return protocol ? link : new URL(link, url).href
}
