/*
 * Tests the cart page through what the buyer sees and presses, against a sandbox backend. openPage
 * renders the page and returns handles to both sides: the sandbox holds the data and can delay,
 * fail or drop answers, sent lists the requests, and shown tells which page is open. A test sets
 * up the trouble before the press that it should hit, moves the time on with pass, and then
 * compares the screen with the requests or the stored cart. The order of these steps matters,
 * because trouble limited by times is used up by the first requests that match.
 */
import {screen, within} from '@testing-library/react-native'
import {DEFAULT_DISTRICTS} from '@/constants/address'
import {getCommonData, refresh} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {beginCustomerOrder} from '@/services/shopping-mode'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const CALCULATION = '*/cart/render'
const SELECT = '*/update-selected-status'
/**
 * Matches a part of the label, so the pack size that follows the product's name needn't be
 * repeated.
 */
const COLD = /感冒灵颗粒/
const VITAMINS = /维生素C/
const asShopper = {as: mobiles.shopper}

const tick = (name: RegExp) => press(screen.getByRole('checkbox', {name}))
/**
 * False means unticked or not there at all. A test for removed goods therefore has to look for the
 * checkbox itself.
 */
const isTicked = (name: RegExp) => !!screen.queryByRole('checkbox', {name, checked: true})
/**
 * Limits the search to the bottom bar, as the dialog that asks before a deletion has a button with
 * the same text. It is a function so that each use searches the current screen.
 */
const footer = () => within(screen.getByTestId('bottom-bar'))
/**
 * A string has to match the whole name, so the checkboxes of the stores, whose names go on after
 * these characters, don't count.
 */
const isAllTicked = () => !!screen.queryByRole('checkbox', {name: '全选', checked: true})

test('ticks and total show what the backend has accepted', async () => {
  const {sandbox} = await openPage('Cart', {}, asShopper)
  expect(isAllTicked()).toBe(true)
  // The goods start ticked, so this press takes the tick away. One piece of the vitamins is left
  // for the checkout.
  await tick(COLD)
  expect([isTicked(COLD), isTicked(VITAMINS), isAllTicked()]).toEqual([false, true, false])
  expect(footer().getByText('去结算(1)')).toBeTruthy()

  // Fails just the next selection request. The cold medicine was unticked by then, so the refused
  // tick has to leave it unticked.
  await sandbox.trouble(SELECT, {does: 'fail', message: '系统繁忙', times: 1})
  await tick(COLD)
  expect(screen.getByText('系统繁忙')).toBeTruthy()
  expect(isTicked(COLD)).toBe(false)
})

test('a store’s checkbox ticks the goods of that store alone, to buy them or to move them', async () => {
  const cart = [305011, 101021, 101011, 303041].map((shopSkuId, index) => ({id: index + 1, shopSkuId, skuQty: 1}))
  const before = ({setData}: Sandbox) => setData({users: {90001: {cart, favouriteItemIds: []}}})
  const {sandbox} = await openPage('Cart', {}, {...asShopper, before})
  const ticked = () => [COLD, /布洛芬/, VITAMINS, /修护霜/].map(isTicked)
  const store = /^全选 松果湾药房/
  await tick(store)
  expect(ticked()).toEqual([false, false, true, true])
  expect(footer().getByText('去结算(2)')).toBeTruthy()
  await tick(store)
  expect(isAllTicked()).toBe(true)
  // The edit mode has ticks of its own, which start empty. The same press that unticked the store
  // before now ticks it.
  await press('编辑')
  await tick(store)
  expect(ticked()).toEqual([true, true, false, false])
  await press(footer().getByText('移入收藏夹'))
  await press('确定')
  const {cart: left, favouriteItemIds} = (await sandbox.getData()).users[90001]!
  // The lines of the other stores stay, and the favourites hold item ids: packs 101011 and 101021
  // become items 10101 and 10102.
  expect([left.map(({id}) => id), favouriteItemIds]).toEqual([
    [1, 4],
    [10101, 10102],
  ])
})

