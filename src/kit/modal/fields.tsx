import type {StyleProp, TextStyle} from 'react-native'
import {TextInput} from '@/kit/text'
import {styles} from './style'

/** A field that was empty and never changed has no entry. */
export type TypedValues = Record<string, string | undefined>

export interface FieldsProps {
  input: string[]
  placeholder?: string[]
  inputStyle?: StyleProp<TextStyle>
}

type Props = FieldsProps & {values: TypedValues; onSubmit?: () => void}

/** Writes what is typed into `values`. */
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
      // The field keeps the focus, since a prompt may refuse what was typed. The browser doesn't know `submitBehavior`.
      blurOnSubmit={false}
      placeholder={placeholder[index]}
      style={[styles.input, inputStyle]}
    />
  ))
}
