/*
 * Drives the whole checkout page against a sandbox backend and checks both what the buyer sees and
 * what the backend receives. A test opens the page with `checkOut` or `openPage`, may then disturb
 * a coming request with `sandbox.trouble`, and acts through presses and simulated time. The order
 * of these steps matters: a trouble with `times: 1` is spent on the next matching request, so it
 * is set just before the action it is meant for. Results are read from the screen, from the
 * requests in `sent`, and from the orders and contracts that the sandbox has recorded.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {openCheckout} from '@/services/checkout/input'
import {getCommonData, refresh} from '@/services/common-data'
import {changeLanguage} from '@/services/intl'
import {publicParamsOf} from '@/services/links'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {checkOut} from '@/testing/buying'
import {typeNewAddress} from '@/testing/new-address'
import {change, fill, mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import {timeInChina} from '@/utils/clock'
import type {Sandbox} from '../../../../sandbox/control-client'
import type {Contract} from '../../../../sandbox/records/trade'
import {writeSlot} from './slot'

/**
 * The same path serves to disturb a calculation and to find its requests in `sent`.
 */
const CALCULATION = '/api/trade/order/render'
const MINUTE = 60_000
const [ibuprofen, mupirocin] = [101011, 103011]

/**
 * A function, because each use has to query the current screen and not an element from an earlier
 * state.
 */
const beans = () => screen.getByRole('switch', {name: '健康豆抵扣'})
const tab = (name: string) => screen.getByRole('tab', {name})

test('the newest choice counts, whichever answer comes last', async () => {
  const {sandbox, sent} = await checkOut([ibuprofen])
  await change(() => refresh('autoPosition', {latitude: 31.1, longitude: 121.1}))
  // Both positions are set, and the request below has to carry this one, 31.2 and 121.4, and not
  // the automatic one.
  await change(() => refresh('changedPosition', {latitude: 31.2, longitude: 121.4}))
  await sandbox.trouble(CALCULATION, {does: 'slow', ms: 2000, times: 1})
  await press('到店自提')
  // The answer takes 2000 ms, so this tab is selected before the backend has agreed.
  expect(tab('到店自提')).toBeSelected()
  await press('快递')
  // By now the slow answer to the pick-up has arrived too, and it must not move the selection
  // back.
  await pass(2000)
  expect(tab('快递')).toBeSelected()
  expect(sent(CALCULATION).at(-1)!.body).toMatchObject({
    fulfillmentType: 'SITE_SHIPPING',
    deliveryTypeChangeInfo: {beforeTradeType: 'O2O', afterTradeType: 'B2C', location: {lat: 31.2, lon: 121.4}},
  })
})

test('a second choice doesn’t lose the first one, which is still unanswered', async () => {
  const {sandbox} = await checkOut([ibuprofen])
  expect(screen.getByText('¥24.80')).toBeVisible()
  // The one slow answer belongs to the beans. The pick-up is chosen while that answer is still
  // due.
  await sandbox.trouble(CALCULATION, {does: 'slow', ms: 2000, times: 1})
  await press(beans())
  await press('到店自提')
  await pass(2000)
  // Both choices have to hold at the end. A second request built from the last confirmed state
  // would switch the beans on again.
  expect(beans()).not.toBeChecked()
  expect(tab('到店自提')).toBeSelected()
})

test('each store keeps the riders that were chosen for it', async () => {
  // These goods come from two stores, 301 and 302, so the page has two rows for the way of
  // delivery.
  const {sent} = await checkOut([ibuprofen, 201011])
  for (const row of [0, 1]) {
    // The rows are queried again in each round, since the first confirmation has changed the page.
    // Confirming without picking anything accepts the riders that are preselected.
    await press(screen.getAllByText('配送方式')[row]!)
    await press('确定')
  }
  // The last request has to name both stores. If the second confirmation replaced the map, 301
  // would be gone.
  expect(sent(CALCULATION).at(-1)!.body).toMatchObject({
    deliveryTypeChangeInfo: {shopIdAndTypeMap: {301: 'RAPID', 302: 'CITY'}},
  })
})

/** Each choice ends with a press after which `lose` loses the answer. */
interface Choice {
  choice: string
  /**
   * The arguments for `checkOut`. Without them the order is one pack of `ibuprofen`.
   */
  goods?: Parameters<typeof checkOut>
  /**
   * Has to call `lose` after any step that causes a calculation of its own, or that step would use
   * up the single lost answer.
   */
  choose: (lose: () => Promise<unknown>, sandbox: Sandbox) => unknown
  /**
   * Parts of the orders and contracts expected in the end. A field that is left out stands for one
   * record with any content.
   */
  orders?: object[]
  contracts?: object[]
}

