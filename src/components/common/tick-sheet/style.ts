/*
 * Spacing of the sheet's search bar, and the height and divider of its rows.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  search: {marginBottom: 4},
  option: {
    minHeight: 48,
    marginHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: '$colorBorder',
  },
})
