import {useState} from 'react'
import {queryCoin, queryIntegral} from '@/api/member/card'
import {useAnswer} from '@/hooks/use-answer'
import type {CardData} from '@/pages/member/shared/card'
import {getMemberCard} from '@/services/member-card'

/** With its newest balances. If one of them doesn't come, the card's own have to do. */
async function getCard(merchantId: number | string): Promise<CardData | undefined> {
  const card = await getMemberCard(merchantId)
  if (!card?.cardNo) return undefined
  const own = {merchantId, cardNo: card.cardNo}
  try {
    const [points, coins] = await Promise.all([queryIntegral(own), queryCoin(own)])
    return {...card, integral: points ?? 0, electronicCurrency: coins ?? 0}
  } catch {
    return card
  }
}

/** The card of one merchant. At first that is the given one, then whose card is chosen. */
export function useShownCard(firstMerchant: number | string | undefined) {
  /** What was answered `before` the choice is about another card, perhaps of the same merchant. */
  const [{chosen, before}, setChoice] = useState<{chosen?: CardData; before?: CardData | null | undefined}>({})
  const merchantId = chosen?.merchantId ?? firstMerchant
  const answer = useAnswer(merchantId ? getCard : null, merchantId ?? '', {exact: true})
  const isMissing = !chosen && !answer.data
  return {
    merchantId,
    card: {...chosen, ...(answer.data !== before && answer.data)},
    isLoading: isMissing && answer.isPending,
    isFailed: isMissing && answer.isError,
    retry: answer.refetch,
    choose: (card: CardData) => setChoice({chosen: card, before: answer.data}),
  }
}
