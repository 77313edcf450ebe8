/*
 * Opens the flash-sale widget on the sandbox backend and follows it through time: before the
 * start, while it runs, past its end, and after the phone has slept or lost its network. Most
 * cases set the times of campaign 801 relative to the present, let time pass, and then look at the
 * label of the countdown or count the requests. The last two call `isWorthShowing` and `toCard`
 * directly, without a page.
 */
import {screen, within} from '@testing-library/react-native'
import {ItemList} from '@/components/product/item-list'
import {pass, press, visitOtherApp} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'
import * as views from '../../../../sandbox/views/campaign'
import {isWorthShowing, toCard} from './status'

/**
 * Keeps the real function from before it is mocked, so that the mock can call it without calling
 * itself.
 */
const {campaignInfo} = views
// Without this, the lag of one test would reach the next.
afterEach(() => jest.spyOn(views, 'campaignInfo').mockRestore())

const INFO = '*/simpleInfo'
const settings = (id: number, more?: object) => ({
  activityInfo: JSON.stringify({id, shopSkuIdList: ['111011', '111041'], platformChannelType: 'SERVLET'}),
  itemNum: 4,
  showCountdown: true,
  ...more,
})

/** Campaign 801 starts after this many seconds. The backend tells of it `lag` seconds late. */
const openBeforeStart = (seconds: number, lag = 0) =>
  openWidget('flash-sale', settings(801), {
    before(sandbox) {
      // The view is given a clock that is `lag` seconds slow. With a start in 5 seconds and a lag
      // of 4, it reports the start only after 9.
      jest.spyOn(views, 'campaignInfo').mockImplementation((campaign, now) => campaignInfo(campaign, now - lag * 1000))
      // A negative `seconds` gives a sale that is already running. It lasts an hour in either
      // case.
      const startAt = Date.now() + seconds * 1000
      return sandbox.setData({campaigns: {801: {startAt, endAt: startAt + 3600_000, isDaily: false}}})
    },
  })

/** Hours, minutes and seconds. Each digit has a box of its own. */
const timeLeft = () =>
  screen
    .getAllByText(/^\d$/)
    .slice(0, 6)
    .flatMap(({children}) => children)
    .join('')

test('a running sale shows its goods without cart buttons, and its header leads to all of them', async () => {
  const {sent, shown} = await openWidget('flash-sale', settings(801), {also: ['Search']})
  // The settings hold the ids as strings, but the request carries numbers.
  expect(sent('*/withpmo')[0].body).toMatchObject({ids: [111011, 111041], channelCode: 'SERVLET'})
  expect(screen.getByText(/^碘伏消毒棉棒/)).toBeTruthy()
  expect(screen.getByText(/5\.94/)).toBeTruthy()
  expect(screen.queryByLabelText(/^加入购物车/)).toBeNull()
  await press('距结束')
  expect(shown()).toMatchObject({name: 'Search', params: {campaignId: 801}})
  expect(screen.getByText(/^限时秒杀 · .+ 截止$/)).toBeVisible()
})

test('sold-out goods are marked, and the pack of a prescription medicine is blurred', async () => {
  const activityInfo = JSON.stringify({id: 801, shopSkuIdList: [111011, 101061, 108011]})
  await openWidget('flash-sale', settings(801, {activityInfo}))
  const cards = screen.getAllByRole('link').slice(1) // The first link is the header.
  const looks = cards.map((card) => ({
    isSoldOut: !!within(card).queryByLabelText('已售罄'),
    isBlurred: within(card).getAllByTestId('pureImage')[0].props.source[0].uri.includes('blur'),
  }))
  // The cards keep the order of the ids in the settings, so the second is the sold-out one and the
  // third the prescription medicine.
  expect(looks).toEqual([
    {isSoldOut: false, isBlurred: false},
    {isSoldOut: true, isBlurred: false},
    {isSoldOut: false, isBlurred: true},
  ])
})

test.each([
  {why: 'the campaign is over', config: settings(803)},
  {why: 'no number of goods is set', config: settings(801, {itemNum: ''})},
  {why: 'the campaign is no JSON', config: settings(801, {activityInfo: '{id:'})},
])('nothing shows when $why', async ({config}) => {
  await openWidget('flash-sale', config)
  expect(screen.queryByText('限时秒杀')).toBeNull()
})

test('each second redraws only the countdown', async () => {
  // That is one day, 2 hours, 3 minutes and 4.5 seconds. Two seconds later 02:03:02.5 is left
  // beside the day, which shows rounded up as 02:03:03.
  await openBeforeStart(86400 + 7384.5)
  const drawn = () => [screen.getByText('限时秒杀').props, screen.UNSAFE_getByType(ItemList).props]
  const [title, list] = drawn()
  await pass(2000)
  expect(screen.getByText('1天')).toBeVisible()
  expect(timeLeft()).toBe('020303')
  // A redraw from above would make new props objects. `toBe` compares identity, so equal contents
  // would not be enough to pass.
  expect(drawn()[0]).toBe(title)
  expect(drawn()[1]).toBe(list)
})

