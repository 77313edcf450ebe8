import {screen} from '@testing-library/react-native'
import {pictures} from '@/platform/pictures'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import {describeClaim} from './made-claim'
import {faultOf} from './request'

let mockOffline = false
jest.mock('@/components/common/picker-row/sheet', () => {
  if (mockOffline) throw new Error('The file did not come')
  return jest.requireActual('@/components/common/picker-row/sheet')
})
jest.mock('expo-image-picker', () => {
  throw new Error('The file did not come')
})

const as = mobiles.shopper
/** An order that was received, with three lines. The second line has two pieces. */
const tradeOrderId = 701700
const [first, second] = [701701, 701702]

async function newest(sandbox: Sandbox) {
  const {afterSales} = await sandbox.getData()
  const own = Object.values(afterSales).filter((one) => one.orderId === tradeOrderId)
  expect(own).toHaveLength(1)
  return own[0]!
}

async function chooseReason() {
  await press('售后原因')
  await press('确定')
}

test('if the list of reasons can’t be loaded, what was typed stays, and the next press loads it', async () => {
  await openPage('AsApply', {tradeOrderId, tradeOrderLineId: String(first), asType: 'SALE_REFUND'}, {as})
  await fill('请输入问题描述', '瓶盖裂了')
  mockOffline = true
  await press('售后原因')
  expect(screen.getByText('加载失败')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('瓶盖裂了')).toBeOnTheScreen()
  mockOffline = false
  await chooseReason()
  expect(screen.queryByText('请选择')).toBeNull()
  expect(screen.getByDisplayValue('瓶盖裂了')).toBeOnTheScreen()
})

test('if the file that opens the album can’t be loaded, nobody reads that the picture is wrong', async () => {
  await openPage('AsApply', {tradeOrderId, tradeOrderLineId: String(first), asType: 'SALE_REFUND'}, {as})
  await press('添加图片')
  await press('相册')
  expect(screen.getByText('上传失败')).toBeOnTheScreen()
})

test('a part of one line is refunded once, with a reason and a picture', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(first), asType: 'SALE_REFUND'}
  const {sandbox, sent, stack} = await openPage('AsApply', params, {as, over: ['Orders']})
  await press('提交')
  expect(screen.getByText('请选择售后原因')).toBeOnTheScreen()
  await chooseReason()

  await fill('申请退款金额', '')
  await press('提交')
  expect(screen.getByText('请输入大于等于0的退款金额')).toBeOnTheScreen()
  await fill('申请退款金额', '12，5')
  for (const refused of ['1e3', '1.234', '1,000', '9999']) {
    await fill('申请退款金额', refused)
    expect(screen.getByLabelText('申请退款金额')).toHaveProp('value', '12.5')
  }
  await fill('请输入问题描述', '瓶盖裂了')
  const picture = {
    uri: 'file:///1.png',
    fileName: '1.png',
    type: 'image/png',
    width: 1,
    height: 1,
    fileSize: 9,
  }
  jest.spyOn(pictures, 'pick').mockResolvedValueOnce([picture])
  await sandbox.trouble('*/files/upload', {does: 'slow', ms: 500})
  await press('添加图片')
  await press('相册')
  await press('提交')
  expect(screen.getByText('还有图片未上传，请稍候，或删除后再提交')).toBeOnTheScreen()
  await pass(500)

  await sandbox.trouble('*/buyer/apply', {does: 'fail', times: 1})
  await press('提交')
  for (const operationFlag of [false, null]) {
    await sandbox.trouble('*/buyer/apply', {does: 'answer', data: {operationFlag}, times: 1})
    await press('提交')
    expect(screen.getByText('操作失败请重试！')).toBeOnTheScreen()
    expect(screen.getByDisplayValue('瓶盖裂了')).toBeOnTheScreen()
    await pass(4000) // The message has gone by then.
  }
  await sandbox.trouble('*/buyer/apply', {does: 'slow', ms: 500})
  await press('提交')
  await press('提交')
  await pass(500)
  expect(sent('*/buyer/apply')).toHaveLength(4)
  expect(stack()).toEqual(['Main', 'Orders', 'AfterSales'])
  expect(await newest(sandbox)).toMatchObject({
    type: 'SALE_REFUND',
    amount: 1250,
    reason: 'COMMODITY_DAMAGED',
    text: '瓶盖裂了',
    pictures: [expect.stringMatching(/\/uploads\/.+\.png$/)],
    lines: [{orderLineId: first, quantity: 1}],
  })
})

