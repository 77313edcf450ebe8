import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {Field} from 'rc-field-form'
import type {FieldProps} from 'rc-field-form/lib/Field'
import {ControlledTextInput} from './controlled-text-input'
import type {ControlledTextInputProps} from './controlled-text-input'

/** The props that a field passes to its control. */
export interface Binding {
  value?: any
  onChange: (value: unknown) => void
}

type Options = Pick<FieldProps, 'name' | 'rules' | 'initialValue' | 'dependencies' | 'normalize' | 'validateTrigger'>
type InputProps = Omit<ControlledTextInputProps, 'value' | 'onChange' | 'placeholder'>

interface InputFieldProps extends Options, InputProps {
  /** The placeholder. */
  text?: string
  style?: StyleProp<TextStyle>
  /** Draws another control in place of the text input. */
  component?: (binding: Binding, props: Omit<InputFieldProps, keyof Options | 'component'>) => ReactNode
}

/** A text input whose value the form holds. */
export function InputField({
  name,
  rules,
  initialValue,
  dependencies,
  normalize,
  validateTrigger,
  ...props
}: InputFieldProps) {
  const {component, ...shown} = props
  const {text, ...input} = shown
  return (
    <Field {...{name, rules, initialValue, dependencies, normalize, validateTrigger}}>
      {(binding) =>
        component ? (
          component(binding as Binding, shown)
        ) : (
          <ControlledTextInput {...binding} {...input} placeholder={text} />
        )
      }
    </Field>
  )
}
