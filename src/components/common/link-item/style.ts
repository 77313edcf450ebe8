/*
 * Centres a cell's content and lets cells in a row share its width.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 15, paddingHorizontal: 5},
})
