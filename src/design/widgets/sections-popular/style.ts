import {itemSmallHeight, productCardHeight} from '@/components/product/product-card/style'
import {themes} from '@/constants/themes'
import {createStyle} from '@/utils/style'

/** The space around a card's picture. */
const INSET = 8

/** The sizes of the cards on a page of this width. A row is as high as its cards, which grow with the phone. */
export function measure(columns: 2 | 3, pageWidth: number) {
  // The width is rounded down, or the last card of a row could slip into the next.
  const width = Math.floor(((pageWidth - (columns === 2 ? 12 : 16)) / columns) * 10) / 10
  const side = width - 2 * INSET
  const rowHeight = Math.ceil(INSET + (columns === 2 ? productCardHeight(side) : itemSmallHeight(side)))
  return {
    rowHeight,
    page: {paddingLeft: (pageWidth - columns * width) / 2},
    card: {
      // The text of a small card begins where its picture does.
      wrapStyle: {width, height: rowHeight, paddingTop: INSET, paddingHorizontal: columns === 2 ? 0 : 2},
      imageStyle: {width: side, height: side, borderRadius: themes.$radius_common},
    },
  }
}

export const styles = createStyle({
  panel: {backgroundColor: '$white'},
  header: {paddingLeft: 14, paddingRight: 10},
  page: {flexDirection: 'row', flexWrap: 'wrap'},
})
