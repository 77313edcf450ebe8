import {deviceWidth} from '@/constants/settings'

/** A length that was drawn for a screen 375 wide, on this phone. */
export const scaleSize = (length: number) => Math.floor(length * (deviceWidth / 375))

/** The width of one of several equal columns, which share the screen with gaps of this total. */
export const scaleColSize = (columns: number, gap: number) => (deviceWidth - gap) / columns