const parcel: Choice['goods'] = [[305011], {tradeType: 'b2c'}]
/**
 * Read as milliseconds, 4e12 lies in the year 2096, so the coupon is valid whenever the tests run.
 */
const coupon = {id: 8221, couponId: 8221, status: 'NOTUSE', startAt: 1, endAt: 4e12} as const
const ownCoupon = (sandbox: Sandbox) =>
  sandbox.setData({coupons: {8221: {threshold: 0}}, users: {90001: {coupons: [coupon]}}})

async function chooseAddress() {
  await press(/林小满/)
  await press(/林知秋/)
}

test.each<Choice>([
  {
    choice: 'another address',
    goods: parcel,
    // Losing can be arranged before both presses, because opening the list of addresses needs no
    // calculation.
    choose: (lose) => lose().then(chooseAddress),
    orders: [{address: {receiverName: '林知秋'}}],
  },
  {
    choice: 'a new address',
    // The delay of 0 ms lets the save be answered at once. It has a path of its own, so the lost
    // answer is left for the calculation.
    choose: (lose, sandbox) => lose().then(() => saveNewAddress(sandbox, '王䶮', 0)),
    orders: [{address: {receiverName: '王䶮'}}],
  },
  {
    choice: 'pick-up',
    choose: (lose) => lose().then(() => press('到店自提')),
    orders: [{delivery: 'SITE_PICK_UP'}],
  },
  {
    choice: 'another store',
    // Stores are switched from the pick-up tab, and choosing that tab is itself calculated. `lose`
    // therefore waits until the list of stores is open.
    async choose(lose) {
      await press('到店自提')
      await press('切换门店')
      await lose()
      await press('松果湾药房（梧桐里店）')
    },
    orders: [{shopId: 302}],
  },
  {
    choice: 'a delivery time',
    // The day and the time are only marked in the dialog. The confirmation makes the choice, so
    // `lose` comes right before it.
    async choose(lose) {
      await press('配送时间')
      await press('明天')
      await press('11:00-11:30')
      await lose()
      await press('确定')
    },
    orders: [{timeSlot: {startTime: '11:00'}}],
  },
  {
    choice: 'other riders',
    async choose(lose) {
      await press('配送方式')
      // The option is chosen by sending the touch release event directly, in place of `press`.
      fireEvent(screen.getByText('同城配'), 'responderRelease')
      await lose()
      await press('确定')
      // The page already shows the chosen riders, although the answer was lost.
      expect(screen.getByText('同城配')).toBeVisible()
    },
    orders: [{riders: 'CITY'}],
  },
  {
    choice: 'no coupon',
    goods: [[ibuprofen], {}, {before: ownCoupon}],
    // The coupon is applied from the start, so the checked box is the one to clear.
    async choose(lose) {
      await press('平台优惠券')
      await lose()
      await press(screen.getByRole('checkbox', {checked: true}))
    },
    contracts: [{spent: {couponIds: []}}],
  },
  {
    choice: 'no gift card',
    goods: [
      [ibuprofen],
      {},
      {before: () => writeSlot({selectedCards: [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}]})},
    ],
    // The card was written into the slot before the checkout opened. This press deselects it, and
    // the confirmation makes that the buyer's choice.
    async choose(lose) {
      await press('礼品卡')
      await press(screen.getByRole('checkbox', {name: /5001/}))
      await lose()
      await press('确定')
    },
    contracts: [{spent: {cardIds: []}}],
  },
  {
    choice: 'another address, and then no beans',
    goods: parcel,
    // Two choices overlap here. The address is answered after 1000 ms, and the beans are pressed
    // before that, so the lost answer is the later one. The order must still contain both choices.
    async choose(lose, sandbox) {
      await sandbox.trouble(CALCULATION, {does: 'slow', ms: 1000, times: 1})
      await chooseAddress()
      await lose()
      await press(beans())
      await pass(1000)
    },
    orders: [{address: {receiverName: '林知秋'}}],
    contracts: [{spent: {beans: 0}}],
  },
])('nothing is ordered before the backend has answered the choice of $choice', async (row) => {
  const [skus, input = {}, options] = row.goods ?? [[ibuprofen]]
  const also = ['CreateAddress', 'PreorderSwitchShop', 'SelectCard'] as const
  const {sandbox} = await checkOut(skus, input, {...options, also: [...also]})
  // The trouble is wrapped in a function, so that each row decides at which step the next answer
  // gets lost.
  await row.choose(() => sandbox.trouble(CALCULATION, {does: 'lose-answer', times: 1}), sandbox)
  await pass(500)
  await press('提交订单')
  // The first attempt must place nothing, since the total on the page doesn't yet belong to the
  // choice. After the retry the same button places the order.
  expect((await sandbox.getPlaced()).orders).toEqual([])
  await press('重试')
  await press('提交订单')
  const {orders = [{}], contracts = [{}]} = row
  // `toMatchObject` compares the length of arrays, so the default `[{}]` still demands exactly one
  // order and one contract.
  expect(await sandbox.getPlaced()).toMatchObject({orders, contracts})
})

