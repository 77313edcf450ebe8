import type {StyleProp, TextStyle} from 'react-native'
import {TextInput} from '@/kit/text'
import {styles} from './style'

/** What a prompt's fields hold, by their names. A field that was empty and never changed has no entry. */
export type TypedValues = Record<string, string | undefined>

export interface FieldsProps {
  /** The fields' names. */
  input: string[]
  /** One text for each field. */
  placeholder?: string[]
  inputStyle?: StyleProp<TextStyle>
}

type Props = FieldsProps & {values: TypedValues; onSubmit?: () => void}

/** The text fields of a prompt. They write into `values`, which the actions get. */
export function Fields({input, placeholder = [], inputStyle, values, onSubmit}: Props) {
  return input.map((name, index) => (
    <TextInput
      key={name}
      autoFocus={index === 0}
      aria-label={placeholder[index] ?? name}
      defaultValue={values[name]}
      onChangeText={(text) => {
        values[name] = text
      }}
      onSubmitEditing={onSubmit}
      blurOnSubmit={false} // a prompt that refuses what was typed stays; the browser lacks `submitBehavior`
      placeholder={placeholder[index]}
      style={[styles.input, inputStyle]}
    />
  ))
}
