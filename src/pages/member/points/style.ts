/*
 * Styles for the notice of expiring points, whose minimum height holds its place while empty.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  notice: {flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32},
  noticeText: {flexShrink: 1, color: '$white', fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums']},
})
