/*
 * Checks how coupons, beans, commission and mall points change the amount due, and what the
 * backend is told about them. Two tests render the rows with a made-up checkout; the others open
 * the checkout against a sandbox, whose data and troubles they set first. They then press what a
 * buyer would press and read the screen or the requests sent. Each test builds on its own earlier
 * steps, so the amounts have to be followed from top to bottom.
 */
import {createElement} from 'react'
import {render, screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {checkOut} from '@/testing/buying'
import {change, fill, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import type {OwnedCoupon} from '../../../../../sandbox/records/coupons'
import type {Trouble} from '../../../../../sandbox/session'
import {CheckoutContext} from '../context'
import {ChoiceRows} from '../shop-order/choice-rows'
import {PlatformTotals} from '.'

const ibuprofen = 101011
const irrigator = 110031
const CALCULATION = '/api/trade/order/render'

/**
 * The record takes over the coupon's number as its `id`, so a list for one buyer shouldn't name
 * the same coupon twice.
 */
const owned = (couponId: number, status: OwnedCoupon['status'] = 'NOTUSE') => ({
  id: couponId,
  couponId,
  status,
  startAt: 1,
  endAt: 4e12,
})

/**
 * A settled sale that gives the buyer ¥5.00 of commission. The sandbox counts in hundredths of a
 * yuan, so `5_00` is ¥5.00.
 */
const sold = {
  id: 1,
  amount: 5_00,
  at: 0,
  settledAt: 1,
  customerId: 1,
  level: 1,
  shopSkuId: ibuprofen,
  quantity: 1,
} as const

/**
 * The item costs ¥22.80, and its delivery ¥5.00. 30 of the buyer's beans are worth ¥3.00. Her coupons are worth ¥10.00
 * and ¥6.00, and the code's coupon ¥12.00.
 */
const openWithCoupons = (coupons = [owned(8221), owned(8251)]) =>
  checkOut(
    [ibuprofen],
    {},
    {
      // With a threshold of 0 the coupons fit an item of ¥22.80, although their names still speak
      // of 39, 79 or 99.
      before: (sandbox) =>
        sandbox.setData({
          coupons: {8221: {threshold: 0}, 8251: {threshold: 0}, 8261: {threshold: 0}},
          users: {90001: {coupons, commissions: [sold]}},
        }),
    },
  )

const due = (amount: string) => expect(screen.getByText(`合计: ${amount}`)).toBeVisible()
const takesOff = (amount: string) => expect(screen.getByText(`-${amount}`)).toBeVisible()
const toggle = (name: string) => screen.getByRole('switch', {name})

/**
 * Ends while the success toast is still up. Tests that go on with the page have to let its second
 * pass first.
 */
async function exchangeCode() {
  await press('平台优惠券')
  await fill('请输入优惠券兑换码', 'SONGGUO88')
  await press('兑换')
}

// The amounts of discounts and fees are 1 to 10, each used once, so two fields that were mixed up
// would show in the text.
test('each amount stands beside its own label', () => {
  // These names get the ending `IsVisible` below. The flags for cards and commission are named
  // differently and are therefore written out.
  const shown = ['shopActivityFee', 'platformActivityFee', 'couponInfo', 'shippingFee', 'memberPoints']
  // Holds little more than what the rows read, hence the cast to `never` further down. Amounts in
  // an answer are in yuan: 3 shows as ¥3.00.
  const checkout = {
    params: {},
    visible: {
      ...Object.fromEntries(shown.map((name) => [`${name}IsVisible`, true])),
      shoppingCardInfoVisible: true,
      showCommission: true,
    },
    answer: {visibleInfo: {shoppingCardInfoVisible: true}, priceInfo: {benefitDiscountFee: 7}},
    contract: {
      platformDiscountAmt: 3,
      platformCouponDiscountAmt: 4,
      shippingAmtExcludeShopDiscount: 5,
      shippingDiscountAmt: 6,
      totalCommissionAmt: 8,
      useCommissionAmt: 9,
      canUsePoints: [100],
      pointDiscountTotalAmt: 10,
      pointInfo: {pointDeductionResultDO: {deductionRule: {deductionScalePoint: 20, deductionScaleAmt: 2}}},
    },
  }
  const order = {shopDiscountAmt: 1, shopCouponDiscountAmt: 2}
  const rows = [createElement(ChoiceRows, {key: 1, order}), createElement(PlatformTotals, {key: 2})]
  render(createElement(CheckoutContext, {value: checkout as never}, rows))
  // The first line comes from `ChoiceRows`, the other three from `PlatformTotals`.
  const expected = [
    '店铺优惠 | -¥1.00 | 店铺优惠券 | -¥2.00',
    '平台优惠 | -¥3.00 | 平台优惠券 | -¥4.00 | 运费 | ¥5.00 | 运费优惠 | -¥6.00',
    '礼品卡 | 已选0张 | 抵用¥7.00 | 佣金抵扣 | 当前可使用佣金¥8.00 | 佣金可抵扣 | -¥9.00',
    '健康豆抵扣 | 每20健康豆可抵扣2元 | 100健康豆可抵扣 | -¥10.00',
  ]
  expect(textsOnScreen()).toBe(expected.join(' | '))
})

// The contract is empty here, so the fallbacks to 0 in the rows have to supply the amounts. A
// freight of 0 also switches to the text for free delivery.
test('a missing freight or commission is 0', () => {
  const checkout = {params: {}, visible: {shippingFeeIsVisible: true, showCommission: true}, answer: {}, contract: {}}
  render(createElement(CheckoutContext, {value: checkout as never}, createElement(PlatformTotals)))
  expect(textsOnScreen()).toBe('运费 | 包邮 ¥0.00 | 佣金抵扣 | 当前可使用佣金¥0.00 | 佣金可抵扣 | ¥0.00')
})

test('the buyer can use another coupon, none, or one that they have just got for a code', async () => {
  const {shown} = await openWithCoupons()
  takesOff('¥10.00')
  // 22.80 + 5.00 for delivery - 3.00 for beans - 10.00 for the coupon = 14.80.
  due('¥14.80')

  await press('平台优惠券')
  expect(screen.queryByText('立即使用')).toBeNull()
  await press(screen.getByRole('checkbox', {name: /满39减6/}))
  takesOff('¥6.00')
  // The smaller coupon takes off 6.00 where the first took 10.00: 24.80 - 6.00 = 18.80.
  due('¥18.80')

  await press('平台优惠券')
  // Pressing the ticked coupon declines it, which leaves 22.80 + 5.00 - 3.00 = 24.80.
  await press(screen.getByRole('checkbox', {checked: true}))
  due('¥24.80')

  await exchangeCode()
  // The sheet closes when the toast's second is over. Without this wait it would still be open.
  await pass(1000)
  expect(screen.queryByText('选择优惠券')).toBeNull()
  await press('平台优惠券')
  await press(screen.getByRole('checkbox', {name: /满79减12/}))
  // The coupon from the code is worth 12.00: 24.80 - 12.00 = 12.80.
  due('¥12.80')
  expect(shown().name).toBe('PreOrder')
})

test('a buyer whose coupon for free goods doesn’t count in a store reads so before they pay', async () => {
  await checkOut([311061], {tradeType: 'bbc', disableItemCoupon: false})
  takesOff('¥8.40')
  // Collecting the goods in a store is the way in which this coupon doesn't count, so the notice
  // has to appear before any order is placed.
  await press('到店自提')
  expect(screen.getByText('医用纱布块兑换券')).toBeOnTheScreen()
  expect(screen.getByText('暂时无法使用')).toBeOnTheScreen()
  await press('确定')
  // Back to delivery as a parcel: the coupon has to count again without being ticked anew.
  await press('快递')
  takesOff('¥8.40')
  await press('店铺优惠券')
  await press(screen.getByRole('checkbox', {checked: true}))
  expect(screen.queryByText('暂时无法使用')).toBeNull() // The buyer wants no coupon.
})

test('a coupon that another order holds comes last, and the others keep their order', async () => {
  // The held coupon is put first on purpose, so that it can come last only through the sorting.
  await openWithCoupons([owned(8261, 'FREEZE'), owned(8251), owned(8221)])
  await press('平台优惠券')
  const names = screen.getAllByRole('checkbox').map((box) => box.props.accessibilityLabel)
  expect(names).toEqual([/满39减6/, /满99减10/, /满79减12/].map((name) => expect.stringMatching(name)))
})

test('the best coupon is used until the buyer chooses one, also if they have just got it for a code', async () => {
  await openWithCoupons()
  // The buyer has chosen nothing yet, and the coupon for 10.00 wins over the one for 6.00.
  due('¥14.80')
  await exchangeCode()
  await pass(1000)
  // 24.80 - 12.00: the new coupon replaces the one for 10.00 without a press, since the buyer has
  // neither chosen nor declined one.
  due('¥12.80')
  expect(screen.queryByText(/有变化/)).toBeNull() // The buyer has expected that.
})

test('a buyer who declines the shop’s coupon keeps the platform’s, unless they have declined that too', async () => {
  // Without beans, and with one shop coupon and one platform coupon, each step below changes the
  // amount by one coupon alone.
  const before: Options['before'] = (sandbox) =>
    sandbox.setData({
      shopSkus: {[ibuprofen]: {price: 97_00}},
      coupons: {8221: {threshold: 95_00}},
      users: {90001: {beans: [], coupons: [owned(8211), owned(8221)]}},
    })
  await checkOut([ibuprofen], {}, {before})
  // `getByRole` throws if it finds several checkboxes, so this works only while each sheet lists a
  // single coupon.
  const tick = async (row: string) => {
    await press(row)
    await press(screen.getByRole('checkbox'))
  }
  // 97.00 - 5.00 by the shop's coupon - 10.00 by the platform's = 82.00.
  due('¥82.00')
  await tick('店铺优惠券')
  // Only the shop's 5.00 is gone. Had the platform's coupon gone too, this would be 97.00.
  due('¥87.00')
  await tick('平台优惠券')
  due('¥97.00')
  await tick('店铺优惠券')
  due('¥92.00')
  await tick('店铺优惠券')
  // The shop's coupon is declined a second time, now after the platform's. The platform's must not
  // come back, which would give 87.00.
  due('¥97.00')
})

test('a coupon that was declined before an answer was lost can be ticked again', async () => {
  const {sandbox} = await openWithCoupons()
  // The answer to the first press below is lost, so the last answer still has the coupon that the
  // buyer has just declined.
  await sandbox.trouble(CALCULATION, {does: 'lose-answer', times: 1})
  // The second press finds the coupon by name. It must count as unticked by then, or the press
  // would decline it once more and 24.80 would be due.
  for (const row of [{checked: true}, {name: /满99减10/}]) {
    await press('平台优惠券')
    await press(screen.getByRole('checkbox', row))
  }
  due('¥14.80')
})

test('a code that is exchanged after the buyer has left the checkout doesn’t load the order again', async () => {
  const {sandbox, sent} = await openWithCoupons()
  // The delay leaves time to go back before the code's answer arrives.
  await sandbox.trouble('/api/coupon/web/coupon/receiveCoupon', {does: 'slow', ms: 1000})
  await exchangeCode()
  await change(NavigationService.goBack)
  const asked = sent(CALCULATION).length
  // Covers the 1000 ms of the slow answer and the toast's second after it. A new calculation would
  // be asked for after both.
  await pass(2000)
  expect(sent(CALCULATION)).toHaveLength(asked)
})

test('the backend is told whether the coupon or the beans were changed last, and how many beans there were', async () => {
  const {sent} = await openWithCoupons()
  const latest = () => sent(CALCULATION).at(-1)?.body
  await press(toggle('健康豆抵扣'))
  // This press turns the beans off, yet the request still carries the 30 that were in use.
  expect(latest()).toMatchObject({usedPointNum: 30, extraParam: {currentPromotionType: 'point'}})
  await press('平台优惠券')
  await press(screen.getByRole('checkbox', {checked: true}))
  expect(latest()).toMatchObject({extraParam: {currentPromotionType: 'coupon'}})
})

test('the switches for beans and commission keep their state after other changes, and after a failure', async () => {
  const {sandbox, sent} = await openWithCoupons()
  // As long as the buyer hasn't touched the switch, the request leaves the field out instead of
  // sending false.
  expect(sent(CALCULATION).at(-1)?.body).not.toHaveProperty('useCommission')
  await press(toggle('健康豆抵扣'))
  await press(toggle('佣金抵扣'))
  // 14.80 + 3.00 without beans - 5.00 of commission = 12.80.
  due('¥12.80')
  await press('平台优惠券')
  await press(screen.getByRole('checkbox', {checked: true}))
  // Declining the coupon adds its 10.00 to the 12.80.
  due('¥22.80')
  expect(toggle('健康豆抵扣')).not.toBeChecked()
  expect(toggle('佣金抵扣')).toBeChecked()

  await sandbox.trouble(CALCULATION, {does: 'fail'})
  await press(toggle('佣金抵扣'))
  await press(toggle('健康豆抵扣'))
  // The switches follow the buyer's draft, so they move although the calculation has failed.
  expect(toggle('佣金抵扣')).not.toBeChecked()
  expect(toggle('健康豆抵扣')).toBeChecked()
  await press('撤销修改')
  // Undo brings both switches back to the last answer, and the order below is placed with that
  // state.
  expect(toggle('佣金抵扣')).toBeChecked()
  expect(toggle('健康豆抵扣')).not.toBeChecked()
  due('¥22.80')
  await press('提交订单')
  expect(sent('/api/trade/order/create').at(-1)?.body).toMatchObject({useCommission: true, usedPointNum: 0})
})

const pointsMall = {shopId: 301, merchantId: 31, shopType: 'O2O', pointPriceType: 'POINT_TURN_CASH'} as const
const openWithPoints = (before?: Options['before']) =>
  checkOut([irrigator], {tradeType: 'point', pointsMall}, {stored: {integralMall: 'integralMall'}, before})

test('points reduce the price in the points mall, and the order names the member card', async () => {
  const {sent} = await openWithPoints()
  expect(screen.getByText('使用1280积分可抵扣')).toBeVisible()
  takesOff('¥128.00')
  // The item costs ¥199.00, and 1280 points take off ¥128.00, which is ten points for ¥1.00.
  due('¥71.00')
  await press(toggle('积分抵扣现金'))
  // Once the switch is off, `PointsCard` passes no `usage`, so the row with the discount
  // disappears as a whole.
  expect(screen.queryByText(/积分可抵扣$/)).toBeNull()
  due('¥199.00')
  await press('提交订单')
  expect(sent('/api/trade/order/create').at(-1)?.body).toMatchObject({areaId: 31})
})

const MEMBER = '/api/trade/order/queryMember'
const CREATE = '/api/trade/order/create'

// Placing the order must not depend on the page's own request for the member. In the offline rows
// the next request fails as well, and then a further press has to succeed.
test.each<{answer: string; trouble: Trouble; isOffline?: boolean}>([
  {answer: 'late', trouble: {does: 'slow', ms: 8000}},
  {answer: 'late, and the next one fails', trouble: {does: 'slow', ms: 8000}, isOffline: true},
  {answer: 'lost, and the next one fails', trouble: {does: 'lose-answer'}, isOffline: true},
])('an order for points names the member card, although the page’s answer about it is $answer', async (row) => {
  // The trouble is set before the page opens, and `times: 1` spends it on the page's own request.
  const {sandbox, sent, shown} = await openWithPoints((before) => before.trouble(MEMBER, {...row.trouble, times: 1}))
  if (row.isOffline) {
    await sandbox.trouble(MEMBER, {does: 'offline', times: 1})
    await press('提交订单')
    // Without an answer about the card no order may go out; the buyer sees the network error and
    // stays able to try again.
    expect(sent(CREATE)).toEqual([])
    expect(screen.getByText(/^网络连接失败/)).toBeOnTheScreen()
  }
  await press('提交订单')
  const {cards} = (await sandbox.getData()).users[90001]!
  const {cardNo} = cards.find(({merchantId}) => merchantId === 31)!
  expect(sent(CREATE)).toMatchObject([{body: {areaId: 31, cardNo}}])
  expect(shown().name).toBe('Cashier')
})

const BY_RIDER = '快速配送'
const AS_PARCEL = '快递'

// A parcel is sold by merchant 32 and the riders' delivery by 31, so the way of delivery decides
// whose points and card count. In the last row the way back to 31 happens offline, and its card,
// which was found earlier, still has to be named.
test.each<{ways: string[]; points: number; order: object; trouble?: Trouble}>([
  {ways: [AS_PARCEL], points: 77, order: {areaId: 32, cardNo: 'SG32'}},
  {ways: [AS_PARCEL, BY_RIDER], points: 1280, order: {areaId: 31, cardNo: 'SG31'}},
  {ways: [AS_PARCEL, BY_RIDER], points: 1280, order: {areaId: 31, cardNo: 'SG31'}, trouble: {does: 'offline'}},
])('after $ways, the shop that sells now counts: its $points points and $order', async (row) => {
  const {sandbox, sent} = await openWithPoints(async ({setData, getData}) => {
    const {points} = (await getData()).users[90001]!
    const earned = {id: 1, at: 0, amount: 77, reason: '购物', merchantId: 32}
    const cards = [31, 32].map((merchantId) => ({merchantId, cardNo: `SG${merchantId}`, shopId: 301, openedAt: 0}))
    // Adds 77 points at merchant 32 to those that the buyer already has at 31, and a card at each,
    // so a mix-up would show in both.
    await setData({users: {90001: {cards, points: [...points, earned]}}})
  })
  const [first, ...others] = row.ways
  await press(first!)
  if (row.trouble) await sandbox.trouble(MEMBER, row.trouble)
  for (const way of others) await press(way)
  // Left out for the offline row, which is about the order alone.
  if (!row.trouble) expect(textsOnScreen()).toContain(`我的积分 | ${row.points} |`)
  await press('提交订单')
  expect(sent(CREATE)).toMatchObject([{body: row.order}])
})

test('while the new shop’s card can’t be found, nothing is ordered with the last one', async () => {
  const {sandbox, sent} = await openWithPoints()
  // One failure meets the page's request after the change to a parcel, the other the first press
  // on the order button. The second press gets through.
  await sandbox.trouble(MEMBER, {does: 'offline', times: 2})
  await press(AS_PARCEL)
  await press('提交订单')
  expect(sent(CREATE)).toEqual([])
  await press('提交订单')
  expect(sent(CREATE)).toMatchObject([{body: {areaId: 32}}])
})

test('a buyer without a member card can order in the points mall', async () => {
  const {shown} = await openWithPoints(async (sandbox) => {
    await sandbox.setData({users: {90001: {cards: []}}})
    // An answer of null is a success that says there is no member, unlike the failures above, so
    // the order may go on without a card.
    await sandbox.trouble(MEMBER, {does: 'answer', data: null})
  })
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
})

test('the discount by points shows even if the buyer’s points failed to load', async () => {
  await openWithPoints((sandbox) => sandbox.trouble('/api/trade/order/queryMember', {does: 'fail'}))
  // The number comes from the points that the order needs, as the buyer's balance is unknown.
  expect(screen.getByText('使用1280积分可抵扣')).toBeVisible()
  takesOff('¥128.00')
  due('¥71.00')
})