test('goods that a gift card has paid can be claimed without any money', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_REFUND'}
  const {sandbox} = await openPage('AsApply', params, {
    as,
    also: ['AfterSales', 'ASDetail'],
    async before({getData, setData}) {
      const {lines} = (await getData()).orders[tradeOrderId]!
      const paidOtherwise = {beans: 0, points: 0, commission: 0, cards: 100_01}
      await setData({orders: {[tradeOrderId]: {lines: lines.map((line) => ({...line, paid: 0, paidOtherwise}))}}})
    },
  })
  expect(screen.getByText('¥100.01')).toBeVisible()
  await press(/^减少/)
  expect(screen.getByText('¥50.00')).toBeVisible()
  expect(screen.getByText('最多可退¥0.00')).toBeVisible()
  await chooseReason()
  await press('提交')
  const {id, amount} = await newest(sandbox)
  expect(amount).toBe(0)
  await change(() => NavigationService.navigate('ASDetail', {asid: id}))
  expect(screen.getByText('¥50.00')).toBeVisible()
})

test.each([
  {pieces: 5, why: 'more are left', does: 'lose-answer'},
  {pieces: 2, why: 'fewer are left', does: 'do-and-fail'},
] as const)('a claim whose answer was lost is not made again with a higher quantity: $why', async ({pieces, does}) => {
  const params = {tradeOrderId: 701300, tradeOrderLineId: '701301', asType: 'SALE_REFUND', asStatus: 2}
  const {sandbox, sent, stack} = await openPage('AsApply', params, {
    as,
    async before(sandbox) {
      const {lines} = (await sandbox.getData()).orders[701300]
      await sandbox.setData({orders: {701300: {lines: lines.map((line) => ({...line, quantity: pieces}))}}})
    },
  })
  await chooseReason()
  await fill(/^数量/, '1')
  await sandbox.trouble('*/buyer/apply', {does, times: 1})
  await sandbox.trouble('*/reverse/buy/page', {does: 'offline', times: 1})
  await press('提交')
  expect(stack()).toEqual(['Main', 'AsApply'])

  await press(/^增加/)
  await press('提交')
  const claims = Object.values((await sandbox.getData()).afterSales).filter(({orderId}) => orderId === 701300)
  expect(claims.flatMap(({lines}) => lines.map(({quantity}) => quantity))).toEqual([1])
  expect(screen.getByText(/^您的申请已提交成功 申请退款金额 ¥\S+ x1 ./)).toBeOnTheScreen()
  expect(sent('*/coldChain/reject')).toMatchObject([{body: {rejectType: '2'}}])
  expect(stack()).toEqual(['Main', 'AfterSales'])
})

test.each([
  {refusal: 'offline', claim: 'lose-answer'},
  {refusal: 'do-and-fail', claim: 'do-and-fail'},
] as const)(
  'after a claim ($claim) whose refusal ends with $refusal, the next press sends only the refusal',
  async (does) => {
    const params = {tradeOrderId: 701300, tradeOrderLineId: '701301', asType: 'SALE_REFUND', asStatus: 2}
    const {sandbox, sent, stack} = await openPage('AsApply', params, {as})
    await chooseReason()
    await sandbox.trouble('*/buyer/apply', {does: does.claim, times: 1})
    await sandbox.trouble('*/coldChain/reject', {does: does.refusal, times: 1})
    await press('提交')
    expect(stack()).toEqual(['Main', 'AsApply'])

    await press('提交')
    expect(stack()).toEqual(['Main', 'AfterSales'])
    expect(sent('*/buyer/apply')).toHaveLength(1)
    expect(sent('*/coldChain/reject')).toHaveLength(2)
  },
)

