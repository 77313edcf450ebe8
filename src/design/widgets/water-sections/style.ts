/*
 * Derives the row height from the picture of a horizontal product card.
 */
import {PICTURE as ROW_PICTURE} from '@/components/product/product-horizontal/style'
import {createStyle} from '@/utils/style'

const SPACE = 8
export const PICTURE = {width: ROW_PICTURE, height: ROW_PICTURE}
/**
 * Three spaces: the padding above and below the picture, and the margin under the row.
 */
export const ROW_HEIGHT = PICTURE.height + 3 * SPACE

export const styles = createStyle({
  header: {paddingHorizontal: 0},
  row: {padding: SPACE, marginBottom: SPACE},
  words: {marginVertical: 4},
})
