import {system} from '@/platform/system'

export const {isAndroid, isIOS} = system

/** False in the browser, which has no native thread for animations, and logs an error if an animation needs one. */
export const hasNativeModules = !system.isBrowser

/** Cuts decimals off, without rounding. */
export function getAppointNum(text: string, digits: number) {
  const [whole, decimals = ''] = text.split('.')
  return digits > 0 && decimals ? `${whole}.${decimals.slice(0, digits)}` : whole!
}
