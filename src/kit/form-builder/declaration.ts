import type {ComponentType, JSX, ReactElement, ReactNode} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import type {FieldProps} from 'rc-field-form/lib/Field'
import type {InputItemProps} from '@/kit/input-item'
import type {ListItemProps} from '@/kit/list'
import type {StyleOverrides} from '@/kit/theme'
import type {LabelAlign} from './context'
import type {styles} from './style'

type Rule = Exclude<NonNullable<FieldProps['rules']>[number], Function>

interface Common extends Pick<FieldProps, 'initialValue' | 'dependencies' | 'normalize' | 'validateTrigger'> {
  /** The name of the value in the form. */
  name?: string
  /** A text gets a "*" when the field must be filled; an element is drawn as it is. */
  label?: ReactNode
  labelAlign?: LabelAlign
  labelStyle?: StyleProp<TextStyle>
  labelTextStyle?: StyleProp<TextStyle>
  rules?: Rule[]
  required?: boolean
  styles?: StyleOverrides<typeof styles>
  /** In `FormBuilder.Fields`: nobody sees the field, yet it belongs to the form. */
  hide?: boolean
  /** In `FormBuilder.Fields`: of the field's cell. */
  style?: StyleProp<ViewStyle>

  /** Of the row that holds the editor. Text fields are rows themselves. */
  listItemProps?: ListItemProps
  listItemStyle?: StyleProp<ViewStyle>
  listItemStyles?: ListItemProps['styles']
  lineWrapStyle?: StyleProp<ViewStyle>
  listItemExtraStyle?: StyleProp<TextStyle>
}

export interface TextField extends Common {
  type?: 'field'
  element?: undefined
  /** Tidies the text when the form is submitted. With `normalize`, no blank could be typed after a first name. */
  tidy?: (typed: string) => string
  fieldProps?: Partial<InputItemProps>
}

/** Draws a field's row around what shows its value. With `onPress` the whole row is a button. */
export type DrawRow = (control: ReactNode, press?: Pick<ListItemProps, 'onPress' | 'aria-label'>) => JSX.Element

export interface ElementField extends Common {
  type?: 'field'
  /** What changes the value: the kit's pickers, or any component that takes `value` and `onChange`. */
  element: ComponentType<any>
  fieldProps?: Record<string, any>
  /** The element gets `row`, a `DrawRow`, and draws the row itself: a press on the label then opens what it opens. */
  ownsRow?: boolean
  /** Draws something else in place of the row. */
  render?: (row: ReactElement, editorProps: Record<string, unknown>) => ReactNode
}

interface CustomField extends Common {
  /** The form shows the element and knows nothing of its value. */
  type: 'custom'
  element: ReactElement
  fieldProps?: Record<string, any>
}

/** One field of a form. */
export type FieldDeclaration = TextField | ElementField | CustomField
