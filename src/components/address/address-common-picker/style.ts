/*
 * Fixes the sheet at 80% of the available height, however long the list is.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  sheet: {height: '80%'},
})
