import {get} from './endpoint'

/** Someone who sells for a commission, or has applied for it. */
export interface Distributor {
  id: number
  status: 'AUDITING' | 'DISAPPROVE' | 'ENABLED' | 'DISABLED'
  /** Why the application was refused. */
  reason?: string
  parentId?: number
  /** What the last application said. */
  applyRecord?: {distributor?: {realName?: string; gender?: 'MALE' | 'FEMALE'; idNumber?: string}}
}

export const getApiDistributeDistributorDetail = get<Distributor | null>('/api/distribute/distributor/detail')
