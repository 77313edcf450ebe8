import {system} from '@/platform/system'

export const {isAndroid, isIOS} = system

/** The browser has no thread for animations, and writes an error when asked for it. */
export const hasNativeModules = !system.isBrowser

/** Cuts a decimal text behind its point: nothing is rounded. */
export function getAppointNum(text: string, digits: number) {
  const [whole, decimals = ''] = text.split('.')
  return digits > 0 && decimals ? `${whole}.${decimals.slice(0, digits)}` : whole!
}
