import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {mobiles, openPage, press} from '@/testing/open-page'

test('signing out forgets the user and opens Home, and a failure changes nothing', async () => {
  const {sandbox, sent, shown} = await openPage('UserSetting', {}, {as: mobiles.shopper, stored: {merchantId: '31'}})
  await press('退出登录')
  await press('取消')
  expect(sent('*/logout')).toEqual([])

  await sandbox.trouble('*/logout', {does: 'fail', times: 1})
  await press('退出登录')
  await press('退出登录')
  expect(getCommonData().user.mobile).toBe(mobiles.shopper)
  expect(shown().name).toBe('UserSetting')

  await press('退出登录')
  await press('退出登录')
  expect(getCommonData()).toMatchObject({user: {}, routeController: {showAuth: true}})
  expect(getCommonData().user.id).toBeUndefined()
  expect(shown().name).toBe('Home')
  expect(await storage.get('merchantId')).toBe('31')
})

test('the language changes only with the button, and a phone that has stored "zh-TW" is in simplified Chinese', async () => {
  await openPage('UserSetting', {}, {as: mobiles.shopper, stored: {language: 'zh-TW'}})
  await press('切换语言')
  await press('English')
  await press('关闭')
  expect(screen.getByText('修改密码')).toBeTruthy()

  await press('切换语言')
  expect(screen.getByRole('radio', {name: '简体中文'})).toBeChecked()
  await press('English')
  await press('确定')
  expect(screen.getByText('Change password')).toBeTruthy()
  expect(await storage.get('language')).toBe('en-US')
})
