/*
 * Runs whole pages of the app against a sandbox backend, and checks that a press on the cart
 * button adds its goods once, even when the answer is lost. A test opens a place with a known
 * cart, sets the troubles that the next requests will meet, presses, and then compares both the
 * message on the screen and the quantity that the backend really holds. The two can differ on
 * purpose: goods may be in the cart although the app couldn't confirm it. The press after that has
 * to add what is missing, or ask the buyer to check.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {finishLogin, forgetUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const ADD = '*/cart/batch-add*'
const CART = '*/cart/render'

/**
 * The label goes on with the product's name, so the pattern fixes just its start.
 */
const getFirst = () => screen.getAllByLabelText(/^加入购物车/)[0]

/** The app reads the cart as soon as a finger touches the button. */
async function touchFirst() {
  // Settling lets the cart's answer arrive before the press. Without it the app wouldn't know the
  // earlier quantity, and couldn't prove afterwards that the goods were added.
  fireEvent(getFirst(), 'pressIn')
  await settle()
}
const pressFirst = () => touchFirst().then(() => press(getFirst()))

const places = [
  {
    place: 'a card',
    skuId: 101011,
    open: (options: Options) => openPage('Search', {keyword: '布洛芬缓释', shopId: 301}, options),
    add: pressFirst,
  },
  {
    place: 'a search for a campaign',
    skuId: 103011,
    open: (options: Options) =>
      openPage(
        'GetherOrder',
        {campaignId: 811, optionalParams: {campaignId: 811, activityType: 'getherOrder'}},
        options,
      ),
    // The first press doesn't add anything yet. It brings up a further button with this text,
    // which is the last match.
    async add() {
      await pressFirst()
      await press(screen.getAllByText('加入购物车').at(-1)!)
    },
  },
  {
    place: 'an item’s page',
    skuId: 107011,
    open: (options: Options) => openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, options),
    async add() {
      await press('加入购物车') // This opens the sheet of packs.
      await press('加入购物车')
    },
  },
]

/** The ways in which goods are added, although the answer doesn't say so. */
const losses = ['lose-answer', 'do-and-fail'] as const
type Loss = (typeof losses)[number]

/**
 * Opens a place for a shopper who already has three pieces of its SKU, so a successful press leads
 * to 4. A cart that isn't empty matters: its old pieces must not pass for new ones.
 */
const open = async ({skuId, open: openPlace}: (typeof places)[0], options?: Options) => {
  const {sandbox} = await openPlace({
    ...options,
    as: mobiles.shopper,
    before: ({setData}) => setData({users: {90001: {cart: [{id: 1, shopSkuId: skuId, skuQty: 3}]}}}),
  })
  // Gives whether the success message shows, and the quantity in the backend's cart. The message
  // is read first, because the wait at the end removes it. That wait also keeps it from being
  // counted by the next call.
  async function outcome() {
    const isAdded = !!screen.queryByText('加入购物车成功')
    const {users} = await sandbox.getData()
    await pass(4000) // The message disappears.
    return [isAdded, users[90001].cart[0].skuQty]
  }
  return {sandbox, outcome}
}

/** The network is gone for a while, after the backend has added the goods. */
async function addAndLose(sandbox: Sandbox, add: () => Promise<void>, does: Loss = 'lose-answer') {
  // Both troubles meet the same request: it takes 500 ms, and then its answer is lost. In that
  // time the cart goes offline, so the earlier quantity is already read, but the count after the
  // failure can't be made. The app is left with a note for the next press.
  await sandbox.trouble(ADD, {does: 'slow', ms: 500, times: 1})
  await sandbox.trouble(ADD, {does, times: 1})
  await add()
  await sandbox.trouble(CART, {does: 'offline'})
  await pass(500)
  await sandbox.endTrouble()
}

const cases = places.flatMap((place) => losses.map((does) => ({...place, does})))

