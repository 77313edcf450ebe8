/**
 * `getAppInfos` fills `AppInfos` from a `NativeAppInfo` and its defaults, while `AppType` supplies
 * the first part of the product code.
 */
export interface AppInfos {
  channelCode: string
  channelValue: string
  devId: string
  appVersion: string
  appVersionName: string
  sn: string
  netWorkQuality: unknown
}

export interface AppType {
  key: string
  value: string
}

/**
 * Browsers provide only some of these members, so check for one before using it.
 */
export interface NativeAppInfo {
  DefaultChannelCode: string
  DefaultChannelValue: string
  DevId: string
  AppVersion: string
  AppVersionName: string
  SN: string
  getConnectionQuality(): unknown
  getNetSpeed(): unknown
  getDeviceId(): Promise<string>
  getSerialNumber(): Promise<string>
  isAccessibilityEnabled(): Promise<boolean>
  openSettings(): void
}
