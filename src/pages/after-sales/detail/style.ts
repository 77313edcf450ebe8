/*
 * Text, divider and box styles for the after-sale details, with colours and the radius given as
 * theme names.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  note: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  amount: {color: '$primaryDeep'},
  refund: {color: '$colorTextRed'},
  next: {paddingTop: 12, borderTopWidth: 1, borderTopColor: '$colorBorder'},
  gifts: {gap: 12, padding: 8, borderWidth: 1, borderColor: '$colorBorder', borderRadius: '$radius_sm'},
})
