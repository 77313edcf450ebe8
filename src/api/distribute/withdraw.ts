import {get, path, post, put} from '../endpoint'

export const getApiDistributeWithdrawAddressList = get('/api/distribute/withdraw-address/list')
export const getApiDistributeWithdrawAddressDetailById = ({id}: {id: number}) =>
  get(path`/api/distribute/withdraw-address/detail/${id}`)
export const postApiDistributeWithdrawAddressCreate = post('/api/distribute/withdraw-address/create')
export const putApiDistributeWithdrawAddressUpdate = put('/api/distribute/withdraw-address/update')
export const putApiDistributeWithdrawAddressDeleteById = ({id}: {id: number}) =>
  put(path`/api/distribute/withdraw-address/delete/${id}`)
export const putApiDistributeWithdrawAddressDeleteAll = put('/api/distribute/withdraw-address/delete/all')
export const getDistributeBankListService = post('/api/distribute/withdraw-address/bank/query')
export const doSignService = post('/api/distribute/withdraw-address/sign')
export const postApiDistributeWithdrawApply = post('/api/distribute/withdraw/apply')
export const getApiDistributeWithdrawPage = get('/api/distribute/withdraw/page')
export const getApiDistributeWithdrawDetailById = ({id}: {id: number}) =>
  get(path`/api/distribute/withdraw/detail/${id}`)
