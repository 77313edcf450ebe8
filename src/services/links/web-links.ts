import {findFocusedRoute} from '@react-navigation/native'
import type {PageName} from '@/constants/routes'
import type {Env} from '@/services/environment'
import {resolvePath} from '.'

/** Opening one of these pages changes nothing by itself, whatever parameters the link has. */
const CHANGE_NOTHING: readonly PageName[] = [
  'Home',
  'Market',
  'AliasHome',
  'AliasMarket',
  'Activity',
  'ItemDetail',
  'ItemDetailWithoutId',
  'NoteList',
  'Search',
  'GetherOrder',
  'GroupDetail',
  'CouponCenter',
  'ApplyCoupon',
  'MyCoupon',
  'MemberCenter',
  'PayingMemberCenterPage',
  'IntegralMarket',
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
  'DistributionShop',
  'DistributionApply',
  'NeedRegister',
  'CustomerService',
  'PolicyEx',
  'ShareInfoDoc',
  'About',
]

/** These pages sign somebody in: on this phone, or on the computer whose code is in the link. */
const SIGNS_IN: readonly PageName[] = ['OpenGateway', 'AuthorizedQrcode']

type Mall = Pick<Env, 'host' | 'url'>

/** A path in the app, or the address of another site. */
type LinkTarget = {path: string; uri?: undefined} | {uri: string; path?: undefined}

/** "navigateto://items/3/12" → "/items/3/12". A path that contains "JLState" ends at its first "&". */
const withoutScheme = (link: string) =>
  link.replace(
    /^navigateto:\/*([^]*)/i,
    (_, path: string) => `/${path.includes('JLState') ? path.split('&')[0] : path}`,
  )

/** Reads any form of a link: an app link, "/items/3/12" or "https://mall.example.com/items/3/12". */
function read(link: string, {host, url}: Mall): LinkTarget | undefined {
  try {
    // `URL` itself leaves the wide blanks of Chinese keyboards in the address.
    const {protocol, hostname, href, pathname, search} = new URL(withoutScheme(link.trim()), url)
    if (!/^https?:$/.test(protocol)) return undefined
    if (hostname !== host) return {uri: href}
    return {path: pathname.replace(/^\/+$/, '/index').replace(/^\/+/, '/') + search}
  } catch {
    return undefined // "https://" alone is no address.
  }
}

function screenOf(path: string) {
  const {name, params} = findFocusedRoute(resolvePath(path))!
  return {name: name as PageName, params: params as Record<string, string> | undefined}
}

/**
 * The target of a link on a site that the app has opened. The site may follow the link by itself, so it can open every
 * page except those that sign somebody in.
 */
export function targetOfSiteLink(link: string, mall: Mall): LinkTarget | undefined {
  const target = read(link, mall)
  if (!target?.path) return target
  return SIGNS_IN.includes(screenOf(target.path).name) ? undefined : target
}

/**
 * The target of a link in a text. Anybody may have written the text, so within the app it only opens pages that change
 * nothing by themselves.
 */
export function targetOfTextLink(link: string, mall: Mall, isWithin = false): LinkTarget | undefined {
  const target = /^\s*(#|$)/.test(link) ? undefined : read(link, mall) // "#top" is a place in the text itself.
  if (!target?.path) return target
  const {name, params} = screenOf(target.path)
  if (!CHANGE_NOTHING.includes(name)) return undefined
  // "/activity?path=/items/3/12" is the web shop's address for the page in `path`.
  if (name !== 'Activity' || !params?.path || params.path === target.path) return target
  const inner = isWithin ? undefined : targetOfTextLink(params.path, mall, true)
  const isLaidOut = inner?.path && screenOf(inner.path).name === 'Activity'
  return isLaidOut ? target : inner // The whole address also names the design site of the operator's page.
}
