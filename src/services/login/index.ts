import {delay} from 'es-toolkit/promise/delay'
import {create} from 'zustand'
import {agreementVersion} from '@/api/member/card'
import {beginSession, getMessage, START_TIMEOUT} from '@/api/request'
import type {RequestOptions, ResponseInfo} from '@/api/types'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import type {CurrentUser} from '@/api/user/account'
import {aliasRoutes, mainRoutes} from '@/constants/routes'
import type {RouteName} from '@/constants/routes'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {forgetPerson, getCommonData, refresh, untilStarted, useCommonData} from '@/services/common-data'
import {isSignedOutError, slots} from '@/services/common-data/slots'
import {getEnvAsync} from '@/services/environment'
import {t} from '@/services/intl'
import {resetCardOffers} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {publicParamsOf} from '@/services/links'
import {readJson} from '@/utils/json'

/** Where the login page leads back to, after a reload in the browser too: a `Return` as JSON, with public parameters only. */
const RETURN = 'authorized_from'

interface Return {
  routeName?: RouteName
  params?: Record<string, unknown> | undefined
  /** Of the screen that asked. While that is open, it only has to show again. */
  key?: string
  /** Whose login has expired there: the page may show what is theirs. */
  userId?: number
}

/** These stay when a request needs a login: most of what they show doesn't. */
const WITHOUT_LOGIN_ROUTES = ['Search', 'SearchPop', 'WebPage', 'ShopSearch', 'ShopCategory', 'ShopHome', 'ApplyCoupon']

/** The way back as long as the app runs. */
const useReturn = create<{to?: Return | undefined}>(() => ({}))

function rememberReturn(to?: Return) {
  useReturn.setState({to})
  const kept = to && {...to, params: to.params && publicParamsOf(to.routeName ?? '', to.params)}
  return storage.set(RETURN, kept ? JSON.stringify(kept) : '')
}

/**
 * Whether the login of `user` has expired. They stay in that slot until it is known who signs in next, so that the open
 * pages stay as they are. And how often somebody has gone back then without a login.
 */
const useExpiry = create(() => ({hasExpired: false, timesDeclined: 0}))

export const isSignedIn = () => !!getCommonData().user.id && !useExpiry.getState().hasExpired

/** For the login pages. To all others, whoever has to sign in again still is the user. */
export function useIsSignedIn() {
  const {hasExpired} = useExpiry()
  return !!useCommonData().user.id && !hasExpired
}

const {getPage, isLoginShown} = NavigationService

const isTab = (name: string) => Object.hasOwn(mainRoutes, name) || Object.hasOwn(aliasRoutes, name)

interface LoginOptions extends Pick<RequestOptions, 'focusLogin'> {
  /** What opens after the login, in place of the page that shows now. */
  to?: RouteName
}

/**
 * Opens the login page above the one that shows, unless that stays. A page that shows nothing to a guest gives way to it:
 * nobody wants to go back there, and after the login it begins anew. Answers whether the login page is open.
 */
async function openLogin({focusLogin, to}: LoginOptions, isForMembers = false) {
  const page = getPage()
  if (!page || isLoginShown()) return isLoginShown()
  const {name, params, key} = page
  const userId = getCommonData().user.id
  const givesWay = isForMembers && !isTab(name)
  const way: Return = {routeName: name as RouteName, params, userId, ...(!givesWay && {key})}
  await rememberReturn(to ? {routeName: to} : way)
  if (!focusLogin && WITHOUT_LOGIN_ROUTES.includes(name)) return false

  await refresh('routeController', {showAuth: true}) // the login page exists only for those who have no login
  await NavigationService.untilThereIs('Auth')
  // Another request may have got here first, or the person has gone on.
  if (!isLoginShown() && getPage()?.key === key) {
    useExpiry.setState({hasExpired: !!userId})
    NavigationService[givesWay ? 'replace' : 'push']('Auth', {screen: 'Login'})
  }
  return isLoginShown()
}

/** Those who wait until the login pages close. */
const waiting: (() => void)[] = []
const endLogin = () => waiting.splice(0).forEach((goOn) => goOn())

/** Answers whether a login has led back to the page that shows below the login pages, and not somebody else's. */
async function untilBack() {
  const key = getPage()?.key
  const {id} = getCommonData().user
  await new Promise<void>((resolve) => waiting.push(resolve))
  // The login pages go with the next drawing. Until then, what goes on would find that its page doesn't show.
  while (isSignedIn() && isLoginShown()) await delay(0)
  return isSignedIn() && getPage()?.key === key && (!id || getCommonData().user.id === id)
}

/**
 * Whoever couldn't be asked for at the start looks like a guest. Answers whether it is known now who is signed in, if
 * anybody: else the person is told why, and nobody who may have a login has to sign in.
 */
export async function isUserKnown() {
  await untilStarted()
  if (getCommonData().user !== slots.user.initialData) return true
  try {
    const user = await getApiUserWebCurrentUser(undefined, {preventToLogin: true, timeout: START_TIMEOUT})
    await Promise.all([refresh('user', user ?? {}), refresh(['memberInfo', 'distributorInfo'])])
    return true
  } catch (error) {
    return isSignedOutError(error)
  }
}

/**
 * For a switch of accounts that may or may not have happened. Whoever needs the user next asks the backend who is signed in.
 * Until then the last user doesn't show: what they enter might be stored in the other account.
 */
export const doubtUser = () => refresh('user', slots.user.initialData)

