/*
 * Drives the `OmsRefund` page by its visible labels, against a sandbox that holds the backend's
 * data and can make requests fail, hang or lose their answers. The first tests refund parts of an
 * order; with `from: 'WAIT_DELIVERY'` the same page has the goods checked instead, with batches
 * and trace codes. Trouble has to be set up before the press that sends the request. A colleague
 * is played by changing the sandbox's data or by calling the API directly, and `sent` counts such
 * direct calls too.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import type {ReactTestInstance} from 'react-test-renderer'
import {partRefund} from '@/api/order-management/goods'
import {goodsRuleChange} from '@/api/order-management/orders'
import type {CodeCameraProps} from '@/platform/scanner'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'

/**
 * The props of the camera that was rendered last, so that a test can call `onRead` as if a code
 * had been scanned. The name has to start with `mock`: Jest moves `jest.mock` above the imports
 * and refuses other outside variables in its factory.
 */
let mockCamera: CodeCameraProps | undefined

jest.mock('@/platform/scanner', () => ({
  CodeCamera(props: CodeCameraProps) {
    // Set again at each rendering, so a test calls the current `onRead` and not one that holds old
    // state.
    mockCamera = props
    return props.children
  },
}))

const as = mobiles.employee

/** A rider's order with two pieces of one kind. */
const onItsWay = {fulfilmentOrderId: 740700}
/** A pick-up order with two kinds of goods, three pieces in all. */
const toCheck = {allotOrderId: 740200, from: 'WAIT_DELIVERY'}

/**
 * Fills up to 20 characters: `code('81')` is 81 followed by eighteen ones. Other starts of two
 * digits give other codes of the same length.
 */
const code = (start: string) => start.padEnd(20, '1')

/**
 * The page's own button has the same label, so the last match is taken, which is the sheet's. Call
 * it only while a sheet is open.
 */
async function submitSheet() {
  await press(screen.getAllByText('提交').at(-1)!)
  await pass(500)
}

/**
 * Doesn't fire a blur, so a test can do that at the moment that matters to it, as the one with the
 * emptied quantity does.
 */
async function type(field: ReactTestInstance, text: string) {
  fireEvent.changeText(field, text)
  await settle()
}

/** A rider's order with two kinds of goods. */
const ofTwoKinds = {fulfilmentOrderId: 740600}

test('of several goods, only the chosen ones are named and refunded', async () => {
  const place = {storeId: 301, orderType: 'FLASH', tabType: 'WAIT_DELIVERY'}
  const {sent} = await openPage('OmsRefund', {...ofTwoKinds, ...place}, {as})
  // An order of several lines starts with nothing chosen, so this press only brings the message.
  await press('提交')
  expect(screen.getByText('请选择售后商品后再提交')).toBeOnTheScreen()

  // The second line goes to 1; the first goes to 1 and back to 0. Its 0 must count like a line
  // that was never touched, both in the title of the sheet and in the request.
  await press(screen.getAllByLabelText(/^增加/)[1]!)
  await press(screen.getAllByLabelText(/^增加/)[0]!)
  await press(screen.getAllByLabelText(/^减少/)[0]!)
  await press('提交')
  expect(screen.getByText(/^FO\d+740600 宋知夏 陈皮 一级 x1$/)).toBeOnTheScreen()
  await press('仅退款')
  await press('不退运费')
  await submitSheet()
  const [{body}] = sent('*/partRefund')
  // The list has to equal this one, so a first line with `refundNum: 0` would fail the test. The
  // id's key depends on the order: one with a `fulfilmentOrderId` sends `fulfillmentLineId`.
  expect(body).toHaveProperty('partRefundLineTOList', [{refundNum: 1, fulfillmentLineId: 740602}])
})

