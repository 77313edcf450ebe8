/*
 * Styles for the parcel form, its inputs and its loading skeleton.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  label: {width: 120, color: '$colorText'},
  line: {height: 1, marginHorizontal: 12, backgroundColor: '$colorBorder'},
  loadingFields: {gap: 25},
})
