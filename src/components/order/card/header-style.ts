/*
 * Styles a card's header: the title takes the free width, while the state beside it doesn't shrink
 * but ends at 45% of the row.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  header: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12},
  titleBox: {flex: 1},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  status: {flexShrink: 0, maxWidth: '45%', fontSize: 13, lineHeight: 22, textAlign: 'right', color: '$colorTextAmber'},
  closed: {color: '$colorTextSecondary'},
  complete: {color: '$colorTextGreen'},
})
