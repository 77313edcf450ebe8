/*
 * Builds the form fields for a patient's medical history. `healthField` takes the label and the
 * options from the same entry of `healthLists`. Its rule has the type "array" because the value is
 * a list, and that type comes after the spread so that it wins.
 */
import {required} from '@/components/common/form-section/rules'
import type {ElementField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {healthLists} from './health-lists'
import type {HealthList} from './health-lists'
import {HealthPicker} from './health-picker'

/** `missing` is the message while nothing is chosen. */
export const healthField = <Name extends string>(
  name: Name,
  type: HealthList,
  missing: MessageId,
): ElementField<Name, string[]> => ({
  name,
  label: t(healthLists[type].title),
  element: HealthPicker,
  ownsRow: true,
  fieldProps: {type},
  rules: [{...required(missing), type: 'array'}],
})

/**
 * A function, so that the labels are translated when a form asks for the fields.
 */
export const historyFields = () => [
  healthField('allergy', 'ALLERGY_HISTORY_LIST', 'prescription.requirement.pleaseChoose.allergies'),
  healthField('pre_medical', 'SICK_HISTORY_LIST', 'prescription.requirement.pleaseChoose.illnesses'),
  healthField('family_medical', 'FAMILY_HISTORY_LIST', 'prescription.requirement.pleaseChoose.family'),
]
