import type {StyleProp, TextStyle} from 'react-native'
import {TextInput} from '@/kit/text'
import type {TypedValues} from './alert'
import {styles} from './style'

export interface FieldsProps {
  /** The fields' names. */
  input: string[]
  /** One text for each field. */
  placeholder?: string[]
  inputStyle?: StyleProp<TextStyle>
  values: TypedValues
}

/** The text fields of a prompt. They write into `values`, which the actions get. */
export function Fields({input, placeholder = [], inputStyle, values}: FieldsProps) {
  return input.map((name, index) => (
    <TextInput
      key={name}
      autoFocus={index === 0}
      aria-label={placeholder[index] ?? name}
      defaultValue={values[name]}
      onChangeText={(text) => {
        values[name] = text
      }}
      placeholder={placeholder[index]}
      placeholderTextColor="#C2C2C2"
      style={[styles.input, inputStyle]}
    />
  ))
}
