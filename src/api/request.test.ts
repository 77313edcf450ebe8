/*
 * Checks how `request` builds, sends, times and judges a request, with a mocked `fetch` in place
 * of the network and mocked hooks in place of the app's. The tests share the state of the request
 * module and of the clock, so their order matters: the first test installs the hooks for all that
 * follow. Before each test the recorded calls are cleared and `fetch` gets a plain successful
 * answer, which a test can replace with its own.
 */
import {backendNow} from '@/utils/clock'
import {getMessage, initRequestConfig, isUnanswered, request, RequestError} from './request'
import type {RequestHooks, RequestOptions} from './types'

const fetch = jest.fn<Promise<unknown>, [string, RequestInit]>()
/**
 * An empty text becomes null, because `Response` refuses even an empty text with the status 204.
 * Each call makes a single `Response`, whose text can be read only once, so a test that sends a
 * second request needs a new answer.
 */
const answerWith = (text: string, status = 200, headers = {}) =>
  fetch.mockResolvedValue(new Response(text || null, {status, headers}))

/**
 * These hooks let everything pass unchanged. `onUnauthorized` returns nothing, so a request that
 * got a 401 isn't sent again.
 */
const hooks = {
  beforeSend: jest.fn(async (url: string, options: RequestOptions) => ({url, options})),
  onReceive: jest.fn(),
  convertData: jest.fn((json: unknown) => json),
  onError: jest.fn(),
  onUnauthorized: jest.fn(),
} satisfies RequestHooks

beforeEach(() => {
  // This clears the recorded calls but keeps the implementations, so `beforeSend` and
  // `convertData` go on working.
  jest.clearAllMocks()
  global.fetch = fetch as unknown as typeof global.fetch
  answerWith('{"success":true}')
})

// This test must stay first, since the hooks can't be taken out again. Without it the later tests
// would wait for hooks that never come.
test('a request that comes before the hooks waits for them', async () => {
  const early = request('/api/early')
  // Gives the waiting promises time to run, so that a request that didn't wait would have reached
  // `fetch` by now.
  await new Promise(setImmediate)
  expect(fetch).not.toHaveBeenCalled()
  initRequestConfig(hooks)
  expect(await early).toEqual({success: true})
})

test('a request without an address isn’t sent, and fails as if it were refused', async () => {
  const error = await request('').catch((reason: unknown) => reason)
  expect(fetch).not.toHaveBeenCalled()
  // The response is still empty, because nothing was sent. The error itself has the status 400,
  // which makes it count as a refusal.
  expect(hooks.onError).toHaveBeenCalledWith(error, {}, {})
  expect([error, isUnanswered(error)]).toEqual([expect.any(RequestError), false])
})

/**
 * Null and undefined are left out. A list of plain values repeats its key, while a list of records
 * gets an index, so `lines[0].id` appears with its brackets encoded.
 */
const filter = {ids: [1, 2], name: '维C 片', location: {lat: 31.2}, lines: [{id: 7}], none: null, left: undefined}
const encoded = 'ids=1&ids=2&name=%E7%BB%B4C+%E7%89%87&location.lat=31.2&lines%5B0%5D.id=7'

// Each row names only what differs from a request to `/api/x` without a body or headers. In the
// row with lists of keys, `operatorId` travels twice, `other` is dropped because no list names it,
// and `size` is skipped because the payload lacks it.
test.each<[string, RequestOptions, {url?: string; body?: unknown; headers?: object}]>([
  ['a GET', {payload: filter}, {url: `/api/x?${encoded}`}],
  ['a GET with data', {data: {page: 0}}, {url: '/api/x?page=0'}],
  ['a POST', {method: 'POST', payload: {id: 1}}, {body: '{"id":1}'}],
  ['a list', {method: 'POST', payload: [{id: 1}]}, {body: '[{"id":1}]'}],
  ['a POST with data', {method: 'POST', data: {}}, {body: '{}'}],
  ['a POST without a payload', {method: 'POST'}, {}],
  ['a POST with a query', {method: 'POST', payload: {id: 1}, payloadIn: 'query'}, {url: '/api/x?id=1'}],
  ['headers', {payload: {id: 9}, payloadIn: 'header', headers: {a: 'b'}}, {headers: {id: '9', a: 'b'}}],
  [
    'lists of keys',
    {
      method: 'POST',
      payload: {id: 1, operatorId: 2, page: 3, other: 4},
      payloadIn: {body: ['id', 'operatorId'], header: ['operatorId'], query: ['page', 'size']},
    },
    {url: '/api/x?page=3', body: '{"id":1,"operatorId":2}', headers: {operatorId: '2'}},
  ],
  ['a body of its own', {method: 'POST', body: 'as it is'}, {body: 'as it is'}],
])('the payload of %s travels where it should', async (_, options, {url = '/api/x', body, headers = {}}) => {
  await request('/api/x', options)
  const [sentTo, sent] = fetch.mock.calls[0]!
  expect(sentTo).toBe(url)
  expect(sent.body).toBe(body)
  expect(sent.headers).toEqual(body ? {'Content-Type': 'application/json', ...headers} : headers)
  // The hook gets the finished address and the encoded body, but not yet the content type, which
  // is added afterwards.
  expect(hooks.beforeSend).toHaveBeenCalledWith(url, expect.objectContaining({body}))
})

