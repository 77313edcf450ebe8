/*
 * Tests the promotions of the item page against the sandbox: flash sales, presales, coupons,
 * promotion search and group purchases. Most tests change the sandbox's data before the page
 * opens. Others replace an answer afterwards and let the page fetch it on the return from another
 * app. Time moves on with `pass`, which lets countdowns end and slow answers arrive.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'
import {mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const DYNAMIC = '/api/item/shopItem/dynamic'

const open = (shopItemId: number, options: Options = {}) =>
  openPage('ItemDetail', {shopId: 301, shopItemId}, {as: mobiles.shopper, ...options})

/**
 * A function and not a value, because the page renders the price anew and its style has to be read
 * from the current element.
 */
const ordinaryPrice = () => screen.getAllByText('¥9.90')[0]

// Both sales end within the first four seconds. The banner may still be there at that point, but
// it has to be gone after eight.
test.each([3500, 500])('a flash sale that ends after %d ms gives way to the ordinary price', async (ms) => {
  await open(11101, {before: (sandbox) => sandbox.setData({campaigns: {801: {endAt: Date.now() + ms}}})})
  expect(screen.getByText('距活动结束')).toBeVisible()
  expect(ordinaryPrice()).toHaveStyle({textDecorationLine: 'line-through'})
  expect(ordinaryPrice()).toHaveAccessibleName('原价¥9.90')
  await pass(4000)
  expect(screen.getByText('距活动结束')).toBeVisible()
  await pass(4000)
  expect(screen.queryByText('距活动结束')).toBeNull()
  expect(ordinaryPrice()).not.toHaveStyle({textDecorationLine: 'line-through'})
})

test('a flash sale that saves nothing crosses out no price', async () => {
  await open(11101, {before: ({setData}) => setData({campaigns: {801: {percent: 100}}})})
  expect(screen.getByText('距活动结束')).toBeVisible()
  // `getAllByText` throws when there is no match, so the loop can't pass by finding no price.
  for (const price of screen.getAllByText('¥9.90')) expect(price).not.toHaveStyle({textDecorationLine: 'line-through'})
})

test('a subsidised reduction tells how much it takes off', async () => {
  await open(10502, {before: ({setData}) => setData({campaigns: {804: {name: '政府补贴'}}})})
  expect(screen.getByText('已享受：政府补贴已减¥11.85')).toBeVisible()
})

test('a presale shows the deposit, the balance and when it is sent', async () => {
  // Months count from 0, so month 4 is May, which the page shows as 30-05-01 and 30-05-03.
  const balancePeriod = {startAt: +new Date(2030, 4, 1, 10), endAt: +new Date(2030, 4, 3, 12)}
  const {sent} = await open(10706, {
    before: async ({setData}) => {
      await setData({campaigns: {806: {balancePeriod}}})
      Object.assign(await getEnvAsync(), {presellArticleId: 54001}) // The other promotions have article 30003.
    },
  })
  expect(screen.getByText('定金')).toBeVisible()
  expect(screen.getByText('¥1,609.10')).toBeVisible()
  expect(screen.getByText('(30-05-01 10:00 ~ 30-05-03 12:00)')).toBeVisible()
  expect(screen.getByText('付款后7天发货')).toBeVisible()
  await press('预售规则')
  expect(screen.getByText('知道了')).toBeVisible()
  // The rules have to come from the presale's own article, whose id is set above, and the query
  // carries it as a string.
  expect(sent('*/article/query')).toMatchObject([{query: {id: '54001'}}])
})

/**
 * Repeats the page's first request for its dynamic data with the same method, headers and body. A
 * test can then change one field of a real answer and leave the rest as it was.
 */
async function askAgain({sent}: Awaited<ReturnType<typeof open>>) {
  const {method, headers, body} = sent(DYNAMIC)[0]!
  const answer = await fetch(`https://phone${DYNAMIC}`, {method, headers, body: JSON.stringify(body)})
  return (await answer.json()).data
}

test('a flash sale of a prescription medicine crosses out no price', async () => {
  const page = await open(10801)
  // The sale ends in an hour, so it is still running after the ten minutes in the other app.
  const hitPromotions = [{id: 1, playType: 'SECKILL', payAmount: 20, playEndTime: Date.now() + 3_600_000}]
  await page.sandbox.trouble(DYNAMIC, {does: 'answer', data: {...(await askAgain(page)), hitPromotions}})
  // The page has already loaded its first answer. It shows the replaced one after this absence.
  await visitOtherApp(10 * 60_000)
  expect(screen.getByText('距活动结束')).toBeVisible()
  expect(screen.queryByText('¥29.80')).toBeNull()
})

test('a presale whose terms are unknown has a whole price, and neither deposit nor balance', async () => {
  const page = await open(10706)
  const data = await askAgain(page)
  // Only the terms are removed. The promotion itself stays a presale.
  const hitPromotions = data.hitPromotions.map((hit: object) => ({...hit, playConfig: null}))
  await page.sandbox.trouble(DYNAMIC, {does: 'answer', data: {...data, hitPromotions}})
  await visitOtherApp(10 * 60_000)
  expect(screen.getByText('全款')).toBeVisible()
  // The pattern matches texts that end in one of the two words, so it also finds a label with
  // something in front of it.
  expect(screen.queryByText(/定金$|尾款$/)).toBeNull()
})

/**
 * The button for all coupons needs at least three of them, and the item has that many only with
 * this change.
 */
const threeOffers: Options = {
  before: (sandbox) => sandbox.setData({couponCampaigns: {825: {isByLink: false}}}),
}

