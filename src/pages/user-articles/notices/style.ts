/*
 * Lays out a letter so that its words take the width which the avatar and the picture leave.
 */
import {createStyle} from '@/utils/style'

/**
 * The name may shrink, so a long one leaves room for the dot.
 */
export const styles = createStyle({
  list: {paddingBottom: '$pageMargin'},
  row: {flexDirection: 'row'},
  words: {flex: 1, gap: 4},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '500', color: '$colorText'},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: '$colorTextRed'},
  text: {fontSize: 14, lineHeight: 20, color: '$gray'},
  time: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  cover: {borderRadius: 6},
})
