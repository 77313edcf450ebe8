import {useCallback, useState} from 'react'
import {postQueryExchangePointRule} from '@/api/member/points'
import {useSendLast} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import type {CardData} from '@/pages/member/shared/card'
import {t} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'

const MARK_MS = 100 // The user sees the mark for this long before the next page opens.

/** Identifies the kind of points that the user wants to exchange. */
export interface Programme {
  pointTypeId?: number | undefined
  ownerId?: number | undefined
  retailFormatId?: number | undefined
}

const byNumber = ({cardNo}: CardData) => cardNo

/** Marks the chosen card, and opens the page that exchanges its points for health beans. */
export function useExchange(programme: Programme) {
  const [chosenCardNo, setChosenCardNo] = useState<string>()
  useScreenFocusEffect(useCallback(() => setChosenCardNo(undefined), []))

  const [choose, , isStillShown] = useSendLast(byNumber, async (card: CardData) => {
    const {cardNo, merchantId} = card
    const {pointTypeId, ownerId, retailFormatId} = programme
    const rule = await postQueryExchangePointRule({merchantId, cardNo, pointTypeId, retailFormatId})
    if (!rule) return Toast.info(t('member.card.noExchange'))
    setChosenCardNo(cardNo)
    if (!(await isStillShown(MARK_MS))) return
    NavigationService.navigate('HealthyBeansExchange', {cardNo, merchantId, pointTypeId, ownerId})
  })
  return {chosenCardNo, choose}
}
