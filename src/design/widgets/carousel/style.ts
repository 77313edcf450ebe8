/*
 * Gives the carousel its background; rounding needs `overflow` to clip the pictures.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  carousel: {backgroundColor: '$white'},
  round: {borderRadius: 8, overflow: 'hidden'},
})
