/** @jest-environment node */
import {range, sumBy, uniq} from 'es-toolkit'
import type {Data} from '../records'
import type {AfterSale, Order, OrderLine} from '../records/trade'
import {sampleData} from '../sample'
import {newId} from '../service'
import {MINUTE, SECOND} from '../time'
import {deskClaimView} from '../views/desk'
import {afterSalesOf, claimsOf, quantityLeft, stageOf} from './after-sales'
import {agree, apply, cancelPaid, sendBack, typesFor, withdraw} from './after-sale-steps'
import {joinGroup} from './buying-groups'
import {payFundShare} from './medical-insurance'
import {offersOf} from './order-offers'
import {sign, statusOf} from './orders'
import {settle} from './settle'

const START = Date.UTC(2026, 5, 1, 4)

/**
 * Replays a sample order from the moment of payment. The dues are marked directly, so
 * completeIfPaid doesn't run and no group is joined. The returned `pass` moves the clock and
 * settles everything, and `now` is a function because the clock changes after this returns.
 */
function payNow(id: number) {
  const data = sampleData(START)
  const order = data.orders[id]
  for (const due of data.contracts[order.contractId].dues) due.paidAt = START
  // Old steps would let the order continue in the middle of its way, and a resting order wouldn't
  // move at all.
  Object.assign(order, {steps: [], parcels: [], isResting: false})
  let now = START
  const pass = (seconds: number) => settle(data, (now += seconds * SECOND))
  pass(0)
  return {data, order, pass, now: () => now}
}

/**
 * The stages that each kind of order shows, in order, when it is looked at every 20 seconds. Lists
 * that end with 'UN_RECEIVED' or 'DELIVERING' stop there because the order then waits for a
 * signature.
 */
const ways = {
  parcel: {id: 700_600, waits: ['UN_DELIVERY', 'UN_RECEIVED']},
  'two parcels': {id: 701_100, waits: ['UN_DELIVERY', 'PARTIAL_DELIVERY', 'UN_RECEIVED']},
  rider: {
    id: 700_700,
    waits: [
      'PENDING_RECEIVE_ORDER',
      'PICKING',
      'PENDING_CARRIER_ACCEPT',
      'PENDING_CARRIER_PICK',
      'CARRIER_DELIVERING',
      'COMPLETE',
    ],
  },
  'cold chain': {id: 701_300, waits: ['PICKING', 'PENDING_DELIVER', 'DELIVERING']},
  'pick-up': {id: 701_400, waits: ['PENDING_PICK', 'PENDING_SELF_DELIVER', 'COMPLETE']},
  service: {id: 701_500, waits: ['PENDING_USE', 'COMPLETE']},
  customs: {id: 700_800, waits: ['WAIT_CUSTOMS_CLEARANCE', 'CUSTOMS_CLEARANCE', 'UN_DELIVERY', 'UN_RECEIVED']},
  group: {id: 700_500, waits: ['GROUPING', 'PENDING_RECEIVE_ORDER']},
}

test.each(Object.entries(ways))('a paid order passes through all its stages: %s', (_, {id, waits}) => {
  const {data, order, pass, now} = payNow(id)
  // The status is read before the clock moves, so the ten readings cover 0 to 180 seconds. That is
  // enough for the longest wait: a pick-up order is ready after 20 seconds and completes 120
  // seconds later, at 140.
  const seen = range(10).map(() => {
    const status = statusOf(data, order)
    pass(20)
    return status
  })
  // Repeated readings are dropped, and so are stages beyond the list: the group order goes on with
  // its rider after 'PENDING_RECEIVE_ORDER'.
  expect(uniq(seen).slice(0, waits.length)).toEqual(waits)
  // Parcels of orders that completed by themselves are signed already, and `sign` skips them.
  for (const parcel of order.parcels) sign(order, parcel, now())
  pass(200)
  expect(statusOf(data, order)).toBe('COMPLETE')
})

