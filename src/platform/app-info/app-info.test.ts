/*
 * Checks the app's data with and without a native module. That module is looked up once, while the
 * code loads, so `open` has to clear the loaded modules, set the native one and only then require
 * the code.
 */
import type * as AppInfo from '.'

jest.mock('expo-application', () => ({nativeApplicationVersion: '2.0.0'}))

function open(module?: object): typeof AppInfo {
  jest.resetModules()
  require('react-native').NativeModules.KAVXAppInfoNoPromissModule = module
  return require('.')
}

test('a build without the native module has default answers', async () => {
  const info = open()
  expect(info.getDefaultChannelCode()).toBe('0000')
  expect(info.getDefaultChannelValue()).toBe('unknow')
  expect(info.getAppVersionName()).toBe('2.0.0')
  expect(await info.getDeviceId()).toBe('')
  await expect(info.getSerialNumber()).rejects.toThrow('getSerialNumber not found')
  await expect(info.isAccessibilityEnabled()).rejects.toThrow('isAccessibilityEnabled function not found')
})

test('the native module’s answer counts, unless it is empty', async () => {
  // The empty channel code counts as missing, so the default `0000` is expected in its place.
  const info = open({AppVersionName: '2.1.0', DefaultChannelCode: '', getDeviceId: async () => 'phone-1'})
  expect(info.getAppVersionName()).toBe('2.1.0')
  expect(info.getDefaultChannelCode()).toBe('0000')
  expect(await info.getDeviceId()).toBe('phone-1')
})

test('the product code follows the kind of app', () => {
  const info = open({DefaultChannelCode: '0007'})
  // Made of the app type `01`, the platform `01` for iOS and the channel `0007`. A new type must
  // replace the remembered code.
  expect(info.getPcode()).toBe('01010007')
  info.setAppType('09', 'another')
  expect(info.getPcode()).toBe('09010007')
})
