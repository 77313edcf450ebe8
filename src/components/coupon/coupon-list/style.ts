/*
 * Styles of the coupon sheet, which has a fixed height of 85% and a button for all coupons that is
 * at least 44 high.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  sheet: {height: '85%'},
  body: {backgroundColor: '$colorBackground'},
  all: {minHeight: 44, justifyContent: 'center', paddingHorizontal: 12},
  allText: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
  list: {paddingVertical: 6},
  row: {paddingHorizontal: 12, paddingVertical: 5},
})
