/** "bbc" is the online mall, which sends parcels. "o2o" stands for the stores nearby. */
export const B2C_BUSINESS_TYPE = {BUSINESS_BBC: 'bbc', BUSINESS_O2O: 'o2o', BUSINESS_MIXED: 'bbc'} as const
export const CURRENT_BUSINESS_TYPE: keyof typeof B2C_BUSINESS_TYPE = 'BUSINESS_O2O'
export const INITIAL_BUSINESS_TYPE = 'o2o'

export const DISTRIBUTION_DESIGN_PAGE_PREFIX = '/distribution/'
