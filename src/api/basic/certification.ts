/*
 * Declares the requests that look up, save, update and delete certified people. Lookups are marked
 * with `reads` and the others with `changes`, both for `certifiedPeople`, so a lookup waits while
 * a change is unanswered.
 */
import {get, path, post, remove} from '../endpoint'
import type {RequestOptions} from '../types'

export interface CertifiedPerson {
  id: number
  name?: string
  certificateNumber?: string
  certificateType?: string | null
  mobile?: string | null
  /** 1 is a man. The number may come as a text. */
  gender?: number | string | null
  isDefault?: boolean | null
  /** "0" means that the backend has refused the name. */
  realVerified?: string
}

export interface NewCertification {
  name: string
  certificateNumber: string
  gender?: string | undefined
  mobile?: string | undefined
}

export const getApiBasicUserCertificationDefault = get<CertifiedPerson | null>(
  '/api/basic/user/certification/default',
  {reads: 'certifiedPeople'},
)

export const getApiBasicUserCertificationList = get<CertifiedPerson[] | null, {id: number} | void>(
  '/api/basic/user/certification/list',
  {reads: 'certifiedPeople'},
)
/**
 * The caller's options are spread last, so they win. Within `changing`, pass `meanwhile`: its
 * undefined `reads` replaces the mark set here, and without that the lookup and the change would
 * wait for each other.
 */
export const getApiBasicUserCertificationQuery = (certificateNumber: string, options?: RequestOptions) =>
  get<CertifiedPerson | null>(path`/api/basic/user/certification/query/${certificateNumber}`, {
    reads: 'certifiedPeople',
    ...options,
  })
/** Certifies a new person, or with an `id` changes one. */
export const postApiBasicUserCertificationSave = post<
  unknown,
  NewCertification | (Partial<NewCertification> & {id: number; isDefault?: true})
>('/api/basic/user/certification/save', {changes: 'certifiedPeople'})
/**
 * The save above accepts some of the fields beside an `id`, but this one needs the name and the
 * certificate number each time.
 */
export const postApiBasicUserCertificationUpdate = post<unknown, NewCertification & {id: number}>(
  '/api/basic/user/certification/update',
  {changes: 'certifiedPeople'},
)
export const deleteApiBasicUserCertificationDeleteById = ({id}: {id: number}) =>
  remove(path`/api/basic/user/certification/delete/${id}`, {changes: 'certifiedPeople'})