test('ticks show at once and stay, while slow answers to earlier ones come', async () => {
  const {sandbox, sent} = await openPage('Cart', {}, asShopper)
  const ticked = () => [isTicked(COLD), isTicked(VITAMINS), isAllTicked()]
  // Each selection answer takes a second, so the three presses below all happen before the first
  // one comes.
  await sandbox.trouble(SELECT, {does: 'slow', ms: 1000})
  await tick(COLD)
  expect(ticked()).toEqual([false, true, false])
  await press('全选')
  expect(ticked()).toEqual([true, true, true])
  await tick(VITAMINS)
  expect(footer().getByText('去结算(2)')).toBeEnabled()
  // Checks the same state at 0, 1000 and 2000 ms. An early answer that still has the vitamins
  // ticked must not show through.
  for (const _ of ['first answer', 'second answer', 'afterwards']) {
    expect(ticked()).toEqual([true, false, false])
    await pass(1000)
  }
  const {cart} = (await sandbox.getData()).users[90001]!
  // Three presses make two requests: the first goes out at once, and the later two are sent
  // together as their final state. The stored lines are the vitamins, unticked, and the cold
  // medicine, ticked.
  expect([sent(SELECT).length, cart.slice(0, 2).map(({isSelected}) => isSelected)]).toEqual([2, [false, true]])
})

test.each([{does: 'offline'}, {does: 'answer', data: null}] as const)(
  'the cart is loaded again after a change that tells nothing about it: %j',
  async (trouble) => {
    const {sandbox} = await openPage('Cart', {}, asShopper)
    await sandbox.trouble(SELECT, {...trouble, times: 1})
    // Changes the cart behind the page's back. The 5 in the button can only come from a new load,
    // as the page knew another quantity.
    await sandbox.setData({users: {90001: {cart: [{id: 2, shopSkuId: 101021, skuQty: 5}]}}})
    await tick(COLD)
    expect(footer().getByText('去结算(5)')).toBeTruthy()
  },
)

const CREAM = {id: 8, shopSkuId: 303011, skuQty: 1}

test.each([
  {what: 'a tick', presses: ['全选']},
  {what: 'a new quantity on the way to the checkout', presses: [/^增加/, /^去结算/]},
  {what: 'a campaign', presses: ['去凑单']},
])('if another phone has changed the cart, $what is refused, and the cart is loaded again', async ({presses}) => {
  // Replaces the whole cart of the user, so the line that the page was opened with disappears on
  // the second call.
  const setCart = ({setData}: Sandbox, ...cart: object[]) => setData({users: {90001: {cart}}} as object)
  const {sandbox, shown} = await openPage('Cart', {}, {...asShopper, before: (own) => setCart(own, CREAM)})
  await setCart(sandbox, {id: 9, shopSkuId: 101021, skuQty: 5})
  for (const name of presses) await press(name)
  expect(screen.getByText('数据不存在')).toBeOnTheScreen()
  expect(footer().getByText('去结算(5)')).toBeTruthy()
  // The line from the other phone was set without isSelected and counts as ticked.
  expect(isTicked(COLD)).toBe(true)
  expect(shown().name).toBe('Cart')
})

test('a cart that failed to load isn’t shown as empty, and can be loaded again', async () => {
  // Only the first load fails, so the press on the retry button gets a normal answer.
  await openPage('Cart', {}, {...asShopper, before: ({trouble}) => trouble(CALCULATION, {does: 'fail', times: 1})})
  expect(screen.queryByText('购物车中没有商品喔')).toBeNull()
  await press('重试')
  expect(isTicked(COLD)).toBe(true)
})

