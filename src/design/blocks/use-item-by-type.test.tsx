/*
 * Runs `useItemByType` on pages opened against the sandbox, and checks both the requests it sends
 * and the goods it returns. A small widget replaces the Activity and Home pages, takes its source
 * from the `given` store and adds an answer to `answers` at each render. The tests change the
 * source, the place or the behaviour of the backend, and then read the last answer through `now`
 * and `ids`, or look through the renders since a reset.
 */
import {screen} from '@testing-library/react-native'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, openPage, pass} from '@/testing/open-page'
import type {Sandbox} from '../../../sandbox/control-client'
import {useItemByType} from './use-item-by-type'
import type {ItemAnswer, ItemSource} from './use-item-by-type'
import {countExpected} from './use-picked-items'

const SEARCH = '/api/item/search/front-item'
const RECOMMEND = '/api/item/search/recommend-item'

const given = createStore<{source: ItemSource}>(() => ({source: {type: 'ITEMS'}}))
let answers: ItemAnswer[] = []
function MockWidget() {
  answers.push(useItemByType(useStore(given).source))
  return null
}
// Jest hoists this call above the imports, and lets the factory use an outer component only
// because its name begins with "mock" in some case.
jest.mock('@/pages/activity', () => ({__esModule: true, default: () => <MockWidget />}))
jest.mock('@/pages/home', () => ({__esModule: true, default: () => <MockWidget />}))

const now = () => answers.at(-1)!
const ids = () => now().items.map(({id}) => id)

const ask = (source: ItemSource) => change(() => given.setState({source}))

const place = {longitude: 121.48, latitude: 31.2, districts: ['310000', '310100', '310101', '310101020000']}
/**
 * Only the coordinates differ from `place`; the area codes stay, so a changed answer comes from
 * the position alone.
 */
const besideOtherStore = {...place, longitude: 121.47, latitude: 31.21}
const moveTo = (position: typeof place) => change(() => refresh('changedPosition', position))
const locate = () => refresh('changedPosition', place)
const area = {merchantId: 31, merchantIds: [31, 32]}

/**
 * The order matters: the place and the sandbox's data are ready before the page opens, and the
 * source comes last, so that its requests already carry the area. With the source before the area,
 * the tests that count requests would find additional ones.
 */
async function open(source: ItemSource, params = {}, before?: (sandbox: Sandbox) => unknown) {
  answers = []
  const prepare = (sandbox: Sandbox) => Promise.all([locate(), before?.(sandbox)])
  const page = await openPage('Activity', {path: '/trial', ...params}, {before: prepare, stored: {merchantId: '31'}})
  await change(() => refresh('merchantInfo', area))
  await ask(source)
  return {...page, bodies: (path = SEARCH) => page.sent(path).map(({body}) => body)}
}

const geoLocation = {lon: place.longitude, lat: place.latitude}
const located = {pageNo: 1, longitude: place.longitude, latitude: place.latitude, geoLocation}

test('the three lists of picked goods are requested separately, and shown in their order', async () => {
  const picked = {VARIETY: '104,106,101', MERCHANT: '90201', SHOP: '30102,20101', idsStr: '10103'}
  const {bodies} = await open({type: 'ITEMS', ...picked})
  // The order is shop, merchant, variety, whatever the order of the keys in `picked`. Six ids
  // bring five goods here, so each `pageSize` below counts the ids asked for, not the goods found.
  // `idsStr` is in no request, because the three lists aren't empty.
  expect(ids()).toEqual([30102, 20101, 10201, 10104, 10101])
  const all = {pageNo: 1, geoLocation, inStock: true, areaMerchantId: 31, areaMerchantIds: [31, 32]}
  expect(bodies()).toEqual([
    {...all, ids: ['30102', '20101'], pageSize: 2},
    {...all, itemIds: ['90201'], pageSize: 1, isDecoration: true},
    {...all, varietyIds: ['104', '106', '101'], pageSize: 3, isDecoration: true},
  ])

  await ask({type: 'ITEMS', idsStr: '10103'})
  expect(ids()).toEqual([10103])
})

