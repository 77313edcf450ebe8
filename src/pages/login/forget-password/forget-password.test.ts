/*
 * Walks through the reset of a forgotten password, from proving the number to the return to the
 * login page.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {proveNumber} from '@/testing/captcha'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const RESET = '*/reset-by-sms-verify-token'

/**
 * Stops at the form for the new password. The stored country has the value 56, which the requests
 * must carry as their prefix.
 */
async function openNewPassword() {
  const stored = {countryCode: '{"key":"CL","value":56}'}
  const page = await openPage('ForgetPassword', undefined, {over: ['Login'], stored})
  await fill('手机号', mobiles.shopper)
  await proveNumber()
  await press('下一步')
  return page
}

async function choose(password: string, confirm = password) {
  await fill('密码', password)
  await fill('确认密码', confirm)
  await press('完成')
}

test('whoever proves their number gets a new password', async () => {
  const {sandbox, sent, shown} = await openNewPassword()
  for (const request of ['*/forget-send-sms-code', '*/reset-sms-code-verify']) {
    expect(sent(request)).toMatchObject([{body: {mobilePrefix: 56}}])
  }
  // Each row breaks one rule: five characters are too few, the second has no capital or special
  // character, and the third pair differs in its last digit.
  for (const [password, confirm, complaint] of [
    ['Ab!12', 'Ab!12', '密码长度在6到16位之间'],
    ['songguo88', 'songguo88', '必须包含大小写字母、特殊字符'],
    ['Songguo!88', 'Songguo!89', '密码和确认密码不一致，请重新输入'],
  ]) {
    await choose(password!, confirm)
    expect(screen.getByText(complaint!)).toBeOnTheScreen()
  }
  // None of the three attempts may have reached the backend.
  expect(sent(RESET)).toEqual([])

  // The backend refuses once, so the same form must succeed at the second press without being
  // filled in again.
  await sandbox.trouble(RESET, {does: 'answer', data: false, times: 1})
  await choose('Songguo!88')
  expect(screen.getByText('操作失败请重试！')).toBeOnTheScreen()
  await press('完成')
  expect(screen.getByText('重置成功')).toBeOnTheScreen()
  expect((await sandbox.getData()).users[90001]!.password).toBe('Songguo!88')
  await pass(2000)
  expect(shown().name).toBe('Login')
})

// The return to the login page comes after a delay, and must not happen if another page was opened
// meanwhile.
test('a person who has gone on to another page stays there', async () => {
  const {shown} = await openNewPassword()
  await choose('Songguo!88')
  await change(() => NavigationService.navigate('About'))
  await pass(2000)
  expect(shown().name).toBe('About')
})
