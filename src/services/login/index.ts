import {beginSession, getMessage} from '@/api/request'
import type {RequestOptions, ResponseInfo} from '@/api/types'
import {aliasRoutes, authRoutes, mainRoutes} from '@/constants/routes'
import type {RouteName} from '@/constants/routes'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {readStoredJson} from '@/utils/stored-json'

/** Where the login page leads back to. JSON: {routeName, params}. */
const RETURN = 'authorized_from'

/** These stay when a request needs a login: most of what they show doesn't. */
const WITHOUT_LOGIN_ROUTES = [
  'Search',
  'SearchPop',
  'WebPage',
  'ShopSearch',
  'ShopCategory',
  'ShopHome',
  'Auth',
  'ApplyCoupon',
  'BindAccount',
]

/** The login page opens over these, so that "back" returns to them. Of any other page it takes the place. */
const WITHOUT_REPLACE_ROUTES = ['ItemDetail', 'Search', 'Home', 'Category', 'Activity', 'ShopHome', 'Market']

export const rememberReturn = (routeName: string, params?: object) =>
  storage.set(RETURN, JSON.stringify({routeName, params}))

/** Leads to the login page, and from there back to the page that is shown now. */
export async function loginIntercept({focusLogin}: Pick<RequestOptions, 'focusLogin'> = {}) {
  const route = NavigationService.getCurrentNav()
  if (!route || route.name === 'Login') return
  // The other login pages are steps on the way: the page that asked for the login is still the one to return to.
  if (!Object.hasOwn(authRoutes, route.name)) await rememberReturn(route.name, route.params)
  if (!focusLogin && WITHOUT_LOGIN_ROUTES.includes(route.name)) return

  // The login has expired, and the login page exists only for those who have none.
  await Promise.all([refresh('user', {}), refresh('routeController', {showAuth: true})])
  await NavigationService.untilThereIs('Auth')
  const shown = NavigationService.getCurrentNav()?.name ?? ''
  if (shown === 'Login') return // another request got here first
  const stays = WITHOUT_REPLACE_ROUTES.includes(shown) || showFirstTab(shown)
  const open = stays ? NavigationService.navigate : NavigationService.replace
  open('Auth', {screen: 'Login'})
}

/** A tab can't be replaced without all others. Whoever goes back from the login page finds the first one, which needs no login. */
function showFirstTab(shown: string) {
  if (Object.hasOwn(mainRoutes, shown)) NavigationService.navigate('Home')
  else if (Object.hasOwn(aliasRoutes, shown)) NavigationService.navigate('AliasHome')
  else return false
  return true
}

/** For answers that say that nobody is signed in. */
export async function unauthorized(error: unknown, _: ResponseInfo, options: RequestOptions) {
  if (options.preventToLogin) return
  await loginIntercept(options)
  if (options.quiet === false) Toast.fail(getMessage(error, '未登录'))
}

const getReturn = () => readStoredJson<{routeName?: RouteName; params?: object} | null>(RETURN, null)

/** Opens the page that asked for the login. Without one, the page below the login pages shows when those go. */
export async function jumpOutLogin() {
  const target = await getReturn()
  void storage.set(RETURN, '')
  if (target) NavigationService.navigate(target.routeName ?? 'Home', target.params)
}

/** After the backend has accepted a login. */
export async function finishLogin() {
  beginSession() // not only when the user has come: that takes its time, and may be the same one as before
  await refresh(['user', 'memberInfo', 'distributorInfo'])
  await jumpOutLogin()
  await refresh('routeController', (now) => ({...now, showAuth: false}))
}
