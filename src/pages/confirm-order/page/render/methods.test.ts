/*
 * Tests which ways of delivery are offered and which of them is selected. The first table checks
 * `methodsOf`, the second feeds its result into `methodAfter`, as the checkout does. Both build
 * the parameters with the real `paramsOf`, so the type of trade is worked out from the input as on
 * the page.
 */
import type {DeliveryMethod} from '@/services/checkout'
import type {CheckoutInput} from '@/services/checkout/input'
import {paramsOf} from '../params'
import {methodAfter, methodsOf} from './methods'

const EXPRESS = 'SITE_SHIPPING'
const QUICK = 'SITE_QUICKSHIPPING'
const PICK_UP = 'SITE_PICK_UP'

const nearby = {tradeType: 'o2o'}
const byParcel = {tradeType: 'B2C'}
const forPoints = {tradeType: 'point', integralMall: {shopType: 'O2O'}}

/**
 * `input` is spread last, so a case can replace the empty defaults.
 */
const paramsFor = (input: Partial<CheckoutInput>) =>
  paramsOf({}, {redirectParams: {tradeType: '', orderLineList: [], ...input}})
const answerWith = (bizArea: string[], medicalInsuranceOrder = false) => ({
  renderTradeContractRspVO: {bizArea, medicalInsuranceOrder},
})

// The order of `offered` is compared too. Nearby goods that allow EXPRESS get QUICK as well, and
// an insured order loses EXPRESS: the same two ways then give QUICK and PICK_UP. Goods for points
// get their offer even with no allowed ways.
test.each<{ways: string[]; input: Partial<CheckoutInput>; isInsured?: boolean; offered: DeliveryMethod[]}>([
  {ways: [EXPRESS], input: byParcel, offered: [EXPRESS]},
  {ways: [EXPRESS, PICK_UP], input: nearby, offered: [EXPRESS, QUICK, PICK_UP]},
  {ways: [PICK_UP], input: nearby, offered: [EXPRESS, PICK_UP]},
  {ways: [EXPRESS, PICK_UP], input: nearby, isInsured: true, offered: [QUICK, PICK_UP]},
  {ways: [PICK_UP], input: byParcel, isInsured: true, offered: [PICK_UP]},
  {ways: [], input: forPoints, offered: [QUICK, PICK_UP, EXPRESS]},
  {ways: [], input: forPoints, isInsured: true, offered: [QUICK, PICK_UP]},
])(
  'for $input.tradeType goods that allow $ways (insured: $isInsured), the buyer can choose $offered',
  ({ways, input, isInsured, offered}) => {
    expect(methodsOf(ways, paramsFor(input), answerWith(ways, isInsured))).toEqual(offered)
  },
)

// A choice in `asked` holds while the answer allows it. PICK_UP stays with both ways allowed, but
// turns into QUICK if only EXPRESS is left.
test.each<{
  why: string
  ways: string[]
  input: Partial<CheckoutInput>
  asked?: DeliveryMethod
  method: DeliveryMethod
}>([
  {why: 'the goods come from a store nearby', ways: [EXPRESS, PICK_UP], input: nearby, method: QUICK},
  {
    why: 'the buyer lives too far for riders',
    ways: [EXPRESS, PICK_UP],
    input: {...nearby, overCoveredArea: true},
    method: PICK_UP,
  },
  {why: 'the goods are sold by parcel', ways: [EXPRESS, PICK_UP], input: byParcel, method: EXPRESS},
  {why: 'the goods can only be picked up', ways: [PICK_UP], input: nearby, method: PICK_UP},
  {why: 'the buyer has chosen another one', ways: [EXPRESS, PICK_UP], input: nearby, asked: PICK_UP, method: PICK_UP},
  {why: 'riders were chosen but don’t come', ways: [PICK_UP], input: nearby, asked: QUICK, method: PICK_UP},
  {why: 'a pick-up was chosen but only riders are left', ways: [EXPRESS], input: nearby, asked: PICK_UP, method: QUICK},
  {why: 'the goods allow none of the offered ones', ways: ['MOON'], input: nearby, asked: QUICK, method: QUICK},
  {why: 'the order is for the points mall', ways: ['MOON'], input: forPoints, method: QUICK},
])('the way of delivery if $why: $method', ({ways, input, asked, method}) => {
  const params = paramsFor(input)
  // The offer starts from the same two ways in each case, while `ways` is what the answer allows
  // now. This is how an offered way can turn out to be no longer allowed.
  const offered = methodsOf([EXPRESS, PICK_UP], params, answerWith(ways))
  const before = {method: asked, fulfillmentType: EXPRESS}
  expect(methodAfter(answerWith(ways), offered, params, before)).toBe(method)
})
