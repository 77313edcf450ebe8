/** @jest-environment node */
import {sumBy} from 'es-toolkit'
import type {Calculation, CalculationRequest} from '@/api/trade/checkout'
import {toFen, toYuan} from '../money'
import type {Data} from '../records'
import {isPaid} from '../trade/payments'
import {checkoutRequest, orderFrom, visitor} from '../visitor'

jest.useFakeTimers() // Time passes only through `/sandbox/clock`, so a busy machine can't miss a deadline.

/**
 * `orderedQty` follows `tradeQty` unless `more` overrides it, and `more` can also tie the line to
 * a cart line or to a campaign.
 */
const line = (shopSkuId: number, tradeQty = 1, more = {}) => ({shopSkuId, tradeQty, orderedQty: tradeQty, ...more})

/**
 * Each call makes a visitor of its own and signs in. Without a mobile number, the account is the
 * one that the tests find under the user id 90001.
 */
async function signedIn(mobile?: string) {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile})
  return {
    ask,
    // Parsed from text, so every result is a snapshot that later requests don't change. That is
    // what lets the tests compare `before` with `after`.
    getData: async (): Promise<Data> => JSON.parse((await ask('GET /sandbox/data')).text),
    calculate: async (request: Partial<CalculationRequest>): Promise<Calculation> =>
      (await ask('POST /api/trade/order/render', {...checkoutRequest, ...request})).data,
    create: async (answer: Calculation) => (await ask('POST /api/trade/order/create', orderFrom(answer))).data,
  }
}

/**
 * Adds up what the buyer sees in the rows: the orders' totals plus the freight, minus what the
 * platform, points, commission and benefits take off. Each amount becomes fen before it is summed,
 * so that adding decimal yuan causes no rounding errors.
 */
function sumOfRows({renderTradeContractRspVO: contract, priceInfo}: Calculation) {
  const {renderTradeOrderTOList = [], ...rest} = contract!
  const less = [rest.platformDiscountAmt, rest.platformCouponDiscountAmt, rest.pointDiscountTotalAmt]
  const all = [...less, rest.useCommissionAmt, priceInfo?.benefitDiscountFee]
  return (
    sumBy(renderTradeOrderTOList!, ({orderTotalAmt}) => toFen(Number(orderTotalAmt))) +
    toFen(Number(rest.shippingAmtExcludeShopDiscount)) -
    sumBy(all, (amount) => toFen(Number(amount ?? 0)))
  )
}

/**
 * A Lehmer generator: the same seed gives the same rolls, so a failing basket comes back on every
 * run. With the seed 7 the first state is 7 × 48271 = 337897, and `roll(4)` gives 1, so the first
 * round buys two lines. A seed of 0 would stay 0 forever.
 */
function dice(seed: number) {
  let state = seed
  return (sides: number) => {
    state = (state * 48271) % 2147483647
    return state % sides
  }
}

