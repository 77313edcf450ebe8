/** @jest-environment node */
import {sumBy} from 'es-toolkit'
import type {Data} from '../records'
import {DAY} from '../time'
import {beginMembership} from '../trade/membership'
import {checkoutRequest, visitor} from '../visitor'

/**
 * The method and path start together here, so `${POINT}/exchange` gives the full key 'POST
 * /api/member/web/point/exchange'.
 */
const POINT = 'POST /api/member/web/point'
/**
 * The exchange compares merchantId with the merchant of the card that cardNo names, so these two
 * must be changed together, as the test with the second card does.
 */
const ofCard = {merchantId: 31, cardNo: '310000900011', pointTypeId: 1, retailFormatId: 1, exchangeRuleId: 1}

/**
 * The profile is asked for again at each call of balances, so a test sees the effect of its latest
 * request. The first number is the points and the second is the beans.
 */
async function open() {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  const balances = async () => {
    const {pointAccountDOS} = (await ask('POST /api/member/web/profile/get')).data
    return pointAccountDOS.map(({availableAmt}: {availableAmt: number}) => availableAmt)
  }
  return {ask, balances}
}

test('points can be exchanged for beans, and each balance is the sum of its entries', async () => {
  const {ask, balances} = await open()
  expect(await balances()).toEqual([1280, 36])
  const exchange = async (changeAmt: number) => (await ask(`${POINT}/exchange`, {...ofCard, changeAmt})).success
  // The first amount exceeds the 1280 points held, the second is refused although it is within
  // them, and the third is negative. The balance below also shows that none of these took
  // anything.
  expect([await exchange(1300), await exchange(150), await exchange(-100)]).toEqual([false, false, false])
  expect(await exchange(300)).toBe(true)
  // The 300 points became 30 beans: 1280 - 300 = 980 and 36 + 30 = 66.
  expect(await balances()).toEqual([980, 66])

  // An object as the condition asks for points and a text asks for beans. The page size must cover
  // all the entries, or the sum would miss some. Cancelled and expired entries are left out
  // because they are not part of a balance.
  const sumOf = async (operateTypeDict: unknown) => {
    const {data} = await ask(`${POINT}/trans/detail/paging`, {operateTypeDict, pageNo: 1, pageSize: 99})
    return data.data
      .filter(({transDetailStatusDict: status}: {transDetailStatusDict: string}) => !/CANCEL|EXPIRED/.test(status))
      .reduce((sum: number, {totalAmt}: {totalAmt: number}) => sum + totalAmt, 0)
  }
  // Amounts come without a sign in both directions, so what was spent has to be subtracted from
  // what was earned.
  expect((await sumOf({value: 'UP'})) - (await sumOf({value: 'DOWN'}))).toBe(980)
  expect((await sumOf('up')) - (await sumOf('down'))).toBe(66)
})

test('only one merchant exchanges points', async () => {
  const {ask} = await open()
  const old = {merchantId: 32, shopId: 316, sellerName: '芦苇荡店', posCode: 'POS303', cardNo: 'SG20210708'}
  // The card must be received first, because the point requests find the merchant through the card
  // number.
  await ask('POST /api/member/card/receive/card', old)
  const ofNewCard = {...ofCard, merchantId: 32, cardNo: old.cardNo}
  // A merchant without an exchange rule is a normal answer with null as its data, while the
  // exchange itself is refused.
  expect((await ask(`${POINT}/queryExchangePointRule`, ofNewCard)).data).toBeNull()
  expect((await ask(`${POINT}/queryMerchantPoint`, ofNewCard)).data).toMatchObject({availableAmt: 0})
  expect(await ask(`${POINT}/exchange`, {...ofNewCard, changeAmt: 100})).toMatchObject({success: false})
})

test('in the points mall, each merchant takes the points of its own card', async () => {
  const {ask} = await open()
  // An answer without buyCanBuyTO counts as one that can be bought.
  const buy = async (shopSkuId: number, merchantId: number) => {
    const {data: own} = await ask('POST /api/trade/order/queryMember', {merchantId})
    const order = {...checkoutRequest, renderTradeOrderLineReqVO: [{shopSkuId, tradeQty: 1}]}
    const {data} = await ask('POST /api/trade/order/render', order, {'touch-point': 'POINT'})
    return [own.integral, data.buyCanBuyTO?.canBuy ?? true]
  }
  // The 1280 points of merchant 31 do not help at merchant 32, where the same visitor has 0.
  expect([await buy(110011, 31), await buy(310011, 32)]).toEqual([
    [1280, true],
    [0, false],
  ])
})

test('a completed order earns a point for each yuan only once, and a refund takes them back', async () => {
  const {ask, balances} = await open()
  const {orders} = await ask('GET /sandbox/data')
  const {id, total, steps} = orders[701400] // This order still has to be picked up at a store.
  const setOrder = (order: object) => ask('POST /sandbox/data', {orders: {[id]: order}})
  // A started yuan earns nothing: a total of 12990 would give 129 points.
  const earned = Math.floor(total / 100)
  expect(earned).toBeGreaterThan(0)
  // The new step is later than the last one, which keeps the steps in order of time.
  await setOrder({steps: [...steps, {stage: 'COMPLETE', at: steps.at(-1).at + 1}]})
  // The second reading would show more points if completion were rewarded at each request.
  for (const _ of ['now', 'and later']) expect(await balances()).toEqual([1280 + earned, 36])
  // A total of 0 plays the part of a full refund, and the earned points must go with it.
  await setOrder({total: 0})
  expect(await balances()).toEqual([1280, 36])
})

test('a card’s points are the sum of its records, and no more points expire than are left', async () => {
  const {ask} = await open()
  const shown = async (operateTypeDict: string) => {
    const {data} = await ask('POST /api/member/card/integrals/detail', {...ofCard, operateTypeDict, pageSize: 99})
    return sumBy(data.data, ({thisIntegral}: {thisIntegral: number}) => thisIntegral)
  }
  expect((await shown('offline')) + (await shown('online'))).toBe(1280)

  const expiring = async () => (await ask(`${POINT}/expiring/point/query`, {...ofCard, offsetDay: 5})).data.value
  // Here the balance of 1280 is far above what expires within five days, so the full 40 is shown.
  expect(await expiring()).toBe(40)
  // Spending 1250 leaves 1280 - 1250 = 30 points, fewer than the 40 that are due to expire, so the
  // answer must drop to 30.
  const spent = {id: 1, at: 0, amount: -1250, reason: '积分抵扣', merchantId: 31}
  const {points} = (await ask('GET /sandbox/data')).users[90001]
  await ask('POST /sandbox/data', {users: {90001: {points: [...points, spent]}}})
  expect(await expiring()).toBe(30)
})

test('a renewed membership begins when the old one ends', async () => {
  const {ask} = await open()
  const data: Data = await ask('GET /sandbox/data')
  const [user, order] = [data.users[90001], data.orders[701400]]
  const buy = (shopSkuId: number) => {
    order.lines = [{...order.lines[0], shopSkuId, quantity: 1}]
    // With the time given as 0, the expected expiry dates are plain multiples of DAY.
    beginMembership(data, user, [order.id], 0)
    return user.member.paidServiceRecord
  }
  expect(buy(315041)).toMatchObject({paidServiceRecordStatusDict: 'ENABLED', expiredAt: 30 * DAY})
  // The second period is added to the end of the first, so it ends after 395 days and not after
  // 365.
  expect(buy(315043)).toMatchObject({expiredAt: (30 + 365) * DAY})
})
