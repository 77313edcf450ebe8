/*
 * Checks the smallest and largest quantity that `rangeOf` allows, given the SKU's purchase rules,
 * its stock, the kind of goods and the source of the purchase.
 */
import {itemFor} from '../testing'
import {rangeOf} from './quantity'
import type {PurchaseSource} from './vocabulary'

/**
 * A step of 2 tells the two kinds of minimum apart: 3 pieces stay 3, while 3 steps become 6.
 */
const twos = {id: 1, adjustStep: 2}
const begin = (initPurchaseType: string, initPurchaseValue = 3) => ({
  sku: twos,
  purchaseAvailabilityTO: {initPurchaseType, initPurchaseValue},
})
const most = (limitPurchaseType: string, limitPurchaseValue: number) => ({
  purchaseAvailabilityTO: {limitPurchaseType, limitPurchaseValue},
})

// With 'NOT_LIMITED' the initial value 3 is ignored, which leaves one step, 2. Stock of 3.9 is
// rounded down to 3 and pulls the minimum of 5 down with it, but goods by weight keep their 2.5.
test.each<[string, Parameters<typeof itemFor>[0], PurchaseSource, min: number, max: number]>([
  ['no rule but the step', {sku: begin('NOT_LIMITED')}, 'origin', 2, 9],
  ['a minimum in pieces', {sku: begin('QUANTITY')}, 'origin', 3, 9],
  ['a minimum in steps', {sku: begin('STEPS')}, 'origin', 6, 9],
  ['a limit of three', {sku: most('QUANTITY', 3)}, 'origin', 1, 3],
  ['a limit that is off', {sku: most('NOT_LIMITED', 3)}, 'origin', 1, 9],
  ['less in stock than the minimum', {sku: {...begin('QUANTITY', 5), selectedSkuStock: 3.9}}, 'origin', 3, 3],
  [
    'goods by weight',
    {item: {businessType: 'WEIGH'}, sku: {sku: {id: 1, adjustStep: 0.1}, selectedSkuStock: 2.5}},
    'origin',
    0.1,
    2.5,
  ],
  ['a promotion that is sold out', {promotion: {activityStock: 0}}, 'buy-now', 0, 0],
  ['a purchase outside of the promotion', {promotion: {activityStock: 0}}, 'buy-now-origin', 1, 9],
])('smallest and largest quantity with %s', (_, facts, source, min, max) => {
  const {dynamicData, staticData} = itemFor(facts)
  expect(rangeOf(dynamicData, staticData.itemInfo.businessType, source)).toMatchObject({min, max})
})
