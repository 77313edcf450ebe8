/*
 * Plays through the password page: rules that stop a request, refusals by the backend, a new try
 * after a lost answer, and the first password of an account that has none. The right old password
 * is taken from the sandbox's sample accounts, so the tests follow if it changes there.
 */
import {screen} from '@testing-library/react-native'
import {fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import {PASSWORD} from '../../../../sandbox/sample/accounts'

const SAVE = '*/change-password'

test('a new password must follow the rules, be repeated, and come with the right old one', async () => {
  const {sandbox, sent, shown} = await openPage('UpdatePassword', {}, {as: mobiles.shopper, over: ['UserSetting']})
  // The rows fail for different reasons: too short, no capital or special character, and a
  // repetition that differs.
  for (const [password, repeated, why] of [
    ['Ab-1', 'Ab-1', '密码长度在6到16位之间'],
    ['abcdef', 'abcdef', '必须包含大小写字母、特殊字符'],
    ['Better-1', 'Better-2', '密码和确认密码不一致，请重新输入'],
  ] as const) {
    await fill('新密码', password)
    await fill('确认密码', repeated)
    await press('确认')
    expect(screen.getByText(why)).toBeTruthy()
    await pass(4000) // The message closes within this time.
  }
  expect(sent(SAVE)).toEqual([])

  await fill('确认密码', 'Better-1')
  // The old password is still missing. The page sends the request all the same and shows the
  // backend's refusal.
  await press('确认')
  expect(screen.getByText(/原密码错误/)).toBeTruthy()
  expect(screen.getByLabelText('新密码')).toHaveProp('value', 'Better-1')

  await fill('原密码', PASSWORD)
  // An answer of `false` has to count as a failure although the request itself went through.
  await sandbox.trouble(SAVE, {does: 'answer', data: false, times: 1})
  await press('确认')
  expect(screen.getByText('操作失败请重试！')).toBeTruthy()
  await press('确认')
  await pass(2000)
  expect(shown().name).toBe('UserSetting')
  expect(sent(SAVE).map(({body}) => body)).toMatchObject([
    {oldPassword: null, newPassword: 'Better-1'},
    {oldPassword: PASSWORD, newPassword: 'Better-1'},
    {oldPassword: PASSWORD, newPassword: 'Better-1'},
  ])
})

// In both cases the sandbox changes the password before the trouble starts, so the second press
// comes with an old password that no longer holds.
test.each(['lose-answer', 'do-and-fail'] as const)(
  'if the next try after %s is refused, the message says that the new password may hold',
  async (does) => {
    const {sandbox} = await openPage('UpdatePassword', {}, {as: mobiles.shopper})
    await fill('原密码', PASSWORD)
    await fill('新密码', 'Better-1')
    await fill('确认密码', 'Better-1')
    await sandbox.trouble(SAVE, {does, times: 1})
    await press('确认')
    await press('确认')
    expect(screen.getByText('新密码可能已经生效')).toBeOnTheScreen()
  },
)

test('an account without a password isn’t asked for an old one, not even while the page closes', async () => {
  await openPage('UpdatePassword', {}, {as: '19900007777'})
  await fill('新密码', 'Better-1')
  expect(screen.queryByLabelText('原密码')).toBeNull()
  await fill('确认密码', 'Better-1')
  await press('确认')
  expect(screen.getByText('修改成功')).toBeOnTheScreen()
  // No time has passed since the press, so the page is still open although the account now has a
  // password.
  expect(screen.queryByLabelText('原密码')).toBeNull()
})
