/*
 * Gives the form's notes small text in the secondary colour.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  note: {paddingTop: '$cardGap', paddingHorizontal: 24, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
