import {deviceWidth} from '@/constants/settings'
import {pictureUrl} from './picture-url'

/** Pages are designed for a screen that is 375 points wide. */
export const screenScale = deviceWidth / 375

/** Very narrow phones get smaller pictures and gaps. */
export const isNarrowPhone = deviceWidth < 360

export const scaleSize = (length: number) => Math.floor(length * screenScale)

/** The width of one of several equal columns. `gap` is the total of all gaps between and beside them. */
export const columnWidth = (columns: number, gap: number) => (deviceWidth - gap) / columns

/** The number at the start of a length that the page designer wrote: "1.5px" is 1.5, "100%" is 100, "auto" is 0. */
export const lengthOf = (length?: string | number | null) => parseFloat(String(length)) || 0

export const contentWidth = ({marginLeft, marginRight}: Partial<Record<string, string | number>> = {}) =>
  deviceWidth - lengthOf(marginLeft) - lengthOf(marginRight)

/** The source of an operator's picture in the size in which it is drawn, or a stand-in if the address is missing. */
export function pictureSource(options: Parameters<typeof pictureUrl>[0]) {
  const uri = pictureUrl(options)
  return uri ? {uri} : (require('@/images/not-found.webp') as number)
}