/**
 * Leads to the login page, and from there back to the page that is shown now. Answers whether the person is signed in
 * and back, so that a press can go on with what it was for:
 *
 *     if (!user.id && !(await loginIntercept({focusLogin: true}))) return
 */
export async function loginIntercept(options: LoginOptions = {}) {
  const page = getPage()
  if (!(await isUserKnown())) return false
  if (getCommonData().user.id) return true
  if (getPage()?.key !== page?.key) return false // the person has gone on
  return (await openLogin(options)) && !options.to && untilBack()
}

/** What a page asks for so soon after it shows, nobody has pressed for. */
const BY_ITSELF_MS = 1000

/** The page that shows, since when, and whether somebody has come there from the login pages without a login. */
let shown: {page?: string | undefined; since: number; isDeclined?: boolean} = {since: 0}

const beginPage = (isDeclined = false) => void (shown = {page: getPage()?.key, since: Date.now(), isDeclined})

/** For the end of the start: until then, pages wait. */
export const notePageStart = () => beginPage()

/** Which page sends a request now. Also called whenever another page shows. */
export function getSendingPage() {
  const page = getPage()?.key
  if (page !== shown.page) beginPage()
  return {page, isByItself: Date.now() - shown.since < BY_ITSELF_MS}
}

/** For each press that may send something: what the page asks for from then on may be somebody's wish. */
export function notePress() {
  getSendingPage()
  shown.since = 0
}

/** Called before the login pages close. Whoever goes back without a login is signed out. */
export function handleLoginClose() {
  endLogin()
  if (isSignedIn()) return
  beginSession() // what was refused to the last user is of no more concern
  beginPage(true)
  if (useExpiry.getState().hasExpired) {
    useExpiry.setState(({timesDeclined}) => ({timesDeclined: timesDeclined + 1}))
    void forgetUser()
  }
}

/** Changes when the open pages must begin anew, as for a guest: they may show what is the last user's. */
export const usePagesKey = () => useExpiry(({timesDeclined}) => timesDeclined)

/** For a page that shows nothing to a guest: it leads to the login page, or away if the person has just come from there. */
export async function requireLogin() {
  const {page} = getSendingPage()
  if (!(await isUserKnown())) return
  await delay(0) // a page that hears of its failure may ask for something else, which is not the next page's question
  if (getCommonData().user.id || isLoginShown() || getSendingPage().page !== page) return
  if (shown.isDeclined) leavePage()
  else await openLogin({focusLogin: true}, true)
}

/** Tabs can't be closed. The first of them needs no login. */
function leavePage() {
  const {name = ''} = getPage() ?? {}
  if (isTab(name)) NavigationService.navigate(Object.hasOwn(mainRoutes, name) ? 'Home' : 'AliasHome')
  else NavigationService.goBack()
  beginPage(true)
}

/**
 * For answers that say that nobody is signed in. Answers true when somebody has signed in since, and the request is worth
 * another try: somebody has pressed for it (`focusLogin`), or the page can't begin without it. All else waits for a press.
 */
export async function handleUnauthorized(error: unknown, _: ResponseInfo, options: RequestOptions) {
  const {focusLogin, preventToLogin, quiet, sentFrom} = options
  const page = getPage()
  if (preventToLogin || !sentFrom || !page || sentFrom.page !== page.key) return false // the person has gone on
  const isPage = sentFrom.isByItself && !focusLogin && !getCommonData().user.id
  if (isPage && !WITHOUT_LOGIN_ROUTES.includes(page.name)) void requireLogin()
  else await openLogin(options)
  if (quiet === false) Toast.fail(getMessage(error, t('user.login.needed')))
  return (focusLogin || sentFrom.isByItself) && isLoginShown() && untilBack()
}

/**
 * Shows the page that asked for the login, which lies below the login pages. One that is gone, as after a reload in the
 * browser, opens again. Whoever has left the login pages meanwhile stays where they are.
 */
async function showAskingPage() {
  const target = await storage.get(RETURN)
  const {to} = useReturn.getState()
  void rememberReturn()
  if (!target || !isLoginShown()) return
  const {routeName, params, key, userId} = to ?? readJson<Return>(target, {})
  if (userId && userId !== getCommonData().user.id) NavigationService.navigate('Home')
  else if (!key || key !== getPage()?.key) {
    NavigationService.navigate(routeName ?? 'Home', params ?? undefined) // the address of a page with null can't be told
  }
}

/**
 * Reads anew who is signed in, and what belongs to them. Every way of signing in begins with it. It rejects if the user
 * can't be read.
 */
export async function reloadUser() {
  beginSession() // not only when the user has come: that takes its time, and may be the same one as before
  const user: Partial<CurrentUser> = (await getApiUserWebCurrentUser()) ?? {}
  const {id} = getCommonData().user
  const isOther = !!id && id !== user.id
  if (isOther) await forgetUser()
  useExpiry.setState({hasExpired: false})
  await refresh('user', user)
  if (isOther) NavigationService.navigate('Home') // the open pages are the last user's
  await refresh(['memberInfo', 'distributorInfo'])
}

/** Leads back to the page that asked for the login, and takes the login pages away. */
export async function leaveLogin() {
  await showAskingPage()
  await refresh('routeController', (now) => ({...now, showAuth: false}))
  endLogin()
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
  useExpiry.setState({hasExpired: false})
  await forgetPerson()
  await refresh('routeController', (now) => ({...now, showAuth: true}))
}
