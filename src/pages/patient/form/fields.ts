import {idNumberField} from '@/components/common/form-section/id-number'
import {mobileField} from '@/components/common/form-section/mobile'
import {OneOf} from '@/components/common/form-section/one-of'
import {personNameField} from '@/components/common/form-section/person-name'
import {placeholder, required} from '@/components/common/form-section/rules'
import {healthField, historyFields} from '@/components/pharmacy/controls/history'
import {ID_CARD_REG, NEW_ID_CARD_REG} from '@/constants/patterns'
import type {ElementField, FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import type {Guardian, Health, Person} from './record'

/** All fields are required. Only the relation has a mark that says so, since it is easily overlooked. */
const unmarked = {styles: {required: {display: 'none'}}} as const

const fromNumber = () => ({disabled: true, ...placeholder('patient.form.fromNumber')})

interface Handlers {
  /** A saved patient's identity can't be changed. */
  isSaved: boolean
  onNumber: (number: string) => void
  onRelation: (relation: string) => void
}

export const getPersonFields = ({isSaved, onNumber, onRelation}: Handlers): FieldDeclaration<Person>[] => [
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
  personNameField({
    ...unmarked,
    name: 'name',
    label: t('patient.form.name'),
    placeholder: 'patient.form.namePlaceholder',
    missing: 'patient.form.nameMissing',
    wrong: 'patient.form.nameWrong',
    disabled: isSaved,
    isForOthers: true,
  }),
  idNumberField({
    ...unmarked,
    name: 'certificateNumber',
    label: t('patient.form.number'),
    placeholder: 'patient.form.numberPlaceholder',
    missing: 'patient.form.numberMissing',
    wrong: 'patient.form.numberWrong',
    pattern: isSaved ? ID_CARD_REG : NEW_ID_CARD_REG,
    disabled: isSaved,
    onNumber,
  }),
  mobileField({
    ...unmarked,
    name: 'mobile',
    label: t('patient.form.mobile'),
    missing: 'patient.form.mobileMissing',
    wrong: 'patient.form.mobileWrong',
    pattern: /^1\d{10}$/,
    isForOthers: true,
  }),
  {name: 'gender', label: t('patient.form.gender'), fieldProps: fromNumber()},
  {name: 'birthMonth', label: t('patient.form.birthMonth'), fieldProps: fromNumber()},
]

/** `saved` is the guardian's stored number, which may be that of an old identity card. */
export const getGuardianFields = (saved: string | null | undefined): FieldDeclaration<Guardian>[] => [
  personNameField({
    ...unmarked,
    name: 'guardianName',
    label: t('patient.form.name'),
    missing: 'patient.form.guardianNamePlaceholder',
    wrong: 'patient.form.guardianNameWrong',
    isForOthers: true,
  }),
  idNumberField({
    ...unmarked,
    name: 'guardianCertificateNumber',
    label: t('patient.form.guardianNumber'),
    missing: 'patient.form.guardianNumberPlaceholder',
    wrong: 'patient.form.guardianNumberWrong',
    pattern: /^\d{15}$/.test(saved ?? '') ? new RegExp(`^${saved}$|${NEW_ID_CARD_REG.source}`) : NEW_ID_CARD_REG,
  }),
]

const organ = <Name extends string>(name: Name, label: MessageId): ElementField<Name, string> => ({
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

export const getHealthFields = (): FieldDeclaration<Health>[] => [
  organ('liver_function', 'patient.form.liver'),
  organ('renal_function', 'patient.form.kidneys'),
  {...unmarked, ...healthField('special', 'SPECIAL_LIST', 'patient.form.healthMissing.special')},
  ...historyFields().map((field) => ({...unmarked, ...field})),
]
