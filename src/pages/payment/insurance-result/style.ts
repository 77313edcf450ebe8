/*
 * Styles of the result page's heading and cash amount.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  result: {fontSize: 18, lineHeight: 26, color: '$white'},
  cash: {fontWeight: 'bold'},
})
