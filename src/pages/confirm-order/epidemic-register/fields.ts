/*
 * Declares the questions of the epidemic registration in the order in which they are shown and
 * checked. Common kinds of answers, such as names, phone numbers and pictures, come from shared
 * field makers, while symptoms and travel bring their own elements. Each declaration ties an
 * answer's name in `MedicineRegistration` to its label and to the messages for a missing or wrong
 * answer, so these names must match the registration that goes into the draft.
 */
import {choiceField} from '@/components/common/form-section/choice'
import {idNumberField} from '@/components/common/form-section/id-number'
import {mobileField} from '@/components/common/form-section/mobile'
import {OneOf} from '@/components/common/form-section/one-of'
import {personNameField} from '@/components/common/form-section/person-name'
import {pictureField} from '@/components/common/form-section/picture'
import {placeholder, required} from '@/components/common/form-section/rules'
import {PharmacyPictures} from '@/components/pharmacy/pharmacy-pictures'
import {EPIDEMIC_EMPLOYEES} from '@/constants/epidemic'
import type {FieldDeclaration} from '@/kit/form-builder'
import type {MedicineRegistration} from '@/services/checkout'
import {t} from '@/services/intl'
import {Symptoms} from './symptoms'

/** From 36.3 to 44.2 degrees. */
const temperatures = Array.from({length: 80}, (_, index) => (363 + index) / 10)

/**
 * The caller owns `unstored` and must pass the same object on each render, because the picture
 * field shares its state through it. The texts are looked up anew on each call. Temperatures are
 * chosen as numbers but shown with one decimal, so 37 reads "37.0 ℃"; they are made from whole
 * tenths, as (363 + 7) / 10 gives exactly 37, where adding 0.1 again and again would gather
 * rounding errors. Travel is answered with the strings "true" and "false", which a saved
 * registration must hold too.
 */
export const getFields = (unstored: {current: boolean}): FieldDeclaration<MedicineRegistration>[] => [
  personNameField({
    name: 'name',
    label: t('epidemicRegister.name'),
    missing: 'needRegister.nameMissing',
    wrong: 'needRegister.nameWrong',
  }),
  mobileField({
    name: 'contactDetails',
    label: t('needRegister.mobile'),
    missing: 'needRegister.mobileMissing',
    wrong: 'epidemicRegister.mobileWrong',
  }),
  idNumberField({
    name: 'idCard',
    label: t('needRegister.idNumber'),
    missing: 'needRegister.idNumberMissing',
    wrong: 'epidemicRegister.idNumberWrong',
  }),
  choiceField({
    name: 'industry',
    label: t('epidemicRegister.industry'),
    ...placeholder('epidemicRegister.choose'),
    options: Object.entries(EPIDEMIC_EMPLOYEES).map(([value, name]) => ({value, label: t(name)})),
    rules: [required('epidemicRegister.industryMissing')],
  }),
  {
    name: 'symptom',
    label: t('epidemicRegister.symptoms'),
    labelAlign: 'top',
    element: Symptoms,
    rules: [required('epidemicRegister.symptomsMissing')],
  },
  choiceField({
    name: 'bodyTemperature',
    label: t('epidemicRegister.temperature'),
    ...placeholder('epidemicRegister.choose'),
    options: temperatures.map((value) => ({value, label: `${value.toFixed(1)} ℃`})),
    rules: [required('epidemicRegister.temperatureMissing')],
  }),
  {
    name: 'isHighRiskSojourn',
    label: t('epidemicRegister.travel'),
    labelAlign: 'top',
    element: OneOf,
    fieldProps: {
      options: [
        {value: 'true', label: t('common.action.yes')},
        {value: 'false', label: t('common.action.no')},
      ],
    },
    rules: [required('epidemicRegister.travelMissing')],
  },
  pictureField(unstored, {
    name: 'image',
    label: t('epidemicRegister.healthCode'),
    labelAlign: 'top',
    element: PharmacyPictures,
    fieldProps: {limit: 4},
    rules: [required('epidemicRegister.healthCodeMissing')],
  }),
]
