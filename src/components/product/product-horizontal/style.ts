import {deviceWidth} from '@/constants/settings'
import {scaleColSize} from '@/utils/scale'
import {createStyle} from '@/utils/style'

/** On the narrowest phones the picture leaves more room to the words, which move closer to stay as high as it is. */
export const isNarrow = deviceWidth < 360
const PICTURE = isNarrow ? 112 : 140

/** Across the foot of a picture, whatever its size. */
const promotion = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  right: 0,
  height: 18,
  borderTopLeftRadius: 0,
  borderTopRightRadius: 0,
  borderBottomLeftRadius: '$radius_common',
  borderBottomRightRadius: '$radius_common',
} as const

/** The row card. */
export const horizontalStyle = createStyle({
  card: {flexDirection: 'row', borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  picture: {width: PICTURE, height: PICTURE, borderRadius: '$radius_common'},
  promotion,
  promotionText: {fontSize: 10, textAlign: 'center', color: '$white'},
  right: {flex: 1, marginHorizontal: 8, marginVertical: isNarrow ? 6 : 8, justifyContent: 'space-between'},
  names: {minHeight: 36, marginBottom: isNarrow ? 0 : 8},
  twoLinesOnly: {maxHeight: 36, overflow: 'hidden'},
  name: {fontSize: 14, lineHeight: 18, color: '$colorTextBase'},
  soldOutName: {color: '$lightGray'},
  lineRow: {flexDirection: 'row', alignItems: 'center', gap: 4},
  line: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$lightGray'},
  soldOutLine: {color: '$colorBtnBorder'},
  // Where both don't fit side by side, the stepper goes below the price.
  priceRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', rowGap: 4},
  price: {flexDirection: 'row', alignItems: 'center'},
  wholeRow: {flexGrow: 1, paddingRight: 22},
  shopName: {fontSize: 12, lineHeight: 18, color: '$colorBtnText'},
  tags: {
    height: 20,
    marginTop: 4,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    overflow: 'hidden',
  },
  tag: {height: 18, marginRight: 0},
})

const HALF = scaleColSize(2, 32)
const THIRD = scaleColSize(3, 40)

/** Two cards beside each other. */
export const cardStyle = createStyle({
  card: {width: HALF, borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  picture: {width: HALF, height: HALF, borderRadius: '$radius_common'},
  promotion,
  name: {fontSize: 14, lineHeight: 18, color: '$colorTextBase'},
  line: {fontSize: 12, lineHeight: 18, color: '$colorTextAssist'},
  priceRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
})

/** Three of them. */
export const smallStyle = createStyle({
  card: {width: THIRD},
  picture: {width: THIRD, height: THIRD},
  name: {fontSize: 12, lineHeight: 28},
})

/** Cuts the corner off a card whose item is sold out. */
export const saleOutStyle = createStyle({
  iconView: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 100,
    width: 0,
    height: 0,
    borderRightWidth: 60,
    borderRightColor: 'transparent',
    borderTopWidth: 60,
    borderTopColor: '$white',
  },
})
