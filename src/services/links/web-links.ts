import {findFocusedRoute} from '@react-navigation/native'
import type {PageName} from '@/constants/routes'
import type {Env} from '@/services/environment'
import {resolvePath} from '.'

/** Goods, articles, shops and what else is only read: to open one changes nothing. */
const READ_ONLY: readonly PageName[] = [
  'Home',
  'Market',
  'AliasHome',
  'AliasMarket',
  'Activity',
  'ItemDetail',
  'ItemDetailWithoutId',
  'NoteList',
  'Search',
  'CouponCenter',
  'ApplyCoupon',
  'Article',
  'ArticleProduct',
  'ArticleComment',
  'ArticleCenter',
  'SearchArticles',
  'LiveList',
  'LiveSearch',
  'ShopHome',
  'ShopInfo',
  'ShopMap',
  'ShopSearch',
  'ShopQualificationInfo',
  'NearbyStore',
  'PolicyEx',
  'ShareInfoDoc',
  'About',
]

/** Each signs somebody in: here, or on the computer whose code is in the link. */
const SIGNS_IN: readonly PageName[] = ['OpenGateway', 'AuthorizedQrcode']

type Mall = Pick<Env, 'host' | 'url'>

/** A path in the app, or the address of another site. */
type LinkTarget = {path: string; uri?: undefined} | {uri: string; path?: undefined}

/** "navigateto://items/3/12" is that path in the app. One with a "JLState" ends at its first "&". */
const withoutScheme = (link: string) =>
  link.replace(
    /^\s*navigateto:\/*([^]*)/i,
    (_, path: string) => `/${path.includes('JLState') ? path.split('&')[0] : path}`,
  )

/** Takes any form of a link: an app link, "/items/3/12" or "https://mall.example.com/items/3/12". */
function read(link: string, {host, url}: Mall): LinkTarget | undefined {
  try {
    const {protocol, hostname, href, pathname, search} = new URL(withoutScheme(link), url)
    if (!/^https?:$/.test(protocol)) return undefined
    if (hostname !== host) return {uri: href}
    return {path: pathname.replace(/^\/+$/, '/index').replace(/^\/+/, '/') + search}
  } catch {
    return undefined // "https://"
  }
}

function screenOf(path: string) {
  const {name, params} = findFocusedRoute(resolvePath(path))!
  return {name: name as PageName, params: params as Record<string, string> | undefined}
}

/** Where a site may lead that the app has opened, by itself too: everywhere, but never to what signs somebody in. */
export function targetOfSiteLink(link: string, mall: Mall): LinkTarget | undefined {
  const target = read(link, mall)
  if (!target?.path) return target
  return SIGNS_IN.includes(screenOf(target.path).name) ? undefined : target
}

/** Where a link leads that was pressed in a text. Anybody may have written that, so it only opens what is read. */
export function targetOfTextLink(link: string, mall: Mall, isWithin = false): LinkTarget | undefined {
  const target = /^\s*(#|$)/.test(link) ? undefined : read(link, mall) // "#top" stands in the text itself
  if (!target?.path) return target
  const {name, params} = screenOf(target.path)
  if (!READ_ONLY.includes(name)) return undefined
  // "/activity?path=/items/3/12": the web shop's address for what stands within it.
  if (name !== 'Activity' || !params?.path || params.path === target.path) return target
  const inner = isWithin ? undefined : targetOfTextLink(params.path, mall, true)
  const isLaidOut = inner?.path && screenOf(inner.path).name === 'Activity'
  return isLaidOut ? target : inner // the whole address also names the site of a page that the operator laid out
}