// [] is truthy, but becomes '' as a text, and the empty entry is filtered out after the split. 0
// and false are falsy, and give an empty list at once.
test.each<{emptied: unknown}>([{emptied: []}, {emptied: 0}, {emptied: false}])(
  'the ids of an older page count beside lists of $emptied',
  async ({emptied}) => {
    const list = emptied as string
    const source = {type: 'ITEMS', SHOP: list, MERCHANT: list, VARIETY: list, idsStr: '10103,10104'} as const
    const {bodies} = await open(source)
    expect(ids()).toEqual([10103, 10104])
    // Both ids take the place of the shop items and share one request; the two empty lists send
    // none.
    expect(bodies()).toHaveLength(1)
    expect(countExpected(source)).toBe(2)
  },
)

// With a domain, the merchant is left out, and the place is sent only if `withLoc` is set. The
// text 'false' from a link must count as false, though it is a truthy string.
test.each([
  {why: 'anywhere', params: {}, body: {geoLocation, districts: place.districts, merchantId: '31'}},
  {why: 'on another site', params: {domain: 'a.test', withLoc: 'false'}, body: {domain: 'a.test'}},
  {
    why: 'on another site that wants the place',
    params: {domain: 'a.test', withLoc: true},
    body: {domain: 'a.test', geoLocation, districts: place.districts},
  },
  {why: 'in a shop', params: {}, shopInfo: {id: 302}, body: {shopId: 302}},
])('the intelligent search $why sends $body', async ({params, shopInfo, body}) => {
  const {bodies} = await open({type: 'INTELLIGENT', inStock: true, shopInfo}, params)
  expect(bodies(RECOMMEND)).toEqual([{pageNo: 1, pageSize: 20, inStock: true, ...body}])
  expect(ids()).toHaveLength(20)
})

const entries = (...objectIds: string[]) => objectIds.map((objectId) => ({objectId}))

// Picked goods set the page size by their number, here 2, while two categories still ask for 12
// goods. A category plan without entries must send nothing and still come to an end, or its grey
// cards would stay.
test.each([
  {plan: {itemList: entries('10106', '30101')}, body: {...located, ids: [10106, 30101], pageSize: 2}, count: 2},
  {
    plan: {dataMode: 'CATEGORY', itemList: entries('5', '7')},
    body: {...located, backCategoryIds: [5, 7], pageSize: 12},
    count: 12,
  },
  {
    plan: {dataMode: 'ALGORITHM'},
    body: {count: 12, intelligentRecommendScenes: 'HOME', geoLocation, merchantId: '31'},
    count: 12,
  },
  {plan: {dataMode: 'CATEGORY'}, body: undefined, count: 0},
] as const)('the launch schedule $plan sends $body', async ({plan, body, count}) => {
  const {bodies} = await open({type: 'PLAN', launchScheduleId: 9}, {}, (sandbox) =>
    sandbox.setData({launchSchedules: {9: {id: 9, ...plan}}}),
  )
  // The star covers both the search and the recommendations. If nothing was sent, `at(-1)` gives
  // undefined, which is the expected body of the last case.
  expect(bodies('/api/item/search/*-item').at(-1)).toEqual(body)
  expect(now()).toMatchObject({items: {length: count}, isPending: false})
})

test.each(['ITEM', 'ALGORITHM'] as const)(
  'nobody reads on another page that the goods of a launch schedule (%s) have failed',
  async (dataMode) => {
    const path = '/api/item/search/*-item'
    const {sent} = await open({type: 'PLAN', launchScheduleId: 9}, {}, async ({setData, trouble}) => {
      await setData({launchSchedules: {9: {id: 9, dataMode, itemList: entries('10106')}}})
      await trouble(path, {does: 'slow', ms: 1000})
      await trouble(path, {does: 'fail'})
    })
    // Without a request under way, the missing toast at the end would prove nothing.
    expect(sent(path)).not.toEqual([])
    await change(() => NavigationService.push('About'))
    // This outlasts the delay of 1000 ms, so the failure arrives while the other page is shown.
    await pass(1500)
    expect(screen.queryByTestId('toast-message')).toBeNull()
  },
)

