export const DISTRIBUTOR_APPLY_STATUS = {
  audit: 'AUDITING',
  auditFail: 'DISAPPROVE',
  hasAudited: 'ENABLED',
  frozen: 'DISABLED',
} as const

/** Tells whether people can apply to become distributors. */
export const DISTRIBUTOR_APPLY_CONFIG = {ON: 'ENABLED', OFF: 'DISABLED'} as const

/** The fields that the application form may have. */
export const DISTRIBUTOR_INFO = {name: 'REAL_NAME', sex: 'GENDER', identity: 'ID_NUMBER'} as const

export const DISTRIBUTION_REWARD = {cash: 'CASH', coupon: 'COUPON', integral: 'POINTS'} as const
