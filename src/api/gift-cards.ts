import {get, post} from './endpoint'
import type {CardBenefit} from './trade/checkout'
import type {PagedResult} from './types'

interface CardSummary {
  availableCount?: number | null
  expiredCount?: number | null
  usedCount?: number | null
}

export const getCardSummary = get<CardSummary | null>('/api/promotion/user/card/summary')

/** A gift card of the buyer's, by itself. */
interface OwnCard extends Pick<CardBenefit, 'resourceId' | 'display' | 'activity'> {
  id: number
  balance?: number | string | null
}

interface CardQuery {
  pageNo: number
  pageSize: number
  /** Those that have expired or are used up. */
  history: boolean
}

export const getCardList = get<PagedResult<OwnCard>, CardQuery>('/api/promotion/user/card/paging')

export interface CardUse {
  id: number
  /** The order that took the money, or that gave it back. */
  eventId?: number | string | null
  /** 1: taken from the card. Else given back. */
  type?: number | null
  delta?: number | string | null
  createdAt?: number | null
  /** What was left. */
  remain?: number | string | null
}

export const getCardUseRecord = get<PagedResult<CardUse>, {benefitId: number; pageNo: number; pageSize: number}>(
  '/api/promotion/user/card/usage',
)

/** Ties a card to the buyer's account, for good. */
export const exchangeCard = post<unknown, {resourceCode: string}>('/api/promotion/user/card/exchange')
