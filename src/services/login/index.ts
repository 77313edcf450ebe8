import {delay} from 'es-toolkit/promise/delay'
import {create} from 'zustand'
import {forSamePerson, stopWaiting} from '@/api/changes'
import {agreementVersion} from '@/api/member/card'
import {beginSession, getMessage, sendWith, START_TIMEOUT} from '@/api/request'
import type {RequestOptions, ResponseInfo} from '@/api/types'
import {postApiUserWebLoginLogout as logOut} from '@/api/user/login'
import {mainRoutes, memberPages} from '@/constants/routes'
import type {PageName, RouteName} from '@/constants/routes'
import {Toast} from '@/kit/toast'
import {otherTabs} from '@/platform/other-tabs'
import {storage} from '@/platform/storage'
import {isAnythingUnderWay, markUnderWay} from '@/platform/under-way'
import {forgetPerson, getCommonData, refresh, untilStarted, useCommonData} from '@/services/common-data'
import {isSignedOutError, slots} from '@/services/common-data/slots'
import {getEnvAsync} from '@/services/environment'
import {leaveToPage, showFailure} from '@/services/failures'
import {t} from '@/services/intl'
import {resetCardOffers} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {publicParamsOf} from '@/services/links'
import {endModes, findMode} from '@/services/shopping-mode'
import {backendNow} from '@/utils/clock'
import {readJson} from '@/utils/json'
import {accountNameOf} from './account-name'

/**
 * The storage key of the page to which the login leads back, even after a reload of the browser. It holds a `Return` as
 * JSON, with public parameters only.
 */
const RETURN = 'authorized_from'

interface Return {
  routeName?: RouteName
  params?: Record<string, unknown> | undefined
  /** The key of the screen that asked for the login. If the screen is still open, it only has to be shown again. */
  key?: string
  /** The user whose login has expired there. The page may show their data. */
  userId?: number
}

/** These pages stay open when a request needs a login, because guests can use most of their content. */
const WITHOUT_LOGIN_ROUTES = ['Search', 'SearchPop', 'WebPage', 'ShopSearch', 'ShopCategory', 'ShopHome', 'ApplyCoupon']

interface Login {
  /** The page to which the login leads back, with all its parameters. */
  to?: Return | undefined
  /**
   * The user's login has expired. The common data keep the user until it is known who signs in next, so that the open
   * pages stay as they are.
   */
  hasExpired: boolean
  /**
   * The pages that were open when somebody went back from the login pages without a login, or signed out. From then on
   * only a press opens the login page, except for pages for members.
   */
  guestPages: readonly string[]
  /** The page on which a press has loaded again what had failed. If that needs a login, the login page opens. */
  pageLoadedAgain?: string | undefined
  /** Asks the backend whether the login has expired. Parts of a page that are refused together share it. */
  question?: Promise<boolean> | undefined
  /** Changes when the open pages must start again as for a guest, because they may show the last user's data. */
  pagesKey: number
}

const useLogin = create<Login>(() => ({hasExpired: false, guestPages: [], pagesKey: 0}))
const {getState: getLogin, setState: setLogin} = useLogin

export const usePagesKey = () => useLogin(({pagesKey}) => pagesKey)

function rememberReturn(to?: Return) {
  setLogin({to})
  const kept = to && {...to, params: to.params && publicParamsOf(to.routeName ?? '', to.params)}
  return storage.set(RETURN, kept ? JSON.stringify(kept) : '')
}

export const isSignedIn = () => !!getCommonData().user.id && !getLogin().hasExpired

/**
 * Whether somebody is signed in, for the login pages. For all other pages, a user whose login has expired still is the
 * user.
 */
export function useIsSignedIn() {
  const {hasExpired} = useLogin()
  return !!useCommonData().user.id && !hasExpired
}

const {getOpenKeys, getPage, isLoginPage, isLoginShown} = NavigationService

interface LoginOptions {
  /** The page that opens after the login, in place of the current one. */
  to?: RouteName | undefined
  /** One of the `WITHOUT_LOGIN_ROUTES` stays in front. */
  mayStay?: boolean
}

/**
 * Opens the login page above the current page. A guest who has opened a page for members can't go back there, so that
 * page is replaced, and starts after the login. Answers whether the login page is open.
 */
async function openLogin({to, mayStay}: LoginOptions = {}) {
  const page = getPage()
  if (!page || isLoginShown()) return isLoginShown()
  const {name, params, key} = page
  const userId = getCommonData().user.id
  const givesWay = !userId && memberPages.includes(name as PageName) && !Object.hasOwn(mainRoutes, name)
  const thisPage: Return = {routeName: name as RouteName, params, userId, ...(!givesWay && {key})}
  await rememberReturn(to ? {routeName: to} : thisPage)
  if (mayStay && WITHOUT_LOGIN_ROUTES.includes(name)) return false

  // Without `showAuth`, the login page exists only for people who aren't signed in.
  await refresh('routeController', {showAuth: true})
  await NavigationService.untilThereIs('Auth')
  // Another request may have opened the login page first, or the person has moved on.
  if (!isLoginShown() && getPage()?.key === key) {
    setLogin({hasExpired: !!userId})
    NavigationService[givesWay ? 'replace' : 'push']('Auth', {screen: 'Login'})
  }
  return isLoginShown()
}

