/** @jest-environment node */
import {mapValues, sum, sumBy} from 'es-toolkit'
import type {CalculationRequest, RequestedLine} from '@/api/trade/checkout'
import type {AfterSale, Order} from '../records/trade'
import {sampleData} from '../sample'
import {newId, type Mall} from '../service'
import {SECOND} from '../time'
import {afterSalesOf} from './after-sales'
import {apply, cancelPaid, withdraw} from './after-sale-steps'
import {balanceOf, pointsOf} from './balances'
import {leftOf} from './cart'
import {checkoutOf} from './checkout'
import {cancelUnpaid, draftOf, placeOrders} from './contracts'
import {endPayment, openPayment} from './payments'
import {balanceOfSeller, commissionsOf} from './selling'
import {settle} from './settle'

/**
 * Fields of the request that are given here replace the defaults in `buy`; `buys`, `cardIds` and
 * `mall` are kept apart from it.
 */
interface Wishes extends Partial<CalculationRequest> {
  buys: [shopSkuId: number, tradeQty: number, more?: RequestedLine][]
  cardIds?: number[]
  mall?: Mall
}

/** 小满 shops with the beans, points and gift cards of the samples. */
function openShop() {
  // Noon in the shops' time zone. The helpers share this clock, and only `pass` moves it on.
  let now = Date.UTC(2026, 5, 1, 4)
  const data = sampleData(now)
  const user = data.users[90001]
  const pass = (seconds: number) => settle(data, (now += seconds * SECOND))
  // Brings the samples up to date before anything is bought.
  pass(0)
  return {
    data,
    user,
    pass,
    /** Orders the goods, and pays whatever is left to pay in money. */
    buy({buys, cardIds = [], mall = 'public', ...wishes}: Wishes) {
      const request: CalculationRequest = {
        tradeType: 'NORMAL_SALE_O2O',
        tradeSource: {channel: {channelCode: 'B2C'}, touchPoint: {touchPointCode: 'Android'}},
        renderTradeOrderLineReqVO: buys.map(([shopSkuId, tradeQty, more]) => ({shopSkuId, tradeQty, ...more})),
        benefitParams: cardIds.map((benefitId) => ({benefitId, benefitType: 'SHOPPING_CARD'})),
        ...wishes,
      }
      const checkout = checkoutOf(data, user, request, {mall}, now)
      const draft = draftOf(newId(), request, checkout)
      const given = {
        tradeOrderReqList: [],
        buyerSelectedInvoiceList: [],
        medicineInfo: null,
        pickupPhone: null,
        usedPointNum: 0,
      }
      const contract = placeOrders(data, user, {draft, checkout, given, mall}, now)
      const [due] = contract.dues
      // Points, cards and commission may cover the whole price. Then no money is due and no
      // payment is opened.
      if (due.amount)
        endPayment(data, openPayment(data, {contract, due, channel: 'ALIPAY_APP'}, now), 'PAY_SUCCESS', now)
      pass(0)
      return contract.orderIds.map((id) => data.orders[id])
    },
    /** Claims these quantities of the order's first lines, by default before they are sent. */
    claim(order: Order, quantities: number[], text = '', type: AfterSale['type'] = 'SALE_CANCEL_BEFORE_SHIP') {
      // The zeros are dropped only after the lines are numbered, so [0, 1, 3] means one piece of
      // the second line and three of the third.
      const lines = quantities.map((quantity, index) => ({orderLineId: order.lines[index].id, quantity}))
      const id = newId()
      const asked = {id, type, lines: lines.filter(({quantity}) => quantity), reason: 'OTHER', text, pictures: []}
      apply(data, order, asked, now)
      return data.afterSales[id]
    },
    withdraw: (claim: AfterSale) => withdraw(data, claim, now),
    cancel: (order: Order) => cancelPaid(data, order, now),
    /** What the buyer has besides money, in fen. */
    purse: () => ({
      beans: pointsOf(user, 'beans') * 10,
      points: pointsOf(user, 'points', 31) * 10,
      commission: balanceOfSeller(data, user),
      cards: [8601, 8602, 8603].map((id) => balanceOf(data.giftCards[id])),
      coupons: user.coupons.map(({status}) => status),
    }),
  }
}

