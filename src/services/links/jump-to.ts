import {request} from '@/api/request'
import {URL_REG} from '@/constants/patterns'
import {NavigationService} from '@/services/navigation'
import type {Operation} from '@/services/navigation/types'
import {formatUrl, getQueryData} from '@/utils/url'

interface Link {
  /** An address or a path in the app. */
  path: string
  /** The mall's own. */
  host: string
  /** Above a page of another site. */
  title?: string
  action?: Operation
  /** Takes what is no address. */
  failCallback?: () => void
}

/** Opens a link: the mall's own in the app, others as a web page. */
export function jumpTo({path, host, title, action = 'navigate', failCallback}: Link) {
  const open = NavigationService[action]
  if (!URL_REG.test(path)) return failCallback ? failCallback() : open({path})

  const {hostname, pathname, search, url} = formatUrl(path)
  if (hostname !== host) return open('WebPage', {title, uri: path})
  if (pathname === '/api/mirb/app/inject/upgradeKey') {
    request(url).catch(() => {}) // its message is shown already
    return NavigationService.navigate('WebPage', {title, uri: path})
  }
  // A page that the operator laid out, as the web shop names it.
  const target = pathname === '/activity' ? [getQueryData(search).path].flat()[0] : url
  open({path: target?.replace(/^\/(?=\?|$)/, '/index') || '/index'})
}

/** Without an id the article's page says that there is none. */
export const navigateToArticle = (articleId: number | string = '', title?: string) =>
  NavigationService.navigate('Article', {title, articleId})
