/*
 * Styles the cards of the summary and the foot below them. The foot wraps, so a long link moves
 * under its note. The link's padding makes it 13 + 18 + 13 = 44 high.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  item: {gap: 2},
  heading: {fontSize: 14, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  text: {fontSize: 14, lineHeight: 22, color: '$gray'},
  document: {alignSelf: 'center', width: '80%', marginTop: 4},
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    paddingHorizontal: '$pageMargin',
  },
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  link: {paddingVertical: 13},
  linkText: {fontSize: 12, lineHeight: 18, color: '$primaryDeep'},
})
