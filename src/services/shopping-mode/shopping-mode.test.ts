/*
 * Walks through pages in the staff's mall, in the points mall and in an order for a customer, and
 * checks that each page keeps its own mode and that a mode ends where it should. A test enters a
 * mode, moves through the stack, and then reads the screen, the open pages or the `sale-channel`
 * header of the requests that the sandbox has received. Further tests let the login expire in
 * between, since a mode has to survive that for the same person and for nobody else.
 */
import {request} from '@/api/request'
import {postApiUserWebLoginLogout} from '@/api/user/login'
import {getCommonData} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {screen} from '@testing-library/react-native'
import {checkOut, forCustomer, openForCustomer} from '@/testing/buying'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'
import {textsOnScreen} from '@/testing/texts'
import {beginCustomerOrder, enterInternalMall, enterPointsMall, getShoppingMode} from '.'

beforeEach(() => void phoneIn('上海市'))

test.each(['Home', 'UserCenter'] as const)(
  '%s sends no request in a mode for staff, whichever way leads there',
  async (name) => {
    const {sent} = await openPage(name, undefined, {as: mobiles.employee})
    // The mode is entered on About, which doesn't end it. Both pages under test do, whether the
    // person goes back to them or comes by way of Market.
    for (const enter of [enterInternalMall, () => beginCustomerOrder(90001)]) {
      await change(() => NavigationService.push('About'))
      await change(enter)
      const before = sent().length
      await change(NavigationService.goBack)
      await change(() => NavigationService.navigate('Market'))
      await change(() => NavigationService.navigate(name))
      // Only requests after the mode was entered count. One with a `sale-channel` would have been
      // sent in a mode for staff.
      const late = sent().slice(before)
      expect(late.filter(({headers}) => headers['sale-channel']).map(({path}) => path)).toEqual([])
    }
  },
)

// The list of orders is a page that ends the staff's mode. The detail page of an in-house order
// enters it, and going back must drop it before the list is requested again.
test('an order of the staff’s own mall is requested in that mode, and the list of orders below it without', async () => {
  const {sent} = await openPage(
    'Orders',
    {tab: 'all'},
    {
      as: mobiles.shopper,
      also: ['OrderDetail'],
      before: ({setData}) => setData({orders: {700700: {isInHouse: true}}}),
    },
  )
  const before = sent('/api/*').length
  await press(screen.getAllByText('蒙脱石散')[0])
  await change(NavigationService.goBack)
  const asked = sent('/api/*').slice(before)
  expect(asked.map(({path, headers}) => [path, headers['sale-channel']])).toEqual([
    ['/api/trade/order/detail', 'INTERNAL'],
    ['/api/trade/order/page', undefined],
  ])
})

// The cart ends the points mode while the goods are still on their way. The search page must show
// points all the same, because `useShoppingMode` looks up the mode under the key of the
// component's own page, not of the page in front.
test('goods of the points mall cost points, even if they arrive while another page covers them', async () => {
  const {sandbox} = await openPage('About', undefined, {as: mobiles.shopper, also: ['Search']})
  await change(enterPointsMall)
  await sandbox.trouble('*/front-item', {does: 'slow', ms: 3000, times: 1})
  await change(() => NavigationService.push('Search', {keyword: '牙膏'}))
  await change(() => NavigationService.push('Cart'))
  await pass(3000)
  await change(NavigationService.goBack)
  expect(screen.getAllByText(/积分/)[0]).toBeVisible()
})

// Both targets are listed in `OUTSIDE` for the points mall, so opening them ends the mode. About
// was left in it and has it again when the person comes back, which the check between the two
// links shows.
test('links in the points mall lead to a campaign’s goods and to the paid membership, which cost money', async () => {
  await openPage('About', undefined, {
    as: mobiles.shopper,
    also: ['GetherOrder', 'PayingMemberCenterPage', 'ItemDetailWithoutId'],
  })
  await change(enterPointsMall)
  await change(() => NavigationService.openLink('/gether-order?campaignId=811&campaignGroupType=PLATFORM'))
  expect(screen.getAllByText(/^莫匹罗星软膏/)[0]).toBeVisible()
  await change(NavigationService.goBack)
  expect(await getShoppingMode()).toMatchObject({isPointsMall: true})
  await change(() => NavigationService.openLink('/member-center/paying-member-center'))
  await press('立即开通')
  expect(screen.getAllByText(/^松果湾尊享会员/)[0]).toBeVisible()
})

