/** @jest-environment node */
import type {AfterSale} from '../records/trade'
import {sampleData} from '../sample'
import {placeSamples} from '../sample/orders'
import {newId} from '../service'
import {DAY, SECOND} from '../time'
import {orderView} from '../views/order'
import {afterSalesOf} from './after-sales'
import {apply, cancelPaid} from './after-sale-steps'
import {offersOf} from './order-offers'
import {sign, statusOf} from './orders'
import {settle} from './settle'
import {bindCard} from './vouchers'

/**
 * `Date.UTC` counts months from 0, so this is 1 June 2026, 04:00 UTC.
 */
const START = Date.UTC(2026, 5, 1, 4)

const vitamins = 305011
const giftCard = 315021
const service = 115011
const membership = 315041

/** The order is paid at once. What the tests look at and claim is its last line. */
function buy(...buys: [shopSkuId: number, quantity?: number][]) {
  // The buyer is 90001. The line under test must come last in `buys`, because `at(-1)` picks it
  // here and in `seen`.
  const data = sampleData(START)
  placeSamples(data, [{buys, ago: 0}], {buyerId: 90001, firstId: 800_000}, START)
  const order = data.orders[800_100]
  const {id: orderLineId} = order.lines.at(-1)!
  // The due has to be marked as paid before `pass(0)`, so that the first `settle` already finds a
  // paid order.
  data.contracts[order.contractId].dues[0].paidAt = START
  let now = START
  // The seconds add up over the calls: `pass(119)` and then `pass(1)` settle at 120 seconds after
  // `START`.
  const pass = (seconds: number) => settle(data, (now += seconds * SECOND))
  pass(0)
  return {
    data,
    order,
    pass,
    // `claimable` adds both quantities, so a test needn't know whether the line can be cancelled
    // or returned at the moment. Without any valid code, `codes` is an empty string.
    seen() {
      const line = orderView(data, order, now).tradeOrderLineList!.at(-1)!
      return {
        codes: line.tradeOrderLineCoupon!.map(({isUsed}) => (isUsed ? 'used' : 'valid')).join(),
        offers: line.operationList!.map(({operation}) => operation).join(),
        claimable: line.canCancelQty! + line.canReverseQty!,
      }
    },
    // `place` counts the cards of the line from 0. The ids are integer keys, so `Object.values`
    // lists them in ascending order. The card goes to user 90002, not to the buyer.
    bind(place: number) {
      const cards = Object.values(data.giftCards).filter((card) => card.orderLineId === orderLineId)
      bindCard(data, cards[place], data.users[90002], now)
    },
    // A refused claim throws in `apply`, so the last line is reached only by a claim that was
    // accepted for processing.
    claim(quantity: number, type: AfterSale['type'] = 'SALE_CANCEL_BEFORE_SHIP', text = '') {
      const id = newId()
      const lines = [{orderLineId, quantity}]
      apply(data, order, {id, type, lines, reason: 'OTHER', text, pictures: []}, now)
      return data.afterSales[id]
    },
    cancel: () => cancelPaid(data, order, now),
    receive: () => order.parcels.forEach((parcel) => sign(order, parcel, now)),
  }
}

test('gift cards that are bought together with goods are issued at once, and stay when the goods have come', () => {
  const {seen, pass, receive, order, data, claim} = buy([vitamins], [giftCard, 2])
  expect(seen()).toEqual({codes: 'valid,valid', offers: 'checkCouponCode', claimable: 2})
  pass(40)
  // The parcel holds the vitamins alone. The cards are codes and aren't shipped.
  expect(order.parcels.map(({quantities}) => quantities)).toEqual([{[order.lines[0].id]: 1}])
  receive()
  pass(600)
  expect(statusOf(data, order)).toBe('COMPLETE')
  expect(seen()).toEqual({codes: 'valid,valid', offers: 'buyerApplyReverse,checkCouponCode', claimable: 2})
  expect(() => claim(1, 'SALE_EXCHANGE')).toThrow('不能申请')
  expect(offersOf(data, order, START)).not.toContain('deleteOrder')
  // Two cards at 100 yuan are 200_00 in cents. The codes vanish with the claim itself, before any
  // time passes.
  expect(claim(2, 'SALE_REFUND').amount).toBe(200_00)
  expect(seen().codes).toBe('')
})

