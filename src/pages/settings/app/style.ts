/*
 * Styles for the centred logo and name at the top of the page.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  head: {alignItems: 'center', paddingTop: 20, paddingBottom: 12},
  logo: {width: 150, height: 80},
  name: {marginTop: 8, fontSize: 18, lineHeight: 26, fontWeight: '600', color: '$colorText'},
})
