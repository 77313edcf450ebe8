import {StyleSheet} from 'react-native'
import {system} from '@/platform/system'

const fill = {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0} as const

// Browsers scroll a view with "overflow: hidden" to whatever gets the focus in it. A sheet that is still sliding in
// would jump to its place before it can be pressed.
const cut = system.isBrowser ? ('clip' as 'hidden') : 'hidden'

export const styles = StyleSheet.create({
  fill,
  wrapper: {position: 'absolute', top: 0, left: 0, overflow: cut},
  content: {flex: 1},
})
