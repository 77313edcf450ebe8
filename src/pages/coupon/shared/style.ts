/*
 * Spaces the coupon list and its skeleton alike, so that nothing jumps when the coupons arrive:
 * the gap of 10 equals the padding of two adjoining rows (5 + 5), and the outer 12 equals list
 * plus row (7 + 5).
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  list: {paddingVertical: 7},
  row: {paddingHorizontal: '$pageMargin', paddingVertical: 5},
  skeleton: {gap: 10, paddingHorizontal: '$pageMargin', paddingVertical: 12},
  ticket: {alignSelf: 'stretch', width: 'auto', height: 143, borderRadius: 12},
})
