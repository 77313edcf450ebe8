/*
 * Styles the rows of suggestions, and the headings and chips of the recent and popular words.
 */
import {createStyle} from '@/utils/style'

/**
 * The line height is the same as the chip's height, which centres its single line. Half of it, 16,
 * makes the ends round.
 */
const CHIP = 32

/**
 * A padding of 5 around each chip puts neighbours 10 apart. With the 7 at the side of `words`, the
 * first chip begins 12 from the edge.
 */
export const styles = createStyle({
  page: {flex: 1, backgroundColor: '$white'},
  suggestion: {
    height: 44,
    justifyContent: 'center',
    marginHorizontal: '$pageMargin',
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  suggestionText: {fontSize: 14, lineHeight: 20, color: '$colorText'},

  head: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: '$pageMargin',
  },
  title: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  delete: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  // The area that can be pressed reaches to the middle of the gaps between the words.
  words: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 7, paddingBottom: 8},
  reach: {maxWidth: '100%', padding: 5},
  word: {
    height: CHIP,
    paddingHorizontal: 14,
    borderRadius: CHIP / 2,
    fontSize: 13,
    lineHeight: CHIP,
    color: '$colorText',
    backgroundColor: '$colorBackground',
  },
  hot: {color: '#8A5200', backgroundColor: '#FFF4DD'},
})
