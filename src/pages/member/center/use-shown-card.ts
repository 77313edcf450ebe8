import {useCallback, useState} from 'react'
import {queryCoin, queryIntegral} from '@/api/member/card'
import {useAnswer} from '@/hooks/use-answer'
import {useMerchantAnswer} from '@/hooks/use-merchant-lookup'
import type {CardData} from '@/pages/member/shared/card'
import {useCommonData} from '@/services/common-data'
import {getMemberCard} from '@/services/member-card'
import {useScreenFocusEffect} from '@/services/navigation'

async function getBalances(card: {merchantId: number | string; cardNo: string}) {
  const [points, coins] = await Promise.all([queryIntegral(card), queryCoin(card)])
  return {integral: points ?? 0, electronicCurrency: coins ?? 0}
}

/** The card that the user has chosen, or else the main card of the given merchant or of the area's. */
export function useShownCard(firstMerchant: number | string | undefined, firstCard?: CardData) {
  const [chosen, choose] = useState(firstCard)
  const area = useMerchantAnswer()
  const {merchantInfo} = useCommonData()
  const merchantId = chosen?.merchantId || firstMerchant || merchantInfo.merchantId
  const answer = useAnswer(merchantId ? getMemberCard : null, merchantId ?? '', {exact: true})
  const main = answer.data

  /** The user has chosen a card since they came to this page, so a late answer doesn't replace it. */
  const [hasChosen, setHasChosen] = useState(false)
  useScreenFocusEffect(useCallback(() => () => setHasChosen(false), []))

  // After another card has become the merchant's main one, the page shows that card.
  const [lastMain, setLastMain] = useState(main)
  if (main && main !== lastMain) {
    setLastMain(main)
    const isOther = lastMain && lastMain.merchantId === main.merchantId && lastMain.cardNo !== main.cardNo
    if (isOther && !hasChosen) choose(main)
  }

  const {cardNo = ''} = chosen ?? main ?? {}
  const isKnown = !!merchantId && !!cardNo
  const balances = useAnswer(isKnown ? getBalances : null, {merchantId: merchantId ?? '', cardNo}, {exact: true})
  const mustFindArea = merchantId === undefined
  const {isPending, error, refetch} = mustFindArea ? area : answer
  return {
    merchantId,
    card: {...chosen, ...(main?.cardNo === cardNo && main), ...balances.data},
    isLoading: !chosen && isPending,
    isFailed: !chosen && !isPending && (mustFindArea || answer.isError),
    error,
    retry: refetch,
    choose(card: CardData) {
      choose(card)
      setHasChosen(true)
    },
  }
}
