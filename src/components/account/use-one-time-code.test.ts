/*
 * Tests three pages on which the backend uses up a code but its answer gets lost. The second press
 * sends the same code again and must bring up the hint; a new code must then lead on.
 */
import {screen} from '@testing-library/react-native'
import {proveNumber} from '@/testing/captcha'
import {fill, mobiles, openPage, pass, press} from '@/testing/open-page'

test.each([
  {page: 'ReleaseCustomerOrder', as: mobiles.employee, path: '*/check-by-sms-code', submit: '登录'},
  {page: 'ForgetPassword', as: undefined, path: '*/reset-sms-code-verify', submit: '下一步'},
  {page: 'UpdatePhone', as: mobiles.shopper, path: '*/check-sms-code', submit: '下一步'},
] as const)('on $page, people read that a code without an answer may be used up', async (row) => {
  const {page, as, path, submit} = row
  const {sandbox} = await openPage(page, undefined, {as})
  // UpdatePhone shows the account's own number in a disabled field, so there is nothing to fill
  // in.
  if (page !== 'UpdatePhone') await fill('手机号', mobiles.shopper)
  await proveNumber()
  // Only the first answer is lost, so the second press gets a real refusal.
  await sandbox.trouble(path, {does: 'lose-answer', times: 1})
  await press(submit)
  await press(submit)
  expect(screen.getByText(/验证码可能已用过，请重新获取$/)).toBeOnTheScreen()

  // The countdown includes 0, so a new code can be requested only after 61 seconds.
  await pass(61_000)
  await proveNumber()
  await press(submit)
  expect(screen.queryByText(submit)).toBeNull()
})
