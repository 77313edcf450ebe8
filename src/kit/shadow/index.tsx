/*
 * Draws a box around its children, with a `boxShadow` made from an elevation, two offsets and a
 * colour.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'

export type ShadowProps = PropsWithChildren<{
  elevation?: number
  hOffset?: number
  vOffset?: number
  /** This is ignored if there is a `shadowColor`. */
  opacity?: number
  shadowColor?: string
  cornerRadius?: number
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
}>

export function Shadow({elevation = 4, hOffset = 0, vOffset = 3, opacity = 0.12, ...props}: ShadowProps) {
  const {shadowColor = `rgba(0, 0, 0, ${opacity})`, cornerRadius = 0, backgroundColor = '#ffffff', style} = props
  // The blur is twice the elevation, so the default of 4 gives a blur of 8.
  const boxShadow = [{offsetX: hOffset, offsetY: vOffset, blurRadius: elevation * 2, color: shadowColor}]
  // `style` comes last and can replace the corners, the background and even the shadow.
  return (
    <View testID="shadow" style={[{borderRadius: cornerRadius, backgroundColor, boxShadow}, style]}>
      {props.children}
    </View>
  )
}
