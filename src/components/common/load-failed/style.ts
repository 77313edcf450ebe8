/*
 * Sets a grey for an icon, and a button's top margin and least width.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  icon: {color: '#C8C8C8'},
  button: {marginTop: 20, minWidth: 120},
})
