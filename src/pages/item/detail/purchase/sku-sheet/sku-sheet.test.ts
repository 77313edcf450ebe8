/*
 * Plays whole purchases through the SKU sheet on a page that runs against a sandbox. Each test
 * opens an item, presses what a buyer would press, and then reads the cart requests, the
 * checkout's parameters or the screen. Many tests slow down or break single requests with
 * `trouble` and move the time on with `pass`, so the order of these calls decides which request is
 * hit. Trouble has to be set before the press that sends the request.
 */
import {screen} from '@testing-library/react-native'
import type {NewCartLine} from '@/api/trade/cart'
import {getCommonData} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {ITEM_MODAL_SOURCE_KEY} from './use-sku-sheet'

/**
 * The options are spread last, so `{as: undefined}` replaces the shopper and opens the page as a
 * guest.
 */
const open = (shopItemId: number, options: Options = {}) =>
  openPage('ItemDetail', {shopId: 301, shopItemId}, {as: mobiles.shopper, ...options})
/**
 * Presses a choice in the sheet. The items of a series are found in the same way as the values of
 * a SKU.
 */
const value = (name: string) => press(screen.getByRole('checkbox', {name}))
/** The last button of this name. The sheet's buttons come after those of the page. */
const last = (name: string) => screen.getAllByRole('button', {name}).at(-1)!

/**
 * One entry for each request, holding its cart lines. Comparing with `[[line]]` therefore also
 * proves that there was just one request with one line.
 */
const added = (sent: Awaited<ReturnType<typeof open>>['sent']) =>
  sent('*/cart/batch-add').map(({body}) => body as NewCartLine[])

test('the SKU and the quantity that the sheet shows go into the cart', async () => {
  const {sent} = await open(10701, {
    before: ({setData}) => setData({shopSkus: {107012: {price: 299_00, originalPrice: 399_00}}}),
  })
  await press('加入购物车')
  await value('语音款')
  expect(screen.getByText('语音款 常规袖带')).toBeTruthy()
  await press('增加')
  await press(last('加入购物车'))
  // The quantity is the first 1 and one press on the plus button. The price is set as 299_00 and
  // sent as 299.
  expect(added(sent)).toEqual([[expect.objectContaining({shopSkuId: 107012, skuQty: 2, snapshotPrc: 299})]])
})

test.each([
  {typed: '2', shows: '2'},
  {typed: '500', shows: '3'}, // Only three are in stock.
])('typing $typed shows and buys $shows, even while the field has the focus', async ({typed, shows}) => {
  const {sent} = await open(11206)
  await press('加入购物车')
  await fill('数量', typed)
  // The field isn't left before the button is pressed, so the quantity must be corrected while
  // typing, not on blur.
  expect(screen.getByLabelText('数量')).toHaveProp('value', shows)
  await press(last('加入购物车'))
  expect(added(sent)).toEqual([[expect.objectContaining({skuQty: Number(shows)})]])
})

test('a sheet that is opened again keeps SKU and quantity, even if the SKU loads after the closing', async () => {
  const {sandbox, sent} = await open(10701)
  await press('加入购物车')
  await press('增加')
  // Set after the sheet has opened, so the one slow answer is that to the choice. It arrives only
  // after the sheet is closed.
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 3000, times: 1})
  await value('语音款')
  await press('关闭')
  await pass(3000)
  expect(screen.getByText('语音款 常规袖带 · 2件')).toBeVisible()
  expect(screen.getByRole('heading', {name: /上臂式电子血压计 语音款 常规袖带/})).toBeVisible()
  await press('已选')
  expect(screen.getByRole('checkbox', {name: '语音款'})).toBeChecked()
  await press(last('加入购物车'))
  // The quantity survives because the page keeps it beside the sheet, and the new sheet starts
  // with it.
  expect(added(sent)).toEqual([[expect.objectContaining({shopSkuId: 107012, skuQty: 2})]])
})

test('the first answer to a choice opens the sheet, although impatient presses ask again and are lost', async () => {
  const {sandbox} = await open(10701)
  await press('已选')
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 2000})
  await value('语音款')
  await press('关闭')
  await sandbox.endTrouble()
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 2000})
  // Set after the choice, so that it's the requests of the following presses that get lost, not
  // that of the choice.
  await sandbox.trouble('*/shopItem/dynamic', {does: 'offline'})
  for (let presses = 0; presses < 4; presses++) {
    await press('加入购物车')
    await pass(500)
  }
  await pass(2000)
  expect(screen.getByRole('checkbox', {name: '语音款'})).toBeChecked()
  // The requests that were lost must not be reported, since the SKU has loaded by another one.
  expect(screen.queryByText(/^网络连接失败/)).toBeNull()
})

