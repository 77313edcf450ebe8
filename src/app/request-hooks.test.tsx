import {act, render, screen} from '@testing-library/react-native'
import {request, RequestError} from '@/api/request'
import {Portal} from '@/kit/portal'
import {chinese, getLangPackage} from '@/services/intl'
import {setTextLanguage} from '@/services/intl/texts'
import {NavigationService} from '@/services/navigation'
import {complete, initRequests, judge, unwrap} from './request-hooks'

const now = {base: 'https://mall.example.com', locale: 'zh-CN', route: {name: 'ItemDetail'}, merchantId: '31'}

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

test.each<
  [string, {url?: string; body?: unknown; route?: object; ignoreMerchantId?: boolean; merchantId?: null}, unknown]
>([
  ['a record', {body: {id: 1}}, {merchantId: '31', id: 1}],
  ['JSON', {body: '{"id":1}'}, '{"merchantId":"31","id":1}'],
  ['each record of a list', {body: '[{"id":1},{"merchantId":7}]'}, '[{"merchantId":"31","id":1},{"merchantId":7}]'],
  ['nothing that is no record', {body: '[1,2]'}, '[1,2]'],
  ['no other text', {body: '75%'}, '75%'],
  ['no form', {body: form}, form],
  ['no request without a body', {}, undefined],
  ['none that refuses it', {body: '{}', ignoreMerchantId: true}, '{}'],
  ['nothing asked by Home', {body: '{}', route: {name: 'Home'}}, '{}'],
  ['... under its other name', {body: '{}', route: {name: 'AliasHome'}}, '{}'],
  ['... but what it recommends', {body: '{}', route: {name: 'Home'}, url: RECOMMENDED}, '{"merchantId":"31"}'],
  ['nothing asked for Home', {body: '{}', route: {name: 'PoiMapPicker', params: {from: 'home'}}}, '{}'],
  ['the map of other pages', {body: '{}', route: {name: 'PoiMapPicker'}}, '{"merchantId":"31"}'],
  ['no page of another site', {body: '{}', route: {name: 'Activity', params: {domain: 'x'}}, url: RECOMMENDED}, '{}'],
  ['nothing before the first page', {body: '{}', route: undefined}, '{}'],
  ['a merchant nobody has chosen yet', {body: '{}', merchantId: null}, '{"merchantId":null}'],
])('the merchant goes with %s', (_, {url = '/api/x', body, ignoreMerchantId, ...situation}, sent) =>
  expect(complete(url, {body, ignoreMerchantId}, {...now, ...situation} as typeof now).options.body).toEqual(sent),
)

test.each([
  [{}, {'client-type': 'APP'}],
  [{isInternal: true, isForPoints: true, customerId: '5'}, {'Sale-Channel': 'INTERNAL'}],
  [{isInternal: false, isForPoints: true, customerId: '5'}, {'Touch-Point': 'POINT'}],
  [{customerId: '5'}, {'Sale-Channel': 'REPLACE', 'User-Id-Replace': '5'}],
])('in the mode %j the backend is told %j', (mode, told) => {
  const {headers} = complete('/api/x', {headers: {a: 'b', 'Accept-Language': 'fr'}}, {...now, ...mode}).options
  expect(headers).toEqual({a: 'b', ...told, 'design-site-locale': 'zh-CN', 'Accept-Language': 'zh-CN'})
})

test.each([
  [500, {}, {}, ['request.failed', '请求响应异常']],
  [401, {code: 'uc.login', message: '请先登录'}, {ignoreJudgeSuccess: true}, ['uc.login', '请先登录']],
  [200, {success: false, message: '库存不足'}, {}, ['request.failed', '库存不足']],
  [200, {data: 1}, {}, ['request.failed', '响应异常']],
  [200, [], {}, ['request.failed', '响应异常']],
])('status %s with %j and %j fails with %j', (status, json, options, [code, message]) => {
  const judging = () => judge(json, {status}, options)
  expect(judging).toThrow(new RequestError(code!, message!, status))
  expect(judging).toThrow(expect.objectContaining({code, status}))
})

test.each([
  [{success: true, data: 0, result: 5}, {}, 0],
  [{success: true, data: null, result: 5}, {}, 5],
  [{success: true, res: 'x'}, {}, 'x'],
  [{success: true}, {}, undefined],
  [{success: true, data: 1}, {ignoreConvertData: true}, {success: true, data: 1}],
  [{success: false, data: 1}, {ignoreJudgeSuccess: true}, 1],
  [[1], {ignoreJudgeSuccess: true}, [1]],
  [undefined, {}, undefined],
])('%j with %j answers %j', (json, options, answer) => {
  judge(json, {status: 200}, options)
  expect(unwrap(json, {}, options)).toEqual(answer)
})

describe('a person', () => {
  const fail = async (answer: object, options = {}) => {
    global.fetch = (async () => ({status: 200, text: async () => JSON.stringify(answer)})) as unknown as typeof fetch
    const ask = () => request('/api/x', options).catch(() => {})
    await act(() => Promise.all([ask(), ask()]))
  }

  beforeEach(async () => {
    jest.useFakeTimers()
    await initRequests()
    render(<Portal.Host />)
  })
  afterEach(() => {
    act(() => jest.runAllTimers())
    jest.useRealTimers()
  })

  test('reads the same message once, unless the request is quiet', async () => {
    await fail({message: '库存不足'}, {quiet: true})
    expect(screen.queryByText('库存不足')).toBeNull()
    await fail({message: '库存不足'})
    expect(screen.getAllByText('库存不足')).toHaveLength(1)
  })

  test('without a network is told so in their language', async () => {
    setTextLanguage(await getLangPackage('en-US'))
    global.fetch = () => Promise.reject(new TypeError('Network request failed'))
    await act(() => request('/api/x').catch(() => {}))
    setTextLanguage(chinese)
    expect(screen.getByText(/No connection/)).toBeTruthy()
  })

  test('with a frozen account is offered help once', async () => {
    await fail({code: 'uc.user.locked'})
    expect(screen.getAllByText('联系客服')).toHaveLength(1)
  })

  test('is led to the maintenance notice', async () => {
    const navigate = jest.spyOn(NavigationService, 'navigate')
    await fail({code: 'system.upgrading'}, {quiet: true})
    expect(navigate).not.toHaveBeenCalled()
    await fail({code: 'system.upgrading'})
    expect(navigate).toHaveBeenCalledWith('Upgrade')
  })
})
