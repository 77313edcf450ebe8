/*
 * Checks the price part of an item's page on two levels. getUnit, getPromise and getTags are
 * called directly with small pieces of data, while the points mall, the English warning and the
 * members' saving are read from a page opened in full.
 */
import {screen} from '@testing-library/react-native'
import {saveLocale} from '@/services/intl'
import {mobiles, openPage, press} from '@/testing/open-page'
import {itemFor} from '../testing'
import {getUnit} from './item-price'
import {getPromise, getTags} from './tags'

const sku = {id: 1, adjustStep: 500, unitName: 'g'}

// QUANTITY gives the minimum outright, 1000, and STEPS counts it in steps, 3 × 500 = 1500. Without
// purchaseAvailabilityTO the brackets go, and without a sku the whole text.
test.each([
  [{sku, purchaseAvailabilityTO: {initPurchaseType: 'QUANTITY', initPurchaseValue: 1000}}, '/ 500g (1000g起售)'],
  [{sku, purchaseAvailabilityTO: {initPurchaseType: 'STEPS', initPurchaseValue: 3}}, '/ 500g (1500g起售)'],
  [{sku, purchaseAvailabilityTO: {initPurchaseType: 'NOT_LIMITED'}}, '/ 500g (500g起售)'],
  [{sku, purchaseAvailabilityTO: null}, '/ 500g'],
  [{sku: undefined, purchaseAvailabilityTO: null}, ''],
])('the unit of %j reads "%s"', (data, text) => expect(getUnit(data)).toBe(text))

// The rows follow the order of the checks in getPromise: cold chain wins over the kind of store,
// the item's own distributeMode over the store's shipType, and a service gets no promise even from
// an O2O store.
test.each([
  [{transportMethod: 'COLD_CHAIN'}, [], 'B2C', 'COLD_CHAIN_SELF_RAPID'],
  [{}, [], 'B2C', 'B2C'],
  [{}, ['CITY'], 'B2C', 'CITY'],
  [{}, [], 'O2O', 'RAPID'],
  [{businessType: 'SERVICE'}, [], 'O2O', ''],
])('the delivery promise for %j, delivered by %j from a %s store, is %s', (info, distributeMode, shopType, promise) => {
  const site = {shopType, shipType: shopType === 'O2O' ? ['RAPID'] : []}
  const {staticData, dynamicData} = itemFor({item: info})
  expect(getPromise({...staticData, site}, {...dynamicData, distributeMode})).toBe(promise)
})

test('a presale doesn’t promise to come as fast as other goods of its store', () => {
  const {staticData, dynamicData} = itemFor({promotion: {promotionType: 'PRESELL'}})
  expect(getPromise({...staticData, site: {shopType: 'B2C'}}, dynamicData)).toBe('')
})

test('the tags stand in a fixed order, the kind of medicine first', () => {
  // Unlike the other tags, the warning for athletes comes from a pair of name and value inside a
  // group of attributes.
  const otherAttributes = [{group: 'COMMON', otherAttributes: [{attrKey: '是否兴奋剂', attrVal: '是'}]}]
  const medicine = {medicineType: '4', medicalInsurance: true, transportMethod: 'COLD_CHAIN', isDtp: true}
  const tags = getTags(itemFor({item: {...medicine, otherAttributes}}).staticData)
  expect(tags.map(({label}) => label)).toEqual(['处方药', '可用医保', '冷链', 'DTP', '运动员慎用'])
})

test('athletes are warned in English too', async () => {
  await openPage('ItemDetail', {shopId: 301, shopItemId: 10405}, {before: () => saveLocale('en-US')})
  expect(screen.getByText('Caution for athletes')).toBeOnTheScreen()
})

test('an item without a price in points is not sold in the points mall', async () => {
  const {shown} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10701},
    {as: mobiles.shopper, over: ['Cart'], stored: {integralMall: 'integralMall'}},
  )
  expect(screen.getByText(/该商品不支持在积分商城购买/)).toBeOnTheScreen()
  // Cart was put beneath the item's page, so arriving there shows that the button goes back.
  await press('确定')
  expect(shown().name).toBe('Cart')
})

// Amounts are in cents: 229.00 - 200.00 saves 29.00, and 67.15 - 50.00 saves 17.15. In the last
// row the promotion's 67.15 is below the 70.00 for members, so the bar is missing.
test.each([
  {why: 'the ordinary price', shopItemId: 10701, memberPrice: 200_00, saving: /立省¥29.00/},
  {why: 'the price of a running promotion', shopItemId: 10502, memberPrice: 50_00, saving: /立省¥17.15/},
  {why: 'a promotion that is cheaper still', shopItemId: 10502, memberPrice: 70_00, saving: null},
])('the members’ saving is worked out from $why', async ({shopItemId, memberPrice, saving}) => {
  // The id of the sku is made from the item's: 10701 × 10 + 1 = 107011.
  await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId},
    {as: mobiles.shopper, before: (sandbox) => sandbox.setData({shopSkus: {[shopItemId * 10 + 1]: {memberPrice}}})},
  )
  if (saving) expect(screen.getByText(saving)).toBeVisible()
  else expect(screen.queryByText(/会员专享价/)).toBeNull()
})
