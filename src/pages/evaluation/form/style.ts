/*
 * Styles of the form's star row. Its margins let each star be 44 high to touch, while the row
 * takes up 44 - 24 = 20, the label's line height.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  rating: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  label: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  stars: {flexDirection: 'row', marginVertical: -12, marginRight: -8},
  star: {alignItems: 'center', justifyContent: 'center', width: 36, height: 44},
})