test('a choice that is always refused can be taken back, and then the order is as before', async () => {
  const {sandbox, sent, shown} = await checkOut([ibuprofen])
  // Without `times` the failure goes on, so the retry is refused as well.
  await sandbox.trouble(CALCULATION, {does: 'fail'})
  await press('到店自提')
  await press('重试')
  expect(tab('到店自提')).toBeSelected()
  const asked = sent(CALCULATION).length
  await press('撤销修改')
  expect(tab('快速配送')).toBeSelected()
  // Taking the choice back returns to the last calculated order without asking the backend. This
  // matters here, as any new request would fail again.
  expect(sent(CALCULATION)).toHaveLength(asked)
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
  const [contract] = (await sandbox.getPlaced()).contracts
  // Amounts are in hundredths of a yuan: 24_80 is the ¥24.80 from before the refused choice.
  expect(contract!.dues[0]!.amount).toBe(24_80)
})

test('after a way of delivery that failed, the first one still brings the goods of the same store', async () => {
  // These goods come from store 302. The failed change to a parcel must not make the page forget
  // that store when the buyer returns to the riders.
  const {sandbox} = await checkOut([201011])
  await sandbox.trouble(CALCULATION, {does: 'fail', times: 1})
  await press('快递')
  await press('快速配送')
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{shopId: 302}])
})

/** Tomorrow at 12:30 in China. The store's riders can then come at 13:00. */
const moveToNoon = () =>
  jest.setSystemTime(Date.parse(`${timeInChina(Date.now() + 24 * 60 * MINUTE).slice(0, 10)}T12:30:00+08:00`))

test('an order that can’t be updated when the buyer comes back to the app stays, without a message', async () => {
  const {sandbox} = await checkOut([ibuprofen])
  await sandbox.trouble(CALCULATION, {does: 'offline', times: 1})
  // Coming back makes the page calculate again. The buyer asked for nothing, so the failure stays
  // silent and the old total remains.
  await visitOtherApp(MINUTE)
  expect(screen.queryByText(/网络连接失败/)).toBeNull()
  expect(screen.getByText('¥24.80')).toBeVisible()
})

/**
 * `\s` matches the line break between the heading and the amount, and `$` rules out further text
 * after it.
 */
const priceNews = /合计有变化\s¥92\.00$/

test.each([
  {
    after: 'an order was refused for another reason',
    async ask(sandbox: Sandbox) {
      // The refusal has nothing to do with the price, but the page then calculates anew and finds
      // the higher one.
      await sandbox.trouble('/api/trade/order/create', {does: 'fail', status: 429, message: '系统繁忙'})
      await press('提交订单')
    },
  },
  {after: 'a visit to another app', ask: () => visitOtherApp()},
  {
    after: 'a visit to another page',
    // The page stays in the stack below the guide, so going back shows the same checkout again and
    // updates it.
    async ask() {
      await change(() => NavigationService.navigate('Guide'))
      await change(NavigationService.goBack)
    },
  },
])('a buyer reads that the price has risen after $after', async ({ask}) => {
  const {sandbox} = await checkOut([ibuprofen])
  // The price changes in the backend after the checkout was loaded. The page can't know it until
  // `ask` leads to a new calculation.
  await sandbox.setData({shopSkus: {[ibuprofen]: {price: 95_00}}})
  await ask(sandbox)
  expect(screen.getByText('合计: ¥92.00')).toBeVisible()
  expect(screen.getByText(priceNews)).toBeOnTheScreen()
})

test.each([
  {choice: 'no beans', choose: () => press(beans())},
  {choice: 'another way of delivery', choose: () => press('到店自提')},
])('the price that follows from the choice of $choice is no news', async ({choose}) => {
  await checkOut([ibuprofen])
  await choose()
  // Proves that the total really changed. Without this, the missing message below would mean
  // nothing.
  expect(screen.queryByText('¥24.80')).toBeNull()
  expect(screen.queryByText(/有变化/)).toBeNull()
})

