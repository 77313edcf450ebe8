/*
 * Converts patients between the shape the API stores and the shape the form edits. The read
 * functions turn a stored patient or a certified identity into field values, and `toRecord` turns
 * the merged values of all sections back into a record to save. `readPatient` combines the
 * readers, so that the opened and the newest patient can be compared with what was typed, field by
 * field.
 */
import {without} from 'es-toolkit/array/without'
import type {CertifiedPerson} from '@/api/basic/certification'
import type {NewPatient, Patient} from '@/api/basic/patient'
import {nameGender} from '@/components/pharmacy/controls/gender'
import type {Guardian} from '@/components/pharmacy/controls/guardian'
import {readOptions} from '@/components/pharmacy/controls/health-lists'
import {t} from '@/services/intl'
import {getBirthday, toIdNumber} from '@/utils/identity-card'

/**
 * `certificateType` holds the translated name that the form shows, not the stored code, so
 * `toRecord` has to put the code back.
 */
export interface Person {
  relation: string
  certificateType: string
  name: string
  certificateNumber: string
  mobile: string
  gender: string
  birthMonth: string
}

export interface Health {
  liver_function: string
  renal_function: string
  special: string[]
  allergy: string[]
  pre_medical: string[]
  family_medical: string[]
}

const IDENTITY_CARD = 'ID_CARD_NUMBER'

/** The fields that the form works out from the identity number. */
export const describe = (number: string | undefined): Partial<Pick<Person, 'gender' | 'birthMonth'>> => ({
  gender: nameGender(number),
  birthMonth: getBirthday(number, 'YYYY-MM'),
})

/** The name of a kind of certificate. Only identity cards are accepted. */
export const nameOfType = (type: string | null = IDENTITY_CARD) =>
  type === IDENTITY_CARD ? t('patient.form.certificate.identityCard') : undefined

/**
 * Leaves out `relation` and `certificateType`, so callers that need these add them. A null mobile
 * becomes undefined.
 */
export const readPerson = ({name = '', certificateNumber, mobile}: Patient | CertifiedPerson): Partial<Person> => ({
  name,
  certificateNumber: toIdNumber(certificateNumber),
  mobile: mobile ?? undefined,
  ...describe(certificateNumber),
})

export const readGuardian = (patient: Patient | undefined) => ({
  guardianName: patient?.guardianName ?? '',
  guardianCertificateNumber: toIdNumber(patient?.guardianCertificateNumber),
})

/**
 * Starting answers for a new patient only. A stored patient goes through `readHealth`, where a
 * missing answer stays undefined.
 */
export const healthy: Health = {
  liver_function: '0',
  renal_function: '0',
  special: ['无'],
  allergy: ['无'],
  pre_medical: ['无'],
  family_medical: ['无'],
}

/**
 * Compares with null instead of testing for truth, because 0 is an answer: 0 becomes '0', while
 * null and undefined become undefined.
 */
const readCode = (code: string | number | null | undefined) => (code == null ? undefined : String(code))

export const readHealth = (patient: Patient): {[Name in keyof Health]: Health[Name] | undefined} => ({
  liver_function: readCode(patient.liver_function),
  renal_function: readCode(patient.renal_function),
  special: readOptions(patient.special),
  allergy: readOptions(patient.allergy),
  pre_medical: readOptions(patient.pre_medical),
  family_medical: readOptions(patient.family_medical),
})

/** What the whole form holds. The guardian of an adult is left out. */
export type Values = Person & Guardian & Health & {isDefault: boolean}

/** A saved patient as the form shows them. */
export const readPatient = (patient: Patient) => ({
  ...readPerson(patient),
  ...readGuardian(patient),
  ...readHealth(patient),
  relation: patient.relation?.toString(),
  isDefault: !!patient.isDefault,
})

/** "None" can't stand beside an answer that another phone has added. */
const join = (answers: string[] = []) => (answers.length > 1 ? without(answers, '无') : answers).join()

/**
 * Drops gender and birth month, which follow from the identity number, and joins each list with
 * commas. ['无', 'a'] is stored as 'a', ['无'] stays '无', and a missing list becomes an empty
 * string.
 */
export const toRecord = ({
  gender: _,
  birthMonth: __,
  special,
  allergy,
  pre_medical,
  family_medical,
  ...plain
}: Values): NewPatient => ({
  ...plain,
  certificateType: IDENTITY_CARD,
  special: join(special),
  allergy: join(allergy),
  pre_medical: join(pre_medical),
  family_medical: join(family_medical),
})
