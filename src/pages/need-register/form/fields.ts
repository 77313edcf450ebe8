/*
 * Declares the fields of the form in three groups: the person, one medicine, and the reason with a
 * remark. They are functions, so the labels are looked up when the form is drawn and not when the
 * module loads. The caller hands in what connects a field to its surroundings: a callback for the
 * identity number, and a ref for the pictures. Each rule carries the message for its own failure.
 */
import type {MedicineNeed, NeededMedicine} from '@/api/trade/drug-demand'
import {choiceField, genders} from '@/components/common/form-section/choice'
import {idNumberField} from '@/components/common/form-section/id-number'
import {mobileField} from '@/components/common/form-section/mobile'
import {personNameField} from '@/components/common/form-section/person-name'
import {pictureField} from '@/components/common/form-section/picture'
import {placeholder, matches, required} from '@/components/common/form-section/rules'
import {PharmacyPictures} from '@/components/pharmacy/pharmacy-pictures'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {reasonOptions} from '../shared/reasons'

/**
 * The choice field holds its selection as an array, even for a single sex. The form takes the
 * first item before it sends the request.
 */
export type Person = Pick<MedicineNeed, 'registerName' | 'idCard' | 'age' | 'phoneNumber' | 'disease'> & {sex: string[]}
export type Other = Pick<MedicineNeed, 'remark'> & {outStockReason: string[]}

/**
 * Only suggests a keyboard. Other text can still get in, for example by pasting, so the fields
 * need their rules as well.
 */
const digits = {keyboardType: 'number-pad'} as const
/**
 * Also matches an empty text, because the quantities are optional: '' and '0' pass, '1.5' and '-1'
 * don't.
 */
const WHOLE_NUMBER = /^\d*$/
/**
 * Allows 0 to 999 without leading zeros: '0' and '40' pass, '05' and '1000' don't.
 */
const AGE = /^(0|[1-9]\d{0,2})$/ // The medicines can be for a baby.

/**
 * The person who needs the medicines. `onIdNumber` is called while the identity number is typed, to fill in other
 * fields from it.
 */
export const personFields = (onIdNumber: (idNumber: string) => void): FieldDeclaration<Person>[] => [
  personNameField({
    name: 'registerName',
    label: t('needRegister.name'),
    missing: 'needRegister.nameMissing',
    wrong: 'needRegister.nameWrong',
  }),
  idNumberField({
    name: 'idCard',
    label: t('needRegister.idNumber'),
    missing: 'needRegister.idNumberMissing',
    wrong: 'needRegister.idNumberWrong',
    onNumber: onIdNumber,
  }),
  {
    name: 'age',
    label: t('needRegister.age'),
    fieldProps: {...placeholder('needRegister.ageMissing'), ...digits},
    rules: [required('needRegister.ageMissing'), matches(AGE, 'needRegister.ageWrong')],
  },
  choiceField({
    name: 'sex',
    label: t('needRegister.sex'),
    options: genders('男', '女'),
    rules: [required('needRegister.sexMissing')],
  }),
  mobileField({
    name: 'phoneNumber',
    label: t('needRegister.mobile'),
    missing: 'needRegister.mobileMissing',
    wrong: 'needRegister.mobileWrong',
  }),
  {
    name: 'disease',
    label: t('needRegister.disease'),
    fieldProps: placeholder('needRegister.diseaseMissing'),
    rules: [required('needRegister.diseaseMissing')],
  },
]

/**
 * Only the name is required. `unstored` is shared with the picture field and can be changed
 * through it, so the caller must pass the same object each time the fields are declared.
 */
export const medicineFields = (unstored: {current: boolean}): FieldDeclaration<NeededMedicine>[] => [
  {
    name: 'medicineName',
    label: t('needRegister.medicineName'),
    fieldProps: placeholder('needRegister.medicineNameMissing'),
    rules: [required('needRegister.medicineNameMissing')],
  },
  {name: 'producerName', label: t('needRegister.producer')},
  {
    name: 'remainQty',
    label: t('needRegister.left'),
    fieldProps: digits,
    rules: [matches(WHOLE_NUMBER, 'needRegister.leftWrong')],
  },
  {
    name: 'demandCount',
    label: t('needRegister.needed'),
    fieldProps: digits,
    rules: [matches(WHOLE_NUMBER, 'needRegister.neededWrong')],
  },
  pictureField(unstored, {
    name: 'medicineImg',
    label: t('needRegister.pictures'),
    labelAlign: 'top',
    element: PharmacyPictures,
    fieldProps: {resType: 'string', maxSelect: 6},
  }),
]

/**
 * The reason is required, and its value is an array like that of the sex. The remark has no rules
 * and can stay empty.
 */
export const otherFields = (): FieldDeclaration<Other>[] => [
  choiceField({
    name: 'outStockReason',
    label: t('needRegister.reason'),
    options: reasonOptions(),
    rules: [required('needRegister.reasonMissing')],
  }),
  {name: 'remark', label: t('needRegister.remark')},
]
