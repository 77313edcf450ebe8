/*
 * Holds the measures of a ranking row and its badge, some exported because the list and the images
 * need them as numbers.
 */
import {createStyle} from '@/utils/style'

export const PICTURE = {width: 96, height: 96}
/**
 * The same proportions as the ribbon's view box, so it isn't distorted.
 */
export const BADGE = {width: 20, height: 32}

const CARD_HEIGHT = 128
/**
 * Shared by the row's margin and the badge's top, which keeps the badge at the card's upper edge.
 */
const ABOVE = 8
export const ROW_HEIGHT = CARD_HEIGHT + ABOVE

export const styles = createStyle({
  page: {paddingBottom: ABOVE},
  row: {
    minHeight: CARD_HEIGHT,
    alignItems: 'center',
    marginHorizontal: '$pageMargin',
    marginTop: ABOVE,
    paddingHorizontal: 12,
  },
  words: {alignSelf: 'stretch', marginLeft: 12, marginRight: 0},
  points: {marginBottom: 8},

  badge: {...BADGE, position: 'absolute', top: ABOVE, left: 18, pointerEvents: 'none'},
  // The text is wider than the ribbon, so that "Top" is never broken.
  badgeWords: {position: 'absolute', top: 1, left: -6, right: -6, alignItems: 'center'},
  badgeText: {fontSize: 10, lineHeight: 13, letterSpacing: -0.4, color: '$white'},
  rank: {marginTop: -1, fontWeight: 'bold'},
})
