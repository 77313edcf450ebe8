/*
 * Checks in two tables which ways of delivery are offered and which one applies after an answer.
 * The params come from `paramsOf`, so the rows also depend on how it reads the trade type.
 */
import type {DeliveryMethod} from '@/services/checkout'
import type {CheckoutInput} from '@/services/checkout/input'
import {paramsOf} from '../params'
import {methodAfter, methodsOf} from './methods'

/**
 * Written out instead of taken from the constants, so a changed constant fails here. QUICK never
 * appears in a row's `ways`, because an answer that allows EXPRESS allows riders too.
 */
const EXPRESS = 'SITE_SHIPPING'
const QUICK = 'SITE_QUICKSHIPPING'
const PICK_UP = 'SITE_PICK_UP'

const nearby = {tradeType: 'o2o'}
const byParcel = {tradeType: 'B2C'}
const forPoints = {tradeType: 'point', pointsMall: {shopType: 'O2O'}}

const paramsFor = (input: Partial<CheckoutInput>) =>
  paramsOf({}, {redirectParams: {tradeType: '', orderLineList: [], ...input}})
/**
 * Holds just the two fields that `methodsOf` and `methodAfter` read from an answer.
 */
const answerWith = (bizArea: string[], medicalInsuranceOrder = false) => ({
  renderTradeContractRspVO: {bizArea, medicalInsuranceOrder},
})

// The order of `offered` counts, since `methodAfter` can fall back on the first entry. With only
// PICK_UP nearby, EXPRESS is put in front of it; for an insured order it is filtered out again,
// which leaves PICK_UP.
test.each<{ways: string[]; input: Partial<CheckoutInput>; isInsured: boolean; offered: DeliveryMethod[]}>([
  {ways: [EXPRESS], input: byParcel, isInsured: false, offered: [EXPRESS]},
  {ways: [EXPRESS, PICK_UP], input: nearby, isInsured: false, offered: [EXPRESS, QUICK, PICK_UP]},
  {ways: [PICK_UP], input: nearby, isInsured: false, offered: [EXPRESS, PICK_UP]},
  {ways: [EXPRESS, PICK_UP], input: nearby, isInsured: true, offered: [QUICK, PICK_UP]},
  {ways: [PICK_UP], input: byParcel, isInsured: true, offered: [PICK_UP]},
  {ways: [], input: forPoints, isInsured: false, offered: [QUICK, PICK_UP, EXPRESS]},
  {ways: [], input: forPoints, isInsured: true, offered: [QUICK, PICK_UP]},
])(
  'for $input.tradeType with $ways (insured: $isInsured), the buyer can choose from $offered',
  ({ways, input, isInsured, offered}) => {
    expect(methodsOf(ways, paramsFor(input), answerWith(ways, isInsured))).toEqual(offered)
  },
)

test.each<{
  why: string
  ways: string[]
  input: Partial<CheckoutInput>
  /**
   * Left out if the buyer hasn't chosen yet, so that `firstMethod` decides. If PICK_UP is asked
   * for but only EXPRESS is allowed, EXPRESS and QUICK remain, and QUICK wins because it also
   * comes from a store.
   */
  asked?: DeliveryMethod
  method: DeliveryMethod
}>([
  {why: 'the goods come from a store nearby', ways: [EXPRESS, PICK_UP], input: nearby, method: QUICK},
  {
    why: 'the riders don’t go that far',
    ways: [EXPRESS, PICK_UP],
    input: {...nearby, overCoveredArea: true},
    method: PICK_UP,
  },
  {why: 'parcels come first', ways: [EXPRESS, PICK_UP], input: byParcel, method: EXPRESS},
  {why: 'the goods can only be collected', ways: [PICK_UP], input: nearby, method: PICK_UP},
  {
    why: 'the buyer has chosen to collect them',
    ways: [EXPRESS, PICK_UP],
    input: nearby,
    asked: PICK_UP,
    method: PICK_UP,
  },
  {why: 'riders no longer come', ways: [PICK_UP], input: nearby, asked: QUICK, method: PICK_UP},
  {why: 'the same store still sends riders', ways: [EXPRESS], input: nearby, asked: PICK_UP, method: QUICK},
  {why: 'the goods allow none of the ways on offer', ways: ['MOON'], input: nearby, asked: QUICK, method: QUICK},
  {why: 'the points mall starts with riders', ways: ['MOON'], input: forPoints, method: QUICK},
])('the way of delivery is $method because $why', ({ways, input, asked, method}) => {
  const params = paramsFor(input)
  // Offers both ways whatever the row says, as the offer may be wider than what the latest answer
  // allows.
  const offered = methodsOf([EXPRESS, PICK_UP], params, answerWith(ways))
  const before = {method: asked, fulfillmentType: EXPRESS}
  expect(methodAfter(answerWith(ways), offered, params, before)).toBe(method)
})
