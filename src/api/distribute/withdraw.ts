import {get, path, post, put} from '../endpoint'
import type {PagedResult} from '../types'

/** The account that receives a payout. Without a bank, the money comes with the salary. */
export interface PayoutReceiver {
  bankName?: string | null
  bankBranchName?: string | null
  account?: string | null
  holderName?: string | null
  mainImage?: string | null
}

export interface PayoutMethod {
  id: number
  receiverInfo?: PayoutReceiver | null
}

/** The person who gets the money together with the salary. */
interface SalaryReceiver {
  holderName: string
  idNumber: string
  mobile: string
}

export const getApiDistributeWithdrawAddressList = get<PayoutMethod[] | null>('/api/distribute/withdraw-address/list', {
  reads: 'payoutMethods',
})
export const postApiDistributeWithdrawAddressCreate = post<unknown, SalaryReceiver>(
  '/api/distribute/withdraw-address/create',
  {changes: 'payoutMethods'},
)
export const putApiDistributeWithdrawAddressUpdate = put<unknown, SalaryReceiver & {id: number}>(
  '/api/distribute/withdraw-address/update',
  {changes: 'payoutMethods'},
)
export const putApiDistributeWithdrawAddressDeleteById = ({id}: {id: number}) =>
  put(path`/api/distribute/withdraw-address/delete/${id}`, {changes: 'payoutMethods'})

/** Asks for a payout in yuan. */
export const postApiDistributeWithdrawApply = post<unknown, {withdrawAmt: number; withdrawAddressId: number}>(
  '/api/distribute/withdraw/apply',
  {refusal: 'trade.order.operationFailed', needsData: true},
)

export interface Withdrawal {
  id: number
  withdrawAmt?: number
  createdAt?: number
  applyAt?: number | null
  withdrawAt?: number | null
  /** "TO_AUDIT", "SUCCESS", "DISAPPROVE", "SUBMITTED", "SUBMIT_FAIL" or "FAIL". */
  status?: string
  /** The reason why the payout was refused. */
  remark?: string | null
  /** "ALIPAY", or another text for a bank account or the salary. */
  receiverType?: string | null
  receiverInfo?: PayoutReceiver | null
}

export const getApiDistributeWithdrawPage = get<
  PagedResult<Withdrawal> | null,
  {pageNo: number; pageSize: number; status?: 'TO_AUDIT' | 'SUCCESS' | 'DISAPPROVE' | undefined}
>('/api/distribute/withdraw/page')
export const getApiDistributeWithdrawDetailById = ({id}: {id: number | string}) =>
  get<Withdrawal | null>(path`/api/distribute/withdraw/detail/${id}`)
