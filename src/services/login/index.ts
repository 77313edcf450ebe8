import {agreementVersion} from '@/api/member/card'
import {beginSession, getMessage} from '@/api/request'
import type {RequestOptions, ResponseInfo} from '@/api/types'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {aliasRoutes, authRoutes, mainRoutes} from '@/constants/routes'
import type {RouteName} from '@/constants/routes'
import {PERSONAL_PARAMS} from '@/constants/settings'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {forgetPerson, getCommonData, refresh, untilStarted} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'
import {resetCardOffers} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {forgetStaffStatus} from '@/services/staff-status'
import {readJson} from '@/utils/json'

/** Where the login page leads back to: a `Return` as JSON. */
const RETURN = 'authorized_from'

interface Return {
  routeName?: RouteName
  params?: object
  /** Whose login has expired there: the page may show what is theirs. */
  userId?: number
}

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
const WITHOUT_REPLACE_ROUTES = [
  'ItemDetail',
  'ItemDetailWithoutId',
  'Search',
  'Home',
  'Category',
  'Activity',
  'ShopHome',
  'Market',
  // What a guest has written or chosen there is still to be sent.
  'ArticleComment',
  'CreateAddress',
  'CreateCertification',
  'InvoiceCreate',
  'PostArticle',
  'UGCCommentDetail',
  'DistributionApply',
  'DistributionWithdrawSetting',
  'MerchantApply',
  'MemberChooseRegisterStore',
  'MemberChooseRegisterShop',
  'NeedRegister',
  'ReleaseCustomerOrder',
  'RequirementCreate',
  'ConsultationInfo',
  'PatientEdit',
  'OrderAudit',
  'OrderCallExpress',
  'OmsCallRider',
  'OmsRefund',
  'OmsSelfDistribution',
  'OmsSelfToExpress',
]

const withoutPersonal = (key: string, value: unknown) => (PERSONAL_PARAMS.includes(key) ? undefined : value)

export const rememberReturn = (routeName: string, params?: object, userId?: number) =>
  storage.set(RETURN, JSON.stringify({routeName, params, userId}, withoutPersonal))

/** Leads to the login page, and from there back to the page that is shown now. */
export async function loginIntercept({focusLogin}: Pick<RequestOptions, 'focusLogin'> = {}) {
  const route = NavigationService.getCurrentNav()
  if (!route || route.name === 'Login') return
  // Until the start has found out who is signed in, everybody looks like a guest.
  if (getCommonData().isStarting) {
    await untilStarted()
    if (getCommonData().user.id || NavigationService.getCurrentNav()?.name !== route.name) return
  }
  // The other login pages are steps on the way: the page that asked for the login is still the one to return to.
  if (!Object.hasOwn(authRoutes, route.name)) {
    await rememberReturn(route.name, route.params, getCommonData().user.id)
  }
  if (!focusLogin && WITHOUT_LOGIN_ROUTES.includes(route.name)) return

  await refresh('routeController', {showAuth: true}) // the login page exists only for those who have no login
  await NavigationService.untilThereIs('Auth')
  const shown = NavigationService.getCurrentNav()?.name ?? ''
  if (shown === 'Login') return // another request got here first
  const stays = WITHOUT_REPLACE_ROUTES.includes(shown) || showFirstTab(shown)
  const open = stays ? NavigationService.navigate : NavigationService.replace
  open('Auth', {screen: 'Login'})
  await refresh('user', {}) // not earlier: other requests that fail meanwhile remember the same return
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

/**
 * Opens the page that asked for the login; Home, if somebody else has signed in than before. Without one, the page
 * below the login pages shows when those go.
 */
export async function jumpOutLogin() {
  const target = await storage.get(RETURN).catch(() => null)
  void storage.set(RETURN, '')
  if (!target) return
  const {routeName, params, userId} = readJson<Return>(target, {})
  if (userId && userId !== getCommonData().user.id) NavigationService.navigate('Home')
  else NavigationService.navigate(routeName ?? 'Home', params ?? undefined) // the address of a page with null can't be told
}

/**
 * Reads anew who is signed in, and what belongs to them. Every way of signing in begins with it. It rejects if the user
 * can't be read.
 */
export async function reloadUser() {
  beginSession() // not only when the user has come: that takes its time, and may be the same one as before
  await refresh('user', {}) // a request that fails leaves the slot as it is, and this is the last user's
  await Promise.all([forgetStaffStatus(), refresh(['user', 'memberInfo', 'distributorInfo'])])
  // A slot never tells of a failure. Asked directly, the same question shows a message, or has an answer this time.
  if (!getCommonData().user.id) await refresh('user', (await getApiUserWebCurrentUser()) ?? {})
}

/** Leads back to the page that asked for the login, and takes the login pages away. */
export async function leaveLogin() {
  await jumpOutLogin()
  await refresh('routeController', (now) => ({...now, showAuth: false}))
}

/**
 * The consent that goes with a new account was given on the login page. The phone's clock may differ from the backend's, so
 * an account counts as new for a day.
 */
const NEW_ACCOUNT_MS = 24 * 60 * 60 * 1000

/**
 * After the backend has accepted a login. It leads back, unless the agreements have changed since the user agreed to
 * them: then the login page asks first. It rejects if the user can't be read, or the consent of a new one not be
 * recorded.
 */
export async function finishLogin() {
  await reloadUser()
  const {hasAgreeAgreement, createdAt = 0} = getCommonData().user
  if (!hasAgreeAgreement && createdAt >= Date.now() - NEW_ACCOUNT_MS) await recordConsent()
  void resetCardOffers().catch(console.error)
  if (getCommonData().user.hasAgreeAgreement) await leaveLogin()
}

/** The user agrees to the agreements as they stand now. */
export async function recordConsent() {
  const {privacyId = ''} = await getEnvAsync()
  await agreementVersion({version: privacyId})
  await refresh(['user'])
}

/** After the backend has ended the login or the account: the next person finds nothing of this one. */
export async function forgetUser() {
  await forgetPerson()
  await refresh('routeController', (now) => ({...now, showAuth: true}))
}