// The steps share one cart, which goes from 3 to 6. A lost answer is made good by counting: 4 in
// the cart against 3 before is the one piece wanted. Where the count fails too, the next press
// finds 5 against 4, sends nothing and reports success.
test.each(cases)('$place adds one piece, whatever becomes of the answer ($does)', async ({add, does, ...place}) => {
  const {sandbox, outcome} = await open({add, ...place})
  await sandbox.trouble(ADD, {does, times: 1})
  await add()
  expect(screen.queryByText(/^服务开小差了/)).toBeNull()
  expect(await outcome()).toEqual([true, 4])

  await addAndLose(sandbox, add, does)
  expect(await outcome()).toEqual([false, 5])
  await add()
  expect(await outcome()).toEqual([true, 5])

  // The backend doesn't get the request.
  await sandbox.trouble(ADD, {does: 'offline', times: 1})
  // This time the cart still holds 5, the same as before the try, so the next press does send its
  // piece and the cart ends at 6.
  await add()
  expect(await outcome()).toEqual([false, 5])
  await add()
  expect(await outcome()).toEqual([true, 6])
})

// The sandbox answers in place of the backend, so the cart stays at 3. The app then counts the
// cart, and any quantity above 0 is shown as a success.
test.each(places)('$place takes an answer without data for a success', async ({add, ...place}) => {
  const {sandbox, outcome} = await open({add, ...place})
  await sandbox.trouble(ADD, {does: 'answer', data: null, times: 1})
  await add()
  expect(await outcome()).toEqual([true, 3])
})

test('a larger quantity after a lost answer is added once, even if that answer is lost too', async () => {
  const {add, ...place} = places[2]!
  const {sandbox, outcome} = await open({add, ...place})
  await addAndLose(sandbox, add)
  expect(await outcome()).toEqual([false, 4])

  // The sheet now asks for 3 pieces. The cart holds 4 against 3 before the first try, so one of
  // them is there and 2 are sent. That answer is lost as well, but 6 against 3 covers all 3
  // pieces.
  await press('加入购物车')
  await press(/^增加/)
  await press(/^增加/)
  await sandbox.trouble(ADD, {does: 'lose-answer', times: 1})
  await press('加入购物车')
  expect(await outcome()).toEqual([true, 6])
})

test('goods that another phone takes out after a lost answer are added again, but once', async () => {
  const {add, ...place} = places[0]!
  const {sandbox, outcome} = await open({add, ...place})
  await addAndLose(sandbox, add)
  expect(await outcome()).toEqual([false, 4])
  // The noted quantity of 3 is now too high. The app lowers it to the 0 it finds, so one piece is
  // missing and is sent. With 3 kept, the lost answer to this press couldn't be made good, as 1 is
  // less than 3.
  await sandbox.setData({users: {90001: {cart: []}}})
  await sandbox.trouble(ADD, {does: 'lose-answer', times: 1})
  await add()
  expect(await outcome()).toEqual([true, 1])
})

// The note belongs to the shopper and the SKU, not to the page, so the item's own page finds it
// too.
test('after a lost answer another page adds nothing, until the buyer has seen the cart', async () => {
  const {add, ...place} = places[0]!
  const {sandbox, outcome} = await open({add, ...place}, {also: ['ItemDetail', 'Cart']})
  await addAndLose(sandbox, add)
  expect(await outcome()).toEqual([false, 4])
  await change(() => NavigationService.navigate('ItemDetail', {shopId: 301, shopItemId: 10101}))
  await places[2]!.add()
  expect(await outcome()).toEqual([true, 4])

  // Each round first loses an answer, which brings the cart to 5 and then to 6. If the cart page
  // never showed, the note stays and the press adds nothing. Once it has shown, the note is
  // dropped, and the press means one more: 7.
  for (const {ms, inCart} of [
    {ms: 1000, inCart: 5}, // The buyer leaves the cart before it shows.
    {ms: 0, inCart: 7},
  ]) {
    await addAndLose(sandbox, places[2]!.add)
    await outcome()
    await sandbox.trouble(CART, {does: 'slow', ms, times: 1})
    await change(() => NavigationService.navigate('Cart'))
    await change(NavigationService.goBack)
    await pass(1000)
    await places[2]!.add()
    expect(await outcome()).toEqual([true, inCart])
  }
})

