/*
 * Lays out the shop bar as a row in which the name takes the space beside the logo.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  shop: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12},
  logo: {borderWidth: 1, borderColor: '$grayBackground', borderRadius: '$radius_sm'},
  shopName: {flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '500', color: '$colorText'},
})
