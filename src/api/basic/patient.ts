import {get, path, post} from '../endpoint'
import type {RequestOptions} from '../types'

export interface Patient {
  id: number
  name: string
  certificateType: string
  certificateNumber: string
  mobile: string
  /** 1 is a man. */
  gender?: number
  age?: number
  /** "1" is the user, "2" a child, "3" a parent, and "4" somebody else. */
  relation: string | number | null
  isDefault?: boolean | null
  /** "1" means that the name was checked. */
  realVerified?: string | null
  guardianName?: string | null
  guardianCertificateNumber?: string | null
  /** "0" means that the organ is healthy. */
  liver_function?: string | null
  renal_function?: string | null
  /** The chosen answers, joined by commas. The next three fields are written in the same way. */
  special?: string | null
  allergy?: string | null
  pre_medical?: string | null
  family_medical?: string | null
  patientNo?: string | null
}

export type NewPatient = Omit<Patient, 'id' | 'gender' | 'age' | 'realVerified' | 'patientNo'>

interface Saved {
  /** 1 means that the request has also verified the user's own identity. */
  syncUserCert?: number | string | null
}

export const getPatientListApi = get<Patient[] | null>('/api/basic/patient/list', {reads: 'patients'})
export const queryPatientApi = ({id}: {id: number | string}, options?: RequestOptions) =>
  get<Patient>(path`/api/basic/patient/query/${id}`, {reads: 'patients', ...options})
export const savePatientApi = post<Saved | null, NewPatient>('/api/basic/patient/save', {changes: 'patients'})

/** `{id, isDefault: true}` alone makes a patient the default. */
export const updatePatientApi = post<Saved | null, Partial<NewPatient> & {id: number | string}>(
  '/api/basic/patient/update',
  {changes: 'patients'},
)
export const deletePatientApi = ({id}: {id: number | string}) =>
  get(path`/api/basic/patient/delete/${id}`, {changes: 'patients'})