test('the purchase button is disabled while a value is missing, and sells no SKU that is refused', async () => {
  const {sandbox, shown} = await open(11101) // The item is in a flash sale.
  await press('立即购买')
  expect(textsOnScreen()).toMatch(/^选择规格 \| ¥5\.94 \| 20支/)
  // Pressing the chosen value again takes it back. Then no SKU is chosen or awaited, and the
  // button is disabled.
  await value('20支')
  expect(last('立即购买')).toBeDisabled()

  // The first failure meets the choice. The second meets the press on the button, which asks once
  // more because the SKU isn't shown yet.
  await sandbox.trouble('*/shopItem/dynamic', {does: 'fail', times: 2})
  await value('100支')
  await press(last('立即购买'))
  expect(shown().name).toBe('ItemDetail')
  await value('50支')
  await press(last('立即购买'))
  expect(shown().name).toBe('PreOrder')
})

const [standard, speaking] = [107011, 107012]

/**
 * Without `gets` nothing may be bought, and `says` is the message expected instead. The buyer has
 * seen a quantity of 2. With a stock of 1 the loaded SKU allows only 1, which differs from what
 * was seen, so the press ends with a request to check.
 */
const quickPresses = [
  {why: 'the buyer wants it', choices: ['语音款'], gets: speaking},
  {why: 'the buyer goes back to the last one', choices: ['语音款', '标准款'], gets: standard},
  {why: 'the buyer looks at another one while the press waits', choices: ['语音款'], next: '标准款', gets: speaking},
  {why: 'less of it is left', choices: ['语音款'], stock: 1, says: /^页面已更新，请核对后再操作$/},
  {why: 'it is sold out', choices: ['语音款'], stock: 0, says: /^页面已更新，请核对后再操作$/},
  {why: 'it can’t be loaded', choices: ['语音款'], trouble: {does: 'fail'} as const, says: /^服务开小差了/},
]

// Each case runs with both buttons, which makes 2 × 6 = 12 tests.
test.each(['加入购物车', '立即购买'].flatMap((button) => quickPresses.map((one) => ({button, ...one}))))(
  '$button right after the choice of a SKU gets this one and no other, or says why not: $why',
  async ({button, choices, next, stock = 9, trouble, gets, says}) => {
    const {sandbox, sent} = await open(10701, {
      before: ({setData}) => setData({shopSkus: {[speaking]: {stock}}}),
    })
    await press(button)
    await press('增加')
    // From here each answer takes 1500 ms, so the button is pressed while the chosen SKU is still
    // loading.
    await sandbox.trouble('*', {does: 'slow', ms: 1500})
    if (trouble) await sandbox.trouble('*/shopItem/dynamic', trouble)
    for (const name of choices) await value(name)
    await press(last(button))
    // This press should change nothing, because the sheet's body takes no touches while a purchase
    // is under way.
    if (next) await value(next)
    await pass(1500)
    if (says) expect(screen.getByText(says)).toBeOnTheScreen()
    // Adding to the cart is a further slow request, and a second purchase by mistake would also
    // show by then.
    await pass(3000)
    const lines = getCommonData().preOrderCommonData?.redirectParams?.orderLineList ?? []
    // Cart and checkout are read into one list of SKU and quantity, so a purchase that is made
    // twice or of another SKU fails the test.
    expect([
      ...added(sent).flatMap((lines) => lines.map(({shopSkuId, skuQty}) => [shopSkuId, skuQty])),
      ...lines.map(({skuShopRelation, tradeQty}) => [skuShopRelation?.id, tradeQty]),
    ]).toEqual(gets ? [[gets, 2]] : [])
  },
)

const invitation = {shopId: 301, shopItemId: 10601, activityId: 805, groupId: 852}

