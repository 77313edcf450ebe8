/*
 * Declares the fields of the requirement form: first those about the person, then the questions
 * about their health. Both lists are built by functions, so texts are looked up at the call and
 * not when the module loads. The page shows one list at a time and passes them to the same form,
 * so the names here are also the keys of the submitted `Patient`.
 */
import {dateField} from '@/components/common/form-section/choice'
import {idNumberField} from '@/components/common/form-section/id-number'
import {mobileField} from '@/components/common/form-section/mobile'
import {personNameField} from '@/components/common/form-section/person-name'
import {required} from '@/components/common/form-section/rules'
import {genderField} from '@/components/pharmacy/controls/gender'
import {historyFields} from '@/components/pharmacy/controls/history'
import {YesNo} from '@/components/pharmacy/controls/yes-no'
import type {ElementField, FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {DiseaseField} from './disease-field'
import type {Patient} from './patient'

/**
 * `onNumber` is handed to the number's field, which lets the page fill in what follows from the
 * number. The latest birthday is the moment of the call, so a new call moves it on.
 */
export const getPersonFields = (onNumber: (number: string) => void): FieldDeclaration<Patient>[] => [
  personNameField({
    name: 'name',
    label: t('prescription.requirement.name'),
    placeholder: 'prescription.requirement.enter',
    missing: 'prescription.requirement.pleaseEnter.name',
    isForOthers: true,
  }),
  mobileField({
    name: 'mobile',
    label: t('prescription.requirement.mobile'),
    placeholder: 'prescription.requirement.enter',
    missing: 'prescription.requirement.pleaseEnter.mobile',
    wrong: 'trade.address.pleaseEnterTheRightContactInformation',
    isForOthers: true,
  }),
  idNumberField({
    name: 'id_no',
    label: t('needRegister.idNumber'),
    placeholder: 'prescription.requirement.enter',
    missing: 'prescription.requirement.pleaseEnter.number',
    wrong: 'prescription.requirement.numberWrong',
    onNumber,
  }),
  genderField({rules: [required('prescription.requirement.pleaseEnter.gender')]}),
  dateField({name: 'birthday', label: t('prescription.requirement.birthday'), maxDate: new Date()}),
]

/**
 * `Name` keeps the exact field name in the type. `question('liver_function', …)` gives an
 * `ElementField<'liver_function', number>`, and a name that `Patient` lacks would fail to compile
 * in `getQuestions`.
 */
const question = <Name extends string>(
  name: Name,
  label: MessageId,
  message: MessageId,
): ElementField<Name, number> => ({
  name,
  label: t(label),
  element: YesNo,
  rules: [required(message)],
})

/**
 * The answer about diseases is a list, so its rule adds `type: 'array'` after the spread of
 * `required`.
 */
export const getQuestions = (): FieldDeclaration<Patient>[] => [
  question('liver_function', 'prescription.requirement.liver', 'prescription.requirement.pleaseChoose.liver'),
  question('renal_function', 'prescription.requirement.kidneys', 'prescription.requirement.pleaseChoose.kidneys'),
  question('special', 'prescription.requirement.pregnancy', 'prescription.requirement.pleaseChoose.pregnancy'),
  ...historyFields(),
  {
    name: 'diseases',
    label: t('prescription.requirement.disease'),
    element: DiseaseField,
    ownsRow: true,
    rules: [{...required('prescription.requirement.pleaseChoose.disease'), type: 'array'}],
  },
]
