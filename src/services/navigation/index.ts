import {CommonActions, findFocusedRoute, StackActions} from '@react-navigation/native'
import type {NavigationContainerRef, NavigationState, ParamListBase, PartialState} from '@react-navigation/native'
import {delay} from 'es-toolkit/promise/delay'
import type {RouteName} from '@/constants/routes'
import type {CurrentRoute, Go, Intercept, Operation, RouteParams} from './types'

export * from './screen'

type Navigator = NavigationContainerRef<ParamListBase>

let navigator: Navigator | null = null
let intercept: Intercept = () => false
let lastPress = 0

const ready = () => (navigator?.isReady() ? navigator : undefined)

type Routes = NavigationState['routes']

/** All that is open, the lowest first. The tabs are one of them, and so are the login pages. */
const getRoutes = (): Routes => ready()?.getRootState()?.routes ?? []

const actions = {
  // A page that is open already comes back with the new parameters, instead of standing in the stack twice.
  navigate: (name: string, params?: object) => CommonActions.navigate(name, params, {pop: true}),
  push: StackActions.push,
  replace: StackActions.replace,
}

const go = (operation: Operation) =>
  ((target: string | {path: string}, params?: object) => {
    if (target !== 'Auth') lastPress++ // what was pressed goes on after a login, but not after another page
    if (!ready() || intercept(target, params, operation)) return
    if (typeof target === 'string') ready()?.dispatch(actions[operation](target, params))
  }) as Go

/** Where nothing lies below, as after a page has taken the place of the tabs, back is home. */
function back() {
  const root = ready()?.getRootState()
  if (ready()?.canGoBack()) ready()?.goBack()
  else if (root?.routeNames.includes('Main') && root.routes[0]?.name !== 'Main') NavigationService.replace('Main')
}

/** The nearest open page of that name, and what it was opened with. */
const findOpen = <Name extends keyof RouteParams & RouteName>(name: Name) =>
  getRoutes().findLast((route) => route.name === name) as {params?: Partial<RouteParams[Name]>} | undefined

/**
 * Leads back to the page that has something chosen here: the nearest one of that name. It keeps its own parameters, and all
 * that was typed there.
 */
function handBack<Name extends keyof RouteParams & RouteName>(name: Name, choice: Partial<RouteParams[Name]>) {
  NavigationService.navigate<RouteName>(name, {...findOpen(name)?.params, ...choice})
}

const NAVIGATORS = ['Main', 'AliasMain', 'Auth']

function innermostOf(routes: Routes): CurrentRoute | undefined {
  const route = findFocusedRoute({routes}) as CurrentRoute | undefined
  // A navigator that was opened a moment ago has no screens yet, but its parameters name the one that it will show.
  if (route && NAVIGATORS.includes(route.name) && typeof route.params?.screen === 'string') {
    return {key: route.key, name: route.params.screen, params: route.params.params as CurrentRoute['params']}
  }
  return route
}

const getCurrentNav = () => innermostOf(getRoutes())

const keysIn = (routes: Routes | PartialState<NavigationState>['routes'] = []): string[] =>
  routes.flatMap(({key = '', state}) => [key, ...keysIn(state?.routes)])

/** Opens, closes and names screens from anywhere. Before the navigator is there, nothing happens. */
export const NavigationService = {
  setTopLevelNavigator(next: Navigator | null) {
    navigator = next
  },
  /** Every `navigate`, `push` and `replace` passes through it. */
  setNavIntercept(next: Intercept) {
    intercept = next
  },
  navigate: go('navigate'),
  /** Opens the screen anew, even over itself. */
  push: go('push'),
  /** Leaves no way back to the screen that is shown now. */
  replace: go('replace'),
  findOpen,
  handBack,
  goBack: back,
  back,
  pop: back,
  /** Closes the page with that key, whatever lies above it. */
  close(key: string | undefined) {
    const target = ready()?.getRootState()?.key
    if (getRoutes().some((route) => route.key === key)) ready()?.dispatch({...StackActions.pop(), source: key, target})
  },
  popToTop() {
    if (ready()?.canGoBack()) ready()?.dispatch(StackActions.popToTop())
  },
  /** Puts other screens in place of all that are open. The last one shows, unless `index` names another. */
  reset(state: PartialState<NavigationState>) {
    ready()?.dispatch(CommonActions.reset({index: state.routes.length - 1, ...state}))
  },
  /** Screens come and go with the login: one that was just called for is there after the next drawing. */
  async untilThereIs(name: RouteName) {
    const isThere = () => ready()?.getRootState()?.routeNames.includes(name)
    for (let tries = 0; tries < 60 && !isThere(); tries++) await delay(16)
  },
  /** The innermost screen: a tab, not the tabs. */
  getCurrentNav,
  /** The same without the login pages: what shows as soon as they are closed. */
  getPage: () => innermostOf(getRoutes().filter(({name}) => name !== 'Auth')),
  /** What shows as soon as the page in front is closed. */
  getBelow: () => innermostOf(getRoutes().slice(0, -1)),
  /** The keys of all open pages, tabs included. */
  getOpenKeys: () => keysIn(getRoutes()),
  isLoginShown: () => getRoutes().at(-1)?.name === 'Auth',
  getParams: () => getCurrentNav()?.params,
}

/**
 * Remembers the page in front, for a function without `useStillShown`. What it returns waits so many milliseconds, and then
 * tells whether that page still is the one in front:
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
 * The same for what opens a page or a sheet once an answer has come, and stands there more than once, such as a row's button
 * or a link. Of several that were pressed only the last one opens. Whoever has opened another page since has moved on too,
 * even if they have come back.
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

export const openHome = () => NavigationService.navigate('Main', {screen: 'Home'})
