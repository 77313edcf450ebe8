/*
 * Sizes the partner result's picture and sets its text in bold.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  picture: {width: 100, height: 100},
  result: {fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: '$colorText'},
})
