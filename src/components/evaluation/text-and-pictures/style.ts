/*
 * Styles for the two fields, where the input itself is transparent so that the colour of the field
 * around it shows through.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  part: {gap: 8},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  field: {borderRadius: '$radius_common', backgroundColor: '$colorBackground'},
  text: {fontSize: 14, lineHeight: 20, backgroundColor: 'transparent'},
  hint: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  // The picture tiles have a margin of 4 each.
  pictures: {padding: 0, margin: -4},
  picture: {width: 96},
})