test('the riders come at the time on the screen, even if the buyer takes a while', async () => {
  const {sandbox, shown} = await checkOut([ibuprofen], {}, {before: moveToNoon})
  // The clock goes from 12:30 to 12:59, one minute before the riders' time begins, so 13:00 is
  // still valid and must not be moved on.
  await pass(29 * MINUTE)
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{timeSlot: {startTime: '13:00'}}])
})

test('a delivery time that has begun or is over is reported, and the next one is used', async () => {
  const {sent, shown} = await checkOut([ibuprofen], {}, {before: moveToNoon})
  // At 13:10 the time from 13:00 has begun, so the next one is 13:30.
  await pass(40 * MINUTE)
  await press('提交订单')
  await press('关闭')
  expect(screen.getByText(/^配送时间有变化\s今天 13:30-14:00$/)).toBeOnTheScreen()
  // The clock is now at 14:40. The time from 13:30 is over and the next one starts at 15:00.
  await pass(90 * MINUTE)
  await press('提交订单')
  expect(screen.getByText(/今天 15:00-15:30$/)).toBeOnTheScreen()
  // Two presses have led to a single request for an order, so one of the outdated times was
  // replaced without such a request. The third press places the order at the time the buyer has
  // just read.
  expect(sent('/api/trade/order/create')).toHaveLength(1)
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
})

test('a checkout that failed to load can be loaded again', async () => {
  // The trouble is set before the page opens, so it hits the first calculation and there is no
  // earlier order to fall back on.
  await checkOut([ibuprofen], {}, {before: (sandbox) => sandbox.trouble(CALCULATION, {does: 'fail', times: 1})})
  await press('重试')
  expect(tab('快速配送')).toBeSelected()
})

test('goods that a store doesn’t deliver are collected by default', async () => {
  const {sent} = await checkOut([101031])
  expect(tab('到店自提')).toBeSelected()
  // The page asks for riders first and then, by itself, for the pick-up. The lengths are compared
  // too, so there is no third request.
  expect(sent(CALCULATION).map(({body}) => body)).toMatchObject([
    {fulfillmentType: 'SITE_SHIPPING'},
    {fulfillmentType: 'SITE_PICK_UP'},
  ])
})

const onlyPickup = '到店自提\n未满30元，仅支持到店自提'
/**
 * Gives a boolean for both cases, where `getByText` would throw if the message is missing.
 */
const isTold = () => !!screen.queryByText(onlyPickup)

test('a buyer who expects riders reads once that a small order has to be collected', async () => {
  // The order of ¥24.80 is below the minimum of ¥30.00, which forces the pick-up. The missing
  // stock of `mupirocin` opens a dialog at the same time.
  const before = ({setData}: Sandbox) =>
    setData({shops: {301: {minimumFee: 30_00}}, shopSkus: {[mupirocin]: {stock: 0}}})
  await checkOut([ibuprofen, mupirocin], {}, {before})
  await pass(3500) // The dialog covers the page for a while.
  await press('继续购买')
  // The message must still be there after 3500 ms behind the dialog, or the buyer would never have
  // seen it.
  expect(isTold()).toBe(true)
  await pass(3500)
  await visitOtherApp()
  // The return to the app calculates again with the same result, which is no reason to repeat the
  // message.
  expect(isTold()).toBe(false)
  await change(() => NavigationService.navigate('PreOrder', {from: 'cart'})) // The order is loaded anew.
  expect(tab('到店自提')).toBeSelected()
  expect(isTold()).toBe(false)
})

test('whoever comes from a page that has announced the pick-up isn’t told again', async () => {
  const before = ({setData}: Sandbox) => setData({shops: {301: {minimumFee: 30_00}}})
  // `overCoveredArea` says that the page before has already announced it. The minimum of ¥30.00
  // still leads to the pick-up.
  await checkOut([ibuprofen], {overCoveredArea: true}, {before})
  expect(tab('到店自提')).toBeSelected()
  expect(isTold()).toBe(false)
})

test('the message about the pick-up doesn’t stay above a parcel that the buyer chooses instead', async () => {
  await checkOut([ibuprofen], {}, {before: ({setData}) => setData({shops: {301: {minimumFee: 30_00}}})})
  expect(isTold()).toBe(true)
  await press('快递')
  // This wait is much shorter than the 3500 ms that another test grants the message, so the choice
  // of the parcel has to remove it.
  await pass(500)
  expect(isTold()).toBe(false)
})

