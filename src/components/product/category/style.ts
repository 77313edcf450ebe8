/*
 * Holds the measures and styles that the category chips, the side column and the product rows
 * share. On narrow phones the pictures, the row padding and the side column all shrink. The strip,
 * its cells, its toggle and the side entries take their height from one constant, and the side
 * column also computes its scroll offset from it.
 */
import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

/** On the narrowest phones a larger picture would leave no room for the price beside the cart button. */
const PICTURE = isNarrowPhone ? 80 : 88

export const CHIP_ROW_HEIGHT = 50

export const rowStyle = createStyle({
  row: {paddingVertical: 12, paddingHorizontal: isNarrowPhone ? 10 : 12},
  picture: {width: PICTURE, height: PICTURE, borderRadius: '$radius_common'},
  words: {marginVertical: 0, marginRight: 0},
  names: {marginBottom: 2},
  greyRow: {flexDirection: 'row', gap: 8},
  greyWords: {flex: 1, gap: 8, paddingVertical: 2},
  greyPrice: {marginTop: 'auto'},
})

/**
 * `as const` keeps 'absolute' a literal type, as a plain string wouldn't be accepted for
 * `position`.
 */
const covering = {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0} as const

/**
 * Two lines of a name need 2 * 15 = 30, the least height of a chip. In the panel, the title row
 * and the bottom padding leave 270 - 50 - 10 = 210 for the grid. Its rows are 34 + 2 * 5 = 44
 * high, so four fit, and more than 12 categories scroll.
 */
export const chipStyle = createStyle({
  fill: {flex: 1},
  row: {height: CHIP_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center'},
  greyRow: {paddingLeft: 12, gap: 8},
  strip: {justifyContent: 'flex-start', paddingLeft: 8},
  toggle: {width: 46, height: CHIP_ROW_HEIGHT, alignItems: 'center', justifyContent: 'center'},

  cell: {height: CHIP_ROW_HEIGHT, maxWidth: 132, justifyContent: 'center', paddingHorizontal: 4},
  gridCell: {width: '33.33%', padding: 5},
  chip: {minHeight: 30, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 18, backgroundColor: '#F5F5F5'},
  gridChip: {height: 34, paddingHorizontal: 4},
  selectedChip: {backgroundColor: '$primaryTint'},
  name: {fontSize: 12, lineHeight: 15, color: '$colorTextSecondary', textAlign: 'center'},
  selectedName: {color: '$primaryDeep'},

  layer: covering,
  mask: {...covering, top: 5, backgroundColor: 'rgba(0, 0, 0, 0.3)'},
  panel: {maxHeight: 270, paddingBottom: 10, borderRadius: '$radius_common', backgroundColor: '$white'},
  title: {flex: 1, paddingLeft: 12, fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 7},
})

const JOINT = 9

/** As high as the row of chips, so that the first category is level with it. */
export const ENTRY_HEIGHT = CHIP_ROW_HEIGHT

/**
 * Each joint is a white square just above or below the selected entry. A cover in the column's
 * colour hides it except at one rounded corner, which leaves the inward curve. The square and the
 * radii must therefore share `JOINT`.
 */
export const sideStyle = createStyle({
  column: {
    width: isNarrowPhone ? 84 : 100,
    borderTopLeftRadius: 12,
    backgroundColor: '$colorBackground',
    overflow: 'hidden',
  },
  entry: {height: ENTRY_HEIGHT, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6},
  selectedEntry: {borderTopLeftRadius: JOINT, borderBottomLeftRadius: JOINT, backgroundColor: '$white'},
  name: {maxWidth: '100%', fontSize: 14, lineHeight: 20, color: '$darkGray'},
  selectedName: {fontWeight: '700', color: '$primaryDeep'},
  joint: {position: 'absolute', right: 0, width: JOINT, height: JOINT, backgroundColor: '$white'},
  above: {top: -JOINT},
  below: {bottom: -JOINT},
  cover: {flex: 1, backgroundColor: '$colorBackground'},
  coverAbove: {borderBottomRightRadius: JOINT},
  coverBelow: {borderTopRightRadius: JOINT},
})
