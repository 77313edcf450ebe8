import {post} from '../endpoint'
import type {QueryParams} from '../query-conditions'
import type {PagedResult} from '../types'

// This file is about points, and about the health beans for which they are exchanged.

type OfCard = {
  merchantId?: number | string | undefined
  cardNo?: string | undefined
  pointTypeId?: number | undefined
  retailFormatId?: number | string | undefined
}

/** `sourceAmt` points of a card are worth `targetAmt` health beans. */
interface ExchangeRule {
  exchangeRuleId: number
  sourceAmt?: number | null
  targetAmt?: number | null
  /** The name of the health beans. */
  sourcePointTypeName?: string | null
}

/** Answers null if the merchant doesn't exchange points. */
export const postQueryExchangePointRule = post<ExchangeRule | null, OfCard>(
  '/api/member/web/point/queryExchangePointRule',
)
export const postQueryMerchantPoint = post<{availableAmt?: number | null; targetPointTypeId?: number} | null, OfCard>(
  '/api/member/web/point/queryMerchantPoint',
)
/** Exchanges `changeAmt` points. */
export const postHealthyBeansExchange = post<
  unknown,
  OfCard & {changeAmt: number; exchangeRuleId: number; targetPointTypeId?: number | undefined}
>('/api/member/web/point/exchange', {refusal: 'user.member.exchange.failed', needsData: true})

export const postApiMemberWebPointExpiringPointQuery = post<
  {value?: number | null} | null,
  {
    ownerType: 'MEMBER'
    ownerId: string
    retailFormatId: number | string
    offsetDay: number
    merchantId: number | string
  }
>('/api/member/web/point/expiring/point/query', {ignoreMerchantId: true})

/** A change of an account. `totalAmt` has no sign. */
export interface PointTransaction {
  id?: number
  remark?: string | null
  transDetailReason?: string | null
  totalAmt?: number | null
  tradeDate?: number | null
  expireDate?: number | null
  /** Such as "CANCEL", "FROZEN" or "EXPIRED". */
  transDetailStatusDict?: string | null
}

interface PointTransactionQuery {
  operateTypeDict: {value: 'UP' | 'DOWN'}
  ownerType: {value: 'MEMBER'}
  ownerId: {value?: number | undefined}
  pointTypeId: {value?: number | undefined}
  retailFormatId: number
  queryParams: QueryParams
}

interface BeanTransactionQuery {
  operateTypeDict: 'up' | 'down'
  pageNo: number
  pageSize: number
}

/** The changes of a member's points. For the health beans, call `getBeanTransactions`. */
export const postApiMemberWebPointTransDetailPaging = post<PagedResult<PointTransaction> | null, PointTransactionQuery>(
  '/api/member/web/point/trans/detail/paging',
)
/** Asks the same endpoint for health beans: the endpoint tells them by the plain text in `operateTypeDict`. */
export const getBeanTransactions = post<PagedResult<PointTransaction> | null, BeanTransactionQuery>(
  '/api/member/web/point/trans/detail/paging',
  {ignoreMerchantId: true},
)
