import {required} from '@/components/common/form-section/rules'
import type {ElementField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {healthLists} from './health-lists'
import type {HealthList} from './health-lists'
import {HealthPicker} from './health-picker'

/** A form's row for one of the lists. `missing`: what is said until something is chosen. */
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

/** What a patient can't bear, and what they and their family have had. */
export const historyFields = () => [
  healthField('allergy', 'ALLERGY_HISTORY_LIST', 'prescription.requirement.pleaseChoose.allergies'),
  healthField('pre_medical', 'SICK_HISTORY_LIST', 'prescription.requirement.pleaseChoose.illnesses'),
  healthField('family_medical', 'FAMILY_HISTORY_LIST', 'prescription.requirement.pleaseChoose.family'),
]
