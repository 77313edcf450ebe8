import type {MedicineBuyer} from '@/api/trade/checkout'
import {choiceField, genders} from '@/components/common/form-section/choice'
import {mobileField} from '@/components/common/form-section/mobile'
import {personNameField} from '@/components/common/form-section/person-name'
import {placeholder, matches, required} from '@/components/common/form-section/rules'
import {AGE_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'

/** The picker for the sex returns a list with one entry. */
export type Buyer = MedicineBuyer<string[]>

/**
 * The law requires these details of everybody who buys prescription medicines. Buyers must be at least ten years old.
 */
export const getFields = (): FieldDeclaration<Buyer>[] => [
  personNameField({
    name: 'name',
    label: t('trade.medicineRegister.name'),
    missing: 'trade.medicineRegister.nameMissing',
  }),
  choiceField({
    name: 'sex',
    label: t('trade.medicineRegister.sex'),
    rules: [required('trade.medicineRegister.sexMissing')],
    // The backend stores the Chinese words themselves, in any language.
    options: genders('男', '女'),
  }),
  mobileField({
    name: 'contactDetails',
    label: t('trade.medicineRegister.mobile'),
    missing: 'trade.medicineRegister.mobileMissing',
    wrong: 'trade.medicineRegister.mobileWrong',
  }),
  {
    name: 'age',
    label: t('trade.medicineRegister.age'),
    rules: [required('trade.medicineRegister.ageMissing'), matches(AGE_REG, 'trade.medicineRegister.ageWrong')],
    fieldProps: {...placeholder('trade.medicineRegister.ageMissing'), keyboardType: 'number-pad'},
  },
]
