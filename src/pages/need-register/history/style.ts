/*
 * Styles for the card of a past request and its reply; the two status texts differ only in colour.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  replied: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
  waiting: {fontSize: 13, lineHeight: 18, color: '$colorTextAmber'},
  rule: {height: 1, backgroundColor: '$colorBorder'},
  reply: {fontSize: 14, lineHeight: 22, color: '$colorTextSecondary'},
})
