/*
 * Runs purchases on the item page against the sandbox, from the first press to the cart, the
 * checkout or the consultation. Most purchases take two presses of the same label: the first opens
 * the SKU sheet, the second confirms in it. The tests make requests fail, lag or refuse, and then
 * check what was sent, which page is shown and which quantity is kept.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Trouble} from '../../../../../sandbox/session'

/**
 * Opens the item page of shop 301 for a signed-in shopper; `before` lets a test change the
 * sandbox's data or requests.
 */
const open = (shopItemId: number, before?: Options['before']) =>
  openPage('ItemDetail', {shopId: 301, shopItemId}, {as: mobiles.shopper, before})

/**
 * The order lines handed to the checkout, or undefined if no checkout was opened.
 */
const getLines = () => getCommonData().preOrderCommonData?.redirectParams?.orderLineList

test('two taps on a button add or buy once, and a refusal is reported as such', async () => {
  const {sandbox, sent, shown, stack} = await open(10701)
  // The request itself succeeds, but its answer `false` means that nothing was added.
  await sandbox.trouble('*/cart/batch-add', {does: 'answer', data: false, times: 1})
  await press('加入购物车')
  await press('加入购物车')
  expect(screen.getByText('加入购物车失败')).toBeOnTheScreen()

  await press('加入购物车')
  // The button is looked up once and pressed twice without settling in between, so the second tap
  // comes before the first has been dealt with.
  const add = screen.getByText('加入购物车')
  fireEvent.press(add)
  fireEvent.press(add)
  await settle()
  // One request was the refused one, so the two quick taps have sent only one more.
  expect(sent('*/cart/batch-add')).toHaveLength(2)
  expect(screen.queryByText('选择规格')).toBeNull()

  await press('立即购买')
  const buy = screen.getByText('立即购买')
  fireEvent.press(buy)
  fireEvent.press(buy)
  await settle()
  expect(shown()).toMatchObject({name: 'PreOrder', params: {from: 'itemDetail'}})
  expect(stack().filter((name) => name === 'PreOrder')).toHaveLength(1)
  expect(getLines()).toEqual([expect.objectContaining({skuShopRelation: {id: 107011}, tradeQty: 1})])
})

test('if the check before the purchase fails or refuses, the sheet stays open for another try', async () => {
  // A failed check rejects before `buyNow` has closed the sheet, so the sheet is still there.
  const {sandbox, shown} = await open(10701, (sandbox) =>
    sandbox.trouble('*/queryQualityLimit', {does: 'fail', times: 1}),
  )
  await press('立即购买')
  await press('立即购买')
  expect(screen.getByText('选择规格')).toBeTruthy()

  const data = {qualityLimitFlag: 'LIMIT_REACHED'}
  await sandbox.trouble('*/queryQualityLimit', {does: 'answer', data, times: 1})
  await press('立即购买')
  await press('确定')
  expect(shown().name).toBe('ItemDetail')
  // A single press is enough here, since the refusal has left the sheet open.
  await press('立即购买')
  expect(shown().name).toBe('PreOrder')
})

test('if the gifts for the chosen quantity are sold out, the buyer is asked whether to go on without them', async () => {
  const noGifts = {115031: {stock: 0}, 115032: {stock: 0}, 115033: {stock: 0}}
  // One piece costs ¥80 and earns no gift; two cost ¥160 and pass the ¥149, so the question comes
  // only after the quantity is raised.
  const shopSkus = {...noGifts, 107021: {price: 80_00}} // The gifts come with purchases from ¥149.
  const {sent, shown} = await open(10702, (sandbox) => sandbox.setData({shopSkus}))
  await press('加入购物车')
  await press('增加')
  await press('加入购物车')
  expect(screen.getByText('该商品的赠品已售空，是否继续加购？')).toBeTruthy()
  await press('取消')
  expect(sent('*/cart/batch-add')).toHaveLength(0)
  // Declining has left the sheet open with two pieces, so one press asks again.
  await press('加入购物车')
  await press('继续加购')
  expect(sent('*/cart/batch-add')).toHaveLength(1)

  await press('立即购买')
  await press('增加')
  await press('立即购买')
  await press('取消')
  expect(shown().name).toBe('ItemDetail')
  // For a purchase the sheet closes before the gifts are asked about, so it must be opened again.
  // It still holds two pieces, or the question wouldn't return.
  await press('立即购买')
  await press('立即购买')
  await press('继续购买')
  expect(shown().name).toBe('PreOrder')
  // Only the item itself is ordered, without a line for a gift.
  expect(getLines()).toHaveLength(1)
})

