/*
 * Tests a cart line through the whole page against the sandbox: the quantity field, the change of
 * pack and the way out of a promotion. `openCart` fills the shopper's cart, the helpers press and
 * read the steppers, and `pass` moves the time on so that delayed requests go out. The results are
 * checked on the screen, in the requests sent or in the sandbox's data.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import type {ReactTestInstance} from 'react-test-renderer'
import type {CartLine} from '@/api/trade/cart'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'

const QUANTITY = '*/update-quantity'
const SKU = '*/update-sku'

/**
 * The picture is a child of `Product`, so its mock logs a line's id when the goods of that line
 * are drawn.
 */
const mockDrawn: number[] = []
jest.mock('./picture', () => ({
  Picture({line}: {line: CartLine}) {
    mockDrawn.push(line.id)
    return null
  },
}))

const COLD = {id: 2, shopSkuId: 101021, skuQty: 2}
/** The sandbox sells them in steps of 0.1 kg. */
const BERRIES = {id: 3, shopSkuId: 113011, skuQty: 1.5}
const MONITOR = {id: 4, shopSkuId: 107011, skuQty: 1}

/**
 * The step of 0.1 is set in every cart, but it belongs to product 1301 and so leaves the other
 * goods in whole steps.
 */
const openCart = (...cart: {id: number; shopSkuId: number; skuQty: number}[]) =>
  openPage(
    'Cart',
    {},
    {
      as: mobiles.shopper,
      before: ({setData}) => setData({users: {90001: {cart}}, products: {1301: {adjustStep: 0.1}}}),
    },
  )

/**
 * `at` is the position on the screen, which can differ from the order in which the lines are
 * passed in.
 */
const field = (at = 0) => screen.getAllByTestId('stepper-input')[at] as ReactTestInstance
const plus = () => fireEvent.press(screen.getAllByTestId('stepper-addIcon')[0]!)
/**
 * The field holds text, so quantities are compared as strings.
 */
const shown = (at?: number) => field(at).props.value

test('quick presses on "+" show at once, send one request, and draw no other line again', async () => {
  const {sent} = await openCart(COLD, BERRIES)
  // `COLD` is passed in first but drawn below `BERRIES`, so its stepper is the last one.
  const [cold] = screen.getAllByTestId('stepper-addIcon').slice(-1)
  mockDrawn.length = 0
  // Both presses share one `act`, so nothing is drawn between them. The second must build on the
  // first, from 2 to 4, and not on the quantity last drawn, which would give 3.
  act(() => {
    fireEvent.press(cold!)
    fireEvent.press(cold!)
  })
  expect(shown(1)).toBe('4')
  await pass(300)
  // The list has a single entry: the two presses are joined into one request with the final
  // quantity.
  expect(sent(QUANTITY).map(({body}) => body)).toMatchObject([{cartLines: [{id: 2, skuQty: 4}]}])
  expect(new Set(mockDrawn)).toEqual(new Set([2]))
})

test('a tick draws no goods again, neither at once nor with its answer', async () => {
  await openCart(COLD, BERRIES)
  mockDrawn.length = 0
  await press(screen.getAllByRole('checkbox', {name: /感冒灵颗粒/})[0]!)
  // Lines start out ticked, so the press takes the tick away.
  expect(screen.getByRole('checkbox', {name: /感冒灵颗粒/, checked: false})).toBeOnTheScreen()
  expect(mockDrawn).toEqual([])
})

test('an older quantity that takes long doesn’t replace the newer one', async () => {
  const {sandbox} = await openCart(COLD)
  // `times: 1` slows down only the first request, which is still unanswered when the second press
  // comes.
  await sandbox.trouble(QUANTITY, {does: 'slow', ms: 1000, times: 1})
  plus()
  await pass(300)
  plus()
  await pass(2000)
  expect(shown()).toBe('4')
})

test.each([{does: 'fail', message: '库存不足'}, {does: 'offline'}, {does: 'hang'}] as const)(
  'after a failed change ($does) the field shows the old quantity again',
  async (trouble) => {
    const {sandbox} = await openCart(COLD)
    // Only one request is disturbed, in each of three ways: refused by the server, without a
    // network, or never answered.
    await sandbox.trouble(QUANTITY, {...trouble, times: 1})
    plus()
    await pass(300)
    // A request that hangs fails only by its timeout, so the clock has to move on much further.
    if (trouble.does === 'hang') await pass(60_000)
    expect(shown()).toBe('2')
    expect(screen.getByText(/库存不足|网络连接失败|请求超时/)).toBeTruthy()
  },
)

