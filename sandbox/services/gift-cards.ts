/*
 * Counts and lists a user's gift cards, retells how each was spent, and binds a new one by its
 * code. Whether a card is still usable and what is left on it are worked out per request from the
 * card and the current time. Amounts are in fen until they are put into an answer.
 */
import {sortBy} from 'es-toolkit'
import type {exchangeCard, getCardList, getCardSummary, getCardUseRecord} from '@/api/gift-cards'
import {toYuan} from '../money'
import {byId, fail, page, type CallOf, type Service} from '../service'
import {balanceOf, cardsOf, isUsable} from '../trade/balances'
import {bindCard} from '../trade/vouchers'
import {cardView} from '../views/gift-card'

/**
 * What the app's own request function resolves to, without null. It makes the compiler compare
 * these answers with what the app expects.
 */
type Answer<Ask extends (...args: never) => Promise<unknown>> = NonNullable<Awaited<ReturnType<Ask>>>

export const giftCards: Service = {
  'GET /api/promotion/user/card/summary'({data, user, now}): Answer<typeof getCardSummary> {
    const own = cardsOf(data, user)
    const over = own.filter((card) => !isUsable(card, now))
    // Of the cards no longer usable, the empty ones count as used and the rest as expired. With 5
    // cards, 2 of them over and 1 of those empty, the answer is 3 available, 1 expired, 1 used.
    const usedCount = over.filter((card) => !balanceOf(card)).length
    return {availableCount: own.length - over.length, expiredCount: over.length - usedCount, usedCount}
  },

  'GET /api/promotion/user/card/paging'({data, user, query, now}): Answer<typeof getCardList> {
    // Asking for the history turns the test round and keeps the cards that are over.
    const rows = cardsOf(data, user).filter((card) => isUsable(card, now) === (query.history !== 'true'))
    return page(
      rows.map((card) => ({...cardView(card), balance: toYuan(balanceOf(card))})),
      query,
    )
  },

  'GET /api/promotion/user/card/usage'({data, user, query}): Answer<typeof getCardUseRecord> {
    const card = byId(cardsOf(data, user), query.benefitId)
    // A running balance, so the uses have to be taken oldest first. Spending is negative: a card
    // of 10000 with -3000 and then +1000 shows 70 and then 80 yuan.
    let left = card.value
    const rows = sortBy(card.uses, ['at']).map(({id, orderId, amount, at}) => {
      left += amount
      return {
        id,
        eventId: data.orders[orderId]?.code ?? orderId,
        type: amount < 0 ? 1 : 2,
        delta: toYuan(Math.abs(amount)),
        createdAt: at,
        remain: toYuan(left),
      }
    })
    // Turned round only after the balances are worked out, so the newest use comes first.
    return page(rows.toReversed(), query)
  },

  'POST /api/promotion/user/card/exchange'({data, user, body, now}: CallOf<typeof exchangeCard>) {
    const card = Object.values(data.giftCards).find(({code}) => code === body.resourceCode.trim().toUpperCase())
    // For an unknown code, fail throws while the arguments are evaluated, so bindCard never runs.
    bindCard(data, card ?? fail('gift.card.unknown', '卡密不正确，请核对后重新输入'), user, now)
    return true
  },
}