test('an emptied quantity, which becomes 0 when the sheet closes the keyboard, isn’t refunded', async () => {
  const {sent} = await openPage('OmsRefund', onItsWay, {as})
  const field = screen.getByLabelText(/^数量/)
  await type(field, '')
  await press('提交')
  // The sheet is open by now, so the check at the page's button is already past. The quantity has
  // to be checked once more when the sheet is submitted.
  fireEvent(field, 'blur')
  await press('仅退款')
  await press('不退运费')
  await submitSheet()
  expect(screen.getByText('请选择售后商品后再提交')).toBeOnTheScreen()
  expect(sent('*/partRefund')).toEqual([])
})

test('goods by weight are refunded up to what was bought', async () => {
  const {sandbox} = await openPage('OmsRefund', ofTwoKinds, {
    as,
    async before(sandbox) {
      const {lines} = (await sandbox.getData()).orders[740600]!
      await sandbox.setData({orders: {740600: {lines: lines.map((line) => ({...line, quantity: 0.5}))}}})
    },
  })
  const [more] = screen.getAllByLabelText(/^增加/)
  const [less] = screen.getAllByLabelText(/^减少/)
  // The whole line is 0.5, less than one step. However often the button is pressed, the quantity
  // has to end at 0.5 and not at 1 or 1.5.
  for (const button of [more!, less!, more!, more!]) await press(button)
  expect(screen.getAllByDisplayValue('0.5')).toHaveLength(1)
  await press('提交')
  await press('仅退款')
  await press('不退运费')
  await submitSheet()
  const {afterSales} = await sandbox.getData()
  const claim = Object.values(afterSales).find(({orderId}) => orderId === 740600)
  // `toMatchObject` also compares the length of arrays, so this proves that the other line, of
  // which nothing was chosen, isn't in the claim.
  expect(claim).toMatchObject({lines: [{orderLineId: 740601, quantity: 0.5}]})
})

test('the choices of a partial refund survive a lost request and an expired login, and it is made once', async () => {
  // `OrderManagement` lies under the refund page, so that the stack can show where the staff end
  // up.
  const options = {as, over: ['OrderManagement' as const], also: ['Login' as const]}
  const {sandbox, sent, shown, stack} = await openPage('OmsRefund', onItsWay, options)
  expect(screen.getByText('当前最多可申请2件')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('1')).toBeOnTheScreen()
  // Only two pieces were bought, so 5 becomes 2. The claim at the end has to show this 2, and not
  // the 1 that the page started with.
  await fill(/^数量/, '5')
  expect(screen.getByDisplayValue('2')).toBeOnTheScreen()

  await press('提交')
  // The sheet names one missing answer at a time: first the way, then the freight.
  await submitSheet()
  expect(screen.getByText('请选择退款方式')).toBeOnTheScreen()
  await press('仅退款')
  await submitSheet()
  expect(screen.getByText('请选择是否退运费')).toBeOnTheScreen()
  await press('退运费')
  await sandbox.trouble('*/partRefund', {does: 'offline', times: 1})
  await submitSheet()
  expect(screen.queryByText('提交成功')).toBeNull()
  // Opens the sheet again. Nothing is chosen anew before the next `submitSheet`, so this works
  // only if the sheet has kept both answers.
  await press('提交')
  await sandbox.trouble('*/partRefund', {does: 'fail', status: 401, times: 1})
  await submitSheet()
  expect(shown().name).toBe('Login')
  await sandbox.signIn(as)
  // Nobody presses the button after the login: the refund that was stopped by the 401 has to go on
  // by itself.
  await change(finishLogin)
  await pass(2000)
  expect(stack()).toEqual(['Main', 'OrderManagement'])
  // One was lost offline, one was answered with 401, and one was sent after the login. Only the
  // last made a claim, as the single entry below shows.
  expect(sent('*/partRefund')).toHaveLength(3)
  const {afterSales} = await sandbox.getData()
  const claims = Object.values(afterSales).filter(({orderId}) => orderId === 740700)
  expect(claims).toMatchObject([{type: 'SALE_CANCEL_BEFORE_SHIP', lines: [{quantity: 2}]}])
})

