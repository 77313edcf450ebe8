/** @jest-environment node */
import type {FrontItem} from '@/api/item/search'
import {getLowPrice} from '@/utils/price'
import {visitor} from '../visitor'

/**
 * Posts a search and unwraps two layers named data, the reply's and the page's. The default for
 * ask is evaluated on each call, so a search without one gets a new visitor. Tests that change the
 * clock, the stock or the login pass their own, so that the search runs against that change.
 */
async function find(query: object, ask = visitor(), headers?: Record<string, string>): Promise<FrontItem[]> {
  // A page size of 999 keeps long results on one page, since several tests compare or count whole
  // lists. The query is spread after it, so a test can still ask for another size.
  return (await ask('POST /api/item/search/front-item', {pageSize: 999, ...query}, headers)).data.data
}

/**
 * Rows that add a position or a shop spread this into a new object. Its type also describes a
 * suggested word further down.
 */
const ibuprofen = {keyword: '布洛芬'}

// The ids stand in the order in which the cards must come. Numbers and strings are mixed on
// purpose in the queries: ['30102', 7, '10101', 20101] must give 30102, 10101 and 20101, so the
// order asked for is kept and an id without a result leaves no gap.
test.each([
  {why: 'one offer from the nearest store, and one by parcel', query: ibuprofen, ids: [10101, 30101]},
  {
    why: 'a shopper near the other store',
    query: {...ibuprofen, geoLocation: {lat: 31.21, lon: 121.47}},
    ids: [20101, 30101],
  },
  {
    why: 'a shopper whom no store reaches',
    query: {...ibuprofen, geoLocation: {lat: 31.2286, lon: 121.5225}},
    ids: [30101],
  },
  {why: 'inside one shop', query: {...ibuprofen, shopId: '302'}, ids: [20101]},
  {
    why: 'the nearest store that has the product in stock',
    query: {keyword: '碳酸钙d3', inStock: true},
    ids: [21208, 31208],
  },
  {why: 'a category', query: {frontCategoryId: 50211, shopId: 301}, ids: [10202, 10201]},
  {why: 'nothing that is off the shelf', query: {keyword: '银翘'}, ids: []},
  {why: 'no gifts', query: {keyword: '药盒'}, ids: []},
  {why: 'items by their ids, in this order', query: {ids: ['30102', 7, '10101', 20101]}, ids: [30102, 10101, 20101]},
  {why: 'all words, in any order', query: {keyword: ' 颗粒 感冒发热  感冒灵 '}, ids: [30102, 10102]},
  {
    why: 'a name with the size of the pack, as on a card',
    query: {keyword: '布洛芬缓释胶囊 0.3g×24粒', shopId: 301},
    ids: [10101],
  },
  {why: 'the name of a brand', query: {keyword: '拾光医疗 血压', shopId: 301}, ids: [10702]},
  {why: 'a very long text with special characters', query: {keyword: `100%&#${'长'.repeat(500)}`}, ids: []},
  {why: 'several shops', query: {...ibuprofen, shopIds: ['302', 304]}, ids: [20101]},
  {why: 'one type of shop', query: {...ibuprofen, shopType: 'B2C'}, ids: [30101]},
  {why: 'shops that the mall doesn’t run itself', query: {shopBusinessType: 'POP'}, ids: [40503]},
  {why: 'goods from abroad', query: {commerceType: 'CROSS_BORDER_COMMERCE_BONDED'}, ids: [40503]},
  {why: 'a campaign', query: {campaignId: 813}, ids: [30702, 10702]},
  {why: 'a coupon’s goods', query: {couponId: 8241}, ids: [31106]},
  {why: 'a coupon that doesn’t exist', query: {couponId: 1}, ids: []},
  {
    why: 'goods that have one of the chosen values of each attribute',
    query: {keyword: '退热', shopId: 301, attributes: ['剂型:片剂', '剂型:贴剂', '适用人群:儿童']},
    ids: [10104],
  },
  {
    why: 'the same, chosen in English',
    query: {keyword: '退热', shopId: 301, attributes: ['Form:Tablets', 'Form:Plasters', 'For:Children']},
    ids: [10104],
  },
  {
    why: 'a shop’s own categories',
    query: {shopId: 302, shopCategoryId: 50211, shopCategoryIds: [50211]},
    ids: [20202, 20201],
  },
  {
    why: 'products by their ids, from shops that have them in stock',
    query: {varietyIds: ['1208', 503, 106]},
    ids: [21208, 40503, 10106],
  },
  {why: 'items of the area’s merchants', query: {itemIds: [90102, 90204], areaMerchantIds: [32]}, ids: [30102]},
])('search: $why', async ({query, ids}) => {
  // Comparing the mapped ids with toEqual fails on a missing, an additional or a misplaced item,
  // and for the rows with an empty list on any result.
  expect((await find(query)).map(({id}) => id)).toEqual(ids)
})

