/*
 * Plays whole exchanges against the sandbox backend, from the press to the pages that follow. Most
 * of the cases are about money moving once: double presses, refusals, requests that don't arrive,
 * and answers that get lost. They compare the requests in `sent` with what the screen says,
 * because either alone could look right. The shopper starts with 1280 points, unless a test sets
 * other data.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {mostOf} from './offer'

const as = mobiles.shopper
const cardNo = '310000900011'
/**
 * Serves both as the route's parameters and as the part of the request that must name the same
 * card.
 */
const card = {cardNo, merchantId: 31, pointTypeId: 1}

const EXCHANGE = '*/point/exchange'

// A negative balance is lifted to 0 by `Math.max`, and a step of 0 is caught before anything is
// divided into steps.
test.each([
  {available: 1050, step: 100, most: 1000},
  {available: 80, step: 100, most: 0},
  {available: -20, step: 100, most: 0},
  {available: 1050, step: 0, most: 0},
])('of $available points in steps of $step, $most can be exchanged', ({available, step, most}) =>
  expect(mostOf(available, step)).toBe(most),
)

test('two presses exchange points only once, and both pages show the new balance', async () => {
  const {sent, shown} = await openPage(
    'PointsRecordPage',
    {...card, id: 90001, retailFormatId: 1},
    {as, also: ['HealthyBeansExchange', 'HealthyBeansRecordList']},
  )
  await press('兑换健康豆')
  expect(screen.getByText('可用积分1280，有1200可用于兑换')).toBeVisible()
  await press(/^增加/)
  // The stepper starts at one step of 100, so one press makes 200 points, and 200 / 100 * 10 is 20
  // beans.
  expect(screen.getByText('可得 20 健康豆')).toBeVisible()
  await press('立即兑换')
  // Nothing passes time between the presses, so the second one meets the first exchange.
  await press('立即兑换')
  expect(sent(EXCHANGE).map(({body}) => body)).toEqual([
    {...card, changeAmt: 200, exchangeRuleId: 1, retailFormatId: 1, targetPointTypeId: 2},
  ])
  // The form waits a second before it moves on.
  await pass(1000)
  expect(shown()).toMatchObject({name: 'HealthyBeansRecordList', params: {pointTypeId: 1, enableMerchant: true}})
  // The 36 beans from before and the 20 new ones.
  expect(screen.getByText('56')).toBeVisible()
  expect(screen.getAllByText('积分兑换')).toHaveLength(2)

  // The way back leads over the exchange page to the points, where 1280 less 200 is left.
  for (const _ of ['exchange', 'points']) await change(() => NavigationService.goBack())
  expect(screen.getByText('1080')).toBeVisible()
  expect(screen.getByText('-200')).toBeVisible()
})

test('the chosen amount is kept when the login expires', async () => {
  const {sandbox, sent} = await openPage('HealthyBeansExchange', card, {as})
  await press(/^增加/)
  await sandbox.endLogin()
  await press('立即兑换')
  await sandbox.signIn()
  await change(finishLogin)
  await press('立即兑换')
  // The first request met the expired login. The choice is cleared only after a success, so the
  // second one asks for 200 again.
  expect(sent(EXCHANGE).map(({body}) => body)).toMatchObject([{changeAmt: 200}, {changeAmt: 200}])
})

test('exchanging all points asks first, and doesn’t move a user who has left the page', async () => {
  const {sent, shown} = await openPage('HealthyBeansExchange', card, {as, over: ['AddressManage']})
  await press('全部兑换')
  const question = '确认全部兑换吗? | 松果湾药房（上海） 310000900011 | 1200积分可兑换120健康豆'
  expect(textsOnScreen()).toContain(question)
  await press('取消')
  expect(sent(EXCHANGE)).toHaveLength(0)
  await press('全部兑换')
  await press('确认')
  expect(sent(EXCHANGE)[0]?.body).toMatchObject({changeAmt: 1200})
  // Leaving before the second is over must keep the form from opening the records.
  await change(() => NavigationService.goBack())
  await pass(1000)
  expect(shown().name).toBe('AddressManage')
})

test('the rule comes from the card’s own merchant, and the page says if there is none', async () => {
  const other = {cardNo: 'SG20210708', merchantId: 32, shopId: 303, openedAt: 0}
  const {sent} = await openPage('HealthyBeansExchange', other, {
    as,
    before: ({setData}) => setData({users: {90001: {cards: [other]}}}),
  })
  // The card belongs to merchant 32, so the rule of the area's merchant would be the wrong one.
  expect(sent('*/queryExchangePointRule')[0]?.body).toMatchObject({merchantId: 32})
  expect(screen.getByText('该商家暂不支持积分兑换')).toBeVisible()
})

test('the button for another card appears only after that card’s merchant has answered', async () => {
  const other = {cardNo: 'SG20210708', merchantId: 32, shopId: 303, openedAt: 0}
  const {sandbox} = await openPage('HealthyBeansExchange', card, {as})
  expect(screen.getByText(cardNo)).toBeVisible()
  expect(screen.getByText('松果湾药房（上海）')).toBeVisible()
  await sandbox.trouble('*/queryExchangePointRule', {does: 'slow', ms: 2000})
  await change(() => NavigationService.navigate('HealthyBeansExchange', other))
  // While the new answer is under way, the old form must be gone. It would send the new card with
  // the rule of the old card's merchant.
  expect(screen.queryByText('立即兑换')).toBeNull()
})