test.each([
  {typed: '0', left: '1'},
  {typed: '三盒', after: '35', left: '2'},
  {typed: '-1', left: '1'},
  {typed: '1.5', left: '2'},
  {typed: '1000000000', left: '37'},
])('a typed quantity of $typed becomes $left', async ({typed, after, left}) => {
  // The stored quantity is 2 and the limit 37. Zero and negative numbers become 1, and a number
  // above the limit becomes 37. For text without a number, 35 is typed first to show that the
  // field goes back to the stored 2 and not to the last number typed.
  const {sandbox} = await openCart(COLD)
  fireEvent(field(), 'focus')
  if (after) fireEvent.changeText(field(), after)
  fireEvent.changeText(field(), typed)
  fireEvent(field(), 'blur')
  expect(shown()).toBe(left)
  await pass(300)
  // Checked once after the blur and again after the request, because the answer must not alter
  // what the field shows.
  expect(shown()).toBe(left)
  // The tip appears only in the case that reaches the limit.
  expect(screen.queryAllByText('限购37件')).toHaveLength(left === '37' ? 1 : 0)
  const {users} = await sandbox.getData()
  expect(users[90001]?.cart[0]?.skuQty).toBe(Number(left))
})

test('"+" adds 0.1 to goods that are sold in steps of 0.1', async () => {
  const {sent} = await openCart(BERRIES)
  plus()
  await pass(300)
  // The comparison is exact, so a rounding remainder in 1.5 + 0.1 would fail here.
  expect(sent(QUANTITY)[0]?.body).toMatchObject({cartLines: [{id: 3, skuQty: 1.6}]})
})

test('a comma is a decimal point for goods that are sold by weight', async () => {
  await openCart(COLD, BERRIES)
  // `BERRIES` comes first on the screen. The same text becomes 1.2 there, while goods in whole
  // units lose the comma and get 12.
  for (const at of [0, 1]) fireEvent.changeText(field(at), '1,2')
  expect([shown(0), shown(1)]).toEqual(['1.2', '12'])
})

test('a new quantity is saved even if the buyer leaves the cart at once', async () => {
  const {sandbox} = await openCart(COLD)
  // No time passes between the press and leaving, so the request can't depend on the usual delay
  // running out on the page.
  plus()
  await change(() => NavigationService.goBack())
  const {users} = await sandbox.getData()
  expect(users[90001]?.cart[0]?.skuQty).toBe(3)
})

const add = () => screen.getByRole('button', {name: '加入购物车'})

test('the buyer can change a line’s pack, but only to one that is available', async () => {
  const {sent, sandbox} = await openCart(MONITOR)
  await press(/标准款；/)
  await pass(400)
  // A value that leads to no available pack can be seen but not chosen.
  expect(screen.getByRole('checkbox', {name: '加长袖带'})).toBeDisabled()
  // 标准款 is the current choice, and pressing it again leaves the choice incomplete.
  await press('标准款')
  expect(add()).toBeDisabled()

  // The first pack was available. That must not enable the button for the second.
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 1000, times: 1})
  // The details of this pack are delayed by a second, so the button must stay disabled until they
  // have arrived.
  await press('语音款')
  expect(add()).toBeDisabled()
  await pass(1000)
  await press(add())
  // The line keeps its id and only its pack changes, from 107011 to 107012.
  expect(sent(SKU)[0]?.body).toMatchObject({cartLine: {id: 4, shopSkuId: 107012}})
  expect(screen.getByText(/语音款/)).toBeTruthy()
})

test('the buyer can retry after a line’s packs have failed to load', async () => {
  const {sandbox} = await openCart(MONITOR)
  // The static and the dynamic data fail once each, which is why two retries are needed before the
  // button is enabled.
  await sandbox.trouble('*/shopItem/static', {does: 'fail', times: 1})
  await sandbox.trouble('*/shopItem/dynamic', {does: 'fail', times: 1})
  await press(/标准款；/)
  await pass(400)
  await press('重试')
  await press('重试')
  expect(add()).toBeEnabled()
})

// To decline a promotion, its `noUse` flag is set and its selection is cleared to `null`. The
// shop's and the mall's promotion have separate fields for this.
test.each([
  {of: 'the store’s', shopSkuId: 109011, name: /2件8.5折/, choice: {noUseShopCampaign: true, selectShopCampaign: null}},
  {
    of: 'the mall’s',
    shopSkuId: 103011,
    name: /满99减10/,
    choice: {noUsePlatformCampaign: true, selectPlatformCampaign: null},
  },
])('the buyer can take a line out of $of promotion', async ({shopSkuId, name, choice}) => {
  const {sent} = await openCart({id: 5, shopSkuId, skuQty: 2})
  await press('换促销')
  await pass(400)
  // The promotion must be the current choice at first, otherwise declining it would prove nothing.
  expect(screen.getByRole('radio', {name})).toBeChecked()
  await press('不使用优惠')
  await press('完成')
  await settle()
  expect(sent('*/update-campaign')[0]?.body).toMatchObject({cartLines: [{id: 5, ...choice}]})
})
