import {get, path, post, remove} from '../endpoint'

export interface CertifiedPerson {
  id?: number
  name?: string
  certificateNumber?: string
  mobile?: string
  isDefault?: boolean | null
  /** "0": the name was not checked. */
  realVerified?: string
}

/** Nothing if the user has certified nobody. */
export const getApiBasicUserCertificationDefault = get<CertifiedPerson | null>('/api/basic/user/certification/default')

export const getApiBasicUserCertificationList = get<CertifiedPerson[] | null>('/api/basic/user/certification/list')
export const getApiBasicUserCertificationQuery = (certificateNumber: string) =>
  get(path`/api/basic/user/certification/query/${certificateNumber}`)
export const postApiBasicUserCertificationSave = post('/api/basic/user/certification/save')
export const postApiBasicUserCertificationUpdate = post('/api/basic/user/certification/update')
export const deleteApiBasicUserCertificationDeleteById = ({id}: {id: number}) =>
  remove(path`/api/basic/user/certification/delete/${id}`)
