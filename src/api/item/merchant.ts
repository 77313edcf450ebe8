import {get, post} from '../endpoint'

/** The merchant who serves an area, with the design site that its shoppers see. */
export interface DesignHost {
  id: number
  /** An empty text where nobody does. */
  merchantId: number | ''
  merchantIds: number[]
  domain?: string
  organizationCode?: string
  name: string
}

interface Area {
  lon: number | null
  lat: number | null
  /** An empty text if it is not known. */
  cityId: string
  platformId: string
}

export const getApiItemContentDistrictMatchByLocation = get<DesignHost | null, Area>(
  '/api/item/content/district/matchByGeoLocation',
)
export const getApiItemMerchantMerchantQueryCurrent = get('/api/item/merchant/merchant/query/current')
export const getApiItemMerchantSettledConfigIsShow = get('/api/item/merchant/settled-config/is-show')
export const getApiItemMerchantSettledConfigQuery = get('/api/item/merchant/settled-config/query')
export const postApiItemMerchantMerchantApply = post('/api/item/merchant/merchant/apply')

/** For whom a member of staff works. */
export const queryCurrentStaffMerchantService = get('/api/item/merchant/merchant/query/currentStaffMerchant')

export const getApiItemMerchantMerchantQuery = get('/api/item/merchant/merchant/query')
export const getApiItemContentDistrictMatch = get('/api/item/content/district/match')
