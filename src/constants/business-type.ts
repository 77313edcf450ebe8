/** Online mall with parcels, or stores nearby. */
export const B2C_BUSINESS_TYPE = {BUSINESS_BBC: 'bbc', BUSINESS_O2O: 'o2o', BUSINESS_MIXED: 'bbc'} as const
export const CURRENT_BUSINESS_TYPE: keyof typeof B2C_BUSINESS_TYPE = 'BUSINESS_O2O'
export const INITIAL_BUSINESS_TYPE = 'o2o'

/** Each area has pages of its own. */
export const ENABLE_BBC_MULTI_DESIGN_SITE = true
export const ENABLE_O2O_MULTI_DESIGN_SITE = true

export const DISTRIBUTION_DESIGN_PAGE_PREFIX = '/distribution/'
