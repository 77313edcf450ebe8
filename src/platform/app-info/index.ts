/*
 * Answers questions about the app and the phone from the native module, with defaults for what it
 * lacks. Plain values fall back to a default, while the serial number and the accessibility check
 * fail with a `PlatformError` instead. The app type and the product code built from it are kept in
 * this module's variables.
 */
import {PlatformError} from '../error'
import {system} from '../system'
import {installedVersion, native} from './native'
import type {AppInfos, AppType} from './types'

/**
 * `||` and not `??`, so that an empty string from the native module gives way to the default too.
 */
export const getDefaultChannelCode = () => native?.DefaultChannelCode || '0000'
export const getDefaultChannelValue = () => native?.DefaultChannelValue || 'unknow'
export const getDevId = () => native?.DevId || ''
export const getAppVersion = () => native?.AppVersion || ''
export const getAppVersionName = () => native?.AppVersionName || installedVersion || ''
export const getSN = () => native?.SN || ''

export function getNetWorkQuality() {
  if (!system.isAndroid) throw new PlatformError('unavailable', 'ios do not support getNetWorkQuality()')
  // Undefined if the native module or this method is missing.
  return native?.getConnectionQuality?.()
}

export function getNetWorkSpeed() {
  if (!system.isAndroid) throw new PlatformError('unavailable', 'ios do not support getNetWorkSpeed()')
  return native?.getNetSpeed?.()
}

/** Throws on an iPhone, which can't tell the network's quality. */
export const getAppInfos = (): AppInfos => ({
  channelCode: getDefaultChannelCode(),
  channelValue: getDefaultChannelValue(),
  devId: getDevId(),
  appVersion: getAppVersion(),
  appVersionName: getAppVersionName(),
  sn: getSN(),
  netWorkQuality: getNetWorkQuality(),
})

export function getPlatformCode() {
  if (system.isBrowser) return '00'
  return system.isIOS ? '01' : '02'
}

let appType: AppType = {key: '01', value: '商城app'}
/**
 * Empty means not yet built. `setAppType` empties it again, so the next `getPcode` uses the new
 * type.
 */
let pcode = ''

export const getAppType = () => appType

export function setAppType(key: string, value: string) {
  appType = {key, value}
  pcode = ''
}

export function getPcode() {
  // On Android with the first type and no channel code: `01` + `02` + `0000` = `01020000`.
  pcode ||= appType.key + getPlatformCode() + getDefaultChannelCode()
  return pcode
}

export const getDeviceId = async () => (native?.getDeviceId ? native.getDeviceId() : getDevId())

export async function getSerialNumber() {
  // Inside an async function this rejects the promise, so callers must catch it there.
  if (!native?.getSerialNumber) throw new PlatformError('unavailable', 'getSerialNumber not found')
  return native.getSerialNumber()
}

export async function isAccessibilityEnabled() {
  if (!native?.isAccessibilityEnabled) {
    throw new PlatformError('unavailable', 'isAccessibilityEnabled function not found')
  }
  return native.isAccessibilityEnabled()
}

export function openAppSettings() {
  if (system.isAndroid) native?.openSettings?.()
}
