/*
 * Styles of the page about one category: its heading, its texts and the square avatar with rounded
 * corners.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  heading: {
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: 24,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '600',
    color: '$colorText',
  },
  text: {fontSize: 14, lineHeight: 22, color: '$gray'},
  avatar: {width: 100, height: 100, borderRadius: 8},
})