// 仅退款 stands for two types: `ONLY_REFUND_SHIPPED` with `hasDelivery`, otherwise
// `ONLY_REFUND_NOT_SHIP`. 退货退款 is `RETURN`. `line` is the key under which the line's id has to be
// sent.
test.each([
  {
    params: {allotOrderId: 1000741500, hasDelivery: true},
    way: '仅退款',
    applyType: 'ONLY_REFUND_SHIPPED',
    line: 'allotOrderLineId',
  },
  {params: {allotOrderId: 1000741400}, way: '退货退款', applyType: 'RETURN', line: 'allotOrderLineId'},
  {params: onItsWay, way: '仅退款', applyType: 'ONLY_REFUND_NOT_SHIP', line: 'fulfillmentLineId'},
])('"$way" of $params is sent as $applyType', async ({params, way, applyType, line}) => {
  const {sent} = await openPage('OmsRefund', params, {as})
  // No quantity is entered, since an order of one line starts with one piece. Hence `refundNum: 1`
  // below.
  await press('提交')
  await press(way)
  await press('不退运费')
  await submitSheet()
  expect(sent('*/partRefund')[0]!.body).toMatchObject({
    applyType,
    isRefundShipAmt: false,
    partRefundLineTOList: expect.arrayContaining([{refundNum: 1, [line]: expect.any(Number)}]),
  })
})

test('if a colleague was faster, the page shows what is left to refund', async () => {
  const {sent} = await openPage('OmsRefund', onItsWay, {as})
  // Calls the API as another device would, past the page's state. Each call takes one of the two
  // pieces.
  const refundElsewhere = () => {
    const lines = [{fulfillmentLineId: 740701, refundNum: 1}]
    const refund = {applyType: 'ONLY_REFUND_NOT_SHIP', isRefundShipAmt: false, partRefundLineTOList: lines}
    return change(() => partRefund({...onItsWay, ...refund}))
  }
  await press('提交')
  await press('仅退款')
  await press('不退运费')
  // Comes after the staff's choices and before they submit, so the page still shows two pieces
  // while one is left.
  await refundElsewhere()
  await submitSheet()
  expect(screen.getByText('可退数量已变化，请确认后再提交')).toBeOnTheScreen()
  expect(screen.getByText('当前最多可申请1件')).toBeOnTheScreen()
  // Back to 0, not to the 1 of a freshly opened page: the staff have to choose again from what is
  // left.
  expect(screen.getByLabelText(/^数量/)).toHaveProp('value', '0')

  await press(/^增加/)
  await press('提交')
  await refundElsewhere()
  await submitSheet()
  expect(screen.getByText('没有找到这笔订单')).toBeOnTheScreen() // Nothing is left to refund.
  expect(screen.queryByText('提交')).toBeNull()
  expect(sent('*/partRefund')).toHaveLength(2) // Both were the colleague's.
})

test.each([0, 1])(
  'a piece that a colleague has refunded isn’t refunded again: product %i of several',
  async (index) => {
    const {sent} = await openPage('OmsRefund', ofTwoKinds, {as})
    await press(screen.getAllByLabelText(/^增加/)[index]!)
    await press('提交')
    await press('仅退款')
    await press('不退运费')
    // The line's ids follow each other, so `index` picks the same product for the colleague as for
    // the staff. The colleague's refund equals the staff's in every field. Even so it mustn't pass
    // for theirs, since they haven't sent any yet.
    const partRefundLineTOList = [{fulfillmentLineId: 740601 + index, refundNum: 1}]
    const refund = {applyType: 'ONLY_REFUND_NOT_SHIP', isRefundShipAmt: false, partRefundLineTOList}
    await change(() => partRefund({...ofTwoKinds, ...refund}))
    await submitSheet()
    expect(screen.getByText('可退数量已变化，请确认后再提交')).toBeOnTheScreen()
    expect(sent('*/partRefund')).toHaveLength(1) // It was the colleague's.
  },
)

