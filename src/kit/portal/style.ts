/*
 * Stretches each layer over its whole host; `hidden` takes a layer off the screen without
 * unmounting it.
 */
import {StyleSheet} from 'react-native'

export const styles = StyleSheet.create({
  page: {flex: 1},
  layer: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  hidden: {display: 'none'},
})
