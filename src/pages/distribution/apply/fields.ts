/*
 * Declares the fields of the application form and converts an earlier application into their
 * values. Both use the names in `Values`, which are also the keys sent to the backend, so a
 * renamed field has to change in all of these places.
 */
import type {Distributor, Gender} from '@/api/distribute/distributor'
import {choiceField, genders} from '@/components/common/form-section/choice'
import {idNumberField} from '@/components/common/form-section/id-number'
import {personNameField} from '@/components/common/form-section/person-name'
import {required} from '@/components/common/form-section/rules'
import {DISTRIBUTOR_INFO} from '@/constants/distribution'
import {REAL_USER_NAME_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'

export interface Values {
  realName?: string
  /**
   * A list, as the choice field keeps it, although at most one gender is sent.
   */
  gender?: Gender[]
  idNumber?: string
}

export function valuesOf({applyRecord}: Partial<Distributor>): Values {
  const {realName, gender, idNumber} = applyRecord?.distributor ?? {}
  // Without an earlier application all three stay undefined, and the form starts empty. The id
  // number becomes text for its input.
  return {realName, gender: gender && [gender], idNumber: idNumber?.toString()}
}

const {name, sex, identity} = DISTRIBUTOR_INFO

export function getFields(asked: readonly string[]): FieldDeclaration<Values>[] {
  const fields: Record<string, FieldDeclaration<Values>> = {
    [name]: personNameField({
      name: 'realName',
      label: t('distribution.apply.name'),
      missing: 'distribution.apply.pleaseInputName',
      wrong: 'user.certification.pleaseInputRightRealName',
      pattern: REAL_USER_NAME_REG,
    }),
    [sex]: choiceField({
      name: 'gender',
      label: t('distribution.apply.gender'),
      placeholder: t('distribution.user.pleaseSelectGender'),
      options: genders('MALE', 'FEMALE'),
      rules: [required('distribution.apply.pleaseSelectGender')],
    }),
    [identity]: idNumberField({
      name: 'idNumber',
      label: t('distribution.apply.IDNumber'),
      missing: 'distribution.apply.pleaseInputIDNumber',
      wrong: 'distribution.apply.pleaseInputRightIDNumber',
    }),
  }
  // The order is that of the object above, whatever the order in `asked`. Unknown codes are
  // ignored, and a repeated code adds no second field.
  return Object.entries(fields).flatMap(([code, field]) => (asked.includes(code) ? field : []))
}
