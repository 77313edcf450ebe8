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

/** What the user has asked for to sell in the mall. */
export interface MerchantApplication {
  /** "DRAFT" until the merchant may sell. */
  status?: string | null
  /** A `SETTLE_APPLY_STATUS`, once the form has been sent. */
  authentication?: {auditStatus?: string | null} | null
}

export const getApiItemMerchantMerchantQueryCurrent = get<MerchantApplication | null>(
  '/api/item/merchant/merchant/query/current',
)
/** Merchants may apply only while both are true. */
export const getApiItemMerchantSettledConfigIsShow = get<{isShow?: boolean; isShowSettled?: boolean} | null>(
  '/api/item/merchant/settled-config/is-show',
)
export const getApiItemMerchantSettledConfigQuery = get('/api/item/merchant/settled-config/query')
export const postApiItemMerchantMerchantApply = post('/api/item/merchant/merchant/apply')

/** For whom a member of staff works. */
export const queryCurrentStaffMerchantService = get<{id?: number} | null, {merchantId?: number | string}>(
  '/api/item/merchant/merchant/query/currentStaffMerchant',
)

/** `isOpenPoint` is "YES" while the merchant runs a points mall. */
export const getApiItemMerchantMerchantQuery = get<{isOpenPoint?: string} | null, {id: number | string}>(
  '/api/item/merchant/merchant/query',
)
export const getApiItemContentDistrictMatch = get('/api/item/content/district/match')
