/*
 * Sizes the strip's cards, which have a fixed height so that products with and without a name or
 * price line up.
 */
import {createStyle} from '@/utils/style'

/**
 * Of a card's 194, picture, padding and name take 104 + 6 + 36 = 146.
 */
export const styles = createStyle({
  header: {paddingHorizontal: '$pageMargin'},
  strip: {gap: '$cardGap', paddingHorizontal: '$pageMargin', paddingBottom: 12},
  withoutHeader: {paddingTop: 12},

  card: {width: 104, height: 194, borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  picture: {width: 104, height: 104, borderRadius: 0},
  words: {paddingHorizontal: 6, paddingTop: 6},
  name: {height: 36, fontSize: 12, lineHeight: 18, color: '$colorText'},
  points: {marginTop: 4},
  greyWords: {gap: 10, paddingTop: 10},
})