test('the amounts of a checkout and its orders agree, whatever is bought and however it is paid', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  const roll = dice(7)
  const skus = Object.values((await getData()).shopSkus).filter(({id}) => id < 400_000)
  // The coupons are valid from 0 to 4e12, which leaves room for the clock: up to 60 rounds of 30
  // minutes move it by as much as 30 hours.
  const coupons = [8211, 8221, 8231, 8252].map((couponId) => ({
    id: couponId,
    couponId,
    status: 'NOTUSE',
    startAt: 0,
    endAt: 4e12,
  }))
  await ask('POST /sandbox/data', {
    users: {90001: {coupons, commissions: [{id: 1, amount: 60_00, at: 0, settledAt: 1}]}},
  })

  for (let round = 0; round < 60; round++) {
    // The rolls are taken in the order of this code, so adding or moving one changes the baskets
    // after it.
    const lines = Array.from({length: 1 + roll(4)}, () => line(skus[roll(skus.length)].id, 1 + roll(3)))
    const answer = await calculate({
      renderTradeOrderLineReqVO: lines,
      fulfillmentType: roll(3) ? 'SITE_SHIPPING' : 'SITE_PICK_UP',
      enablePointDeduction: roll(2) > 0,
      useCommission: roll(3) === 0,
      noUsePlatformCoupon: roll(3) === 0,
      benefitParams: roll(3) ? [] : [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}],
    })
    const due = toFen(Number(answer.renderTradeContractRspVO!.needPayAmt))
    // `lines` stands on both sides only so that a failure prints the basket that caused it.
    expect({lines, due}).toEqual({lines, due: sumOfRows(answer)})

    const created = await create(answer)
    // A basket that can't be bought is skipped, since it leaves no order that would have to
    // expire.
    if (!created.buyCanBuyTO.canBuy) continue
    const data = await getData()
    const orders = created.tradeOrderIdList.map((id: number) => data.orders[id]) as Data['orders'][0][]
    // The contract's amount is split among its orders, and then among their freight and lines. No
    // fen may be lost or paid twice on the way.
    expect(sumBy(orders, ({total}) => total)).toBe(due)
    for (const order of orders) {
      expect(order.freight + sumBy(order.lines, ({paid}) => paid)).toBe(order.total)
      expect(Math.min(order.freight, ...order.lines.map(({paid}) => paid))).toBeGreaterThanOrEqual(0)
    }
    expect(Math.min(...Object.values(data.shopSkus).map(({stock}) => stock))).toBeGreaterThanOrEqual(0)
    if (!due) expect(created.isFreeTrade).toBe(true)
    else {
      const cashier = await ask('POST /api/trade/pay/cashier', {tradeId: created.payUniqueKey})
      expect(toFen(cashier.data.cashierChannelTOList[0].payAmount)).toBe(due)
    }
    // The order expires unpaid, and gives back what had paid for it.
    await ask('POST /sandbox/clock', {seconds: 30 * 60})
  }
})

test('an unpaid order expires and gives everything back except the lines of the cart', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  const before = await getData()
  // Only the first line names a line of the cart. The other one is bought directly, and must give
  // its piece back all the same.
  const answer = await calculate({
    renderTradeOrderLineReqVO: [line(107011, 1, {cartLineId: 1}), line(105011)],
    benefitParams: [{benefitId: 8602, benefitType: 'SHOPPING_CARD'}],
  })
  // Without a coupon in use, the comparison of the coupons below would prove nothing.
  expect(answer.renderTradeContractRspVO?.platformCouponDiscountAmt).toBeGreaterThan(0)
  await create(answer)
  const stockOf = (data: Data) => [107011, 105011].map((id) => data.shopSkus[id].stock)
  expect(stockOf(await getData())).toEqual(stockOf(before).map((stock) => stock - 1))

  await ask('POST /sandbox/clock', {seconds: 30 * 60})
  const after = await getData()
  expect(stockOf(after)).toEqual(stockOf(before))
  const {coupons, member, cart} = after.users[90001]
  expect({coupons, member}).toEqual({coupons: before.users[90001].coupons, member: before.users[90001].member})
  expect(cart.map(({id}) => id)).toEqual([2, 3, 4])
  // The sums are compared and not the lists, so a refund may be an entry of its own as long as it
  // cancels the payment.
  expect(sumBy(after.giftCards[8602].uses, ({amount}) => amount)).toBe(
    sumBy(before.giftCards[8602].uses, ({amount}) => amount),
  )
})

test('two phones can’t order one cart twice, and pieces that were added since stay in it', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  const request = {renderTradeOrderLineReqVO: [line(101021, 2, {cartLineId: 2})]}
  // Both drafts are made before either is ordered. They have different ids, so the second can't be
  // taken for a repetition of the first.
  const [one, other] = [await calculate(request), await calculate(request)]
  await ask('POST /api/trade/cart/batch-add', [{shopSkuId: 101021, skuQty: 1}])
  const first = await create(one)
  expect(first.buyCanBuyTO).toEqual({canBuy: true})
  expect((await create(other)).buyCanBuyTO).toMatchObject({canBuy: false})
  expect(await create(one)).toEqual(first)
  // One piece is left: the line had 2, `batch-add` made them 3, and the order took 2.
  expect((await getData()).users[90001].cart).toContainEqual({id: 2, shopSkuId: 101021, skuQty: 1})
})