test('a store delivers once the buyer declines the coupon that made the order too small', async () => {
  const coupon = {id: 8211, couponId: 8211, status: 'NOTUSE', startAt: 1, endAt: 4e12} as const
  const before = (sandbox: Sandbox) =>
    sandbox.setData({coupons: {8211: {threshold: 0}}, users: {90001: {coupons: [coupon]}}})
  await checkOut([ibuprofen], {}, {before})
  // With the coupon the order falls below the store's minimum, so the tab for its riders is
  // missing altogether. It returns once the coupon is cleared.
  expect(screen.queryByRole('tab', {name: '快速配送'})).toBeNull()
  await press('店铺优惠券')
  await press(screen.getByRole('checkbox', {checked: true}))
  await press('快速配送')
  expect(tab('快速配送')).toBeSelected()
})

test('a buyer is asked only once to accept a smaller order', async () => {
  const {sent} = await checkOut(
    [ibuprofen, mupirocin],
    {},
    {before: (sandbox) => sandbox.setData({shopSkus: {[ibuprofen]: {stock: 0}}})},
  )
  await pass(500)
  // This calculates again while the first question is still open, and must not put a second one on
  // top.
  await visitOtherApp()
  await press('继续购买')
  // Another calculation after the buyer has agreed. It has to ask for `mupirocin` alone, or the
  // missing goods would raise the question again.
  await press(beans())
  expect(screen.queryByText('继续购买')).toBeNull()
  expect(sent(CALCULATION).at(-1)!.body).toMatchObject({renderTradeOrderLineReqVO: [{shopSkuId: mupirocin}]})
})

test('the order is calculated for an address that was chosen on another page', async () => {
  const {sent} = await checkOut([ibuprofen], {}, {also: ['SelectAddress']})
  await change(() => NavigationService.navigate('SelectAddress', {selectedId: 502}))
  // The number of requests so far. Slicing from here leaves those that the choice caused.
  const asked = sent(CALCULATION).length
  await press(/林知秋/)
  const [request, ...others] = sent(CALCULATION).slice(asked)
  expect(request!.body).toMatchObject({selectedAddress: {receiverName: '林知秋'}})
  // Both the choice and the return to the page are occasions to calculate, but together they may
  // cause one request.
  expect(others).toEqual([])
})

/**
 * Types and saves a new address, with the answer to the save delayed by `ms`. It returns without
 * waiting for that delay, so a caller can act while the save is still under way.
 */
async function saveNewAddress(sandbox: Sandbox, name = '王䶮', ms = 2000) {
  await press(screen.getByRole('button', {name: /林小满/}))
  await typeNewAddress(name, '5号')
  await sandbox.trouble('*/address/save', {does: 'slow', ms, times: 1})
  await press('保存')
}

test('a new address is used for the order, also if the buyer goes back before it is saved', async () => {
  const {sandbox, sent} = await checkOut([ibuprofen], {}, {also: ['CreateAddress']})
  const asked = sent(CALCULATION).length
  await saveNewAddress(sandbox)
  // The form is left while the save still needs 2000 ms. The address has to reach the order
  // without that page.
  await change(NavigationService.goBack)
  await pass(2000)
  expect(screen.getByRole('button', {name: /王䶮/})).toBeVisible()
  const [request, ...others] = sent(CALCULATION).slice(asked)
  expect(request!.body).toMatchObject({selectedAddress: {receiverName: '王䶮'}})
  expect(others).toEqual([])
})

test('of two new addresses, the order goes to the one that was added last', async () => {
  const {sandbox} = await checkOut([ibuprofen], {}, {also: ['CreateAddress']})
  // The first save is answered after 20 seconds and the second at once, so the answers come in
  // reverse order. The late one must not replace the newer address.
  await saveNewAddress(sandbox, '王䶮', 20_000)
  await change(NavigationService.goBack)
  await saveNewAddress(sandbox, '赵清', 0)
  await pass(20_000)
  expect(screen.getByRole('button', {name: /赵清/})).toBeVisible()
})

