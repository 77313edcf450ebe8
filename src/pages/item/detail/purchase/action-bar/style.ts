/*
 * Lays out the hint line above the bar and the small entries beside the buttons. On a narrow phone
 * the entries stand closer, which leaves the buttons more room.
 */
import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  marquee: {flexGrow: 0, flexShrink: 0, backgroundColor: 'rgba(0, 0, 0, 0.7)'},
  marqueeContent: {flexGrow: 1, justifyContent: 'center'},
  marqueeText: {paddingHorizontal: 12, fontSize: 12, lineHeight: 28, color: '$white'},

  entries: {flexDirection: 'row', gap: isNarrowPhone ? 0 : 4, marginLeft: -6},
  entry: {minWidth: isNarrowPhone ? 36 : 40, minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 2},
  entryText: {fontSize: 10, lineHeight: 14, color: '$colorTextSecondary'},
})
