/*
 * Lays out goods as a row in which the facts take the remaining width and the automatic top margin
 * keeps the amounts at their bottom.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  goods: {flexDirection: 'row', gap: 12},
  facts: {flex: 1, gap: 2},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  amounts: {flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8, marginTop: 'auto'},
})
