import {get, post} from '../endpoint'

export type Gender = 'MALE' | 'FEMALE'

/** Someone who sells for a commission, or has applied for it. */
export interface Distributor {
  /** Missing until the application was accepted. */
  id?: number
  status: 'AUDITING' | 'DISAPPROVE' | 'ENABLED' | 'DISABLED'
  /** Why the application was refused. */
  reason?: string | null
  /** Who has invited them. */
  parentId?: number | null
  /** What the last application said. */
  applyRecord?: {distributor?: {realName?: string; gender?: Gender; idNumber?: string | number}} | null
}

export const getApiDistributeDistributorDetail = get<Distributor | null>('/api/distribute/distributor/detail')

export interface DistributorApplication {
  // What the configuration asks for
  realName?: string | undefined
  gender?: Gender | undefined
  idNumber?: string | undefined
  /** The last one was refused. */
  isRepeat: boolean
  parentId?: number | string | undefined
}

export const postApiDistributeApplyCreate = post<unknown, DistributorApplication>('/api/distribute/apply/create')

/** Amounts are yuan. */
export interface DistributionConfig {
  /** For what a distributor earns: "SHARE_LINK", "CUSTOMER_BIND" or "SELF_PURCHASE". */
  rewardMode?: string
  /** "ENABLED": people may apply. */
  recruitStatus?: string
  /** Not everybody may. The following says who, and what they are asked. */
  hasRecruitThreshold?: boolean
  recruitTitle?: string | null
  /** A page that the operator laid out, above the form. */
  recruitUrl?: string | null
  orderAmtThreshold?: number | string | null
  orderQtyThreshold?: number | null
  shopItemsThreshold?:
    | {itemId?: number; itemName?: string; shopId?: number; shopSkus?: {shopItemId?: number}[] | null}[]
    | null
  /** Some of `DISTRIBUTOR_INFO`. */
  userInfoTypeThreshold?: string[] | null
  /** Articles. */
  agreementsThreshold?: {id: number; title: string}[] | null
  /** The page of what can be sold. */
  distributeIndexUrl?: string | null
  /** The smallest and the largest sum that is paid out at once. */
  withdrawThreshold?: number | null
  withdrawLimit?: number | null
}

export const getApiDistributeConfigDetailAll = get<DistributionConfig | null>('/api/distribute/config/detail-all')

const askConfig = get<DistributionConfig | null, {distributorId?: number | string}>('/api/distribute/config/detail')

export const getApiDistributeConfigDetail = (distributorId?: number | string) =>
  askConfig({distributorId: distributorId || undefined})