test('goods from abroad come as a parcel, even if an "O2O" shop sells them', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  // The shop's type is changed to show that the goods decide: an order that comes as a parcel has
  // neither riders nor a time slot.
  await ask('POST /sandbox/data', {shops: {304: {shopType: 'O2O'}}})
  const {tradeOrderIdList: ids} = await create(await calculate({renderTradeOrderLineReqVO: [line(405031, 2)]}))
  const {riders, timeSlot} = (await getData()).orders[ids[0]]
  expect([riders, timeSlot]).toEqual([undefined, undefined])
})

test('a cancelled order gives its share back to a gift card that has paid other orders too, and has expired', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  // Payments are negative entries in `uses`, so the sum falls as the card is spent, and the
  // difference from `before` is what the card has paid in the meantime.
  const balance = async () => sumBy((await getData()).giftCards[8601].uses, ({amount}) => amount)
  const before = await balance()
  const answer = await calculate({
    renderTradeOrderLineReqVO: [line(102021), line(305021)],
    benefitParams: [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}],
    enablePointDeduction: false,
  })
  const {id, isFreeTrade} = await create(answer)
  expect(isFreeTrade).toBe(true)
  const {orders, contracts} = await getData()
  const [cancelled, other] = contracts[id].orderIds.map((orderId) => orders[orderId])
  // The card expires after it has paid and before the order is cancelled, so the refund meets an
  // expired card.
  await ask('POST /sandbox/data', {giftCards: {8601: {endAt: 1}}})
  await ask(`POST /api/trade/order/close/order/after/paid?tradeOrderId=${cancelled.id}`)
  await ask('POST /sandbox/clock', {seconds: 20})
  expect(before - (await balance())).toBe(other.paidOtherwise.cards)
  expect((await ask('GET /api/promotion/user/card/paging?history=false')).data.data).toContainEqual(
    expect.objectContaining({id: 8601}),
  )
})

test.each([
  {why: 'can be picked up', skus: [101031], fulfillmentType: 'SITE_PICK_UP', canBuy: true},
  {why: 'isn’t delivered', skus: [101031], fulfillmentType: 'SITE_SHIPPING', canBuy: false},
  {why: 'isn’t delivered, even beside another shop’s parcel', skus: [101031, 305011], canBuy: false},
  {why: 'is delivered together with more goods of the store', skus: [101031, 101011], canBuy: true},
  {why: 'is delivered if only the mall’s reduction makes it so cheap', skus: [103011, 303041], canBuy: true},
])('a product that costs less than the store’s minimum $why', async ({skus, canBuy, ...request}) => {
  const {calculate, create} = await signedIn()
  const answer = await calculate({renderTradeOrderLineReqVO: skus.map((id) => line(id)), ...request})
  expect(answer.buyCanBuyTO).toMatchObject({canBuy})
  expect((await create(answer)).buyCanBuyTO).toMatchObject({canBuy})
})

test.each([
  {why: 'alone', skus: [], due: 500},
  {why: 'beside goods, which it helps over no threshold', skus: [305011], due: 500 + 37.9 + 8 - 3},
])('a gift card costs its full value: $why', async ({skus, due}) => {
  const {ask, calculate} = await signedIn()
  await ask('POST /sandbox/data', {campaigns: {811: {productIds: [1502, 501]}}})
  const {renderTradeContractRspVO: contract} = await calculate({
    renderTradeOrderLineReqVO: [315023, ...skus].map((id) => line(id)),
  })
  expect(contract).toMatchObject({needPayAmt: due, availablePlatformCouponList: []})
})