test('more points than the card has can’t be exchanged, even if they were spent after the choice', async () => {
  const having = (amount: number) => ({
    users: {90001: {points: [{id: 1, at: 0, amount, reason: '购物', merchantId: 31}]}},
  })
  const {sandbox, sent, shown} = await openPage('HealthyBeansExchange', card, {
    as,
    before: ({setData}) => setData(having(280)),
  })
  // 280 points allow 200, which is chosen here.
  await press(/^增加/)
  await sandbox.setData(having(180))
  // The page doesn't know yet that only 180 points are left, so it sends 200 and is refused.
  await press('立即兑换')
  await sandbox.setData(having(80))
  // By now it knows of the 180, and `Math.min(200, 100)` lowers the choice to 100. With 80 points
  // left this is refused too.
  await press('立即兑换')
  expect(sent(EXCHANGE).map(({body}) => body)).toMatchObject([{changeAmt: 200}, {changeAmt: 100}])
  expect(screen.getByText('可用积分不足')).toBeTruthy()
  await press('全部兑换')
  expect(screen.getByText('没有可用积分！')).toBeTruthy()
  // After a refusal the user stays on the form, also when the second has passed.
  await pass(1000)
  expect(shown().name).toBe('HealthyBeansExchange')
})

test('an exchange that was refused or didn’t arrive isn’t done, and one with a lost answer is if the balance shows it', async () => {
  const {sandbox, sent, shown} = await openPage('HealthyBeansExchange', card, {as})
  // `false` is the backend's refusal, and `offline` keeps the request from arriving. Each trouble
  // ends after one request, so the next press meets the next one.
  for (const trouble of [{does: 'answer', data: false}, {does: 'offline'}] as const) {
    await sandbox.trouble(EXCHANGE, {...trouble, times: 1})
    await press('立即兑换')
    expect(screen.queryByText(/兑换成功/)).toBeNull()
  }
  await sandbox.trouble(EXCHANGE, {does: 'lose-answer', times: 1})
  await press('立即兑换')
  expect(screen.getByText('兑换成功，已用100积分')).toBeTruthy()
  await pass(1000)
  expect(shown().name).toBe('HealthyBeansRecordList')
  expect(screen.queryByText(/响应异常/)).toBeNull()
  // Two failed requests and the one that arrived. The lost answer is settled by reading the
  // balance, not by sending again.
  expect(sent(EXCHANGE)).toHaveLength(3)
})

test('an exchange of the last points with a lost answer is done, also if the backend leaves out zeros', async () => {
  const points = (availableAmt: number | null) =>
    ({does: 'answer', data: {availableAmt, targetPointTypeId: 2}}) as const
  const {sandbox} = await openPage('HealthyBeansExchange', card, {
    as,
    // Only the first reading says 100. The one after the exchange has no amount at all.
    before: ({trouble}) => trouble('*/queryMerchantPoint', {...points(100), times: 1}),
  })
  await sandbox.trouble('*/queryMerchantPoint', points(null))
  await sandbox.trouble(EXCHANGE, {does: 'lose-answer', times: 1})
  // The missing amount counts as 0, which is 100 less 100, so the exchange is found.
  await press('立即兑换')
  expect(screen.getByText('兑换成功，已用100积分')).toBeTruthy()
})

test('after two lost answers the points are exchanged once, and the message says how many', async () => {
  const points = [{id: 1, at: 0, amount: 300.02, reason: '购物', merchantId: 31}]
  const {sandbox, sent, shown} = await openPage('HealthyBeansExchange', card, {
    as,
    before: ({setData}) => setData({users: {90001: {points}}}),
  })
  await sandbox.trouble(EXCHANGE, {does: 'lose-answer', times: 1})
  // The balance can't be read either, so after this press nobody knows whether the points have
  // gone.
  await sandbox.trouble('*/queryMerchantPoint', {does: 'offline', times: 1})
  await press('立即兑换')
  expect(screen.getByText('可用积分200.02，有200可用于兑换')).toBeVisible()
  await press(/^增加/)
  // The user now wants 200, but the earlier 100 are looked for first. They are found, as 300.02
  // less 100 is 200.02, so nothing more is sent and the message names 100.
  await press('立即兑换')
  expect(sent(EXCHANGE)).toHaveLength(1)
  expect(screen.getByText('兑换成功，已用100积分')).toBeTruthy()
  await pass(1000)
  expect(shown().name).toBe('HealthyBeansRecordList')
})

test('an exchange that fails isn’t called done, although the page couldn’t read the balance after the last one', async () => {
  const {sandbox, sent} = await openPage('HealthyBeansExchange', card, {as, also: ['HealthyBeansRecordList']})
  // This lasts until `endTrouble`, so the form keeps its offer of 1280 points after an exchange
  // that leaves 1180.
  await sandbox.trouble('*/queryMerchantPoint', {does: 'offline'})
  await press('立即兑换')
  expect(screen.getByText(/^兑换成功/)).toBeOnTheScreen()
  await pass(1000)
  await change(NavigationService.goBack)
  await pass(3000)
  await sandbox.endTrouble()
  await sandbox.trouble(EXCHANGE, {does: 'offline', times: 1})
  await press('立即兑换')
  expect(sent(EXCHANGE)).toHaveLength(2)
  // The balance is still 1180. Measured against the old offer, 1280 less 100 would look like a
  // second success. Measured against the remembered 1180, it would have to be 1080.
  expect(screen.queryByText(/^兑换成功/)).toBeNull()
})
