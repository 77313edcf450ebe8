import {TAGS_HEIGHT} from '@/components/product/card-parts/style'
import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const square = (side: number) => ({width: side, height: side})
const STRIP = 108
const NAME = 20

/** The approximate height of a card without its picture, including the space below the card. */
export const WORDS_HEIGHT = 118

export const BADGE_ROOM = 44

export const styles = createStyle({
  row: {flexDirection: 'row'},
  card: {marginHorizontal: 2, marginBottom: 4, backgroundColor: '$white', overflow: 'hidden'},
  inRow: {flex: 1},
  inStrip: {width: STRIP},
  inColumn: {marginHorizontal: 0},
  emptyPlace: {opacity: 0},
  waterfall: {paddingHorizontal: 8, columnGap: 8},

  bigPicture: {width: columnWidth(1, 24), height: 198},
  halfPicture: square(columnWidth(2, 36)),
  thirdPicture: square(columnWidth(3, 40)),
  stripPicture: square(STRIP),
  rowPicture: {...square(96), borderRadius: '$radius_sm'},
  bigBox: {width: '100%', height: 198},
  square: {width: '100%', aspectRatio: 1},
  grey: {backgroundColor: '$skeletonBackground'},

  badge: {
    position: 'absolute',
    top: 8,
    left: 5,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: '#ff5148',
  },
  badgeText: {fontSize: 12, lineHeight: 16, color: '$white'},
  largeMark: {position: 'absolute', top: 0, left: 0, ...square(54)},
  smallMark: {position: 'absolute', top: 0, left: 0, ...square(32)},

  sideBySide: {padding: 8, flexDirection: 'row', alignItems: 'center'},
  below: {flexGrow: 1, padding: 8},
  beside: {flex: 1, alignSelf: 'stretch', paddingLeft: 12},
  // Each block has a fixed height, whatever the item. So all cards are equally high, and the grey ones too.
  words: {flexGrow: 1},
  oneLine: {height: NAME},
  twoLines: {height: 2 * NAME},
  name: {fontSize: 14, lineHeight: NAME, color: '$colorText'},
  stock: {height: 16, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  // Side by side only the shortest prices would fit, and neighbouring cards would look different.
  stackedPrices: {flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'flex-start'},
  tagLine: {height: TAGS_HEIGHT, paddingTop: 0, alignItems: 'center'},
  // The price stands right above, and a press on it opens the item.
  buttonOfTags: {top: 0, paddingTop: 6, marginTop: -6},
  aboveTags: {marginBottom: 6},
  tags: {flex: 1},

  staffTag: {minWidth: 38, height: 16, alignItems: 'center', borderRadius: 2, backgroundColor: '$colorTextGreen'},
  staffTagText: {fontSize: 10, lineHeight: 16, color: '$white'},
})
