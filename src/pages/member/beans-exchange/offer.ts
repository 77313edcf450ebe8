import {postQueryExchangePointRule, postQueryMerchantPoint} from '@/api/member/points'
import {withOptionsOfNow} from '@/api/request'
import {stepsWithin} from '@/components/common/quantity-stepper/quantity'
import {getMemberCard} from '@/services/member-card'

export type Card = Parameters<typeof postQueryMerchantPoint>[0]

/** The most points that can be exchanged. Only whole steps count. */
export const mostOf = (available: number, step: number) => (step > 0 ? Math.max(0, stepsWithin(available, step)) : 0)

/** If this request fails, the page shows the card's number in place of the merchant's name. */
const nameMerchant = async ({merchantId}: Card) =>
  merchantId ? (await getMemberCard(merchantId).catch(() => undefined))?.merchantName : undefined

/**
 * The rate at which the card's merchant exchanges points, and the card's balance. Null if the merchant exchanges none.
 */
export async function getOffer(card: Card) {
  const getBalance = withOptionsOfNow(() => Promise.all([postQueryMerchantPoint(card), nameMerchant(card)]))
  const rule = await postQueryExchangePointRule(card)
  if (!rule) return null
  const [balance, merchantName] = await getBalance()
  const {availableAmt, targetPointTypeId} = balance ?? {}
  const step = rule.sourceAmt ?? 0
  const available = availableAmt ?? 0
  return {
    merchantName,
    exchangeRuleId: rule.exchangeRuleId,
    targetPointTypeId,
    /** This many points give `beans` health beans. Only multiples can be exchanged. */
    step,
    beans: rule.targetAmt ?? 0,
    unit: rule.sourcePointTypeName ?? '',
    available,
    most: mostOf(available, step),
  }
}

export type Offer = NonNullable<Awaited<ReturnType<typeof getOffer>>>
