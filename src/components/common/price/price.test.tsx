/*
 * Checks which prices `Price` puts side by side: the current one, the old one and the one for
 * members.
 */
import type {ComponentProps} from 'react'
import {render, screen} from '@testing-library/react-native'
import {Price} from '.'

// In the campaign row an `originalPrc` of 0 counts as missing, so the old price comes from
// `salePrc`. The prescription rows cover two separate ways: `medicineType` is passed on to
// `FormerPrice`, while `isPrescription` leaves that component out.
test.each<[string, ComponentProps<typeof Price>, boolean]>([
  ['a lowered price has the old one beside it', {item: {lowPrc: 1200, originalPrc: 1500}}, true],
  ['a campaign price has the sale price beside it', {item: {discountPrice: 1200, originalPrc: 0, salePrc: 1500}}, true],
  ['an unchanged price has no other beside it', {item: {lowPrc: 1500, originalPrc: 1500}}, false],
  [
    'a prescription medicine never shows its old price',
    {item: {lowPrc: 1200, originalPrc: 1500, medicineType: '5'}},
    false,
  ],
  ['isPrescription hides the old price too', {item: {lowPrc: 1200, originalPrc: 1500}, isPrescription: true}, false],
])('%s', (_, props, isOldShown) => {
  render(<Price {...props} />)
  // Each amount is a text that starts with "¥", so two matches mean that the old price is there.
  expect(screen.getAllByText(/^¥/)).toHaveLength(isOldShown ? 2 : 1)
})

test('a lower price for members shows together with the normal price', () => {
  const item = {lowPrc: 1200, originalPrc: 1500, campaigns: [{playType: 'MEMBERBENEFITS', memberPrice: 999}]}
  render(<Price item={item} />)
  expect(screen.getByText('¥999.00')).toBeTruthy()
  expect(screen.getByText('¥1,200.00')).toBeTruthy()
  // The member branch returns before the old price is worked out.
  expect(screen.queryByText('¥1,500.00')).toBeNull()
})
