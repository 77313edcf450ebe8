/*
 * Lays out a store's row. Name and distance differ in font size but share a line height of 22,
 * which keeps their first lines level.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  words: {flex: 1, gap: 4},
  head: {flexDirection: 'row', gap: 12},
  name: {flex: 1, minWidth: 0, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  distance: {fontSize: 13, lineHeight: 22, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  fact: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  list: {paddingBottom: '$pageMargin'},
})
