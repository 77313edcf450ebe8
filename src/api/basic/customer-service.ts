import {post} from '../endpoint'

/** Whom and what the conversation is about. An order adds what its page knows of it. */
export interface CustomerServicePayload {
  userId: string
  nikeName: string
  lat?: number
  lon?: number
  /** Codes of province, city, district and street. */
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
