import {createContext} from 'react'
import type {TextInput} from 'react-native'
import type {FormInstance} from '@/kit/field-form'

export type LabelAlign = 'inline' | 'top'
export type Trigger = 'onChange' | 'onBlur' | 'onFocus'

/** What a form tells its fields. */
interface FormSettings {
  form: FormInstance
  labelAlign?: LabelAlign
  columnNum: number
  /** Errors stand under the fields. */
  showsErrors: boolean
  /** Tells the page whether all fields would pass, if it asked for that at this moment. */
  reportPasses: (trigger: Trigger) => void
  /** The text fields by their names, to lead a person to what is wrong. */
  inputs: Map<string, TextInput>
}

export const FormContext = createContext<FormSettings | null>(null)
