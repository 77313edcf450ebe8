import {StyleSheet} from 'react-native'

const fill = {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0} as const

export const styles = StyleSheet.create({
  fill,
  wrapper: {position: 'absolute', top: 0, left: 0, overflow: 'hidden'},
  content: {flex: 1},
})
