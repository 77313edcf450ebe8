/** @jest-environment node */
import type {ShopRecord} from '@/api/item/shop'
import {visitor} from '../visitor'

/**
 * The outer `data` is the body of the answer, the inner one the list within the page.
 */
const find = async (query: object): Promise<ShopRecord[]> =>
  (await visitor()('POST /api/item/search/shop', query)).data.data

/**
 * Cases that use this place depend on its exact position, as do the distances in the next test.
 */
const home = {lat: 31.195861, lon: 121.479216}

// The ids are expected in exactly this order, so a case checks the sorting as well as the choice.
// From `home` store 301 comes before 302; from the place in the second case it is the other way
// round. In a list of ids, 305 and 9 drop out without an error. The last case asks for the second
// page of three, which leaves 304 out of the four shops of the first case.
test.each([
  {
    why: 'open stores, then shops that send parcels, but no mere counters',
    query: {location: home},
    ids: [301, 302, 303, 304],
  },
  {
    why: 'the nearest store first',
    query: {location: {lat: 31.21, lon: 121.47}, type: 'O2O', pageSize: 2},
    ids: [302, 301],
  },
  {why: 'in another town', query: {location: {lat: 39.9, lon: 116.4}}, ids: [303, 304]},
  {why: 'counters, when asked for', query: {type: 'POS'}, ids: [306]},
  {why: 'by name', query: {name: '梧桐'}, ids: [302]},
  {
    why: 'by name, even if the store’s riders don’t come this far',
    query: {name: '药房 银杏', location: home},
    ids: [312],
  },
  {
    why: 'stores with fast riders',
    query: {type: 'O2O', location: home, shipType: ['RAPID']},
    ids: [301],
  },
  {why: 'stores with riders', query: {type: 'O2O', location: home, shipType: ['CITY']}, ids: [301, 302]},
  {
    why: 'stores that hand out goods of the points mall',
    query: {type: 'REDEEM', shipType: ['SELF'], name: '梧桐'},
    ids: [302],
  },
  {why: 'by label', query: {shopLabel: ['PHARMACIST'], location: home}, ids: [301]},
  {
    why: 'all stores in town, if only stores are asked for',
    query: {type: 'O2O', location: {lat: 39.99, lon: 116.48}},
    ids: [325, 327, 326],
  },
  {
    why: 'shops by their ids, in this order',
    query: {ids: '303,305,9,301', location: {lat: null, lon: null}},
    ids: [303, 301],
  },
  {why: 'a later page', query: {location: home, page: {no: 2, size: 3}}, ids: [304]},
])('shops: $why', async ({query, ids}) => {
  expect((await find(query)).map(({id}) => id)).toEqual(ids)
})

test('stores tell their distance in kilometres, and warehouses tell none', async () => {
  // Matches the order of the first case above: 301 and 302 are stores, 303 and 304 send parcels
  // and have no distance.
  expect((await find({location: home})).map(({distance}) => distance)).toEqual([0.544, 1.86, undefined, undefined])
})

test('the page with the way to a store escapes names, and works without a starting point', async () => {
  // The commas in `from` stand for an empty position and name. The name in `to` carries markup,
  // encoded for the address.
  const {text} = await visitor()(`GET /sandbox/web/navigation?from=,,&to=121.48,31.2,${encodeURIComponent('<i>药房')}`)
  expect(text).toContain('&lt;i&gt;药房')
  // Empty coordinates must not end up as text in the page, nor may it state a travel time in
  // minutes (分钟), as there is no start to count from.
  expect(text).not.toMatch(/NaN|undefined|false|分钟/)
})
