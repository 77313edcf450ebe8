import type {MedicineBuyer} from '@/api/trade/checkout'
import {choiceField, genders} from '@/components/common/form-section/choice'
import {matches, placeholder, required} from '@/components/common/form-section/rules'
import {AGE_REG, MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {toMobile} from '@/utils/mobile'
import {toName} from '@/utils/name'

/** The picker for the sex returns a list with one entry. */
export type Buyer = MedicineBuyer<string[]>

/** What the law asks of who buys prescription medicines. Buyers must be at least ten years old. */
export const getFields = (): FieldDeclaration<Buyer>[] => [
  {
    name: 'name',
    label: t('trade.medicineRegister.name'),
    tidy: toName,
    rules: [required('trade.medicineRegister.nameMissing')],
    fieldProps: {...placeholder('trade.medicineRegister.nameMissing'), autoComplete: 'name'},
  },
  choiceField({
    name: 'sex',
    label: t('trade.medicineRegister.sex'),
    rules: [required('trade.medicineRegister.sexMissing')],
    // The backend stores the Chinese words themselves, in any language.
    options: genders('男', '女'),
  }),
  {
    name: 'contactDetails',
    label: t('trade.medicineRegister.mobile'),
    rules: [
      required('trade.medicineRegister.mobileMissing'),
      matches(MOBILE_NUMBER_REG, 'trade.medicineRegister.mobileWrong'),
    ],
    normalize: toMobile,
    fieldProps: {
      ...placeholder('trade.medicineRegister.mobileMissing'),
      keyboardType: 'number-pad',
      autoComplete: 'tel',
    },
  },
  {
    name: 'age',
    label: t('trade.medicineRegister.age'),
    rules: [required('trade.medicineRegister.ageMissing'), matches(AGE_REG, 'trade.medicineRegister.ageWrong')],
    fieldProps: {...placeholder('trade.medicineRegister.ageMissing'), keyboardType: 'number-pad'},
  },
]