const waiting: (() => void)[] = []
const endLogin = () => waiting.splice(0).forEach((goOn) => goOn())

/**
 * Waits until the login pages close. Answers whether the person is signed in and back on the same page. A user whose
 * login had expired must be the same one, too.
 */
async function untilBack() {
  const key = getPage()?.key
  const {id} = getCommonData().user
  stopWaiting()
  await new Promise<void>((resolve) => waiting.push(resolve))
  // The login pages disappear with the next drawing. Until then, callers would find that their page isn't in front.
  while (isSignedIn() && isLoginShown()) await delay(0)
  return isSignedIn() && getPage()?.key === key && (!id || getCommonData().user.id === id)
}

const askWhoIsSignedIn = () => slots.user.load({preventToLogin: true, timeout: START_TIMEOUT})

/** Asks the backend who is signed in. Undefined means nobody. Without an answer this rejects. */
export async function findSignedInUser() {
  try {
    const user = await askWhoIsSignedIn()
    return user.id ? user : undefined
  } catch (error) {
    if (isSignedOutError(error)) return undefined
    throw error
  }
}

/**
 * If the backend couldn't be asked at the start, a signed-in user looks like a guest. This asks again, and answers
 * whether it is known who is signed in, if anybody. If not, the person is told why, and doesn't have to sign in.
 */
export async function isUserKnown() {
  await untilStarted()
  if (getCommonData().user !== slots.user.initialData) return true
  try {
    const user = await askWhoIsSignedIn()
    await Promise.all([refresh('user', user), refresh(['memberInfo', 'distributorInfo'])])
    return true
  } catch (error) {
    return isSignedOutError(error)
  }
}

/**
 * Opens the login page, and leads back to the current page afterwards. Answers whether the person is signed in and
 * back, so that a press can go on with what it was for:
 *
 *     if (!user.id && !(await loginIntercept())) return
 *
 * With `to`, the login leads there instead, and the press is over.
 */
export async function loginIntercept(to?: RouteName) {
  const page = getPage()
  if (!(await markUnderWay(isUserKnown))) return false
  if (isSignedIn()) return true
  if (getPage()?.key !== page?.key) return false // The person has moved on.
  return (await openLogin({to})) && !to && untilBack()
}

/** For the buttons that load again what has failed. If that needs a login, the login page opens for guests too. */
export function loadAgain(load: () => unknown) {
  setLogin({pageLoadedAgain: getPage()?.key})
  void load()
}

/** Called before the login pages close. Going back without a login signs the user out. */
export function handleLoginClose() {
  endLogin()
  if (isSignedIn()) return
  beginSession() // A 401 that comes later is about the last user's login.
  const {hasExpired, pagesKey} = getLogin()
  setLogin({guestPages: getOpenKeys(), pageLoadedAgain: undefined, pagesKey: pagesKey + Number(hasExpired)})
  if (!hasExpired) return
  const {customerId} = getCommonData()
  void forgetUser().then(() => {
    // These pages belong to an order for a customer. After the next login, staff would order there for themselves.
    if (customerId) NavigationService.navigate('Home')
  })
}

/**
 * For a page for members that a guest sees. Opens the login page, or closes the page if the person has just come back
 * from there or has signed out.
 */
export async function requireLogin(): Promise<unknown> {
  const page = getPage()
  if (!page || !(await isUserKnown())) return
  if (getCommonData().user.id || isLoginShown() || getPage()?.key !== page.key) return
  const {guestPages} = getLogin()
  if (!guestPages.includes(page.key)) return openLogin()
  // A tab leads back to Home, stays open, and opens the login page when it shows again.
  setLogin({guestPages: guestPages.filter((key) => key !== page.key)})
  NavigationService.goBack()
}

/** The backend may refuse a part of a page although the login is valid. Another login wouldn't change that. */
function hasLoginExpired() {
  const ask = () => askWhoIsSignedIn().then((user) => !user.id, isSignedOutError)
  const question = getLogin().question ?? ask().finally(() => setLogin({question: undefined}))
  setLogin({question})
  return question
}

/**
 * Handles answers that say that nobody is signed in. Answers true if the request is worth another try, because a press
 * has caused it and the person has signed in since. What pages load by themselves fails: `useAnswer` and `usePagination`
 * ask again when the page shows again.
 */