test('a card that is bound can’t be returned, and one that is returned can’t be bound', () => {
  const {seen, pass, bind, claim} = buy([vitamins], [giftCard, 3])
  bind(1)
  expect(seen()).toMatchObject({codes: 'valid,used,valid', claimable: 2})
  expect(() => claim(3)).toThrow('超过可申请的数量')

  // `undefined` keeps the default type. One of three is claimed, so two are left, one of them
  // used. `vouchersOf` therefore keeps one unused card, the first, and drops the third. After 20
  // seconds the claim no longer counts, and the third is back.
  claim(1, undefined, '驳回')
  expect(seen()).toMatchObject({codes: 'valid,used', claimable: 1})
  expect(() => bind(2)).toThrow('已申请退款')
  pass(20)
  expect(seen()).toMatchObject({codes: 'valid,used,valid', claimable: 2})

  expect(claim(2).amount).toBe(200_00)
  pass(40)
  expect(seen()).toMatchObject({codes: 'used', claimable: 0})
  expect(() => bind(0)).toThrow('已申请退款')
})

test.each([
  {bound: [], codes: '', refunded: 'all', status: 'CANCEL_ALL'},
  {bound: [0], codes: 'used', refunded: 'the rest', status: 'COMPLETE'},
])('cancelling the order refunds $refunded', ({bound, codes, status}) => {
  const {seen, pass, bind, cancel, data, order} = buy([vitamins], [giftCard, 2])
  // `forEach` also hands over an index and the array, which `bind` ignores.
  bound.forEach(bind)
  cancel()
  pass(600)
  const [refund] = afterSalesOf(data, order)
  // Each bound card keeps its 100 yuan out of the refund, while the vitamins are refunded in both
  // cases.
  expect(refund.amount).toBe(order.total - bound.length * 100_00)
  expect(statusOf(data, order)).toBe(status)
  expect(order.parcels).toEqual([])
  expect(seen().codes).toBe(codes)
  expect(cancel).toThrow()
})

test('a service is used in the store two minutes later, even if its goods have come earlier', () => {
  const {seen, pass, order, data} = buy([105011], [service, 2])
  pass(119)
  expect(statusOf(data, order)).toBe('COMPLETE')
  expect(seen()).toMatchObject({codes: 'valid,valid', claimable: 2})
  pass(1)
  // The order has a single time of use for its services, so both codes turn at once, at 120
  // seconds.
  expect(seen()).toEqual({codes: 'used,used', offers: 'checkCouponCode', claimable: 0})
})

test('a code can be given back before it is used, but only whole', () => {
  const {seen, claim, pass, order, data} = buy([giftCard, 2])
  expect(statusOf(data, order)).toBe('PENDING_USE')
  // Half a code is refused, then both codes go back in two separate claims.
  expect(() => claim(0.5, 'SALE_REFUND')).toThrow()
  claim(1, 'SALE_REFUND')
  expect(seen().codes).toBe('valid')
  claim(1, 'SALE_REFUND')
  pass(40)
  expect(statusOf(data, order)).toBe('CANCEL_ALL')
})

test.each([
  {what: 'a service', code: service, bound: [], refunded: 2, status: 'CANCEL_ALL'},
  {what: 'gift cards', code: giftCard, bound: [], refunded: 2, status: 'CANCEL_ALL'},
  {what: 'a gift card, but not for a bound one', code: giftCard, bound: [0], refunded: 1, status: 'COMPLETE'},
])('the money for $what comes back when the codes expire', ({code, bound, refunded, status}) => {
  const {pass, bind, data, order, seen} = buy([code, 2])
  order.isResting = true // The buyer doesn't go to the store.
  bound.forEach(bind)
  // 400 days exceed the 365 for which a card is valid. `pass` takes seconds, hence the division.
  pass((400 * DAY) / SECOND)
  pass(600)
  // The list has exactly one claim, which covers all unused codes together. With one of two cards
  // bound, it is half of the total.
  expect(afterSalesOf(data, order).map(({amount, steps}) => [amount, steps.at(-1)?.stage])).toEqual([
    [(order.total * refunded) / 2, 'REFUND_DONE'],
  ])
  expect(statusOf(data, order)).toBe(status)
  expect(seen().codes).toBe(bound.length ? 'used' : '')
})

test('a membership begins with the payment, so it can’t be given back', () => {
  const {seen, order, data} = buy([membership])
  expect(statusOf(data, order)).toBe('COMPLETE')
  expect(seen()).toEqual({codes: '', offers: '', claimable: 0})
})