test('a shop’s coupon doesn’t put a better one of the platform out of reach', async () => {
  const {ask, calculate} = await signedIn()
  const coupons = [8211, 8231].map((couponId) => ({id: couponId, couponId, status: 'NOTUSE', startAt: 0, endAt: 1e15}))
  // At ¥200 the goods pass the threshold only before the shop's coupon, since ¥195 is less than
  // ¥199. The reduction itself is taken from what is left: 10% of 195 is 19.5.
  await ask('POST /sandbox/data', {shopSkus: {101011: {price: 200_00}}, users: {90001: {coupons}}})
  const {renderTradeContractRspVO: contract} = await calculate({renderTradeOrderLineReqVO: [line(101011)]})
  // The platform takes 10% off from ¥199, and the shop takes ¥5 off before.
  expect(contract).toMatchObject({
    renderTradeOrderTOList: [{shopCouponDiscountAmt: 5}],
    platformCouponDiscountAmt: 19.5,
  })
})

test('a parcel is free if the sum below its goods is high enough, whatever the mall takes off afterwards', async () => {
  const {calculate} = await signedIn()
  // The coupon's ¥22.54 is 10% of ¥225.40, and ¥7.58 of it falls on the parcel. Free freight must
  // be decided by the 75.80, not by the 68.22 that remains.
  const {renderTradeContractRspVO: contract} = await calculate({
    renderTradeOrderLineReqVO: [line(305011, 2), line(207031), line(101011, 2)],
  })
  // The parcel's goods cost ¥75.80, and ¥68.22 with the coupon. The ¥5 are for a store's goods.
  expect(contract).toMatchObject({platformCouponDiscountAmt: 22.54, shippingAmtExcludeShopDiscount: 5})
})

/**
 * Marks a line as a gift of the campaign 813. The request only claims this, so the table below
 * also tries it with goods and quantities that must be refused.
 */
const ofMeter = {businessType: 'GIFT', chosenShopBenefit: {linkId: 813}}

test.each([
  {why: 'the gift of a campaign', lines: [line(307021), line(315031, 1, ofMeter)], orders: 1},
  {why: 'more gifts than the campaign has', lines: [line(307021), line(315031, 2, ofMeter)], orders: 0},
  {why: 'a gift card that somebody names a gift', lines: [line(307021), line(315023, 1, ofMeter)], orders: 0},
  {why: 'a tenth of a gift card', lines: [line(315023, 0.1)], orders: 0},
  {why: 'a gift card together with minus two packs of vitamins', lines: [line(315021), line(305011, -2)], orders: 0},
])('$why (orders: $orders)', async ({lines, orders}) => {
  const {getData, calculate, create} = await signedIn()
  const count = async () => Object.keys((await getData()).orders).length
  const before = await count()
  const answer = await calculate({renderTradeOrderLineReqVO: lines})
  // In the rows that expect no order, the refusal may come from either step: `answer` is empty if
  // the checkout itself was refused, and otherwise ordering has to fail.
  if (answer) await create(answer)
  expect((await count()) - before).toBe(orders)
})

// A row without a `medicalType` expects no offer. Two rows hold the same goods in reverse order,
// so that the insurance of the first shop isn't taken for that of all.
test.each([
  {why: 'covers all goods', skus: [101051], medicalType: 'SHENZHEN_ONLINE_MEDICAL'},
  {why: 'doesn’t cover all goods', skus: [101051, 101011]},
  {why: 'doesn’t cover another store’s goods', skus: [101051, 303041]},
  {why: 'doesn’t cover another store’s goods, which come first', skus: [303041, 101051]},
  {why: 'is another one in the second store', skus: [101051, 201051]},
])('an insurance that $why is offered as $medicalType', async ({skus, medicalType}) => {
  const {ask, calculate, create} = await signedIn()
  const answer = await calculate({renderTradeOrderLineReqVO: skus.map((id) => line(id, 2))})
  const created = await create(answer)
  const details = created.tradeOrderIdList.map((tradeOrderId: number) =>
    ask('POST /api/trade/order/detail', {tradeOrderId}).then(({data}) => data),
  )
  for (const offer of [created, ...(await Promise.all(details))]) {
    expect(offer).toMatchObject({medicalInsuranceOrder: !!medicalType})
    expect(offer.medicalType).toBe(medicalType)
  }
  expect(answer.renderTradeContractRspVO).toMatchObject({medicalInsuranceOrder: !!medicalType})
})

