/*
 * Styles for the page of a purchase, where the first card lies partly over the coloured banner.
 * Amounts and other figures have digits of equal width, so they line up.
 */
import {createStyle} from '@/utils/style'

/**
 * How far the first card slides up over the banner. The banner adds the same 28 to its bottom
 * padding, 20 + 28 = 48, so 20 stay free between the points and the card. Both places have to use
 * this constant.
 */
const CARD_OVER_BANNER = 28

/**
 * `way` has a padding of 13 above and below its text line of 18, which makes 44 to press. The
 * equal negative margin takes the 26 back, so the heading's row doesn't grow.
 */
export const styles = createStyle({
  banner: {gap: 4, paddingTop: 20, paddingBottom: 20 + CARD_OVER_BANNER, paddingHorizontal: 24},
  amount: {fontSize: 32, lineHeight: 40, fontWeight: '600', color: '$white', fontVariant: ['tabular-nums']},
  points: {fontSize: 13, lineHeight: 18, color: '$white'},
  overBanner: {marginTop: -CARD_OVER_BANNER},

  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  store: {flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  way: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 13, marginVertical: -13},
  wayText: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},

  line: {flexDirection: 'row', gap: 12},
  skeleton: {flexDirection: 'row', gap: 12, padding: 0},
  picture: {borderRadius: '$radius_common', backgroundColor: '$colorBackground'},
  facts: {flex: 1, gap: 4},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  quiet: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  price: {fontSize: 15, lineHeight: 20, color: '$colorTextRed', fontVariant: ['tabular-nums']},
  info: {alignSelf: 'flex-end', marginTop: 4, paddingHorizontal: 12},
  paid: {fontWeight: '600'},

  invoice: {alignSelf: 'center', marginTop: 16},
  service: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44},
  serviceText: {fontSize: 14, lineHeight: 20, color: '$colorText'},

  dialog: {
    width: '88%',
    maxWidth: 320,
    gap: 12,
    padding: 20,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  dialogTitle: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$colorText', textAlign: 'center'},
})
