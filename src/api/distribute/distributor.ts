import {get, path, post} from '../endpoint'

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

export const getApiDistributeApplyQueryLatestRecord = get('/api/distribute/apply/query-latest-record')
export const postApiDistributeApplyCreate = post('/api/distribute/apply/create')
export const getApiDistributeConfigDetailAll = get('/api/distribute/config/detail-all')

export interface DistributionConfig {
  /** For what a distributor earns: "SHARE_LINK", "CUSTOMER_BIND" or "SELF_PURCHASE". */
  rewardMode?: string
}

const askConfig = get<DistributionConfig | null, {distributorId?: number | string}>('/api/distribute/config/detail')

export const getApiDistributeConfigDetail = (distributorId?: number | string) =>
  askConfig({distributorId: distributorId || undefined})

export const getApiDistributeLevelDetailById = ({id}: {id: number}) => get(path`/api/distribute/level/detail/${id}`)
