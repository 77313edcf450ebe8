/*
 * Draws a line of text in one of two looks. The type `error` adds styles over the normal ones and
 * also makes screen readers announce the text at once. A caller's own styles come last and win
 * over both.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {TextOrElement} from '@/kit/text/text-or-element'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

interface InlineTextProps {
  text?: ReactNode
  type?: 'normal' | 'error'
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

/** A note or an error message below a field. */
export function InlineText({text, type = 'normal', textStyle, style, ...props}: InlineTextProps) {
  // `styles` replaces parts of the sheet for both looks, while `style` and `textStyle` apply to
  // this one instance.
  const styles = themed(sheet, props.styles)
  // Decides role, announcement and look together, so they can't disagree.
  const isError = type === 'error'
  return (
    <View
      testID="inline-text-view"
      role={isError ? 'alert' : undefined}
      aria-live={isError ? 'assertive' : undefined}
      style={[styles.wrap, isError && styles.errorWrap, style]}
    >
      <TextOrElement
        testID="inline-text"
        content={text}
        style={[styles.message, isError && styles.errorMessage, textStyle]}
      />
    </View>
  )
}