// The second page opens while the first request runs, so the quantity it notes may still be 3. If
// it kept that, the first press's piece, 4 against 3, would look like its own and hide the
// failure. The two rows let the earlier press end before and after the later one reaches the cart
// code.
test.each([
  {earlier: 'is still under way', priceMs: 0},
  {earlier: 'ends while this one asks for the price', priceMs: 3500},
])(
  'a press without a network doesn’t take the goods of an earlier one for its own, which $earlier',
  async ({priceMs}) => {
    const {add, ...place} = places[2]!
    const {sandbox, outcome} = await open({add, ...place})
    await sandbox.trouble(ADD, {does: 'slow', ms: 3000, times: 1})
    await add()
    await press('关闭')
    await change(() => NavigationService.push('ItemDetail', {shopId: 301, shopItemId: 10701}))
    await sandbox.endTrouble() // Otherwise the next ones would also meet the slow request.
    await press('加入购物车')
    await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: priceMs, times: 1})
    await sandbox.trouble(ADD, {does: 'slow', ms: 5000, times: 1})
    await sandbox.trouble(ADD, {does: 'offline', times: 1})
    await press('加入购物车')
    await pass(3000)
    expect(await outcome()).toEqual([true, 4])
    // The later request starts after about 3000 or 3500 ms and fails 5000 ms later. By now 9000 ms
    // have passed, so both rows have their failure.
    await pass(2000)
    expect(screen.getByText(/^网络连接失败/)).toBeOnTheScreen()
    expect(await outcome()).toEqual([false, 4])
  },
)

test('a message about the network goes with the next success, and comes again with the next failure', async () => {
  const {add, ...place} = places[2]
  const {sandbox} = await open({add, ...place})
  const message = () => screen.queryByText(/^网络连接失败/)
  await sandbox.trouble(ADD, {does: 'offline', times: 1})
  await add()
  expect(message()).toBeOnTheScreen()
  await add()
  await pass(1500) // The message about the success no longer covers older ones.
  expect(message()).toBeNull()
  await sandbox.trouble('*', {does: 'offline'})
  await add()
  expect(message()).toBeOnTheScreen()
})

// The cart's answer takes longer than the whole test needs. The press must not wait for it, as the
// backend's own answer is enough for a success.
test.each(places)('$place adds goods before it knows what was in the cart', async ({add, ...place}) => {
  const {sandbox, outcome} = await open({add, ...place})
  await sandbox.trouble(CART, {does: 'slow', ms: 9000})
  await add()
  expect(await outcome()).toEqual([true, 4])
})

// The touch has noted 3 pieces before everything fails. Offline, the cart still holds 3 and the
// next press sends one. With a lost answer it holds 4 already and nothing is sent. Both end at 4.
test.each([
  {does: 'offline', inCart: 3},
  {does: 'lose-answer', inCart: 4},
] as const)(
  'if the network goes while a card’s button is pressed ($does), the next press adds what is missing',
  async (trouble) => {
    const {sandbox, outcome} = await open(places[0])
    await touchFirst()
    await sandbox.trouble('*', {does: trouble.does})
    await press(getFirst())
    await sandbox.endTrouble()
    expect(await outcome()).toEqual([false, trouble.inCart])
    await pressFirst()
    expect(await outcome()).toEqual([true, 4])
  },
)

// A status of 500 with an unchanged cart counts as a refusal, so no note is kept. With a note of
// 3, the 5 pieces set below would look like 2 added for 1 wanted, and the buyer would be asked to
// check.
test('goods that the backend refuses with the status 500 are added by the next press, whatever was changed meanwhile', async () => {
  const {add, ...place} = places[0]!
  const {sandbox, outcome} = await open({add, ...place})
  await sandbox.trouble(ADD, {does: 'fail', status: 500, message: '仓库盘点中', times: 1})
  await add()
  expect(screen.getByText('仓库盘点中')).toBeOnTheScreen()
  expect(await outcome()).toEqual([false, 3])
  await sandbox.setData({users: {90001: {cart: [{id: 1, shopSkuId: 101011, skuQty: 5}]}}})
  await add()
  expect(await outcome()).toEqual([true, 6])
})

