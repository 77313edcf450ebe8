export interface System {
  /** The app has no third system: in the browser it behaves as on Android. */
  os: 'android' | 'ios'
  isAndroid: boolean
  isIOS: boolean
  /** The Huawei variant of the Android app, which comes without Google's services. */
  isHuaWei: boolean
  /** True only in the browser. For `platform` and `app`: no other room may behave differently there. */
  isBrowser: boolean
  /** What the backend calls this build, sent with every request. */
  clientType: string
  /** The id under which the backend keeps settings of this platform. */
  getPlatformId(): string
  hasNotch: boolean
  /** 0 when the phone reports none. */
  statusBarHeight: number
  pixelRatio: number
  /** The languages the person prefers, as tags such as "en-GB" or "zh-Hant-TW", the first one first. */
  getLocales(): string[]
  getWindowSize(): {width: number; height: number}
}
