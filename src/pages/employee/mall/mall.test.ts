/*
 * Drives the mall for staff through its screens by pressing visible texts, then checks routes,
 * requests and stored values. The sandbox that openPage returns can delay, fail or replace the
 * answers of a path. Two signs tell whether the mall is active: the sale-channel header of
 * requests and the stored value under 'internal'. The phone is placed in Shanghai before each
 * test, since the mall's site depends on the position.
 */
import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

const as = mobiles.employee
/**
 * Laid over user 90001 in some tests, which makes that shopper an employee while keeping the
 * shopper's own orders.
 */
const employee = {merchantInternal: true, employeeInternal: 'ENABLED', merchantId: 31} as const

beforeEach(() => void phoneIn('上海市'))

test('an employee’s order costs less, reduces the quota, and is listed in the mall for staff', async () => {
  const {sent, shown} = await openPage('About', undefined, {
    as,
    also: ['InternalPurchase', 'ItemDetail', 'PreOrder', 'Cashier', 'Checkout'],
  })
  // The ordinary page that opens first sends requests without the channel, so only those after
  // this point are examined.
  const before = sent().length
  await change(() => NavigationService.push('InternalPurchase'))
  expect(screen.getByText('¥3,000.00')).toBeVisible()
  await change(() => NavigationService.push('ItemDetail', {shopId: 301, shopItemId: 10101}))
  await press('立即购买')
  await press('立即购买')
  await pass(500)
  await press('提交订单')
  await press('模拟支付')
  await pass(500)
  await press(/^确定支付/)
  await pass(3000)
  await press('查看订单')
  expect(shown()).toMatchObject({name: 'InternalPurchase', params: {tabIndex: 3}})
  expect(screen.getByText(/x1/)).toBeVisible()
  await press('内购商城')
  // The quota fell from 3,000.00 by 18.24.
  expect(screen.getByText('¥2,981.76')).toBeVisible()

  const elsewhere = sent()
    .slice(before)
    .filter(({path}) => path.startsWith('/api/'))
    .filter(({headers}) => headers['sale-channel'] !== 'INTERNAL')
  // Comparing paths instead of a count makes a failure name the requests that lacked the channel.
  expect(elsewhere.map(({path}) => path)).toEqual([])
  await press('返回')
  expect(shown().name).toBe('About') // The item's page is skipped, since it has its ordinary price again.
  // The stored mode has to end as well, or the ordinary pages would go on in the internal channel.
  expect(await storage.get('internal')).not.toBe('INTERNAL')
})

test.each([
  {tab: '待收货', of: 'the list'},
  {tab: '处方需求单', of: 'the mall'},
])('whoever has gone on to another tab of $of isn’t led to the cashier of an order', async ({tab}) => {
  // The pay operation gives the order's card the button that is pressed below.
  const order = {id: 5, tradeId: 'P5', tradeContractId: 7, operationList: [{operation: 'pay'}]}
  const {sandbox, shown} = await openPage(
    'InternalPurchase',
    {tabIndex: 3},
    {as, before: ({trouble}) => trouble('/api/trade/order/page', {does: 'answer', data: {data: [order]}})},
  )
  // The delay leaves time to change the tab before the answer arrives. Passing the same 1000 ms
  // afterwards lets it arrive, and the mall must still be shown.
  await sandbox.trouble('*/secondary-pay', {does: 'slow', ms: 1000})
  await sandbox.trouble('*/secondary-pay', {does: 'answer', data: null})
  await press('支付')
  await press(tab)
  await pass(1000)
  expect(shown().name).toBe('InternalPurchase')
})

test('each link to the open mall selects its tab, even the same one again', async () => {
  const {shown, stack} = await openPage('InternalPurchase', {tabIndex: 2}, {as})
  await press('随便逛逛') // The cart is empty.
  // The quota is visible only in the first tab, so it proves that the empty cart's link went
  // there.
  expect(screen.getByText('剩余额度：¥3,000.00')).toBeVisible()
  await press('订单')
  expect(shown().params).toEqual({tabIndex: 3}) // A reload in the browser keeps this tab.
  // The page was opened with this same index, so a link must work even if it repeats an earlier
  // value.
  await change(() => NavigationService.navigate('InternalPurchase', {tabIndex: 2}))
  expect(screen.getByText('购物车中没有商品喔')).toBeVisible()
  // The doctor's page leads back to the mall by its address.
  await change(() => NavigationService.push('WebPage', {uri: 'https://doctor.example'}))
  await change(() => NavigationService.openLink('/internal-purchase?tabIndex=1'))
  expect(screen.getByText('待开方')).toBeVisible()
  // The link goes back to the mall that is already open and drops the web page above it, instead
  // of adding a second mall.
  expect(stack()).toEqual(['Main', 'InternalPurchase'])
})

