import {CommonActions, findFocusedRoute, StackActions} from '@react-navigation/native'
import type {NavigationContainerRef, NavigationState, ParamListBase, PartialState} from '@react-navigation/native'
import {isEqualWith} from 'es-toolkit/predicate/isEqualWith'
import {delay} from 'es-toolkit/promise/delay'
import type {RouteName} from '@/constants/routes'
import type {CurrentRoute, FollowLink, Go, Intercept, Operation, RouteParams} from './types'

export * from './screen'

type Navigator = NavigationContainerRef<ParamListBase>

let navigator: Navigator | null = null
let intercept: Intercept = () => false
let followLink: FollowLink = () => {}
let lastPress = 0

const ready = () => (navigator?.isReady() ? navigator : undefined)

type Routes = NavigationState['routes']

/** All open pages, the lowest first. The tabs together count as one page, and so do the login pages. */
const getRoutes = (): Routes => ready()?.getRootState()?.routes ?? []

const TABS = ['Main', 'AliasMain']

const actions = {
  // With `pop`, a page that is already open comes back with the new parameters, instead of standing in the stack twice.
  navigate: (name: string, params?: object) => CommonActions.navigate(name, params, {pop: true}),
  push: StackActions.push,
  // The tabs stay open below the new page. Otherwise Android's back key would leave the app there.
  replace: (name: string, params?: object) =>
    (TABS.includes(getRoutes().at(-1)!.name) ? StackActions.push : StackActions.replace)(name, params),
}

/**
 * The page that was opened last, with the calls that have led to it. There are several if a page has opened another one
 * before it was in sight itself, such as the login page. They are forgotten as soon as the last page is in sight.
 */
let opening: {key: string; calls: unknown[][]} | undefined

/** Each press makes new functions, even if it does the same as the last one. */
const areFunctions = (one: unknown, other: unknown) =>
  (typeof one === 'function' && typeof other === 'function') || undefined

/** Until the opened page is in sight, the same call does nothing. */
const once = (verb: string, open: (target: string, params?: object) => void) => (target: string, params?: object) => {
  const call = [verb, target, params]
  const before = getRoutes()
  const earlier = opening?.key === before.at(-1)?.key ? opening?.calls : undefined
  // The second tap of a double tap still reaches the page that is about to be covered.
  if (earlier?.some((one) => isEqualWith(one, call, areFunctions))) return
  if (target !== 'Auth') lastPress++ // A press goes on after a login, but not after another page was opened.
  if (!ready()) return
  open(target, params)
  const key = getRoutes().at(-1)?.key
  if (key && !before.some((route) => route.key === key)) opening = {key, calls: [...(earlier ?? []), call]}
}

const go = (operation: Operation) =>
  once(operation, (name, params) => {
    if (!intercept(name, params, operation)) ready()?.dispatch(actions[operation](name, params))
  }) as Go

/** If nothing lies below, as after a page has replaced the guide of the first start, the way back leads to Home. */
function goBack() {
  const root = ready()?.getRootState()
  if (ready()?.canGoBack()) ready()?.goBack()
  else if (root?.routeNames.includes('Main') && root.routes[0]?.name !== 'Main') NavigationService.replace('Main')
}

function replaceFrom(name: string, params?: object) {
  const state = navigator!.getRootState()!
  const lowest = state.routes.findIndex((route) => route.name === name)
  if (lowest < 0) return NavigationService.replace<RouteName>(name as RouteName, params)
  const below = state.routes.slice(0, lowest)
  navigator!.dispatch(CommonActions.reset({...state, index: below.length, routes: [...below, {name, params}]}))
}

const findOpen = <Name extends keyof RouteParams & RouteName>(name: Name) =>
  getRoutes().findLast((route) => route.name === name) as {key: string; params?: Partial<RouteParams[Name]>} | undefined

/**
 * Goes back to the nearest page of that name, and hands it what was chosen here. The page keeps its other parameters,
 * and all that was typed there.
 */
function handBack<Name extends keyof RouteParams & RouteName>(name: Name, choice: Partial<RouteParams[Name]>) {
  NavigationService.navigate<RouteName>(name, {...findOpen(name)?.params, ...choice})
}

/** Hands something to the page below this one, if it has that name. Unlike `handBack`, this page stays open. */
function handDown<Name extends keyof RouteParams & RouteName>(name: Name, choice: Partial<RouteParams[Name]>) {
  const below = getRoutes().at(-2)
  if (below?.name === name) ready()?.dispatch({...CommonActions.setParams(choice), source: below.key})
}

/** Closes the nearest page of each name below the page in front, so that the way back skips what is done. */
function closeBelow(...names: RouteName[]) {
  const below = getRoutes().slice(0, -1)
  for (const name of names) NavigationService.close(below.findLast((route) => route.name === name)?.key)
}

const NAVIGATORS = [...TABS, 'Auth']

