/*
 * Every text has the height of a box, 20, so they line up. Tabular figures keep the widths steady
 * while the digits change.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  days: {fontSize: 12, lineHeight: 20, fontVariant: ['tabular-nums']},
  box: {minWidth: 20, height: 20, paddingHorizontal: 2, alignItems: 'center', borderRadius: '$radius_sm'},
  digits: {fontSize: 12, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$white'},
  colon: {fontSize: 12, lineHeight: 20},
})
