import {get, post} from '../endpoint'

export const getDistributorSunCodeService = get('/api/distribute/distributor/sun-code')
export const getShopSunCodeService = post('/api/distribute/shop/sun-code')
export const getDistributeMaterialListService = post('/api/distribute/item/material')

export interface SharedParams {
  /** The page of the mini program that the code opens. */
  sharePath?: string
  /** For a page that the operator laid out: `{sc, path, dh}` as JSON text. */
  activityParam?: string
}

/** What a scanned share code stands for. */
export const getItemParamsApi = post<SharedParams | null, {code: string}>('/api/distribute/item/param')

/** Answers a link that opens a page of the mall's mini program. */
export const postApiWechatURLScheme = get<string | null, {path: string; query: string; ver: number}>(
  '/api/distribute/shop/scheme',
)