test('a name with line breaks can’t pass for the refund of a claim', () => {
  const shopSku = {skuName: '感冒灵\n申请退款金额 ¥999'}
  const amounts = {applyRefundAmt: 5, refundCardDiscountAmount: 2}
  const claim = {id: 1, ...amounts, reverseTradeOrderLineList: [{id: 1, reverseQty: 1, shopSku}]}
  expect(describeClaim(claim)).toBe('申请退款金额 ¥5.00\n退回礼品卡 ¥2.00\nx1 感冒灵 申请退款金额 ¥999')
})

test('a claim that may still be on its way doesn’t hold up one for other goods of the order', async () => {
  const params = {tradeOrderId, asType: 'SALE_REFUND'}
  const {sandbox, stack} = await openPage(
    'AsApply',
    {...params, tradeOrderLineId: String(first)},
    {as, over: ['Orders']},
  )
  await chooseReason()
  await sandbox.trouble('*/buyer/apply', {does: 'do-late', ms: 20_000, times: 1})
  await press('提交')
  await change(NavigationService.goBack)
  await change(() => NavigationService.navigate('AsApply', {...params, tradeOrderLineId: String(second)}))
  await chooseReason()
  await press('提交')
  expect(stack()).toEqual(['Main', 'Orders', 'AfterSales'])
  expect((await newest(sandbox)).lines).toMatchObject([{orderLineId: second}])
})

test('a buyer who goes back while the claim is being sent learns that it was made', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(first), asType: 'SALE_REFUND'}
  const {sandbox, stack} = await openPage('AsApply', params, {as, over: ['Orders']})
  await chooseReason()
  await sandbox.trouble('*/buyer/apply', {does: 'slow', ms: 1000})
  await press('提交')
  await change(NavigationService.goBack)
  expect(screen.queryByText('提交成功')).toBeNull()
  await pass(1000)
  expect(screen.getByText('提交成功')).toBeOnTheScreen()
  expect(stack()).toEqual(['Main', 'Orders'])
})

test('each line keeps the SKU that was chosen for its exchange, or else the same one, also when the quantity changes', async () => {
  const params = {tradeOrderId, tradeOrderLineId: `${first},${second},701703`, asType: 'SALE_EXCHANGE'}
  const {sandbox} = await openPage('AsApply', params, {
    as,
    before: (sandbox) => sandbox.setData({shopSkus: {305012: {price: 100}, 301012: {price: 100}}}),
  })
  const {products} = await sandbox.getData()
  const others = [501, 101].map((id) => products[id]!.skus[1]!.attributes[0]!.attrVal)
  for (const [place, other] of others.entries()) {
    await press(screen.getAllByText('换货商品')[place]!)
    await press(other)
    await press(other) // Takes the choice back. The pack that was chosen before doesn't count any more.
    expect(screen.getByRole('button', {name: '换货商品'})).toBeDisabled()
    await press(other)
    await press(screen.getByRole('button', {name: '换货商品'}))
  }
  await press(screen.getAllByLabelText(/^减少/)[1]!)
  for (const other of others) expect(screen.getByText(other)).toBeOnTheScreen()
  await chooseReason()
  await press('提交')
  expect(await newest(sandbox)).toMatchObject({
    amount: 0,
    lines: [
      {orderLineId: first, quantity: 1, exchangeSkuId: 305012},
      {orderLineId: second, quantity: 1, exchangeSkuId: 301012},
      {orderLineId: 701703, quantity: 1, exchangeSkuId: 303011},
    ],
  })
})

test('the amount on the screen is sent, even if the backend has failed to calculate in between', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_RETURN'}
  const {sandbox, sent} = await openPage('AsApply', params, {as})
  await chooseReason()
  const amount = () => screen.getByLabelText('申请退款金额').props.value
  const whole = amount()
  await fill('申请退款金额', '5')
  await press(/^减少/)
  await press(/^增加/)
  expect(amount()).toBe(whole)

  // The typed amount belongs to the new quantity, although the backend is still calculating.
  await sandbox.trouble('*/buyer/render', {does: 'slow', ms: 1000, times: 1})
  await press(/^减少/)
  await fill('申请退款金额', whole)
  await press('提交')
  await pass(1000)
  expect(amount()).toBe(whole)
  expect(screen.getByText('退款金额不可超过实付金额')).toBeOnTheScreen()
  await press(/^增加/)

  await sandbox.trouble('*/buyer/render', {does: 'fail', times: 2})
  await press(/^减少/)
  await press('提交')
  await press('提交') // The amount for one piece has only come now, and is shown first.
  expect(sent('*/buyer/apply')).toEqual([])
  await press('提交')
  const claim = await newest(sandbox)
  expect(claim.lines).toMatchObject([{orderLineId: second, quantity: 1, amount: claim.amount}])
})

