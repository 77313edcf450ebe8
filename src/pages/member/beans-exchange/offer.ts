import {postQueryExchangePointRule, postQueryMerchantPoint} from '@/api/member/points'
import {stepsWithin} from '@/components/common/quantity-stepper/quantity'
import {getMemberCard} from '@/services/member-card'

export type Card = Parameters<typeof postQueryMerchantPoint>[0]

/** How many of the points can go: whole steps alone. */
export const mostOf = (available: number, step: number) => (step > 0 ? Math.max(0, stepsWithin(available, step)) : 0)

/** Without an answer the page names the card by its number. */
const nameMerchant = async ({merchantId}: Card) =>
  merchantId ? (await getMemberCard(merchantId).catch(() => undefined))?.merchantName : undefined

/** What the card's merchant gives for points, and how many the card has. Nothing if the merchant exchanges none. */
export async function getOffer(card: Card) {
  const rule = await postQueryExchangePointRule(card)
  if (!rule) return null
  const [balance, merchantName] = await Promise.all([postQueryMerchantPoint(card), nameMerchant(card)])
  const {availableAmt, targetPointTypeId} = balance ?? {}
  const step = rule.sourceAmt ?? 0
  const available = availableAmt ?? 0
  return {
    merchantName,
    exchangeRuleId: rule.exchangeRuleId,
    targetPointTypeId,
    /** So many points give so many beans, and only whole steps can be exchanged. */
    step,
    beans: rule.targetAmt ?? 0,
    unit: rule.sourcePointTypeName ?? '',
    available,
    most: mostOf(available, step),
  }
}

export type Offer = NonNullable<Awaited<ReturnType<typeof getOffer>>>
