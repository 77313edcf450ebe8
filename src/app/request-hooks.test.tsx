/*
 * Checks the request hooks in two ways. The tables call `complete`, `checkAnswer` and `unwrap`
 * directly with made-up situations and answers. The last group installs the hooks with
 * `initRequests`, replaces `fetch` and looks at what a person sees after a failure.
 */
import {act, render, screen} from '@testing-library/react-native'
import {request, RequestError} from '@/api/request'
import {Portal} from '@/kit/portal'
import {chinese, getLangPackage} from '@/services/intl'
import {setTextLanguage} from '@/services/intl/texts'
import {NavigationService} from '@/services/navigation'
import {complete, initRequests, checkAnswer, unwrap} from './request-hooks'

/**
 * The usual situation: a page that is neither Home nor of another site, with a known merchant. The
 * tests below replace single fields of it.
 */
const now = {base: 'https://mall.example.com', locale: 'zh-CN', route: {name: 'ItemDetail'}, merchantId: '31'}

// The last row has a full address inside its query. It still gets the base, because only the start
// of the text decides.
test.each([
  ['/api/x', 'https://mall.example.com/api/x'],
  ['https://other.example.com/x', 'https://other.example.com/x'],
  [
    '/api/image?url=https://other.example.com/a.png',
    'https://mall.example.com/api/image?url=https://other.example.com/a.png',
  ],
])('%s is asked at %s', (url, address) => expect(complete(url, {}, now).url).toBe(address))

const RECOMMENDED = '/api/item/search/recommend-item'
const form = new FormData()

// Whatever a row holds besides `url`, `body` and `ignoreMerchantId` replaces a field of `now`. So
// `route: undefined` takes the route away, and `merchantId: null` stands for a merchant not known
// yet. JSON bodies are compared as text, so the order of the fields counts: the added `merchantId`
// comes first.
test.each<
  [string, {url?: string; body?: unknown; route?: object; ignoreMerchantId?: boolean; merchantId?: null}, unknown]
>([
  ['a record gets it', {body: {id: 1}}, {merchantId: '31', id: 1}],
  ['JSON gets it', {body: '{"id":1}'}, '{"merchantId":"31","id":1}'],
  [
    'each record of a list gets it, unless it names a merchant',
    {body: '[{"id":1},{"merchantId":7}]'},
    '[{"merchantId":"31","id":1},{"merchantId":7}]',
  ],
  ['a list of numbers stays as it is', {body: '[1,2]'}, '[1,2]'],
  ['a text that isn’t JSON stays as it is', {body: '75%'}, '75%'],
  ['a form stays as it is', {body: form}, form],
  ['a request without a body gets none', {}, undefined],
  ['`ignoreMerchantId` leaves it out', {body: '{}', ignoreMerchantId: true}, '{}'],
  ['Home leaves it out', {body: '{}', route: {name: 'Home'}}, '{}'],
  ['the Home of the local stores leaves it out', {body: '{}', route: {name: 'AliasHome'}}, '{}'],
  ['the recommendations on Home get it', {body: '{}', route: {name: 'Home'}, url: RECOMMENDED}, '{"merchantId":"31"}'],
  ['the map that Home opens leaves it out', {body: '{}', route: {name: 'PoiMapPicker', params: {from: 'home'}}}, '{}'],
  ['the map that another page opens gets it', {body: '{}', route: {name: 'PoiMapPicker'}}, '{"merchantId":"31"}'],
  [
    'a page of another site leaves it out',
    {body: '{}', route: {name: 'Activity', params: {domain: 'x'}}, url: RECOMMENDED},
    '{}',
  ],
  ['requests before the first page leave it out', {body: '{}', route: undefined}, '{}'],
  ['it is null before a merchant is known', {body: '{}', merchantId: null}, '{"merchantId":null}'],
])('the merchant’s id in a request: %s', (_, {url = '/api/x', body, ignoreMerchantId, ...situation}, sent) =>
  expect(complete(url, {body, ignoreMerchantId}, {...now, ...situation} as typeof now).options.body).toEqual(sent),
)

// The second and third rows set several modes at once, to fix which one wins: internal before
// points mall, and points mall before customer.
test.each([
  [{}, {'client-type': 'APP'}],
  [{isInternal: true, isPointsMall: true, customerId: '5'}, {'Sale-Channel': 'INTERNAL'}],
  [{isInternal: false, isPointsMall: true, customerId: '5'}, {'Touch-Point': 'POINT'}],
  [{customerId: '5'}, {'Sale-Channel': 'REPLACE', 'User-Id-Replace': '5'}],
])('in the mode %j the backend is told %j', (mode, told) => {
  // The caller's `a` has to survive, but its `fr` has to give way to the app's language.
  const {headers} = complete('/api/x', {headers: {a: 'b', 'Accept-Language': 'fr'}}, {...now, ...mode}).options
  expect(headers).toEqual({a: 'b', ...told, 'design-site-locale': 'zh-CN', 'Accept-Language': 'zh-CN'})
})

/**
 * The id of a message that reads 登记失败 in Chinese, which the rows below expect when the answer
 * brings no text of its own.
 */
const refusal = 'needRegister.failed'