test.each(losses)(
  'if the app reads the cart only after the goods were added (%s), the buyer checks it before they add more',
  async (does) => {
    const {add, ...place} = places[0]!
    const {sandbox, outcome} = await open({add, ...place})
    // The slow answer counts the new piece already, so it says 4 and can't serve as the quantity
    // from before. The app notes that quantity as unknown, and the next press asks instead of
    // sending.
    await sandbox.trouble(CART, {does: 'slow', ms: 500, times: 1})
    await sandbox.trouble(ADD, {does, times: 1})
    await add()
    await pass(500)
    expect(await outcome()).toEqual([false, 4])
    await add()
    expect(screen.getByText('可能已加入购物车，请先核对')).toBeOnTheScreen()
    expect(await outcome()).toEqual([false, 4])
  },
)

test.each(losses)(
  'if nobody knows what was in the cart before (%s), the buyer checks it before they add more',
  async (does) => {
    const {add, ...place} = places[0]!
    const {sandbox, outcome} = await open({add, ...place})
    await sandbox.trouble('*', {does})
    await add()
    await sandbox.endTrouble()
    expect(await outcome()).toEqual([false, 4])
    await add()
    expect(screen.getByText('可能已加入购物车，请先核对')).toBeOnTheScreen()
    expect(await outcome()).toEqual([false, 4])
    // The question has cleared the note, so this press is taken as a wish for one more.
    await add()
    expect(await outcome()).toEqual([true, 5])
  },
)

test('the press after a lost answer adds nothing for whoever signs in while the app reads the cart', async () => {
  const {add, ...place} = places[0]!
  const {sandbox} = await open({add, ...place})
  await addAndLose(sandbox, add)
  // Two reads of the cart are held up: the one at the touch, and the count that the press waits
  // for. The user changes in between, and the press must end without touching either person's
  // cart.
  await sandbox.trouble(CART, {does: 'slow', ms: 15_000, times: 2})
  await add()
  await change(forgetUser)
  await sandbox.signIn(mobiles.buyer)
  const getCarts = async () => Object.values((await sandbox.getData()).users).map(({cart}) => cart)
  const before = await getCarts()
  await change(finishLogin)
  await pass(15_000)
  expect(await getCarts()).toEqual(before)
})

// A noted quantity counts only within its login session. Opening the profile must not start a new
// one, or the press would end in the question.
test('a buyer who opens their profile after a failure adds the goods afterwards without a question', async () => {
  const {add, ...place} = places[0]!
  const {sandbox, outcome} = await open({add, ...place}, {also: ['UserInfo']})
  await sandbox.trouble(ADD, {does: 'offline', times: 1})
  await add()
  expect(await outcome()).toEqual([false, 3])
  await change(() => NavigationService.navigate('UserInfo'))
  await change(NavigationService.goBack)
  await add()
  expect(await outcome()).toEqual([true, 4])
})

test('if fewer are wanted after a lost answer than it has added, the buyer checks the cart', async () => {
  const {add, ...place} = places[2]!
  const {sandbox, outcome} = await open({add, ...place})
  await press('加入购物车')
  // The numbers are the quantities after each press, here and in the loop below. Three pieces
  // bring the cart to 6. Then one is wanted, but 3 have been added, and the app can't take 2 back.
  for (const _ of [2, 3]) await press(/^增加/)
  await addAndLose(sandbox, () => press('加入购物车'))
  expect(await outcome()).toEqual([false, 6])
  await press('加入购物车')
  for (const _ of [2, 1]) await press(/^减少/)
  await press('加入购物车')
  expect(screen.getByText('可能已加入购物车，请先核对')).toBeOnTheScreen()
  expect(await outcome()).toEqual([false, 6])
  await add()
  expect(await outcome()).toEqual([true, 7])
})

test('while the answer to a press is missing, the same goods aren’t added on another page', async () => {
  const {add, ...place} = places[2]!
  const {sandbox, outcome} = await open({add, ...place})
  await sandbox.trouble(ADD, {does: 'slow', ms: 20_000, times: 1})
  await add()
  await change(() => NavigationService.push('ItemDetail', {shopId: 301, shopItemId: 10701}))
  await pass(1000)
  // Each round takes 9 seconds with the wait in `outcome`, so both end at 19 seconds, while the
  // first request still runs for 20. The later presses give up waiting and add nothing.
  for (const _ of [1, 2]) {
    await add()
    await pass(5000)
    expect(screen.getByText('可能已加入购物车，请先核对')).toBeOnTheScreen()
    await outcome()
  }
  await pass(20_000)
  expect((await sandbox.getData()).users[90001]!.cart).toMatchObject([{skuQty: 4}])
  await add()
  expect(await outcome()).toEqual([true, 5])
})

