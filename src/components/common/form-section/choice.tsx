import {DatePicker} from '@/kit/date-picker'
import type {ElementField} from '@/kit/form-builder'
import {Picker} from '@/kit/picker'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Field<Name, Value> extends Pick<ElementField<Name, Value>, 'name' | 'rules' | 'initialValue'> {
  label: string
}

interface Choice<Name, Value> extends Field<Name, Value[]> {
  options: {value: Value; label: string}[]
  placeholder?: string
}

const pickerRow = (placeholder = t('common.activityText.placeSelect')) => ({
  listItemProps: {arrow: 'horizontal', extra: <Text style={styles.placeholder}>{placeholder}</Text>} as const,
  listItemExtraStyle: styles.chosen,
  listItemStyles: {Arrow: styles.arrow},
})

/** A row that opens a picker with a few options. The form holds the chosen value in a list: `['MALE']`. */
export const choiceField = <Name extends string, Value extends string | number>({
  options,
  placeholder,
  ...field
}: Choice<Name, Value>): ElementField<Name, Value[]> => ({
  ...field,
  ...pickerRow(placeholder),
  element: Picker,
  fieldProps: {data: options, title: field.label},
})

/** The endpoints use different codes for the genders, so each form gives its own. */
export const genders = <Code extends string>(man: Code, woman: Code) => [
  {value: man, label: t('user.userInfo.man')},
  {value: woman, label: t('user.userInfo.woman')},
]

interface DateChoice<Name> extends Field<Name, Date> {
  maxDate?: Date
}

export const dateField = <Name extends string>({maxDate, ...field}: DateChoice<Name>): ElementField<Name, Date> => ({
  ...field,
  ...pickerRow(),
  element: DatePicker,
  fieldProps: {mode: 'date', format: 'YYYY-MM-DD', extra: '', title: field.label, maxDate},
})