// The page has two forms, which load and send through different requests. In both, the one button
// has to load again as long as there are no goods, and that press mustn't send anything.
test.each([
  {params: onItsWay, load: '*/getPartRefund', send: '*/partRefund', goods: '售后数量'},
  {params: toCheck, load: '*/reviewInfo', send: '*/order/review', goods: '布洛芬缓释胶囊 0.3g×24粒'},
])('if the goods have failed to load, the button loads them again: $load', async ({params, load, send, goods}) => {
  const {sent} = await openPage('OmsRefund', params, {
    as,
    before: (sandbox) => sandbox.trouble(load, {does: 'fail', times: 1}),
  })
  await press('提交')
  expect(screen.getByText(goods)).toBeOnTheScreen()
  expect(sent(send)).toEqual([])
})

test('each piece needs a batch and a trace code, and a code that was sold before is refused', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {}) // The navigator warns of functions in parameters.
  const place = {storeId: 301, orderType: 'PICK_UP', tabType: 'WAIT_REVIEW'}
  const {sandbox, sent, stack} = await openPage(
    'OmsRefund',
    {...toCheck, ...place},
    {
      as,
      over: ['OrderManagement'],
      also: ['ScanPage'],
      // Makes the first code one that the backend refuses later on.
      before: (sandbox) => sandbox.setData({soldTraceCodes: [code('81')]}),
    },
  )
  await press('提交')
  expect(screen.getByText(/^第1行批号未填写 FO/)).toBeOnTheScreen() // Staff may be at the next order by now.

  // A piece that has its batch no longer shows this text, so the first match moves on to the next
  // piece each time.
  const openNext = () => press(screen.getAllByText('请选择批号')[0]!)
  await openNext()
  await submitSheet()
  expect(screen.getByText('请选择批号或者输入批号')).toBeOnTheScreen()
  await press(screen.getAllByRole('radio')[0]!)
  await submitSheet()
  await openNext() // The batch of the last piece is chosen already, unless a number is typed.
  // A typed number takes the place of the chosen batch, so no radio may stay checked. Once the
  // field is emptied, the sheet can be submitted without another choice.
  await fill('请输入批号(选填)优先取输入的批号', 'A12')
  expect(screen.queryByRole('radio', {checked: true})).toBeNull()
  await fill('请输入批号(选填)优先取输入的批号', '')
  await submitSheet()
  await openNext()
  await fill('请输入批号(选填)优先取输入的批号', 'A12')
  await submitSheet()
  await press('A12')
  await press(screen.getAllByRole('radio')[0]!)
  await submitSheet()
  expect(screen.queryByText('A12')).toBeNull() // The batch that was chosen last counts.

  await press(screen.getAllByText('扫码')[0]!)
  // The call doesn't come from a fired event, so `act` is needed for React to apply the updates it
  // causes.
  act(() => mockCamera!.onRead({data: code('81')}))
  await settle()
  // A function, so that the fields are looked up afresh after each change.
  const fields = () => screen.getAllByLabelText('录入追溯码')
  await type(fields()[1]!, code('82'))
  await type(fields()[2]!, code('83'))
  await press('提交')
  expect(screen.getByText('追溯码重复')).toBeOnTheScreen()
  await press('确定')
  await pass(500)
  // Three codes were sent and one was refused, so just one field is marked. Typing another code
  // there has to remove the mark.
  expect(screen.getAllByText('该追溯码已销售')).toHaveLength(1)
  await type(fields()[0]!, code('84'))
  expect(screen.queryByText('该追溯码已销售')).toBeNull()

  // The backend does the review, but the page never hears of it. The second press then has to find
  // the order changed instead of sending the review again.
  await sandbox.trouble('*/order/review', {does: 'lose-answer', times: 1})
  await press('提交')
  await press('提交')
  // A colleague may have checked or cancelled the order.
  expect(screen.getByText(/^FO\d+740200 知夏 已有变化，请查看最新状态$/)).toBeOnTheScreen()
  expect(screen.queryByText(/复核成功/)).toBeNull()
  await pass(2000)
  expect(stack()).toEqual(['Main', 'OrderManagement'])
  // The refused one and the one whose answer was lost. The incomplete form at the start and the
  // last press sent none.
  expect(sent('*/order/review')).toHaveLength(2)
  const {orders, soldTraceCodes} = await sandbox.getData()
  expect(orders[740200]).toMatchObject({isReviewed: true})
  // 81 was there from the start. The refused review added nothing, not even its good codes 82 and
  // 83; the later one added one code per piece, in the order of the pieces.
  expect(soldTraceCodes).toEqual(['81', '84', '82', '83'].map(code))
})

