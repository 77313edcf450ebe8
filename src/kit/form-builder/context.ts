import {createContext} from 'react'
import type {TextInputInstance} from 'react-native'
import type {FormInstance} from '@/kit/field-form'
import type {Spots} from '@/kit/keyboard-scroll-view/spots'

export type LabelAlign = 'inline' | 'top'
export type Trigger = 'onChange' | 'onBlur' | 'onFocus'

export interface FormSettings {
  form: FormInstance
  labelAlign?: LabelAlign
  columnNum: number
  showsErrors: boolean
  /** Checks all fields and tells the page whether they would pass, if the page wants to know at this moment. */
  reportPasses: (trigger: Trigger) => void
  /** The text inputs by field name. Submitting tidies their texts, and puts the focus on the first that is wrong. */
  inputs: Map<string, {element: TextInputInstance; tidy: ((typed: string) => string) | undefined}>
  /** The fields' rows by name. If the first wrong field is a choice, submitting scrolls to its row. */
  rows: Spots<string>
}

export const FormContext = createContext<FormSettings | null>(null)