test.each([
  {own: 'is out of reach', ways: ['SITE_SHIPPING', 'SITE_PICK_UP'], isFar: true, method: 'SITE_QUICKSHIPPING'},
  {own: 'only allows a pick-up', ways: ['SITE_PICK_UP'], isFar: false, method: 'SITE_PICK_UP'},
])(
  'the buyer’s own address decides, also if the backend answers for a region at first: it $own',
  async ({ways, isFar, method}) => {
    await checkOut(
      [ibuprofen],
      {locationList: {}},
      {
        async before({getData, setData}) {
          const {addresses} = (await getData()).users[90001]!
          // Makes 503 the single default address, so the buyer's own address differs from the 502
          // that stands in for the region below.
          await setData({users: {90001: {addresses: addresses.map((one) => ({...one, isDefault: one.id === 503}))}}}) // In Beijing.
          const {fetch} = globalThis
          // Changes calculations on their way and passes other requests through. One without an
          // address id is calculated for 502, but its answer names no address, as for a mere
          // region. One with an id gets `ways` as the possible ways of delivery, so the two
          // answers can disagree.
          globalThis.fetch = async (url, init) => {
            const asked = String(url).endsWith(CALCULATION) && JSON.parse(String(init!.body))
            if (!asked) return fetch(url, init)
            const {id} = asked.selectedAddress
            const body = JSON.stringify({...asked, selectedAddress: {id: id ?? 502}})
            const {data, ...envelope} = await (await fetch(url, {...init, body})).json()
            Object.assign(data.renderTradeContractRspVO, id ? {bizArea: ways} : {selectedAddress: null})
            return Response.json({...envelope, data})
          }
        },
      },
    )
    expect(screen.queryAllByText(/超出.*配送范围/)).toHaveLength(isFar ? 1 : 0)
    // The outcome has to follow from the second answer: riders stay selected for an address out of
    // reach, while a pick-up replaces them if nothing else is possible.
    expect(getCommonData().preOrderCommonData?.selectedDeliveryMethod).toBe(method)
  },
)

test('a new address isn’t used for another order that the buyer has begun since', async () => {
  const {sandbox} = await checkOut([ibuprofen], {}, {also: ['CreateAddress']})
  await saveNewAddress(sandbox)
  const orderLineList = [{skuShopRelation: {id: mupirocin}, tradeQty: 1, orderedQty: 1}]
  await change(() => openCheckout({tradeType: 'o2o', orderLineList}, 'cart'))
  // The save takes 2000 ms, so after 3000 ms its answer has arrived, and the new order still has
  // its own address.
  await pass(3000)
  expect(screen.getByRole('button', {name: /林小满/})).toBeVisible()
})

test('the order follows an address that was corrected or deleted on another page', async () => {
  const {sandbox, sent} = await checkOut([ibuprofen])
  const {addresses} = (await sandbox.getData()).users[90001]!
  // Changes the saved addresses while another page covers the checkout, so the checkout can notice
  // it only on the way back.
  const visitAddresses = async (saved: typeof addresses) => {
    await change(() => NavigationService.navigate('AddressManage'))
    await sandbox.setData({users: {90001: {addresses: saved}}})
    await change(() => NavigationService.goBack())
  }
  const chosen = () => getCommonData().preOrderCommonData?.selectedAddress
  // The ids stay the same and the names change, which is a correction: the order keeps its address
  // and takes over the new name.
  await visitAddresses(addresses.map((one) => ({...one, receiverName: `${one.receiverName}改`})))
  expect(sent(CALCULATION).at(-1)!.body).toMatchObject({selectedAddress: {id: chosen()!.id, receiverName: '林小满改'}})
  expect(chosen()).toMatchObject({receiverName: '林小满改'})

  const {id} = chosen()!
  // With 10 added to each id, the chosen one no longer exists, which looks like a deletion.
  await visitAddresses(addresses.map((one) => ({...one, id: one.id + 10}))) // The store delivers to these too.
  expect(sent(CALCULATION).at(-1)!.body).not.toMatchObject({selectedAddress: {id}})
  expect(chosen()!.id).not.toBe(id)
  await pass(5000) // On a slow network the next address shows only now.
  expect(screen.getByText('原收货地址已删除，请重新确认')).toBeOnTheScreen()
})

test('an address that was corrected on another page is shown, but nothing goes there before the order is calculated', async () => {
  const {sandbox} = await checkOut([ibuprofen])
  const {addresses} = (await sandbox.getData()).users[90001]!
  await change(() => NavigationService.navigate('AddressManage'))
  await sandbox.setData({users: {90001: {addresses: addresses.map((one) => ({...one, receiverName: '王䶮'}))}}})
  // The next two calculations fail, so the corrected name is on the page while the order isn't yet
  // calculated for it.
  await sandbox.trouble(CALCULATION, {does: 'offline', times: 2})
  await change(() => NavigationService.goBack())
  expect(screen.getByRole('button', {name: /王䶮/})).toBeVisible()
  await pass(500)
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toEqual([])
  // Taking changes back makes the order possible again, but doesn't restore the old name: the
  // correction was saved and isn't a choice in this checkout.
  await press('撤销修改')
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{address: {receiverName: '王䶮'}}])
})

