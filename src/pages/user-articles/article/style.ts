/*
 * Styles for the parts of the article page. Both skeletons start at the same height, so the lines
 * don't move when one replaces the other: 56 on the page equals the author's 44, the text's
 * padding of 4 and the inner skeleton's 8.
 */
import {createStyle} from '@/utils/style'

/**
 * Also the side of the square picture, which therefore fills its card from top to bottom.
 */
const CARD_HEIGHT = 86
/**
 * Room for the dots in the carousel, which is 86 + 24 = 110 high.
 */
const DOTS = 24

export const styles = createStyle({
  page: {backgroundColor: '$white'},
  author: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingLeft: 12},
  name: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  text: {paddingHorizontal: 12, paddingVertical: 4},
  linesSkeleton: {gap: 14, paddingVertical: 8},
  // Leaves room for the author above the text.
  pageSkeleton: {gap: 14, paddingHorizontal: 12, paddingTop: 56},
  published: {padding: 12, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  goods: {height: CARD_HEIGHT + DOTS},
  product: {height: CARD_HEIGHT, marginHorizontal: 6, backgroundColor: '$colorBackground'},
  picture: {width: CARD_HEIGHT, height: CARD_HEIGHT},
  words: {minHeight: 0, marginBottom: 0},
  activeDot: {backgroundColor: '$primaryColor'},

  like: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 44},
  likeText: {fontSize: 14, lineHeight: 20, color: '$colorText'},
})
