import {screen} from '@testing-library/react-native'
import {mobiles, openPage} from '@/testing/open-page'
import {shareOf, spentOf} from './quota'

test.each([
  {left: 250, total: 1000, share: '25%', spent: '750.00'},
  {left: 290, total: 1000, share: '29%', spent: '710.00'},
  {left: 100, total: 300, share: '33.33%', spent: '200.00'},
  {left: 999.9, total: 1000.2, share: '99.97%', spent: '0.30'},
  {left: 0, total: 0, share: '0%', spent: '0.00'},
])('$left of $total yuan are $share', ({left, total, share, spent}) => {
  expect(shareOf(left, total)).toBe(share)
  expect(spentOf(left, total)).toBe(spent)
})

test.each([
  {as: mobiles.employee, total: 3000},
  {as: mobiles.shopper, total: 0},
])('$as has a quota of $total, also after a link', async ({as, total}) => {
  await openPage('EmployeeBenefitsStatement', {}, {as})
  expect(screen.getByText(`总额度: ${total}`)).toBeVisible()
})
