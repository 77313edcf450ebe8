/*
 * Draws a field below its label, with a fixed height or one that follows its text, and a counter
 * if `count` is set. The text lives in `useField`, and the field, the invisible copy and the
 * counter all read it from there. With `autoHeight` the copy gives the box its height and the
 * field is stretched over it.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text, TextInput} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {ClearButton} from './clear-button'
import {styles as sheet} from './style'
import {useField} from './use-field'
import type {FieldProps} from './use-field'

export interface TextAreaProps extends Omit<FieldProps, 'style'> {
  children?: ReactNode
  /**
   * More than one row makes the field multiline. Its height is then 24 for each row, so 3 rows
   * give 72, while a single row gets 44.
   */
  rows?: number
  /** The greatest number of characters. It shows in a counter. */
  count?: number
  autoHeight?: boolean
  showUnderLine?: boolean
  clearIcon?: ReactNode
  inputStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

/**
 * A `count` of 0 means no counter and no limit.
 */
export function TextArea({children, rows = 1, count = 0, autoHeight = false, showUnderLine, ...props}: TextAreaProps) {
  const {inputStyle, style, styles: overrides, clear, clearIcon, onClear, ...rest} = props
  const {onChange, normalize, defaultValue, ...input} = rest
  const styles = themed(sheet, overrides)
  // With `nothing`, a value that becomes undefined empties the field.
  const {text, change, canClear, handlers} = useField(props, {whenAbsent: 'nothing'})
  const hasLabel = typeof children === 'string'
  // The copy and the field must share these styles. If only one had the padding beside the clear
  // button, their lines would break at different places and the height would be wrong.
  const typed = [styles.inputArea, canClear && styles.besideClear, input.disabled && styles.disabled]

  // The bottom padding comes after `style` and wins over it; 30 leaves room for the counter, which
  // lies over the box. The space after the copy's text lets a line break at the end add its line
  // at once.
  return (
    <View
      testID="text-area-wrap"
      style={[styles.areaContainer, style, {paddingBottom: count ? 30 : 10}, showUnderLine && styles.underline]}
    >
      {hasLabel ? <Text style={[styles.label, styles.labelVertical]}>{children}</Text> : children}
      <View>
        {autoHeight && (
          <Text aria-hidden style={[typed, styles.copy, inputStyle]}>
            {text}{' '}
          </Text>
        )}
        <TextInput
          testID="text-area"
          aria-label={hasLabel ? children : input.placeholder}
          underlineColorAndroid="transparent"
          maxLength={count || undefined}
          {...input}
          {...handlers}
          clearButtonMode="never"
          multiline={rows > 1 || autoHeight}
          numberOfLines={rows}
          style={[typed, autoHeight ? styles.onCopy : {height: rows > 1 ? 24 * rows : 44}, inputStyle]}
        />
        {canClear && (
          <ClearButton
            icon={clearIcon}
            style={[styles.clearIcon, styles.clearIconWrap]}
            onPress={() => {
              change('')
              onClear?.()
            }}
          />
        )}
      </View>
      {count > 0 && (
        <Text style={styles.countText}>
          {text.length}/{count}
        </Text>
      )}
    </View>
  )
}