test('goods show and can be bought, even if the backend sends no counts and no total', async () => {
  // The smallest line that the page must cope with: one store, one ticked line of 2 pieces, and
  // neither a price nor a total anywhere in the answer.
  const cartLine = {id: 1, shopId: 301, shopSkuId: 101021, skuQty: 2, isSelected: true, item: {itemName: '感冒灵颗粒'}}
  const store = {type: 'SHOP', shop: {id: 301, name: '松果湾药房'}, children: [{type: 'LINE', cartLine}]}
  const data = {group: {children: [{type: 'VALID', children: [store]}], platformCartCouponList: [{id: 1}]}}
  const {shown} = await openPage(
    'Cart',
    {},
    {...asShopper, before: ({trouble}) => trouble(CALCULATION, {does: 'answer', data})},
  )
  expect(isAllTicked()).toBe(true)
  expect(screen.getByRole('checkbox', {name: COLD, checked: true})).toBeEnabled()
  expect(screen.getByText('领券')).toBeVisible()
  // A missing total must not turn into an amount of zero. The 2 in the button below has to come
  // from the line's own quantity.
  expect(screen.queryByText(/¥0/)).toBeNull()
  await press('去结算(2)')
  expect(shown().name).toBe('PreOrder')
})

test('the cart is loaded again for another place, when its districts arrive, and for another shop', async () => {
  const {sent} = await openPage('Cart', {shopId: 301}, asShopper)
  expect(sent(CALCULATION)).toHaveLength(1)
  const place = {latitude: 39.9, longitude: 116.4}
  const districts = ['110000', '110100', '110101']
  const geo = {lat: 39.9, lon: 116.4}
  // A position without districts is sent with the default ones, but already with the new
  // coordinates.
  await change(() => refresh('changedPosition', place))
  expect(sent(CALCULATION).at(-1)?.body).toMatchObject({location: {districtList: DEFAULT_DISTRICTS, geo}})
  // The district code alone is enough to build the list: 110105 gives the province 110000, the
  // city 110100 and the district itself.
  await change(() => refresh('changedPosition', {...place, addressComponent: {adcode: '110105'}}))
  const known = ['110000', '110100', '110105']
  expect(sent(CALCULATION).at(-1)?.body).toMatchObject({location: {districtList: known, geo}})
  // Districts that come with the position are used as they are.
  await change(() => refresh('changedPosition', {...place, districts}))
  expect(sent(CALCULATION).at(-1)?.body).toMatchObject({smallCarId: 301, geo, location: {districtList: districts, geo}})
  expect(screen.getAllByText('超范围')).toBeTruthy()
  // The cart is open already, so this gives it a new parameter, and the next load has to follow
  // it.
  await change(() => NavigationService.navigate('Cart', {shopId: 302}))
  expect(sent(CALCULATION).at(-1)?.body).toMatchObject({smallCarId: 302})
})

test('staff who come back from an order for a customer find their own cart', async () => {
  const cart = [{id: 1, shopSkuId: 101021, skuQty: 1}]
  const before = ({setData}: Sandbox) => setData({users: {90002: {cart, customerIds: [90001]}}})
  await openPage('Cart', {}, {as: mobiles.employee, before})
  // The extra page lies above the cart while the order for the customer begins, so going back
  // leads to a cart that was opened before the switch.
  await change(() => NavigationService.push('About'))
  await change(() => beginCustomerOrder(90001))
  await change(NavigationService.goBack)
  expect(isTicked(COLD)).toBe(true)
})

test('a guest gets a login button, and nothing is loaded that needs a login', async () => {
  const {sent, shown} = await openPage('Cart', {})
  expect(screen.getByText('购物车中没有商品喔')).toBeTruthy()
  // The number of prescriptions belongs to an account, so a guest's cart must not ask for it.
  expect(sent('*/prescription/count')).toEqual([])
  expect(shown().name).toBe('Cart')
  await press('登录')
  expect(shown().name).toBe('Login')
})

test('no number of prescriptions shows before it has loaded', async () => {
  await openPage(
    'Cart',
    {},
    {
      ...asShopper,
      before: ({trouble}) => trouble('*/prescription/count', {does: 'slow', ms: 2000}),
    },
  )
  // A dash stands in for the number until the answer comes after 2 seconds. Showing 0 here would
  // tell the buyer something that isn't known yet.
  expect(screen.getByText('处方需求单（-）')).toBeOnTheScreen()
  await pass(2000)
  expect(screen.getByText(/处方需求单（[1-9]）/)).toBeOnTheScreen()
})