// A page gets a new key each time it is opened. `followPage` keeps only the modes of pages that
// are still open. Without that, the count would grow with each round.
test('a page that has closed leaves no mode behind', async () => {
  await openPage('About')
  const counts = []
  for (const name of ['Cart', 'Orders', 'Cart'] as const) {
    await change(() => NavigationService.navigate(name))
    await change(NavigationService.goBack)
    counts.push(Object.keys(getCommonData().shoppingMode.left).length)
  }
  expect(counts).toEqual([1, 1, 1]) // The one mode that is left belongs to the tab below.
})

const CART = [{id: 1, shopSkuId: 101011, skuQty: 1}]

// The new quantity is sent a little after the press, when another page is already in front. Going
// back to UserCenter ends the order for the customer, and Orders ends the staff's mode, so the
// request must carry the mode of the cart's page rather than the current one.
test.each([
  {
    cart: 'the customer’s',
    enter: () => beginCustomerOrder(90001),
    mall: 'CustomerMarket',
    goOn: NavigationService.goBack,
    channel: 'REPLACE',
  },
  {
    cart: 'their own mall’s',
    enter: enterInternalMall,
    mall: 'InternalPurchase',
    goOn: () => NavigationService.push('Orders'),
    channel: 'INTERNAL',
  },
] as const)('a quantity in $cart cart is changed there, even if staff go on at once', async (row) => {
  const {sent} = await openPage('UserCenter', undefined, {
    as: mobiles.employee,
    also: [row.mall],
    // The customer 90001 and the employee 90002 have the same goods in their carts, so that both
    // rows find a quantity to increase.
    before: ({setData}) => setData({users: {90001: {cart: CART}, 90002: {cart: CART, customerIds: [90001]}}}),
  })
  await change(row.enter)
  await change(() => NavigationService.push(row.mall, {tabIndex: 2}))
  await press(/^增加/)
  await change(row.goOn)
  // Gives the delayed update time to be sent.
  await pass(300)
  expect(sent('*/update-quantity').map(({headers}) => headers['sale-channel'])).toEqual([row.channel])
})

// `getShoppingMode` reads the storage, so this also shows that entering one mode clears the stored
// value of the other.
test('entering the staff’s own mall ends an order for a customer, and the other way round', async () => {
  await beginCustomerOrder(90001)
  await enterInternalMall()
  expect(await getShoppingMode()).toMatchObject({isInternal: true, customerId: undefined})
  await beginCustomerOrder(90001)
  expect(await getShoppingMode()).toMatchObject({isInternal: false, customerId: '90001'})
})

test.each([
  {name: 'ItemDetail', params: {shopId: 301, shopItemId: 10101}, ways: ['收藏', '更多']},
  {name: 'ShopHome', params: {shopId: 304}, ways: ['关注', '联系客服', '更多']},
  {name: 'Search', params: {keyword: '100%&#'}, ways: ['在线客服', '更多']},
] as const)('$name offers $ways, but not to staff who order for a customer', async ({name, params, ways}) => {
  // Some of these are found by their label and others by their text.
  const offered = () => ways.filter((way) => screen.queryByLabelText(way) ?? screen.queryByText(way))
  await openPage(name, params, {as: mobiles.employee})
  // Without a customer all of them must be found. Otherwise the empty list below would prove
  // nothing.
  expect(offered()).toEqual(ways)
  await openPage(name, params, forCustomer)
  expect(offered()).toEqual([])
})

// The keyword matches nothing, so goods can appear only if the button also drops the search. The
// customer's cart is empty, because the button is offered there.
test('the customer’s cart and prescriptions lead staff back to all goods of the customer’s mall', async () => {
  const {shown, stack} = await openForCustomer(
    'CustomerMarket',
    {tabIndex: 2, keyword: '不存在的药'},
    {
      also: ['Cart', 'PrescriptionList'],
      before: ({setData}) => setData({users: {90001: {cart: []}, 90002: {customerIds: [90001]}}}),
    },
  )
  expect(screen.queryByText('去看收藏')).toBeNull()
  await press('随便逛逛')
  expect(screen.queryByText('暂无商品信息')).toBeNull()
  expect(screen.getByText(/^布洛芬缓释胶囊/)).toBeVisible()
  await press('购物车')
  await change(() => NavigationService.push('Cart'))
  await press(/^处方需求单/)
  await press('返回')
  expect(shown().name).toBe('Cart')
  await press('随便逛逛')
  // The market that was open comes back and the pages above it are gone. A second market on top
  // would show up in this list.
  expect(stack()).toEqual(['Main', 'About', 'CustomerMarket'])
  expect(screen.getByText(/^布洛芬缓释胶囊/)).toBeVisible()
})

