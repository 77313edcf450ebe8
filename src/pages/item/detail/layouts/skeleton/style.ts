/*
 * Styles the skeleton's rows and bottom bar. The two buttons share the width that the entries
 * leave, and on narrow phones the smaller gap leaves them more.
 */
import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  actions: {flexDirection: 'row', gap: 20, paddingHorizontal: 10},
  head: {gap: 10, padding: 12, paddingTop: 20, backgroundColor: '$white'},
  name: {marginTop: 18},
  bar: {height: 20, flexDirection: 'row', alignItems: 'center', gap: 12},
  entries: {flexDirection: 'row', gap: isNarrowPhone ? 4 : 12},
  button: {flex: 1},
  addCart: {borderWidth: 1, borderColor: '$primaryColor', backgroundColor: '$white'},
  buyNow: {backgroundColor: '$primaryFill'},
})
