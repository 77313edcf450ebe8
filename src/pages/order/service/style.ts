/*
 * Styles for a barcode and the number beneath it, spaced for reading aloud.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  code: {alignItems: 'center', gap: 12, paddingVertical: 12},
  number: {fontSize: 18, lineHeight: 24, letterSpacing: 1, fontVariant: ['tabular-nums'], color: '$colorText'},
})
