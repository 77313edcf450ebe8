/*
 * Styles the heading above the new address on the page.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  heading: {
    marginTop: 16,
    marginHorizontal: '$pageMargin',
    fontSize: 14,
    lineHeight: 20,
    color: '$colorTextSecondary',
  },
})