test('before a presale starts, the buyer is asked whether to pay the ordinary price', async () => {
  const {shown} = await open(10707, (sandbox) => sandbox.setData({campaigns: {808: {isSoldBefore: true}}}))
  await press(/原价购买/)
  await press('立即购买')
  expect(screen.getByText('活动未开始，你需要以¥149.00购买')).toBeTruthy()
  await press('取消')
  expect(shown().name).toBe('ItemDetail')
  // The presale question comes while the sheet is still open, so one press is enough to repeat it.
  await press('立即购买')
  await press('确定')
  expect(shown().name).toBe('PreOrder')
})

test('a buyer who has left the page is not asked about the purchase', async () => {
  const {sandbox, shown} = await open(10707, ({setData}) => setData({campaigns: {808: {isSoldBefore: true}}}))
  // The check takes two seconds, which gives the buyer time to leave for another page before it is
  // answered.
  await sandbox.trouble('*/queryQualityLimit', {does: 'slow', ms: 2000})
  await press(/原价购买/)
  await press('立即购买')
  await change(() => NavigationService.navigate('Guide'))
  await pass(2000)
  expect(screen.queryByText(/活动未开始/)).toBeNull()
  expect(shown().name).toBe('Guide')
})

test('nobody buys more of a medicine than one person may have', async () => {
  const {shown} = await open(10701, ({setData}) => setData({products: {701: {quota: 1}}}))
  await press('立即购买')
  // Raises the quantity to two, one more than the quota.
  await press('增加')
  await press('立即购买')
  expect(screen.getByText('该药品每人每天限购1件。')).toBeOnTheScreen()
  expect(shown().name).toBe('ItemDetail')
})

test('buying a prescription medicine leads to a doctor’s consultation, also after a warning', async () => {
  const {shown} = await open(10801, (sandbox) => sandbox.setData({products: {801: {qualityLimitFlag: 'YELLOW'}}}))
  await press('立即购买')
  await press('增加')
  await press('立即购买')
  await press('确定')
  // Declines after the warning was accepted. The next round doesn't raise the quantity again, so
  // the 2 expected below also shows that declining keeps it.
  await press('取消')
  await press('立即购买')
  await press('立即购买')
  await press('确定')
  await press('我已知晓风险')
  const {name, params} = shown()
  expect({name, params}).toMatchObject({name: 'ConsultationInfo', params: {type: 'normal', alfrom: 'itemDetail'}})
  expect((params as {shopSku: string}).shopSku).toContain('"purchaseQty":2')
  // A prescription medicine goes to the consultation without passing the checkout.
  expect(getLines()).toBeUndefined()
  // Once the consultation has been reached, the quantity is back at one.
  await change(NavigationService.goBack)
  expect(screen.getByText(/ · 1件$/)).toBeVisible()
})

test('a buyer of prescription medicine must first prove their name', async () => {
  // Without certified people the purchase must stop before the consultation.
  const {shown} = await open(10801, ({setData}) => setData({users: {90001: {certifiedPeople: []}}}))
  await press('立即购买')
  await press('立即购买')
  await press('去实名')
  expect(shown().name).toBe('CreateCertification')
})

/**
 * Finds the text that ends with the chosen quantity; the pattern takes a single digit, so it works
 * up to nine pieces.
 */
const chosen = () => screen.getByText(/ · \d件$/)
/**
 * Opens the sheet with the given button and raises the quantity from one to three, without
 * confirming.
 */
const addThree = async (opener: string) => {
  await press(opener)
  await press('增加')
  await press('增加')
}

