/*
 * Ties a text input to a field of the form. Typed text goes to the binding, then to the field's
 * own handler, then to the form's pass check. With an inline label the input is an `InputItem`
 * row, otherwise a bare input. While a named input is mounted, it is listed in the form's
 * `inputs`, through which a submit tidies its text and focuses it if it is refused.
 */
import {use} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {TextInputInstance} from 'react-native'
import {ControlledTextInput, toText} from '@/kit/field-form/controlled-text-input'
import type {Binding} from '@/kit/field-form/input-field'
import {InputItem} from '@/kit/input-item'
import type {InputItemProps} from '@/kit/input-item'
import {themed} from '@/kit/theme'
import {FormContext} from './context'
import type {TextField} from './declaration'
import {styles as sheet} from './style'

interface TextEditorProps {
  field: TextField
  binding: Binding
  label: ReactNode
  isInline: boolean
}

export function TextEditor({field, binding, label, isInline}: TextEditorProps) {
  const {inputs, reportPasses} = use(FormContext)!
  const {value, style, onChange, onFocus, onBlur, ...fieldProps} = field.fieldProps ?? {}
  const {name, label: text} = field
  const styles = themed(sheet, field.styles)
  const input = {
    'aria-label': typeof text === 'string' ? text : fieldProps.placeholder,
    // React calls the returned function when the input goes away, so the map keeps no unmounted
    // inputs. Without a name there is no key to list the input under.
    ref(element: TextInputInstance | null) {
      if (!name || !element) return
      inputs.set(name, {element, tidy: field.tidy})
      return () => void inputs.delete(name)
    },
    ...fieldProps,
    value: toText(binding.value ?? value),
    onChange(typed: string) {
      binding.onChange(typed)
      onChange?.(typed)
      reportPasses('onChange')
    },
    onFocus(event) {
      onFocus?.(event)
      reportPasses('onFocus')
    },
    onBlur(event) {
      onBlur?.(event)
      reportPasses('onBlur')
    },
  } satisfies InputItemProps

  // `rows: 3` counts as high even without `multiline`. A high row drops the minimum height of a
  // single line.
  const isHigh = fieldProps.multiline || (fieldProps.rows ?? 1) > 1
  // The label is not drawn here, because `Field` has put it above already.
  if (!isInline) {
    return (
      <ControlledTextInput
        {...input}
        styles={undefined}
        style={[styles.textInput, !fieldProps.multiline && styles.line, style]}
      />
    )
  }
  return (
    <InputItem
      {...input}
      normalize={field.normalize}
      inputStyle={[fieldProps.multiline && styles.growing, fieldProps.inputStyle]}
      style={[isHigh ? styles.lines : styles.line, style]}
    >
      {fieldProps.inline === false && label ? <View style={styles.labelOfArea}>{label}</View> : label}
    </InputItem>
  )
}