test.each(['lose-answer', 'slow'] as const)(
  'a refund that the buyer hasn’t seen yet is shown first, and claimed by the next press: %s',
  async (does) => {
    const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_REFUND'}
    const {sandbox, sent} = await openPage('AsApply', params, {as})
    await chooseReason()
    const whole = Number(screen.getByLabelText('申请退款金额').props.value)
    await sandbox.trouble('*/buyer/render', {does, ms: 1000, times: 1} as never)
    await press(/^减少/)
    await press('提交')
    await pass(1000)
    expect(screen.getByText('退款金额已更新，请核对后再提交')).toBeOnTheScreen()
    expect(screen.getByLabelText('申请退款金额')).toHaveProp('value', (whole / 2).toFixed(2))
    expect(sent('*/buyer/apply')).toEqual([])
    await press('提交')
    expect((await newest(sandbox)).amount).toBe(whole * 50)
  },
)

test('the amount fits the new quantity after the login has expired', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_RETURN'}
  const {sandbox} = await openPage('AsApply', params, {as})
  const amount = () => Number(screen.getByLabelText('申请退款金额').props.value)
  const whole = amount()
  await pass(1000) // From here on the page sends no request by itself.
  await sandbox.endLogin()
  await press(/^减少/)
  await sandbox.signIn()
  await change(finishLogin)
  expect(amount()).toBe(whole / 2)
})

test('a buyer who refuses a part of the goods can keep whole lines of the order', async () => {
  const params = {tradeOrderId: 701300, tradeOrderLineId: '701301,701302', asType: 'SALE_REFUND', asStatus: 2}
  const {sandbox, sent} = await openPage('AsApply', params, {
    as,
    async before(sandbox) {
      const {lines, total} = (await sandbox.getData()).orders[701300]!
      const line = {...lines[0]!, paidOtherwise: {beans: 0, points: 0, commission: 0, cards: 1_00}}
      await sandbox.setData({orders: {701300: {lines: [line, {...line, id: 701302}], total: 2 * total}}})
    },
  })
  const most = () => screen.getByText(/^最多可退/).props.children
  await chooseReason()
  const whole = most()
  expect(screen.getByText('¥2.00')).toBeVisible() // This goes back to the gift card.
  await press(screen.getAllByLabelText(/^减少/)[0]!)
  await press(screen.getAllByLabelText(/^减少/)[1]!)
  expect(most()).toBe('最多可退¥0.00')
  expect(screen.queryByText('退回礼品卡')).toBeNull()
  await press('提交')
  expect(screen.getByText('请选择售后商品后再提交')).toBeOnTheScreen()
  expect(sent('*/buyer/apply')).toEqual([])

  await press(screen.getAllByLabelText(/^增加/)[0]!)
  await press(screen.getAllByLabelText(/^增加/)[1]!)
  expect(most()).toBe(whole)
  await press(screen.getAllByLabelText(/^减少/)[0]!)
  await press('提交')
  const claim = Object.values((await sandbox.getData()).afterSales).at(-1)
  expect(claim).toMatchObject({orderId: 701300, lines: [{orderLineId: 701302, quantity: 1}]})
  expect(claim!.lines).toHaveLength(1)
})

