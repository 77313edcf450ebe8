import dayjs from 'dayjs'
import {uniq} from 'es-toolkit/array/uniq'
import type {CertifiedPerson} from '@/api/basic/certification'
import type {Disease, PatientRecord} from '@/api/item/purchase'
import {readGender} from '@/components/pharmacy/controls/gender'
import type {Guardian} from '@/components/pharmacy/controls/guardian'
import {findingsOf, readOptions} from '@/components/pharmacy/controls/health-lists'
import {formatDate} from '@/utils/date'
import {getBirthday, isSameIdNumber, toIdNumber} from '@/utils/identity-card'
import type {KnownHealth} from './use-known-health'

export interface Patient extends Guardian {
  name?: string
  mobile?: string
  id_no?: string
  gender?: string[]
  birthday?: Date

  /** 1 means yes and 0 means no, also for the next two fields. */
  liver_function?: number
  renal_function?: number
  special?: number
  allergy?: string[]
  pre_medical?: string[]
  family_medical?: string[]
  diseases?: Disease[]
}

const isFilled = (value: unknown) => !!value || value === 0

const readDay = (day: string | null | undefined) => (day ? dayjs(day).toDate() : undefined)

/** The answer is a number, or a text from a list in which "无" means no. */
function readAnswer(answer: number | string | null | undefined) {
  if (!isFilled(answer)) return undefined
  if (answer === '无') return 0
  return Number.isNaN(Number(answer)) ? 1 : Number(answer)
}

const numberOf = (record: PatientRecord) => record.certificateNumber || record.id_no

/** The patient of the last purchase, if they have this identity number. */
function recordOf(number: string | undefined, last: PatientRecord | null | undefined): PatientRecord {
  const known = last && numberOf(last)
  return last && (!known || isSameIdNumber(known, number)) ? last : {}
}

/**
 * The same patient's answers from the last purchase, with whatever else the saved patient suffers from. A saved "none"
 * answers nothing, because each new patient starts with it. The diseases are asked for each time.
 *
 * What the form has `shown` of this patient's illnesses stays, because their record may have been deleted since.
 */
export function recallAnswers(number: string | undefined, {last, patients}: KnownHealth, shown: Patient = {}): Patient {
  const record = recordOf(number, last)
  const saved = patients?.find(({certificateNumber}) => isSameIdNumber(certificateNumber, number))
  // Until the saved patients have come, "none" and "no" leave the question open: a new allergy may be among them.
  const mayBeNone = patients !== undefined
  const recallYesNo = (name: 'liver_function' | 'renal_function' | 'special') => {
    const answer = shown[name] || findingsOf(saved?.[name]).length ? 1 : readAnswer(record[name])
    return answer || mayBeNone ? answer : undefined
  }
  const recallList = (name: 'allergy' | 'pre_medical' | 'family_medical') => {
    const known = [record[name], saved?.[name], shown[name]?.join()]
    const findings = uniq(known.flatMap(findingsOf))
    if (findings.length) return findings
    return mayBeNone ? readOptions(record[name]) : undefined
  }
  return {
    liver_function: recallYesNo('liver_function'),
    renal_function: recallYesNo('renal_function'),
    special: recallYesNo('special'),
    allergy: recallList('allergy'),
    pre_medical: recallList('pre_medical'),
    family_medical: recallList('family_medical'),
    diseases: undefined,
  }
}

export function readIdNumber(number: string | undefined): Patient {
  const birthday = readDay(getBirthday(number))
  return birthday ? {gender: readGender(undefined, number), birthday} : {}
}

export const toFormValues = (
  {name, mobile, gender, certificateNumber: id_no}: Partial<CertifiedPerson>,
  last: PatientRecord | null | undefined,
): Patient => {
  const record = recordOf(id_no, last)
  return {
    name,
    mobile: mobile ?? undefined,
    id_no: id_no && toIdNumber(id_no),
    gender: gender ? [String(gender)] : undefined,
    birthday: readDay(record.birthday),
    ...readIdNumber(id_no), // After a correction of the number, the record may still hold the old gender.
    guardianName: record.guardianName ?? undefined,
    guardianCertificateNumber: toIdNumber(record.guardianCertificateNumber),
  }
}

/** The patient whom the form starts with: the user's default person, or else the last patient. */
export function suggestPatient(people: readonly CertifiedPerson[], last: PatientRecord | null | undefined) {
  const defaultPerson = people.find(({isDefault}) => isDefault)
  return toFormValues(defaultPerson ?? {...last, certificateNumber: last ? numberOf(last) : undefined}, last)
}

export function toPatientRecord({gender, birthday, diseases = [], ...patient}: Patient): PatientRecord {
  const {allergy = [], pre_medical = [], family_medical = [], ...plain} = patient
  return {
    ...plain,
    gender: Number(gender?.[0]),
    birthday: formatDate(birthday?.getTime(), 'day') || undefined,
    allergy: allergy.join(),
    pre_medical: pre_medical.join(),
    family_medical: family_medical.join(),
    diseases_codes: diseases.map(({code}) => code),
    diseases_names: diseases.map(({name}) => name),
  }
}
