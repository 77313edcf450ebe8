import {useCallback, useState} from 'react'
import {useSendLast} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import type {CardData} from '@/pages/member/shared/card'
import {t} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {hasExchangeRule} from '@/pages/member/shared/exchange-rule'
import type {Programme} from '@/pages/member/shared/exchange-rule'

const MARK_MS = 100 // so long the mark shows before the next page covers it

const byNumber = ({cardNo}: CardData) => cardNo

/** Chooses the card whose points are exchanged for health beans, and leads there. */
export function useExchange(programme: Programme) {
  const [chosenCardNo, setChosenCardNo] = useState<string>()
  useScreenFocusEffect(useCallback(() => setChosenCardNo(undefined), []))

  const [choose, , isStillShown] = useSendLast(byNumber, async (card: CardData) => {
    if (!(await hasExchangeRule(card, programme))) return Toast.info(t('member.card.noExchange'))
    const {cardNo, merchantId} = card
    setChosenCardNo(cardNo)
    const {pointTypeId, ownerId} = programme
    if (!(await isStillShown(MARK_MS))) return
    NavigationService.navigate('HealthyBeansExchange', {cardNo, merchantId, pointTypeId, ownerId})
  })
  return {chosenCardNo, choose}
}