test('goods that a colleague has refunded meanwhile needn’t be checked, and the others keep what was entered', async () => {
  const {sent} = await openPage('OmsRefund', toCheck, {as})
  // The last piece is of the second kind, which the colleague leaves alone. Its entries have to
  // survive when the pieces before it disappear.
  await press(screen.getAllByText('请选择批号').at(-1)!)
  await fill('请输入批号(选填)优先取输入的批号', 'B1')
  await submitSheet()
  await type(screen.getAllByLabelText('录入追溯码').at(-1)!, code('82'))

  const refund = {applyType: 'ONLY_REFUND_NOT_SHIP', isRefundShipAmt: false}
  const lines = [{allotOrderLineId: 740201, refundNum: 2}]
  await change(() => partRefund({...refund, allotOrderId: toCheck.allotOrderId, partRefundLineTOList: lines}))
  await press('提交')
  expect(screen.getByText('商品有退款或变化，请核对')).toBeOnTheScreen()
  // The refunded goods stay in view until the staff confirm the message; only then are they taken
  // off the page.
  expect(screen.getByText('布洛芬缓释胶囊 0.3g×24粒')).toBeOnTheScreen()
  expect(sent('*/order/review')).toEqual([])
  await press('确定')
  await pass(500)
  expect(screen.queryByText('布洛芬缓释胶囊 0.3g×24粒')).toBeNull()
  await press('提交')
  // One entry and no more: both pieces of the first kind are gone, and the third piece has kept
  // its batch and code.
  expect(sent('*/order/review').map(({body}) => body)).toMatchObject([
    {thingsToCharge: [{lotIdModel: {lotId: 'B1'}, traceCode: code('82')}]},
  ])
})

test('staff who check goods by weight see that a colleague has refunded a part of them', async () => {
  const weighed = {...ofTwoKinds, from: 'WAIT_DELIVERY'}
  const {sent} = await openPage('OmsRefund', weighed, {
    as,
    async before(sandbox) {
      // Skips the first line and takes the second, which becomes the order's only one, so `x3` and
      // `x2` can each be found just once.
      const [, line] = (await sandbox.getData()).orders[740600]!.lines
      await sandbox.setData({orders: {740600: {lines: [{...line!, quantity: 3}]}}})
    },
  })
  expect(screen.getByText('x3')).toBeOnTheScreen()
  const refund = {applyType: 'ONLY_REFUND_NOT_SHIP', isRefundShipAmt: false}
  const lines = [{fulfillmentLineId: 740602, refundNum: 1}]
  // The line itself remains and only its quantity falls, from 3 to 2. Comparing the ids of the
  // lines wouldn't notice that.
  await change(() => partRefund({...refund, ...ofTwoKinds, partRefundLineTOList: lines}))
  await press('提交')
  expect(screen.getByText('商品有退款或变化，请核对')).toBeOnTheScreen()
  expect(sent('*/order/review')).toEqual([])
  await press('确定')
  await pass(500)
  expect(screen.getByText('x2')).toBeOnTheScreen()
})

