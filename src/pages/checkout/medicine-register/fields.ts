import {choiceField, genders} from '@/components/common/form-section/choice'
import {AGE_REG, MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {toMobile} from '@/utils/mobile'

/** What the law wants to know of the buyer. Who is under ten can't be one. */
export const getFields = (): FieldDeclaration[] => [
  {
    name: 'name',
    label: t('trade.medicineRegister.name'),
    rules: [{required: true, message: t('trade.medicineRegister.nameMissing')}],
    fieldProps: {placeholder: t('trade.medicineRegister.nameMissing'), autoComplete: 'name'},
  },
  choiceField({
    name: 'sex',
    label: t('trade.medicineRegister.sex'),
    rules: [{required: true, message: t('trade.medicineRegister.sexMissing')}],
    // The order takes the words themselves.
    options: genders('男', '女'),
  }),
  {
    name: 'contactDetails',
    label: t('trade.medicineRegister.mobile'),
    rules: [
      {required: true, message: t('trade.medicineRegister.mobileMissing')},
      {pattern: MOBILE_NUMBER_REG, message: t('trade.medicineRegister.mobileWrong')},
    ],
    normalize: toMobile,
    fieldProps: {
      placeholder: t('trade.medicineRegister.mobileMissing'),
      keyboardType: 'number-pad',
      autoComplete: 'tel',
    },
  },
  {
    name: 'age',
    label: t('trade.medicineRegister.age'),
    rules: [
      {required: true, message: t('trade.medicineRegister.ageMissing')},
      {pattern: AGE_REG, message: t('trade.medicineRegister.ageWrong')},
    ],
    fieldProps: {placeholder: t('trade.medicineRegister.ageMissing'), keyboardType: 'number-pad'},
  },
]
