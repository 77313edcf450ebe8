import {choiceField, genders} from '@/components/common/form-section/choice'
import type {ElementField} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {getGender} from '@/utils/identity-card'

/** "1" is a man. The form holds a list. */
export const genderField = (more: Pick<ElementField, 'rules'> = {}) =>
  choiceField({
    ...more,
    name: 'gender',
    label: t('user.userInfo.sex'),
    placeholder: t('distribution.user.pleaseSelectGender'),
    options: genders('1', '2'),
  })

/** In words, as far as the identity number tells it. */
export const nameGender = (idNumber: string | null | undefined) =>
  getGender(idNumber, t('user.userInfo.man'), t('user.userInfo.woman'))

/** For that field: as a record has it, else as the identity number tells. */
export function readGender(gender: number | string | null | undefined, idNumber: string | null | undefined) {
  const known = gender || getGender(idNumber, 1, 2)
  return known ? [String(known)] : undefined
}