test('ticks in the edit mode choose what to delete, and the cart’s count follows', async () => {
  const {sent} = await openPage('Cart', {}, asShopper)
  await press('编辑')
  expect(isTicked(COLD)).toBe(false)
  // The vitamins are pressed twice and end up unticked, so the deletion below takes the cold
  // medicine alone.
  for (const name of [COLD, VITAMINS, VITAMINS]) await tick(name)
  // Ticks in the edit mode stay on the phone. Sending them would change what the buyer has
  // selected for the checkout.
  expect(sent(SELECT)).toEqual([])
  await press(footer().getByText('删除'))
  expect(screen.getByText('感冒灵颗粒 10g×9袋 x2')).toBeOnTheScreen()
  // The first press on this text was in the bottom bar and opened the dialog. This one confirms
  // it.
  await press('删除')
  expect(screen.queryByRole('checkbox', {name: COLD})).toBeNull()
  // What counts is the vitamins. The invalid goods are still listed at this point, but aren't part
  // of the number.
  expect(getCommonData().cartCount).toBe(1)
  await press('完成')
  // Leaving the edit mode brings back the ticks for the checkout, where the vitamins were ticked
  // throughout.
  expect(isTicked(VITAMINS)).toBe(true)

  await press('清除失效商品')
  expect(screen.getByText('维C银翘片 12片×2板 等2件')).toBeOnTheScreen()
  await press('删除')
  expect(screen.queryByText('失效商品')).toBeNull()

  await press('编辑')
  await tick(VITAMINS)
  await press(footer().getByText('删除'))
  await press('删除')
  expect(screen.getByText('购物车中没有商品喔')).toBeTruthy()
  // An empty cart has nothing to edit, so the mode ends by itself together with the last goods.
  expect(screen.queryByText('完成')).toBeNull()
})

test('goods of which too few are left can’t be bought, but all of them can be ticked to be deleted', async () => {
  // The quantity is far above the stock, which bars the line from the checkout but not from being
  // deleted.
  const cart = [{id: 2, shopSkuId: 101021, skuQty: 9999}]
  await openPage('Cart', {}, {...asShopper, before: ({setData}) => setData({users: {90001: {cart}}})})
  const all = () => screen.getAllByRole('checkbox', {name: /^全选/}) // The first is the store's.
  for (const box of all()) expect(box).toBeDisabled()
  await press('编辑')
  for (const box of all()) expect(box).toBeEnabled()
  await press(all().at(-1)!)
  await press(footer().getByText('删除'))
  await press('删除')
  expect(screen.getByText('购物车中没有商品喔')).toBeTruthy()
})

test('the ticked goods go to the checkout', async () => {
  const {shown} = await openPage('Cart', {}, asShopper)
  // Leaves data of an earlier checkout behind. toEqual below fails if selectedInvoices is still
  // there, so the new order has to replace the whole object and not merge into it.
  await refresh('preOrderCommonData', {selectedInvoices: {}})
  await tick(VITAMINS)
  await press('去结算(2)')
  expect(shown()).toMatchObject({name: 'PreOrder', params: {from: 'cart'}})
  expect(getCommonData().preOrderCommonData).toEqual({
    redirectParams: expect.objectContaining({orderLineList: [expect.objectContaining({cartLineId: 2})]}),
  })
})

/**
 * Pairs of line id and quantity, in the order in which the checkout gets them. The result is
 * undefined as long as nothing has been ordered.
 */
const orderedNow = () =>
  getCommonData().preOrderCommonData?.redirectParams?.orderLineList.map((line) => [line.cartLineId, line.tradeQty])

