/*
 * The address sheet's background and the space below its list.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  body: {backgroundColor: '$colorBackground'},
  addresses: {paddingBottom: '$pageMargin'},
})
