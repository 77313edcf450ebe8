/*
 * Lets the scroll view's frame fill the space its parent leaves.
 */
import {StyleSheet} from 'react-native'

export const styles = StyleSheet.create({fill: {flex: 1}})