function innermostOf(routes: Routes): CurrentRoute | undefined {
  const route = findFocusedRoute({routes}) as CurrentRoute | undefined
  // A navigator that was just opened has no screens yet, but its parameters name the one that it will show.
  if (route && NAVIGATORS.includes(route.name) && typeof route.params?.screen === 'string') {
    return {key: route.key, name: route.params.screen, params: route.params.params as CurrentRoute['params']}
  }
  return route
}

const getCurrentNav = () => innermostOf(getRoutes())

const keysIn = (routes: Routes | PartialState<NavigationState>['routes'] = []): string[] =>
  routes.flatMap(({key = '', state}) => [key, ...keysIn(state?.routes)])

/** Opens, closes and names screens from anywhere. Nothing happens before the navigator exists. */
export const NavigationService = {
  setTopLevelNavigator(next: Navigator | null) {
    navigator = next
  },
  /** Every `navigate`, `push` and `replace` passes through this function. */
  setNavIntercept(next: Intercept) {
    intercept = next
  },
  /** The navigator calls this when a page has come into sight. Without a key, it is the page in front. */
  noteInSight(key = getRoutes().at(-1)?.key) {
    if (opening?.key === key) opening = undefined
  },
  /** Says what `openLink` does. */
  setLinkRouter(next: FollowLink) {
    followLink = next
  },
  /** Opens a page by its name. If it is already open, it comes back with the new parameters. */
  navigate: go('navigate'),
  /** Opens the screen again, even above itself. */
  push: go('push'),
  /** Replaces the current screen, so that no way leads back to it. Above the tabs it opens like `push`. */
  replace: go('replace'),
  /** Opens the page to which an address such as "/items/3/12" leads, even above one with the same name. */
  openLink: once('openLink', (path, params) => followLink(path, params)),
  /**
   * Opens a new page in place of the lowest open one of that name, and of all pages above it. If none is open, it
   * replaces the page in front.
   */
  replaceFrom: once('replaceFrom', replaceFrom) as Go,
  findOpen,
  handBack,
  handDown,
  goBack,
  close(key: string | undefined) {
    const target = ready()?.getRootState()?.key
    if (getRoutes().some((route) => route.key === key)) ready()?.dispatch({...StackActions.pop(), source: key, target})
  },
  closeBelow,
  popToTop() {
    if (ready()?.canGoBack()) ready()?.dispatch(StackActions.popToTop())
  },
  /** Replaces all open screens. The last of the new ones is shown, unless `index` names another. */
  reset(state: PartialState<NavigationState>) {
    ready()?.dispatch(CommonActions.reset({index: state.routes.length - 1, ...state}))
  },
  /**
   * Some screens exist only with a login, or only without one. This waits for a screen that has just become available.
   */
  async untilThereIs(name: RouteName) {
    const isThere = () => ready()?.getRootState()?.routeNames.includes(name)
    for (let tries = 0; tries < 60 && !isThere(); tries++) await delay(16)
  },
  /** The innermost screen, which is a single tab and not the tabs together. */
  getCurrentNav,
  /** The current screen without the login pages. It is shown as soon as they close. */
  getPage: () => innermostOf(getRoutes().filter(({name}) => name !== 'Auth')),
  /** The screen that is shown as soon as the one in front closes. */
  getBelow: () => innermostOf(getRoutes().slice(0, -1)),
  getOpenKeys: () => keysIn(getRoutes()),
  isLoginShown: () => getRoutes().at(-1)?.name === 'Auth',
  /** Whether the key belongs to a login page that is open. */
  isLoginPage: (key = '') => keysIn(getRoutes().filter(({name}) => name === 'Auth')).includes(key),
  getParams: () => getCurrentNav()?.params,
}

/**
 * Remembers the page in front, for a function that can't call `useStillShown`. The function that it returns tells
 * whether that page still is in front, after waiting for the given milliseconds:
 *
 *     const isStillShown = createStillShown()
 *     await enterPointsMall()
 *     if (await isStillShown()) NavigationService.navigate('OrderDetail', {orderId})
 */
export function createStillShown() {
  const page = getCurrentNav()?.key
  return async (afterMs = 0) => {
    if (afterMs) await delay(afterMs)
    return getCurrentNav()?.key === page
  }
}

/**
 * Like `createStillShown`, for buttons and links that occur more than once on a page, and that open a page or a sheet
 * once an answer has come. If several were pressed, only the last one opens something. Nothing opens if the person has
 * opened another page since, even if they have come back.
 *
 *     const [open] = useSendOnce(async () => {
 *       const isStillShown = createStillWanted()
 *       const {orderId} = await getOrderId(demandId)
 *       if (await isStillShown()) NavigationService.navigate('OrderDetail', {orderId})
 *     })
 */
export function createStillWanted() {
  const press = ++lastPress
  const isPageShown = createStillShown()
  return async (afterMs?: number) => (await isPageShown(afterMs)) && press === lastPress
}

/** For tabs within a page: what was pressed on the last tab opens nothing any more. See `createStillWanted`. */
export const forgetPresses = () => void lastPress++

export const openHome = () => NavigationService.navigate('Main', {screen: 'Home'})
