/*
 * Styles for a card beside its checkbox and its used amount.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  card: {flex: 1},
  use: {color: '$white', fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums']},
})
