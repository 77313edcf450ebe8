import {useEffect, useImperativeHandle, useRef} from 'react'
import type {Ref} from 'react'
import type {StyleProp, TextInputInstance, TextStyle} from 'react-native'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {TextInput} from '@/kit/text'
import type {TextInputProps} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

/** The text that a text field shows for a value of the form. Only texts and numbers can be shown. */
export const toText = (held: unknown) => (typeof held === 'string' || typeof held === 'number' ? String(held) : '')

export interface ControlledTextInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'style'> {
  /** The input always shows this value: what is typed shows only when the parent passes it back. */
  value?: string | number | object | null
  onChange?: (text: string) => void
  /** Each change moves the focus: true takes it, false gives it up. */
  focused?: boolean
  style?: StyleProp<TextStyle>
  styles?: StyleOverrides<typeof sheet>
  locale?: Partial<KitTexts['Form']>
  ref?: Ref<TextInputInstance>
}

/** A text input without label or border. */
export function ControlledTextInput({
  value,
  onChange,
  focused,
  style,
  styles,
  ref,
  ...props
}: ControlledTextInputProps) {
  const {locale, placeholder, onChangeText, ...rest} = props
  const texts = getComponentLocale({locale}, 'Form')
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle(ref, () => input.current!, [])
  useEffect(() => {
    if (focused) input.current?.focus()
    if (focused === false) input.current?.blur()
  }, [focused])
  return (
    <TextInput
      testID="form-text-input"
      aria-label={placeholder}
      underlineColorAndroid="transparent"
      {...rest}
      ref={input}
      placeholder={placeholder || texts.placeholder}
      value={toText(value)}
      onChangeText={(text) => {
        onChange?.(text)
        onChangeText?.(text)
      }}
      style={[themed(sheet, styles).textInput, style]}
    />
  )
}
