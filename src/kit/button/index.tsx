/*
 * Draws a button in the look its props describe and reports presses to the caller. `Button` sorts
 * its props into those for the look, those for the content and the rest, which go on to
 * `Pressable`. The functions of `look.ts` turn the look and the pressed state into style lists,
 * and the component adds the press colour or the fade on top. It keeps no state of its own:
 * `Pressable` tells both the style and the content whether the button is pressed.
 */
import {cloneElement} from 'react'
import type {ReactElement} from 'react'
import {ActivityIndicator, Pressable, StyleSheet, View} from 'react-native'
import type {GestureResponderEvent, PressableProps, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import type {IconName} from '@/kit/icon'
import {Portal} from '@/kit/portal'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {getButtonTextStyles, getButtonWrapperStyles, getUnderlay} from './look'
import type {Look} from './look'
import {styles as sheet} from './style'

type Handler = (event: GestureResponderEvent) => void

export interface ButtonProps
  extends Partial<Look>, Omit<PressableProps, 'style' | 'children' | 'disabled' | 'onPress'> {
  /** A text, or one element that takes the button's text styles. */
  children?: string | ReactElement<{style?: StyleProp<TextStyle>}> | undefined
  /**
   * Shows a small spinner before the text. The button can still be pressed: use `disabled` to prevent that. It then keeps
   * its colours, as with `aria-busy`, because it comes back by itself.
   */
  loading?: boolean | undefined
  icon?: IconName | undefined
  /**
   * This wins over the sheet, even over its disabled styles. Only the press colour or the fade
   * comes after it.
   */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  styles?: StyleOverrides<typeof sheet>
  /**
   * Anything but a function is ignored, so a caller can write `canPay && pay`.
   */
  onPress?: Handler | false | null | undefined
  onShowUnderlay?: Handler
  onHideUnderlay?: Handler
}

export function Button({type = 'default', size = 'medium', disabled = false, ...props}: ButtonProps) {
  // The props of the look are taken out first, so that none of them ends up on `Pressable`.
  const {capsule, full, transparent, suspension, offset, activeStyle, ...rest} = props
  const {children, loading, icon, style, textStyle, styles, ...touchable} = rest
  const {onPress, onPressIn, onPressOut, onShowUnderlay, onHideUnderlay, ...others} = touchable
  const isBusy = loading || touchable['aria-busy']
  // While the button is busy, the look leaves out `disabled`, so the colours stay. `Pressable`
  // still gets the real value and blocks presses.
  const look: Look = {
    type,
    size,
    disabled: disabled && !isBusy,
    capsule,
    full,
    transparent,
    suspension,
    offset,
    activeStyle,
  }
  const themedSheet = themed(sheet, styles)

  // The order of the props matters. A caller can replace the role and `aria-busy`, which stand
  // before the spread, but not the handlers and the style function, which come after it and call
  // or merge the caller's own.
  const button = (
    <Pressable
      role="button"
      aria-busy={loading}
      {...others}
      disabled={disabled}
      onPress={(event) => typeof onPress === 'function' && onPress(event)}
      onPressIn={(event) => {
        onPressIn?.(event)
        onShowUnderlay?.(event)
      }}
      onPressOut={(event) => {
        onPressOut?.(event)
        onHideUnderlay?.(event)
      }}
      style={({pressed}) => {
        const rest = [getButtonWrapperStyles(look, false, themedSheet), style] as StyleProp<ViewStyle>
        // If the button is disabled during a press, it returns to its resting styles even though
        // `pressed` may still be true.
        if (!pressed || disabled) return rest
        const underlay = getUnderlay(look, themedSheet)
        // A button without a background has no colour for the press, and a theme may use one colour for both states.
        // Then the button fades.
        const isSeen = underlay && underlay !== StyleSheet.flatten(rest)?.backgroundColor
        // The press colour stands after `style`, otherwise a background set by the caller would
        // hide it.
        return [
          getButtonWrapperStyles(look, true, themedSheet),
          style,
          isSeen ? {backgroundColor: underlay} : themedSheet.faded,
        ] as StyleProp<ViewStyle>
      }}
    >
      {({pressed}) => {
        const isPressed = pressed && !disabled
        const textStyles = getButtonTextStyles(look, isPressed, themedSheet)
        // Flattening finds the colour that wins, so the icon matches the text at rest, pressed and
        // disabled. A colour in `textStyle` isn't included and changes only the text.
        const color = StyleSheet.flatten(textStyles)?.color
        // A transparent button has the same spinner as an opaque one of its type.
        const spinnerLook = getButtonTextStyles({type, size}, isPressed, themedSheet)
        // The first view widens the area for presses by 5 above and below. It draws nothing, so
        // `collapsable` must be false, or Android may drop the native view. An element as child
        // gets its own style last in the list, so that its values win.
        return (
          <>
            {!full && !suspension && <View style={themedSheet.reach} collapsable={false} />}
            <View style={themedSheet.container}>
              {loading && (
                <ActivityIndicator
                  testID="button-activity-indicator"
                  size="small"
                  color={StyleSheet.flatten(spinnerLook)?.color}
                  style={themedSheet.indicator}
                />
              )}
              {icon && <KitIcon name={icon} size={20} color={color as string} style={themedSheet.icon} />}
              {typeof children === 'string' ? (
                <Text testID="button-text" numberOfLines={1} style={[themedSheet.text, textStyles, textStyle]}>
                  {children}
                </Text>
              ) : (
                children && cloneElement(children, {style: [textStyles, textStyle, children.props.style]})
              )}
            </View>
          </>
        )
      }}
    </Pressable>
  )
  // Only the floating button goes through the portal. Its round style is positioned absolutely,
  // and `offset` says where.
  return suspension ? <Portal.Host>{button}</Portal.Host> : button
}