test('one press receives all coupons, and the message doesn’t count refused ones', async () => {
  const {sandbox} = await open(10701, threeOffers)
  // The stock runs out after the page has loaded, so the page still offers this coupon. Of four
  // coupons three are received and one is refused, and the message says 3.
  await sandbox.setData({coupons: {8252: {stock: 0}}})
  await press('一键领券')
  await press('一键领券') // This makes it a double tap.
  expect(screen.getByText('成功领取3张')).toBeOnTheScreen()
  expect(screen.queryByText(/领券失败/)).toBeNull()
  await pass(500)
  // After the refresh nothing is left to receive, and the bar disappears.
  expect(screen.queryByText('领券')).toBeNull()
})

// After four single coupons, the press for all receives none and is refused none, so the message
// falls back to the length of the list, 4. After one single coupon and with the stock gone, there
// are only refusals, and the message tells of a failure.
test.each([
  {singles: 4, says: '成功领取4张'},
  {singles: 1, stock: 0, says: '不满足领券条件，领券失败'},
])('after $singles coupons one by one, a press for all says $says', async ({singles, stock, says}) => {
  const {sandbox} = await open(10701, threeOffers)
  await press(/^领券/)
  // The buttons are looked up again in each round, because a received coupon loses its button and
  // the next one becomes the first.
  for (let count = 0; count < singles; count++) await press(screen.getAllByText('立即领取')[0]!)
  if (stock === 0) await sandbox.setData({coupons: {8211: {stock}, 8221: {stock}, 8251: {stock}, 8252: {stock}}})
  // The bar and the open sheet both have this button. The sheet is rendered after the bar, so the
  // last match is the one in the sheet.
  await press(screen.getAllByText('一键领券').at(-1)!)
  expect(screen.getByText(says)).toBeOnTheScreen()
})

test('received coupons stay in the open sheet, even after the last one', async () => {
  await open(10701)
  await press(/^领券/)
  for (const offer of screen.getAllByText('立即领取')) await press(offer)
  await pass(500)
  // The sheet still has both coupons, now ready for use, although the bar behind it has gone.
  expect(screen.getAllByText('立即使用')).toHaveLength(2)
  expect(screen.queryByText('领券')).toBeNull()
})

test('the page hides offers of coupons that have ended', async () => {
  // The end time doubles as the id, which keeps the two offers apart.
  const offer = (couponName: string, endTime: number) => ({coupon: {id: endTime, couponName}, endTime})
  const coupons = [offer('昨天的券', Date.now() - 1), offer('今天的券', Date.now() + 1000)]
  const data = [{promotionCampaignID: 1, coupons}]
  await open(10701, {before: ({trouble}) => trouble('*/queryCampaignCoupon', {does: 'answer', data})})
  expect(screen.getByText('今天的券')).toBeOnTheScreen()
  expect(screen.queryByText('昨天的券')).toBeNull()
})

test('a press on a promotion searches for the goods that take part, unless its sheet closes meanwhile', async () => {
  const {sandbox, shown} = await open(10301)
  // Only the first request is slow. The second press further down gets its answer at once and
  // reaches the search.
  await sandbox.trouble('*/scope/type*', {does: 'slow', ms: 2000, times: 1})
  await press(/^促销/)
  await press(/皮肤护理跨店满减/)
  await press('关闭')
  await pass(2000)
  expect(shown().name).toBe('ItemDetail')

  await press(/^促销/)
  await press(/皮肤护理跨店满减/)
  expect(shown()).toMatchObject({name: 'Search', params: {campaignId: 811, keyword: ''}})
})

test('an open group is chosen in the bar or in the list, and joined in the SKU sheet', async () => {
  // Groups of three with one member each have 3 - 1 = 2 places left, which both rows of the bar
  // have to say.
  await open(10601, {before: ({setData}) => setData({campaigns: {805: {groupSize: 3}}})})
  expect(screen.getAllByText('去拼单')).toHaveLength(2)
  expect(screen.getAllByText('还差2人拼成')).toHaveLength(2)
  await press(/人成团，可直接参与/)
  expect(screen.getByLabelText('3人成团，可直接参与')).toHaveProp('role', 'dialog')
  await press('去拼单 晚风')
  expect(screen.getByText('参与 晚风 的拼团')).toBeVisible()
  await press('参与拼团')
  await press('拼团购买')
  // The id of the group chosen in the list has to survive the way through the SKU sheet into the
  // data for the order.
  expect(getCommonData().preOrderCommonData?.redirectParams).toMatchObject({groupPurchasingId: 853})
})

test('a group doesn’t show the phone number of the buyer who has begun it', async () => {
  // The sponsor's name is a phone number here, as for a buyer without a nickname. The mask leaves
  // the first three and the last four digits, also in the button's accessible name.
  const members = [{id: 851, name: '19912345678', avatar: ''}]
  await open(10601, {before: ({setData}) => setData({groups: {851: {members}}})})
  expect(screen.queryByText('19912345678')).toBeNull()
  await press('去拼单 199****5678')
  expect(screen.getByText('参与 199****5678 的拼团')).toBeVisible()
})

// The first case stays on the page. The second opens the group's own view, which has to give way
// to the list when the group ends.
test.each([
  {where: 'the bar', opener: null},
  {where: 'the sheet that shows only this group', opener: '去拼单 林间小鹿'},
])('a group disappears from $where when its time is over', async ({opener}) => {
  await open(10601, {before: (sandbox) => sandbox.setData({groups: {851: {expiredAt: Date.now() + 2000}}})})
  if (opener) await press(opener)
  expect(screen.getByText(/林间小鹿/)).toBeVisible()
  // Three seconds are one more than the group has left, so its countdown ends and the groups are
  // fetched again.
  await pass(3000)
  expect(screen.queryByText(/林间小鹿/)).toBeNull()
  // Other groups can still be joined, so only the ended one has gone.
  expect(screen.getAllByText('去拼单')[0]).toBeOnTheScreen()
})
