/*
 * Checks how an answer about a SKU becomes the page's data: which price wins, how a promotion's
 * times and presale payment are worked out, and what is listed. The helpers build a small answer
 * around one fixed moment, and the tables change only what a case is about.
 */
import type {HitPromotion, ShopItemDynamic} from '@/api/item/product'
import {formatDynamic} from './format-dynamic'

/**
 * Months count from 0, so this is noon UTC on 18 June 2026.
 */
const START = Date.UTC(2026, 5, 18, 12)

/**
 * The promotion begins at `START` and lasts one second, so at `START` it has just begun and has
 * 1000 ms left.
 */
const hit = (playType: string, payAmount = 0, more: Partial<HitPromotion> = {}): HitPromotion => ({
  id: 1,
  playType,
  payAmount,
  playStartTime: START,
  playEndTime: START + 1000,
  ...more,
})
const format = (hitPromotions: HitPromotion[], more: ShopItemDynamic = {}) =>
  formatDynamic(7, {currentTime: START, skuId: 70, hitPromotions, ...more}, [])

// Among the members' prices 0, 18 and 15 the 0 doesn't count as a price, so 15 is the lowest. It
// then beats a flash sale at 16 but not one at 12.
test.each([
  {why: 'no promotion', hits: [], price: {}},
  {
    why: 'the cheapest members’ price',
    hits: [0, 18, 15].map((price) => hit('MEMBERBENEFITS', price)),
    price: {isPaidVip: true, vipPrice: 15},
  },
  {
    why: 'a flash sale is cheaper',
    hits: [hit('SECKILL', 12), hit('MEMBERBENEFITS', 15)],
    price: {singlePromotion: {promotionType: 'SECKILL', activityPrice: 12}},
  },
  {
    why: 'a flash sale is dearer',
    hits: [hit('SECKILL', 16), hit('MEMBERBENEFITS', 15)],
    price: {isPaidVip: true, vipPrice: 15},
  },
])('what decides the price: $why', ({hits, price}) => {
  const {singlePromotion, isPaidVip, vipPrice} = format(hits)
  // A row that names no `singlePromotion` demands that there is none.
  expect({singlePromotion, isPaidVip, vipPrice}).toMatchObject({singlePromotion: undefined, ...price})
})

const config = (values: object) => ({playConfig: JSON.stringify(values)})
/**
 * The SKU's id is text here but a number in the answer, and the two must still match.
 */
const deposits = config({
  preSellPayTypeDict: 'DEPOSIT_PAYMENT',
  preSellProductList: [{skuId: '70', preSellDeposit: {value: 5}}],
})

// The time '20260618195959' is read as UTC+8, one second before `START`, hence the rest of 1000.
// In the subsidy row the code inside `playConfig` replaces the activity's code, while the type
// stays STRAIGHT_DOWN. SKU 71 has no deposit of its own, so its presale payment is undefined. The
// last row has broken JSON, which must not cost the buyer the promotion.
test.each([
  {hits: [hit('SECKILL', 12)], is: {promotionType: 'SECKILL', isStart: true, startTimeRest: 0, expiredRest: 1000}},
  {hits: [hit('SECKILL')], now: '20260618195959', is: {isStart: false, startTimeRest: 1000, isAnnounced: false}},
  {
    hits: [hit('SECKILL', 12, config({preHeatingStartTime: START - 5000, limitPreHeat: true}))],
    now: START - 5000,
    is: {isAnnounced: true, limitPreHeat: true},
  },
  {
    hits: [hit('STRAIGHT_DOWN', 12, {name: '政府补贴', ...config({code: 'simpleCategory', limitPreHeat: true})})],
    is: {promotionType: 'STRAIGHT_DOWN', activityTag: 'simpleCategory', hasSubsidy: true, limitPreHeat: false},
  },
  {hits: [hit('PRESELL', 99, config({preSellPayTypeDict: 'FULL_PAYMENT'}))], is: {presellPay: 99}},
  {hits: [hit('PRESELL', 99, deposits)], is: {presellPay: 5}},
  {hits: [hit('PRESELL', 99, deposits)], skuId: 71, is: {presellPay: undefined}},
  {hits: [hit('GROUP_PURCHASING', 12, {playConfig: '{'})], is: {promotionType: 'GROUP_PURCHASING'}},
])('a $hits.0.playType promotion has $is', ({hits, now = START, skuId = 70, is}) => {
  expect(format(hits, {currentTime: now, skuId}).singlePromotion).toMatchObject(is)
})

test('a rebate whose coupons have run out is not listed as a promotion', () => {
  // The first and the last promotion share the id 1, so the tag shows which of them was kept.
  const hits = [
    hit('FULL_REBATE', 0, {couponIsEnough: false}),
    hit('FULL_REBATE', 0, {id: 2, couponIsEnough: true}),
    hit('MEMBERBENEFITS'),
  ]
  const promotions = format(hits).multiPromotions.map(({activity}) => [activity.id, activity.playTags])
  expect(promotions).toEqual([
    [2, undefined],
    [1, '会员价'],
  ])
})

test('gifts carry the rules of their promotion', () => {
  const gift = {shopSkuId: 5, promotionId: 3}
  const rules = {id: 3, discount: {discountContents: []}}
  const usablePromotions = [{id: 2, discount: null}, rules]
  // Promotion 2 belongs to no gift and must leave no trace.
  const dynamic = format([], {giftShopSkuStockSouringTOList: [gift], usablePromotions})
  expect(dynamic.giftShopSkuStockSouringTOList).toEqual([{...gift, ...rules}])
})
