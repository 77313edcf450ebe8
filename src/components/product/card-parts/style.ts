import {createStyle} from '@/utils/style'

/** High enough for a second line, such as the price for non-members. So the prices of neighbouring cards are level. */
export const PRICE_HEIGHT = 40
export const TAGS_HEIGHT = 18

export const styles = createStyle({
  // Tags that don't fit wrap to a second line, which the height hides. So no tag is cut in two.
  tags: {height: TAGS_HEIGHT, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, overflow: 'hidden'},
  tag: {height: TAGS_HEIGHT, marginRight: 0},

  priceRow: {height: PRICE_HEIGHT, paddingTop: 3, flexDirection: 'row', alignItems: 'flex-start'},
  price: {flexShrink: 1, marginTop: 0, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4},
  points: {flexShrink: 1},
  // The button can also be pressed a little above and below its row. So the row lies above the next line, which would
  // take these presses.
  besideButton: {zIndex: 1, paddingRight: 22},
})
