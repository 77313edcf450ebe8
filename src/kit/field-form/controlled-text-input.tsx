import {useEffect, useImperativeHandle, useRef} from 'react'
import type {Ref} from 'react'
import type {StyleProp, TextInput as NativeTextInput, TextStyle} from 'react-native'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {TextInput} from '@/kit/text'
import type {TextInputProps} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

/** What a form holds, as a text field shows it. */
export const toText = (held: unknown) => (typeof held === 'string' || typeof held === 'number' ? String(held) : '')

export interface ControlledTextInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'style'> {
  /** Shown as it is given: what is typed shows once the owner hands it back. */
  value?: string | number | object | null
  onChange?: (text: string) => void
  /** Takes or releases the focus whenever it changes. */
  focused?: boolean
  style?: StyleProp<TextStyle>
  styles?: StyleOverrides<typeof sheet>
  locale?: Partial<KitTexts['Form']>
  ref?: Ref<NativeTextInput>
}

/** A plain line to type into. */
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
  const input = useRef<NativeTextInput>(null)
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
