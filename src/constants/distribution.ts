export const DISTRIBUTOR_APPLY_STATUS = {
  audit: 'AUDITING',
  auditFail: 'DISAPPROVE',
  hasAudited: 'ENABLED',
  frozen: 'DISABLED',
} as const

/** Whether people may apply at all. */
export const DISTRIBUTOR_APPLY_CONFIG = {ON: 'ENABLED', OFF: 'DISABLED'} as const

/** What the application form may ask for. */
export const DISTRIBUTOR_INFO = {name: 'REAL_NAME', sex: 'GENDER', identity: 'ID_NUMBER'} as const

export const DISTRIBUTION_REWARD = {cash: 'CASH', coupon: 'COUPON', integral: 'POINTS'} as const
