/*
 * Lays out the bar, its rows and the link that lies over their right end.
 */
import {createStyle} from '@/utils/style'

/**
 * Bar, row and ticker step share this height, so one message fills the bar and the next stays
 * hidden.
 */
export const HEIGHT = 40

export const styles = createStyle({
  bar: {justifyContent: 'center', height: HEIGHT, overflow: 'hidden', backgroundColor: '$white'},
  waiting: {marginLeft: 12},
  row: {flexDirection: 'row', alignItems: 'center', height: HEIGHT, overflow: 'hidden'},
  ownIcon: {justifyContent: 'center', alignItems: 'center'},
  text: {flex: 1, color: '$colorText'},
  more: {position: 'absolute', top: 0, justifyContent: 'center', width: 40, height: HEIGHT},
  moreText: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', textAlign: 'right'},
})
