/*
 * Styles of the bar and the sheet for writing comments.
 */
import {createStyle} from '@/utils/style'

/**
 * Gives the bar's box and the sheet's real field the same shape. The radius is half the height,
 * which rounds the ends.
 */
const field = {
  flex: 1,
  height: 44,
  paddingHorizontal: 16,
  borderRadius: 22,
  backgroundColor: '$colorBackground',
} as const

/**
 * In the field, 44 - 2 × 3 - 15 = 23 remain for the input below the line of whom, so the input has
 * no vertical padding.
 */
export const styles = createStyle({
  sheet: {height: 'auto', minHeight: 60},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: '$pageMargin'},
  box: {...field, justifyContent: 'center'},
  field: {...field, paddingVertical: 3},
  whom: {fontSize: 12, lineHeight: 15, color: '$colorTextSecondary'},
  input: {flex: 1, paddingVertical: 0, paddingHorizontal: 0, fontSize: 15, color: '$colorText'},
  text: {fontSize: 15, lineHeight: 22, color: '$colorText'},
  placeholder: {fontSize: 15, lineHeight: 22, color: '$colorTextSecondary'},
  send: {height: 36, paddingVertical: 0, paddingHorizontal: 16},
})
