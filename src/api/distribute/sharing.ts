import {get, post} from '../endpoint'

export const getDistributorSunCodeService = get('/api/distribute/distributor/sun-code')
export const getShopSunCodeService = post('/api/distribute/shop/sun-code')
export const getDistributeMaterialListService = post('/api/distribute/item/material')

/** What a scanned share code stands for. */
export const getItemParamsApi = post('/api/distribute/item/param')
