/*
 * Checks the after-sale detail page in two ways. The page tests open it as one shopper on a
 * sandbox backend, change the sandbox's data beforehand or while the page is open, and then look
 * at the texts, the requests sent and the navigation. The tests of amounts render Result,
 * Application and Goods directly from plain objects, because there each number must be under the
 * test's control. Texts are matched in Chinese, so a changed translation breaks these tests too.
 */
import {createElement} from 'react'
import {render, screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {Application} from './application'
import {Goods} from './goods'
import {Result} from './result'

const as = mobiles.shopper

test('goods that are sent back are inspected and refunded, and list, detail and order agree', async () => {
  const {sandbox, sent, stack} = await openPage(
    'ASDetail',
    {asid: 712000},
    {as, also: ['ReturnDelivery', 'AfterSales', 'SearchAfterSales', 'OrderDetail']},
  )
  expect(screen.getByText('商家验货')).toBeVisible() // A step that is still to come.
  expect(screen.getByText('退货信息')).toBeVisible()
  expect(screen.queryByText('物流单号')).toBeNull()
  await press('我要寄件')
  expect(screen.getByText('辅酶Q10软胶囊 60粒 x2')).toBeOnTheScreen()
  await press('自行寄回')
  await press('提交')
  expect(screen.getByText('请输入快递公司')).toBeTruthy()
  await fill('物流公司', '松果速运')
  await fill('物流单号', 'SG-12')
  await press('提交')
  expect(screen.getByText('请输入正确的快递单号')).toBeTruthy()
  // Neither the missing carrier nor the hyphen in SG-12 may reach the backend. The form has to
  // stop both submits itself.
  expect(sent('*/buyer/return')).toHaveLength(0)

  // The backend fails exactly once. The form must still hold SG12 afterwards, so that the buyer
  // can submit again without typing it anew.
  await sandbox.trouble('*/buyer/return', {does: 'fail', times: 1})
  await fill('物流单号', 'SG12')
  await press('提交')
  expect(screen.getByLabelText('物流单号')).toHaveDisplayValue('SG12')
  // The answer now takes 500 ms, so the second press falls into the time when the first request is
  // still under way. It must not send the parcel twice.
  await sandbox.trouble('*/buyer/return', {does: 'slow', ms: 500})
  await press('提交')
  await press('提交')
  await pass(500)
  // The first request is the one that failed, so it is cut off. The list must match in length as
  // well, which proves that the two presses made a single request.
  expect(
    sent('*/buyer/return')
      .slice(1)
      .map(({body}) => body),
  ).toMatchObject([
    {
      id: 712000,
      packageInfo: {reverseOrderId: 712000, serviceCode: 'SG12', serviceProvider: {name: '松果速运'}},
      returnMode: 'SELF_DELIVERY',
    },
  ])
  // The return form is gone from the stack, so going back from the list leads to the detail page
  // and not to a form that was already submitted.
  expect(stack()).toEqual(['Main', 'ASDetail', 'AfterSales'])

  // The sandbox's clock has to move on before the shop has inspected and refunded the goods. The
  // checks that follow all depend on this.
  await sandbox.passTime(60)
  await change(() => NavigationService.navigate('ASDetail', {asid: 712000}))
  expect(screen.getByText('处理结果')).toBeVisible()
  expect(screen.getByText('您的售后已完成')).toBeVisible()
  // The amount stands on the page twice, once as what was applied for and once as what was
  // refunded.
  expect(screen.getAllByText('¥264.00')).toHaveLength(2)
  await change(() => NavigationService.navigate('SearchAfterSales', {keyword: '712000'}))
  expect(screen.getByText('售后完成')).toBeVisible()
  await change(() => NavigationService.navigate('OrderDetail', {orderId: 702000}))
  expect(screen.getByText('再次购买')).toBeVisible()
})

test('goods from abroad can’t be sent back', async () => {
  await openPage(
    'ASDetail',
    {asid: 712000},
    {
      as,
      async before({getData, setData}) {
        // The trade type belongs to the shop, so the shop is first looked up through the order of
        // this after-sale.
        const {shopId} = (await getData()).orders[702000]!
        await setData({shops: {[shopId]: {tradeType: 'CROSS-BORDER'}}})
      },
    },
  )
  // The button for withdrawing shows that the actions have been drawn. Without this check, the
  // missing button below could also mean an empty page.
  expect(screen.getByText('撤销申请')).toBeVisible()
  expect(screen.queryByText('我要寄件')).toBeNull()
})

test('each amount stands beside its own label', () => {
  // Each amount is a different number, so a value beside the wrong label can't pass. The status is
  // needed for Result to show anything, and the type for Application to show the amount applied
  // for.
  const afterSale = {
    id: 1,
    reverseTradeOrderType: 'SALE_RETURN',
    reverseTradeOrderStatus: 'REFUND_DONE',
    baseDataInfo: {operationFlag: {exchangeToRefund: true}},
    actualRefundAmt: 1,
    refundCardDiscountAmount: 2,
    applyRefundAmt: 3,
    confirmShipRefundAmt: 4,
    reverseTradeOrderLineList: [{id: 1, averageUnitAmt: 5, reverseQty: 6}],
  }
  render(createElement(Result, {detail: {reverseTradeOrder: afterSale}}))
  expect(textsOnScreen()).toContain('换转退 | 退款金额 | ¥1.00 | 礼品卡实退金额 | ¥2.00')
  render(createElement(Application, {afterSale}))
  expect(textsOnScreen()).toContain('申请退款金额 | ¥3.00 | 退回礼品卡 | ¥2.00 | 申请退运费金额 | ¥4.00')
  render(createElement(Goods, {afterSale, isInternal: false}))
  expect(textsOnScreen()).toContain('¥5.00 | x6')
})

test('a refund that goes only to gift cards is ¥0 in money, also if the backend leaves out zeros', () => {
  // Both actualRefundAmt and applyRefundAmt are left out on purpose. The type SALE_REFUND makes
  // each section show its row all the same, with 0 in place of the missing amount.
  const afterSale = {id: 1, reverseTradeOrderType: 'SALE_REFUND', reverseTradeOrderStatus: 'REFUND_DONE'}
  render(createElement(Result, {detail: {reverseTradeOrder: {...afterSale, refundCardDiscountAmount: 2}}}))
  expect(textsOnScreen()).toContain('退款金额 | ¥0.00 | 礼品卡实退金额 | ¥2.00')
  render(createElement(Application, {afterSale}))
  expect(textsOnScreen()).toContain('申请退款金额 | ¥0.00')
})

test('an exchange ends when its parcel has come', async () => {
  const {sandbox, shown} = await openPage('ASDetail', {asid: 712300}, {as, also: ['OrderConfirm']})
  const {orders} = await sandbox.getData()
  // The goods sent in exchange have an order of their own, which points back to the after-sale
  // through exchangeFor. Its id is what the logistics page must receive.
  const {id: tradeOrderId} = Object.values(orders).find(({exchangeFor}) => exchangeFor === 712300)!
  expect(screen.getByText('包裹正在飞奔而来')).toBeVisible()
  await press('商家物流信息')
  expect(shown()).toMatchObject({name: 'OrderLogistics', params: {sid: JSON.stringify({tradeOrderId})}})
  await change(NavigationService.goBack)
  // The same label has to be pressed three times on the way from the detail page to
  // OrderConfirmed.
  await press('确认收货')
  await press('确认收货')
  await press('确认收货')
  expect(shown().name).toBe('OrderConfirmed')
  await change(() => NavigationService.navigate('ASDetail', {asid: 712300}))
  expect(screen.getByText('您的售后已完成')).toBeVisible()
  expect(screen.queryByText('包裹正在飞奔而来')).toBeNull()
  // An exchange that ended with a parcel doesn't have one of the statuses for which Result shows
  // its section.
  expect(screen.queryByText('处理结果')).toBeNull()
  expect(screen.queryByText('确认收货')).toBeNull()
})

test('a request that was refused says why, promises no money, and still shows a prescription medicine', async () => {
  const {shown} = await openPage(
    'ASDetail',
    {asid: 712401},
    {
      as,
      also: ['SearchAfterSales'],
      async before({getData, setData}) {
        // With 100 paid by card on every line there is an amount that could go back to cards, so
        // the missing row below is due to the refusal. The code T1 and the medicine type prepare
        // the link to the goods, which carries the code only for a prescription medicine.
        const lines = (await getData()).afterSales[712401]!.lines
        const byCard = lines.map((line) => ({...line, paidOtherwise: {...line.paidOtherwise, cards: 100}}))
        await setData({afterSales: {712401: {lines: byCard, code: 'T1'}}, products: {303: {medicineType: '5'}}})
      },
    },
  )
  expect(screen.queryByText('退回礼品卡')).toBeNull()
  expect(screen.getByText('售后已关闭')).toBeVisible()
  expect(screen.queryByText(/取消/)).toBeNull()
  await press('查看原因')
  expect(screen.getByText('商品已过七天无理由退货期，且没有质量问题')).toBeTruthy()
  await press('确定')
  await press(screen.getByRole('link', {name: /x1/}))
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {reverseTradeOrderCode: 'T1'}})
  await change(() => NavigationService.navigate('SearchAfterSales', {keyword: 'T1'}))
  expect(screen.getByText('售后已关闭')).toBeVisible()
})

test('a courier’s parcel has no number before the visit, and the visit is over once the goods are inspected', async () => {
  // Both after-sales get the same return by courier, so what differs on their pages comes from how
  // far each of them has got.
  const returned = {mode: 'SF_PICK_UP', carrier: '顺丰速运', at: Date.now()} as const
  await openPage(
    'ASDetail',
    {asid: 712100},
    {as, before: (sandbox) => sandbox.setData({afterSales: {712100: {returned}, 712400: {returned}}})},
  )
  expect(screen.getByText('待上门')).toBeVisible()
  expect(screen.queryByText('物流单号')).toBeNull()
  await change(() => NavigationService.navigate('ASDetail', {asid: 712400}))
  expect(screen.getByText('取件完成')).toBeVisible()
  expect(screen.getByText('物流单号')).toBeVisible()
})
