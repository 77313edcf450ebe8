/*
 * Checks what some endpoint functions really send: address, method, body and headers. `fetch` is
 * replaced by a mock that answers `{}`, and `beforeSend` passes each request on unchanged, so a
 * test can look at a request at either stage. The tests share both mocks, so each one looks only
 * at the last call.
 */
import {getMarketingActivities} from './basic/marketing'
import {getApiDistributeConfigDetail} from './distribute/distributor'
import {getApiItemContentArticlePage} from './item/article'
import {postApiItemSearchShop} from './item/shop'
import {initRequestConfig} from './request'
import {postApiImage} from './trade/prescription-image'
import {putApiUserAdminFreezeById} from './uncalled/user'

/**
 * Each call makes a new `Response`, because the body of a response can be read only once.
 */
const send = jest.fn(async (_: string, _init: RequestInit) => new Response('{}'))
const beforeSend = jest.fn(async (url: string, options: object) => ({url, options}))

beforeAll(() => {
  global.fetch = send as unknown as typeof fetch
  initRequestConfig({beforeSend, onReceive() {}, convertData: (json) => json, onError() {}, onUnauthorized() {}})
})

/**
 * Takes the merchant as it stands in the encoded address: the space in ' 7' becomes "+", while
 * 'none' is not a number and leaves the value empty.
 */
const popUps = (merchantId: string) => `/api/basic/play-up/get?channel=NORMAL&site=HOME_PAGE&merchantId=${merchantId}`
/**
 * Frozen, so that a function that wrote its own status into the caller's object would throw. The
 * status differs from "PUBLISHED" to show that the caller's value is replaced.
 */
const shared = Object.freeze({categoryId: 3, status: 'EDITING'})

test.each<[string, () => Promise<unknown>, string]>([
  ['pop-ups of a merchant', () => getMarketingActivities({site: 'HOME_PAGE', merchantId: ' 7'}), popUps('+7')],
  ['pop-ups of the mall', () => getMarketingActivities({site: 'HOME_PAGE', merchantId: 'none'}), popUps('')],
  ["the mall's distribution", () => getApiDistributeConfigDetail(''), '/api/distribute/config/detail'],
  [
    'the distribution of a distributor whom a link names',
    () => getApiDistributeConfigDetail('1&a=b'),
    '/api/distribute/config/detail?distributorId=1%26a%3Db',
  ],
  [
    'only published articles',
    () => getApiItemContentArticlePage(shared),
    '/api/item/content/article/page?categoryId=3&status=PUBLISHED',
  ],
  [
    'articles without a filter',
    () => getApiItemContentArticlePage({}),
    '/api/item/content/article/page?status=PUBLISHED',
  ],
  [
    'a picture whose address is encoded already',
    () => postApiImage({url: 'https%3A%2F%2Fa.example%2F1.png'}),
    '/api/image/getImageBase64?url=https%3A%2F%2Fa.example%2F1.png',
  ],
])('asks for %s', async (_, ask, url) => {
  await ask()
  expect(send).toHaveBeenLastCalledWith(url, expect.objectContaining({method: 'GET', body: undefined}))
})

test('the payload of a search for shops can switch the merchant off', async () => {
  await postApiItemSearchShop({name: '澄和', ignoreMerchantId: true})
  // `ignoreMerchantId` has moved from the payload to the options, so the body holds the name
  // alone.
  const sent = expect.objectContaining({body: '{"name":"澄和"}', ignoreMerchantId: true})
  expect(beforeSend).toHaveBeenLastCalledWith('/api/item/search/shop', sent)
})

test('a value in the path can travel as a header too', async () => {
  await putApiUserAdminFreezeById({id: 9})
  // The number 9 becomes the text '9' in the header and also ends the path, which leaves no body.
  const sent = expect.objectContaining({method: 'PUT', headers: {id: '9'}, body: undefined})
  expect(send).toHaveBeenLastCalledWith('/api/user/admin/freeze/9', sent)
})
