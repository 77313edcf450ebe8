import {get, post} from '../endpoint'

/** The picture of a code that opens the mini program. */
interface SunCode {
  sunCodeUrl?: string | null
}

/** Whoever scans this code is invited to become a distributor. */
export const getDistributorSunCodeService = get<SunCode | null>('/api/distribute/distributor/sun-code')
export const getShopSunCodeService = post<SunCode | null, {id: number | string}>('/api/distribute/shop/sun-code')

export interface ShareMaterial extends SunCode {
  images?: {id: number; imageUrl: string}[] | null
  texts?: {id: number; text: string}[] | null
}

export const getDistributeMaterialListService = post<ShareMaterial | null, {shopItemId: number}>(
  '/api/distribute/item/material',
)

export interface SharedParams {
  sharePath?: string
  /** The JSON text of `{sc, path, dh}`, if the code opens a page that the operator has laid out. */
  activityParam?: string
}

/** Finds out what a scanned code opens. */
export const getItemParamsApi = post<SharedParams | null, {code: string}>('/api/distribute/item/param')

/** Answers a link that opens a page of the mall's mini program. */
export const postApiWechatURLScheme = get<string | null, {path: string; query: string; ver: number}>(
  '/api/distribute/shop/scheme',
)
