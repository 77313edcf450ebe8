import {useCallback, useState} from 'react'
import {tellNotLoaded} from '@/components/common/later-sheet'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {later} from '@/platform/later'
import type {ShownCard} from './card-modal'

const CardModal = later(() => import('./card-modal'))

/**
 * Returns the dialog with a card's codes, and the function that opens it. Without `card`, the dialog shows the card of
 * the user's area. The dialog's module loads with the first press.
 */
export function useMemberCode(card?: ShownCard) {
  const [isVisible, setVisible] = useState<boolean>()
  const close = useCallback(() => setVisible(false), [])
  const [openMemberCode, isComing] = useSendOnce(() => CardModal.preload().then(() => setVisible(true), tellNotLoaded))
  const memberCode = (
    <>
      <Loading toast visible={isComing} />
      {isVisible !== undefined && <CardModal card={card} visible={isVisible} onClose={close} />}
    </>
  )
  return {openMemberCode, memberCode}
}
