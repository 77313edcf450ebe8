/*
 * Draws the strip of buttons on one side of a swipe row. The row supplies width, opacity and its
 * own handlers, and each button adds its text, look and action.
 */
import {isValidElement} from 'react'
import type {ReactNode} from 'react'
import {Animated, Pressable} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {withName} from '@/kit/text/with-name'
import {styles} from './style'

export interface SwipeButton {
  /**
   * A string also becomes the accessible label, joined with the row's name. An element gets no
   * label from here and is drawn without `textStyle`.
   */
  text?: ReactNode
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

interface Props {
  side: 'left' | 'right'
  buttons: SwipeButton[]
  name: string | undefined
  width: number
  opacity: Animated.AnimatedInterpolation<number>
  onPress: () => void
  /** Called when the keyboard focus comes to a button, which the row may still cover. */
  onFocus: () => void
}

export function Buttons({side, buttons, name, width, opacity, onPress, onFocus}: Props) {
  // Without buttons there is no strip at all.
  if (!buttons.length) return null
  return (
    <Animated.View style={[styles[side], {opacity}]}>
      {buttons.map(({text = 'Click', textStyle, ...button}, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={typeof text === 'string' ? withName(text, name) : undefined}
          onFocus={onFocus}
          onPress={() => {
            // The button's own action runs first, and only then may the row close itself.
            button.onPress?.()
            onPress()
          }}
          style={({pressed}) => [styles.button, {width}, button.style, pressed && styles.pressed]}
        >
          {isValidElement(text) ? text : <Text style={[styles.buttonText, textStyle]}>{text}</Text>}
        </Pressable>
      ))}
    </Animated.View>
  )
}
