export const UP_CONDITION_TYPE = {
  maxAmount: 'MAX_AMOUNT',
  tradeTimes: 'TRADE_TIMES',
  sumAmount: 'SUM_AMOUNT',
  sumExperience: 'SUM_EXPERIENCE',
} as const

/** For conditions of the next level that carry no name of their own. */
export const UP_CONDITION_TYPE_DICT: Record<string, string | undefined> = {
  MAX_AMOUNT: '单笔最高消费金额',
  TRADE_TIMES: '消费金额',
  SUM_AMOUNT: '累计消费金额',
  SUM_EXPERIENCE: '成长值',
}

export const CONDITION_DISPLAY_TYPE = {single: 'SINGLE', multi: 'MULTI'} as const

/** Stands in where the backend doesn't say how much is missing to the next level. */
export const NO_DIFF = 'NO_DIFF'
