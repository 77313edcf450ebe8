import type {NavigationState, PartialState} from '@react-navigation/native'
import {mapValues} from 'es-toolkit/object/mapValues'
import {pickBy} from 'es-toolkit/object/pickBy'
import {WECHAT_APP_ID} from '@/constants/environments'
import {aliasRoutes, authRoutes, businessRoutes, mainRoutes} from '@/constants/routes'
import {decode, parseUrl, readQuery} from '@/utils/url'
import {itemParamsOf} from './item-link'
import {paramRolesOf} from './parameters'

export type ScreenState = PartialState<NavigationState>

const navigators = {Main: mainRoutes, AliasMain: aliasRoutes, Auth: authRoutes}

const split = (path: string) => path.split('/').filter(Boolean)
const isParameter = (segment: string) => segment.startsWith(':')

const allRoutes = {...mainRoutes, ...authRoutes, ...aliasRoutes, ...businessRoutes}
const patterns = new Map(Object.entries(allRoutes).map(([name, path]) => [name, split(path)]))

/** The names of the parameters in a screen's path. They identify the record that the screen shows. */
export const pathParamsOf = (name: string) =>
  (patterns.get(name) ?? []).filter(isParameter).map((segment) => segment.slice(1))

export const navigatorOf = (name: string) =>
  (Object.keys(navigators) as (keyof typeof navigators)[]).find((one) => Object.hasOwn(navigators[one], name))

/** The root navigator's state with this one screen in it. */
export function stateOf(name: string, params?: object): ScreenState {
  const route = {name, ...(params && {params})}
  const navigator = navigatorOf(name)
  return {routes: [navigator ? {name: navigator, state: {routes: [route]}} : route]}
}

const fits = (pattern: string[], asked: string[]) =>
  pattern.length === asked.length && pattern.every((segment, index) => isParameter(segment) || segment === asked[index])

/** If two patterns fit, compare them where one has a fixed word and the other a parameter: the fixed word wins. */
function byFixedWords(a: string[], b: string[]) {
  const at = a.findIndex((segment, index) => isParameter(segment) !== isParameter(b[index]!))
  return at < 0 ? 0 : isParameter(a[at]!) ? 1 : -1
}

function match(address: string, query: string): ScreenState | undefined {
  const asked = split(address)
  const [found] = [...patterns].filter(([, pattern]) => fits(pattern, asked)).sort((a, b) => byFixedWords(a[1], b[1]))
  if (!found) {
    const item = itemParamsOf(`${address}?${query}`)
    return item && stateOf('ItemDetail', item)
  }
  const [name, pattern] = found
  const params = readQuery(query)
  pattern.forEach((segment, index) => {
    if (isParameter(segment)) params[segment.slice(1)] = decode(asked[index]!)
  })
  return stateOf(name, Object.keys(params).length ? params : undefined)
}

const OPEN = '/open/'

// "/open/Balance?tradeId=5" opens a screen by its name. Its page reads the query with `readSchemeQuery`.
function openByName(address: string, query: string) {
  const name = address.split(OPEN)[1]!
  return patterns.has(name) ? stateOf(name, query ? {schemeQuery: encodeURIComponent(query)} : undefined) : undefined
}

/**
 * Reads the query that a link such as "/open/Balance?tradeId=5" has passed to its page. An unreadable text counts as
 * missing.
 */
export function readSchemeQuery(schemeQuery: unknown = ''): Record<string, string | undefined> {
  try {
    return readQuery(decodeURIComponent(String(schemeQuery)))
  } catch {
    return {}
  }
}

/**
 * The screen of a path such as "/items/3/12?dId=7". A path that belongs to no screen is a page that the operator laid
 * out.
 */
export function resolvePath(path: string): ScreenState {
  // The query is all that follows the first "?", because one of its values may be an address with a query of its own.
  const [address = ''] = path.split('?')
  const find = address.includes(OPEN) ? openByName : match
  return find(address, path.slice(address.length + 1)) ?? stateOf('Activity', {path})
}

/** For links from outside of the app, in which "/" means Home. */
export function getStateFromPath(path: string): ScreenState {
  const {pathname, search} = parseUrl(path.startsWith('/') ? path : `/${path}`)
  return resolvePath((pathname === '/' ? '/index' : pathname) + search)
}

/**
 * After a payment or a login, Alipay, WeChat and QQ lead back to the app by these links. They name no page. If the app
 * runs already, they only bring it to the front.
 */
export function isReturnFromOtherApp(link: string) {
  const isFromAlipay = /^(?!https?:)\w+:\/\/(safepay\/[^]*)?$/.test(link)
  // WeChat's are such as "https://mall.example.com/wx0000000000000000/pay" or "wx0000000000000000://pay", and QQ's have
  // "/qq_conn/".
  const parts = link.split(/[?#]/)[0]!.split(/[:/]+/)
  return isFromAlipay || parts.includes(WECHAT_APP_ID) || parts.includes('qq_conn')
}

type Params = Record<string, unknown>

/** Another site's address may carry a login in its query. */
const withoutLogin = (address: string) =>
  /^\s*([a-z][\w+.-]*:|\/\/)/i.test(address) ? address.replace(/[?#][^]*/, '') : address

/** The parameters of a screen that may be stored and reported: texts, numbers and flags that tell nothing personal. */
export function publicParamsOf(name: string, params: Params = {}): Params {
  const [ids, roles] = [pathParamsOf(name), paramRolesOf(name)]
  const open = pickBy(
    {...readSchemeQuery(params.schemeQuery), ...params},
    (value, key) =>
      ['string', 'number', 'boolean'].includes(typeof value) &&
      (ids.includes(key) || (!!roles[key] && roles[key] !== 'private id')),
  )
  return mapValues(open, (value, key) => (roles[key] === 'address' ? withoutLogin(String(value)) : value))
}

export function getPathOf(name: string, params?: Params) {
  const query = new URLSearchParams(
    Object.entries(publicParamsOf(name, params)).map(([key, value]) => [key, String(value)]),
  )
  const path = (patterns.get(name) ?? []).map((segment) => {
    if (!isParameter(segment)) return segment
    const key = segment.slice(1)
    const value = query.get(key) ?? ''
    query.delete(key)
    return encodeURIComponent(value)
  })
  if (path.includes('')) return OPEN + name // With a gap, the path would be another screen's.
  return ['/' + path.join('/'), String(query)].filter(Boolean).join('?')
}

interface Opened {
  name: string
  params?: Params
  state?: ScreenState
}

export function getPathFromState({routes, index = routes.length - 1}: ScreenState): string {
  const {name, params, state} = routes[index] as Opened
  if (state) return getPathFromState(state)
  if (!Object.hasOwn(navigators, name)) return getPathOf(name, params)
  // A navigator that was just opened has no state yet. Its parameters name the screen, or else it shows its first one.
  const [first] = Object.keys(navigators[name as keyof typeof navigators])
  return getPathOf(String(params?.screen ?? first), params?.params as Opened['params'])
}
