import {dateField} from '@/components/common/form-section/choice'
import {genderField} from '@/components/pharmacy/controls/gender'
import type {HealthList} from '@/components/pharmacy/controls/health-lists'
import {SelectModal} from '@/components/pharmacy/controls/select-modal'
import {YesNo} from '@/components/pharmacy/controls/yes-no'
import {ID_CARD_REG, MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {DiseaseField} from './disease-field'
import type {Patient} from './patient'

type Name = keyof Patient

/** Who the patient is. */
export const getPersonFields = (onNumber: (number: string) => void): (FieldDeclaration & {name: Name})[] => [
  {
    name: 'name',
    label: t('prescription.requirement.name'),
    rules: [{required: true, message: t('prescription.requirement.pleaseEnter.name')}],
    fieldProps: {placeholder: t('prescription.requirement.enter')},
  },
  {
    name: 'mobile',
    label: t('prescription.requirement.mobile'),
    rules: [
      {required: true, message: t('prescription.requirement.pleaseEnter.mobile')},
      {pattern: MOBILE_NUMBER_REG, message: t('trade.address.pleaseEnterTheRightContactInformation')},
    ],
    fieldProps: {placeholder: t('prescription.requirement.enter'), keyboardType: 'number-pad'},
  },
  {
    name: 'id_no',
    label: t('user.certification.idNumber'),
    rules: [
      {required: true, message: t('prescription.requirement.pleaseEnter.number')},
      {pattern: ID_CARD_REG, message: t('prescription.requirement.numberWrong')},
    ],
    fieldProps: {placeholder: t('prescription.requirement.enter'), autoComplete: 'off', onChange: onNumber},
  },
  {
    ...genderField({rules: [{required: true, message: t('prescription.requirement.pleaseEnter.gender')}]}),
    name: 'gender',
  },
  {...dateField({label: t('prescription.requirement.birthday')}), name: 'birthday'},
]

const question = (name: Name, label: MessageId, message: MessageId): FieldDeclaration => ({
  name,
  label: t(label),
  element: YesNo,
  rules: [{required: true, message: t(message)}],
})

const history = (name: Name, type: HealthList, label: MessageId, message: MessageId): FieldDeclaration => ({
  name,
  label: t(label),
  element: SelectModal,
  fieldProps: {type},
  rules: [{required: true, type: 'array', message: t(message)}],
})

/** How the patient is. */
export const getQuestions = (): FieldDeclaration[] => [
  question('liver_function', 'prescription.requirement.liver', 'prescription.requirement.pleaseChoose.liver'),
  question('renal_function', 'prescription.requirement.kidneys', 'prescription.requirement.pleaseChoose.kidneys'),
  question('special', 'prescription.requirement.pregnancy', 'prescription.requirement.pleaseChoose.pregnancy'),
  history(
    'allergy',
    'ALLERGY_HISTORY_LIST',
    'prescription.health.allergies',
    'prescription.requirement.pleaseChoose.allergies',
  ),
  history(
    'pre_medical',
    'SICK_HISTORY_LIST',
    'prescription.health.illnesses',
    'prescription.requirement.pleaseChoose.illnesses',
  ),
  history(
    'family_medical',
    'FAMILY_HISTORY_LIST',
    'prescription.health.family',
    'prescription.requirement.pleaseChoose.family',
  ),
  {
    name: 'diseases',
    label: t('prescription.requirement.disease'),
    element: DiseaseField,
    rules: [{required: true, type: 'array', message: t('prescription.requirement.pleaseChoose.disease')}],
  },
]
