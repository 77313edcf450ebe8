import {get, path, post} from '../endpoint'

/** Whom medicines on prescription are for: the user, or somebody of their family. */
export interface Patient {
  id: number
  name: string
  /** Always "ID_CARD_NUMBER". */
  certificateType: string
  certificateNumber: string
  mobile: string
  /** 1: a man. */
  gender?: number
  age?: number
  /** "1": the user, "2": a child, "3": a parent, "4": somebody else. */
  relation: string | number
  isDefault?: boolean | null
  /** "1": the name was checked. */
  realVerified?: string | null
  /** Of a child. */
  guardianName?: string | null
  guardianCertificateNumber?: string | null
  /** "0": as it should be. */
  liver_function?: string | null
  renal_function?: string | null
  /** The chosen texts, joined by commas. */
  special?: string | null
  allergy?: string | null
  pre_medical?: string | null
  family_medical?: string | null
  patientNo?: string | null
}

/** The backend finds out the rest. */
export type NewPatient = Omit<Patient, 'id' | 'gender' | 'age' | 'realVerified' | 'patientNo'>

interface Saved {
  /** 1: the user had not proved a name yet, and now has this one. */
  syncUserCert?: number | string | null
}

export const getPatientListApi = get<Patient[] | null>('/api/basic/patient/list')
export const queryPatientApi = ({id}: {id: number | string}) => get<Patient>(path`/api/basic/patient/query/${id}`)
export const savePatientApi = post<Saved | null, NewPatient>('/api/basic/patient/save')

/** `{id, isDefault: true}` alone makes a patient the default. */
export const updatePatientApi = post<Saved | null, Partial<NewPatient> & {id: number | string}>(
  '/api/basic/patient/update',
)
export const deletePatientApi = ({id}: {id: number | string}) => get(path`/api/basic/patient/delete/${id}`)