test('visits are counted by the tab’s title, and not for the prescriptions', async () => {
  await openPage('InternalPurchase', undefined, {as})
  // Reads the name of the last counted visit, which stays the same when a tab isn't counted.
  const reported = async () => JSON.parse((await storage.get('previousRouteName'))!).name
  expect(await reported()).toBe('内购商城')
  await press('购物车')
  expect(await reported()).toBe('购物车')
  await press('处方需求单')
  // The prescriptions have neither a title nor a trackTitle, so the cart is still the last visit.
  expect(await reported()).toBe('购物车')
  await press('订单')
  expect(await reported()).toBe('我的订单')
})

test('each tab leads to the customer service', async () => {
  const {shown} = await openPage('InternalPurchase', undefined, {as})
  // The first two tabs get their button from the mall's head and the last from its rightContent,
  // so one tab can't stand for the others.
  for (const tab of ['内购商城', '处方需求单', '购物车', '订单']) {
    await press(tab)
    await press('联系客服')
    expect(shown().name).toBe('CustomerService')
    await change(NavigationService.goBack)
  }
})

test('after a return to the mall, all requests belong to it again', async () => {
  const {sent} = await openPage('InternalPurchase', {tabIndex: 2}, {as})
  await change(() => NavigationService.push('Orders'))
  // Shows that the ordinary list of orders has ended the mode, without which the return would
  // prove nothing.
  expect(await storage.get('internal')).not.toBe('INTERNAL')
  const before = sent('*/cart/render').length
  NavigationService.goBack()
  await settle()
  const calculations = sent('*/cart/render')
  // The cart must have been calculated again, or the loop below would only see requests from
  // before the detour.
  expect(calculations.length).toBeGreaterThan(before)
  for (const {headers} of calculations) expect(headers).toMatchObject({'sale-channel': 'INTERNAL'})
})

test('“buy again” stays in the mall for staff after a look at an after-sale', async () => {
  const {shown} = await openPage(
    'InternalPurchase',
    {tabIndex: 3},
    {
      as: mobiles.shopper,
      also: ['OrderDetail', 'ASDetail'],
      // The order has to count as bought in the mall for staff, since the shopper's data is
      // otherwise ordinary.
      before: ({setData}) => setData({users: {90001: {employee}}, orders: {701700: {isInHouse: true}}}),
    },
  )
  await change(() => NavigationService.push('OrderDetail', {orderId: 701700}))
  await change(() => NavigationService.push('ASDetail', {asid: 711900}))
  await change(NavigationService.goBack)
  await press('更多')
  await press('再次购买')
  expect(shown()).toMatchObject({name: 'InternalPurchase', params: {tabIndex: 2}})
})

test('a tab that failed to load shows no rows of the last one', async () => {
  const {sandbox, sent} = await openPage(
    'InternalPurchase',
    {tabIndex: 3},
    {
      as: mobiles.shopper,
      async before({getData, setData}) {
        const {orders} = await getData()
        // Marks each order as in-house, so that the tabs of this mall have rows.
        await setData({
          users: {90001: {employee}},
          orders: Object.fromEntries(Object.keys(orders).map((id) => [id, {isInHouse: true}])),
        })
      },
    },
  )
  expect(screen.getAllByText(/实?付款/).length).toBeGreaterThan(0)
  // Failing just once lets the retry below succeed.
  await sandbox.trouble('*/reverse/buy/page', {does: 'fail', times: 1})
  await press('退款/售后')
  // The orders shown before had such payment texts, so one that remains would be a row of the
  // former tab.
  expect(screen.queryByText(/实?付款:/)).toBeNull()
  await press('重试')
  expect(screen.getAllByText('撤销申请').length).toBeGreaterThan(0)
  await press('历史订单')
  // The last request shows that the tab for history asks for archived orders of every status.
  expect(sent('*/order/page').at(-1)?.body).toMatchObject({isArchived: true, searchStatus: {value: 'ALL_ORDER'}})
})

test('an employee who doesn’t sign in again sees items as a guest', async () => {
  const {sandbox, sent, shown} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10101},
    {as, over: ['InternalPurchase'], also: ['InternalPurchase']},
  )
  // Lists the channels in the order of the requests, so the last entry belongs to the latest load
  // of the item.
  const channels = () => sent('*/shopItem/static').map(({headers}) => headers['sale-channel'])
  expect(channels()).toEqual(['INTERNAL'])
  await sandbox.endLogin()
  await press('立即购买')
  await press('立即购买')
  expect(shown().name).toBe('Login')
  await change(NavigationService.goBack)
  // Undefined means that the header is missing, so the item was loaded again outside the mall for
  // staff.
  expect([shown().name, channels().at(-1)]).toEqual(['ItemDetail', undefined])
})
