/*
 * Styles of a patient's card, where a long name shrinks to leave room for what follows it.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  facts: {gap: 4, padding: 12},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  text: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
})
