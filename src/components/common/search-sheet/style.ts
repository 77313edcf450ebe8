/*
 * Makes the sheet take the full height, with square top corners.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  sheet: {
    height: '100%',
    maxHeight: '100%',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    backgroundColor: '$white',
  },
})
