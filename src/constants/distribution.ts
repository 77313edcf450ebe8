/**
 * Holds the codes for distributors, their application and their rewards. "ENABLED" and "DISABLED"
 * occur in both of the first two tables with different meanings, so compare a value only with its
 * own table.
 */
export const DISTRIBUTOR_APPLY_STATUS = {
  audit: 'AUDITING',
  auditFail: 'DISAPPROVE',
  hasAudited: 'ENABLED',
  frozen: 'DISABLED',
} as const

export const DISTRIBUTOR_APPLY_CONFIG = {ON: 'ENABLED', OFF: 'DISABLED'} as const

export const DISTRIBUTOR_INFO = {name: 'REAL_NAME', sex: 'GENDER', identity: 'ID_NUMBER'} as const

export const DISTRIBUTION_REWARD = {cash: 'CASH', coupon: 'COUPON', integral: 'POINTS'} as const

/** The kind of sale that earns a commission. */
export const DISTRIBUTE_MODE_MAP = {
  shareLink: 'SHARE_LINK',
  customerBind: 'CUSTOMER_BIND',
  selfPurchase: 'SELF_PURCHASE',
} as const
