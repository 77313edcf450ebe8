/*
 * Checks how a promotion's type and phase decide what the page shows, and which price and stock a
 * purchase gets. The first table gives a bare promotion to the display rules. The second builds
 * whole items and passes their dynamic data to `termsOf` together with the source of the purchase.
 */
import {itemFor, promotionOf} from '../testing'
import {getBannerPromotion, getExtra, isPriceOfPromotion, termsOf} from './promotion'
import type {PurchaseSource} from './vocabulary'

const running = {isStart: true, isAnnounced: true}
const announced = {isStart: false, isAnnounced: true}
const secret = {isStart: false, isAnnounced: false}

test.each([
  {type: 'SECKILL', phase: running, banner: true, extra: undefined},
  {type: 'SECKILL', phase: announced, banner: true, extra: undefined},
  {type: 'SECKILL', phase: secret, banner: false, extra: undefined},
  {type: 'GROUP_PURCHASING', phase: secret, banner: false, extra: undefined},
  {type: 'STRAIGHT_DOWN', phase: running, banner: true, extra: undefined},
  {type: 'STRAIGHT_DOWN', phase: secret, banner: false, extra: 'current'},
  {type: 'PRESELL', phase: running, banner: true, extra: 'presale'},
  {type: 'PRESELL', phase: secret, banner: false, extra: 'presale'},
] as const)('$type, $phase: banner $banner, lines below the name: $extra', ({type, phase, banner, extra}) => {
  const data = {singlePromotion: promotionOf({promotionType: type, ...phase})}
  expect(!!getBannerPromotion(data)).toBe(banner)
  expect(getExtra(data)).toBe(extra)
  // Either place is enough to replace the ordinary price: a secret presale has only the lines, a
  // running reduction only the banner, a secret group purchase neither.
  expect(isPriceOfPromotion(data)).toBe(banner || !!extra)
})

const group = {promotionType: 'GROUP_PURCHASING', activityStock: 3} as const

// Each row changes only what it needs, and 40 and 9 are the ordinary price and stock. The deposit
// costs 10 because `presellPay` goes before `activityPrice`. The last two rows share one
// promotion, so the source alone turns 30 and 3 into 40 and 9.
test.each<[string, Parameters<typeof itemFor>[0], PurchaseSource, number, number]>([
  ['an ordinary item', {}, 'origin', 40, 9],
  ['a deposit', {promotion: {promotionType: 'PRESELL', presellPay: 10, activityStock: 3}}, 'origin', 10, 3],
  ['a promotion to come', {promotion: {isStart: false, activityStock: 3}}, 'origin', 40, 9],
  ['a group item in a group', {promotion: group}, 'group-purchase-buy', 30, 3],
  ['a group item that is bought alone', {promotion: group}, 'buy-now-origin', 40, 9],
])('price and stock of %s', (_, facts, source, price, stock) =>
  expect(termsOf(itemFor(facts).dynamicData, source)).toMatchObject({price, stock}),
)
