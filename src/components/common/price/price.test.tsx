import type {ComponentProps} from 'react'
import {render, screen} from '@testing-library/react-native'
import {Price} from '.'

test.each<[string, ComponentProps<typeof Price>, boolean]>([
  ['a lowered price', {item: {lowPrc: 1200, originalPrc: 1500}}, true],
  ['a campaign on the sale price', {item: {discountPrice: 1200, originalPrc: 0, salePrc: 1500}}, true],
  ['a price that stayed', {item: {lowPrc: 1500, originalPrc: 1500}}, false],
  ['a prescription medicine', {item: {lowPrc: 1200, originalPrc: 1500, medicineType: '5'}}, false],
  ['what the page takes for one', {item: {lowPrc: 1200, originalPrc: 1500}, rxFlag: true}, false],
])('%s', (_, props, isOldShown) => {
  render(<Price {...props} />)
  expect(screen.getAllByText(/^¥/)).toHaveLength(isOldShown ? 2 : 1)
})

test('a lower price for members stands above everybody’s', () => {
  const item = {lowPrc: 1200, originalPrc: 1500, campaigns: [{playType: 'MEMBERBENEFITS', memberPrice: 999}]}
  render(<Price item={item} />)
  expect(screen.getByText('¥999.00')).toBeTruthy()
  expect(screen.getByText('¥1,200.00')).toBeTruthy()
  expect(screen.queryByText('¥1,500.00')).toBeNull()
})