test('when a buyer fills a group, the orders of all its members go on', () => {
  const {data, order, pass, now} = payNow(700_500)
  // Without this the order would leave 'GROUPING' by itself after 20 seconds, and the test would
  // prove nothing about the full group.
  order.isResting = true
  // The copy keeps the contract, so it counts as paid at once. It needs its own id, and no steps,
  // to begin its way as a separate order.
  const friend = {...structuredClone(order), id: newId(), steps: [], isResting: false}
  data.orders[friend.id] = friend
  joinGroup(data, data.users[90002], friend, now())
  // No time passes, so both orders take the step that the full group allows and neither gets as
  // far as 'PICKING'.
  pass(0)
  expect([order, friend].map((one) => statusOf(data, one))).toEqual(['PENDING_RECEIVE_ORDER', 'PENDING_RECEIVE_ORDER'])
})

test('a buyer whose group isn’t full after a day gets the money back', () => {
  const {data, order, pass} = payNow(700_500)
  order.isResting = true
  pass(24 * 3600)
  pass(20)
  expect(statusOf(data, order)).toBe('CANCEL_ALL')
  const [refund] = afterSalesOf(data, order)
  expect([stageOf(refund), refund.amount]).toEqual(['REFUND_DONE', order.total])
})

test('an order is closed after 30 minutes if only a medical insurance has paid its share', () => {
  const data = sampleData(START)
  const order = data.orders[700_100]
  // The fund's share leaves the contract unpaid, so closesAt still counts 30 minutes from its
  // creation.
  payFundShare(data, data.contracts[order.contractId], 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY', START)
  settle(data, START)
  expect(statusOf(data, order)).toBe('PENDING_PAY')
  settle(data, START + 30 * MINUTE)
  expect(statusOf(data, order)).toBe('CLOSED')
})

const stockOf = ({shopSkus}: Data, {lines}: Order) => sumBy(lines, ({shopSkuId}) => shopSkus[shopSkuId].stock)
const piecesOf = ({lines}: Order) => sumBy(lines, ({quantity}) => quantity)

/**
 * Claims an order piece by piece until typesFor offers nothing more. If the wanted type isn't
 * offered at this stage, the first one offered is taken, so an order that hasn't been sent is
 * still claimed in full. Each round must end with a finished refund, because an open claim would
 * block the next.
 */
function claimAll({data, order, pass, now}: ReturnType<typeof payNow>, wanted: AfterSale['type']) {
  for (let types = typesFor(data, order); types.length; types = typesFor(data, order)) {
    const type = types.includes(wanted) ? wanted : types[0]
    // Gifts are never claimed themselves. The loop relies on typesFor offering nothing once all
    // other lines are used up.
    const {id: orderLineId} = order.lines.find((line) => line.type !== 'GIFT' && quantityLeft(data, order, line) > 0)!
    const claim = {id: newId(), type, lines: [{orderLineId, quantity: 1}], reason: 'OTHER', text: '', pictures: []}
    apply(data, order, claim, now())
    expect(offersOf(data, order, now())).toEqual(['viewAfterSales'])
    pass(20)
    const afterSale = data.afterSales[claim.id]
    // A return goes on only after the buyer has sent the goods, hence this extra step and the
    // longer wait below.
    if (type === 'SALE_RETURN') sendBack(afterSale, {mode: 'SELF_DELIVERY', carrier: '松果速运', at: now()})
    pass(type === 'SALE_RETURN' ? 40 : 20) // The order itself goes on only 20 seconds after the refund.
    expect(stageOf(afterSale)).toBe('REFUND_DONE')
  }
}

describe.each(Object.entries(ways))('refunds and stock are right at every stage of an order: %s', (_, {id}) => {
  test.each(['SALE_REFUND', 'SALE_RETURN', 'SALE_CANCEL_AFTER_PAID'] as const)('%s', (type) => {
    // Every round needs fresh data, since the claims change stock and status. The number of steps
    // decides how far the order has come: a parcel order is 'UN_DELIVERY' at 0, 'UN_RECEIVED' from
    // 1 to 7, and signed at 8 and 9.
    for (const steps of range(10)) {
      const session = payNow(id)
      const {data, order, pass, now} = session
      order.lines[0].paid += 1 // One more fen makes the amount uneven.
      order.total += 1
      const stock = stockOf(data, order)
      range(steps).forEach(() => pass(20))
      if (steps > 7) for (const parcel of order.parcels) sign(order, parcel, now())
      // Both facts are noted before the claims, which turn the status into 'CANCEL_ALL'.
      const wasSent = order.parcels.length > 0
      const wasReceived = statusOf(data, order) === 'COMPLETE'

      if (type !== 'SALE_CANCEL_AFTER_PAID') claimAll(session, type)
      else if (offersOf(data, order, now()).includes('buyerCancelAfterPay')) cancelPaid(data, order, now())
      pass(60)

      const refunded = sumBy(afterSalesOf(data, order), ({amount}) => amount)
      const isBack = statusOf(data, order) === 'CANCEL_ALL'
      // Freight is returned only if nothing was sent or received, so afterwards the refunds must
      // add up to the goods alone, including the odd fen.
      const goods = order.total - order.freight
      if (!isBack) expect(refunded).toBe(0)
      else expect(refunded).toBe(wasSent || wasReceived ? goods : order.total)
      // A buyer who has received the goods and claims only refunds keeps them, so the stock must
      // stay as it was. In the other refunded cases all pieces come back.
      const isKept = wasReceived && afterSalesOf(data, order).every((claim) => claim.type === 'SALE_REFUND')
      expect(stockOf(data, order) - stock).toBe(isBack && !isKept ? piecesOf(order) : 0)
    }
  })
})

test('a gift goes back into stock with the goods that it came with', () => {
  const session = payNow(701_100)
  const {data, order} = session
  Object.assign(order.lines[3], {type: 'GIFT', paid: 0})
  const stock = stockOf(data, order)
  // claimAll passes over the gift, so its pieces can return to stock only along with the claimed
  // goods.
  claimAll(session, 'SALE_CANCEL_BEFORE_SHIP')
  expect(statusOf(data, order)).toBe('CANCEL_ALL')
  expect(stockOf(data, order) - stock).toBe(piecesOf(order))
})

test('a buyer who cancels all goods of an order gets the freight back, but only once', () => {
  const {data, order, now} = payNow(701_100)
  const [first, second, third, gift] = order.lines
  Object.assign(order, {freight: 800, total: first.paid + second.paid + third.paid + 800})
  Object.assign(gift, {type: 'GIFT', paid: 0})
  const takeBack = (id: number, ...taken: OrderLine[]) => {
    const lines = taken.map((line) => ({orderLineId: line.id, quantity: line.quantity}))
    apply(data, order, {id, type: 'SALE_CANCEL_BEFORE_SHIP', lines, reason: 'OTHER', text: '', pictures: []}, now())
  }
  takeBack(1, first)
  // The first claim is still open, so this one takes all that is left and carries the 800 of
  // freight. When the first is withdrawn and made again, it gets its goods' price only.
  takeBack(2, second, third)
  withdraw(data, data.afterSales[1], now())
  takeBack(3, first)
  expect(claimsOf(data, order).map(({amount}) => amount)).toEqual([second.paid + third.paid + 800, first.paid])
})

test.each([
  {quantity: 1, withFreight: true, freight: 800},
  {quantity: 1, withFreight: false, freight: 0},
  {quantity: 2, withFreight: true, freight: 800}, // A claim of everything contains the freight already.
  {quantity: 2, withFreight: false, freight: 0},
])(
  'the staff decide whether the freight comes back: $quantity of 2, $withFreight',
  ({quantity, withFreight, freight}) => {
    const {data, order, now} = payNow(700_600)
    const [line] = order.lines
    Object.assign(order, {freight: 800, total: line.paid + 800})
    const lines = [{orderLineId: line.id, quantity}]
    apply(data, order, {id: 1, type: 'SALE_CANCEL_BEFORE_SHIP', lines, reason: 'OTHER', text: '', pictures: []}, now())
    const claim = data.afterSales[1]
    // The line holds 2 pieces, so one is worth half of what was paid. The desk shows this amount
    // in yuan without freight, even where the claim itself contains it.
    const forGoods = (line.paid * quantity) / 2
    expect(deskClaimView(data, claim).reverseApplyLines).toMatchObject([{applyRefundAmt: {value: forGoods / 100}}])
    agree(data, claim, withFreight, now())
    expect(claim.amount).toBe(forGoods + freight)
  },
)

test('an order for two parcels completes with one, if nothing is left for the second', () => {
  const {data, order, pass, now} = payNow(701_100)
  const lines = order.lines.slice(1).map((line) => ({orderLineId: line.id, quantity: line.quantity}))
  apply(data, order, {id: 1, type: 'SALE_CANCEL_BEFORE_SHIP', lines, reason: 'OTHER', text: '', pictures: []}, now())
  pass(60) // The refund takes 40 seconds, and the rest is sent 20 seconds later.
  // One line is still to be sent, and half of it rounds up to 1, so the first parcel takes it and
  // the second would be empty.
  expect(order.parcels).toHaveLength(1)
  sign(order, order.parcels[0], now())
  // Signing during 'PARTIAL_DELIVERY' doesn't complete the order. The next step does: it finds
  // nothing to send and the only parcel signed.
  pass(20)
  expect(statusOf(data, order)).toBe('COMPLETE')
})

test('goods that the buyer has fetched can be sent back, but not exchanged, because nobody knows where to send others', () => {
  const {data, order, pass} = payNow(701_400)
  pass(200)
  expect(typesFor(data, order)).toEqual(['SALE_REFUND', 'SALE_RETURN'])
})

test('the address of an order can’t be changed while a courier is called', () => {
  const {data, order, now} = payNow(700_600)
  const canChange = () => offersOf(data, order, now()).includes('modifyReceiverInfo')
  expect(canChange()).toBe(true)
  order.carrier = {name: '松果速运'}
  expect(canChange()).toBe(false)
})

test('an exchange reserves its goods, and releases them when it is refused', () => {
  const {data, order, pass, now} = payNow(700_600)
  pass(20)
  sign(order, order.parcels[0], now())
  const [line] = order.lines
  const shopSku = data.shopSkus[line.shopSkuId]
  // With a single piece in stock, an exchange of 2 must fail, while an exchange of 1 brings the
  // stock to 0 as soon as it is applied.
  shopSku.stock = 1
  const exchange = (id: number, quantity: number, text = '') =>
    apply(
      data,
      order,
      {id, type: 'SALE_EXCHANGE', lines: [{orderLineId: line.id, quantity}], reason: 'OTHER', text, pictures: []},
      now(),
    )
  expect(() => exchange(1, 2)).toThrow('库存不足')
  exchange(2, 1, '驳回')
  expect(shopSku.stock).toBe(0)
  pass(20)
  expect(shopSku.stock).toBe(1)
})

test.each([702_400, 702_600])('a buyer finds the refunds of the order %s although they are over', (id) => {
  const data = sampleData(START)
  expect(offersOf(data, data.orders[id], START)).toContain('viewAfterSales')
})

test('goods in a presale are bought on their page, and not again from an old order', () => {
  const data = sampleData(START)
  const order = data.orders[700_400]
  // A closed order normally offers 'buyAgain', so only the running presale can be what holds it
  // back. At the campaign's `endAt` it no longer runs.
  data.contracts[order.contractId].closedAt = START
  expect(offersOf(data, order, START)).not.toContain('buyAgain')
  expect(offersOf(data, order, data.campaigns[806].endAt)).toContain('buyAgain')
})
