/*
 * Presses values in `Skus` and checks which SKU is reported after each press.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Skus} from '.'

const sku = (id: number, 颜色: string, 尺寸: string, skuStatus = 'ENABLED') => ({
  id,
  skuStatus,
  attributes: Object.entries({颜色, 尺寸}).map(([attrKey, attrVal]) => ({attrKey, attrVal})),
})
const row = (attrKey: string, ...values: string[]) => ({
  attrKey,
  attributes: values.map((attrVal) => ({attrKey, attrVal})),
})

test('a buyer can change from a SKU that is no longer sold to one that is', () => {
  const gone = sku(1, '红', 'S', 'DISABLED')
  const report = jest.fn()
  render(
    <Skus
      selectedSku={gone}
      skuList={[gone, sku(2, '蓝', 'M')]}
      skuAttributes={[row('颜色', '红', '蓝'), row('尺寸', 'S', 'M')]}
      onChangeSku={report}
    />,
  )
  const press = (name: string) => fireEvent.press(screen.getByRole('checkbox', {name}))
  // 蓝 is sold only in M, and S is still chosen.
  expect(screen.getByRole('checkbox', {name: '蓝'})).toBeDisabled()
  // The first press takes 红 back, the second changes S to M, and only the third fills both rows.
  // So two reports without a SKU come before SKU 2.
  for (const value of ['红', 'M', '蓝']) press(value)
  expect(report.mock.calls.map(([found]) => found?.id)).toEqual([undefined, undefined, 2])
})