test('a list of recommendations changes with the place, and without its id nothing is pending', async () => {
  await open({type: 'RECOMMEND', idsStr: '9', number: 2}, {}, (sandbox) =>
    sandbox.setData({recommendations: {9: {id: 9, productIds: [201, 101, 102]}}}),
  )
  // `number` is 2, so the third of the stored products, 102, is left out.
  expect(ids()).toEqual([10201, 10101])
  await moveTo(besideOtherStore)
  expect(ids()).toEqual([20201, 20101])
  await ask({type: 'RECOMMEND'})
  expect(now()).toMatchObject({items: [], isPending: false})
})

test('goods that stay the same in another place are not drawn again, even if the request fails', async () => {
  const {sandbox, bodies} = await open({type: 'ITEMS', SHOP: '30101', VARIETY: '503'})
  const {items} = now()
  answers = []
  // A new object with equal values must not count as another area: the requests stay at two.
  await change(() => refresh('merchantInfo', {...area}))
  expect(bodies()).toHaveLength(2)
  await moveTo(besideOtherStore)
  await sandbox.trouble(SEARCH, {does: 'offline'})
  await moveTo({...place, longitude: 121.5})
  // Two lists were asked for three times: at the start, beside the other store, and in the last
  // place, where both requests fail.
  expect(bodies()).toHaveLength(6)
  // Looks at every render since the reset. `items` is compared by identity, because an equal but
  // new array would already draw the goods again.
  expect(answers.filter((one) => one.items !== items || one.isPending || one.isOutdated)).toEqual([])
})

test('a late answer for the last place is ignored', async () => {
  const {sandbox} = await open({type: 'ITEMS', VARIETY: '101'})
  // Only the first move meets the slow answer. The second one overtakes it, and the late answer
  // arrives during the pause below.
  await sandbox.trouble(SEARCH, {does: 'slow', ms: 1000, times: 1})
  await moveTo({...place, longitude: 121.481})
  await moveTo(besideOtherStore)
  await pass(1500)
  expect(ids()).toEqual([20101])
})

test('the lists of two sources never mix, and a source that fails does not show the goods of the last one', async () => {
  const {sandbox} = await open({type: 'ITEMS', SHOP: '30101', VARIETY: '101'})
  await sandbox.trouble(SEARCH, {does: 'slow', ms: 1000, times: 1})
  await ask({type: 'ITEMS', SHOP: '30102', VARIETY: '102'})
  // The shop items are the slow list. As soon as one new list has come, the goods of the last
  // source go, so 30101 is not shown beside 10102.
  expect(ids()).toEqual([10102])
  await pass(1500)
  expect(ids()).toEqual([30102, 10102])

  await sandbox.trouble(SEARCH, {does: 'offline', times: 1})
  await ask({type: 'ITEMS', SHOP: '30103'})
  // The source's key has changed, so no earlier lists are kept for it, and a failed request no
  // longer counts as awaited.
  expect(now()).toMatchObject({items: [], isError: true, isPending: false})
  // The trouble was set for one request, so this repeat succeeds.
  await change(now().refetch)
  expect(ids()).toEqual([30103])
})

test('requests from Home name all merchants of the area, but no single one', async () => {
  // `open` always leads to Activity, so the source is set by hand before Home is drawn.
  given.setState({source: {type: 'ITEMS', SHOP: '30101'}})
  const {sent} = await openPage('Home', {}, {before: locate})
  // The area arrives after the page has opened, which is why the last request is the one to look
  // at.
  await change(() => refresh('merchantInfo', area))
  expect(sent(SEARCH).at(-1)?.body).toMatchObject({areaMerchantIds: [31, 32]})
  expect(sent(SEARCH).at(-1)?.body).not.toHaveProperty('areaMerchantId')
})
