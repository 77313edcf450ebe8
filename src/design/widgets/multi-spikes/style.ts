import {scaleSize} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const RED = '#CC342C'
const BAR = 48
const GAP = scaleSize(12)
/** The card's five lines of text need 100 points on a narrow phone too. */
const CARD = Math.max(scaleSize(100), 100)

export const ROW_HEIGHT = CARD + GAP

export const styles = createStyle({
  bar: {flexDirection: 'row', backgroundColor: '$white', zIndex: 1}, // The panel of all sessions opens above the goods.
  greyBar: {height: BAR, backgroundColor: '$white'},
  logo: {width: scaleSize(56), height: BAR},
  tabs: {flex: 1},
  clear: {backgroundColor: 'transparent'},
  cell: {flexGrow: 1, minWidth: 64, height: BAR, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6},
  time: {fontSize: 14, lineHeight: 18, fontWeight: '700', fontVariant: ['tabular-nums'], color: '$colorText'},
  state: {fontSize: 10, lineHeight: 14, color: '$colorText'},
  selected: {color: RED},
  line: {position: 'absolute', bottom: 0, width: 40, height: 2, borderRadius: 1, backgroundColor: RED},

  list: {paddingTop: GAP, paddingHorizontal: GAP, backgroundColor: '$colorBackground'},
  card: {
    height: CARD,
    marginBottom: GAP,
    flexDirection: 'row',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  greyCard: {backgroundColor: '$skeletonBackground'},
  picture: {width: CARD, height: CARD},
  words: {flex: 1, justifyContent: 'space-between', paddingVertical: 7, paddingLeft: 10, paddingRight: 8},
  name: {fontSize: 14, lineHeight: 18, color: '$colorText'},
  stock: {fontSize: 11, lineHeight: 16, color: '$colorTextSecondary'},
  foot: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 4},
  price: {fontSize: 16, lineHeight: 20, fontWeight: '700', fontVariant: ['tabular-nums'], color: RED},
  original: {fontSize: 11, lineHeight: 14},
  button: {width: 96, height: 28, flexShrink: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 14},
  greyButton: {backgroundColor: '$grayBackground'},
  buttonText: {fontSize: 12, lineHeight: 16, fontWeight: '600', color: '$white'},
  greyText: {color: '$colorTextSecondary'},
})
