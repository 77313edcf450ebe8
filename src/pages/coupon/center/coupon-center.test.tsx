/*
 * Drives the coupon centre against a simulated backend and checks what shoppers, guests and staff
 * can receive there, one by one or all at once. `sandbox.trouble` slows, fails or silences an
 * endpoint, and `pass` moves the time on to the moment in question. Timing matters, because the
 * page loads its offers again some time after a receipt, and presses may fall before, during or
 * after that. The requests are compared as well as the texts, since a doubled or missing request
 * need not show on the screen.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin, loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {openForCustomer} from '@/testing/buying'
import {change, mobiles, openPage, pass, press, scrollToEnd, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

const as = mobiles.shopper
const OFFERS = '*/queryCouponCenterOfCampaignCoupon'
/**
 * Several offers carry the same button text. `getAllByText` throws if there is none, so the index
 * is always filled.
 */
const first = (text: string) => screen.getAllByText(text)[0]!

test('a received coupon can be used at once, and stays when it is no longer offered', async () => {
  const {sent, shown} = await openPage('CouponCenter', {}, {as})
  await press(first('立即领取'))
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
  // The shopper starts with two offers. The received one has changed its button, which leaves one.
  expect(screen.getAllByText('立即领取')).toHaveLength(1)
  await press('立即使用') // The second tap of a double tap.
  expect(shown().name).toBe('CouponCenter')

  await pass(1000)
  // One request comes from opening the page, the other from the refresh that a receipt schedules.
  expect(sent(OFFERS)).toHaveLength(2)
  expect(screen.getByText('¥5')).toBeVisible()
  await press('立即使用')
  expect(shown().name).toBe('Search')
})

test('whoever receives a coupon far down the list keeps their place', async () => {
  // A total of 20 with a single row per answer makes the list expect more, so scrolling to the end
  // loads a second page.
  const data = {data: [{promotionCampaignID: 821, coupon: {id: 8211}}], total: 20}
  const {sent} = await openPage('CouponCenter', {}, {as, before: (it) => it.trouble(OFFERS, {does: 'answer', data})})
  await scrollToEnd()
  await press('立即领取')
  await pass(1000)
  // The refresh asks for both loaded pages in one go, as one page of 20. Asking for the first 10
  // alone would shorten the list and move the user up.
  expect(sent(OFFERS).at(-1)?.body).toMatchObject({pageNo: 1, pageSize: 20})
})

test('after a start by a link in another city, the offers are soon those of the merchant there', async () => {
  // The phone's position takes 3000 ms to arrive. Until then the page works with the stored
  // merchant.
  phoneIn('北京市', 3000)
  const {sent} = await openPage('CouponCenter', {}, {as, also: ['Home'], stored: {merchantId: '31'}})
  await pass(3000)
  // The first id is the stored string, the second the number that comes with the position. The
  // change alone makes the page load again.
  expect(sent(OFFERS).map(({body}) => body)).toMatchObject([{merchantId: '31'}, {merchantId: 32}])
})

test('a guest who has declined to sign in can still do so with a retry', async () => {
  const {shown} = await openPage('CouponCenter', {}, {before: (it) => it.trouble(OFFERS, {does: 'fail', status: 401})})
  expect(shown().name).toBe('Login')
  // Going back without signing in is how the guest declines.
  await change(NavigationService.goBack)
  await press('重试')
  expect(shown().name).toBe('Login')
})

test('one press receives all coupons, and nothing is left to receive', async () => {
  const {sandbox, sent} = await openPage('CouponCenter', {}, {as})
  // The list has loaded by now, so the slow answer is the one to the refresh after the receipt. A
  // second tap in that time must not send the batch again.
  await sandbox.trouble(OFFERS, {does: 'slow', ms: 300, times: 1})
  await press('一键领取')
  await press('一键领取') // The second tap of a double tap.
  await pass(300)
  expect(sent('*/batchReceiveCampaignCoupon')).toHaveLength(1)
  expect(sent('*/batchReceiveCampaignCoupon')[0]?.body).toMatchObject([
    {couponID: 8211, promotionCampaignID: 821, userID: 90001},
    {couponID: 8221, promotionCampaignID: 822, userID: 90001},
  ])
  expect(screen.getByText('所有优惠券已收入囊中')).toBeOnTheScreen()
  expect(screen.getByText('暂无优惠券')).toBeVisible()
  // With nothing left to receive, the button is disabled as well as the list empty.
  expect(screen.getByRole('button', {name: '一键领取'})).toBeDisabled()
})

const RECEIVE = '*/receiveCampaignCoupon'

test('staff who order for a customer receive coupons for the customer', async () => {
  const {sent} = await openForCustomer('CouponCenter')
  await press(first('立即领取'))
  await press('一键领取')
  // The coupon goes to the customer, 90001, and not to the member of staff who presses.
  expect(sent(RECEIVE)).toMatchObject([{body: {userID: 90001}}])
  expect(sent('*/batchReceiveCampaignCoupon')).toMatchObject([{body: [{userID: 90001}]}])
})

const slow = {does: 'slow', ms: 3000} as const