const missing = {shopSkus: {107021: {stock: 0}}, users: {90002: {customerIds: [90001]}}}

// Home ends an order for a customer, so the button that normally leads there has to open the
// customer's mall instead.
test.each([
  {what: 'an item', open: () => openPage('ItemDetail', {shopId: 301, shopItemId: 99999999}, forCustomer)},
  {
    what: 'a part of the goods',
    open: () => checkOut([107021, 101011], {}, {...forCustomer, before: ({setData}) => setData(missing)}),
  },
])('if $what is missing, 返回首页 doesn’t end an order for a customer', async ({open}) => {
  const {shown} = await open()
  await press('返回首页')
  expect(shown().name).toBe('CustomerMarket')
})

// The links would enter another mode, which would end the order. The exact comparison at the end
// shows that nothing of the mode has changed.
test.each(['/integral-market', '/internal-purchase'])(
  'staff who order for a customer can’t shop for themselves at %s, and their order goes on',
  async (link) => {
    const {shown} = await openPage('About', undefined, {...forCustomer, also: ['IntegralMarket', 'InternalPurchase']})
    await change(() => NavigationService.openLink(link))
    expect(screen.getByText('正在为顾客下单，暂不能为自己购物')).toBeVisible()
    await press('继续代客下单')
    expect(shown().name).toBe('CustomerMarket')
    expect(await getShoppingMode()).toEqual({isInternal: false, isPointsMall: false, customerId: '90001'})
  },
)

// Either way the old customer's pages close, because staff would order there for somebody else.
// The message appears only if no customer follows: with 90003 the staff have started the next
// order themselves.
test.each([
  {what: 'a link to Home', end: () => NavigationService.openLink('/o2o/index'), isTold: true},
  {what: 'the next customer', end: () => beginCustomerOrder(90003), isTold: false},
])('$what ends an order for a customer and closes its pages. Staff read so: $isTold', async ({end, isTold}) => {
  const {stack} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, forCustomer)
  // `closeEndedOrder` looks through the pages that were left, so the item has to be covered by
  // another page first.
  await change(() => NavigationService.push('About'))
  await change(end)
  expect(stack()).not.toContain('ItemDetail')
  expect(!!screen.queryByText('代客下单已退出，请重新进入')).toBe(isTold)
})

// Market was left in the customer's mode, but a tab can't be closed. Its entry is removed all the
// same. If it stayed, the next change of mode would find an ended order again and repeat the
// message.
test('staff read once that an order has ended, and can return to a tab that they have seen during it', async () => {
  const {shown} = await openPage('About', undefined, forCustomer)
  for (const tab of ['Market', 'Home'] as const) await change(() => NavigationService.navigate(tab))
  const news = () => screen.queryByText('代客下单已退出，请重新进入')
  expect(news()).toBeOnTheScreen()
  // The first message has to be gone, or a second one couldn't be told from it.
  await pass(5000)
  await change(enterInternalMall)
  expect(news()).toBeNull()
  await change(() => NavigationService.navigate('Market'))
  expect(shown().name).toBe('Market')
})

// An expired login leaves the mode in place until it is known who signs in. It then goes on for
// the same employee, while another person starts without one.
test.each([
  {who: 'the same person', mobile: mobiles.employee, isKept: true},
  {who: 'somebody else', mobile: mobiles.shopper, isKept: false},
])('after a login has expired, $who gets the mode back: $isKept', async ({mobile, isKept}) => {
  for (const enter of [enterInternalMall, () => beginCustomerOrder(90001)]) {
    const {sandbox, shown} = await openPage('About', undefined, {as: mobiles.employee})
    await change(enter)
    const mode = await getShoppingMode()
    // Ends the login by the bare request, not by the app's own way of signing out, which would end
    // the modes. The app notices at its next request and opens the login page.
    await postApiUserWebLoginLogout()
    await change(() => void request('/api/user/web/current-user').catch(() => {}))
    expect(shown().name).toBe('Login')
    await sandbox.signIn(mobile)
    await change(finishLogin)
    expect(await getShoppingMode()).toEqual(isKept ? mode : {isInternal: false, isPointsMall: false})
  }
})

