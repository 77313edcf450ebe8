/*
 * Lays a mark over the corner of its children, either a dot or a bubble with a count or a text. A
 * dot takes precedence, and the text is then ignored. The caller's styles come after the themed
 * ones and win.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {dotColorMap, styles as sheet} from './style'

type BadgeProps = PropsWithChildren<{
  dot?: boolean
  /** The number 0 shows nothing. */
  text?: number | string | null
  /** With 99, greater counts show as "99+". */
  overflowCount?: number
  /** One of the names in `dotColorMap`, or any colour. */
  dotColor?: string
  dotStyle?: StyleProp<ViewStyle>
  /** The style of the bubble around the text. */
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}>

export function Badge({dot, text, overflowCount = 99, dotColor, children, ...props}: BadgeProps) {
  const styles = themed(sheet, props.styles)
  // A string of digits is counted too, so '120' becomes '99+', while 99 itself stays. A word turns
  // into NaN, which is never greater, so it is shown unchanged.
  const shown = Number(text) > overflowCount ? `${overflowCount}+` : text
  // Without a `dotColor` the dot keeps the background of the sheet.
  const fill = dotColor && {backgroundColor: dotColorMap[dotColor] ?? dotColor}
  return (
    <View testID="badge-wrapper" style={[styles.wrapper, props.style]}>
      {children}
      {dot && <View testID="badge-dot" style={[styles.dot, fill, props.dotStyle]} />}
      {!dot && !!shown && (
        <View testID="badge-text-container" style={[styles.textDom, props.containerStyle]}>
          <Text testID="badge-text" numberOfLines={1} style={[styles.domText, props.textStyle]}>
            {shown}
          </Text>
        </View>
      )}
    </View>
  )
}