// `asks` lists the coupon ids of each batch request that is expected. After 8211 has been received
// singly, `[[8221]]` means one request for the rest; `[]` means that no batch is sent, as nothing
// is left. If the single receipt fails or gets no answer, 8211 goes into the batch again.
test.each([
  {why: 'one has just been received', presses: 1, asks: [[8221]]},
  {why: 'all have just been received', presses: 2, asks: []},
  {why: 'one is still being received', presses: 1, trouble: slow, waits: 3000, asks: [[8221]]},
  {why: 'one has failed', presses: 1, trouble: {does: 'fail'} as const, asks: [[8211, 8221]]},
  {why: 'one gets no answer', presses: 1, trouble: {does: 'hang'} as const, waits: 5000, asks: [[8211, 8221]]},
])('all coupons are received with one press, although $why', async ({presses, trouble, waits = 0, asks}) => {
  const {sandbox, sent} = await openPage('CouponCenter', {}, {as})
  if (trouble) await sandbox.trouble(RECEIVE, trouble)
  // A received coupon changes its button, so the next round finds the following offer as the
  // first.
  for (let count = 0; count < presses; count++) await press(first('立即领取'))
  await press('一键领取')
  // Lets a slow receipt end, or the page give up on one that hangs, before the result is read.
  await pass(waits)
  expect(screen.getByText('所有优惠券已收入囊中')).toBeOnTheScreen()
  const ids = (body: unknown) => (body as {couponID: number}[]).map(({couponID}) => couponID)
  expect(sent('*/batchReceiveCampaignCoupon').map(({body}) => ids(body))).toEqual(asks)
})

test('whoever presses again before the list has loaded hears of no failure', async () => {
  const {sandbox} = await openPage('CouponCenter', {}, {as})
  // The refresh takes 9000 ms and the second press comes after 4000, while the list still holds
  // the coupons already received.
  await sandbox.trouble(OFFERS, {does: 'slow', ms: 9000})
  await press('一键领取')
  await pass(4000)
  await press('一键领取')
  expect(screen.getByText('所有优惠券已收入囊中')).toBeOnTheScreen()
  expect(screen.queryByText(/^领券失败/)).toBeNull()
})

test.each([
  {why: 'is still being received', trouble: slow},
  {why: 'gets no answer', trouble: {does: 'hang'} as const},
])('whoever comes back while a coupon $why still gets all with one press', async ({trouble}) => {
  // The centre opens on top of another page, so that going back leaves it and navigating there
  // opens it anew.
  const {sandbox} = await openPage('CouponCenter', {}, {as, over: ['MyCoupon']})
  await sandbox.trouble(RECEIVE, trouble)
  await press(first('立即领取'))
  await change(NavigationService.goBack)
  await change(() => NavigationService.navigate('CouponCenter'))
  await press('一键领取') // This does nothing yet, because the list still waits.
  // Long enough for the slow receipt of 3000 ms, and for the page to stop waiting for one that
  // never answers.
  await pass(5000)
  await press('一键领取')
  expect(screen.getByText('所有优惠券已收入囊中')).toBeOnTheScreen()
})

test('a guest who presses for one coupon and then for all gets them after one login', async () => {
  // The user owns nothing yet, so no offer drops out after the login.
  const before: Options['before'] = ({setData}) => setData({users: {90001: {coupons: []}}})
  const {sandbox, shown} = await openPage('CouponCenter', {}, {before})
  // With all requests slow, the second press comes before the first has led to the login. Both
  // then wait for the same one.
  await sandbox.trouble('*', {does: 'slow', ms: 1500})
  await press(first('立即领取'))
  await press('一键领取')
  await pass(1500)
  expect(shown().name).toBe('Login')
  await sandbox.endTrouble()
  await sandbox.signIn()
  await change(finishLogin)
  expect(screen.getByText('所有优惠券已收入囊中')).toBeOnTheScreen()
})

test('a partial success is reported, and the list is loaded again', async () => {
  const {sandbox} = await openPage('CouponCenter', {}, {as})
  // The stock runs out after the list has loaded, so the page still asks for 8211. The backend
  // refuses it and grants the other.
  await sandbox.setData({coupons: {8211: {stock: 0}}})
  await press('一键领取')
  expect(screen.getByText('领券失败，部分券可能超过了领取限制数量')).toBeOnTheScreen()
  // Neither is offered after the refresh: one is out of stock, the other is the user's.
  expect(screen.getByText('暂无优惠券')).toBeVisible()
})

test('a guest is led to the login, and receives the coupon after it', async () => {
  const {sandbox, shown} = await openPage('CouponCenter', {})
  await press(first('立即领取'))
  expect(shown().name).toBe('Login')
  expect(screen.getByText('请登录后再领取优惠券。')).toBeOnTheScreen()

  await sandbox.signIn()
  void finishLogin()
  await settle()
  expect(shown().name).toBe('CouponCenter')
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
})

test('a coupon that is received while the list loads can be used', async () => {
  const {sandbox} = await openPage('CouponCenter', {}, {as})
  await press(first('立即领取'))
  // The second receipt runs from 900 to 1200 ms after the first, across the time at which the
  // first one's refresh is under way.
  await pass(900)
  await sandbox.trouble('*/receiveCampaignCoupon', {does: 'slow', ms: 300})
  await press('立即领取')
  await pass(300)
  expect(screen.getAllByText('立即使用')).toHaveLength(2)
  expect(screen.queryByText('立即领取')).toBeNull()
})

test('after the login, coupons that the user has are no longer offered', async () => {
  const {sandbox} = await openPage('CouponCenter', {})
  // A guest gets four offers, as nothing is known of what they own. Two of them drop out after the
  // login.
  expect(screen.getAllByText('立即领取')).toHaveLength(4)
  await change(() => void loginIntercept())
  await sandbox.signIn()
  await change(finishLogin)
  expect(screen.getAllByText('立即领取')).toHaveLength(2)
})
