import {choiceField, genders} from '@/components/common/form-section/choice'
import type {ElementField} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {getGender} from '@/utils/identity-card'

/** The form's value is a list with "1" for male or "2" for female. */
export const genderField = (more: Pick<ElementField, 'rules'> = {}) =>
  choiceField({
    ...more,
    name: 'gender',
    label: t('user.userInfo.sex'),
    placeholder: t('distribution.user.pleaseSelectGender'),
    options: genders('1', '2'),
  })

export const nameGender = (idNumber: string | null | undefined) =>
  getGender(idNumber, t('user.userInfo.man'), t('user.userInfo.woman'))

/** The value for `genderField`. If a record lacks the gender, it is read from the identity number. */
export function readGender(gender: number | string | null | undefined, idNumber: string | null | undefined) {
  const known = gender || getGender(idNumber, 1, 2)
  return known ? [String(known)] : undefined
}
