/*
 * Styles for the fields of the account forms. The eye's press area is 44 high, but its margins of
 * -6 reduce the room it takes to 32, the input's height, so it doesn't make the row taller.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  field: {marginHorizontal: 12, paddingHorizontal: 0, borderColor: '$colorBorder'},
  line: {borderBottomWidth: 1},
  input: {marginLeft: 0, fontSize: 16, height: 32},
  eye: {alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginVertical: -6, marginRight: -12},
})
