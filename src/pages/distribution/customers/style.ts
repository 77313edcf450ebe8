/*
 * Styles a customer's note, which is 44 high but takes only 40 of the column because of its
 * vertical margins of -2.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  remark: {justifyContent: 'center', height: 44, paddingHorizontal: 12, marginVertical: -2, marginRight: -12},
  remarkText: {fontSize: 14, lineHeight: 20, color: '$primaryDeep'},
})
