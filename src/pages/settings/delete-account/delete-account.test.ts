/*
 * Walks through deleting an account: agreeing to the terms, proving the phone number and sending
 * the request. It also covers a request whose answer never arrives, where the outcome depends on
 * whether somebody is still signed in, and links that try to agree on the user's behalf.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {proveNumber} from '@/testing/captcha'
import {change, mobiles, openPage, press} from '@/testing/open-page'

const DELETE = '*/user-destroy'

test('an account is deleted only after agreeing to the terms and confirming the number', async () => {
  const reason = {SelectedId: 3, InputItemText: '想休息'}
  const link = {...reason, confirm: '1'} as never // A link can't agree to the terms.
  const {sandbox, sent, shown} = await openPage('DestroyAccount', link, {as: mobiles.shopper})
  expect(screen.getByText('将199****1234所绑定的账号注销')).toBeTruthy()
  await press('下一步')
  // Without agreement the button doesn't lead on to the form with the SMS code.
  expect(screen.queryByLabelText('短信验证码')).toBeNull()

  await press('《注销须知》')
  expect(shown()).toMatchObject({name: 'Article', params: {articleId: 6, buttons: ['destroyAccountBtn']}})
  // The article's button "agree" does the same.
  await change(() => NavigationService.handBack('DestroyAccount', {confirm: {isAgreed: true}}))
  await press('下一步')

  await proveNumber()
  await sandbox.trouble(DELETE, {does: 'fail', times: 1})
  await press('完成注销')
  expect(getCommonData().user.mobile).toBe(mobiles.shopper)
  // After a failure the form keeps the typed code, so the user can send it again at once.
  expect(screen.getByDisplayValue('123456')).toBeTruthy()

  await press('完成注销')
  // Index 1 is the second request, since the first one failed. The reason's code 3 travels as
  // `ansNo`.
  expect(sent(DELETE)[1]?.body).toMatchObject({ansNo: 3, reason: '想休息', mobile: mobiles.shopper, smsCode: '123456'})
  expect(getCommonData().user.id).toBeUndefined()
  await press('确定')
  expect(shown().name).toBe('Home')
})

// With a lost answer the user turns out to be signed out, so the deletion is reported as probable.
// Offline, the user is still signed in, so the failure is shown and the account stays.
test.each([
  {trouble: 'lose-answer', says: '账号可能已注销', isSignedIn: false},
  {trouble: 'offline', says: /^网络连接失败/, isSignedIn: true},
] as const)('without an answer ($trouble) the app asks who is signed in', async ({trouble, says, isSignedIn}) => {
  const {sandbox, sent, shown} = await openPage('DestroyAccount', {SelectedId: 1}, {as: mobiles.shopper})
  await press(screen.getByRole('checkbox'))
  await press('下一步')
  await proveNumber()
  // Only the deletion is disturbed, so the question of who is signed in still gets its answer.
  await sandbox.trouble(DELETE, {does: trouble, times: 1})
  await press('完成注销')
  expect(screen.getByText(says)).toBeOnTheScreen()
  expect(!!getCommonData().user.id).toBe(isSignedIn)
  if (isSignedIn) return
  await press('确定')
  expect(shown().name).toBe('Home')
  // The deletion must not be sent a second time once the user is known to be gone.
  expect(sent(DELETE)).toHaveLength(1)
})

test('a link can’t agree to the terms', async () => {
  // Even a text that spells out the right record as JSON leaves the box unchecked.
  await openPage('DestroyAccount', {SelectedId: 1, confirm: '{"isAgreed":true}'} as never, {as: mobiles.shopper})
  expect(screen.getByRole('checkbox')).not.toBeChecked()
})
