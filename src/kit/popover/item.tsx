/*
 * Draws one row of a popover's menu: an icon, a text, a dot, any children and a dividing line,
 * each only if wanted. It holds no state. Inside a popover, the box replaces `testID` and wraps
 * `onPress`.
 */
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Badge} from '@/kit/badge'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

export interface PopoverItemProps {
  text?: string
  icon?: ReactNode
  /**
   * With an icon the dot sits on the icon as a badge, and without one it follows the text. With
   * neither icon nor text it isn't shown.
   */
  dot?: boolean
  /** True by default, except for the last item. */
  hasline?: boolean
  onPress?: () => void
  children?: ReactNode
  /**
   * Styles the content inside the pressable, not the pressable itself.
   */
  itemStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  testID?: string
}

export function PopoverItem({text, icon, dot, hasline = true, onPress, children, ...props}: PopoverItemProps) {
  const styles = themed(sheet, props.styles)
  // `!!text` keeps an empty string from being drawn straight into a `View`, which React Native
  // doesn't allow outside of a `Text`.
  return (
    <Pressable testID={props.testID} role="menuitem" onPress={onPress} style={({pressed}) => pressed && styles.pressed}>
      <View style={[styles.popoverItem, props.itemStyle]}>
        {icon &&
          (dot ? (
            <Badge dot style={styles.marginRightStyle}>
              {icon}
            </Badge>
          ) : (
            <View testID="popover-item-icon" style={styles.marginRightStyle}>
              {icon}
            </View>
          ))}
        {!!text && (
          <Text testID="popover-item-text" numberOfLines={1} style={styles.itemText}>
            {text}
          </Text>
        )}
        {!!text && dot && !icon && <View style={styles.redDotStyle} />}
        {children}
        {hasline && <View testID="popover-item-line" style={styles.thinLineStyle} />}
      </View>
    </Pressable>
  )
}
