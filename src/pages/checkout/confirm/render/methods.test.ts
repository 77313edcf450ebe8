/*
 * Checks the choice of delivery ways with two tables that share the same small builders for params
 * and answers. The first table compares the whole list from `methodsOf`, order included, because
 * the first entry can serve as the default. The second passes such a list on to `methodAfter` and
 * expects a single way.
 */
import type {DeliveryMethod} from '@/services/checkout'
import type {PreOrderRedirectParams} from '@/services/checkout/redirect'
import {paramsOf} from '../params'
import {methodAfter, methodsOf} from './methods'

const EXPRESS = 'SITE_SHIPPING'
const QUICK = 'SITE_QUICKSHIPPING'
const PICK_UP = 'SITE_PICK_UP'

const nearby = {tradeType: 'o2o'}
const byParcel = {tradeType: 'B2C'}
/**
 * The expected lists for these goods start with QUICK even though their rows pass no ways: for
 * them `methodsOf` returns a fixed list before it looks at `ways`.
 */
const forPoints = {tradeType: 'point', integralMall: {shopType: 'O2O'}}

/**
 * The row's fields are spread last, so they win over the defaults and a row names only what
 * matters to it.
 */
const paramsFor = (redirect: Partial<PreOrderRedirectParams>) =>
  paramsOf({}, {redirectParams: {tradeType: '', orderLineList: [], ...redirect}})
/**
 * A row without `isInsured` passes undefined, which the default turns into false.
 */
const answerWith = (bizArea: string[], medicalInsuranceOrder = false) => ({
  renderTradeContractRspVO: {bizArea, medicalInsuranceOrder},
})

// An insured order loses EXPRESS last of all. With nearby goods, [EXPRESS, PICK_UP] first grows to
// [EXPRESS, QUICK, PICK_UP] and then shrinks to [QUICK, PICK_UP]. A lone PICK_UP first gains
// EXPRESS in front, and insurance takes it away again.
test.each<{ways: string[]; redirect: Partial<PreOrderRedirectParams>; isInsured?: boolean; offered: DeliveryMethod[]}>([
  {ways: [EXPRESS], redirect: byParcel, offered: [EXPRESS]},
  {ways: [EXPRESS, PICK_UP], redirect: nearby, offered: [EXPRESS, QUICK, PICK_UP]},
  {ways: [PICK_UP], redirect: nearby, offered: [EXPRESS, PICK_UP]},
  {ways: [EXPRESS, PICK_UP], redirect: nearby, isInsured: true, offered: [QUICK, PICK_UP]},
  {ways: [PICK_UP], redirect: byParcel, isInsured: true, offered: [PICK_UP]},
  {ways: [], redirect: forPoints, offered: [QUICK, PICK_UP, EXPRESS]},
  {ways: [], redirect: forPoints, isInsured: true, offered: [QUICK, PICK_UP]},
])('$redirect.tradeType, insured: $isInsured, $ways: $offered', ({ways, redirect, isInsured, offered}) => {
  expect(methodsOf(ways, paramsFor(redirect), answerWith(ways, isInsured))).toEqual(offered)
})

test.each<{
  why: string
  ways: string[]
  redirect: Partial<PreOrderRedirectParams>
  asked?: DeliveryMethod
  method: DeliveryMethod
}>([
  {why: 'a store’s riders come first', ways: [EXPRESS, PICK_UP], redirect: nearby, method: QUICK},
  {
    why: 'too far for them',
    ways: [EXPRESS, PICK_UP],
    redirect: {...nearby, overCoveredArea: true},
    method: PICK_UP,
  },
  {why: 'parcels come first', ways: [EXPRESS, PICK_UP], redirect: byParcel, method: EXPRESS},
  {why: 'only to be fetched', ways: [PICK_UP], redirect: nearby, method: PICK_UP},
  {why: 'the buyer has said otherwise', ways: [EXPRESS, PICK_UP], redirect: nearby, asked: PICK_UP, method: PICK_UP},
  {why: 'riders no longer come', ways: [PICK_UP], redirect: nearby, asked: QUICK, method: PICK_UP},
  {why: 'the same store still sends riders', ways: [EXPRESS], redirect: nearby, asked: PICK_UP, method: QUICK},
  {why: 'none of those offered is allowed', ways: ['MOON'], redirect: nearby, asked: QUICK, method: QUICK},
  {why: 'in the points mall', ways: ['MOON'], redirect: forPoints, method: QUICK},
])('$why: $method', ({ways, redirect, asked, method}) => {
  const params = paramsFor(redirect)
  // The list is built from a fixed pair, while the answer carries the row's own ways. So a row
  // with 'MOON' still has something on offer, though the answer allows none of it.
  const offered = methodsOf([EXPRESS, PICK_UP], params, answerWith(ways))
  const before = {method: asked, fulfillmentType: EXPRESS}
  expect(methodAfter(answerWith(ways), offered, params, before)).toBe(method)
})
