import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'
import {canBeClaimed} from './lines'

test('the ticked lines are claimed in the order of the ticks', async () => {
  const {shown, sandbox} = await openPage(
    'SelectASItem',
    {tradeOrderId: 701700, asType: 'SALE_REFUND'},
    {as: mobiles.shopper, also: ['AsApply']},
  )
  await press('提交')
  expect(screen.getByText('请选择售后商品后再提交')).toBeOnTheScreen()
  for (const place of [2, 0]) await press(screen.getAllByRole('checkbox')[place]!)
  await press('提交')
  expect(shown().params).toMatchObject({tradeOrderLineId: '701703,701701', asType: 'SALE_REFUND'})

  await press('售后原因')
  await press('确定')
  await press('提交')
  expect(Object.values((await sandbox.getData()).afterSales).at(-1)?.lines).toHaveLength(2)
})

test('an order paid by the medical insurance can’t be claimed in part', async () => {
  await openPage(
    'SelectASItem',
    {tradeOrderId: 701700, asType: 'SALE_REFUND'},
    {
      as: mobiles.shopper,
      before: async (sandbox) => {
        const {orders} = await sandbox.getData()
        await sandbox.setData({
          contracts: {[orders[701700]!.contractId]: {insurance: {channel: 'SHENZHEN_ONLINE_MEDICAL'}}},
        })
      },
    },
  )
  await press(screen.getAllByRole('checkbox')[0]!)
  await press('提交')
  expect(screen.getByText('医保订单不支持部分退款')).toBeOnTheScreen()
})

test.each([
  [{canReverseQty: 1}, true],
  [{canCancelQty: 1, availableReverseTypes: ['SALE_RETURN']}, true],
  [{canReverseQty: 1, availableReverseTypes: ['SALE_REFUND']}, false],
  [{canReverseQty: 0, canCancelQty: 0}, false],
  [{canReverseQty: 1, groupType: 'GROUP_MAIN'}, false],
])('a line with %j can be sent back: %s', (line, expected) => {
  expect(canBeClaimed({id: 1, ...line}, 'SALE_RETURN')).toBe(expected)
})