test('a form carries its files untouched', async () => {
  const file = new Blob(['picture'])
  const answer = await request('/api/x', {method: 'POST', payload: {file, kind: 'avatar'}, payloadIn: 'formData'})
  const {body, headers} = fetch.mock.calls[0]![1]
  expect((body as FormData).get('kind')).toBe('avatar')
  // A form wraps a blob in a new `File`, so the test can compare only the kind of object, not its
  // identity.
  expect((body as FormData).get('file')).toBeInstanceOf(Blob)
  expect(headers).toEqual({}) // The content type must come from the network layer, which knows the form's boundary.
  expect(answer).toEqual({success: true})
})

// The refusal isn't JSON, but a status from 400 to 499 turns it into an empty record, and the
// hooks can judge it by the status.
test.each([
  ['JSON', '{"data":0}', 200, {data: 0}],
  ['an empty text', '', 200, undefined],
  ["a gateway's refusal", '<html>403</html>', 403, {}],
])('the hooks see %s', async (_, text, status, json) => {
  answerWith(text, status)
  await request('/api/x', {quiet: true})
  expect(hooks.onReceive).toHaveBeenCalledWith(json, {status}, {quiet: true})
  expect(hooks.convertData).toHaveBeenCalledWith(json, {status}, {quiet: true})
})

const JSON_TYPE = {'content-type': 'application/json'}

// The length only matters for an empty text: 16 announces content that hasn't come, 0 says that
// there is none. In the first row the text fails because it isn't whole JSON, not because it is
// shorter than 16.
test.each<[why: string, text: string, status: number, headers: object, isAnswer: boolean]>([
  ['broke off', '{"success":tr', 200, {'content-length': '16', ...JSON_TYPE}, false],
  ['broke off before its first letter', '', 200, {'content-length': '16'}, false],
  ['broke off and came without a length', '', 200, JSON_TYPE, false],
  ['is the page of a gateway', '<html>', 200, {}, false],
  ["is a gateway's page about a failure", '<html>', 500, {}, false],
  ['is a failure without a text', '', 500, {'content-length': '0'}, false],
  ['is empty on purpose', '', 200, {'content-length': '0', ...JSON_TYPE}, true],
  ['can hold nothing', '', 204, JSON_TYPE, true],
  ['says that the backend has failed', '{"success":false}', 500, JSON_TYPE, true],
])('an answer that %s (%j, %s, %j) counts as an answer: %s', async (_, text, status, headers, isAnswer) => {
  answerWith(text, status, headers)
  // Answers that count make the request succeed here, as the mocked hooks refuse nothing. `error`
  // is then the answer itself, for which `isUnanswered` is false.
  const error = await request('/api/x').catch((reason) => reason)
  expect(isUnanswered(error)).toBe(!isAnswer)
  expect(hooks.onReceive).toHaveBeenCalledTimes(isAnswer ? 1 : 0)
})

test.each([
  [401, 1],
  [500, 0],
])('a request fails if a hook refuses the answer; status %s asks for a login %s times', async (status, times) => {
  const error = new RequestError('request.failed', '请求响应异常', status)
  answerWith('{}', status)
  // Refuses one answer only, so the next test finds the hook as it was.
  hooks.onReceive.mockRejectedValueOnce(error)
  await expect(request('/api/x')).rejects.toBe(error)
  expect(hooks.onError).toHaveBeenCalledWith(error, {status}, {})
  expect(hooks.onUnauthorized).toHaveBeenCalledTimes(times)
})

const upload = {method: 'POST', payload: {file: new Blob()}, payloadIn: 'formData'} as const

