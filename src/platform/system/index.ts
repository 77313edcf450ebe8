/*
 * Gathers what the app knows about its device into one object. The platform and the pixel ratio
 * are read once, on loading, while languages and window size are read anew at each call.
 */
import {Dimensions, PixelRatio, Platform} from 'react-native'
import {getLanguageTags, getWidthLimit} from './device'
import type {System} from './types'

const isIOS = Platform.OS === 'ios'

export const system: System = {
  os: isIOS ? 'ios' : 'android',
  isAndroid: !isIOS,
  isIOS,
  isHuaWei: Platform.OS === 'android' && /huawei/i.test(Platform.constants.Manufacturer),
  isBrowser: Platform.OS === 'web',
  clientType: 'APP',
  getPlatformId: () => '1',
  pixelRatio: PixelRatio.get(),
  getLocales: getLanguageTags,
  getWindowSize() {
    const {width, height} = Dimensions.get('window')
    // A window of 844 by 390 with a limit of 390 becomes 390 by 390; an infinite limit changes
    // nothing.
    return {width: Math.min(width, getWidthLimit()), height}
  },
}