test.each([
  {who: 'a guest', as: undefined, what: 'adds the same goods there', goOn: pressFirst},
  {who: 'a guest', as: undefined, what: 'goes back', goOn: () => change(NavigationService.goBack)},
  {who: 'a buyer whose login has expired', as: mobiles.shopper, what: 'adds the same goods there', goOn: pressFirst},
])('$who who follows a link from the login page and $what finds them in the cart once', async ({as, goOn}) => {
  const {add, skuId, open: openPlace} = places[2]!
  const before: Options['before'] = ({setData}) => setData({users: {90001: {cart: []}}})
  const {sandbox, shown} = await openPlace({as, before, also: ['Search']})
  await sandbox.endLogin()
  await add()
  expect(shown().name).toBe('Login')
  await change(() => NavigationService.openLink('/search?keyword=上臂式电子血压计&shopId=301'))
  await goOn()
  expect(shown().name).toBe('Login')
  await pass(10_000)
  await sandbox.signIn()

  // The answer gets lost, and so does what the app asks then.
  await sandbox.trouble(ADD, {does: 'lose-answer', times: 1})
  await sandbox.trouble(CART, {does: 'offline'})
  await change(finishLogin)
  await sandbox.endTrouble()
  await pass(4000)
  const getCart = async () => (await sandbox.getData()).users[90001]!.cart
  expect(await getCart()).toMatchObject([{shopSkuId: skuId, skuQty: 1}])
  await (shown().name === 'Search' ? pressFirst : add)()
  expect(await getCart()).toMatchObject([{shopSkuId: skuId, skuQty: 1}])
})

// Before the login the cart looks empty. Measured against that 0, the 3 pieces found afterwards
// would pass for a success, although the request never reached the backend.
test.each(
  places.flatMap((place) => [
    {...place, who: 'a guest', as: undefined},
    {...place, who: 'a buyer whose login has expired', as: mobiles.shopper},
  ]),
)('what $who finds in their cart after the login doesn’t count as added from $place', async (row) => {
  const {as, skuId, add, open: openPlace} = row
  const cart = [{id: 1, shopSkuId: skuId, skuQty: 3}]
  const {sandbox} = await openPlace({as, before: ({setData}) => setData({users: {90001: {cart}}})})
  await sandbox.endLogin()
  await add()
  await sandbox.signIn()
  await sandbox.trouble(ADD, {does: 'offline', times: 1})
  await change(finishLogin)
  expect(screen.queryByText('加入购物车成功')).toBeNull()
  expect((await sandbox.getData()).users[90001]!.cart).toMatchObject(cart)
})

// In both rows the noted quantity comes from an ended session, so it proves nothing. In the second
// it is 0, from a cart that merely looked empty, and the piece already there would pass for the
// new one. The buyer is asked once, and the press after that adds one.
test.each([
  {
    what: 'was sent before the login has expired',
    held: 4,
    async lose(sandbox: Sandbox, add: () => Promise<void>) {
      await addAndLose(sandbox, add)
      await sandbox.endLogin()
    },
  },
  {
    what: 'was sent after the login has expired',
    held: 1,
    async lose(sandbox: Sandbox, add: () => Promise<void>) {
      await sandbox.setData({users: {90001: {cart: [{id: 1, shopSkuId: 101011, skuQty: 1}]}}})
      await sandbox.endLogin()
      await sandbox.trouble(ADD, {does: 'offline', times: 1})
      await add()
    },
  },
])('if nobody knows what became of a press that $what, the buyer signs in and checks the cart', async (row) => {
  const {add, ...place} = places[0]!
  const {sandbox, outcome} = await open({add, ...place})
  await row.lose(sandbox, add)
  expect(await outcome()).toEqual([false, row.held])
  await add()
  await sandbox.signIn()
  await change(finishLogin)
  expect(screen.getByText('可能已加入购物车，请先核对')).toBeOnTheScreen()
  expect(await outcome()).toEqual([false, row.held])
  await add()
  expect(await outcome()).toEqual([true, row.held + 1])
})