test('exchange goods go with the goods that have earned them, to the checkout and when the cart is edited', async () => {
  const cart = [
    {id: 1, shopSkuId: 107031, skuQty: 1},
    {id: 2, shopSkuId: 101041, skuQty: 2, rewardOf: 814},
  ]
  await openPage('Cart', {}, {...asShopper, before: ({setData}) => setData({users: {90001: {cart}}})})
  const all = () => screen.getByRole('checkbox', {name: '全选'})
  await press('编辑')
  await press(all())
  expect(isAllTicked()).toBe(true)
  // Unticks the goods that earned the exchange. The exchange goods alone can't be deleted, so the
  // button is disabled.
  await tick(/^红外额温计/)
  expect(footer().getByRole('button', {name: '删除'})).toBeDisabled()
  await press('完成')

  // After both presses everything is ticked again, with 1 + 2 pieces for the checkout.
  for (const _ of ['off', 'on']) await press(all())
  await press('去结算(3)')
  expect(orderedNow()).toEqual([
    [1, 1],
    [2, 2],
  ])
})

test('exchange goods are deleted with the last other goods of their store', async () => {
  const cart = [
    {id: 1, shopSkuId: 107031, skuQty: 1},
    {id: 2, shopSkuId: 101041, skuQty: 2, rewardOf: 814},
    {id: 3, shopSkuId: 101021, skuQty: 1},
  ]
  await openPage('Cart', {}, {...asShopper, before: ({setData}) => setData({users: {90001: {cart}}})})
  const remove = () => press(footer().getByText('删除'))
  await press('编辑')
  await press('全选')
  // With the cold medicine unticked, other goods remain in the store. The exchange goods then stay
  // too, and the dialog names the thermometer alone.
  await tick(COLD)
  await remove()
  expect(screen.getByText(/^红外额温计.*x1$/)).toBeOnTheScreen()
  await press('取消')
  await tick(COLD)
  expect(isAllTicked()).toBe(true)
  await remove()
  // Now nothing else is left in the store, so the exchange goods go along: 1 + 2 + 1 pieces make
  // 4.
  expect(screen.getByText(/等4件$/)).toBeOnTheScreen()
  await press('删除')
  expect(screen.getByText('购物车中没有商品喔')).toBeOnTheScreen()
})

test('the checkout waits for the last change, and gets the quantities on the screen', async () => {
  const {sandbox, shown} = await openPage('Cart', {}, asShopper)
  await sandbox.trouble(SELECT, {does: 'slow', ms: 1000})
  await tick(VITAMINS)
  await press('增加 感冒灵颗粒 10g×9袋')
  await press(/去结算/)
  // The selection request still has no answer, so the press is remembered and the page stays. The
  // order then has 3 pieces, the raised quantity, and no vitamins.
  expect(shown().name).toBe('Cart')
  await pass(1500)
  expect(shown().name).toBe('PreOrder')
  expect(orderedNow()).toEqual([[2, 3]])
})

test('a change and the way to the checkout continue after the login has expired', async () => {
  const {sandbox, shown} = await openPage('Cart', {}, {...asShopper, also: ['Login']})
  await pass(1000)
  await sandbox.endLogin()
  await press('增加 感冒灵颗粒 10g×9袋')
  await press('去结算(3)')
  expect(shown().name).toBe('Login')
  // The sandbox has to accept the login before finishLogin lets the app go on, or the waiting
  // requests would be refused again.
  await sandbox.signIn()
  await change(finishLogin)
  expect(shown().name).toBe('PreOrder')
  expect(orderedNow()).toEqual([
    [2, 3],
    [1, 1],
  ])
})

