/*
 * Provides one text style that uses the `$colorText` token.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  kind: {fontSize: 14, lineHeight: 20, color: '$colorText'},
})
