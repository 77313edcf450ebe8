/*
 * Spacing that the gift card pages share for form, list and rows.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  bind: {paddingHorizontal: '$pageMargin', paddingVertical: 12, backgroundColor: '$white'},
  list: {paddingTop: 12},
  row: {paddingHorizontal: '$pageMargin', paddingBottom: 12},
})
