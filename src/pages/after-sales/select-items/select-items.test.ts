/*
 * Covers the choice of order lines for an after-sale. Three tests drive the page with the same
 * order of the sandbox: ticking in a certain order, an insured order, and a choice without a type.
 * The last one calls the two line checks directly and compares them.
 */
import {screen} from '@testing-library/react-native'
import {hasGoodsLeft} from '@/components/order/line/facts'
import {mobiles, openPage, press} from '@/testing/open-page'
import {canBeClaimed} from './lines'

test('the ticked lines are claimed in the order of the ticks, and then nothing leads back to the choice', async () => {
  const {shown, sandbox, stack} = await openPage(
    'SelectASItem',
    {tradeOrderId: 701700, asType: 'SALE_REFUND'},
    {as: mobiles.shopper, over: ['Orders'], also: ['AsApply']},
  )
  expect(screen.getByText('x2')).toBeVisible()
  await press('提交')
  expect(screen.getByText('请选择售后商品后再提交')).toBeOnTheScreen()
  // The third box comes before the first, so the ids must arrive as 701703,701701 and not in the
  // order of the list.
  for (const place of [2, 0]) await press(screen.getAllByRole('checkbox')[place]!)
  await press('提交')
  expect(shown().params).toMatchObject({tradeOrderLineId: '701703,701701', asType: 'SALE_REFUND'})

  await press('售后原因')
  await press('确定')
  // This button belongs to the application page, which is on top by now.
  await press('提交')
  // Numeric keys are listed in ascending order, so the last entry has the highest id. Both lines
  // are in this one after-sale.
  expect(Object.values((await sandbox.getData()).afterSales).at(-1)?.lines).toHaveLength(2)
  expect(stack()).toEqual(['Main', 'Orders', 'AfterSales'])
})

test('an order paid by the medical insurance is only claimed as a whole, without what is refunded already', async () => {
  const refund = {id: 5, code: 'T5', userId: 90001, orderId: 701700, type: 'SALE_REFUND' as const, isReceived: true}
  const {shown} = await openPage(
    'SelectASItem',
    {tradeOrderId: 701700, asType: 'SALE_REFUND'},
    {
      as: mobiles.shopper,
      also: ['AsApply'],
      // Prepares the order before the page opens: its payments get an insurance channel, and its
      // first line gets a finished refund.
      before: async (sandbox) => {
        const {orders, contracts} = await sandbox.getData()
        const {contractId, lines} = orders[701700]
        const channel = 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY'
        const [{id, quantity, paid, paidOtherwise}] = lines as [(typeof lines)[0]]
        // Claims the full quantity and the full amount, so that nothing of this line is left.
        const claimed = {id: 6, orderLineId: id, quantity, amount: paid, paidOtherwise}
        const steps = [{stage: 'REFUND_DONE' as const, at: Date.now()}]
        await sandbox.setData({
          contracts: {[contractId]: {payments: contracts[contractId]!.payments.map((one) => ({...one, channel}))}},
          afterSales: {5: {...refund, reason: 'OTHER', text: '', pictures: [], amount: paid, lines: [claimed], steps}},
        })
      },
    },
  )
  // Two boxes remain, because the refunded line is not offered.
  const [first, second, ...others] = screen.getAllByRole('checkbox')
  expect(others).toEqual([])
  // One of two remaining lines is a partial claim, which is refused.
  await press(first!)
  await press('提交')
  expect(screen.getByText('医保订单不支持部分退款')).toBeOnTheScreen()
  // The first tick is still there, so now both lines are chosen and the order counts as whole.
  await press(second!)
  await press('提交')
  expect(shown()).toMatchObject({name: 'AsApply', params: {tradeOrderLineId: '701702,701703'}})
  expect(screen.getByText('当前最多可申请2件')).toBeVisible()
  // The quantity of an insured line cannot be lowered either, so nothing offers to reduce it.
  expect(screen.queryByLabelText(/^减少/)).toBeNull()
})

test('without a kind of after-sale, the backend chooses it for the ticked lines', async () => {
  await openPage('SelectASItem', {tradeOrderId: 701700}, {as: mobiles.shopper, also: ['AsApply']})
  await press(screen.getAllByRole('checkbox')[1]!)
  await press('提交')
  expect(screen.getByText('仅退款')).toBeVisible()
})

// A line without a list of types accepts any type, and goods that can only be cancelled count as
// well. The third line does not offer a return but still has goods left, so it counts towards the
// whole order. The main line of a group counts as neither.
test.each([
  [{canReverseQty: 1}, true, true],
  [{canCancelQty: 1, availableReverseTypes: ['SALE_RETURN']}, true, true],
  [{canReverseQty: 1, availableReverseTypes: ['SALE_REFUND']}, false, true],
  [{canReverseQty: 0, canCancelQty: 0}, false, false],
  [{canReverseQty: 1, groupType: 'GROUP_MAIN'}, false, false],
])('a line with %j can be sent back: %s, and is a part of the whole order: %s', (given, canBeSentBack, isPart) => {
  const line = {id: 1, ...given}
  expect([canBeClaimed(line, 'SALE_RETURN'), hasGoodsLeft(line)]).toEqual([canBeSentBack, isPart])
})