// The first row gives no position, so the search has to fall back on one of its own.
test.each([
  {where: 'near the first store', geoLocation: undefined},
  {where: 'near the other', geoLocation: {lat: 31.225, lon: 121.46}},
])('$where, no category shows two offers of one product side by side', async ({geoLocation}) => {
  // The same visitor lists the categories and searches them, so both calls read the same data.
  const ask = visitor()
  const {categories} = await ask('GET /sandbox/data')
  const twins = []
  for (const frontCategoryId of Object.keys(categories)) {
    const cards = await find({frontCategoryId, geoLocation, inStock: true}, ask)
    // Each card is compared with the one after it: items a, b, b give one twin, at place 1. The
    // last card has no successor, and ?. turns that into undefined instead of an error. Names are
    // collected rather than counted, so that a failure tells which products are doubled.
    twins.push(...cards.filter(({itemId}, place) => itemId === cards[place + 1]?.itemId).map(({name}) => name))
  }
  expect(twins).toEqual([])
})

// The merchant comes once as a number and once as a string, because links carry it as text.
test.each([
  {merchantId: 31, id: 10101},
  {merchantId: '32', id: 30101},
])('a link to a product of merchant $merchantId finds it in their shop $id', async ({merchantId, id}) => {
  // With a varietyId, a shopId of 1 means no particular shop, and the shopItemId is passed over.
  // So only the merchant can decide between 10101 and 30101.
  const link = {varietyId: 101, merchantId, shopId: 1, shopItemId: 1}
  expect((await visitor()('POST /api/item/shopItem/static', link)).data).toMatchObject({id})
})

test('scanning a barcode finds this very pack', async () => {
  // For arrays, toMatchObject also compares the length, so exactly two offers must come back. The
  // first two barcodes lead to the same product, and only defaultSkuId tells the packs apart:
  // 101011 for one, 101012 for the other.
  expect(await find({barcode: '6901234567892'})).toMatchObject([{id: 10101, defaultSkuId: 101011}, {id: 30101}])
  expect(await find({barcode: '6901234567908'})).toMatchObject([{defaultSkuId: 101012}, {defaultSkuId: 301012}])
  expect(await find({barcode: '6909999999999'})).toEqual([])
})

/**
 * An item without a price becomes NaN. Math.min and Math.max then give NaN too, and the test of
 * the price range fails instead of passing over that item.
 */
const priceOf = (item: FrontItem) => getLowPrice(item) ?? NaN

// The direction turns one comparison into both orders. For the newest items, only the last two
// digits of the id count: 10204 gives 4 and 30103 gives 3, so 10204 comes first.
test.each([
  {sortType: 'PRICE_ASC', of: priceOf, direction: 1},
  {sortType: 'PRICE_DESC', of: priceOf, direction: -1},
  {sortType: 'NEW_ITEM_DESC', of: ({id}: FrontItem) => id % 100, direction: -1},
])('$sortType sorts by the values that the cards show', async ({sortType, of, direction}) => {
  const values = (await find({sortType})).map(of)
  // An empty or tiny list would count as sorted whatever the search did, so the size is checked
  // first.
  expect(values.length).toBeGreaterThan(100)
  // toSorted returns a copy, so the order received stays intact for the comparison. Values are
  // compared, not ids, which leaves items of equal value free to come in either order.
  expect(values).toEqual(values.toSorted((one, other) => direction * (one - other)))
})

test('the price range applies to the reduced prices on the cards', async () => {
  const prices = (await find({lowPrc: 20, highPrc: 30})).map(priceOf)
  // Without any prices, Math.min gives Infinity and Math.max -Infinity, and both range checks
  // would hold. The check of the length rules that out.
  expect([Math.min(...prices) >= 20, Math.max(...prices) <= 30, prices.length > 20]).toEqual([true, true, true])
  // The sale price of 49 lies outside 34 to 35, so only a reduced price can have brought this item
  // into the range.
  expect(await find({lowPrc: 34, highPrc: 35, keyword: '头茬枸杞', shopId: 301})).toMatchObject([{salePrc: 49}])
})

