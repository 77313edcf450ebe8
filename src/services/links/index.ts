import type {NavigationState, PartialState} from '@react-navigation/native'
import {aliasRoutes, authRoutes, businessRoutes, mainRoutes} from '@/constants/routes'
import {formatUrl} from '@/utils/url'

export type ScreenState = PartialState<NavigationState>

const navigators = {Main: mainRoutes, AliasMain: aliasRoutes, Auth: authRoutes}

const split = (path: string) => path.split('/').filter(Boolean)
const isParameter = (segment: string) => segment.startsWith(':')

const patterns = Object.entries({...mainRoutes, ...authRoutes, ...aliasRoutes, ...businessRoutes})
  .map(([name, path]) => ({name, segments: split(path)}))
  // Of two that fit, the one wins that first has a fixed word where the other takes any.
  .sort((a, b) => {
    const at = a.segments.findIndex((segment, index) => isParameter(segment) !== isParameter(b.segments[index] ?? ''))
    return at < 0 ? 0 : isParameter(a.segments[at]!) ? 1 : -1
  })

const patternOf = new Map(patterns.map(({name, segments}) => [name, segments]))

/** A screen as the root knows it: tabs and login pages stand within navigators of their own. */
export function nest(name: string, params?: object): ScreenState {
  const route = {name, ...(params && {params})}
  const [navigator] = Object.entries(navigators).find(([, routes]) => Object.hasOwn(routes, name)) ?? []
  return {routes: [navigator ? {name: navigator, state: {routes: [route]}} : route]}
}

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text // "75%"
  }
}

function match(path: string): ScreenState | undefined {
  const [address = '', query = ''] = path.split('?')
  const asked = split(address)
  const found = patterns.find(
    ({segments}) =>
      segments.length === asked.length &&
      segments.every((segment, index) => isParameter(segment) || segment === asked[index]),
  )
  if (!found) return undefined
  const params = Object.fromEntries(new URLSearchParams(query))
  found.segments.forEach((segment, index) => {
    if (isParameter(segment)) params[segment.slice(1)] = decode(asked[index]!)
  })
  return nest(found.name, Object.keys(params).length ? params : undefined)
}

const OPEN = '/open/'

// "/open/Balance?tradeId=5" names a screen outright. Its page takes the query apart itself.
function openByName(link: string) {
  const [name = '', query] = link.split(OPEN)[1]!.split('?')
  return patternOf.has(name) ? nest(name, query ? {schemeQuery: encodeURIComponent(query)} : undefined) : undefined
}

/** The screen that a path such as "/items/3/12?dId=7" leads to. What no screen claims is a page that the operator laid out. */
export const resolvePath = (path: string): ScreenState =>
  (path.includes(OPEN) ? openByName(path) : match(path)) ?? nest('Activity', {path})

/** For links from outside the app. */
export function getStateFromPath(path: string): ScreenState {
  const {pathname, search} = formatUrl(path.startsWith('/') ? path : `/${path}`)
  return resolvePath((pathname === '/' ? '/index' : pathname) + search)
}

/** The address that leads to a screen. Of its parameters it carries the texts, numbers and flags. */
export function getPathOf(name: string, params: Record<string, unknown> = {}) {
  const rest = Object.entries(params).filter(([, value]) => ['string', 'number', 'boolean'].includes(typeof value))
  const query = new URLSearchParams(rest.map(([key, value]) => [key, String(value)]))
  const path = (patternOf.get(name) ?? []).map((segment) => {
    if (!isParameter(segment)) return segment
    const key = segment.slice(1)
    const value = query.get(key) ?? ''
    query.delete(key)
    return encodeURIComponent(value)
  })
  return ['/' + path.join('/'), String(query)].filter(Boolean).join('?')
}

interface Opened {
  name: string
  params?: Record<string, unknown>
  state?: ScreenState
}

/** The address of what is shown now. */
export function getPathFromState({routes, index = routes.length - 1}: ScreenState): string {
  const {name, params, state} = routes[index] as Opened
  if (state) return getPathFromState(state)
  if (!Object.hasOwn(navigators, name)) return getPathOf(name, params)
  // A navigator that was opened a moment ago: its parameters name the screen, else it is the first one.
  const [first] = Object.keys(navigators[name as keyof typeof navigators])
  return getPathOf(String(params?.screen ?? first), params?.params as Opened['params'])
}
