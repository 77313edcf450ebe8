import {PICTURE} from '@/components/product/product-horizontal/style'
import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'
import {themes} from '@/constants/themes'

const GAP = themes.$cardGap
/** The width of a card if two share a row. */
const HALF = columnWidth(2, 2 * themes.$pageMargin + GAP)

/**
 * The estimated height of a row with one or two columns, until it is measured. It assumes that a product has two lines
 * of text.
 */
export const ROW_HEIGHTS = {products: {1: PICTURE + GAP, 2: HALF + 118 + GAP}, shops: {1: 112 + GAP, 2: 220 + GAP}}

export const styles = createStyle({
  fill: {flex: 1},
  list: {paddingTop: GAP},
  row: {flexDirection: 'row', gap: GAP, marginHorizontal: '$pageMargin', marginBottom: GAP},
  // Both columns shrink when a phone is folded shut.
  half: {width: HALF, flexShrink: 1},
  whole: {flex: 1},
  emptyPage: {flexGrow: 1, padding: '$pageMargin'},
  hotline: {minHeight: 44, justifyContent: 'center', paddingHorizontal: 12},
  hotlineText: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: '$colorTextSecondary'},
  hotlineNumber: {color: '$primaryDeep'},
})