test('a purchase with everything at once comes back in two parts, to the cent', () => {
  const {data, user, buy, cancel, pass, purse, claim} = openShop()
  const usable = {status: 'NOTUSE' as const, startAt: 0, endAt: Infinity}
  user.coupons = [8211, 8221].map((couponId) => ({...usable, id: couponId, couponId}))
  const sale = {id: 1, customerId: 1, level: 1 as const, shopSkuId: 101011, quantity: 1}
  // One settled commission of 20_01 gives the user something more to pay with. It has to be there
  // before the purse is counted.
  user.commissions = [{...sale, amount: 20_01, at: 0, settledAt: 1}]
  const before = purse()
  // Copies the numbers, as the records themselves change with the purchase.
  const stockOf = () => mapValues(data.shopSkus, ({stock}) => stock)
  const stock = stockOf()

  const orders = buy({
    buys: [
      [307021, 1],
      [307031, 3],
      [303011, 7], // These are cheaper by the mall's reduction.
      [315031, 1, {businessType: 'GIFT', chosenShopBenefit: {linkId: 813}}],
      [311081, 1, {businessType: 'EXCHANGE', chosenShopBenefit: {linkId: 814}}],
      [101011, 1],
    ],
    cardIds: [8602],
    useCommission: true,
  })
  // The first five goods form one order, the sixth another.
  const [parcel, store] = orders
  const [, thermometer, cream] = parcel.lines
  expect(cream.reductions).toEqual({SHOP: 0, PLATFORM: 10_00, SHOP_COUPON: 1_18, PLATFORM_COUPON: 2_25})
  expect(parcel.paidOtherwise).toEqual({beans: 2_88, points: 0, cards: 33_94, commission: 19_24})
  // Each order must balance: money plus the other means equals the freight plus what `leftOf`
  // gives for the lines.
  for (const {lines, fullFreight, total, paidOtherwise} of orders) {
    expect(total + sum(Object.values(paidOtherwise))).toBe(fullFreight + sumBy(lines, leftOf))
  }

  // Uses of a card are negative amounts, so the sign is turned to compare them with what the order
  // says.
  const onCard = ({id}: Order) =>
    sumBy(data.giftCards[8602].uses, ({orderId, amount}) => (orderId === id ? -amount : 0))
  expect(orders.map(onCard)).toEqual(orders.map(({paidOtherwise}) => paidOtherwise.cards))

  const inPurse = () => sum([purse().beans, purse().commission, ...purse().cards])
  const rest = inPurse()
  // One of three thermometers and three of seven creams go back, so a third and three sevenths of
  // what was left to pay for them are due.
  const {amount} = claim(parcel, [0, 1, 3])
  pass(40)
  // Whole beans come back, so some fen are left for the second part.
  const left = leftOf(thermometer) / 3 + (leftOf(cream) * 3) / 7 - amount - (inPurse() - rest)
  expect(left).toBeGreaterThanOrEqual(0)
  // The rest must be less than two beans of 10 fen each.
  expect(left).toBeLessThan(20)
  // A part of the purchase isn't enough to get the coupons back.
  expect(purse().coupons).toEqual(['USE', 'USE'])

  // Claims the rest except for the gift in fourth place. That one comes back by itself once the
  // whole order is refunded, or the stock below wouldn't match.
  claim(parcel, [1, 2, 4, 0, 1])
  cancel(store)
  pass(40)
  expect(purse()).toEqual(before)
  expect(stockOf()).toEqual(stock)
  const refunds = orders.flatMap((order) => afterSalesOf(data, order))
  expect(sumBy(refunds, (refund) => refund.amount)).toBe(sumBy(orders, ({total}) => total))
})

