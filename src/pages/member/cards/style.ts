/*
 * Styles the card list; the 22-wide icon leaves 11 on either side of its 44-wide mark, and the
 * margin of -8 reduces that to 3.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  notOffered: {
    paddingHorizontal: '$pageMargin',
    paddingVertical: 8,
    fontSize: 13,
    lineHeight: 18,
    color: '#8A5A00',
    backgroundColor: '#FFF4DC',
  },
  cards: {gap: 12, paddingTop: 8, paddingHorizontal: '$pageMargin'},
  hint: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  mark: {width: 44, height: 44, marginRight: -8, alignItems: 'center', justifyContent: 'center'},
})