test('each offered filter finds some of the results', async () => {
  const ask = visitor()
  const query = {keyword: '感冒发热', pageSize: 999}
  const {data} = await ask('POST /api/item/search/smart/front-item', {...query, fetchAggregation: true})
  // The single business type must count as many items as the whole result has, which also shows
  // that the counts cover everything found.
  expect(data).toMatchObject({
    shopTypes: [{key: 'O2O'}, {key: 'B2C'}],
    shopBusinessTypes: [{key: 'SELF_SUPPORT', count: data.total}],
  })
  // Each filter is applied alone on top of the same keyword. Categories and brands need at least
  // one result, while an attribute must leave exactly as many as its count promised.
  for (const {key} of data.frontCategories) expect(await find({...query, frontCategoryId: key}, ask)).not.toEqual([])
  for (const {key} of data.brands) expect(await find({...query, brandIds: [key]}, ask)).not.toEqual([])
  // An attribute is sent back as its group and name joined by a colon, the form that the search
  // takes, as in 剂型:片剂.
  for (const {group, nameAndCounts} of data.attributes)
    for (const {name, count} of nameAndCounts)
      expect(await find({...query, attributes: [`${group}:${name}`]}, ask)).toHaveLength(count)
})

test('every suggested word finds something', async () => {
  const ask = visitor()
  // The reply holds objects with one keyword each, which are reduced to plain strings for the
  // comparisons.
  const suggest = async (keyword: string) =>
    (await ask('POST /api/item/search/suggest', {keyword, pageSize: 10})).data.map(
      (word: typeof ibuprofen) => word.keyword,
    )
  expect(await suggest('鱼油')).toEqual(['鱼油与辅酶', '深海鱼油软胶囊'])
  expect(await suggest('银翘')).toEqual([]) // This product isn't sold any more.
  for (const keyword of await suggest('会')) expect(await find({keyword}, ask)).not.toEqual([])
})

test('every hot word finds something', async () => {
  const ask = visitor()
  const {hotWords} = await ask('GET /sandbox/data')
  // The word stands on both sides only so that a failure shows which one found nothing.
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
])('the card of item $id shows its offers', async ({id, card}) => {
  // Only the fields named in the row are compared, but the list must hold exactly one card.
  expect(await find({ids: [id]})).toMatchObject([card])
})

test('a card offers the next pack when the first is sold out', async () => {
  const ask = visitor()
  // Only the stock of one pack is sent. The second pack keeps its name, price and stock, as the
  // card shows afterwards.
  await ask('POST /sandbox/data', {shopSkus: {101011: {stock: 0}}})
  const [card] = await find({ids: [10101]}, ask)
  expect(card).toMatchObject({defaultSkuId: 101012, name: '布洛芬缓释胶囊 0.3g×48粒', salePrc: 42.2, inStock: 1})
  // Unlike toMatchObject above, toEqual rejects further defined fields, so this entry may hold
  // nothing but its code.
  expect(card.frontSkuList?.[0]).toEqual({generalCode: 'SG1012'})
})

test('the points mall lists only goods with a price in points', async () => {
  const cards = await find({shopId: 301}, visitor(), {'Touch-Point': 'POINT'})
  // Without a comparator, sort compares the rows as text, such as 'POINT,329,0'. A comma comes
  // before an underscore, so POINT stands before POINT_CASH. The expected rows follow that order,
  // not the order of the search.
  expect(cards.map(({pointPriceType, pointPrc, cashPrc}) => [pointPriceType, pointPrc, cashPrc]).sort()).toEqual([
    ['POINT', 329, 0],
    ['POINT', 590, 0],
    ['POINT_CASH', 203, 8.7],
    ['POINT_TURN_CASH', 0, 199],
  ])
})

test('in the staff’s own mall, a card shows the price for staff', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: '19900005678'})
  // Both prices are four fifths of the original: 49 × 0.8 = 39.2 and 13.5 × 0.8 = 10.8. The cards
  // keep the order of the ids, 10601 first.
  expect(await find({ids: [10601, 10102]}, ask, {'Sale-Channel': 'INTERNAL'})).toMatchObject([
    {salePrc: 39.2, originalPrc: 49}, // Staff can't join the group that pays 34.3.
    {salePrc: 10.8, originalPrc: 13.5},
  ])
})

test('flash sales take turns, and come back every day', async () => {
  const ask = visitor()
  const onSaleAfter = async (hours: number) => {
    // The clock moves on from where the last call left it, so the four calls stand at 0, 8, 16 and
    // 144 hours. The last is exactly six days after the first, which brings back the first sale.
    await ask('POST /sandbox/clock', {seconds: hours * 3600})
    const cards = await find({ids: [11101, 11102, 11103]}, ask)
    // All three items can be found at any hour, so the play type tells which one is on sale now.
    return cards.filter(({playType}) => playType === 'SECKILL').map(({id}) => id)
  }
  expect(await onSaleAfter(0)).toEqual([11101])
  expect(await onSaleAfter(8)).toEqual([11102])
  expect(await onSaleAfter(8)).toEqual([11103])
  expect(await onSaleAfter(8 + 5 * 24)).toEqual([11101])
})