test.each([
  {isFull: false, groupId: 852},
  {isFull: true, groupId: undefined}, // A new group begins with the payment.
])('an invited buyer joins the group, or opens a new one if it is full: $isFull', async ({isFull, groupId}) => {
  const {sandbox, shown} = await openPage('ItemDetail', invitation, {as: mobiles.shopper, also: ['PreOrder']})
  // The group ends after the page has loaded it. The page still offers it, and only the question
  // that `join` sends before buying finds out.
  if (isFull) await sandbox.setData({groups: {852: {expiredAt: 0}}})
  const join = async () => {
    await press('我要参团')
    await press('拼团购买')
  }
  await join()
  if (isFull) {
    // Cancelling buys nothing. The sheet has closed by then, so the buyer has to go through it
    // again.
    await press('重选路人团')
    expect(shown().name).toBe('ItemDetail')
    await join()
    await press('确认新开')
  }
  await press('我已阅读并完全同意接受')
  await pass(500)
  await press('提交订单')
  const [order] = (await sandbox.getPlaced()).orders
  expect(order).toMatchObject({lines: [{campaignId: 805}]})
  // A new group is bought without a group number, although the buyer came with one.
  expect(order!.groupId).toBe(groupId)
})

test('what a guest adds to the cart is in it after the login', async () => {
  const {sandbox, sent, shown} = await open(10701, {as: undefined})
  await press('加入购物车')
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 1500, times: 2})
  await value('语音款')
  await press(last('加入购物车'))
  // The SKU is still loading here, which shows that the login is asked for before the press waits
  // for it.
  expect(shown().name).toBe('Login') // If it opened later, it might cover another page.
  await sandbox.signIn()
  await change(finishLogin)
  expect(shown().name).toBe('ItemDetail')
  expect(screen.getByText('加入购物车成功')).toBeOnTheScreen()
  expect(added(sent).at(-1)).toEqual([expect.objectContaining({shopSkuId: 107012, skuQty: 1})])
  expect(getCommonData().cartCount).toBe(3)
})

test('the SKU can’t be changed while it is being bought', async () => {
  const {sandbox} = await openPage('ItemDetail', invitation, {as: mobiles.shopper})
  await press('我要参团')
  // Holds the purchase for 3000 ms after the press, so that the next choice falls into the wait.
  await sandbox.trouble('*/group/is-succeed', {does: 'slow', ms: 3000})
  await press('拼团购买')
  await value('500g')
  await pass(3000)
  expect(getCommonData().preOrderCommonData?.redirectParams?.orderLineList).toEqual([
    expect.objectContaining({skuShopRelation: {id: 106011}}),
  ])
})

test('a paying member sees both prices in the SKU sheet', async () => {
  await open(10701, {
    before: ({setData}) =>
      setData({users: {90001: {member: {isPaid: true}}}, shopSkus: {107011: {memberPrice: 200_00}}}),
  })
  await press('加入购物车')
  expect(textsOnScreen()).toMatch(/^选择规格 \| ¥200\.00 \| 非会员价格 \| ¥229\.00/)
})

test('another item of the series opens the SKU sheet with the same button', async () => {
  const {shown, sent} = await open(10501)
  await press('加入购物车')
  await value('钙维生素D软胶囊')
  expect(shown().params).toMatchObject({shopItemId: 10502})
  expect(screen.getByText('选择规格')).toBeTruthy()
  // Nobody has pressed a button on the new page. Its sheet has opened by itself from the stored
  // source, and offers the cart again.
  await press(last('加入购物车'))
  expect(added(sent)).toEqual([[expect.objectContaining({skuQty: 1})]])
})

test('another item of the series keeps the address and the distributor', async () => {
  const link = {shopId: 301, shopItemId: 10501, dId: 60001, duid: 90002}
  await openPage('ItemDetail', link, {as: mobiles.shopper})
  await press('送至')
  await press(/林知秋/)
  await press('立即购买')
  await value('钙维生素D软胶囊')
  await press(last('立即购买'))
  // The address is the one picked on the first page, not a default, and the distributor is the one
  // from the link.
  expect(getCommonData().preOrderCommonData?.redirectParams).toMatchObject({
    locationList: {id: 503},
    orderLineList: [{distributorId: 60001, distributorUserId: 90002}],
  })
})

test('a buyer who comes from a group item bought alone still gets this item’s promotion', async () => {
  // This is what the sheet of a group item would have left. Item 10502 isn't a group item, so
  // `sourceFor` turns the source into an ordinary purchase, and the line gets a campaign.
  await open(10502, {stored: {[ITEM_MODAL_SOURCE_KEY]: '{"source":"buy-now-origin"}'}})
  await press('立即购买')
  expect(getCommonData().preOrderCommonData?.redirectParams?.orderLineList).toEqual([
    expect.objectContaining({campaignId: expect.any(Number)}),
  ])
})