test('a refused quantity keeps the buyer in the cart, which shows the old one again and sends the others', async () => {
  const {sandbox, shown} = await openPage('Cart', {}, asShopper)
  // Two failures cover the raise of the cold medicine in both rounds. The raise of the vitamins in
  // the second round goes through.
  await sandbox.trouble('*/update-quantity', {does: 'fail', message: '库存不足', times: 2})
  await press('增加 感冒灵颗粒 10g×9袋')
  await press(/去结算/)
  expect(screen.getByText('库存不足')).toBeTruthy()
  expect(shown().name).toBe('Cart')
  await press('增加 感冒灵颗粒 10g×9袋')
  await press(/^增加 维生素C/)
  await press(/去结算/)
  expect(shown().name).toBe('Cart')
  // The refusal kept the buyer in the cart once more. This next press orders what the cart shows:
  // 2 of the refused goods, and the raised 2 of the others.
  await press(/去结算/)
  expect(orderedNow()).toEqual([
    [2, 2],
    [1, 2],
  ])
})

test('whoever waits for the checkout can leave, and then orders nothing', async () => {
  const {sandbox, shown} = await openPage('Cart', {}, asShopper)
  await sandbox.trouble(SELECT, {does: 'hang'})
  await tick(COLD)
  await press(/^去结算/)
  await pass(200)
  expect(screen.getByRole('button', {name: /^去结算/})).toBeDisabled()
  expect(screen.queryByRole('checkbox')).toBeNull() // What shows is what will be ordered.
  await press('返回')
  // Lets the hanging request go after the buyer has left. The checkout that waited for it must not
  // open on top of the home page, however late the answer is.
  await change(sandbox.endTrouble)
  await pass(61_000)
  expect(shown().name).toBe('Home')
})

test('a press on the checkout doesn’t order a tick that has just been refused', async () => {
  const {sandbox, shown} = await openPage('Cart', {}, asShopper)
  await sandbox.trouble(SELECT, {does: 'fail', message: '系统繁忙'})
  // The refusal comes at once, but the cart that follows it takes a second. The press on the
  // checkout falls between the two and must not order either state.
  await sandbox.trouble(CALCULATION, {does: 'slow', ms: 1000})
  await tick(COLD)
  await press(/^去结算/)
  await pass(1500)
  expect([isTicked(COLD), shown().name]).toEqual([true, 'Cart'])
})

test('goods that are being deleted take no press, and all others do', async () => {
  const cart = [305011, 101021, 303041, 101061].map((shopSkuId, index) => ({id: index + 1, shopSkuId, skuQty: 1}))
  const before = ({setData}: Sandbox) => setData({users: {90001: {cart}}})
  const {sandbox} = await openPage('Cart', {}, {...asShopper, before})
  // Slow enough that the three deletions below overlap with the later presses. Even one after the
  // other they take 24 seconds, which fits into the 30 at the end.
  await sandbox.trouble('*/batch-delete', {does: 'slow', ms: 8000})
  await press('清除失效商品')
  await press('删除')
  await press('编辑')
  for (const name of [COLD, /修护霜/]) {
    await tick(name)
    await press(footer().getByText('删除'))
    await press('删除')
  }
  await press('完成')
  expect(screen.queryByRole('checkbox', {name: COLD})).toBeNull()
  await tick(VITAMINS)
  expect(isTicked(VITAMINS)).toBe(false)
  await pass(30_000)
  // The tick that was taken from the vitamins during the deletions has reached the backend too,
  // and none of the deleted lines has come back.
  expect((await sandbox.getData()).users[90001]!.cart).toMatchObject([{id: 1, isSelected: false}])
})

test('a recommended product whose answer was lost is in the cart once, although the cart is read again', async () => {
  const ADD = '*/cart/batch-add*'
  const {sandbox, sent} = await openPage('Cart', {}, asShopper)
  const add = () => press(screen.getAllByLabelText(/^加入购物车/)[0]!)
  await sandbox.trouble(ADD, {does: 'slow', ms: 500, times: 1})
  await sandbox.trouble(ADD, {does: 'lose-answer', times: 1})
  await add()
  await sandbox.trouble(CALCULATION, {does: 'offline', times: 1})
  await pass(500)
  await pass(4000)
  // The product was picked by its place on the screen, so the request tells which pack it was.
  const [{shopSkuId}] = sent(ADD)[0]!.body as [{shopSkuId: number}]
  const inCart = async () => (await sandbox.getData()).users[90001]!.cart.find((line) => line.shopSkuId === shopSkuId)
  expect(await inCart()).toMatchObject({skuQty: 1})
  await add()
  // The second press mustn't turn a piece that the buyer believes missing into two.
  expect(await inCart()).toMatchObject({skuQty: 1})
})