test('no order goes to an address whose correction is still being saved, also after other changes were taken back', async () => {
  const {sandbox} = await checkOut([ibuprofen], {}, {also: ['CreateAddress']})
  // The lost answer leaves a pick-up that can be taken back later, while the correction of the
  // address is being saved.
  await sandbox.trouble(CALCULATION, {does: 'lose-answer', times: 1})
  await press('到店自提')
  await change(() => NavigationService.navigate('CreateAddress', {addressId: 502}))
  await fill('收货人', '王䶮')
  await sandbox.trouble('*/address/save', {does: 'slow', ms: 5000, times: 1})
  await press('保存')
  await change(NavigationService.goBack)
  await pass(500)
  await press('撤销修改')
  await pass(500)
  // About 1000 of the 5000 ms have passed. Taking back the pick-up must not lift the block that
  // the unfinished save puts on the order.
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toEqual([])
  // Now the save is answered and the order calculated, so the same press places it with the
  // corrected name.
  await pass(6000)
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{address: {receiverName: '王䶮'}}])
})

test('another order in the open checkout starts without the choices of the first', async () => {
  const {sandbox, sent, stack} = await checkOut([ibuprofen])
  // This answer is still due when the next order begins, and it belongs to the first one.
  await sandbox.trouble(CALCULATION, {does: 'slow', ms: 2000, times: 1})
  await press('到店自提')
  await change(() => NavigationService.navigate('Search'))
  await sandbox.trouble(CALCULATION, {does: 'fail', times: 1})
  const orderLineList = [{skuShopRelation: {id: mupirocin}, tradeQty: 1, orderedQty: 1}]
  await change(() => openCheckout({tradeType: 'o2o', orderLineList}, 'cart'))
  // The new order failed to load. The first one must not show in its place, where the buyer could
  // submit it.
  expect(screen.queryByText('提交订单')).toBeNull()
  await press('重试')
  // The open checkout is reused: the stack holds one `PreOrder`, and the search above it is gone.
  expect(stack()).toEqual(['Main', 'About', 'PreOrder'])
  // The first order's late answer has come by now. It must not turn the new order into a pick-up.
  await pass(2000)
  expect(tab('快速配送')).toBeSelected()
  await press(beans())
  expect(sent(CALCULATION).at(-1)!.body).toMatchObject({
    fulfillmentType: 'SITE_SHIPPING',
    renderTradeOrderLineReqVO: [{shopSkuId: mupirocin}],
  })
})

test('a guest returns to the order after the login', async () => {
  // `as: undefined` opens the checkout without a buyer, which leads to the login and keeps the
  // order for later.
  const {sandbox, shown} = await checkOut([ibuprofen], {}, {as: undefined})
  expect(shown().name).toBe('Login')
  await sandbox.signIn(mobiles.shopper)
  await change(finishLogin)
  expect(shown().name).toBe('PreOrder')
  expect(screen.getByText('¥24.80')).toBeVisible()
})

test.each([
  {who: 'the same buyer', mobile: mobiles.shopper, page: 'PreOrder', notes: {301: '请按两次门铃'}},
  {who: 'somebody else', mobile: '19900007777', page: 'Home', notes: undefined},
])('after the login has expired, $who gets to $page', async ({mobile, page, notes}) => {
  const {sandbox, shown} = await checkOut([ibuprofen])
  await fill('备注', '请按两次门铃')
  // The status 401 ends the login in the middle of a choice, after the note was typed.
  await sandbox.trouble(CALCULATION, {does: 'fail', status: 401, times: 1})
  await press('到店自提')
  expect(shown().name).toBe('Login')
  await sandbox.signIn(mobile)
  await change(finishLogin)
  // The same buyer finds the note under store 301. For somebody else the slot must hold no notes.
  expect([shown().name, getCommonData().preOrderCommonData?.buyerNotes]).toEqual([page, notes])
})

test('the cart opens if there is nothing to order, as after a reload', async () => {
  // `from` alone isn't enough: no goods were put into the slot, so there is nothing to calculate
  // and the cart takes the page's place.
  const {sent, shown, stack} = await openPage('PreOrder', {from: 'cart'}, {as: mobiles.shopper, over: ['About']})
  expect(shown().name).toBe('Cart')
  expect(stack()).not.toContain('PreOrder')
  expect(sent(CALCULATION)).toEqual([])
})

