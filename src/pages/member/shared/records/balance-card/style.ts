/*
 * Lays out the balance card, with its picture behind the text and a button that is easy to hit.
 */
import {createStyle} from '@/utils/style'

/**
 * `overflow` cuts off the picture where it sticks out of the card. The visible button is 7 + 18 +
 * 7 = 32 high with one line of text, while `reach` makes the area to touch at least 44 high.
 */
export const styles = createStyle({
  card: {
    gap: 4,
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    marginBottom: '$cardGap',
    padding: 16,
    borderRadius: '$radius_common',
    overflow: 'hidden',
  },
  picture: {position: 'absolute', right: -16, bottom: -24},
  // The button wraps to the next line if the number is long.
  line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12},
  words: {flexGrow: 1},
  label: {color: '$white', fontSize: 13, lineHeight: 18},
  value: {color: '$white', fontSize: 32, lineHeight: 44, fontWeight: '600', fontVariant: ['tabular-nums']},
  reach: {justifyContent: 'center', minHeight: 44, maxWidth: '60%'},
  action: {paddingVertical: 7, paddingHorizontal: 14, borderRadius: 17, backgroundColor: '$white'},
  actionText: {fontSize: 13, lineHeight: 18, fontWeight: '500', textAlign: 'center'},
})
