/** @jest-environment node */
import type {FrontItem} from '@/api/item/search'
import {visitor} from '../visitor'

async function find(query: object, ask = visitor(), headers?: Record<string, string>): Promise<FrontItem[]> {
  return (await ask('POST /api/item/search/front-item', {pageSize: 999, ...query}, headers)).data.data
}

const ibuprofen = {keyword: '布洛芬'}

test.each([
  {why: 'the nearest store, and by parcel', query: ibuprofen, ids: [10101, 30101]},
  {why: 'beside the other store', query: {...ibuprofen, geoLocation: {lat: 31.21, lon: 121.47}}, ids: [20101, 30101]},
  {why: 'out of reach of stores', query: {...ibuprofen, geoLocation: {lat: 31.2286, lon: 121.5225}}, ids: [30101]},
  {why: 'inside one shop', query: {...ibuprofen, shopId: '302'}, ids: [20101]},
  {why: 'the nearest store that has it', query: {keyword: '碳酸钙d3', inStock: true}, ids: [21208, 31208]},
  {why: 'a category', query: {frontCategoryId: 50211, shopId: 301}, ids: [10202, 10201]},
  {why: 'not what is off the shelf', query: {keyword: '银翘'}, ids: []},
  {why: 'no gifts', query: {keyword: '药盒'}, ids: []},
  {why: 'picked by hand, in their order', query: {ids: ['30102', 7, '10101', 20101]}, ids: [30102, 10101, 20101]},
  {why: 'varieties, where they are in stock', query: {varietyIds: ['1208', 503, 106]}, ids: [21208, 40503, 10106]},
  {why: 'items of the area’s merchants', query: {itemIds: [90102, 90204], areaMerchantIds: [32]}, ids: [30102]},
])('search: $why', async ({query, ids}) => {
  expect((await find(query)).map(({id}) => id)).toEqual(ids)
})

test.each([
  {where: 'near the first store', geoLocation: undefined},
  {where: 'near the other', geoLocation: {lat: 31.225, lon: 121.46}},
])('$where, no category shows two offers of one product side by side', async ({geoLocation}) => {
  const ask = visitor()
  const {categories} = await ask('GET /sandbox/data')
  const twins = []
  for (const frontCategoryId of Object.keys(categories)) {
    const cards = await find({frontCategoryId, geoLocation, inStock: true}, ask)
    twins.push(...cards.filter(({itemId}, place) => itemId === cards[place + 1]?.itemId).map(({name}) => name))
  }
  expect(twins).toEqual([])
})

test('every hot word finds something', async () => {
  const ask = visitor()
  const {hotWords} = await ask('GET /sandbox/data')
  for (const {key} of hotWords) expect([key, await find({keyword: key}, ask)]).not.toEqual([key, []])
})

test.each([
  {id: 10105, card: {validMedicalInsuranceItem: true}},
  {id: 10106, card: {inStock: 0}},
  {id: 10204, card: {distributeMode: ['COLD_CHAIN_SELF_RAPID']}},
  {id: 10301, card: {campaigns: [{playType: 'FULL_DEDUCTION', playTags: '满99减10'}]}},
  {id: 10505, card: {lowPrc: 88, campaigns: [{playType: 'MEMBERBENEFITS', memberPrice: 79.2}]}},
  {id: 10601, card: {salePrc: 49, discountPrice: 34.3, playType: 'GROUP_PURCHASING', playTags: 2}},
  {id: 10701, card: {lowPrc: 229, highPrc: 309}},
  {id: 11203, card: {lowPrc: 79, highPrc: 79}},
  {id: 11301, card: {businessType: 'WEIGH', salePrc: 6.8, sku: {adjustStep: 1, marketingUnit: '两'}}},
])('the card of $id', async ({id, card}) => {
  expect(await find({ids: [id]})).toMatchObject([card])
})

test('a card offers the next pack when the first is sold out', async () => {
  const ask = visitor()
  await ask('POST /sandbox/data', {shopSkus: {101011: {stock: 0}}})
  const [card] = await find({ids: [10101]}, ask)
  expect(card).toMatchObject({defaultSkuId: 101012, name: '布洛芬缓释胶囊 0.3g×48粒', salePrc: 42.2, inStock: 1})
  expect(card.frontSkuList?.[0]).toEqual({generalCode: 'SG1012'})
})

test('the points mall lists what has a price in points', async () => {
  const cards = await find({shopId: 301}, visitor(), {'Touch-Point': 'POINT'})
  expect(cards.map(({pointPriceType, pointPrc, cashPrc}) => [pointPriceType, pointPrc, cashPrc]).sort()).toEqual([
    ['POINT', 329, 0],
    ['POINT_CASH', 203, 8.7],
    ['POINT_TURN_CASH', 0, 199],
  ])
})

test('in the in-house mall a card’s own price is what staff pay', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: '19900005678'})
  expect(await find({ids: [10601, 10102, 10801]}, ask, {'Sale-Channel': 'INTERNAL'})).toMatchObject([
    {salePrc: 34.3, originalPrc: 49, playType: 'GROUP_PURCHASING'},
    {salePrc: 10.8, originalPrc: 13.5},
    {originalPrc: null},
  ])
})

test('flash sales follow the clock, and come round every day', async () => {
  const ask = visitor()
  const onSaleAfter = async (hours: number) => {
    await ask('POST /sandbox/clock', {seconds: hours * 3600})
    const cards = await find({ids: [11101, 11102, 11103]}, ask)
    return cards.filter(({playType}) => playType === 'SECKILL').map(({id}) => id)
  }
  expect(await onSaleAfter(0)).toEqual([11101])
  expect(await onSaleAfter(8)).toEqual([11102])
  expect(await onSaleAfter(8)).toEqual([11103])
  expect(await onSaleAfter(8 + 5 * 24)).toEqual([11101])
})
