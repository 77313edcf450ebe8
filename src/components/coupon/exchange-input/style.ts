/*
 * Styles of the exchange field. The input takes the width that the button leaves, and both are 36
 * high.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', flexShrink: 0, gap: 8},
  field: {flex: 1},
  input: {
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '$colorBorder',
    borderRadius: 18,
  },
  text: {fontSize: 14},
  button: {height: 36, paddingHorizontal: 22},
})
