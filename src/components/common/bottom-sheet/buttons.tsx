import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {styles} from './style'

/**
 * The row of buttons at the bottom of a sheet. A sheet with buttons of its own returns this row from `renderFooter`.
 */
export const SheetButtons = ({style, children}: PropsWithChildren<{style?: StyleProp<ViewStyle>}>) => (
  <View style={[styles.footer, style]}>{children}</View>
)
