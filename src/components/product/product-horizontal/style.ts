import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

/** On the narrowest phones the picture leaves more room to the words, which move closer to stay as high as it is. */
export const PICTURE = isNarrowPhone ? 112 : 140

/** The row card. */
export const horizontalStyle = createStyle({
  card: {flexDirection: 'row', borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  picture: {width: PICTURE, height: PICTURE, borderRadius: '$radius_common'},
  roundFoot: {borderBottomLeftRadius: '$radius_common', borderBottomRightRadius: '$radius_common'},
  right: {flex: 1, marginHorizontal: 8, marginVertical: isNarrowPhone ? 6 : 8, justifyContent: 'space-between'},
  names: {minHeight: 36, marginBottom: isNarrowPhone ? 0 : 8},
  twoLinesOnly: {maxHeight: 36, overflow: 'hidden'},
  name: {fontSize: 14, lineHeight: 18, color: '$colorTextBase'},
  soldOutName: {color: '$lightGray'},
  lineRow: {flexDirection: 'row', alignItems: 'center', gap: 4},
  line: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  soldOutLine: {color: '$colorBtnBorder'},
  // Where both don't fit side by side, the stepper goes below the price.
  priceRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', rowGap: 4},
  price: {flexDirection: 'row', alignItems: 'center'},
  besideOldPrice: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4},
  wholeRow: {flexGrow: 1, maxWidth: '100%', paddingRight: 22},
  shopName: {fontSize: 12, lineHeight: 18, color: '$colorBtnText'},
  tags: {marginTop: 5, marginBottom: 1},
})
