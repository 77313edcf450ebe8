/*
 * Fades a pressable flex box to 60% while it is held down.
 */
import {StyleSheet} from 'react-native'

export const styles = StyleSheet.create({
  pressed: {opacity: 0.6},
})