const submit = () => press(/^去结算/)
const isAskedToCheck = () => !!screen.queryByText(/请核对购物车/)

test('after an untick without an answer the buyer sees the newest cart before they can order it', async () => {
  const {sandbox, shown} = await openPage('Cart', {}, asShopper)
  await sandbox.trouble('*/trade/cart/*', {does: 'offline'})
  await tick(COLD)
  await submit()
  // Nothing can be loaded yet, so there is no newer cart to check, and the press leads nowhere.
  expect([isAskedToCheck(), shown().name]).toEqual([false, 'Cart'])

  await sandbox.endTrouble()
  await submit()
  // The untick never arrived, so the newly loaded cart has the tick again. Ordering it straight
  // away would include goods that the buyer had taken out.
  expect([isAskedToCheck(), isTicked(COLD), shown().name]).toEqual([true, true, 'Cart'])
  await pass(500)
  await submit()
  expect(shown().name).toBe('PreOrder')
})

test('a new quantity whose answer is lost must be checked too, even if the cart was closed meanwhile', async () => {
  const {sandbox, shown} = await openPage('Cart', {}, asShopper)
  // The backend stores the new quantity, and just the answer gets lost. That is why the order
  // below has 3 pieces.
  await sandbox.trouble('*/update-quantity', {does: 'lose-answer', times: 1})
  await press('增加 感冒灵颗粒 10g×9袋')
  await change(NavigationService.goBack)
  await change(() => NavigationService.navigate('Cart'))
  await submit()
  // The doubt about the cart has to outlive the page, which was closed and opened again in
  // between.
  expect([isAskedToCheck(), shown().name]).toEqual([true, 'Cart'])
  await pass(500)
  await submit()
  expect(orderedNow()).toEqual([
    [2, 3],
    [1, 1],
  ])
})

test('a buyer who may still choose a gift is asked before the checkout', async () => {
  const cart = [{id: 1, shopSkuId: 107021, skuQty: 1}] // This item earns a pill box from ¥149 on.
  const {shown} = await openPage('Cart', {}, {...asShopper, before: ({setData}) => setData({users: {90001: {cart}}})})
  // Both rounds press the same button. Cancelling keeps the buyer in the cart, where the question
  // comes up again, and confirming goes on without a gift.
  for (const [answer, page] of [
    ['取消', 'Cart'],
    ['确定', 'PreOrder'],
  ] as const) {
    await press('去结算(1)')
    await press(answer)
    await settle()
    expect(shown().name).toBe(page)
  }
})

test('goods that the medical insurance pays for can only be ordered from one store', async () => {
  const cart = [
    {id: 1, shopSkuId: 101051, skuQty: 1}, // The medical insurance pays for this item.
    {id: 2, shopSkuId: 303041, skuQty: 1, isSelected: false},
  ]
  const {sent} = await openPage('Cart', {}, {...asShopper, before: ({setData}) => setData({users: {90001: {cart}}})})
  await press(screen.getByRole('checkbox', {name: '全选'}))
  await press('知道了')
  const [, other] = screen.getAllByRole('checkbox', {checked: false})
  await press(other!)
  await press('再想想')
  // Neither dialog may change the selection when it is merely closed.
  expect(sent(SELECT)).toEqual([])
  await press(other!)
  await press('改选这家店')
  // Both changes go in one request, so the backend never sees goods of two stores selected
  // together.
  expect(sent(SELECT)[0]?.body).toMatchObject({
    cartLines: [
      {id: 2, isSelected: true},
      {id: 1, isSelected: false},
    ],
  })
})
