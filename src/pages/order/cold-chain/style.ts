/*
 * Styles for the tip and for the map, whose height is fixed.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  tip: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  map: {height: 680, marginTop: '$cardGap'},
})