test('goods can be checked, also after a lost request, although a colleague has just called the rider', async () => {
  const place = {storeId: 301, orderType: 'FLASH', tabType: 'WAIT_DELIVERY'}
  const {sandbox} = await openPage('OmsRefund', {...onItsWay, ...place, from: 'WAIT_DELIVERY'}, {as})
  await type(screen.getAllByLabelText('录入追溯码')[0]!, code('82'))
  // Set after the page has opened, so the goods are there and a code is entered. A failed reload
  // must leave both in place.
  await sandbox.trouble('*/reviewInfo', {does: 'offline', times: 2})
  await press('提交')
  expect(screen.getByText(/^网络连接失败.* FO\d+740700 /)).toBeOnTheScreen()
  expect(screen.getByDisplayValue(code('82'))).toBeOnTheScreen()
})

test('if a colleague has checked the goods meanwhile, the staff are back at the desk', async () => {
  const place = {storeId: 301, orderType: 'PICK_UP', tabType: 'WAIT_REVIEW'}
  const {sandbox, stack} = await openPage('OmsRefund', {...toCheck, ...place}, {as, over: ['OrderManagement']})
  // Changes the data without any request, so the page can learn of it only by asking when the
  // button is pressed.
  await sandbox.setData({orders: {740200: {isReviewed: true}}})
  await press('提交')
  expect(screen.getByText(/^FO\d+740200 .+ 已有变化，请查看最新状态$/)).toBeOnTheScreen()
  await pass(2000)
  expect(stack()).toEqual(['Main', 'OrderManagement'])
})

/** Opens the review of an order with a single piece. */
async function openReview({needsNoTraceCodes = false} = {}) {
  const place = {storeId: 301, orderType: 'PICK_UP', tabType: 'WAIT_REVIEW'}
  return openPage(
    'OmsRefund',
    {...toCheck, ...place},
    {
      as,
      over: ['OrderManagement'],
      async before(sandbox) {
        const [line] = (await sandbox.getData()).orders[740200]!.lines
        // Only the first line is kept, cut down to one piece, so tests can look up the batch and
        // the code field without an index.
        await sandbox.setData({orders: {740200: {lines: [{...line!, quantity: 1, needsNoTraceCodes}]}}})
      },
    },
  )
}

async function chooseBatch() {
  await press('请选择批号')
  await press(screen.getAllByRole('radio')[0]!)
  await submitSheet()
}

/**
 * Leaves a review that is ready to send: the batch is chosen and no trace code is required. The
 * next press of 提交 sends it.
 */
async function fillReview() {
  const page = await openReview({needsNoTraceCodes: true})
  await chooseBatch()
  return page
}

test('once a colleague has pressed 规则调整, no trace code is needed, and what is entered meanwhile stays', async () => {
  const {sandbox, sent} = await openReview()
  await change(() => goodsRuleChange({id: 740201}))
  // Keeps the reload open for a second, so that a code can be typed before its answer arrives. The
  // answer brings the new rule but mustn't overwrite the field.
  await sandbox.trouble('*/reviewInfo', {does: 'slow', ms: 1000, times: 1})
  await press('提交')
  await type(screen.getByLabelText('录入追溯码'), code('82'))
  await pass(1000)
  expect(screen.getByText(/^第1行批号未填写/)).toBeOnTheScreen()
  expect(screen.getByDisplayValue(code('82'))).toBeOnTheScreen()

  // Emptied on purpose: under the new rule the review has to go through with an empty code, and it
  // says so with `hasTraceCode: false`.
  await type(screen.getByLabelText('录入追溯码'), '')
  await chooseBatch()
  await press('提交')
  expect(screen.getByText(/^复核成功/)).toBeOnTheScreen()
  expect(sent('*/order/review')).toMatchObject([{body: {thingsToCharge: [{hasTraceCode: false, traceCode: ''}]}}])
})

