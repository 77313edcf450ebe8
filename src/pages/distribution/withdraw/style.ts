/*
 * Styles for the dividing line and the texts about the balance.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  line: {height: 1, backgroundColor: '$colorBorder'},
  balance: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
})
