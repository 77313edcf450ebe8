/*
 * Spaces the grey shapes: a row of 70 is 22 higher than its circles of 48, which keeps both rows
 * apart.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  page: {gap: 10, paddingTop: 10, paddingHorizontal: '$pageMargin'},
  block: {borderRadius: '$radius_common'},
  grid: {
    gap: 8,
    paddingTop: 18,
    paddingBottom: 14,
    paddingHorizontal: 4,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  row: {height: 70, flexDirection: 'row', justifyContent: 'space-around'},
})