test('gift cards get their money back when a claim is granted, and only once', () => {
  const {data, buy, claim, pass, purse, withdraw} = openShop()
  const before = purse().cards
  const [order] = buy({
    buys: [[307031, 3]],
    cardIds: [8601, 8602],
    enablePointDeduction: false,
    noUsePlatformCoupon: true,
  })
  expect(order.total).toBe(0)
  expect(() => cancelUnpaid(data, data.contracts[order.contractId], order.steps[0].at)).toThrow('订单已支付')
  const paid = purse().cards
  // The first card pays 282_30 - 35_30 = 247_00 and keeps 253_00, while the second is empty.
  expect(paid).toEqual([500_00 - (282_30 - 35_30), 0, 0])

  // The first claim is refused because of its text, the second is withdrawn. Neither may bring
  // money back.
  claim(order, [1], '驳回')
  withdraw(claim(order, [1]))
  pass(20)
  expect(purse().cards).toEqual(paid)

  // While one of two claims can still be refused, the order isn't cancelled.
  claim(order, [2])
  pass(20)
  claim(order, [1], '驳回')
  pass(20)
  // Two of three pieces are worth 282_30 * 2 / 3 = 188_20, and this goes to the first card.
  expect(purse().cards).toEqual([paid[0] + 188_20, 0, 0])
  expect(order.cancelledAt).toBeUndefined()
  claim(order, [1])
  pass(40)
  expect(purse().cards).toEqual(before)
  expect(order.cancelledAt).toBeDefined()
})

test('points come back for refunded goods, but not for exchanged ones', () => {
  const {user, buy, claim, pass} = openShop()
  const [order] = buy({buys: [[110021, 2]], mall: 'points'})
  // An exchange needs a completed order, and 120 seconds are enough for that.
  pass(120)
  claim(order, [1], '', 'SALE_EXCHANGE')
  claim(order, [1], '', 'SALE_REFUND')
  pass(40)
  const changes = user.points.filter(({reason}) => reason.startsWith('积分抵扣')).map(({amount}) => amount)
  // Two pieces cost 406 points. The refunded one gives 203 back, the exchanged one nothing.
  expect(changes.slice(-2)).toEqual([-406, 203])
})

test('points that were earned with returned goods are taken back, if need be from the next ones', () => {
  const {user, buy, claim, pass, purse} = openShop()
  const earnedWith = ({total}: Order) => Math.floor(total / 100)
  const wishes = {enablePointDeduction: false, noUsePlatformCoupon: true}
  const [order] = buy({buys: [[101011, 2]], ...wishes})
  pass(120)
  user.points = [{id: 1, at: 0, merchantId: 31, amount: 3, reason: '参与活动'}] // The others are spent.
  claim(order, [2], '', 'SALE_REFUND')
  pass(40)
  // What the user still owes isn't shown as a negative balance.
  expect(purse().points).toBe(0)
  const [next] = buy({buys: [[101011, 4]], ...wishes})
  pass(120)
  pass(0)
  // The freight stays paid when goods that had arrived are refunded, and so its points are kept: a
  // total of 106_00 with 6_00 freight would lose 106 - 6 = 100 points.
  const takenBack = earnedWith(order) - Math.floor(order.freight / 100)
  expect(purse().points).toBe((3 + earnedWith(next) - takenBack) * 10)
})

test('a seller earns no commission with goods that came back', () => {
  const {data, buy, claim, pass} = openShop()
  const seller = data.users[90002]
  const [order] = buy({buys: [[106011, 3, {distributorId: seller.distributor?.id}]]})
  const earned = () => commissionsOf(data, seller).find(({orderId}) => orderId === order.id)?.amount
  const all = earned()!
  expect(all).toBeGreaterThan(0)
  pass(120)
  claim(order, [2], '', 'SALE_REFUND')
  pass(40)
  // One piece in three was kept, so a third of the commission remains.
  expect(earned()).toBe(Math.round(all / 3))
})
