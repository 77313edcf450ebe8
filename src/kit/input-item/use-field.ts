import {use, useImperativeHandle, useRef, useState} from 'react'
import type {Ref} from 'react'
import type {TextInputInstance} from 'react-native'
import {showField} from '@/kit/keyboard-scroll-view/keyboard'
import {ScrollerContext} from '@/kit/keyboard-scroll-view/spots'
import {isIOS} from '@/kit/platform'
import type {TextInputProps} from '@/kit/text'

export interface FieldProps extends Omit<TextInputProps, 'onChange' | 'onLayout' | 'value' | 'editable' | 'rows'> {
  /** Replaces what was typed whenever it changes. */
  value?: string | null
  onChange?: (text: string) => void
  /**
   * Cleans what was typed or pasted, before the field shows it. A parent that cleans only `value` can't do this: if
   * somebody pastes the same number again, `value` stays the same, and the field would keep the pasted text.
   */
  normalize?: ((typed: string) => string) | undefined
  disabled?: boolean
  /** If this is false, the field has no button that empties it. */
  clear?: boolean
  onClear?: () => void
  ref?: Ref<TextInputInstance>
}

interface Options {
  /** The field's text after `value` has gone away: what was typed, or nothing. */
  whenAbsent: 'typed' | 'nothing'
}

export function useField(props: FieldProps, {whenAbsent}: Options) {
  const {value, defaultValue = '', onChange, onChangeText, onFocus, onBlur} = props
  const {normalize, clear = true, disabled, ref} = props
  const [text, setText] = useState(value ?? defaultValue)
  const [given, setGiven] = useState(value)
  if (value !== given) {
    setGiven(value)
    if (value != null || whenAbsent === 'nothing') setText(value ?? '')
  }
  const [isFocused, setFocused] = useState(false)
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle(ref, () => input.current!, [])
  const scroller = use(ScrollerContext)

  const change = (typed: string) => {
    const clean = normalize?.(typed) ?? typed
    setText(clean)
    onChange?.(clean)
  }
  return {
    text,
    change,
    focus: () => input.current?.focus(),
    canClear: clear && !disabled && isFocused && !!text,
    handlers: {
      ref: input,
      value: text,
      editable: !disabled,
      // Without this, a field that grows with its text would run behind an iPhone's keyboard.
      onLayout: () => isIOS && isFocused && showField(scroller.current),
      onChangeText(typed) {
        change(typed)
        onChangeText?.(typed)
      },
      onFocus(event) {
        setFocused(true)
        onFocus?.(event)
      },
      onBlur(event) {
        setFocused(false)
        onBlur?.(event)
      },
    } satisfies TextInputProps & {ref: Ref<TextInputInstance>},
  }
}
