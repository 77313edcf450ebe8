import {get, post} from '../endpoint'

export const getApiItemContentDistrictMatchByLocation = get('/api/item/content/district/matchByGeoLocation')
export const getApiItemMerchantMerchantQueryCurrent = get('/api/item/merchant/merchant/query/current')
export const getApiItemMerchantSettledConfigIsShow = get('/api/item/merchant/settled-config/is-show')
export const getApiItemMerchantSettledConfigQuery = get('/api/item/merchant/settled-config/query')
export const postApiItemMerchantMerchantApply = post('/api/item/merchant/merchant/apply')

/** For whom a member of staff works. */
export const queryCurrentStaffMerchantService = get('/api/item/merchant/merchant/query/currentStaffMerchant')

export const getApiItemMerchantMerchantQuery = get('/api/item/merchant/merchant/query')
export const getApiItemContentDistrictMatch = get('/api/item/content/district/match')
