/*
 * Checks clearing the cache and looking for a new version on the app settings page. File access is
 * replaced by spies and the installed version is fixed, so sizes and version comparisons don't
 * depend on the machine.
 */
import {screen} from '@testing-library/react-native'
import {Toast} from '@/kit/toast'
import {files} from '@/platform/files'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {mobiles, openPage, press} from '@/testing/open-page'

jest.mock('@/platform/app-info', () => ({
  ...jest.requireActual('@/platform/app-info'),
  // Fixed so that 9.0.0, which the tests offer, is newer.
  getAppVersionName: () => '1.0.0',
}))

const VERSION = '*/mobile-app/version'
const NEWEST = '当前已经是最新版本'

test('clearing the cache asks first, and keeps the login', async () => {
  // 1.5 × 1024 × 1024 is 1,572,864 bytes, which the page shows as "1.5M", the text pressed below.
  jest.spyOn(files, 'getSize').mockResolvedValue(1.5 * 1024 * 1024)
  const clear = jest.spyOn(files, 'clear').mockResolvedValue()
  await openPage('AppSetting', {}, {as: mobiles.shopper, stored: {merchantId: '31'}})
  await press('1.5M')
  await press('取消')
  expect(clear).not.toHaveBeenCalled()
  await press('1.5M')
  await press('清除缓存')
  expect(screen.getByText('清除缓存成功')).toBeTruthy()
  expect(await storage.get('merchantId')).toBe('31')

  // With nothing left to delete, pressing the entry must not open the question again.
  await press('0.0M')
  expect(screen.queryByText('确定清除本地缓存？')).toBeNull()
})

test('a check offers a newer version even if it was declined, and a failure doesn’t say that there is none', async () => {
  const toast = jest.spyOn(Toast, 'info')
  const {sandbox} = await openPage('AppSetting', {}, {stored: {appUpdateCancelVersion: '9.0.0'}})
  await sandbox.trouble(VERSION, {does: 'fail', times: 1})
  await press('版本更新')
  // The failure gives one toast, and the next line makes sure that it isn't the one about having
  // the newest version.
  expect(toast).toHaveBeenCalledTimes(1)
  expect(screen.queryByText(NEWEST)).toBeNull()

  await press('版本更新')
  expect(screen.getByText(NEWEST)).toBeTruthy()

  await sandbox.setData({newVersion: {id: 9, num: '9.0.0', officialUrl: 'https://mall.example/app'}})
  await press('版本更新')
  expect(screen.getByText('检测到新版本V9.0.0')).toBeTruthy()
  // Offering the version again leaves the stored refusal as it was.
  expect(await storage.get('appUpdateCancelVersion')).toBe('9.0.0')
})

test('a browser never offers a version for phones, not even a forced one, and has the newest', async () => {
  // Replaces a property of a shared object, hence the `restore` at the end of the test.
  const isBrowser = jest.replaceProperty(system, 'isBrowser', true)
  const newVersion = {id: 9, num: '9.0.0', isForced: true, officialUrl: 'https://mall.example/app'}
  await openPage('AppSetting', {}, {before: ({setData}) => setData({newVersion})})
  await press('版本更新')
  expect(screen.getByText(NEWEST)).toBeTruthy()
  expect(screen.queryByText('检测到新版本V9.0.0')).toBeNull()
  isBrowser.restore()
})
