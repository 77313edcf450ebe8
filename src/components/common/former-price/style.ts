/*
 * Styles a crossed-out price, with digits of one common width.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  former: {
    fontSize: 12,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
    color: '$colorTextSecondary',
    textDecorationLine: 'line-through',
  },
})
