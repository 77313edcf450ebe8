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
  // On its own phones, Huawei's store delivers a build of its own.
  isHuaWei: Platform.OS === 'android' && /huawei/i.test(Platform.constants.Manufacturer),
  isBrowser: Platform.OS === 'web',
  clientType: 'APP',
  getPlatformId: () => '1',
  hasNotch: isIOS && !!insets?.bottom, // iPhones with a notch have no home button. They keep a strip at the lower edge free instead.
  statusBarHeight: (isIOS ? insets?.top : StatusBar.currentHeight) ?? 0,
  pixelRatio: PixelRatio.get(),
  getLocales: getLanguageTags,
  getWindowSize() {
    const {width, height} = Dimensions.get('window')
    return {width, height}
  },
}
