import {createContext} from 'react'
import type {TextInput} from 'react-native'
import type {FormInstance} from '@/kit/field-form'

export type LabelAlign = 'inline' | 'top'
export type Trigger = 'onChange' | 'onBlur' | 'onFocus'

/** What a form tells its fields. */
export interface FormSettings {
  form: FormInstance
  labelAlign?: LabelAlign
  columnNum: number
  /** Errors stand under the fields. */
  showsErrors: boolean
  /** Tells the page whether all fields would pass, if it asked for that at this moment. */
  reportPasses: (trigger: Trigger) => void
  /** The text fields by their names, to tidy them, and to lead a person to what is wrong. */
  inputs: Map<string, {element: TextInput; tidy: ((typed: string) => string) | undefined}>
}

export const FormContext = createContext<FormSettings | null>(null)