test('a gift card pays for goods and their freight, but neither for gift cards nor for memberships', async () => {
  const {calculate} = await signedIn()
  const {renderTradeContractRspVO: contract} = await calculate({
    renderTradeOrderLineReqVO: [line(315021), line(315041), line(305011)],
    benefitParams: [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}],
  })
  // The card takes over 305011 and the freight completely. What remains is the price of 315021 and
  // 315041.
  expect(contract).toMatchObject({needPayAmt: 100 + 12})
})

test('a checkout is ordered and paid only once, and only at the price that it showed', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  const answer = await calculate({renderTradeOrderLineReqVO: [line(107011)]})
  const [first, second] = [await create(answer), await create(answer)]
  expect(second).toEqual(first)

  const cashier = (await ask('POST /api/trade/pay/cashier', {tradeId: first.payUniqueKey})).data
  const pay = () =>
    ask('POST /api/trade/order/pay/first-pay', {
      payChannel: 'MOCKPAY',
      paymentOrderId: cashier.paymentOrderId,
      contractId: first.id,
    })
  // The second payment replaces the first while that is still pending, so the first ends as
  // `PAY_CLOSED`. Two seconds later the second has succeeded, and a third try is refused.
  await pay()
  await pay()
  await ask('POST /sandbox/clock', {seconds: 2})
  expect(await pay()).toMatchObject({success: false, message: '订单已支付'})
  const contract = (await getData()).contracts[first.id]
  expect(isPaid(contract)).toBe(true)
  expect(contract.payments.map(({status}) => status)).toEqual(['PAY_CLOSED', 'PAY_SUCCESS'])

  // Both drafts, one for a full payment and one for a deposit, are made at the old prices and
  // ordered at the new ones.
  const later = await calculate({renderTradeOrderLineReqVO: [line(107011)]})
  const deposit = await calculate({renderTradeOrderLineReqVO: [line(107061)], preSellPayTypeDict: 'DEPOSIT_PAYMENT'})
  await ask('POST /sandbox/data', {shopSkus: {107011: {price: 999_00}, 107061: {price: 9999_00}}})
  for (const answer of [later, deposit]) expect(await create(answer)).toMatchObject({buyCanBuyTO: {canBuy: false}})
})

test('points pay nothing outside of the points mall, even for goods that it sells', async () => {
  const {calculate} = await signedIn()
  // If points paid for something without a row of their own, the amount due would fall below the
  // sum of the rows.
  const answer = await calculate({renderTradeOrderLineReqVO: [line(110031)]})
  expect(toFen(Number(answer.renderTradeContractRspVO?.needPayAmt))).toBe(sumOfRows(answer))
})

test.each([
  {why: 'another order has spent the beans', change: {users: {90001: {beans: []}}}},
  {why: 'the price has risen', change: {shopSkus: {107011: {price: 300_00}}}},
])('a gift card never pays more than the checkout showed, even if nothing is left to pay: $why', async ({change}) => {
  const {ask, getData, calculate, create} = await signedIn()
  const benefitParams = [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}]
  const shown = await calculate({renderTradeOrderLineReqVO: [line(107011)], benefitParams})
  // Both cases depend on this start: nothing is due, and ¥3 come from points. Once the beans are
  // gone or the price is higher, the card could silently pay the difference and the amount due
  // would still be 0, so comparing that alone wouldn't notice.
  expect(shown.renderTradeContractRspVO).toMatchObject({needPayAmt: 0, pointDiscountTotalAmt: 3})
  await ask('POST /sandbox/data', change)
  expect((await create(shown)).buyCanBuyTO).toMatchObject({canBuy: false})
  expect((await getData()).giftCards[8601].uses).toEqual([])
})