// The stack is item, mall, item, login. One step back leads to the item above the mall, three
// steps to the one below it.
test.each([
  {mall: 'IntegralMarket', as: mobiles.shopper, where: 'above', steps: 1},
  {mall: 'IntegralMarket', as: mobiles.shopper, where: 'below', steps: 3},
  {mall: 'InternalPurchase', as: mobiles.employee, where: 'above', steps: 1},
] as const)(
  'an item $where $mall costs what it shows to a person who has gone back from the login page',
  async ({mall, as, steps}) => {
    const item = {shopId: 301, shopItemId: 11001}
    const {sandbox, shown} = await openPage('ItemDetail', item, {as, also: [mall, 'PreOrder', 'Login']})
    await change(() => NavigationService.push(mall))
    await change(() => NavigationService.push('ItemDetail', item))
    const buy = async () => {
      // The first press opens a sheet, whose button has the same text.
      for (const _ of ['the page’s button', 'the sheet’s']) await press('立即购买')
      expect(shown().name).toBe('Login')
    }
    await sandbox.endLogin()
    await buy()
    for (let step = 0; step < steps; step++) await change(NavigationService.goBack)
    // The price on the page and the one at the checkout must agree, although the person left the
    // login page once and bought again after that.
    expect(screen.getAllByText('¥32.90')[0]).toBeVisible()
    await buy()
    await sandbox.signIn(as)
    await change(finishLogin)
    expect(shown().name).toBe('PreOrder')
    expect(textsOnScreen()).toContain('¥32.90 | x1')
  },
)

// Going back from the login page without signing in must not uncover the customer's pages. Only
// the tabs are left.
test('staff who don’t sign in again after their login has expired find no page of the customer’s order', async () => {
  const {shown, stack} = await openForCustomer('ItemDetail', {shopId: 301, shopItemId: 10701}, {also: ['Login']})
  await postApiUserWebLoginLogout()
  await change(() => void request('/api/user/web/current-user').catch(() => {}))
  expect(shown().name).toBe('Login')
  await change(NavigationService.goBack)
  expect(stack()).toEqual(['Main'])
})

// The same goods come to 1824 in the staff's mall and to 2480 for a customer, so a lost mode would
// show in the total as well as in the buyer. `stored` uses the keys under which the app stores a
// mode, as if it had been entered in an earlier run.
test.each([
  {where: 'in their own mall', stored: {internal: 'INTERNAL'}, order: {isInHouse: true, total: 1824}, buyer: 90002},
  {where: 'for a customer', stored: {customerOrder: '90001'}, order: {isInHouse: false, total: 2480}, buyer: 90001},
])(
  'an order that staff place $where stays such an order, even if their login expires when they submit it',
  async (row) => {
    const {sandbox, shown} = await checkOut([101011], undefined, {
      as: mobiles.employee,
      stored: row.stored,
      also: ['Login'],
      before: ({setData}) => setData({users: {90002: {customerIds: [90001]}}}),
    })
    // The login ends at the backend just before the order is submitted, so the submission is
    // refused and has to be completed after signing in.
    await sandbox.endLogin()
    await press('提交订单')
    await pass(100)
    expect(shown().name).toBe('Login')
    await sandbox.signIn(mobiles.employee)
    await change(finishLogin)
    await pass(500)
    expect(await sandbox.getPlaced()).toMatchObject({contracts: [{userId: row.buyer}], orders: [row.order]})
  },
)

// Adding to the cart first waits for the item's data. If the order for the customer ends during
// that time, the goods must be dropped, since the request would reach the cart of whoever is
// active by then.
test.each([
  {whose: 'the employee', goOn: () => NavigationService.navigate('Home')},
  {whose: 'the next customer', goOn: () => beginCustomerOrder(90003)},
])('goods for a customer never get into the cart of $whose', async ({goOn}) => {
  const {sandbox, sent} = await openPage('About', undefined, {
    as: mobiles.employee,
    also: ['ItemDetail'],
    // Both customers belong to the employee, so the second order can begin as well.
    before: ({setData}) => setData({users: {90002: {customerIds: [90001, 90003]}}}),
  })
  await change(() => beginCustomerOrder(90001))
  await change(() => NavigationService.push('ItemDetail', {shopId: 301, shopItemId: 10701}))
  await press('加入购物车')
  // Set between the two presses, so that the second one is still waiting when the staff go on.
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 5000, times: 1})
  await press('加入购物车')
  await change(goOn)
  await pass(5000)
  expect(sent('*/cart/batch-add')).toEqual([])
})
