import {get, post} from '../endpoint'

export const getDistributorSunCodeService = get('/api/distribute/distributor/sun-code')
export const getShopSunCodeService = post('/api/distribute/shop/sun-code')
export const getDistributeMaterialListService = post('/api/distribute/item/material')

/** What a scanned share code stands for. */
export const getItemParamsApi = post('/api/distribute/item/param')

/** Answers a link that opens a page of the mall's mini program. */
export const postApiWechatURLScheme = get<string | null, {path: string; query: string; ver: number}>(
  '/api/distribute/shop/scheme',
)
