/*
 * Declares the POST request that sends a customer's details and gets back an optional `url` or
 * null. Callers may add fields beyond the named ones.
 */
import {post} from '../endpoint'

export interface CustomerServicePayload {
  userId: string
  nikeName: string
  lat?: number
  lon?: number
  /** The codes of province, city, district and street. */
  district?: string[]
  memberCards: unknown[]
  memberId: number | string
  type: string
  portType: string
  [detail: string]: unknown
}

export const postApiGetSynchronizationInfo = post<{url?: string} | null, CustomerServicePayload>(
  '/api/item/customerService/getSynchronizationInfo',
)
