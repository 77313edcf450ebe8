import {get, post} from '../endpoint'

export type Gender = 'MALE' | 'FEMALE'

export interface Distributor {
  /** Missing until the application is accepted. */
  id?: number
  status: 'AUDITING' | 'DISAPPROVE' | 'ENABLED' | 'DISABLED'
  reason?: string | null
  /** The distributor who has invited this one. */
  parentId?: number | null
  applyRecord?: {distributor?: {realName?: string; gender?: Gender; idNumber?: string | number}} | null
}

export const getApiDistributeDistributorDetail = get<Distributor | null>('/api/distribute/distributor/detail')

export interface DistributorApplication {
  // The configuration decides which of the first three fields the form asks for.
  realName?: string | undefined
  gender?: Gender | undefined
  idNumber?: string | undefined
  isRepeat: boolean
  parentId?: number | string | undefined
}

export const postApiDistributeApplyCreate = post<unknown, DistributorApplication>('/api/distribute/apply/create')

/** Amounts are in yuan. */
export interface DistributionConfig {
  /** The kind of sale that earns a commission: "SHARE_LINK", "CUSTOMER_BIND" or "SELF_PURCHASE". */
  rewardMode?: string
  /** "ENABLED" means that people may apply. */
  recruitStatus?: string
  hasRecruitThreshold?: boolean
  recruitTitle?: string | null
  /** The address of a page that the operator has laid out. It shows above the application form. */
  recruitUrl?: string | null
  orderAmtThreshold?: number | null
  orderQtyThreshold?: number | null
  shopItemsThreshold?:
    | {itemId?: number; itemName?: string; shopId?: number; shopSkus?: {shopItemId?: number}[] | null}[]
    | null
  /** The fields of the form: some of `DISTRIBUTOR_INFO`. */
  userInfoTypeThreshold?: string[] | null
  agreementsThreshold?: {id: number; title: string}[] | null
  /** The address of the page that shows all goods with a commission. */
  distributeIndexUrl?: string | null
  /** The smallest sum for one payout. `withdrawLimit` is the largest. */
  withdrawThreshold?: number | null
  withdrawLimit?: number | null
}

export const getApiDistributeConfigDetailAll = get<DistributionConfig | null>('/api/distribute/config/detail-all')

const askConfig = get<DistributionConfig | null, {distributorId?: number | string}>('/api/distribute/config/detail')

export const getApiDistributeConfigDetail = (distributorId?: number | string) =>
  askConfig({distributorId: distributorId || undefined})
