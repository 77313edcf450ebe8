/*
 * Tests which code of an order the service page shows and how many visits it promises. Some cases
 * change the sandbox's orders or clock, others replace the answer for the order, which allows
 * combinations such as a missing count. Coming back from the records makes the page load the order
 * again, and several steps rely on that.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper

test('a service shows its next unused code, and its records tell when the others were used', async () => {
  const {sandbox} = await openPage('ServiceDetail', {orderId: 701500}, {as, also: ['VoucherUsage']})
  expect(screen.getByText('剩余 2 次')).toBeVisible()
  expect(screen.getByText('7170150100')).toBeVisible()
  await press('使用记录')
  expect(screen.getByText('尚未使用任何券码...')).toBeVisible()

  // The first code is used, so the page has to move on to 72. A code without `isUsed` counts as
  // unused.
  const tradeOrderLineCoupon = [
    {id: 1, couponCode: '71', isUsed: true},
    {id: 2, couponCode: '72'},
  ]
  const data = {id: 701500, serviceRemainingTimes: 1, tradeOrderLineList: [{id: 1, tradeOrderLineCoupon}]}
  // Holds for one request, the one that the return to the page causes. Later requests get the
  // sandbox's own order again.
  await sandbox.trouble('*/order/detail', {does: 'answer', data, times: 1})
  await press('返回')
  expect(screen.getByText('72')).toBeVisible()
  expect(screen.getByText('剩余 1 次')).toBeVisible()

  await sandbox.setData({orders: {701500: {isResting: false}}})
  await press('使用记录')
  expect(screen.getByText('7170150101')).toBeVisible()
  expect(screen.getAllByText(/^20.* 已使用$/)).toHaveLength(2)
  await press('返回')
  // Both codes are used by now, so the count stays while the barcode goes.
  expect(screen.getByText('剩余 0 次')).toBeVisible()
  expect(screen.queryByLabelText('二维码')).toBeNull()
})

test('each service of an order shows its next valid code, and a gift card shows none', async () => {
  // In seconds, the unit in which the clock is moved below.
  const DAY = 24 * 3600
  const {sandbox} = await openPage(
    'ServiceDetail',
    {orderId: 701500},
    {
      as,
      also: ['VoucherUsage'],
      async before(sandbox) {
        const [line] = (await sandbox.getData()).orders[701500]!.lines
        // The copies differ from the first line in id and product, so the order has three lines,
        // one of them a gift card.
        const others = [115013, 315021].map((shopSkuId, index) => ({...line, id: 5 + index, shopSkuId, quantity: 1}))
        await sandbox.setData({orders: {701500: {lines: [line, ...others]}}})
      },
    },
  )
  // The pattern would also find a title that begins with 松果湾电子, so the list proves that no such
  // section is there.
  expect(screen.getAllByText(/^(到店|松果湾电子|71)/).map(({children}) => children[0])).toEqual([
    '到店血糖血脂检测 单次',
    '7170150100',
    '到店血糖血脂检测 单次+尿酸+肝功能',
    '7100000500',
  ])
  // After 100 days the codes have expired. The visit to the records makes the page draw itself
  // anew, now with the end and 0 visits but without a barcode.
  await sandbox.passTime(100 * DAY)
  await press('使用记录')
  await press('返回')
  expect(screen.queryByLabelText('二维码')).toBeNull()
  expect(screen.getByText('有效期至')).toBeVisible()
  expect(screen.getByText('剩余 0 次')).toBeVisible()
})

// `left` is the count for the whole order, and `shown` lists the counts on the screen from top to
// bottom. Six visits for two codes can't be divided, so no count appears. Two visits for two codes
// give one each.
test.each([
  {why: 'a card of five visits beside a single visit', left: 6, shown: []},
  {why: 'two single visits', left: 2, shown: ['剩余 1 次', '剩余 1 次']},
  {why: 'a card of five visits alone', left: 5, isAlone: true, shown: ['剩余 5 次']},
  {why: 'a code of which the backend tells no number', left: null, isAlone: true, shown: []},
])('a code says for how many visits it is good, if that is known: $why', async ({left, isAlone, shown}) => {
  // The positions 0 and 1 become ids, which makes the codes 70 and 71. `isAlone` keeps the second
  // line, so 71 is on the screen in each case.
  const lines = ['推拿五次卡', '洗牙'].map((skuName, id) => ({
    id,
    shopSku: {id, skuName},
    tradeOrderLineCoupon: [{id, couponCode: `7${id}`}],
  }))
  const data = {id: 701500, serviceRemainingTimes: left, tradeOrderLineList: isAlone ? lines.slice(1) : lines}
  await openPage(
    'ServiceDetail',
    {orderId: 701500},
    {as, before: ({trouble}) => trouble('*/order/detail', {does: 'answer', data})},
  )
  expect(screen.getByText('71')).toBeVisible()
  expect(screen.queryAllByText(/^剩余/).map(({children}) => children[0])).toEqual(shown)
})

test('the codes of an archived order open from its page, and by a link', async () => {
  await openPage(
    'OrderDetail',
    {orderId: 701500, archivedTime: 5},
    {
      as,
      also: ['ServiceDetail', 'VoucherUsage', 'Vouchers'],
      before: ({setData}) => setData({orders: {701500: {archivedAt: 5}}}),
    },
  )
  await press('剩余 2 次')
  expect(screen.getByText('7170150100')).toBeVisible()
  await press('使用记录')
  expect(screen.getByText('尚未使用任何券码...')).toBeVisible()
  // Two steps back lead from the records over the service page to the order.
  await press('返回')
  await press('返回')
  await press('查看券码')
  expect(screen.getByText('7170150101')).toBeVisible()

  // The link has only the order's number and no `archivedTime`, yet the codes have to be found.
  await change(() => NavigationService.openLink('/buyer/order/service-detail/701500'))
  expect(screen.getByText('7170150100')).toBeVisible()
})

// A status of 500 has to show the message for a failing service.
test('a failure of the backend isn’t called a missing order', async () => {
  await openPage(
    'ServiceDetail',
    {orderId: 701500},
    {as, before: ({trouble}) => trouble('*/order/detail', {does: 'fail', status: 500, times: 1})},
  )
  expect(screen.getByText('服务开小差了，请稍后再试')).toBeVisible()
})
