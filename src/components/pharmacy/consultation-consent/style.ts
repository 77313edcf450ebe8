/*
 * Styles for the consent dialog and its list of warnings.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  box: {width: '98%'},
  title: {textAlign: 'center'},
  warnings: {gap: 4},
  warning: {fontSize: 12, lineHeight: 18, color: '$darkGray'},
})
