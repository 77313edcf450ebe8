/*
 * Declares the fields of the patient form in three groups: the person, the guardian and the health
 * questions. They are functions, so labels are translated when the form asks for them. Shared
 * builders supply the fields for names, numbers and mobiles, and this code adds the messages, the
 * locks and the callbacks. `nameMerged` goes over the same list questions after saving, to tell
 * which answers differ from the form.
 */
import {xor} from 'es-toolkit/array/xor'
import type {NewPatient, Patient} from '@/api/basic/patient'
import {idNumberField, newNumberOr} from '@/components/common/form-section/id-number'
import {mobileField} from '@/components/common/form-section/mobile'
import {OneOf} from '@/components/common/form-section/one-of'
import {personNameField} from '@/components/common/form-section/person-name'
import {placeholder, required} from '@/components/common/form-section/rules'
import {guardianFields} from '@/components/pharmacy/controls/guardian'
import type {Guardian} from '@/components/pharmacy/controls/guardian'
import {healthOptionNameOf, readOptions} from '@/components/pharmacy/controls/health-lists'
import {healthField, historyFields} from '@/components/pharmacy/controls/history'
import {isVerified} from '@/components/pharmacy/real-name-tag'
import type {ElementField, FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import type {Health, Person} from './record'

/** All fields are required. Only the relation has a mark that says so, since it is easily overlooked. */
const unmarked = {styles: {required: {display: 'none'}}} as const

/**
 * For fields that nobody can type in. Their values follow from the certificate number, as the
 * placeholder explains.
 */
const fromNumber = () => ({disabled: true, ...placeholder('patient.form.fromNumber')})

interface Handlers {
  /** A verified patient's name and number can't be changed. */
  patient: Patient | undefined
  /**
   * Gets the certificate number from its field, so that the form can react to it.
   */
  onNumber: (number: string) => void
  /**
   * Gets the value of the option: '1' for the user, '2' for a child, '3' for a parent, '4' for
   * others.
   */
  onRelation: (relation: string) => void
}

/**
 * Name and number are locked only for a verified patient; a new or unverified one can be
 * corrected. The pattern of the number also accepts the one already saved, so a patient with the
 * shorter number of an old card can be saved again. A mobile needs 11 digits and a leading 1:
 * 19900007777 passes, 1990000 doesn't.
 */
export const getPersonFields = ({patient, onNumber, onRelation}: Handlers): FieldDeclaration<Person>[] => [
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
    disabled: !!patient && isVerified(patient),
    isForOthers: true,
  }),
  idNumberField({
    ...unmarked,
    name: 'certificateNumber',
    label: t('patient.form.number'),
    placeholder: 'patient.form.numberPlaceholder',
    missing: 'patient.form.numberMissing',
    wrong: 'patient.form.numberWrong',
    pattern: newNumberOr(patient?.certificateNumber),
    disabled: !!patient && isVerified(patient),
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

/**
 * `unmarked` is spread first, so styles that a guardian field brings along win over it.
 */
export const getGuardianFields = (saved: string | null | undefined): FieldDeclaration<Guardian>[] =>
  guardianFields(saved).map((field) => ({...unmarked, ...field}))

/**
 * A question with two answers, '0' for normal and '1' for abnormal. `Name` keeps the literal type
 * of the name, which lets the result fit the keys of `Health`.
 */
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

/**
 * The form and `nameMerged` both use this list, so a question added here is also compared after
 * saving.
 */
const getAnswerFields = () => [
  healthField('special', 'SPECIAL_LIST', 'patient.form.healthMissing.special'),
  ...historyFields(),
]

export const getHealthFields = (): FieldDeclaration<Health>[] => [
  organ('liver_function', 'patient.form.liver'),
  organ('renal_function', 'patient.form.kidneys'),
  ...getAnswerFields().map((field) => ({...unmarked, ...field})),
]

/** Names the saved answers that differ from those in the form, because another phone has changed them too. */
export const nameMerged = (shown: Health, saved: NewPatient) =>
  getAnswerFields().flatMap(({name, label}) => {
    // A saved answer is text, while the form holds a list. Nothing readable counts as an empty
    // list.
    const answers = readOptions(saved[name]) ?? []
    // `xor` ignores the order. With 花粉 in the form and 花粉,海鲜 saved, 海鲜 is left over and the
    // question is named; the same two in another order leave nothing.
    if (!xor(answers, shown[name]).length) return []
    return t('patient.form.merged', {label, answers: answers.map(healthOptionNameOf).join(t('common.separator'))})
  })