// A row holds the status, the answer, the options, and then the code and message of the error. An
// `error` of `true` or `500` isn't text, so the general message is shown instead. An empty list
// fails as well, because it has no `success`.
test.each([
  [500, {}, {}, ['request.failed', '请求响应异常']],
  [401, {code: 'uc.login', message: '请先登录'}, {ignoreJudgeSuccess: true}, ['uc.login', '请先登录']],
  [200, {success: false, message: '库存不足'}, {}, ['request.failed', '库存不足']],
  [200, {data: 1}, {}, ['request.failed', '响应异常']],
  [200, {success: false, error: '库存不足'}, {}, ['request.failed', '库存不足']],
  [200, {success: false, error: true}, {}, ['request.failed', '响应异常']],
  [200, [], {}, ['request.failed', '响应异常']],
  [200, {success: true, message: 'OK', data: false}, {refusal}, ['request.refused', '登记失败']],
  [200, {success: true, data: 0}, {refusal}, ['request.refused', '登记失败']],
  [200, {success: true, data: {operationFlag: false}}, {refusal}, ['request.refused', '登记失败']],
  [200, {success: true, data: {success: false, msg: '已评价'}}, {refusal}, ['request.refused', '已评价']],
  [200, {success: true, data: {error: '验证码错误'}}, {refusal}, ['request.refused', '验证码错误']],
  [200, {success: true, data: {error: 500}}, {refusal}, ['request.refused', '登记失败']],
] as const)('status %s with %j and %j fails with %j', (status, json, options, [code, message]) => {
  const check = () => checkAnswer(json, {status}, options)
  // Given an error, `toThrow` compares the message but not the code or the status, so the next
  // line checks those.
  expect(check).toThrow(new RequestError(code, message, status))
  expect(check).toThrow(expect.objectContaining({code, status}))
})

// Answers that pass the check, and what the caller then gets. `data` of 0 or `false` is an answer
// of its own, while `null` gives way to `result`. Without `refusal`, `false` isn't taken for a
// refusal.
test.each([
  [{success: true, data: 0, result: 5}, {}, 0],
  [{success: true, data: null, result: 5}, {}, 5],
  [{success: true, res: 'x'}, {}, 'x'],
  [{success: true}, {refusal}, undefined],
  [{success: true, data: {operationFlag: null, error: ''}}, {refusal}, {operationFlag: null, error: ''}],
  [{success: true, data: false}, {}, false],
  [{success: true, data: 1}, {ignoreConvertData: true}, {success: true, data: 1}],
  [{success: false, data: 1}, {ignoreJudgeSuccess: true}, 1],
  [[1], {ignoreJudgeSuccess: true}, [1]],
  [undefined, {}, undefined],
] as const)('%j with %j answers %j', (json, options, answer) => {
  // This must not throw. It runs with the same options as `unwrap`, as both do for a real request.
  checkAnswer(json, {status: 200}, options)
  expect(unwrap(json, {}, options)).toEqual(answer)
})

// None of these answers says no, but none proves success either: `null` is empty, a flag of `null`
// isn't `true`, and the last has no `success` at all. The error therefore carries 500, although
// the answer came with 200.
test.each([
  [true, null],
  ['operationFlag', {operationFlag: null}],
  ['success', {msg: '评价成功'}],
] as const)('if the answer has to hold %j, the request may have been done with %j, or not', (needsData, data) => {
  const check = () => checkAnswer({success: true, data}, {status: 200}, {refusal, needsData})
  expect(check).toThrow(expect.objectContaining({message: '登记失败', status: 500}))
})

describe('after a failed request, a person', () => {
  const fail = async (answer: object, options = {}) => {
    // A new `Response` is made for each call, because a body can be read only once and `fail` asks
    // twice.
    global.fetch = async () => Response.json(answer)
    const ask = () => request('/api/x', options).catch(() => {})
    // Two requests fail together, so the tests can see that a message or a dialog doesn't appear
    // twice.
    await act(() => Promise.all([ask(), ask()]))
  }

  beforeEach(async () => {
    // The clock has to be fake before anything is drawn, so that `afterEach` can run out the
    // timers that the messages start.
    jest.useFakeTimers()
    await initRequests()
    render(<Portal.Host />)
  })
  afterEach(() => {
    // Anything still waiting ends here, before the real clock returns, and doesn't reach into the
    // next test.
    act(() => jest.runAllTimers())
    jest.useRealTimers()
  })

  test('reads the same message once, unless the request is quiet', async () => {
    // The quiet request goes first, since after the other one the text would be on the screen
    // anyway.
    await fail({message: '库存不足'}, {quiet: true})
    expect(screen.queryByText('库存不足')).toBeNull()
    await fail({message: '库存不足'})
    expect(screen.getAllByText('库存不足')).toHaveLength(1)
  })

  test('without a network is told so in their language', async () => {
    setTextLanguage(await getLangPackage('en-US'))
    // `fetch` rejects with a `TypeError` when there is no network, so no answer and no status
    // arrive.
    global.fetch = () => Promise.reject(new TypeError('Network request failed'))
    await act(() => request('/api/x').catch(() => {}))
    // Chinese is set again before the check, so that a failing check doesn't leave English to the
    // tests that follow. The message is already drawn and stays English.
    setTextLanguage(chinese)
    expect(screen.getByText(/No connection/)).toBeTruthy()
  })

  test('with a frozen account is offered help once', async () => {
    // This answer has no `success`, so both requests also fail in the usual way, beside the
    // dialog.
    await fail({code: 'uc.user.locked'})
    expect(screen.getAllByText('联系客服')).toHaveLength(1)
  })

  test('is led to the maintenance notice', async () => {
    const navigate = jest.spyOn(NavigationService, 'navigate')
    await fail({code: 'system.upgrading'}, {quiet: true})
    // A quiet request mustn't take the person away from their page, even for maintenance.
    expect(navigate).not.toHaveBeenCalled()
    await fail({code: 'system.upgrading'})
    expect(navigate).toHaveBeenCalledWith('Upgrade')
  })
})
