export interface System {
  /** In the browser this is "android", because the app behaves there as on an Android phone. */
  os: 'android' | 'ios'
  isAndroid: boolean
  isIOS: boolean
  /** The build for Huawei's phones, which lack Google's services. */
  isHuaWei: boolean
  /** Only `platform` and `app` may read this. All other rooms must behave the same in the browser and on a phone. */
  isBrowser: boolean
  /** The backend's name for this kind of app, sent with every request. */
  clientType: string
  /** The id under which the backend keeps the settings for this kind of app. */
  getPlatformId(): string
  pixelRatio: number
  /** Tags such as "en-GB" or "zh-Hant-TW", the favourite first. */
  getLocales(): string[]
  /** In the browser, the width is at most that of the phone held upright. */
  getWindowSize(): {width: number; height: number}
}
