import {Dimensions, PixelRatio, Platform, StatusBar} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {getLanguageTags} from './locales'
import type {System} from './types'

const isIOS = Platform.OS === 'ios'
const insets = initialWindowMetrics?.insets

export const system: System = {
  os: isIOS ? 'ios' : 'android',
  isAndroid: !isIOS,
  isIOS,
  isHuaWei: Platform.OS === 'android' && /huawei/i.test(Platform.constants.Manufacturer),
  isBrowser: Platform.OS === 'web',
  clientType: 'APP',
  getPlatformId: () => '1',
  hasNotch: isIOS && !!insets?.bottom, // iPhones with a notch keep a strip at the lower edge free.
  statusBarHeight: (isIOS ? insets?.top : StatusBar.currentHeight) ?? 0,
  pixelRatio: PixelRatio.get(),
  getLocales: getLanguageTags,
  getWindowSize() {
    const {width, height} = Dimensions.get('window')
    return {width, height}
  },
}
