/*
 * Drives the account page through its visible texts against a sandbox server, and checks signing
 * out and changing the language. The sign-out tests separate two outcomes: the login is gone, so
 * the person is forgotten, or it still exists, so nothing changes and the reason is shown. Besides
 * the screen, they look at the shared user data, the storage and the requests sent.
 */
import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {mobiles, openPage, press} from '@/testing/open-page'

test('signing out forgets the user and opens Home, and a failure changes nothing', async () => {
  const {sandbox, sent, shown} = await openPage('UserSetting', {}, {as: mobiles.shopper, stored: {merchantId: '31'}})
  await press('退出登录')
  await press('取消')
  expect(sent('*/logout')).toEqual([])

  // With `times: 1` only the first attempt fails, so the second one below can succeed on the same
  // page.
  await sandbox.trouble('*/logout', {does: 'fail', times: 1})
  await press('退出登录')
  // The dialog's confirming button has the same text as the page's, so signing out takes two
  // identical presses.
  await press('退出登录')
  expect(getCommonData().user.mobile).toBe(mobiles.shopper)
  expect(shown().name).toBe('UserSetting')

  await press('退出登录')
  await press('退出登录')
  expect(getCommonData()).toMatchObject({user: {}, routeController: {showAuth: true}})
  expect(getCommonData().user.id).toBeUndefined()
  expect(shown().name).toBe('Home')
  // The stored merchant outlives the sign-out, unlike the search history in the next test.
  expect(await storage.get('merchantId')).toBe('31')
})

test.each([
  {why: 'the login has expired', trouble: {does: 'fail', status: 401}},
  {why: 'the answer was lost', trouble: {does: 'lose-answer'}},
] as const)('if $why, signing out forgets the person all the same, and nobody has to sign in', async ({trouble}) => {
  const stored = {primary_search_history: '["布洛芬"]'}
  const {sandbox, shown} = await openPage('UserSetting', {}, {as: mobiles.shopper, stored})
  // Ends the login for real. A 401 while the login still exists counts as a failure, as the first
  // case of the next test shows.
  if (trouble.does === 'fail') await sandbox.endLogin()
  await sandbox.trouble('*/logout', trouble)
  for (const _ of ['the page’s button', 'the dialog’s']) await press('退出登录')
  expect([shown().name, getCommonData().user]).toEqual(['Home', {}])
  expect(await storage.get('primary_search_history')).toBeNull()
  expect(screen.queryByText(/网络/)).toBeNull()
})

test.each([
  {trouble: {does: 'fail', status: 401, message: '暂时无法退出'}, path: '*/logout', says: '暂时无法退出'},
  {trouble: {does: 'fail', message: '暂时无法退出'}, path: '*/logout', says: '暂时无法退出'},
  {trouble: {does: 'offline'}, path: '*', says: '网络连接失败，请检查网络后重试'},
] as const)('whoever can’t sign out stays signed in, and reads why: $trouble', async ({trouble, path, says}) => {
  const {sandbox, shown} = await openPage('UserSetting', {}, {as: mobiles.shopper})
  await sandbox.trouble(path, trouble)
  for (const _ of ['the page’s button', 'the dialog’s']) await press('退出登录')
  expect(screen.getByText(says)).toBeOnTheScreen()
  expect([shown().name, getCommonData().user.mobile]).toEqual(['UserSetting', mobiles.shopper])
})

test('the language changes only with the button, and a phone that has stored "zh-TW" is in simplified Chinese', async () => {
  await openPage('UserSetting', {}, {as: mobiles.shopper, stored: {language: 'zh-TW'}})
  await press('切换语言')
  await press('English')
  // Closing the sheet drops the choice of English, so the page stays in Chinese.
  await press('关闭')
  expect(screen.getByText('修改密码')).toBeTruthy()

  await press('切换语言')
  expect(screen.getByRole('radio', {name: '简体中文'})).toBeChecked()
  await press('English')
  await press('确定')
  expect(screen.getByText('Change password')).toBeTruthy()
  expect(await storage.get('language')).toBe('en-US')
})