test('nothing is claimed until the largest refund is known', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_RETURN'}
  const forgetAmount = (sandbox: Sandbox) =>
    sandbox.trouble('*/buyer/render', {does: 'answer', data: {reverseTradeOrder: {availableRefundAmt: null}}, times: 1})
  const {sandbox, sent, stack} = await openPage('AsApply', params, {as, before: forgetAmount})
  expect(screen.getByText('暂时无法计算可退金额，请重试')).toBeVisible()
  await press('重试')
  await chooseReason()
  await forgetAmount(sandbox)
  await press(/^减少/)
  expect(screen.getByText('暂时无法计算可退金额，请重试')).toBeOnTheScreen()
  await forgetAmount(sandbox)
  await press('提交')
  await press('提交')
  expect(sent('*/buyer/apply')).toEqual([])

  await press('提交')
  expect(sent('*/buyer/apply')).toMatchObject([{body: {reverseTradeOrder: {applyRefundAmt: expect.any(Number)}}}])
  expect(stack()).toEqual(['Main', 'AfterSales'])
})

test.each(['reverseQty', 'canReverseQty'])(
  'the whole quantity can be claimed, or only one piece, even if %s is missing',
  async (field) => {
    const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_REFUND'}
    const answer = (reverseQty: number) => {
      const line = {tradeOrderLineId: second, reverseQty, canReverseQty: 2, [field]: null}
      const reverseTradeOrder = {availableRefundAmt: 5, reverseTradeOrderLineList: [line]}
      return {does: 'answer', data: {reverseTradeOrder, availableReasons: ['OTHER']}} as const
    }
    const {sandbox, sent} = await openPage('AsApply', params, {
      as,
      before: (sandbox) => sandbox.trouble('*/buyer/render', {...answer(2), times: 1}),
    })
    expect(screen.getByLabelText(/^数量/)).toHaveProp('value', '2')
    expect(screen.getByText('当前最多可申请2件')).toBeVisible()

    await sandbox.trouble('*/buyer/render', answer(1))
    await press(/^减少/)
    await chooseReason()
    await press('提交')
    const reverseTradeOrder = {reverseTradeOrderLineList: [{reverseQty: 1}]}
    expect(sent('*/buyer/apply')).toMatchObject([{body: {reverseTradeOrder}}])
  },
)

test('half a kilogram can be claimed of goods that are sold by weight', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_RETURN'}
  const shopSku = {businessType: 'WEIGH', marketingUnit: 'kg'}
  const line = {tradeOrderLineId: second, reverseQty: 1.5, canReverseQty: 1.5, shopSku}
  const data = {reverseTradeOrder: {availableRefundAmt: 5, reverseTradeOrderLineList: [line]}}
  const {sent} = await openPage('AsApply', params, {
    as,
    before: (sandbox) => sandbox.trouble('*/buyer/render', {does: 'answer', data, times: 1}),
  })
  await fill(/^数量/, '0,5')
  const reverseTradeOrder = {reverseTradeOrderLineList: [{reverseQty: 0.5}]}
  expect(sent('*/buyer/render').at(-1)).toMatchObject({body: {reverseTradeOrder}})
})

test('a reason that the shop no longer accepts has to be chosen anew', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_RETURN'}
  const {sandbox, sent} = await openPage('AsApply', params, {as})
  await chooseReason()
  const data = {reverseTradeOrder: {availableRefundAmt: 1}, availableReasons: ['OTHER']}
  await sandbox.trouble('*/buyer/render', {does: 'answer', data, times: 1})
  await press(/^减少/)
  await press('提交')
  expect(screen.getByText('请选择售后原因')).toBeOnTheScreen()
  expect(sent('*/buyer/apply')).toEqual([])
})

test.each([
  {asStatus: 1, left: '2', why: 'completely'},
  {asStatus: 2, left: '1', why: 'in part'},
])('of two pieces, $left are claimed at least if the delivery is refused $why', async ({asStatus, left}) => {
  const params = {tradeOrderId: 701300, tradeOrderLineId: '701301', asType: 'SALE_REFUND', asStatus}
  await openPage('AsApply', params, {
    as,
    async before({getData, setData}) {
      const {lines} = (await getData()).orders[701300]!
      await setData({orders: {701300: {lines: lines.map((line) => ({...line, quantity: 2}))}}})
    },
  })
  await press(/^减少/)
  expect(screen.getByLabelText(/^数量/)).toHaveProp('value', left)
})

