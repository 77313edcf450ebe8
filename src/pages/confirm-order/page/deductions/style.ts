/*
 * Holds the spacing and colours of the coupon sheet: its body, top, list and rows.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  sheet: {backgroundColor: '$colorBackground'},
  top: {gap: 12, paddingHorizontal: '$pageMargin', paddingBottom: 12, backgroundColor: '$white'},
  coupons: {paddingVertical: 7},
  coupon: {paddingHorizontal: '$pageMargin', paddingVertical: 5},
})
