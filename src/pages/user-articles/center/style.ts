/*
 * Holds the styles of the page with a user's own articles, from its head to the cards of both
 * tabs. The width of a card and the spacing of the grid are derived from the same two theme
 * values, so they have to be changed together.
 */
import {themes} from '@/constants/themes'
import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

/**
 * Each card has this margin on all sides, so two neighbours are one full gap apart.
 */
const HALF_GAP = themes.$cardGap / 2

/**
 * Two columns share what is left beside both page margins and the gap between the cards. With a
 * margin of 12 and a gap of 8, that takes 2 * 12 + 8 = 32 from the row.
 */
export const CARD_WIDTH = columnWidth(2, 2 * themes.$pageMargin + themes.$cardGap)

/**
 * Some numbers here depend on each other. A tag is 22 high and `tagOnPicture` has 6 below it, so
 * its top margin of -28 lays it on the picture without moving the words. The like button is 44
 * high for the finger, but its vertical margins of -8 let it take up only 28 in the row. Its right
 * margin of -10 reaches across the padding of `words`, and its own padding of 10 keeps the count
 * in line.
 */
export const styles = createStyle({
  head: {paddingTop: '$safeTopInset', overflow: 'hidden'},
  disc: {position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(0, 60, 54, 0.12)'},
  largeDisc: {right: -56, top: -70, width: 200, height: 200},
  smallDisc: {left: -48, top: 90, width: 150, height: 150},
  bar: {flexDirection: 'row', justifyContent: 'space-between'},
  barIcon: {color: '$white'},
  badge: {top: 4, right: 4, backgroundColor: '$colorTextRed'},
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 4,
    paddingBottom: 20,
    paddingHorizontal: '$pageMargin',
  },
  who: {flex: 1, gap: 4},
  name: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: '$white'},
  liked: {fontSize: 13, lineHeight: 18, color: '$white'},

  // Together with the cards' margins, this aligns the grid with the rest of the page.
  grid: {paddingHorizontal: themes.$pageMargin - HALF_GAP, paddingTop: HALF_GAP},
  card: {
    margin: HALF_GAP,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  tag: {
    alignSelf: 'flex-start',
    marginTop: 8,
    marginLeft: 8,
    paddingHorizontal: 6,
    borderRadius: '$radius_sm',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  tagOnPicture: {marginTop: -28, marginBottom: 6},
  tagText: {fontSize: 12, lineHeight: 22, color: '$white'},
  words: {gap: 4, padding: 10},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '$colorText'},
  untitled: {fontWeight: '400', color: '$colorTextSecondary'},
  text: {fontSize: 13, lineHeight: 19, color: '$gray'},
  time: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 6},
  writer: {flex: 1, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  like: {
    minWidth: 44,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    marginVertical: -8,
    marginRight: -10,
    paddingRight: 10,
  },
  likes: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
})
