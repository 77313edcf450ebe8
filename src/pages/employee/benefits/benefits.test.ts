/*
 * Checks the staff quota twice: the percentage as a plain calculation, then the amounts on the
 * opened page. The cases for `shareOf` cover whole numbers, rounding to two decimals and a total
 * of zero.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage} from '@/testing/open-page'
import {shareOf} from './quota'

test.each([
  {left: 250, total: 1000, share: '25%'},
  {left: 290, total: 1000, share: '29%'},
  {left: 100, total: 300, share: '33.33%'},
  {left: 999.9, total: 1000.2, share: '99.97%'},
  {left: 0, total: 0, share: '0%'},
])('$left of $total yuan are shown as $share', ({left, total, share}) => expect(shareOf(left, total)).toBe(share))

test.each([
  {as: mobiles.employee, total: '¥3,000.00'},
  {as: mobiles.shopper, total: '¥0.00'},
])('$as has a quota of $total, also after a link', async ({as, total}) => {
  // The benefits page is opened directly, so it has to find the user's merchant by itself.
  await openPage('EmployeeBenefitsStatement', {}, {as})
  expect(screen.getByText(`总额度: ${total}`)).toBeVisible()
  expect(screen.getByText('已用限购额度: ¥0.00')).toBeVisible()
})
