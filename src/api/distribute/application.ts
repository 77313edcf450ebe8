/*
 * Declares requests for distributor applications, distribution settings and levels. The constants
 * send when called.
 */
import {get, path, post} from '../endpoint'

export const getApiDistributeApplyQueryLatestRecord = get('/api/distribute/apply/query-latest-record')
export const postApiDistributeApplyCreate = post('/api/distribute/apply/create')
export const getApiDistributeConfigDetailAll = get('/api/distribute/config/detail-all')

const askConfig = get<unknown, {distributorId?: number | string}>('/api/distribute/config/detail')

/**
 * A `distributorId` of 0 or an empty text becomes `undefined`, the same as passing no id.
 */
export const getApiDistributeConfigDetail = (distributorId?: number | string) =>
  askConfig({distributorId: distributorId || undefined})

/**
 * `path` makes the address complete, so calling this sends the request immediately.
 */
export const getApiDistributeLevelDetailById = ({id}: {id: number}) => get(path`/api/distribute/level/detail/${id}`)
