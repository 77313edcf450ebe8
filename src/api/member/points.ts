import {post} from '../endpoint'
import type {QueryParams} from '../query-conditions'
import type {PagedResult} from '../types'

// Points, and the health beans for which they are exchanged.

type OfCard = {
  merchantId?: number | string | undefined
  cardNo?: string | undefined
  pointTypeId?: number | undefined
  retailFormatId?: number | string | undefined
}

/** So many points of a card give so many beans. */
interface ExchangeRule {
  exchangeRuleId: number
  sourceAmt?: number | null
  targetAmt?: number | null
  /** What the beans are called. */
  sourcePointTypeName?: string | null
}

/** Nothing if the merchant exchanges none. */
export const postQueryExchangePointRule = post<ExchangeRule | null, OfCard>(
  '/api/member/web/point/queryExchangePointRule',
)
export const postQueryMerchantPoint = post<{availableAmt?: number | null; targetPointTypeId?: number} | null, OfCard>(
  '/api/member/web/point/queryMerchantPoint',
)
/** `changeAmt` is how many points go. Anything that isn't false, 0 or empty says that it worked. */
export const postHealthyBeansExchange = post<
  unknown,
  OfCard & {changeAmt: number; exchangeRuleId: number; targetPointTypeId?: number | undefined}
>('/api/member/web/point/exchange')

/** How many points are lost within so many days. */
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
  /** "CANCEL", "FROZEN", "EXPIRED" … */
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

/** Of a member's points. For the beans, ask `getBeanTransactions`. */
export const postApiMemberWebPointTransDetailPaging = post<PagedResult<PointTransaction> | null, PointTransactionQuery>(
  '/api/member/web/point/trans/detail/paging',
)
/** The same endpoint: by a plain text it knows that the health beans are meant. */
export const getBeanTransactions = post<PagedResult<PointTransaction> | null, BeanTransactionQuery>(
  '/api/member/web/point/trans/detail/paging',
  {ignoreMerchantId: true},
)
