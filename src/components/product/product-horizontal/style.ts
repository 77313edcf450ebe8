import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

/**
 * On the narrowest phones a smaller picture leaves more room for the text, whose lines move closer to fit its height.
 */
export const PICTURE = isNarrowPhone ? 112 : 140

const LINE = 18

export const horizontalStyle = createStyle({
  card: {flexDirection: 'row', borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  withPacks: {flexWrap: 'wrap'},
  picture: {width: PICTURE, height: PICTURE, borderRadius: '$radius_common'},
  prescription: {position: 'absolute', top: 2, right: 2, width: 46, height: 24, zIndex: 10},
  right: {flex: 1, marginHorizontal: 8, marginVertical: isNarrowPhone ? 6 : 8, justifyContent: 'space-between'},
  // The second line of a name hides the advertisement.
  names: {height: 2 * LINE, marginBottom: isNarrowPhone ? 0 : 8, overflow: 'hidden'},
  // On a store's pages the last line may also show how much one can buy.
  withLimit: {height: 'auto', minHeight: 2 * LINE, maxHeight: 3 * LINE},
  // Safari would squeeze the name to make room for the line below it.
  name: {flexShrink: 0, fontSize: 14, lineHeight: LINE, color: '$colorText'},
  soldOutName: {color: '$colorTextSecondary'},
  lineRow: {flexDirection: 'row', alignItems: 'center', gap: 4},
  besideLimit: {flexShrink: 1},
  line: {fontSize: 12, lineHeight: LINE, color: '$colorTextSecondary'},
  soldOutLine: {color: '$colorTextSecondary'},
  // If the stepper doesn't fit beside the price, it wraps below it.
  priceRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', rowGap: 4},
  price: {flexDirection: 'row', alignItems: 'center'},
  points: {maxWidth: '100%'},
  besideOldPrice: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4},
  shopName: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  tags: {marginTop: 5, marginBottom: 1},
})
