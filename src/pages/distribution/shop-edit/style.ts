/*
 * Style for a row that centres its children vertically, 8 apart.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  logo: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4},
})
