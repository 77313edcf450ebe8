import {get} from './endpoint'

/** Someone who sells for a commission, or has applied for it. */
export interface Distributor {
  id: number
  status: 'AUDITING' | 'DISAPPROVE' | 'ENABLED' | 'DISABLED'
  /** Why the application was refused. */
  reason?: string
  parentId?: number
}

export const getApiDistributeDistributorDetail = get<Distributor | null>('/api/distribute/distributor/detail')
