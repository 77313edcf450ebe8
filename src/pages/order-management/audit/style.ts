/*
 * Holds text and height styles, with the text colour named by token.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  count: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},

  freight: {height: 'auto'},
})
