/*
 * Lays out a search box as a white, rounded row within the page margins.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  search: {
    flexDirection: 'row',
    marginHorizontal: '$pageMargin',
    marginBottom: 8,
    borderRadius: 16,
    backgroundColor: '$white',
  },
})
