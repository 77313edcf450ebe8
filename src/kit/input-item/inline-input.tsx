/*
 * Draws a label, a one-line field and whatever belongs beside or below them. `useField` holds the
 * text and the focus; this component spreads its handlers onto the `TextInput` and calls its
 * `change` and `focus` from the clear button and the row. A message goes either below the row or,
 * as a hint, into the label's popover.
 */
import {isValidElement} from 'react'
import type {ReactNode} from 'react'
import {Pressable, useWindowDimensions, View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {InlineText} from '@/kit/inline-text'
import {getComponentLocale} from '@/kit/locale'
import {Popover} from '@/kit/popover'
import {Text, TextInput} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {ClearButton} from './clear-button'
import {styles as sheet} from './style'
import {useField} from './use-field'
import type {FieldProps} from './use-field'

export interface InlineInputProps extends Omit<FieldProps, 'style'> {
  children?: ReactNode
  /** Shows to the right of the field. A text is read as the unit of the value. */
  extra?: ReactNode
  /**
   * Only `right` adds a style, after `inputStyle`, so it wins there. `left` is what the base style
   * already says.
   */
  alignment?: 'right' | 'left'
  type?: 'normal' | 'error'
  /** A note or an error below the row. With `popover` it opens from an icon beside the label. */
  message?: ReactNode
  /**
   * Moves `message` from below the row into `Label`, which then appears even without children.
   */
  popover?: boolean
  messageStyle?: StyleProp<ViewStyle>
  messageTextStyle?: StyleProp<TextStyle>
  clearIcon?: ReactNode
  inputStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

export function InlineInput({children, extra, alignment = 'right', type = 'normal', ...props}: InlineInputProps) {
  const {message, popover = false, messageStyle, messageTextStyle, styles: overrides, ...rest} = props
  // What is taken out here must not reach the `TextInput`. Its own `onChange` would pass an event
  // where ours expects a text, and `defaultValue` is already part of the state in `useField`.
  // `onFocus`, `onBlur` and `ref` stay in `input`, but `handlers` is spread later and replaces
  // them with versions that also serve the caller.
  const {inputStyle, style, clear, clearIcon, onClear, onChange, normalize, defaultValue, ...input} = rest
  const styles = themed(sheet, overrides)
  const isUnit = typeof extra === 'string'
  // With `typed`, a value that goes from "A" to undefined leaves "A" in the field.
  const {change, focus, canClear, handlers} = useField(props, {whenAbsent: 'typed'})

  // A press anywhere on the row focuses the field. The row itself is no stop for screen readers or
  // the Tab key, which go to the field inside.
  return (
    <>
      <Pressable
        testID="inline-input"
        accessible={false}
        tabIndex={-1}
        onPress={focus}
        style={[styles.inputContainer, style]}
      >
        <Label isWrong={type === 'error'} hint={popover && message} styles={styles}>
          {children}
        </Label>
        <View testID="clear-view" style={styles.inputExtraContainer}>
          <TextInput
            testID="text-input"
            aria-label={typeof children === 'string' ? children : input.placeholder}
            underlineColorAndroid="transparent"
            {...input}
            {...handlers}
            clearButtonMode="never"
            style={[
              styles.inputText,
              input.disabled && styles.disabled,
              inputStyle,
              alignment === 'right' && styles.right,
            ]}
          />
          {canClear && (
            <ClearButton
              icon={clearIcon}
              style={styles.clearIconWrap}
              onPress={() => {
                onClear?.()
                // This runs `normalize` and `onChange` as typing does, but not `onChangeText`.
                change('')
              }}
            />
          )}
          {isUnit && <Text style={styles.unit}>{extra}</Text>}
        </View>
        {!isUnit && extra}
      </Pressable>
      {!popover &&
        !!message &&
        (isValidElement(message) ? (
          message
        ) : (
          <InlineText type={type} text={message} textStyle={messageTextStyle} style={messageStyle} />
        ))}
    </>
  )
}

interface LabelProps {
  isWrong: boolean
  /**
   * False when `popover` is off.
   */
  hint: ReactNode
  styles: typeof sheet
  children: ReactNode
}

function Label({isWrong, hint, styles, children}: LabelProps) {
  const window = useWindowDimensions()
  const {explanation} = getComponentLocale({}, 'InputItem')
  // Without a label the field gets the whole width of the row.
  if (!children && !hint) return null
  const label =
    typeof children === 'string' ? (
      <Text style={[styles.label, isWrong && styles.errorLabel, !!hint && styles.besideHint]}>{children}</Text>
    ) : (
      <View style={isValidElement(children) && [styles.label, !!hint && styles.besideHint]}>{children}</View>
    )
  if (!hint) return label
  // The popover takes three quarters of the window, for example 300 of 400, and follows when the
  // window turns.
  return (
    <View style={styles.labelRow}>
      {label}
      <Popover
        isShadow
        aria-label={explanation}
        placement="top-left"
        overlay={
          typeof hint === 'string' ? (
            <Popover.Item>
              <Text style={styles.hintText}>{hint}</Text>
            </Popover.Item>
          ) : (
            hint
          )
        }
        overlayStyle={{width: window.width * 0.75}}
      >
        <View style={styles.hintReach} collapsable={false} />
        <KitIcon name="info" size={12} style={styles.hint} />
      </Popover>
    </View>
  )
}
