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

/** A row that opens wheels. */
const opener = (placeholder = t('common.activityText.placeSelect')) => ({
  listItemProps: {arrow: 'horizontal', extra: <Text style={styles.placeholder}>{placeholder}</Text>} as const,
  listItemExtraStyle: styles.chosen,
  listItemStyles: {Arrow: styles.arrow},
})

/** A field whose row opens a wheel with a few options. The form holds the chosen value as a list: `['MALE']`. */
export const choiceField = <Name extends string, Value extends string | number>({
  options,
  placeholder,
  ...field
}: Choice<Name, Value>): ElementField<Name, Value[]> => ({
  ...field,
  ...opener(placeholder),
  element: Picker,
  fieldProps: {data: options, title: field.label},
})

/** Man or woman, by the codes that the backend has for them there. */
export const genders = <Code extends string>(man: Code, woman: Code) => [
  {value: man, label: t('user.userInfo.man')},
  {value: woman, label: t('user.userInfo.woman')},
]

/** A field for a day. The form holds a `Date`. */
export const dateField = <Name extends string>(field: Field<Name, Date>): ElementField<Name, Date> => ({
  ...field,
  ...opener(),
  element: DatePicker,
  fieldProps: {mode: 'date', format: 'YYYY-MM-DD', extra: '', title: field.label},
})