test('the next purchase begins with one piece, but a failed one keeps the quantity, also that of a closed sheet', async () => {
  const {sandbox, sent} = await open(10701)
  await addThree('已选')
  await press('关闭')
  expect(chosen()).toHaveTextContent(/3件/)
  await sandbox.trouble('*/cart/batch-add', {does: 'fail', times: 1})
  // The first round fails and keeps three, the second adds those three and returns to one, the
  // third adds one. The sheet closes after each round, even the failed one, so each begins by
  // opening it.
  for (const shows of [/3件/, /1件/, /1件/]) {
    await press('加入购物车')
    await press('加入购物车')
    expect(chosen()).toHaveTextContent(shows)
  }
  expect(sent('*/cart/batch-add').map(({body}) => body)).toMatchObject([[{skuQty: 3}], [{skuQty: 3}], [{skuQty: 1}]])
})

test('a typed quantity isn’t kept either, although the phone’s keyboard closes only after the press', async () => {
  const {sandbox} = await open(10701)
  await press('加入购物车')
  await fill('数量', '3')
  await sandbox.trouble('*/cart/batch-add', {does: 'slow', ms: 2000, times: 1})
  await press('加入购物车')
  // The blur arrives while the request is still under way; the typed 3 must not come back through
  // it.
  fireEvent(screen.getByTestId('stepper-input', {includeHiddenElements: true}), 'blur')
  await pass(2000)
  expect(chosen()).toHaveTextContent(/1件/)
})

test('what has gone into the cart late doesn’t change the quantity of the next sheet', async () => {
  const {sandbox} = await open(10701)
  await addThree('加入购物车')
  await sandbox.trouble('*/cart/batch-add', {does: 'slow', ms: 2000, times: 1})
  await press('加入购物车')
  await press('关闭')
  await press('立即购买')
  // The earlier request succeeds now, while the second sheet is open. Its success must not reset
  // that sheet to one piece.
  await pass(2000)
  await press('立即购买')
  expect(getLines()).toMatchObject([{tradeQty: 3}])
})

test('a guest who comes back from the checkout finds the quantity again, unless they have signed in', async () => {
  const {sandbox, shown} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, {also: ['PreOrder']})
  await addThree('立即购买')
  await press('立即购买')
  expect(shown().name).toBe('Login')
  // Leaving the login without signing in doesn't count as a purchase, so the three pieces remain.
  await change(NavigationService.goBack)
  expect(chosen()).toHaveTextContent(/3件/)

  await press('立即购买')
  await press('立即购买')
  await sandbox.signIn()
  // Finishing the login carries on to the checkout, after which the quantity starts again from
  // one.
  await change(finishLogin)
  expect(shown().name).toBe('PreOrder')
  await change(NavigationService.goBack)
  expect(chosen()).toHaveTextContent(/1件/)
})

test.each<{trouble: Trouble; mode: string | undefined}>([
  {trouble: {does: 'lose-answer', times: 1}, mode: 'SHARE_LINK'},
  {trouble: {does: 'hang'}, mode: undefined},
])(
  'with $trouble the order names the distributor’s reward as $mode, and doesn’t wait for it',
  async ({trouble, mode}) => {
    const item = {shopId: 301, shopItemId: 10501, dId: 60001}
    const {shown} = await openPage('ItemDetail', item, {
      as: mobiles.shopper,
      async before(sandbox) {
        await sandbox.trouble('*/config/detail', trouble)
        // The warning holds the purchase up after the sheet's check, so the reward can still
        // arrive before the order lines are built.
        await sandbox.trouble('*/queryQualityLimit', {does: 'answer', data: {qualityLimitFlag: 'YELLOW'}})
      },
    })
    await press('立即购买')
    await press('立即购买')
    await pass(1000) // The buyer reads a warning.
    await press('确定')
    expect(shown().name).toBe('PreOrder')
    // In the second case the reward's request never ends, yet the order opens and keeps the
    // distributor's id, only without a mode.
    expect(getLines()).toMatchObject([{distributorId: 60001, distributeRewardMode: mode}])
  },
)
