import {getPathFromState as build, getStateFromPath as match} from '@react-navigation/native'
import type {NavigationState, PartialState} from '@react-navigation/native'
import {mapValues} from 'es-toolkit/object/mapValues'
import {pickBy} from 'es-toolkit/object/pickBy'
import {aliasRoutes, authRoutes, businessRoutes, mainRoutes} from '@/constants/routes'
import {formatUrl} from '@/utils/url'

export type ScreenState = PartialState<NavigationState>

type LinkConfig = Parameters<typeof match>[1]

interface Screens {
  [name: string]: {path?: string; screens?: Screens}
}

const convertToLinkConfig = (routes: Record<string, string>): Screens => mapValues(routes, (path) => ({path}))

export const mainLinkConfig = convertToLinkConfig(mainRoutes)
export const authLinkConfig = convertToLinkConfig(authRoutes)
export const aliasMainLinkConfig = convertToLinkConfig(aliasRoutes)

/** Which address leads to which screen. */
export const linkConfig: {screens: Screens} = {
  screens: {
    Main: {screens: mainLinkConfig},
    Auth: {screens: authLinkConfig},
    AliasMain: {screens: aliasMainLinkConfig},
    ...convertToLinkConfig(businessRoutes),
  },
}

/** Names known screens only, down to one that an address can lead to. */
export function stateIsAvailable({routes}: ScreenState, screens: Screens): boolean {
  return routes.some(({name, state}) => {
    const screen = Object.hasOwn(screens, name) ? screens[name] : undefined
    if (!state?.routes.length) return !!screen?.path
    return !!screen?.screens && stateIsAvailable(state, screen.screens)
  })
}

const navigators = Object.entries({Main: mainRoutes, AliasMain: aliasRoutes, Auth: authRoutes})

/** A screen as the root knows it: tabs and login pages stand within navigators of their own. */
export function nest(name: string, params?: object): ScreenState {
  const route = {name, ...(params && {params})}
  const [navigator] = navigators.find(([, routes]) => Object.hasOwn(routes, name)) ?? []
  return {routes: [navigator ? {name: navigator, state: {routes: [route]}} : route]}
}

const OPEN = '/open/'

// "/open/Balance?tradeId=5" names a screen outright. Its page takes the query apart itself.
function openByName(link: string): ScreenState {
  const [name = '', query] = link.split(OPEN)[1]!.split('?')
  const params = query ? {schemeQuery: encodeURIComponent(query)} : undefined
  const state = nest(name, params)
  return stateIsAvailable(state, linkConfig.screens) ? state : openDesignPage(link)
}

const openDesignPage = (path: string): ScreenState => ({routes: [{name: 'Activity', params: {path}}]})

/** The screen that a path such as "/items/3/12?dId=7" leads to. What no screen claims is a page that the operator laid out. */
export function resolvePath(path: string): ScreenState {
  if (path.includes(OPEN)) return openByName(path)
  const state = match(path.replace(/^\//, ''), linkConfig as LinkConfig)
  return state && stateIsAvailable(state, linkConfig.screens) ? state : openDesignPage(path)
}

/** For links from outside the app. */
export function getStateFromPath(path: string): ScreenState {
  const {pathname, search} = formatUrl(path.startsWith('/') ? path : `/${path}`)
  return resolvePath((pathname === '/' ? '/index' : pathname) + search)
}

const canTravel = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value)

// The library would write a record as "[object Object]", and a page could not read it back. And where a link led to a
// screen, it would show that link, even after the parameters have changed.
const withoutRecords = ({routes, ...state}: ScreenState): ScreenState =>
  ({
    ...state,
    routes: routes.map(({params, path: _, state: inner, ...route}) => ({
      ...route,
      ...(params && {params: pickBy(params as Record<string, unknown>, canTravel)}),
      ...(inner && {state: withoutRecords(inner)}),
    })),
  }) as ScreenState

/** The address of what is shown now: of its parameters the texts, numbers and flags. */
export const getPathFromState = (state: ScreenState) => build(withoutRecords(state), linkConfig as LinkConfig)

/** The address that leads to a screen. */
export const getPathOf = (name: string, params?: object) => getPathFromState(nest(name, params))
