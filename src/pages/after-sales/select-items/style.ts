/*
 * Space and a divider above the lines after the first.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  next: {paddingTop: 12, borderTopWidth: 1, borderColor: '$colorBorder'},
})
