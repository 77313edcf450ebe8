import {postQueryExchangePointRule} from '@/api/member/points'
import type {CardData} from '@/pages/member/shared/card'

/** What the user's points belong to. */
export interface Programme {
  pointTypeId?: number | undefined
  ownerId?: number | undefined
  retailFormatId?: number | undefined
}

/** Whether the card's merchant gives health beans for points. */
export const hasExchangeRule = async ({merchantId, cardNo}: CardData, {pointTypeId, retailFormatId}: Programme) =>
  !!(await postQueryExchangePointRule({merchantId, cardNo, pointTypeId, retailFormatId}))
