/*
 * Holds the two sizes of the live float and the looks of each.
 */
import {createStyle} from '@/utils/style'

/**
 * Also the size for which the picture is requested.
 */
export const EXPANDED = {width: 104, height: 184}
/**
 * As wide as the card, so the float doesn't move sideways when it changes.
 */
export const COLLAPSED = {width: 104, height: 42}

const ON_AIR = '#F5384E'
const shadow = {boxShadow: '0 3px 10px rgba(0, 0, 0, 0.2)'} as const
/**
 * Spread first, so that `cross` can replace the background.
 */
const row = {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', backgroundColor: ON_AIR} as const

/**
 * `close` is 44 wide and high to be easy to press, though its cross is only 18. The pill is 42 - 2
 * × 4 = 34 high, so a radius of 17 rounds its ends fully.
 */
export const styles = createStyle({
  card: {...shadow, flex: 1, borderRadius: 4, borderWidth: 1, borderColor: '$white', backgroundColor: '$white'},
  // Without this, a finger that rests on the float before it pulls would open the browser's menu for pictures.
  cover: {width: '100%', height: '100%', borderRadius: 3, pointerEvents: 'none'},
  badge: {...row, position: 'absolute', left: 5, bottom: 5, gap: 3, height: 18, paddingHorizontal: 6, borderRadius: 9},
  badgeText: {fontSize: 10, lineHeight: 14, fontWeight: '500', color: '$white'},
  close: {position: 'absolute', top: 0, right: 0, width: 44, height: 44, padding: 5, alignItems: 'flex-end'},
  cross: {...row, width: 18, height: 18, borderRadius: 9, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  small: {flex: 1, paddingVertical: 4, paddingHorizontal: 8},
  pill: {...row, ...shadow, flex: 1, gap: 4, borderRadius: 17},
  pillText: {fontSize: 13, lineHeight: 18, fontWeight: '500', color: '$white'},
})
