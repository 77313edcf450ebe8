/*
 * Styles of the letters in a message list.
 */
import {createStyle} from '@/utils/style'

/**
 * `title` can shrink but doesn't grow, so the dot sits right behind a short title and still has
 * room beside a long one. `cover` has the size that the card requests for its picture.
 */
export const styles = createStyle({
  list: {paddingBottom: 12},
  letter: {paddingTop: 12, gap: 8},
  time: {
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: '$colorTextSecondary',
    fontVariant: ['tabular-nums'],
  },
  card: {marginTop: 0},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: '$colorTextRed'},
  body: {flexDirection: 'row', gap: 12, padding: 10, borderRadius: 6, backgroundColor: '$colorBackground'},
  cover: {width: 60, height: 60, borderRadius: 4},
  words: {flex: 1},
  text: {fontSize: 14, lineHeight: 21, color: '$gray'},
})
