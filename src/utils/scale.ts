import {deviceWidth} from '@/constants/settings'
import {cdnPath} from './picture-url'

/** How much wider this phone is than the screen on which pages are laid out. */
export const scale = deviceWidth / 375

/** The narrowest phones, on which some things give way. */
export const isNarrowPhone = deviceWidth < 360

/** A length that was drawn for a screen 375 wide, on this phone. */
export const scaleSize = (length: number) => Math.floor(length * scale)

/** The width of one of several equal columns, which share the screen with gaps of this total. */
export const scaleColSize = (columns: number, gap: number) => (deviceWidth - gap) / columns

/** The number at the start of a length that the page designer wrote: "1.5px" is 1.5, "100%" is 100, "auto" is 0. */
export const lengthOf = (length?: string | number | null) => parseFloat(String(length)) || 0

/** What the margins of a node leave of the screen's width. */
export const contentWidth = ({marginLeft, marginRight}: Partial<Record<string, string | number>> = {}) =>
  deviceWidth - lengthOf(marginLeft) - lengthOf(marginRight)

/** The source of an operator's picture, in the size in which it is drawn. */
export function cdnPathForDesign(options: Parameters<typeof cdnPath>[0]) {
  const uri = cdnPath(options)
  return uri ? {uri} : (require('@/images/not-found.webp') as number)
}
