/*
 * Turns the delete button red, which `SelectFooter` does only while rows are ticked.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  delete: {borderColor: '$colorTextRed'},
  deleteText: {color: '$colorTextRed'},
})
