import {get, path, post, remove} from '../endpoint'

export const getApiBasicAddressList = get('/api/basic/address/list')
export const postApiBasicAddressSave = post('/api/basic/address/save')
export const deleteApiBasicAddressDeleteById = ({id}: {id: number}) => remove(path`/api/basic/address/delete/${id}`)
export const getApiBasicDistrictPage = get('/api/basic/district/page')
export const getApiBasicDistrictFindWithParent = get('/api/basic/district/find-with-parent')
export const getApiBasicRegionPage = get('/api/basic/region/page')
