/*
 * Holds the card's styles together with the sizes that add up to the height of a wide row: 75 + 2
 * × 12 + 8 = 107. The styles use the same constants as that sum, so change the constants rather
 * than the styles.
 */
import {createStyle} from '@/utils/style'

export const ARTICLE_PICTURE = {width: 96, height: 75}
const PADDING = 12
const BELOW = 8

/** The height of a row in the wide form, with the space below it. */
export const ARTICLE_ITEM_HEIGHT = ARTICLE_PICTURE.height + 2 * PADDING + BELOW

/**
 * The title is 44 high even if it has one line, because that is room for two lines of 22. With a
 * fact's line of 18 it takes 62 of the 75 in a wide card.
 */
export const styles = createStyle({
  card: {marginBottom: BELOW, borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  wideCard: {flexDirection: 'row', gap: 8, padding: PADDING},
  wideWords: {flex: 1, height: ARTICLE_PICTURE.height, justifyContent: 'space-between'},
  narrowWords: {gap: 8, padding: PADDING},
  title: {height: 44, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '$colorText'},

  facts: {flexDirection: 'row', alignItems: 'center'},
  narrowFacts: {flexDirection: 'column', alignItems: 'flex-start', gap: 2},
  counts: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  // On narrow phones this space shrinks, so that the counts needn't.
  space: {width: 12, minWidth: 3, flexShrink: 99},
  fact: {flexShrink: 0, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  icon: {marginRight: 4, color: '$colorTextSecondary'},

  picture: {...ARTICLE_PICTURE, borderRadius: '$radius_common'},
  cover: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$primaryTint'},
  coverPicture: {position: 'absolute', width: '100%', height: '100%'},
})
