import {deviceWidth} from '@/constants/settings'
import {pictureUrl} from './picture-url'

/** How much wider this phone is than the screen on which pages are laid out. */
export const screenScale = deviceWidth / 375

/** The narrowest phones, on which some things give way. */
export const isNarrowPhone = deviceWidth < 360

/** A length that was drawn for a screen 375 wide, on this phone. */
export const scaleSize = (length: number) => Math.floor(length * screenScale)

/** The width of one of several equal columns, which share the screen with gaps of this total. */
export const columnWidth = (columns: number, gap: number) => (deviceWidth - gap) / columns

/** The number at the start of a length that the page designer wrote: "1.5px" is 1.5, "100%" is 100, "auto" is 0. */
export const lengthOf = (length?: string | number | null) => parseFloat(String(length)) || 0

/** What the margins of a node leave of the screen's width. */
export const contentWidth = ({marginLeft, marginRight}: Partial<Record<string, string | number>> = {}) =>
  deviceWidth - lengthOf(marginLeft) - lengthOf(marginRight)

/** The source of an operator's picture, in the size in which it is drawn. */
export function pictureSource(options: Parameters<typeof pictureUrl>[0]) {
  const uri = pictureUrl(options)
  return uri ? {uri} : (require('@/images/not-found.webp') as number)
}
