export const DISTRIBUTOR_APPLY_STATUS = {
  audit: 'AUDITING',
  auditFail: 'DISAPPROVE',
  hasAudited: 'ENABLED',
  frozen: 'DISABLED',
} as const

export const DISTRIBUTOR_APPLY_CONFIG = {ON: 'ENABLED', OFF: 'DISABLED'} as const

export const DISTRIBUTOR_INFO = {name: 'REAL_NAME', sex: 'GENDER', identity: 'ID_NUMBER'} as const

export const DISTRIBUTION_REWARD = {cash: 'CASH', coupon: 'COUPON', integral: 'POINTS'} as const