test('the deposit and the balance of a presale add up to its price and the freight', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  const request = {renderTradeOrderLineReqVO: [line(107061)], preSellPayTypeDict: 'DEPOSIT_PAYMENT'}
  const answer = await calculate(request)
  expect(answer.renderTradeContractRspVO?.needPayAmt).toBe(100)
  const {id, payUniqueKey} = await create(answer)
  // Opens the cashier, pays, and lets two seconds pass so that the payment succeeds. Returns the
  // time that the cashier leaves for paying.
  const pay = async (tradeId: string) => {
    const {paymentOrderId, expireDuration} = (await ask('POST /api/trade/pay/cashier', {tradeId})).data
    await ask('POST /api/trade/order/pay/first-pay', {payChannel: 'MOCKPAY', paymentOrderId, contractId: id})
    await ask('POST /sandbox/clock', {seconds: 2})
    return expireDuration
  }
  expect(await pay(payUniqueKey)).toBeGreaterThan(0)
  expect(isPaid((await getData()).contracts[id])).toBe(false)

  const balance = (await ask('POST /api/trade/order/render/presale', {id})).data
  const first = (await ask('POST /api/trade/order/update/presale', {id, tradeOrderReqList: []})).data
  // The balance stays the same when the buyer looks at it again before paying.
  const again = (await ask('POST /api/trade/order/render/presale', {id})).data
  expect(again.renderTradeContractRspVO.needPayAmt).toBe(balance.renderTradeContractRspVO.needPayAmt)
  // The last confirmation gives up the platform's coupon and adds a remark. Both must replace what
  // the first one stored.
  const wishes = {noUsePlatformCoupon: true, tradeOrderReqList: [{shopId: 301, remark: '送前来电'}]}
  const confirmed = (await ask('POST /api/trade/order/update/presale', {id, ...wishes})).data
  expect(confirmed.payUniqueKey).not.toBe(payUniqueKey)
  expect(confirmed.payUniqueKey).toBe(first.payUniqueKey) // Another phone may still wait for the first payment's end.
  await pay(confirmed.payUniqueKey)
  const {contracts, orders} = await getData()
  expect(isPaid(contracts[id])).toBe(true)
  const [due] = [sumBy(contracts[id].dues, ({amount}) => amount)]
  expect(orders[contracts[id].orderIds[0]]).toMatchObject({total: due, remark: '送前来电'})
  // The balance shown at first could still include a coupon, and the confirmed one has none, so it
  // may be higher but not lower. The 100_00 are the deposit in fen.
  expect(toFen(balance.renderTradeContractRspVO.needPayAmt)).toBeLessThanOrEqual(due - 100_00)
})

// Each row changes something that a new checkout would read. The buyer has paid a deposit on the
// old terms, so the balance must ignore it.
test.each([
  {what: 'the price', change: {shopSkus: {107061: {price: 9999_00}}}},
  {what: 'the price of the presale', change: {campaigns: {806: {percent: 99, deposit: 300_00}}}},
  {
    what: 'what paying members pay',
    change: {shopSkus: {107061: {memberPrice: 1_00}}, users: {90001: {member: {isPaid: true}}}},
  },
  {what: 'the stock', change: {shopSkus: {107061: {stock: 0}}}},
  {what: 'the shelf', change: {shopItems: {10706: {statusDict: 'OFF_SHELF'}}}},
  {what: 'the store', change: {shops: {301: {status: 'CLOSE'}}}},
])('a presale’s balance is that of the order, whatever has become of $what', async ({change}) => {
  const {ask, getData} = await signedIn()
  // A contract that the sandbox's data hold from the start, with its deposit paid. 700400 is its
  // order.
  const id = 700499
  const due = async () => {
    const {renderTradeContractRspVO: contract} = (await ask('POST /api/trade/order/render/presale', {id})).data
    return [contract.needPayAmt, contract.skuTotalCount]
  }
  const before = await due()
  expect(before[0]).toBeGreaterThan(0)
  await ask('POST /sandbox/data', change)
  expect(await due()).toEqual(before)
  await ask('POST /api/trade/order/update/presale', {id, tradeOrderReqList: []})
  const {contracts, orders} = await getData()
  // `dues[0]` is the deposit and `dues[1]` the balance. They are kept in fen, while the view shows
  // yuan.
  expect(toYuan(contracts[id].dues[1].amount)).toBe(before[0])
  expect(orders[700400].total).toBe(sumBy(contracts[id].dues, ({amount}) => amount))
})

