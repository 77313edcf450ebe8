import type {MessageId} from '@/locales/zh-cn'

/** What levels are measured by. The names are for conditions that carry none of their own. */
export const UP_CONDITION_TYPE_DICT: Record<string, MessageId | undefined> = {
  MAX_AMOUNT: 'user.member.measure.maxAmount',
  TRADE_TIMES: 'user.member.measure.tradeTimes',
  SUM_AMOUNT: 'user.member.measure.sumAmount',
  SUM_EXPERIENCE: 'user.member.measure.sumExperience',
}

/** By their codes. */
export const GENDERS = ['user.userInfo.secret', 'user.userInfo.man', 'user.userInfo.woman'] as const
