/*
 * Fits the way and times of delivery to a fresh answer: it works out the ways known so far, picks
 * a method among them, and returns a new draft with the ways and a flag for being too far away.
 */
import type {Calculation, CalculationRequest} from '@/api/trade/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import type {Answered} from '../context'
import type {CheckoutParams} from '../params'
import {methodChange} from './method-change'
import {methodAfter, methodsOf, toFulfillment, waysAfter} from './methods'
import {timesLeft} from './selections'

export interface Calculated {
  request: CalculationRequest
  answer: Calculation
}

/** Puts a way and times of delivery into the draft that the goods allow. `last` is the answer on the screen. */
export function correctDelivery(
  {request: {fulfillmentType = ''}, answer}: Calculated,
  draft: CheckoutCommonData,
  last: Answered | undefined,
  params: CheckoutParams,
) {
  const {selectedDeliveryMethod: chosen} = draft
  const ways = waysAfter(answer, last?.ways ?? [], chosen, params)
  const method = methodAfter(answer, methodsOf(ways, params, answer), params, {method: chosen, fulfillmentType})
  // The answer's times fit only the way that was requested. If SITE_SHIPPING was requested and
  // pickup results, `methodChange` empties the times; riders count as SITE_SHIPPING too, so
  // `timesLeft` handles them.
  const change =
    method && toFulfillment(method) !== fulfillmentType
      ? methodChange(method, {choices: draft, answer})
      : {selectedDeliveryMethod: method, deliveryTimeMap: timesLeft(answer, draft)}

  // Once true, this stays true through `last`.
  const wasFar = last?.isFar ?? !!params.input.overCoveredArea
  const isRefused = answer.renderTradeContractRspVO?.bizArea?.includes(fulfillmentType) === false
  return {draft: {...draft, ...change}, ways, isFar: wasFar || (!params.isPointsMall && isRefused)}
}
