import type {ComponentType, JSX, ReactElement, ReactNode} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import type {RuleObject} from 'rc-field-form/lib/interface'
import type {FieldProps} from 'rc-field-form/lib/Field'
import type {InputItemProps} from '@/kit/input-item'
import type {ListItemProps} from '@/kit/list'
import type {StyleOverrides} from '@/kit/theme'
import type {LabelAlign} from './context'
import type {styles} from './style'

export interface Rule<Value = any> extends Omit<RuleObject, 'validator'> {
  /** Rejects with the message for the person. */
  validator?(rule: unknown, value: Value | undefined): Promise<void>
}

interface Common<Name, Value> extends Pick<FieldProps, 'dependencies' | 'validateTrigger'> {
  /** The key of the field's value in the form. */
  name: Name
  initialValue?: Value
  /** Changes the value at each key or choice, before the form holds it. */
  normalize?(value: Value): Value
  /** A text gets a "*" if the field is required. An element is drawn as it is. */
  label?: ReactNode
  labelAlign?: LabelAlign
  labelStyle?: StyleProp<TextStyle>
  labelTextStyle?: StyleProp<TextStyle>
  rules?: Rule<Value>[]
  required?: boolean
  styles?: StyleOverrides<typeof styles>
  /** `FormBuilder.Fields` keeps the field in the form, but doesn't show it. */
  hide?: boolean
  /** The style of the field's cell in `FormBuilder.Fields`. */
  style?: StyleProp<ViewStyle>

  /** These props style the row around an `element`. A text field is a row by itself. */
  listItemProps?: ListItemProps
  listItemStyle?: StyleProp<ViewStyle>
  listItemStyles?: ListItemProps['styles']
  lineWrapStyle?: StyleProp<ViewStyle>
  listItemExtraStyle?: StyleProp<TextStyle>
}

export interface TextField<Name = string, Value = string> extends Common<Name, Value> {
  type?: 'field'
  element?: undefined
  /**
   * Tidies the text when the form is submitted. `normalize` would do so at each key, and take away the blank that
   * somebody types after a first name.
   */
  tidy?: (typed: string) => string
  fieldProps?: Partial<InputItemProps>
}

/** Draws a field's row around the control that shows its value. With `onPress` the whole row is a button. */
export type DrawRow = (control: ReactNode, press?: Pick<ListItemProps, 'onPress' | 'aria-label'>) => JSX.Element

interface EditorProps<Value> {
  value?: Value
  onChange?(value: Value): void
  [prop: string]: any
}

export interface ElementField<Name = string, Value = any> extends Common<Name, Value> {
  type?: 'field'
  /** The control that changes the value: one of the kit's pickers, or any component with `value` and `onChange`. */
  element: ComponentType<any>
  fieldProps?: EditorProps<Value>
  /**
   * The element draws its row itself, with the `DrawRow` that it gets as `row`. A press on the label then opens the
   * same as one on the value.
   */
  ownsRow?: boolean
  /** Draws something else in place of the row. */
  render?(row: ReactElement, editorProps: EditorProps<Value>): ReactNode
}

interface CustomField<Name> extends Partial<Common<Name, unknown>> {
  /** The form only shows the element, and holds no value for it. */
  type: 'custom'
  element: ReactElement
  fieldProps?: Record<string, any>
}

type NamedField<Name, Value> = ElementField<Name, Value> | (string extends Value ? TextField<Name, Value> : never)

/**
 * One field of a form that holds `Values`. A name that isn't one of their keys doesn't compile, and a field without an
 * `element` needs a value that may be a text.
 *
 * A function that makes fields for several names returns the type for just the name that it was given:
 *
 *     const answer = <Name extends string>(name: Name): TextField<Name> => ({name, rules: …})
 */
export type FieldDeclaration<Values> =
  | {[Name in keyof Values & string]-?: NamedField<Name, NonNullable<Values[Name]>>}[keyof Values & string]
  | CustomField<keyof Values & string>
