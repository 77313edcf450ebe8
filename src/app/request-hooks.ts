/*
 * Installs the app's rules for talking to the backend. On the way out, `complete` adds the
 * address, headers and merchant. On the way back, `checkAnswer` throws for answers that count as
 * failed, `unwrap` takes the payload out of the rest, and `report` decides what the person sees of
 * an error. `isFrozenShown` is the state that requests share: it keeps the dialog about a frozen
 * account from opening twice.
 */
import {isPlainObject} from 'es-toolkit/predicate/isPlainObject'
import {createStore} from 'zustand/vanilla'
import {getMessage, initRequestConfig, RequestError} from '@/api/request'
import type {RequestHooks, RequestOptions, ResponseEnvelope, ResponseInfo} from '@/api/types'
import {CONTACT_PHONE} from '@/constants/environments'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {getEnvAsync} from '@/services/environment'
import {leaveToPage, showFailure} from '@/services/failures'
import {getCurrentLocale, t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {CurrentRoute} from '@/services/navigation/types'
import {getShoppingMode} from '@/services/shopping-mode'
import type {ShoppingMode} from '@/services/shopping-mode'
import {callPhone} from '@/utils/call-phone'
import {errorModal, showConfirmDialog} from '@/utils/dialogs'
import {ifText} from '@/utils/json'

interface Listeners {
  /** Called after failed answers too. */
  onAnswer?: () => void
  onUnauthorized?: RequestHooks['onUnauthorized']
}

/** Must be called once, at the start. Requests wait for it. */
export async function initRequests({onAnswer, onUnauthorized = () => {}}: Listeners = {}) {
  const {url: base} = await getEnvAsync()
  initRequestConfig({
    async beforeSend(url, options) {
      // The page must be noted now, because the person may leave it during the `await`.
      const sentFrom = NavigationService.getCurrentNav()?.key
      const [merchantId, mode, locale] = await Promise.all([
        storage.get('merchantId'),
        getShoppingMode(),
        getCurrentLocale(),
      ])
      const route = NavigationService.getCurrentNav()
      // Later fields win: a caller's own `sentFrom` replaces the noted one, and
      // `options.situation` can replace the language, the route, the merchant or the mode.
      return complete(url, {sentFrom, ...options}, {base, locale, route, merchantId, ...mode, ...options.situation})
    },
    onReceive(json, response, options) {
      // This has to come before the check, which may throw.
      onAnswer?.()
      checkAnswer(json, response, options)
    },
    convertData: unwrap,
    onError: report,
    onUnauthorized,
  })
}

interface Situation extends Partial<ShoppingMode> {
  base: string
  locale: string
  merchantId?: string | null
  route?: Omit<CurrentRoute, 'key'>
}

/** Adds to a request what the backend expects of every request, such as the language and the merchant. */
export function complete(url: string, options: RequestOptions, now: Situation) {
  const {body, ignoreMerchantId} = options
  // A request without a body gets no merchant, because there is nothing to add it to.
  const needsMerchant = body && !ignoreMerchantId && isForMerchant(url, now.route)
  return {
    url: /^https?:\/\//.test(url) ? url : now.base + url,
    options: {
      ...options,
      headers: {
        ...options.headers,
        ...channelHeaders(now),
        'design-site-locale': now.locale,
        'Accept-Language': now.locale,
      },
      body: needsMerchant ? addToBody(body, {merchantId: now.merchantId ?? null}) : body,
    },
  }
}

function isForMerchant(url: string, route: Situation['route']) {
  if (route?.params?.domain) return false // A `domain` means that the screen shows a page of another site.
  // This stands before the test for Home, so the recommendations on Home get the merchant, but
  // after the one for `domain`, which rules them out too.
  if (url.includes('/api/item/search/recommend-item')) return true
  const isHome =
    route?.name === 'Home' ||
    route?.name === 'AliasHome' ||
    (route?.name === 'PoiMapPicker' && route.params?.from === 'home')
  return !!route && !isHome
}

/**
 * Adds fields to the body, unless it has them already. Forms with files and texts that aren't JSON stay as they are.
 */
function addToBody(body: unknown, extra: object) {
  // The body's own fields come last and win: `{"merchantId":7}` keeps its 7. Numbers in a list and
  // forms aren't plain objects and pass through unchanged.
  const add = (value: unknown) => (isPlainObject(value) ? {...extra, ...value} : value)
  const addToAll = (value: unknown) => (Array.isArray(value) ? value.map(add) : add(value))
  if (typeof body !== 'string') return addToAll(body)
  try {
    return JSON.stringify(addToAll(JSON.parse(body)))
  } catch {
    return body
  }
}

/**
 * One mode is told at most, and the order decides which. The client type is sent only if there is
 * none.
 */
function channelHeaders({isInternal, isPointsMall, customerId}: Situation): Record<string, string> {
  if (isInternal) return {'Sale-Channel': 'INTERNAL'}
  if (isPointsMall) return {'Touch-Point': 'POINT'}
  if (customerId) return {'Sale-Channel': 'REPLACE', 'User-Id-Replace': customerId}
  return {'client-type': system.clientType}
}

/**
 * The order matters: first the status, then the frozen account, then `success`, then a refusal
 * inside the data, and last the proof that `needsData` asks for. A missing status counts as 0 and
 * fails.
 */
export function checkAnswer(json: unknown, {status = 0}: ResponseInfo, options: RequestOptions) {
  const {ignoreJudgeSuccess, refusal, needsData} = options
  const answer = json as ResponseEnvelope | null | undefined
  const fail = (otherwise: string) => {
    throw new RequestError(answer?.code || 'request.failed', getMessage(answer, otherwise), status)
  }
  if (status < 200 || status >= 300) fail(t('common.request.broken'))
  if (answer?.code === 'uc.user.locked' || answer?.error === '用户已锁定') showFrozenAccount()
  // An empty answer passes, because it has no `success` to judge.
  if (!ignoreJudgeSuccess && answer && !answer.success) fail(ifText(answer.error) || t('common.request.refused'))
  const data = unwrap(json, {}, options)
  if (refusal && isRefusal(data)) {
    // `Object` turns `false` or 0 into an object, so that reading the fields doesn't throw.
    const {msg, error} = Object(data)
    throw new RequestError('request.refused', msg || ifText(error) || t(refusal), status)
  }
  // A name in `needsData` asks for exactly `true` in that field; otherwise any truthy data will
  // do.
  const proof = typeof needsData === 'string' ? Object(data)[needsData] === true : data
  // The status is 500 and not the real one, because the answer leaves open whether the request was
  // done.
  if (needsData && !proof) throw new RequestError('request.refused', t(refusal ?? 'common.request.refused'), 500)
}

function isRefusal(data: unknown) {
  // `success` steps in only if `operationFlag` is undefined. A flag of `null` stays `null` and
  // isn't a refusal.
  const {error, success, operationFlag = success} = Object(data)
  return data === false || data === 0 || operationFlag === false || !!error
}

export function unwrap(json: unknown, _: ResponseInfo, {ignoreConvertData}: RequestOptions) {
  if (ignoreConvertData || !isPlainObject(json)) return json
  const {data, result, res} = json as ResponseEnvelope
  // `??` passes over null and undefined only: with `data: 0, result: 5` the answer is 0, with
  // `data: null` it is 5.
  return data ?? result ?? res
}

function report(error: Error, {status}: ResponseInfo, {quiet, signal, failsOnPage, about}: RequestOptions) {
  // Quiet requests leave here, so they don't open the maintenance page either.
  if (quiet || signal?.aborted || status === 401) return
  const isUpgrading = (error as RequestError).code === 'system.upgrading'
  if (isUpgrading && NavigationService.getCurrentNav()?.name !== 'Upgrade') NavigationService.navigate('Upgrade')
  else if (failsOnPage) leaveToPage(error)
  else showFailure(error, about)
}

// This is a store because a page's test may end with the dialog open, and only stores are reset between tests.
const isFrozenShown = createStore(() => false)

function showFrozenAccount() {
  if (isFrozenShown.getState()) return
  isFrozenShown.setState(true)
  // Both ways out of the dialog have to come through here. Otherwise the flag would stay set, and
  // the dialog couldn't open again.
  const close = () => isFrozenShown.setState(false)
  const call = () => {
    close()
    void callPhone(CONTACT_PHONE)
  }
  const texts = [t('common.modal.tipTitle'), t('user.login.frozen')] as const
  if (CONTACT_PHONE)
    showConfirmDialog(...texts, call, {okText: t('user.login.contactUs'), onCancel: close, ofApp: true})
  else errorModal(...texts, close, {ofApp: true})
}