test('the balance of a presale has one period everywhere, and can’t be paid outside of it', async () => {
  const {ask, getData, calculate, create} = await signedIn()
  const answer = await calculate({renderTradeOrderLineReqVO: [line(107061)], preSellPayTypeDict: 'DEPOSIT_PAYMENT'})
  const {id, payUniqueKey, tradeOrderIdList} = await create(answer)
  const openCashier = (tradeId: string) => ask('POST /api/trade/pay/cashier', {tradeId})
  const pay = async (tradeId: string) => {
    const {paymentOrderId} = (await openCashier(tradeId)).data
    return ask('POST /api/trade/order/pay/first-pay', {payChannel: 'MOCKPAY', paymentOrderId, contractId: id})
  }
  const confirm = async () => (await ask('POST /api/trade/order/update/presale', {id, tradeOrderReqList: []})).data
  const findOrder = async () => (await ask('POST /api/trade/order/detail', {tradeOrderId: tradeOrderIdList[0]})).data
  await pay(payUniqueKey)
  await ask('POST /sandbox/clock', {seconds: 2})

  const item = (await ask('POST /api/item/shopItem/dynamic', {shopItemId: 10706, shopSkuId: 107061})).data
  const [{renderTradeOrderLineRspVOList: lines}] = answer.renderTradeContractRspVO!.renderTradeOrderTOList!
  const [{balancePeriod: period}] = Object.values((await getData()).campaigns).flatMap((campaign) =>
    'balancePeriod' in campaign ? campaign : [],
  )
  // The period reaches the app in three ways: as JSON text with the product, on the line of the
  // checkout, and in the order's detail.
  for (const shown of [
    JSON.parse(item.hitPromotions[0].playConfig),
    lines![0].preSaleInfoTO,
    (await findOrder()).preSaleInfo,
  ]) {
    expect(shown).toMatchObject({balancePaymentStartTime: period.startAt, balancePaymentEndTime: period.endAt})
  }

  // The start is moved to just before the end, so that now is too early. The real period comes
  // back before the balance is confirmed.
  await ask('POST /sandbox/data', {campaigns: {806: {balancePeriod: {startAt: period.endAt - 1}}}})
  expect(await confirm()).toMatchObject({buyCanBuyTO: {canBuy: false}})
  await ask('POST /sandbox/data', {campaigns: {806: {balancePeriod: period}}})
  const balance = await confirm()
  const {expireDuration} = (await openCashier(balance.payUniqueKey)).data
  // Stops one second before the deadline: the payment may still begin, but needs longer than the
  // second that is left.
  await ask('POST /sandbox/clock', {seconds: expireDuration - 1})
  expect(await pay(balance.payUniqueKey)).toMatchObject({success: true})
  await ask('POST /sandbox/clock', {seconds: 5}) // The payment would have succeeded a second after the end.
  // The order is closed and shows only the deposit as paid, since the late payment doesn't count.
  expect(await findOrder()).toMatchObject({displayStatus: 'CLOSED', paidAmt: 100})
  expect(await openCashier(balance.payUniqueKey)).toMatchObject({success: false})
  expect(await confirm()).toMatchObject({buyCanBuyTO: {canBuy: false}})
})
