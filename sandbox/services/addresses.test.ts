/** @jest-environment node */
import {checkoutRequest, visitor} from '../visitor'

/**
 * The ids and levels run 1, 2, 3 from the province to the district, which is the order that saved
 * addresses use.
 */
const region = ['上海市', '上海市', '黄浦区'].map((name, index) => ({id: index + 1, code: '', name, level: index + 1}))
const address = {receiverName: '陆青杉', receiverPhone: '19900004321', districtList: region, detail: '7楼', type: 'O2O'}

test('even the first address becomes the default only on request, and an incomplete one is refused', async () => {
  const ask = visitor()
  const save = (body: object) => ask('POST /api/basic/address/save', body)
  await ask('POST /sandbox/sign-in', {mobile: '19900009999'})
  // Two districts are one level short of the three that an address needs.
  expect(await save({...address, districtList: region.slice(0, 2)})).toMatchObject({success: false})
  expect(await save({...address, receiverPhone: '123'})).toMatchObject({success: false})

  // The app adds the merchant to the body of every request. It is no part of an address.
  await save({...address, isDefault: false, merchantId: 31})
  // The address was saved with the type "O2O". It is found because the case of letters doesn't
  // matter in this filter.
  const {data} = await ask('GET /api/basic/address/list?type=o2o')
  expect(data).toMatchObject([{isDefault: false, fullAddress: '7楼,黄浦区,上海市', personName: '陆青杉'}])
  expect(data[0]).not.toHaveProperty('merchantId')
  expect(await ask('GET /api/basic/address/list?type=bbc')).toMatchObject({data: []})

  // Only the changed field is sent. The others come from the stored address, or this request would
  // be refused as incomplete.
  await save({id: data[0].id, isDefault: true})
  expect(await ask(`GET /api/basic/address/list?id=${data[0].id}`)).toMatchObject({
    data: [{isDefault: true, detail: '7楼'}],
  })
})

// The codes go from the province downwards. The address in Beijing has four levels, which is more
// than saving asks for.
test.each([
  {city: '上海市', codes: [310000, 310100, 310104], canBuy: true},
  {city: '北京市', codes: [110000, 110100, 110105, 110105008000], canBuy: false},
  {city: '拉萨市', codes: [540000, 540100, 540102], canBuy: false},
])('riders from Shanghai reach an address without a position in $city: $canBuy', async ({codes, canBuy}) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {})
  // The names stay empty, so that only the codes can tell where the address is.
  const districtList = codes.map((id, index) => ({id, code: '', name: '', level: index + 1}))
  // The explicit null overwrites any position that the sample address has. The answer must then
  // follow from the districts.
  await ask('POST /api/basic/address/save', {id: 502, districtList, location: null})
  const {data} = await ask('POST /api/trade/order/render', {
    ...checkoutRequest,
    selectedAddress: {id: 502},
    renderTradeOrderLineReqVO: [{shopSkuId: 101011, tradeQty: 1, orderedQty: 1}],
  })
  expect(data.buyCanBuyTO.canBuy).toBe(canBuy)
})

// Address 501 is moved to district 110101 and 503 to 110105, both in the city 110100. For 110108
// no district matches, so the city decides, and 501 is expected although 503 lies there too. For
// 540102 neither fits, which leaves the default 502. The last case names the same district as the
// first, but a checkout from the cart pays no heed to it.
test.each([
  {why: 'an address in the region that the item names', orderSource: 'PRODUCT_DETAIL_PAGE', region: 110105, id: 503},
  {
    why: 'an address in the region that a live stream’s item names',
    orderSource: 'LIVE_NORMAL',
    region: 110105,
    id: 503,
  },
  {why: 'one in the same city', orderSource: 'PRODUCT_DETAIL_PAGE', region: 110108, id: 501},
  {why: 'the default one if there is none', orderSource: 'PRODUCT_DETAIL_PAGE', region: 540102, id: 502},
  {why: 'the default one from the cart', orderSource: 'CART_NORMAL', region: 110105, id: 502},
])('a checkout begins with $why', async ({orderSource, region, id}) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {})
  // Derives the upper levels from a district's code by clearing its last digits: 110105 gives
  // 110000, 110100 and 110105.
  const districtsOf = (code: number) => [code - (code % 10_000), code - (code % 100), code].map((one) => ({id: one}))
  await ask('POST /api/basic/address/save', {id: 501, districtList: districtsOf(110101)})
  // A place that was chosen on the map has texts as ids.
  await ask('POST /api/basic/address/save', {
    id: 503,
    districtList: districtsOf(110105).map(({id: code}) => ({id: String(code)})),
  })
  const {data} = await ask('POST /api/trade/order/render', {
    ...checkoutRequest,
    orderSource,
    selectedAddress: {districtList: districtsOf(region)},
    renderTradeOrderLineReqVO: [{shopSkuId: 305011, tradeQty: 1, orderedQty: 1}],
  })
  // Only the id is compared, because the request named a region and no address.
  expect(data.renderTradeContractRspVO.selectedAddress.id).toBe(id)
})