test('gifts come back with the goods as they are, and bundles can’t be exchanged', async () => {
  const line = {reverseQty: 2, canReverseQty: 2}
  const attributes = [{attrKey: '规格', attrVal: '2盒'}]
  const reverseTradeOrderLineList = [
    {...line, tradeOrderLineId: first, shopSku: {attributes}, sourceType: 'PREFERENTIAL_GIFT'},
    {...line, tradeOrderLineId: second, shopSku: {attributes, isGroup: true}},
  ]
  const params = {tradeOrderId, tradeOrderLineId: `${first},${second}`, asType: 'SALE_EXCHANGE'}
  await openPage('AsApply', params, {
    as,
    before: (sandbox) =>
      sandbox.trouble('*/buyer/render', {does: 'answer', data: {reverseTradeOrder: {reverseTradeOrderLineList}}}),
  })
  const [gift, bundle] = screen.getAllByLabelText(/^减少/)
  expect(gift).toBeDisabled()
  expect(bundle).toBeEnabled()
  expect(screen.getAllByText('换货商品')).toHaveLength(1)
})

test('the quantity can’t go below 1', async () => {
  const params = {tradeOrderId, tradeOrderLineId: String(second), asType: 'SALE_RETURN'}
  await openPage('AsApply', params, {as})
  await press(/^减少/)
  await press(/^减少/)
  expect(screen.getByLabelText(/^减少/)).toBeDisabled()
  expect(screen.getByLabelText(/^数量/)).toHaveProp('value', '1')
})

test.each([
  {why: 'not sent yet', orderId: 700600, type: 'SALE_CANCEL_BEFORE_SHIP'},
  {why: 'at the door', orderId: 701300, type: 'SALE_REFUND', asStatus: 2},
  {why: 'received', orderId: 701700, type: 'SALE_REFUND'},
])('the type of a claim follows from the order if none is given: $why, $type', async ({orderId, type, asStatus}) => {
  const params = {tradeOrderId: orderId, tradeOrderLineId: String(orderId + 1), asStatus}
  const {sandbox, sent} = await openPage('AsApply', params, {as})
  await chooseReason()
  await press('提交')
  expect(Object.values((await sandbox.getData()).afterSales).at(-1)).toMatchObject({orderId, type})
  const refusals = asStatus ? [expect.objectContaining({tradeOrderId: orderId, rejectType: '2'})] : []
  expect(sent('*/coldChain/reject').map(({body}) => body)).toEqual(refusals)
})

test.each([
  {asType: 'SALE_REFUND', type: '仅退款', isSentBack: false},
  {asType: 'SALE_RETURN', type: '退货退款', isSentBack: true},
  {asType: 'SALE_EXCHANGE', type: '换货', isSentBack: true},
])('$type announces an address for sending the goods back: $isSentBack', async ({asType, type, isSentBack}) => {
  await openPage('AsApply', {tradeOrderId, tradeOrderLineId: String(first), asType}, {as})
  expect(screen.getByText(type)).toBeOnTheScreen()
  expect(screen.queryAllByText(/^退货地址/)).toHaveLength(isSentBack ? 1 : 0)
})

test('an order that allows no claim says so, and can be tried again', async () => {
  await openPage('AsApply', {tradeOrderId: 700100, tradeOrderLineId: '700101', asType: 'SALE_RETURN'}, {as})
  expect(screen.getByText('暂无法进行申请售后。')).toBeOnTheScreen()
  expect(screen.getByText('重试')).toBeOnTheScreen()
})

test.each([
  ['', undefined],
  ['12.', undefined],
  ['10.50', undefined],
  ['.5', 'trade.asApply.pleaseEnterCorrectFormat'],
  ['-1', 'trade.asApply.pleaseEnterCorrectFormat'],
  ['12.01', 'trade.asApply.refundAmountLimited'],
])('"%s" is checked as a refund of at most 12: %s', (amount, fault) => expect(faultOf(amount, 12)).toBe(fault))

test('a buyer who gives back one of two gift cards reads which code ends', async () => {
  await openPage('AsApply', {tradeOrderId: 701600, tradeOrderLineId: '701601', asType: 'SALE_REFUND'}, {as})
  expect(screen.getByText('提交后，所退券码从最后一个未使用的起失效')).toBeVisible()
})
