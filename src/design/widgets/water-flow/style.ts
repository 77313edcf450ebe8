/*
 * Works out the sizes of the two columns once, from the width that `columnWidth` gives, and holds
 * the styles of the flow's parts. The row height that the list relies on and the cells' own
 * margins come from the same constants, so they have to change together.
 */
import {productCardHeight} from '@/components/product/product-card/style'
import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const BETWEEN = 6
const BELOW = 8
/**
 * Both the line below the flow and the space below the grey rows have this height, so the end of
 * the widget stays in place when one replaces the other.
 */
const FOOTER = 60
/**
 * The part of the width that the columns can't use: 24 + 6 = 30.
 */
const AROUND = 24 + BETWEEN
const WIDTH = columnWidth(2, AROUND)

/**
 * It includes the margin below a cell, since that is part of the distance from row to row.
 */
export const ROW_HEIGHT = productCardHeight(WIDTH) + BELOW

/** The size of a product's card. It is smaller once a phone has been folded shut. */
export function productSizeIn(windowWidth: number) {
  // In a window of 330 the columns could have (330 - 30) / 2 = 150 each. The smaller of this and
  // the usual width counts.
  const width = Math.min(WIDTH, (windowWidth - AROUND) / 2)
  return {width, height: productCardHeight(width)}
}

export const styles = createStyle({
  empty: {height: 40},
  footer: {fontSize: 14, lineHeight: FOOTER, textAlign: 'center', color: '$colorTextSecondary'},

  header: {minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 12},
  title: {flexShrink: 1, marginHorizontal: 12, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: '$colorText'},
  titlePicture: {maxWidth: '100%'},
  bars: {flexDirection: 'row', alignItems: 'center', gap: 3},
  bar: {width: 2, borderRadius: 1, backgroundColor: '$primaryColor'},

  greyRows: {paddingBottom: FOOTER},
  row: {flexDirection: 'row', gap: BETWEEN, paddingHorizontal: '$pageMargin'},
  // Both columns shrink when a phone is folded shut.
  cell: {width: WIDTH, flexShrink: 1, marginBottom: BELOW},

  video: {borderRadius: '$radius_common', backgroundColor: '#000', overflow: 'hidden'},
  still: {position: 'absolute', pointerEvents: 'none'},
  badge: {
    position: 'absolute',
    top: 8,
    left: 7,
    height: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingLeft: 4,
    paddingRight: 6,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, .4)',
  },
  duration: {fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: '$white'},
  shade: {marginTop: 'auto', paddingTop: 28, paddingBottom: 10, paddingHorizontal: 8},
  videoTitle: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$white'},
})
