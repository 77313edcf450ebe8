import {debounce} from 'es-toolkit/function/debounce'
import {retry} from 'es-toolkit/function/retry'
import {mapValues} from 'es-toolkit/object/mapValues'
import {pick} from 'es-toolkit/object/pick'
import {isPlainObject} from 'es-toolkit/predicate/isPlainObject'
import {setClock} from '@/utils/clock'
import {parseJson} from '@/utils/json'
import {changing, untilAnswered} from './changes'
import type {Placement, RequestHooks, RequestOptions, ResponseInfo} from './types'
import {uploadWith} from './upload'
import type {Answer} from './upload'

/** The time-out in milliseconds for requests that a whole screen waits for, such as the first one. */
export const START_TIMEOUT = 10_000
const TIMEOUT = 60_000

export class RequestError extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly status?: number,
  ) {
    super(message)
    this.name = 'RequestError'
  }
}

/**
 * Tells whether a request has failed without a whole answer from the backend: no network, a time-out, an answer that
 * broke off, or a gateway that can't reach the backend. The backend may have done what was asked.
 */
export const isUnanswered = (error: unknown) =>
  error instanceof RequestError && [undefined, 502, 503, 504].includes(error.status)

/**
 * Tells whether a failed request that makes a record or moves money may have been done all the same. Backends also answer
 * with the status 500 after they have done what was asked. Others refuse with it, so its message holds if nothing is
 * found.
 */
export const mayBeDone = (error: unknown) =>
  isUnanswered(error) || (error instanceof RequestError && error.status! >= 500)

export function getMessage(from: unknown, fallback: string): string {
  const {message} = (from ?? {}) as {message?: unknown}
  return typeof message === 'string' && message ? message : fallback
}

let install: (hooks: RequestHooks) => void
let installed = new Promise<RequestHooks>((resolve) => (install = resolve))

/** Requests that were made before this call wait for it. */
export function initRequestConfig(hooks: RequestHooks) {
  install(hooks)
  installed = Promise.resolve(hooks)
}

let session = 0

/**
 * Marks that somebody has signed in. Requests that are still on their way were sent without this login, so a 401 to one
 * of them does not mean that the login has expired.
 */
export function beginSession() {
  session++
}

/** Another number after each login. */
export const getSession = () => session

let added: RequestOptions = {}
/** Adds the options to every request that `ask` sends at once. */
export function sendWith<Result>(options: RequestOptions, ask: () => Result) {
  const outer = added
  added = {...outer, ...options}
  try {
    return ask()
  } finally {
    added = outer
  }
}
/** For an answer that several pages share. The request goes on if the page that has sent it is left. */
export const sendForAll = <Result>(ask: () => Result) => sendWith({signal: undefined}, ask)

export const isAskingQuietly = () => !!added.quiet

/**
 * For a request that has to wait: `ask` then still sends it with the options of now, and with `more`. A function that
 * loads content for a page needs this for whatever it asks after its first `await`:
 *
 *     const search = withOptionsOfNow(getGroup)
 *     return search(await readInvitation(code))
 */
export function withOptionsOfNow<Args extends unknown[], Result>(
  ask: (...args: Args) => Result,
  more?: RequestOptions,
) {
  const options = {...added, ...more}
  return (...args: Args) => sendWith(options, () => ask(...args))
}

/**
 * For content that a page shows already. If the answer gets lost, and `isWanted` is true then, this asks once more: a press
 * may have changed the content, and people who read that the network has failed would take their press for failed, too.
 */
export const askAgainIfLost = <Answer>(ask: () => Promise<Answer>, isWanted: () => boolean) =>
  ask().catch((error: unknown) => {
    const {code, status} = error as RequestError
    const isSlow = code === 'request.timeout' || status === 504 // Nobody should wait for a slow backend twice.
    if (!isUnanswered(error) || isSlow || !isWanted()) throw error
    return ask()
  })

/**
 * For content that a page can do without, such as coupons. If the answer gets lost, this asks again after one, four and
 * sixteen seconds, until the page is left. A refusal isn't repeated, and no failure shows a message.
 */
export const askUntilAnswered = <Answer>(ask: () => Promise<Answer>, {signal} = added) =>
  retry(withOptionsOfNow(ask, {signal, quiet: true}), {
    retries: 3,
    delay: (attempts) => 1000 * 4 ** attempts,
    shouldRetry: isUnanswered,
    signal,
  })

type Fields = Record<string, unknown>

function place({method = 'GET', payload, payloadIn, data}: RequestOptions): {[Place in Placement]?: unknown} {
  const usual = method === 'GET' ? 'query' : 'body'
  if (payload === undefined) return {[usual]: data}
  if (typeof payloadIn !== 'object') return {[payloadIn ?? usual]: payload}
  return mapValues(payloadIn, (keys) => pick(payload as Fields, [...keys!]))
}

