import type {MessageId} from '@/locales/zh-cn'

/** For the conditions of a membership level that have no name of their own. */
export const UP_CONDITION_TYPE_DICT: Record<string, MessageId | undefined> = {
  MAX_AMOUNT: 'user.member.measure.maxAmount',
  TRADE_TIMES: 'member.card.count',
  SUM_AMOUNT: 'user.member.measure.sumAmount',
  SUM_EXPERIENCE: 'user.member.measure.sumExperience',
}

/** The code of a gender is its position in this list. */
export const GENDERS = ['user.userInfo.secret', 'user.userInfo.man', 'user.userInfo.woman'] as const
