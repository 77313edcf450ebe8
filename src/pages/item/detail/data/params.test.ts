/*
 * Runs `staticQueryOf` over a table of links and checks which query it builds from them, or that
 * it gives null.
 */
import {staticQueryOf} from './params'

const ids = {shopId: 12, shopItemId: 345}
const shared = {shareSource: 'NORMAL_SHARE', shareMerchantId: 31}
const ofMerchant = {...ids, ...shared, varietyId: '88', merchantId: 31}
const scanned = (path: string) => ({q: `https://mall.example.com${path}`})

// `toEqual` ignores keys that are undefined, so a row lists only the fields that are set. Ids in
// the parameters win over those in `q`: with `/items/1/2` the query still has 12 and 345. A third
// number or a prefix in the path gives null.
test.each([
  {params: ids, query: {...ids, shareMerchantId: ''}},
  {params: {...ids, ...shared, dId: 7}, query: {...ids, ...shared, dId: 7}},
  {params: scanned('/items/12/345/?dId=7'), query: {...ids, shareMerchantId: ''}},
  {params: {...scanned('/items/1/2'), ...ids}, query: {...ids, shareMerchantId: ''}},
  {params: scanned('/items/12/345/6'), query: null},
  {params: scanned('/shop/items/12/345'), query: null},
  {params: {shopId: 12}, query: null},
  {
    params: {...ids, ...shared, dataFrom: 'live', itemId: 77},
    query: {shopId: 12, itemId: 77, shareSource: 'LIVE_MERCHANT_ITEM'},
  },
  {params: ofMerchant, query: {...ofMerchant, shareSource: 'LIVE_MERCHANT_ITEM'}},
  {params: {...ofMerchant, customShareSource: true}, query: ofMerchant},
])('a link with $params asks the backend for $query', ({params, query}) => expect(staticQueryOf(params)).toEqual(query))
