import type {FieldDeclaration} from '@/kit/form-builder'
import {Picker} from '@/kit/picker'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

type Field = Pick<FieldDeclaration, 'name' | 'label' | 'rules' | 'initialValue'>

interface Choice extends Field {
  options: {value: string; label: string}[]
  placeholder?: string
}

/** A field whose row opens a wheel with a few options. The form holds the chosen value as a list: `['MALE']`. */
export const choiceField = ({options, placeholder, ...field}: Choice): FieldDeclaration => ({
  ...field,
  element: Picker,
  fieldProps: {data: options, title: typeof field.label === 'string' ? field.label : undefined},
  listItemProps: {
    arrow: 'horizontal',
    extra: <Text style={styles.placeholder}>{placeholder ?? t('common.activityText.placeSelect')}</Text>,
  },
  listItemExtraStyle: styles.chosen,
})
