/*
 * Styles of an unused voucher. Each has a line on top that sets it off from the one above.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  voucher: {gap: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: '$colorBackground'},
  heading: {gap: 4},
  product: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
})
