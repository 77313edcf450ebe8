/*
 * Puts a control that is not a text input, such as a checkbox or a picker, into a form row and
 * ties it to the field's value. A choice goes through `report`: to the form's binding, then to the
 * field's own `onChange`, then to the form's pass check. A picker wraps the row as its opener,
 * while another control sits in the row or draws it itself. It has to stand inside a
 * `FormContext`.
 */
import {use} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {DatePicker} from '@/kit/date-picker'
import type {Binding} from '@/kit/field-form/input-field'
import {List} from '@/kit/list'
import type {ListItemProps} from '@/kit/list'
import {Picker} from '@/kit/picker'
import {themed} from '@/kit/theme'
import {FormContext} from './context'
import type {DrawRow, ElementField} from './declaration'
import {styles as sheet} from './style'

interface ElementEditorProps {
  field: ElementField
  binding: Binding
  rules: ElementField['rules']
  /** The label beside the control. It is empty when the label stands above the row. */
  label: ReactNode
}

export function ElementEditor({field, binding, rules, label}: ElementEditorProps) {
  const {reportPasses} = use(FormContext)!
  const {element: Element, fieldProps = {}, name, required, type, render} = field
  // False, 0 or an empty text in the form still wins; `fieldProps.value` steps in for null and
  // undefined.
  const value = binding.value ?? fieldProps.value
  const report = (chosen: unknown) => {
    binding.onChange(chosen)
    fieldProps.onChange?.(chosen)
    reportPasses('onChange')
  }

  // The comparison is by identity: a component that wraps a picker takes the path below and hears
  // of a choice through `onChange`, not `onConfirm`.
  if (Element === Picker || Element === DatePicker) {
    return (
      <Element {...fieldProps} value={value} onConfirm={report}>
        {fieldProps.children ?? <Row field={field} label={label} onPress={field.listItemProps?.onPress} />}
      </Element>
    )
  }
  const text = typeof field.label === 'string' ? field.label : undefined
  const drawRow: DrawRow = (control, press) => (
    <Row
      {...press}
      field={field}
      label={label}
      extra={<View style={[sheet.editor, !label && sheet.editorBelow]}>{control}</View>}
    />
  )
  // The order decides who wins: `fieldProps` may replace the rules or the name, but not the last
  // three entries. `checked` and `value` carry the same value, so a checkbox needs no case of its
  // own.
  const editorProps = {
    'aria-label': text,
    label: label ? field.label : undefined,
    rules,
    required,
    name,
    type,
    ...binding,
    ...fieldProps,
    checked: value,
    value,
    onChange: report,
  }
  const row = field.ownsRow ? <Element {...editorProps} row={drawRow} /> : drawRow(<Element {...editorProps} />)
  return render ? render(row, editorProps) : row
}

type RowProps = Pick<ListItemProps, 'extra' | 'onPress' | 'aria-label'> & Pick<ElementEditorProps, 'field' | 'label'>

/** Pickers draw this row as their opener: they pass the chosen text as `extra`, and `onPress` opens them. */
function Row({field, label, extra, onPress, ...names}: RowProps) {
  const {listItemProps = {}, listItemStyles, lineWrapStyle, listItemStyle, listItemExtraStyle, fieldProps} = field
  const styles = themed(sheet, field.styles)
  return (
    <List.Item
      {...listItemProps}
      {...names}
      extra={extra ?? listItemProps.extra}
      onPress={onPress ?? listItemProps.onPress}
      styles={{...listItemStyles, column: {...styles.label, ...listItemStyles?.column}}}
      lineWrapStyle={[styles.listItemLine, lineWrapStyle, listItemProps.lineWrapStyle]}
      style={[styles.item, fieldProps?.inline !== false && styles.inlineItem, listItemStyle, listItemProps.style]}
      extraStyle={[styles.extra, listItemExtraStyle, listItemProps.extraStyle]}
    >
      {label}
    </List.Item>
  )
}
