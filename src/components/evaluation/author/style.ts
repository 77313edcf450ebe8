/*
 * Styles shared by the author's row and its stars. The names take the free width, so a long name
 * is cut before it reaches the date.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', gap: 8},
  names: {flex: 1, gap: 2},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  stars: {flexDirection: 'row'},
  side: {alignItems: 'flex-end', gap: 4},
  date: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  featured: {paddingHorizontal: 6, borderRadius: '$radius_sm'},
  featuredText: {fontSize: 11, lineHeight: 16, color: '#7A4E00'},
})