test('the countdown is right even if the phone is a day behind', async () => {
  await openWidget('flash-sale', settings(801), {
    async before(sandbox) {
      // The sandbox's clock goes a day ahead while the phone's stays. The start is thus a day and
      // 7384 seconds away for the phone, but only 7384 seconds for the backend.
      await sandbox.passTime(86_400)
      const startAt = Date.now() + (86_400 + 7384) * 1000
      await sandbox.setData({campaigns: {801: {startAt, endAt: startAt + 3600_000, isDaily: false}}})
    },
  })
  // The seconds are left out, as a few may be gone by the time the page is open.
  expect(timeLeft()).toMatch(/^0203/)
})

test('when the sale starts, the countdown changes to its end, even if the backend tells of it late', async () => {
  const {sent} = await openBeforeStart(5, 4)
  // At 6 seconds the sale has begun, but the backend doesn't say so yet. At 12 it does.
  await pass(6000)
  expect(screen.getByText('距开始')).toBeTruthy()
  await pass(6000)
  expect(screen.getByText('距结束')).toBeTruthy()
  // Once the start is known, the widget must stop asking.
  const asked = sent(INFO).length
  await pass(90_000)
  expect(sent(INFO)).toHaveLength(asked)
})

test('a sale without a countdown disappears from the open page when it ends', async () => {
  const endAt = Date.now() + 5000
  // With the countdown switched off, the end has to be noticed without it.
  await openWidget('flash-sale', settings(801, {showCountdown: false}), {
    before: (sandbox) => sandbox.setData({campaigns: {801: {endAt, isDaily: false}}}),
  })
  expect(screen.getByText('限时秒杀')).toBeVisible()
  await pass(6000)
  expect(screen.queryByText('限时秒杀')).toBeNull()
})

test('a sale that has ended while the phone slept disappears once the phone has a network again', async () => {
  // The sale began 10 seconds ago and ends within the hour, so the two hours of sleep below go
  // past its end.
  const {sandbox} = await openBeforeStart(-10)
  expect(screen.getByText('距结束')).toBeVisible()
  // The first request after the sleep fails. The 22 seconds leave time for another try.
  await sandbox.trouble(INFO, {does: 'offline', times: 1})
  jest.setSystemTime(Date.now() + 7200_000) // No timer has run while the phone slept.
  await pass(22_000)
  expect(screen.queryByText('限时秒杀')).toBeNull()
})

test('after a night, the prices are new, and the status with them', async () => {
  const {sandbox} = await openBeforeStart(12 * 3600)
  expect(screen.getByText('距开始')).toBeVisible()
  const now = Date.now()
  // The start is moved to now. After 8 hours away, the old start would still be 4 hours off, so
  // only a fresh answer can change the label.
  await sandbox.setData({campaigns: {801: {startAt: now}}, shopSkus: {111011: {price: 50_00}}})
  await visitOtherApp(8 * 3600_000)
  expect(screen.getByText('距结束')).toBeVisible()
  expect(screen.getByText(/^30/)).toBeVisible()
})

test('no request is sent long before a sale starts', async () => {
  // Thirty days are 2,592,000,000 milliseconds, more than the 2,147,483,647 that a timer can hold.
  // A longer delay may fire at once, and a request would follow within the 100 milliseconds below.
  const {sent} = await openBeforeStart(30 * 86400)
  await pass(100)
  expect(sent(INFO)).toHaveLength(1)
})

test('requests stop if the backend never reports the start', async () => {
  // The lag of 3000 seconds is longer than the 600 that pass, so the start is never reported here.
  // The six requests include the one that opened the widget.
  const {sent} = await openBeforeStart(5, 3000)
  await pass(600_000)
  expect(sent(INFO)).toHaveLength(6)
})

// No goods at all means no sale. With `hideSoldOut`, one card that isn't sold out is enough: 0 and
// -1 count as sold out, but null does not.
test.each([
  {stock: [], hideSoldOut: false, isShown: false},
  {stock: [0, null], hideSoldOut: false, isShown: true},
  {stock: [0, -1], hideSoldOut: true, isShown: false},
  {stock: [0, null], hideSoldOut: true, isShown: true},
  {stock: [0, 2], hideSoldOut: true, isShown: true},
])(
  'with the stock $stock and hideSoldOut $hideSoldOut, the sale is shown: $isShown',
  ({stock, hideSoldOut, isShown}) => {
    const cards = stock.map((inventory, id) => ({id, shopId: 1, inventory}))
    expect(isWorthShowing({cards, hideSoldOut})).toBe(isShown)
  },
)

test('goods without a campaign price have their usual price', () => {
  // A `payAmount` of 0 means that there is no campaign price, not that the goods are free, so both
  // ends of the price range take the usual 9.9.
  const card = toCard({shopSkuTO: {shopItemId: 1, shopId: 3, salePrc: 9.9}, promotionDiscountTO: {payAmount: 0}})
  expect(card).toMatchObject({lowPrc: 9.9, highPrc: 9.9})
})
