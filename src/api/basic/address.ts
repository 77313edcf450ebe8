import type {DistrictEntry} from '@/utils/address'
import {get, path, post, remove} from '../endpoint'

export interface District extends DistrictEntry {
  /** The name in Latin letters. */
  alias?: string
}

interface DistrictQuery {
  pageNo: number
  pageSize: number
  level: number
  /** Not for provinces. */
  parentId?: number | string
}

export const getApiBasicAddressList = get('/api/basic/address/list')
export const postApiBasicAddressSave = post('/api/basic/address/save')
export const deleteApiBasicAddressDeleteById = ({id}: {id: number}) => remove(path`/api/basic/address/delete/${id}`)
export const getApiBasicDistrictPage = get<{data?: District[]} | null, DistrictQuery>('/api/basic/district/page')
/** A district, or the code of one, after those in which it lies. */
export const getApiBasicDistrictFindWithParent = get<DistrictEntry[] | null, {id: number | string}>(
  '/api/basic/district/find-with-parent',
)
export const getApiBasicRegionPage = get('/api/basic/region/page')