export async function handleUnauthorized(error: Error, _: ResponseInfo, options: RequestOptions) {
  const {failsOnPage, focusLogin, preventToLogin, quiet, sentFrom} = options
  if (preventToLogin) return false
  if (isLoginPage(sentFrom)) {
    // The login pages stay open until they have an answer, so their own requests can't wait for them to close.
    if (!quiet) (failsOnPage ? leaveToPage : showFailure)(error)
    return false
  }
  const isPressed = focusLogin || isAnythingUnderWay()
  const {user} = getCommonData()
  if (!isPressed && user.id && !(await hasLoginExpired())) return false
  if (getCommonData().user !== user) return false // Somebody has signed in or out while the backend was asked.
  if (!sentFrom || sentFrom !== getPage()?.key) {
    // The person has moved on, and may think that their change was saved.
    if (isPressed && !quiet && !failsOnPage) showFailure(error)
    return false
  }
  const {guestPages, pageLoadedAgain} = getLogin()
  const staysGuest = !user.id && guestPages.length > 0 && sentFrom !== pageLoadedAgain
  // In the staff's mall, and in an order for a customer, guests find nothing. So there the login page opens above any page,
  // but not for a quiet request, such as that for suggestions: nobody wants to sign in between two letters.
  const {isInternal, customerId} = findMode()
  const mayStay = !focusLogin && (quiet || !(isInternal || customerId))
  if (isPressed || !staysGuest) await openLogin({mayStay})
  if (quiet === false) Toast.fail(getMessage(error, t('user.login.needed')))
  return isLoginShown() && (await untilBack()) && isPressed
}

/**
 * Shows the page that asked for the login, which lies below the login pages. If it is gone, as after a reload of the
 * browser, it opens again. If the person has left the login pages meanwhile, they stay where they are, and learn that
 * the login has worked after all.
 */
async function showAskingPage() {
  const stored = await storage.get(RETURN)
  const to = getLogin().to ?? (stored && readJson<Return>(stored, {})) // Another tab may have emptied the storage.
  void rememberReturn()
  const {user} = getCommonData()
  if (!isLoginShown()) {
    Toast.info(t('user.gateway.done.title', {account: accountNameOf(user)}))
    return
  }
  if (!to) return
  NavigationService.noteInSight() // A quick login can end before the phone reports that the login page has come into sight.
  const {routeName, params, key, userId} = to
  if (userId && userId !== user.id) NavigationService.navigate('Home')
  else if (!key || key !== getPage()?.key) {
    // With null as its parameters, a page has no address.
    NavigationService.navigate(routeName ?? 'Home', params ?? undefined)
  }
}

/**
 * Loads the user who is signed in, and their data. Every way of signing in begins with this. Rejects if the user can't
 * be loaded.
 */
export async function reloadUser() {
  // A change of the user also begins a session, but that comes later, and not at all if the user is the same.
  beginSession()
  const user = await slots.user.load({})
  const {id} = getCommonData().user
  const isOther = !!id && id !== user.id
  if (isOther) await forgetUser()
  setLogin({hasExpired: false, guestPages: [], question: undefined})
  await refresh('user', user)
  if (isOther) NavigationService.navigate('Home') // The open pages belong to the last user.
  await refresh(['memberInfo', 'distributorInfo'])
}

/** Leads back to the page that asked for the login, and removes the login pages. */
export async function leaveLogin() {
  await showAskingPage()
  await refresh('routeController', (now) => ({...now, showAuth: false}))
  endLogin()
}

/** People agree to the terms on the login page when they create an account, which counts as new for a day. */
const NEW_ACCOUNT_MS = 24 * 60 * 60 * 1000

/**
 * Call this after the backend has accepted a login. It leads back to the page before, unless the agreements have
 * changed since the user has accepted them: then the login page asks first. Rejects if the user can't be loaded, or if
 * a new user's consent can't be recorded.
 */
export async function finishLogin() {
  await reloadUser()
  const {hasAgreeAgreement, createdAt = 0} = getCommonData().user
  if (!hasAgreeAgreement && createdAt >= backendNow() - NEW_ACCOUNT_MS) await recordConsent()
  void resetCardOffers().catch(console.error)
  if (getCommonData().user.hasAgreeAgreement) await leaveLogin()
}

export async function recordConsent() {
  const {privacyId = ''} = await getEnvAsync()
  await forSamePerson(agreementVersion({version: privacyId}))
  await refresh('user', (user) => ({...user, hasAgreeAgreement: true}))
}

/** Call this after the backend has ended the login or the account. The next person finds nothing of this one. */
export async function forgetUser() {
  setLogin({hasExpired: false, guestPages: getOpenKeys()})
  await Promise.all([forgetPerson(), endModes()])
  await refresh('routeController', (now) => ({...now, showAuth: true}))
}

/**
 * Signs the person out, and forgets them. If the backend fails to do that, they stay signed in, and this answers the
 * error, which the caller shows.
 */
export async function signOut(): Promise<unknown> {
  try {
    await logOut(undefined, {preventToLogin: true, quiet: true})
  } catch (error) {
    // The login may have expired before, or only the answer was lost.
    const isSignedIn = await sendWith({quiet: true}, findSignedInUser).catch(() => true)
    if (isSignedIn) return error
  }
  await forgetUser()
}

// The user has changed on another tab of the browser, or since this page was left. What is sent from here goes to the new
// account.
otherTabs.follow('lastUserId', (id) => {
  const {user} = getCommonData()
  if (user.id) return id === `${user.id}`
  if (id) void refresh('user', slots.user.initialData).then(isUserKnown)
  return true
})
