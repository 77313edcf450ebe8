/*
 * Styles shared by the shop's head, the balance card and the grid of entries. Several negative
 * margins belong to a padding: they take back the space it adds, so that touch areas grow or outer
 * gaps vanish without moving what is seen. Change such a pair together.
 */
import {createStyle} from '@/utils/style'

/**
 * `as const` keeps the literal types; widened to plain strings, the values wouldn't fit the style
 * types after spreading.
 */
const centred = {alignItems: 'center', justifyContent: 'center'} as const
/**
 * Decoration behind the card's content. The absolute position keeps the discs out of the layout,
 * and their negative offsets push them over the edge, where the card's `overflow` cuts them off.
 */
const disc = {position: 'absolute', backgroundColor: 'rgba(0, 60, 54, 0.12)'} as const

/**
 * `retry` is 44 high, its line of 18 plus 13 above and below, and the margin of -13 keeps the row
 * from growing. On the right, -16 cancels the padding of 16 fully, so the text lines up with the
 * card's content. In the grid, a basis of 25% puts four entries in a row, and seven make two rows.
 */
export const styles = createStyle({
  shop: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: '$pageMargin',
    paddingVertical: 8,
  },
  logo: {...centred, width: 48, height: 48, borderRadius: 8, overflow: 'hidden'},
  noLogo: {backgroundColor: '$white'},
  words: {flex: 1, gap: 2},
  name: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  desc: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  edit: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 4},
  editText: {fontSize: 14, lineHeight: 20, color: '$colorText'},

  card: {marginHorizontal: '$pageMargin', borderRadius: 12, overflow: 'hidden'},
  largeDisc: {...disc, top: -90, right: -40, width: 220, height: 220, borderRadius: 110},
  smallDisc: {...disc, bottom: -60, left: -36, width: 140, height: 140, borderRadius: 70},
  balance: {padding: 16, gap: 4},
  balanceHead: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  label: {fontSize: 13, lineHeight: 18, color: '$white'},
  retry: {paddingVertical: 13, paddingHorizontal: 16, margin: -13, marginRight: -16},
  retryText: {fontSize: 13, lineHeight: 18, color: '$white', textDecorationLine: 'underline'},
  amount: {fontSize: 30, lineHeight: 40, fontWeight: '600', fontVariant: ['tabular-nums'], color: '$white'},
  ways: {flexDirection: 'row', gap: 12, marginTop: 8},
  way: {flex: 1, height: 40, paddingVertical: 0, paddingHorizontal: 8, borderColor: '$white'},
  wayText: {color: '$colorText'},
  quietWay: {backgroundColor: 'transparent'},
  quietWayText: {color: '$white'},
  strip: {flexDirection: 'row', backgroundColor: 'rgba(0, 0, 0, 0.14)'},
  rule: {width: 1, marginVertical: 14, backgroundColor: 'rgba(255, 255, 255, 0.5)'},
  total: {flex: 1, gap: 2, paddingVertical: 10, paddingHorizontal: 16},
  totalAmount: {fontSize: 17, lineHeight: 24, fontWeight: '500', fontVariant: ['tabular-nums'], color: '$white'},

  grid: {flexDirection: 'row', flexWrap: 'wrap', margin: -4, marginHorizontal: -8},
  entry: {flexBasis: '25%', alignItems: 'center', gap: 6, paddingVertical: 8, paddingHorizontal: 2},
  entryLabel: {fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$colorText'},
})