// The message depends on whether the countdown of `send` has run out, not on the kind of error. A
// `TimeoutError` from elsewhere therefore still counts as a lost network.
test.each([
  ['a request', undefined, new TypeError('Failed to fetch')],
  ['an upload', upload, new TypeError('Failed to fetch')],
  ['an upload that the phone itself has given up', upload, new DOMException('No data', 'TimeoutError')],
])('without a network the failure of %s says so, once', async (_, options, error) => {
  fetch.mockRejectedValue(error)
  await expect(request('/api/x', options)).rejects.toThrow('网络连接失败，请检查网络后重试')
  expect(hooks.onError).toHaveBeenCalledTimes(1)
  expect(hooks.onReceive).not.toHaveBeenCalled()
})

describe('an answer that never comes', () => {
  const failed = jest.fn()
  const send = (options?: RequestOptions) => void request('/api/x', options).catch(failed)
  // The async variant also lets promises run, which the request needs to get past its hooks and
  // start the countdown.
  const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

  beforeEach(() => {
    jest.useFakeTimers()
    // Never answers, and fails only when the signal aborts, as the real `fetch` does. The kind of
    // error doesn't matter, because `send` replaces it.
    fetch.mockImplementation(
      (_, {signal}) => new Promise((_resolve, reject) => signal!.addEventListener('abort', () => reject(new Error()))),
    )
  })
  afterEach(() => jest.useRealTimers())

  test.each([
    ['a request', undefined, 60],
    ['a request with a time-out of its own', {timeout: 10_000}, 10],
    ['an upload', upload, 60],
  ])('ends %s', async (_, options, seconds) => {
    send(options)
    await pass(seconds - 1)
    expect(failed).not.toHaveBeenCalled()
    await pass(1)
    const error = {code: 'request.timeout', message: '请求超时，请稍后重试'}
    expect(failed).toHaveBeenCalledWith(expect.objectContaining(error))
    // No countdown may be left behind after the request has ended.
    expect(jest.getTimerCount()).toBe(0)
  })

  test('ends a slow upload only a minute after the last part has gone out', async () => {
    const sending = jest.spyOn(XMLHttpRequest.prototype, 'send')
    send(upload)
    await pass(50)
    // Reports progress by hand, which starts the countdown anew at 50 seconds. The upload then
    // ends at 110 seconds instead of 60.
    sending.mock.contexts[0]!.upload.onprogress!({} as ProgressEvent)
    await pass(59)
    expect(failed).not.toHaveBeenCalled()
    await pass(1)
    expect(failed).toHaveBeenCalled()
  })
})

describe('the time', () => {
  const HOUR = 3_600_000
  // A whole second, because the date header has no milliseconds and the differences are compared
  // exactly.
  const noon = Date.UTC(2026, 5, 14, 12)
  beforeEach(() => jest.useFakeTimers({now: noon}))
  afterEach(() => jest.useRealTimers())

  /** Asks while the backend's clock is `ahead` of the phone's, and returns what the app then knows of that. */
  async function ask(ahead: number, {method = 'POST', url = '/api/x', lasts = 0}: Partial<Record<string, any>> = {}) {
    const date = new Date(Date.now() + ahead).toUTCString()
    fetch.mockImplementation(async () => {
      // Moves the phone's clock on while the request is under way, so the date in the header is
      // already `lasts` milliseconds old on arrival.
      jest.setSystemTime(Date.now() + lasts)
      return new Response('{}', {headers: {date}})
    })
    await request(url, {method})
    return backendNow() - Date.now()
  }

  test("follows the backend's clock, also after somebody has put the phone's right", async () => {
    expect(await ask(HOUR)).toBe(HOUR)
    expect(await ask(-HOUR)).toBe(-HOUR)
    // Also puts the shared clock back to no difference, which the tests below start from.
    expect(await ask(0)).toBe(0)
  })

  // A GET isn't passed to the clock as fresh, and an address that doesn't begin with a slash
  // doesn't reach the clock at all.
  test.each([
    {why: 'an answer took long', ahead: 0, how: {lasts: 30_000}},
    {why: 'an answer comes from a cache', ahead: -HOUR, how: {method: 'GET'}},
    {why: 'another site answers', ahead: HOUR, how: {url: 'https://other.example.com/x'}},
  ])('stays as it is if $why', async ({ahead, how}) => expect(await ask(ahead, how)).toBe(0))
})

// Only a text that isn't empty counts as a message; everything else gives the fallback.
test.each([
  [{message: '库存不足'}, '库存不足'],
  [{message: ''}, '响应异常'],
  [{message: {text: 'no text'}}, '响应异常'],
  [null, '响应异常'],
])('the message of %j is %s', (from, text) => expect(getMessage(from, '响应异常')).toBe(text))
