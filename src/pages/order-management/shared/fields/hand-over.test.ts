/*
 * Drives the forms that hand an order to a courier, a rider or the store's own staff, and checks
 * which requests reach the sandbox backend. The first tests cover what is filled in and sent. The
 * later ones change the order, or disturb the backend, between opening the form and submitting it,
 * and expect either one request or none. Waits matter throughout: the submit button takes no press
 * for the first 500 ms, and a page goes back about 2000 ms after success.
 */
import {screen} from '@testing-library/react-native'
import {postApiOrderSearch} from '@/api/order-management/orders'
import {chooseStore} from '@/pages/order-management/shared/chosen-store'
import {fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/**
 * The order desk lies beneath the form, so going back after a success has somewhere to land.
 */
const options = {as: mobiles.employee, over: ['OrderManagement' as const]}
/**
 * Names a parcel without its store and tab. The tests in which the order is looked up again use
 * `courier` below, which adds them.
 */
const parcel = {roleCategory: 'EXPRESS', allotOrderId: 1000741300}

/**
 * For tests that may submit soon after opening. The double-tap test calls `openPage` directly,
 * because it needs to press within this wait.
 */
const openForm: typeof openPage = async (...args) => {
  const page = await openPage(...args)
  await pass(500) // Until then its button takes no press.
  return page
}

test('a courier is called by the store’s rules, once', async () => {
  const {sandbox, sent, stack} = await openPage(
    'OrderManagement',
    {tab: 'EXPRESS'},
    {
      as: mobiles.employee,
      also: ['OrderCallExpress'],
      // The desk needs a chosen store before it opens. The sender expected at the end is that same
      // store, 303.
      before: () => chooseStore({id: 303}),
    },
  )
  await press(/^待呼叫快递/)
  // Several orders offer this button. The second one belongs to parcel 1000700900, which the
  // request must name.
  await press(screen.getAllByText('呼叫快递')[1]!)
  await pass(500)
  await press('提交')
  expect(screen.getByText('请选择承运商账号')).toBeOnTheScreen()
  await press(/^承运商账号 /)
  await press('松果速运到付')
  await press('提交')
  await press('提交') // The success message is shown at this moment.
  // The page stays for a while after the success, so that staff can read the message. The second
  // press above falls into this time.
  expect(stack()).toContain('OrderCallExpress')
  await pass(2000)
  expect(stack()).toEqual(['Main', 'OrderManagement'])

  // Read from the sandbox and not written out, so the expectation follows its sample data.
  const {name, mobile, address, detailAddress} = (await sandbox.getData()).shops[303]!
  // Comparing the whole list also proves that the second press sent nothing.
  expect(sent('*/callCourier').map(({body}) => body)).toEqual([
    expect.objectContaining({
      callType: 'BY_RULE',
      allotOrderId: 1000700900,
      senderName: name,
      senderMobile: mobile,
      senderAddress: `${address}${detailAddress}`,
      carrierAccountId: 811,
    }),
  ])
})

test('a courier that the staff have called themselves is sent with the parcel’s number', async () => {
  const {sent} = await openForm('OrderCallExpress', parcel, options)
  // An account is chosen under the rules first, so that there is something to leave out once the
  // staff switch to their own choice.
  await press(/^承运商账号 /)
  await press('松果速运到付')
  await press('手动选择')
  await press(/^承运商 /)
  await press('银杏快递')
  await press('提交')
  expect(screen.getByText('请填写快递单号')).toBeOnTheScreen()
  // The spaces at both ends and the one in the middle have to go: " YX 20 " is sent as "YX20".
  await fill('快递单号', ' YX 20 ')
  await press('提交')
  const [{body}] = sent('*/callCourier')
  expect(body).toMatchObject({callType: 'CUSTOM', carrierId: 8082, expressOrderCode: 'YX20'})
  expect(body).not.toHaveProperty('carrierAccountId')
})

// The known sender arrives after the staff have begun to type. Filling the other field from it
// would join one person's name with another person's number, so only the address may be taken
// over.
test.each([
  {field: '发货人', text: '林一', other: '联系方式'},
  {field: '联系方式', text: '13800001111', other: '发货人'},
])('a typed sender ($field) gets the store’s address, but nothing of the known one', async ({field, text, other}) => {
  await openPage('OrderCallExpress', parcel, {
    ...options,
    // Three seconds leave time to type before the answer comes.
    before: (sandbox) => sandbox.trouble('*/getDeliveryInfo', {does: 'slow', ms: 3000}),
  })
  await fill(field, text)
  await pass(3000)
  expect(screen.getByDisplayValue(text)).toBeOnTheScreen()
  // The field that nobody has typed in stays empty, although its known value has arrived by now.
  expect(screen.getByLabelText(other).props.value).toBe('')
  expect(screen.getByDisplayValue(/云栖仓储园/)).toBeOnTheScreen()
})

test('choosing another carrier drops the account of the last one', async () => {
  const {sandbox, sent} = await openForm('OmsCallRider', {roleCategory: 'FLASH', fulfilmentOrderId: 740600}, options)
  await press('手动呼叫')
  await press(/^承运商账号 /)
  // With neither a parcel nor a carrier there is nothing to load accounts for, so the sheet asks
  // for the carrier first.
  expect(screen.getByText('请选择承运商')).toBeOnTheScreen()
  await press('关闭')
  await press(/^承运商 /)
  await press('松果骑手')
  await press(/^承运商账号 /)
  await press('松果骑手门店账号')
  // With a slow answer, accounts kept from the previous carrier would stay in sight long enough to
  // be noticed below.
  await sandbox.trouble('*/getCarrierAccountList', {does: 'slow', ms: 3000})
  await press(/^承运商 /)
  await press('飞燕同城')
  // The form refuses this, because choosing the other carrier has emptied the account field.
  await press('提交')
  expect(screen.getByText('请选择承运商账号')).toBeOnTheScreen()
  await press(/^承运商账号 /)
  expect(screen.queryByText('松果骑手门店账号')).toBeNull()
  await pass(3000)
  await press('飞燕同城企业账号')
  await press('提交')
  expect(sent('*/callDeliveryRider').map(({body}) => body)).toEqual([
    expect.objectContaining({callType: 'CUSTOM', fulfilmentOrderId: 740600, carrierId: 8084, carrierAccountId: 840}),
  ])
})

// The carrier is chosen and then hidden by the switch back to the rules. Its value must not slip
// into the request.
test('calling a rider by the rules sends no carrier, even if one was chosen before', async () => {
  const {sent} = await openForm('OmsCallRider', {roleCategory: 'FLASH', fulfilmentOrderId: 740600}, options)
  await press('手动呼叫')
  await press(/^承运商 /)
  await press('松果骑手')
  await press('按规则呼叫')
  await press('提交')
  const [{body}] = sent('*/callDeliveryRider')
  expect(body).toMatchObject({callType: 'BY_RULE', fulfilmentOrderId: 740600})
  expect(body).not.toHaveProperty('carrierId')
})

// The press comes before the button has settled. Since calling by the rules needs no input,
// nothing else would stop the second tap from calling a rider.
test('a double tap at the desk opens the form, but calls no rider', async () => {
  const {sent} = await openPage('OmsCallRider', {roleCategory: 'FLASH', fulfilmentOrderId: 740600}, options)
  await press('提交')
  expect(sent('*/callDeliveryRider')).toEqual([])
})

test('riders can take over an order from the store’s staff', async () => {
  const {sent} = await openForm(
    'OmsSelfToExpress',
    {roleCategory: 'FLASH', fulfilmentOrderId: 740900},
    {
      ...options,
      // The order must already be with the store's own staff when the form opens, or there would
      // be nothing to take over.
      before: (sandbox) => sandbox.setData({orders: {740900: {carrier: {name: '门店配送员', isOwnStaff: true}}}}),
    },
  )
  await press(/^承运商 /)
  await press('松果骑手')
  await press(/^承运商账号 /)
  await press('松果骑手企业账号')
  await press('提交')
  expect(sent('*/selfToExpressDelivery')).toMatchObject([
    {body: {callType: 'CUSTOM', fulfilmentOrderId: 740900, carrierId: 8083, carrierAccountId: 830}},
  ])
})

test('whoever delivers an order needs a valid name and phone number', async () => {
  const {sent, stack} = await openForm('OmsSelfDistribution', {id: 740600}, options)
  // Each row breaks one more rule than can be seen at a glance: 21 characters are one too many,
  // while 20 pass, so the third row fails by its number alone. That number has 11 digits but a
  // wrong beginning, and the last one has only 10 digits.
  for (const {name, mobile, fault} of [
    {name: '', mobile: '', fault: '请输入姓名'},
    {name: '一'.repeat(21), mobile: '19900001111', fault: '请输入20个字符以内的姓名'},
    {name: '一'.repeat(20), mobile: '12900001111', fault: '请输入正确的联系方式'},
    {name: '林一', mobile: '1990000111', fault: '请输入正确的联系方式'},
  ]) {
    await fill('配送员', name)
    await fill('联系方式', mobile)
    await press('提交')
    expect(screen.getByText(fault)).toBeOnTheScreen()
    // The last two rows expect the same message. Without the pause, the one left over from the
    // third row could pass for that of the fourth.
    await pass(4000)
  }
  // The name is still there from the last row, so correcting the number is enough.
  await fill('联系方式', '19900001111')
  await press('提交')
  await pass(2000)
  expect(sent('*/selfDelivery')).toMatchObject([
    {body: {fulfilmentOrderId: 740600, expressDriverName: '林一', expressDriverPhone: '19900001111'}},
  ])
  expect(stack()).toEqual(['Main', 'OrderManagement'])
})

// With `toSelf` the same form sends to another endpoint than for an order that no rider has yet.
test('the store’s staff can take over an order from a rider', async () => {
  const {sent} = await openForm('OmsSelfDistribution', {id: 740700, toSelf: true}, options)
  await fill('配送员', '林一')
  await fill('联系方式', '19900001111')
  await press('提交')
  expect(sent('*/expressToSelfDelivery')).toHaveLength(1)
})

test('after a lost answer, a call for a courier or rider isn’t reported as done: it may be a colleague’s', async () => {
  const lost = (path: string): Options => ({
    ...options,
    // Only one answer gets lost, so the look at the order afterwards succeeds and finds it
    // changed.
    before: (sandbox) => sandbox.trouble(path, {does: 'lose-answer', times: 1}),
  })
  const submit = async () => {
    await press('提交')
    // The message says that the order has changed, not that the call was made, because the page
    // can't tell whose call it was.
    expect(screen.getByText(/^FO\d+ 宋知夏 已有变化，请查看最新状态$/)).toBeOnTheScreen()
    await pass(2000)
  }
  // `courier` is declared further down. That works because a test's body runs only after the whole
  // module has been evaluated.
  const first = await openForm('OrderCallExpress', courier, lost('*/callCourier'))
  await press(/^承运商账号 /)
  await press('松果速运到付')
  await submit()
  expect(first.stack()).toEqual(['Main', 'OrderManagement'])

  const rider = {fulfilmentOrderId: 740600, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_DELIVERY'}
  const second = await openForm('OmsCallRider', rider, lost('*/callDeliveryRider'))
  await submit()
  expect(second.stack()).toEqual(['Main', 'OrderManagement'])
})

test('an order is handed over only once the staff have seen its number, buyer and goods', async () => {
  const order = {fulfilmentOrderId: 740600, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_DELIVERY'}
  const {sandbox, sent} = await openForm('OmsCallRider', order, {
    ...options,
    // The first search fails, so the form opens without the order's facts.
    before: (sandbox) => sandbox.trouble('*/order/search', {does: 'fail', times: 1}),
  })
  await sandbox.trouble('*/order/search', {does: 'slow', ms: 1000})
  // This press only loads the order again, which takes 1000 ms here. Nothing may be sent until the
  // staff have seen the result.
  await press('提交')
  await pass(1500)
  expect(sent('*/callDeliveryRider')).toEqual([])
  expect(screen.getByText('页面已更新，请核对后再操作')).toBeOnTheScreen()
  for (const fact of [/^FO\d+740600$/, '宋知夏', /^无糖燕麦饼干 200g 等2件/])
    expect(screen.getByText(fact)).toBeOnTheScreen()
  // The order is known now, so this press may send. It is compared with a new search first, which
  // is slow as well, hence the wait.
  await press('提交')
  await pass(1000)
  expect(sent('*/callDeliveryRider')).toHaveLength(1)
})

test('no rider is called for goods that a colleague refunds meanwhile', async () => {
  const order = {fulfilmentOrderId: 740600, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_DELIVERY'}
  const {sandbox, sent} = await openForm('OmsCallRider', order, options)
  const [line] = (await sandbox.getData()).orders[740600]!.lines
  // Only the first line of goods remains, as if a colleague had refunded the rest after the form
  // was opened.
  await sandbox.setData({orders: {740600: {lines: [line!]}}})
  await press('提交')
  expect(screen.getByText(/^商品有退款或变化，请核对 FO\d+740600 宋知夏$/)).toBeOnTheScreen()
  expect(sent('*/callDeliveryRider')).toEqual([])
  expect(screen.getByText('无糖燕麦饼干 200g x1')).toBeOnTheScreen()
  // After showing a change the button stays busy for the length of a double tap. A press within
  // that time would do nothing.
  await pass(500)
  await press('提交')
  expect(sent('*/callDeliveryRider')).toHaveLength(1)
})

/**
 * The parcel together with its place at the desk, which the page needs to find the order and
 * compare it before sending.
 */
const courier = {...parcel, storeId: 303, orderType: 'EXPRESS', tabType: 'WAIT_DELIVERY'}

test('a courier is called only once the staff have read the address, and that it has changed since', async () => {
  const {sandbox, sent} = await openForm('OrderCallExpress', courier, options)
  expect(screen.getByText('上海市黄浦区梧桐里小区3号楼602室')).toBeOnTheScreen()
  await chooseAccount()
  // The address is shown as one text without separators: district, place and detail make up the
  // line expected below.
  const address = {districtList: [{name: '上海市'}], poi: '望潮大厦', detail: '18层前台'}
  await sandbox.setData({orders: {741300: {address}}})
  await press('提交')
  // The second tap of a double tap. It must not confirm an address that has only just appeared.
  await press('提交')
  expect(screen.getByText(/^收货地址有变化，请核对地址和商品 FO\d+741300 宋知夏$/)).toBeOnTheScreen()
  expect(screen.getByText('上海市望潮大厦18层前台')).toBeOnTheScreen()
  expect(sent('*/callCourier')).toEqual([])
  await pass(500)
  await press('提交')
  expect(sent('*/callCourier')).toHaveLength(1)
})

// The answers are used up in order, and a refused press takes two: one for the comparison and one
// for loading the order again. In the second row, press 1 compares with the new address and then
// fails to load it, so the staff haven't seen it. Press 2 finds the difference again and shows it.
// Press 3 no longer compares the address and sends. In the third row the failed comparison uses up
// the only answer, and press 2 finds the order unchanged.
test.each([
  {what: 'a backend that encrypts it anew each time', answers: ['密文二', '密文三', '密文四'], presses: 2},
  {what: 'a new one that the page can’t show at first', answers: ['新址', null, '新址', '新址', '新址'], presses: 3},
  {what: 'a comparison that fails', answers: [null], presses: 2},
])('the address holds a courier up until the staff have been shown it: $what', async ({answers, presses}) => {
  const {sandbox, sent} = await openForm('OrderCallExpress', courier, options)
  await chooseAccount()
  // Real rows serve as the template, so that nothing but the address differs from what the page
  // has loaded.
  const found = await postApiOrderSearch({storeId: 303, orderType: 'EXPRESS', tabType: 'WAIT_DELIVERY'})
  for (const buyerDetailAddress of answers) {
    const data = {...found, data: found!.data!.map((row) => ({...row, buyerDetailAddress}))}
    // Null stands for a search that fails.
    const does = buyerDetailAddress ? ({does: 'answer', data} as const) : ({does: 'fail', message: '系统繁忙'} as const)
    await sandbox.trouble('*/order/search', {...does, times: 1})
  }
  for (let count = 1; count <= presses; count++) {
    // Checked before each press, so that a request sent too early is noticed at the press that
    // caused it.
    expect(sent('*/callCourier')).toEqual([])
    await press('提交')
    // Messages of earlier presses may still be on the screen, so the last one counts.
    if (count < presses) expect(screen.getAllByText(/^(收货地址有变化|系统繁忙)/).at(-1)).toBeOnTheScreen()
    await pass(500)
  }
  expect(sent('*/callCourier')).toHaveLength(1)
})

test('a parcel is handed over once, although the answer got lost and its order still waits for a check', async () => {
  // An order on this tab stays there until it is checked. The tab alone therefore can't show that
  // the courier has been called.
  const {sandbox, sent} = await openForm('OrderCallExpress', {...courier, tabType: 'WAIT_REVIEW'}, options)
  await chooseAccount()
  await sandbox.trouble('*/callCourier', {does: 'slow', ms: 1000})
  // Together with the delay above, the answer is lost only after a second, which leaves time to
  // cut off the search as well.
  await sandbox.trouble('*/callCourier', {does: 'lose-answer'})
  await press('提交')
  await sandbox.trouble('*/order/search', {does: 'offline'}) // So the staff don't read that the courier was called.
  await pass(1000)
  await sandbox.endTrouble()
  // Sending again would call a second courier. The order is read first, now that the backend can
  // be reached, and turns out to have changed.
  await press('提交')
  expect(screen.getByText(/^FO\d+741300 宋知夏 已有变化，请查看最新状态$/)).toBeOnTheScreen()
  expect(sent('*/callCourier')).toHaveLength(1)
})

test('nor does anybody set off with such goods if the order has also moved to the next tab', async () => {
  const order = {id: 740700, toSelf: true, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_NOTICE'}
  const {sandbox, sent} = await openForm('OmsSelfDistribution', order, options)
  await fill('配送员', '林一')
  await fill('联系方式', '19900001111')
  const {lines, steps} = (await sandbox.getData()).orders[740700]!
  // A copy of the latest step with the next stage, which takes the order off the tab where the
  // form was opened.
  const accepted = {...steps.at(-1)!, stage: 'PENDING_CARRIER_PICK' as const}
  // Goods and stage change at once, so the page can't rely on finding the order at its old place
  // to notice the smaller quantity.
  await sandbox.setData({orders: {740700: {lines: [{...lines[0]!, quantity: 1}], steps: [...steps, accepted]}}})
  await press('提交')
  expect(screen.getByText(/已有变化，请查看最新状态$/)).toBeOnTheScreen()
  expect(sent('*/expressToSelfDelivery')).toEqual([])
})

/**
 * The tab of orders that still wait for a check. A colleague's check takes an order off it, and
 * the hand-over has to remain possible nevertheless.
 */
const toReview = {roleCategory: 'FLASH', storeId: 301, orderType: 'FLASH', tabType: 'WAIT_REVIEW'}

async function enterDeliverer() {
  await fill('配送员', '林一')
  await fill('联系方式', '19900001111')
}

/**
 * For a parcel whose courier the rules choose, the account is the only thing left to fill in.
 */
async function chooseAccount() {
  await press(/^承运商账号 /)
  await press('松果速运到付')
}

const openOwnDelivery = (id: number) => openForm('OmsSelfDistribution', {...toReview, id}, options)
const openTakeOver = (id: number) => openForm('OmsSelfDistribution', {...toReview, id, toSelf: true}, options)

test.each([
  {id: 740600, path: 'selfDelivery', open: () => openOwnDelivery(740600), enter: enterDeliverer},
  {id: 740700, path: 'expressToSelfDelivery', open: () => openTakeOver(740700), enter: enterDeliverer},
  {id: 740800, path: 'expressToSelfDelivery', open: () => openTakeOver(740800), enter: enterDeliverer},
  {
    id: 740600,
    path: 'callDeliveryRider',
    open: () => openForm('OmsCallRider', {...toReview, fulfilmentOrderId: 740600}, options),
    // Nothing to enter, because the rules choose the rider by default.
    enter: () => {},
  },
  {
    id: 741300,
    path: 'callCourier',
    // The later values win: role, store and order type are those of the parcel, and only the tab
    // remains from `toReview`.
    open: () => openForm('OrderCallExpress', {...toReview, ...parcel, storeId: 303, orderType: 'EXPRESS'}, options),
    enter: chooseAccount,
  },
])('$path ($id) can be sent, and repeated, after a colleague has checked the goods', async (row) => {
  const {sandbox, sent, stack} = await row.open()
  await row.enter()
  await sandbox.setData({orders: {[row.id]: {isReviewed: true}}})
  // A refusal with a message, unlike a lost answer, leaves the order as it was, so the staff may
  // simply press again.
  await sandbox.trouble(`*/${row.path}`, {does: 'fail', message: '系统繁忙', times: 1})
  await press('提交')
  expect(screen.getByText(/^系统繁忙 FO/)).toBeOnTheScreen()
  await press('提交')
  await pass(2000)
  // The refused request and the repeated one.
  expect(sent(`*/${row.path}`)).toHaveLength(2)
  expect(stack()).toEqual(['Main', 'OrderManagement'])
})

// The check alone must not block the hand-over, as the test above shows. Each of these changes
// comes on top of it and has to block it.
test.each([
  {what: 'a rider has fetched the goods', order: {steps: [{stage: 'CARRIER_DELIVERING' as const, at: 0}]}},
  {what: 'the order was cancelled', order: {cancelledAt: 1}},
  {what: 'another store has it', order: {shopId: 302}},
])('after the check, staff can’t take over an order from a rider if $what', async ({order}) => {
  const {sandbox, sent} = await openTakeOver(740700)
  await enterDeliverer()
  await sandbox.setData({orders: {740700: {isReviewed: true, ...order}}})
  await press('提交')
  expect(screen.getByText(/已有变化，请查看最新状态$/)).toBeOnTheScreen()
  expect(sent('*/expressToSelfDelivery')).toEqual([])
})

test('an order that a colleague has handled meanwhile can’t be handed over', async () => {
  const order = {fulfilmentOrderId: 740600, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_DELIVERY'}
  // The link names store 301, but the order has moved to store 302 before the page opens, so the
  // search finds nothing.
  const before: Options['before'] = (sandbox) => sandbox.setData({orders: {740600: {shopId: 302}}})
  await openPage('OmsCallRider', order, {...options, before})
  expect(screen.getByText('没有找到这笔订单')).toBeVisible()
  // Without an order the page has neither the form nor its button, so nothing can be submitted.
  expect(screen.queryByText('提交')).toBeNull()
})

test('nor does it matter if the sender of such an order comes late', async () => {
  const order = {...parcel, storeId: 303, orderType: 'EXPRESS', tabType: 'WAIT_DELIVERY'}
  const before: Options['before'] = async (sandbox) => {
    await sandbox.setData({orders: {741300: {shopId: 302}}})
    // The sender arrives when the page already shows that there is no order, and there is no form
    // left to fill in.
    await sandbox.trouble('*/getDeliveryInfo', {does: 'slow', ms: 1000})
  }
  await openPage('OrderCallExpress', order, {...options, before})
  await pass(1000)
  expect(screen.getByText('没有找到这笔订单')).toBeVisible()
})