test('staff who soon come back to a review find their entries, but not if the goods have changed or it is late', async () => {
  await openPage('OmsRefund', toCheck, {as, over: ['OrderManagement']})
  const entered = () => screen.queryByDisplayValue(code('82'))
  const comeBack = async (afterMs = 0) => {
    await press('返回')
    await pass(afterMs)
    await change(() => NavigationService.navigate('OmsRefund', toCheck))
  }
  const enter = () => type(screen.getAllByLabelText('录入追溯码').at(-1)!, code('82'))
  await enter()
  // An hour on the page itself doesn't make the entries expire. What counts is the time away: they
  // are still there after 5 minutes and gone after 15.
  await pass(60 * 60_000)
  await comeBack(5 * 60_000)
  expect(entered()).toBeOnTheScreen()
  await comeBack(15 * 60_000)
  expect(entered()).toBeNull()

  await enter()
  const refund = {applyType: 'ONLY_REFUND_NOT_SHIP', isRefundShipAmt: false}
  const lines = [{allotOrderLineId: 740201, refundNum: 1}]
  await change(() => partRefund({...refund, allotOrderId: toCheck.allotOrderId, partRefundLineTOList: lines}))
  // Comes back at once, so time can't be the reason that the entries are gone. It is the refunded
  // piece.
  await comeBack()
  expect(entered()).toBeNull()
})

// Only an explicit `isSuccess: true` counts as done. An empty object or null is a failure, and the
// staff stay on the page with the review.
test.each([
  {data: {isSuccess: true}, says: /^复核成功/, page: 'OrderManagement'},
  {data: {}, says: /^提交失败/, page: 'OmsRefund'},
  {data: null, says: /^提交失败/, page: 'OmsRefund'},
])('after the answer $data to a review, staff read $says', async ({data, says, page}) => {
  const {sandbox, shown} = await fillReview()
  await sandbox.trouble('*/order/review', {does: 'answer', data})
  await press('提交')
  expect(screen.getByText(says)).toBeOnTheScreen()
  // After a success the page is left with a delay. Without this wait, the two failures would pass
  // even if the page were about to close.
  await pass(2000)
  expect(shown().name).toBe(page)
})

test('staff who have left a review hear that its codes were refused, and which order it was', async () => {
  const {sandbox} = await fillReview()
  const refusal = {isSuccess: false, errorMsg: `${code('81')}:该追溯码已销售`}
  await sandbox.trouble('*/order/review', {does: 'slow', ms: 1000})
  // Both troubles apply to the same request: it takes a second and is then refused. That leaves
  // time to go back before the answer arrives.
  await sandbox.trouble('*/order/review', {does: 'answer', data: refusal})
  await press('提交')
  await press('返回')
  await pass(1000)
  expect(screen.getByText(/^追溯码重复 FO\d+740200 知夏$/)).toBeOnTheScreen()
})

test('only the first three of many pieces show until the list is unfolded', async () => {
  await openPage('OmsRefund', toCheck, {
    as,
    async before(sandbox) {
      const {lines} = (await sandbox.getData()).orders[740200]!
      await sandbox.setData({orders: {740200: {lines: lines.map((line) => ({...line, quantity: 5}))}}})
    },
  })
  // Two kinds with five pieces each show 3 + 3 fields. Unfolding the first gives 5 + 3 = 8.
  // Folding the second hides all of its pieces, not just those after the third, which leaves 5 +
  // 0.
  expect(screen.getAllByLabelText('录入追溯码')).toHaveLength(6)
  await press(screen.getAllByText('展开更多')[0]!)
  expect(screen.getAllByLabelText('录入追溯码')).toHaveLength(8)
  await press(screen.getAllByText('收起')[1]!)
  expect(screen.getAllByLabelText('录入追溯码')).toHaveLength(5)
})