test('paying a presale’s balance uses no choices from the last checkout', async () => {
  const {sandbox, sent} = await checkOut([107061], {preSellPayTypeDict: 'DEPOSIT_PAYMENT'})
  await press(screen.getByRole('checkbox'))
  await press('提交订单')
  const [{id, dues}] = (await sandbox.getPlaced()).contracts as [Contract]
  // Marks the first due as paid, so that the balance is what remains of this contract.
  await sandbox.setData({contracts: {[id]: {dues: [{...dues[0], paidAt: 1}]}}})
  const orderLineList = [{skuShopRelation: {id: ibuprofen}, tradeQty: 1, orderedQty: 1}]
  await change(() => openCheckout({tradeType: 'o2o', orderLineList}, 'cart'))
  // Fills the slot with another order, of type o2o and with a note, before the balance is opened.
  await fill('备注', '请按两次门铃')
  await change(() => NavigationService.navigate('PreOrder', {tradeContractId: id, orderSource: 'order'}))
  expect(screen.getByText('支付尾款')).toBeVisible()
  const [request] = sent('/api/trade/order/render/presale')
  // The contract decides the request: the type is that of a parcel although the last checkout was
  // o2o, and the lines and note of that checkout are left out.
  expect(request!.body).toMatchObject({id, orderSource: 'order', tradeType: 'NORMAL_SALE_B2C'})
  expect(request!.body).not.toHaveProperty('renderTradeOrderLineReqVO')
  expect(screen.queryByDisplayValue('请按两次门铃')).toBeNull()
})

/**
 * Serves both as the data before the payment and as the expectation after it, so paying must leave
 * these fields as they are.
 */
const chosenWithDeposit = {
  invoice: {id: 601, title: '林小满'},
  delivery: 'SITE_PICK_UP',
  pickupPhone: '13800138000',
} as const

test.each<{link: string; order?: object; refusesContract?: true; detail?: object}>([
  {link: 'only the contract'},
  {
    link: 'its order too, although the backend refuses contracts of one order',
    order: {orderId: 700400},
    refusesContract: true,
  },
  {
    link: 'its order too, although the backend also doesn’t name the order’s contract',
    order: {orderId: 700400},
    refusesContract: true,
    detail: {...chosenWithDeposit, fulfillmentType: 'SITE_PICK_UP', shop: {id: 301}, buyerNote: '送前来电'},
  },
  {link: 'another order', order: {orderId: 700600}},
])('a presale’s balance is paid with what was chosen with the deposit, if the link names $link', async (row) => {
  const {sandbox} = await openPage(
    'PreOrder',
    publicParamsOf('PreOrder', {tradeContractId: 700499, orderSource: 'order', ...row.order}),
    {
      as: mobiles.shopper,
      async before({setData, trouble}) {
        await setData({orders: {700400: {...chosenWithDeposit, remark: '送前来电'}}})
        // With this query failing, the page has to find the choices through the order that the
        // link names.
        if (row.refusesContract) await trouble('*/query/for-pay', {does: 'fail'})
        if (row.detail) await trouble('*/order/detail', {does: 'answer', data: row.detail})
      },
    },
  )
  expect(screen.getByText(/^电子发票\s林小满$/)).toBeVisible()
  expect(screen.getByDisplayValue('送前来电')).toBeVisible()
  // The goods are collected, so no delivery address may appear.
  expect(screen.queryByText(/3号楼602室/)).toBeNull()

  await fill('备注', '下午来取')
  await change(() => changeLanguage('en-US')) // The page is built again.
  await pass(500)
  // The button has its English label, so the page has been rebuilt, and the changed note must have
  // survived that.
  await press('Pay balance')
  expect((await sandbox.getData()).orders[700400]).toMatchObject({...chosenWithDeposit, remark: '下午来取'})
})

test('the reason why nothing can be ordered stays when its dialog is closed, and during the next calculation', async () => {
  const before = async (sandbox: Sandbox) => {
    const {addresses} = (await sandbox.getData()).users[90001]!
    // Moves each address to a point beyond the store's reach, so it makes no difference which one
    // the checkout picks.
    const far = addresses.map((one) => ({...one, location: {lat: 31.9, lon: 121.9}}))
    await sandbox.setData({users: {90001: {addresses: far}}})
  }
  const {sandbox} = await checkOut([ibuprofen], {}, {before})
  await press('取消')
  expect(screen.getByText(/^收货地址超出.+的配送范围/)).toBeVisible()

  // The next calculation never ends, which keeps the page in the state between two answers. The
  // old reason must stay visible in it.
  await sandbox.trouble(CALCULATION, {does: 'hang'})
  await press('到店自提')
  expect(screen.getByText(/^收货地址超出.+的配送范围/)).toBeVisible()
})