// Lists repeat their key, and records within records join their names by dots: ids=1&ids=2&location.lat=31.2
function* pairs(value: unknown, key = ''): Generator<[string, string]> {
  if (value === undefined || value === null) return
  if (Array.isArray(value)) {
    for (const [index, entry] of value.entries()) yield* pairs(entry, isPlainObject(entry) ? `${key}[${index}]` : key)
  } else if (isPlainObject(value)) {
    for (const [name, entry] of Object.entries(value)) yield* pairs(entry, key ? `${key}.${name}` : name)
  } else yield [key, String(value)]
}

function toForm(fields: Fields) {
  const form = new FormData()
  for (const [name, values] of Object.entries(fields)) {
    for (const value of [values].flat()) form.append(name, value as Blob)
  }
  return form
}

const encode = (body: unknown) => (Array.isArray(body) || isPlainObject(body) ? JSON.stringify(body) : body)

function build(url: string, options: RequestOptions) {
  const {query, body, header, formData} = place(options)
  const search = new URLSearchParams([...pairs(query)]).toString()
  const headers = {...options.headers}
  for (const [name, value] of pairs(header)) headers[name] = value
  return {
    url: search ? `${url}${url.includes('?') ? '&' : '?'}${search}` : url,
    options: {...options, headers, body: options.body ?? (formData ? toForm(formData as Fields) : encode(body))},
  }
}

async function send(url: string, {method = 'GET', headers, cache, timeout = TIMEOUT, ...options}: RequestOptions) {
  const body = encode(options.body) as BodyInit | undefined
  const isText = typeof body === 'string'
  const abort = new AbortController()
  const countdown = debounce(() => abort.abort(), timeout) // Each call begins it anew.
  const ask = body instanceof FormData ? uploadWith(countdown) : fetch
  countdown()
  try {
    if (options.signal?.aborted) throw new Error('cancelled')
    options.signal?.addEventListener('abort', () => abort.abort())
    const response = await ask(url, {
      method,
      headers: isText ? {'Content-Type': 'application/json', ...headers} : headers,
      body,
      cache,
      credentials: 'include', // The login session is a cookie.
      signal: abort.signal,
    })
    const text = await response.text()
    const date = response.headers.get('date')
    return {status: response.status, text, isEmpty: !text && !announcesContent(response), date}
  } catch {
    throw abort.signal.aborted
      ? new RequestError('request.timeout', '请求超时，请稍后重试')
      : new RequestError('request.offline', '网络连接失败，请检查网络后重试')
  } finally {
    countdown.cancel()
  }
}

/** Compressed answers often come without their length. Then the type tells whether there is content. */
function announcesContent({status, headers}: Answer) {
  const length = headers.get('content-length')
  return status !== 204 && (length ? Number(length) > 0 : !!headers.get('content-type')?.includes('json'))
}

/**
 * An answer can be empty, if its headers don't announce any content. An answer that broke off or is no JSON, such as a
 * gateway's page, counts as no answer, because the backend may have done what was asked. Only a status from 400 to 499
 * says that the request was refused.
 */
function parse({status, text, isEmpty}: Awaited<ReturnType<typeof send>>): unknown {
  if (isEmpty && status < 500) return undefined
  try {
    return parseJson(text)
  } catch {
    if (status >= 400 && status < 500) return {}
    // A gateway's page with the status 504 says that the backend may still be at work.
    throw new RequestError('request.broken', '请求响应异常', status === 504 ? status : undefined)
  }
}

/**
 * Sends every request of the app. The hooks decide what happens to the request and to its answer. An empty address fails
 * like a request that the backend refuses.
 */
export function request<T>(url: string, given: RequestOptions = {}): Promise<T> {
  const options = {...added, ...given}
  const {changes} = options
  return changes ? changing(changes, () => ask<T>(url, options)) : ask(url, options)
}

async function ask<T>(url: string, options: RequestOptions): Promise<T> {
  const hooks = await installed
  const sentIn = session
  let response: ResponseInfo = {}
  let sent = options
  try {
    if (!url) throw new RequestError('request.broken', '请求响应异常', 400)
    const built = build(url, options)
    const prepared = await hooks.beforeSend(built.url, built.options)
    sent = prepared.options
    if (options.reads) await untilAnswered(options.reads)
    const sentAt = Date.now()
    const answer = await send(prepared.url, sent)
    response = {status: answer.status}
    const json = parse(answer)
    // The addresses of other sites are complete, and only answers to a GET can come from a cache.
    if (url.startsWith('/')) setClock(answer.date, {sentAt, isFresh: (sent.method ?? 'GET') !== 'GET'})
    await hooks.onReceive(json, response, options)
    return hooks.convertData(json, response, options) as T
  } catch (error) {
    await hooks.onError(error as Error, response, options)
    const isRefused = response.status === 401 && sentIn === session
    if (isRefused && (await hooks.onUnauthorized(error as Error, response, sent))) return request(url, options)
    throw error
  }
}
