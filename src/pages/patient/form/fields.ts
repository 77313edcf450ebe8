import type {HealthList} from '@/components/pharmacy/controls/health-lists'
import {OneOf} from '@/components/pharmacy/controls/one-of'
import {SelectModal} from '@/components/pharmacy/controls/select-modal'
import {ID_CARD_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import type {Guardian, Health, Person} from './record'

type Fields<Values> = (FieldDeclaration & {name: keyof Values})[]

const required = (message: MessageId) => ({required: true, message: t(message)})
const withoutDigits = (message: MessageId) => ({pattern: /^\D*$/, message: t(message)})
const idNumber = (message: MessageId) => ({pattern: ID_CARD_REG, message: t(message)})

/** All must be filled in. Only the relation, which nobody would miss otherwise, says so. */
const unmarked = {styles: {required: {display: 'none'}}} as const

const fromNumber = () => ({disabled: true, placeholder: t('patient.form.fromNumber')})

interface Handlers {
  /** Who the patient is stays as it was saved. */
  isSaved: boolean
  onNumber: (number: string) => void
  onRelation: (relation: string) => void
}

export const getPersonFields = ({isSaved, onNumber, onRelation}: Handlers): Fields<Person> => [
  {
    name: 'relation',
    label: t('patient.form.relation'),
    labelAlign: 'top',
    element: OneOf,
    fieldProps: {
      options: [
        {value: '1', label: t('patient.form.relation.self')},
        {value: '2', label: t('patient.form.relation.child')},
        {value: '3', label: t('patient.form.relation.parent')},
        {value: '4', label: t('patient.form.relation.other')},
      ],
      onChange: onRelation,
    },
    rules: [required('patient.form.relationMissing')],
  },
  {
    ...unmarked,
    name: 'certificateType',
    label: t('patient.form.certificate'),
    fieldProps: {disabled: true},
    rules: [required('patient.form.certificateMissing')],
  },
  {
    ...unmarked,
    name: 'name',
    label: t('patient.form.name'),
    fieldProps: {placeholder: t('patient.form.namePlaceholder'), autoComplete: 'off', disabled: isSaved},
    rules: [required('patient.form.nameMissing'), withoutDigits('patient.form.nameWrong')],
  },
  {
    ...unmarked,
    name: 'certificateNumber',
    label: t('patient.form.number'),
    fieldProps: {
      placeholder: t('patient.form.numberPlaceholder'),
      autoComplete: 'off',
      disabled: isSaved,
      onChange: onNumber,
    },
    rules: [required('patient.form.numberMissing'), idNumber('patient.form.numberWrong')],
  },
  {
    ...unmarked,
    name: 'mobile',
    label: t('patient.form.mobile'),
    fieldProps: {placeholder: t('patient.form.mobileMissing'), keyboardType: 'number-pad', autoComplete: 'off'},
    rules: [required('patient.form.mobileMissing'), {pattern: /^1\d{10}$/, message: t('patient.form.mobileWrong')}],
  },
  {name: 'gender', label: t('patient.form.gender'), fieldProps: fromNumber()},
  {name: 'birthMonth', label: t('patient.form.birthMonth'), fieldProps: fromNumber()},
]

export const getGuardianFields = (): Fields<Guardian> => [
  {
    ...unmarked,
    name: 'guardianName',
    label: t('patient.form.name'),
    fieldProps: {placeholder: t('patient.form.guardianNamePlaceholder'), autoComplete: 'off'},
    rules: [required('patient.form.guardianNamePlaceholder'), withoutDigits('patient.form.guardianNameWrong')],
  },
  {
    ...unmarked,
    name: 'guardianCertificateNumber',
    label: t('patient.form.guardianNumber'),
    fieldProps: {placeholder: t('patient.form.guardianNumberPlaceholder'), autoComplete: 'off'},
    rules: [required('patient.form.guardianNumberPlaceholder'), idNumber('patient.form.guardianNumberWrong')],
  },
]

const organ = (name: keyof Health, label: MessageId): Fields<Health>[0] => ({
  ...unmarked,
  name,
  label: t(label),
  element: OneOf,
  fieldProps: {
    options: [
      {value: '0', label: t('patient.form.normal')},
      {value: '1', label: t('patient.form.abnormal')},
    ],
  },
  rules: [{required: true}],
})

const history = (name: keyof Health, type: HealthList, label: MessageId, missing: MessageId): Fields<Health>[0] => ({
  ...unmarked,
  name,
  label: t(label),
  element: SelectModal,
  fieldProps: {type},
  rules: [{...required(missing), type: 'array'}],
})

export const getHealthFields = (): Fields<Health> => [
  organ('liver_function', 'patient.form.liver'),
  organ('renal_function', 'patient.form.kidneys'),
  history('special', 'SPECIAL_LIST', 'prescription.health.special', 'patient.form.healthMissing.special'),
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
]
