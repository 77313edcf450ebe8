import type {RouteName} from '@/constants/routes'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {parseUrl} from '@/utils/url'
import {navigatorOf, resolvePath} from '.'

const {navigate, push, setNavIntercept, setLinkRouter} = NavigationService

function find(path: string) {
  const [{name, params, state}] = resolvePath(path).routes as [{name: RouteName; params?: any; state?: any}]
  return {name, params: state ? {screen: state.routes[0].name, params: state.routes[0].params} : params}
}

/**
 * A page that the operator laid out opens on the design site of the page in front. Its address names that site, unless
 * it is the mall's own.
 */
function siteInFront() {
  const {designScope: sc, designHost: dh} = getCommonData()
  return sc === 'scope' ? {} : {sc, dh}
}

/** Like the tabs, each of the staff's malls is open only once: a link to an open one closes the pages above it. */
const MALLS: readonly RouteName[] = ['InternalPurchase', 'CustomerMarket']

/** Opens tabs and login pages in their navigators, and addresses as the screens to which they lead. */
export function installPathRouter(host: string) {
  setNavIntercept((name, params, operation) => {
    const navigator = navigatorOf(name)
    // With `pop`, `navigate` returns to a login page that is already open.
    if (navigator === 'Auth') NavigationService[operation]('Auth', {screen: name, params, pop: true})
    else if (navigator) navigate(navigator, {screen: name, params})
    return !!navigator
  })
  setLinkRouter((link, params) => {
    const path = link?.trim() // Links that people have typed can end with a blank.
    if (!path) return
    const {hostname, url} = parseUrl(path)
    const found = hostname && hostname !== host ? undefined : find(url)
    // `Activity` shows the pages that the operator laid out, and those of other sites. An address of `Activity` itself,
    // such as "/activity?path=/sale&sc=o2o&dh=mall.example", already names the design site.
    const isLaidOut = found?.name === 'Activity' && found.params?.path === url
    if (!found || isLaidOut) push('Activity', {...(isLaidOut && siteInFront()), ...params, path})
    else if (MALLS.includes(found.name)) navigate(found.name, found.params)
    else push(found.name, found.params)
  })
}
