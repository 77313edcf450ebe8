import {get, post} from './endpoint'
import type {CardBenefit} from './trade/checkout'
import type {PagedResult} from './types'

interface CardSummary {
  availableCount?: number | null
  expiredCount?: number | null
  usedCount?: number | null
}

export const getCardSummary = get<CardSummary | null>('/api/promotion/user/card/summary')

interface OwnCard extends Pick<CardBenefit, 'resourceId' | 'display' | 'activity'> {
  id: number
  balance?: number | null
}

interface CardQuery {
  pageNo: number
  pageSize: number
  /** True finds the cards that have expired or are used up. */
  history: boolean
}

export const getCardList = get<PagedResult<OwnCard>, CardQuery>('/api/promotion/user/card/paging')

export interface CardUse {
  id: number
  /** The order that took money from the card, or gave it back. */
  eventId?: number | string | null
  /** 1 means that money was taken from the card. Otherwise it was given back. */
  type?: number | null
  delta?: number | null
  createdAt?: number | null
  remain?: number | null
}

export const getCardUseRecord = get<PagedResult<CardUse>, {benefitId: number; pageNo: number; pageSize: number}>(
  '/api/promotion/user/card/usage',
)

/** Ties a card to the buyer's account. This can't be undone. */
export const exchangeCard = post<unknown, {resourceCode: string}>('/api/promotion/user/card/exchange')
