/*
 * Checks that coupons load beside an item's page without holding it up, whether they come late,
 * fail or belong to another pack. The tests open the same item after setting a trouble on a
 * request in the sandbox, then move the time on with pass, and read the screen or count the
 * requests with sent.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {leaveAndReturn, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Trouble} from '../../../../../../sandbox/session'

const COUPONS = '*/queryCampaignCoupon'

/**
 * The trouble has to be set in before, because the page asks for coupons as it opens.
 */
const open = (before?: Options['before']) =>
  openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, {as: mobiles.shopper, before})

const isSheetOpen = () => !!screen.queryByText('选择规格')

test.each([1500, 9000])('an item doesn’t wait for coupons, which show when they come after %d ms', async (ms) => {
  await open(({trouble}) => trouble(COUPONS, {does: 'slow', ms}))
  // 400 ms is less than either delay, so the page is looked at while the answer is still out. The
  // coupons then need another 1100 or 8600 ms.
  await pass(400)
  expect(screen.getByText('已选')).toBeVisible()
  expect(screen.queryByText('领券')).toBeNull()
  await pass(ms - 400)
  expect(screen.getByText('领券')).toBeVisible()
  fireEvent.press(screen.getByText('已选')) // The coupons have just pushed it down, to where something else was.
  await settle()
  expect(isSheetOpen()).toBe(false)
  // The same press counts now that the row has stayed in its place for a while.
  await press('已选')
  expect(isSheetOpen()).toBe(true)
})

test.each([COUPONS, '*/page-comment-with-children'])('no purchase waits for %s', async (request) => {
  // A hanging request gets no answer at all, so a purchase that waited for it would not reach
  // PreOrder.
  const {shown} = await open(({trouble}) => trouble(request, {does: 'hang'}))
  await pass(400)
  await press('立即购买')
  await press(screen.getByRole('checkbox', {name: '语音款'}))
  // The page has a button of the same name, so the last one is taken.
  await press(screen.getAllByRole('button', {name: '立即购买'}).at(-1)!)
  expect(shown().name).toBe('PreOrder')
})

// asks includes the first request: one lost answer makes 2, three failures offline make 4. A
// status of 400 is final, so a whole minute brings neither a second request nor coupons.
test.each<{trouble: Trouble; ms: number; asks: number; isShown: boolean}>([
  {trouble: {does: 'lose-answer', times: 1}, ms: 1000, asks: 2, isShown: true},
  {trouble: {does: 'offline', times: 3}, ms: 21_000, asks: 4, isShown: true},
  {trouble: {does: 'fail', status: 400, times: 1}, ms: 60_000, asks: 1, isShown: false},
])('after $trouble, coupons show within $ms ms: $isShown', async ({trouble, ms, asks, isShown}) => {
  const {sent} = await open((sandbox) => sandbox.trouble(COUPONS, trouble))
  expect(screen.queryByText('领券')).toBeNull()
  await pass(ms)
  expect(!!screen.queryByText('领券')).toBe(isShown)
  expect(sent(COUPONS)).toHaveLength(asks)
})

test('nobody asks for coupons on a page that was left, and a return does', async () => {
  const {sandbox, sent} = await open(({trouble}) => trouble(COUPONS, {does: 'offline'}))
  await leaveAndReturn(async () => {
    await pass(60_000)
    // The table above has three more requests within 21 seconds of being offline, so a page that
    // went on asking would have passed 1 by now.
    expect(sent(COUPONS)).toHaveLength(1)
    // This trouble has no times and lasts until it is ended, which must happen before the return
    // for its request to succeed.
    await sandbox.endTrouble()
  })
  expect(screen.getByText('领券')).toBeVisible()
})

/**
 * The ids are the same in each offer, so only the name tells whose coupons are shown.
 */
const offer = (couponName: string) => [{promotionCampaignID: 1, coupons: [{coupon: {id: 1, couponName}}]}]

test('coupons belong to their pack, and an answer without data means that there are none', async () => {
  const {sandbox} = await open(({trouble}) => trouble(COUPONS, {does: 'answer', data: offer('标准款的券'), times: 1}))
  const choose = async (name: string, ...answers: (object | null)[]) => {
    // Each answer serves one request, so they are used up in the order given.
    for (const data of answers) await sandbox.trouble(COUPONS, {does: 'answer', data, times: 1})
    await press('已选')
    await press(screen.getByRole('checkbox', {name}))
    await press('关闭')
  }
  // The new pack is refused once, and the page falls back to the one before. That makes two
  // requests for coupons, hence the two answers below.
  await sandbox.trouble('*/shopItem/dynamic', {does: 'fail', times: 1})
  await choose('语音款', offer('语音款的券'), offer('标准款的券')) // After the refusal, those of the shown pack are loaded again.
  expect(screen.queryByText('语音款的券')).toBeNull()
  expect(screen.getByText('标准款的券')).toBeVisible()

  // This choice goes through, so a single answer is enough.
  await choose('语音款', offer('语音款的券'))
  expect(screen.queryByText('标准款的券')).toBeNull()
  expect(screen.getByText('语音款的券')).toBeVisible()
  // With null as data, the coupons of the former pack must go and not stay on.
  await choose('标准款', null)
  expect(screen.queryByText('领券')).toBeNull()
})
