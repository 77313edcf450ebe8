/*
 * Plays the change of the number from the proof of the old one to the return to the settings. A
 * shared helper goes through the first step and fills in the second, so a test can begin right
 * before the final press. The sandbox then disturbs the change itself or the reading of the user,
 * which shows when a change counts as done and which number the app takes for the new one.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {proveNumber} from '@/testing/captcha'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const NEW = '19900007777'

/**
 * Leaves the final press to the test, so that trouble can be set up before it.
 */
async function openNewNumber() {
  const page = await openPage('UpdatePhone', {}, {as: mobiles.shopper, over: ['UserSetting']})
  await proveNumber()
  await press('下一步')
  await fill('新手机号', NEW)
  await proveNumber()
  return page
}

test('the new number replaces the old one after both are confirmed, and shows at once', async () => {
  const {sandbox, sent, shown} = await openNewNumber()
  await sandbox.trouble('*/mobile/reset', {does: 'fail', times: 1})
  await press('完成')
  await sandbox.trouble('*/mobile/reset', {does: 'answer', data: false, times: 1})
  await press('完成')
  // An answer of `false` is a failure too, and the number and the code stay in their fields for
  // the next try.
  expect(screen.getByText('操作失败请重试！')).toBeTruthy()
  expect(screen.getByDisplayValue(NEW)).toBeTruthy()
  expect(screen.getByDisplayValue('123456')).toBeTruthy()

  await press('完成')
  // The page stays open for two seconds after the success, and a press in this time must send
  // nothing.
  await press('完成')
  expect(getCommonData().user).toMatchObject({nickname: '小满', mobile: NEW})
  // The failure, the `false` and the success. The fourth press isn't among them.
  expect(sent('*/mobile/reset')).toHaveLength(3)
  // The first code goes to the old number, the second to the new one.
  expect(sent('*/reset-phone-send-sms').map(({body}) => body)).toMatchObject([
    {receiver: mobiles.shopper},
    {receiver: NEW, mobilePrefix: 86},
  ])
  await pass(2000)
  expect(shown().name).toBe('UserSetting')
})

test('a change whose answer got lost counts as done', async () => {
  const {sandbox, sent, shown} = await openNewNumber()
  await sandbox.trouble('*/mobile/reset', {does: 'lose-answer', times: 1})
  await press('完成')
  expect(screen.getByText('修改成功')).toBeOnTheScreen()
  expect(getCommonData().user.mobile).toBe(NEW)
  // The lost answer was settled by reading the user, not by sending the change again.
  expect(sent('*/mobile/reset')).toHaveLength(1)
  await pass(2000)
  expect(shown().name).toBe('UserSetting')
})

test('a number that was corrected too late isn’t called the new one', async () => {
  const {sandbox} = await openNewNumber()
  await sandbox.trouble('*/mobile/reset', {does: 'lose-answer', times: 1})
  // Reading the user fails as well, so after the first press it remains open whether the change
  // has worked.
  await sandbox.trouble('*/current-user', {does: 'offline', times: 1})
  await press('完成')
  await fill('新手机号', '19900008888')
  await pass(61_000) // Another code can be sent only after a minute.
  await proveNumber()
  await press('完成')
  // The sandbox did carry out the first change, so the first number is the one that holds, not the
  // corrected one.
  expect(getCommonData().user.mobile).toBe(NEW)
  expect(screen.queryByText('修改成功')).toBeNull()
})

test('after the change, a page that was opened in the meantime stays', async () => {
  const {shown} = await openNewNumber()
  await press('完成')
  // Happens within the two seconds before the page would go back by itself.
  await change(() => NavigationService.navigate('About'))
  await pass(2000)
  expect(shown().name).toBe('About')
})

test('the old number is filled in even if the user is loaded late, and has to be proved', async () => {
  const {sandbox} = await openPage(
    'UpdatePhone',
    {},
    {as: mobiles.shopper, before: ({trouble}) => trouble('*/current-user', {does: 'fail', times: 1})},
  )
  expect(screen.getByDisplayValue(mobiles.shopper)).toBeTruthy()
  await proveNumber()
  // The code is right and only this one answer says otherwise, so the second press gets through
  // with the same code.
  await sandbox.trouble('*/check-sms-code', {does: 'answer', data: {passed: false}, times: 1})
  await press('下一步')
  expect(screen.getByText('请输入正确的短信验证码')).toBeOnTheScreen()
  expect(screen.queryByPlaceholderText('新手机号')).toBeNull()
  await press('下一步')
  expect(screen.getByPlaceholderText('新手机号')).toBeTruthy()
})
