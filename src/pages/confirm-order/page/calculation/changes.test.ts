/*
 * Checks the two functions that turn a buyer's choice into changes of the checkout draft: one for
 * coupons, one for the way of delivery. Both get the last answer of the backend along with the
 * choices made so far, and return only the fields to be changed. The tests need no page and no
 * requests, just small answers built by the helpers.
 */
import type {CalculatedOrder, Calculation, CouponChoices, OfferedCoupon} from '@/api/trade/checkout'
import {couponChange} from './coupon-change'
import {methodChange} from './method-change'

const coupon = (id: number): OfferedCoupon => ({coupon: {id}})
const ticked = (id: number): OfferedCoupon => ({...coupon(id), checked: true})
const [near, far, online] = [{id: 301}, {id: 302}, {id: 303}]
/**
 * Three shops have ticked coupons in each answer: 1, 8 and 7. The platform's coupons are passed
 * in, as only some tests need them.
 */
const answerWith = (...ofPlatform: OfferedCoupon[]): Calculation => ({
  renderTradeContractRspVO: {
    availablePlatformCouponList: ofPlatform,
    renderTradeOrderTOList: [
      {shop: near, availableShopCouponList: [ticked(1), coupon(2)]},
      {shop: far, availableShopCouponList: [ticked(8), coupon(9)]},
      {shop: online, availableShopCouponList: [ticked(7)]},
    ],
  },
})
const none = {coupon: null, forceUnuse: true} as const
/**
 * These are choices as the draft holds them. 302 has 9 here and 301 has 2, unlike the ticks in the
 * answer, which shows which source wins. That of 303 matches its tick.
 */
const ofFar = {shop: far, noUseShopCoupon: false, chosenBenefit: {couponId: 9}}
const ofNear = {shop: near, noUseShopCoupon: false, chosenBenefit: {couponId: 2}}
const ofOnline = {shop: online, noUseShopCoupon: false, chosenBenefit: {couponId: 7}}

test('a coupon of the platform can be chosen or refused', () => {
  const answer = answerWith(coupon(5), coupon(6))
  const ids = {availablePlatformCouponIdList: [5, 6]}
  expect(couponChange(answer, {}, {coupon: coupon(6), forceUnuse: false}, undefined)).toEqual({
    noUsePlatformCoupon: false,
    chosenPlatformCoupon: {couponId: 6},
    ...ids,
  })
  expect(couponChange(answer, {}, none, undefined)).toEqual({
    noUsePlatformCoupon: true,
    chosenPlatformCoupon: null,
    ...ids,
  })
})

test('a shop’s new coupon keeps those of other shops, and lets the backend choose the platform’s again', () => {
  // For 302 the draft's coupon 9 beats the ticked 8. The draft says nothing about 303, so its
  // ticked 7 is taken over. The entry of 301 is replaced and goes to the end.
  const current = {chosenShopCouponList: [ofNear, ofFar]}
  const choice = {coupon: coupon(1), forceUnuse: false} as const
  const ids = {availableShopCouponIdList: [1, 2]}
  expect(couponChange(answerWith(), current, choice, 301)).toEqual({
    chosenShopCouponList: [ofFar, ofOnline, {shop: near, noUseShopCoupon: false, chosenBenefit: {couponId: 1}, ...ids}],
    chosenPlatformCoupon: null,
  })
  // Refusing is noted for the shop with `noUseShopCoupon`, instead of dropping its entry, and the
  // list of offered coupons goes along all the same.
  expect(couponChange(answerWith(), current, none, 301)).toEqual({
    chosenShopCouponList: [ofFar, ofOnline, {shop: near, noUseShopCoupon: true, chosenBenefit: null, ...ids}],
    chosenPlatformCoupon: null,
  })
})

test('a coupon that another shop has used so far goes to the shop for which it was chosen last', () => {
  const move = (current: CouponChoices, id: number, shopId: number) =>
    couponChange(answerWith(), current, {coupon: coupon(id), forceUnuse: false}, shopId)
  // Reduces the choices to pairs of shop and coupon, so that the order of the list doesn't matter
  // here.
  const idsIn = ({chosenShopCouponList = []}: CouponChoices) =>
    Object.fromEntries(chosenShopCouponList.map(({shop, chosenBenefit}) => [shop?.id, chosenBenefit?.couponId]))
  // The answer has coupon 8 ticked for 302. Once 301 takes it, 302 has no entry left, while 303
  // keeps its 7.
  const moved = move({}, 8, 301)
  expect(idsIn(moved)).toEqual({301: 8, 303: 7})
  // The answer still says that the shop 302 uses the coupon 8.
  expect(idsIn(move(moved, 6, 303))).toEqual({301: 8, 303: 6})
})

const EXPRESS = 'SITE_SHIPPING'
const QUICK = 'SITE_QUICKSHIPPING'
const PICK_UP = 'SITE_PICK_UP'
const orders = [
  {renderTradeOrderLineRspVOList: [{shopSku: {id: 101011, generalCode: 'SG10101', shopItem: {varietyId: 10101}}}]},
]
/**
 * What the backend needs to find other stores: the varieties, and the item of the present store
 * for each general code. The location is empty because the choices have no address.
 */
const goods = {varietyIdList: [10101], generalCodeWithSkuMap: {SG10101: 101011}, location: {}}
const answerFor = (renderTradeOrderTOList: CalculatedOrder[]) => ({renderTradeContractRspVO: {renderTradeOrderTOList}})

// Parcels count as B2C, quick delivery and pick-up both as O2O. Only a change between the two
// types asks for other stores, so the last case expects an empty change and no map of exchanged
// goods.
test.each([
  {from: EXPRESS, to: QUICK, change: {...goods, beforeTradeType: 'B2C', afterTradeType: 'O2O'}},
  {from: EXPRESS, to: PICK_UP, change: {...goods, beforeTradeType: 'B2C', afterTradeType: 'O2O'}},
  {from: PICK_UP, to: EXPRESS, change: {...goods, beforeTradeType: 'O2O', afterTradeType: 'B2C'}},
  {from: QUICK, to: PICK_UP, change: {}},
] as const)('a change from $from to $to asks for the right type of shop', ({from, to, change}) => {
  expect(methodChange(to, {choices: {selectedDeliveryMethod: from}, answer: answerFor(orders)})).toEqual({
    selectedDeliveryMethod: to,
    deliveryTimeMap: {},
    afterChangeMap: 'location' in change ? {101011: 'SG10101'} : undefined,
    deliveryTypeChangeInfo: change,
  })
})

test('a change to parcels includes goods from a second store and from an earlier switch of stores', () => {
  // The same general code as in the first order, but another store's item, so both items must
  // appear in the map.
  const shopSku = {id: 201011, generalCode: 'SG10101'}
  const answer = answerFor([...orders, {renderTradeOrderLineRspVOList: [{shopSku}]}])
  // An earlier switch replaced 401011 with 201011. As 201011 now leads to SG10101, 401011 has to
  // lead there as well, and not to an item that is itself being exchanged.
  const choices = {selectedDeliveryMethod: QUICK, afterChangeMap: {401011: 201011}} as const
  const {afterChangeMap} = methodChange(EXPRESS, {choices, answer})
  expect(afterChangeMap).toEqual({101011: 'SG10101', 201011: 'SG10101', 401011: 'SG10101'})
})
