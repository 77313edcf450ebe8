import {useState} from 'react'
import {useIsSlow} from '@/hooks/use-is-slow'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {later} from '@/platform/later'
import {t} from '@/services/intl'
import type {ShownCard} from './card-modal'

const CardModal = later(() => import('./card-modal'))

/** The dialog for a card, drawn from the first press on, and what opens it. Without a card, for that of the user's area. */
export function useMemberCode(card?: ShownCard) {
  const [isVisible, setVisible] = useState<boolean>()
  const [openMemberCode, isComing] = useSendOnce(() =>
    CardModal.preload().then(
      () => setVisible(true),
      () => Toast.fail(t('common.loadFailed.text')),
    ),
  )
  const isSlow = useIsSlow(isComing)
  const memberCode = (
    <>
      <Loading toast visible={isSlow} />
      {isVisible !== undefined && <CardModal {...{card, isVisible, setVisible}} />}
    </>
  )
  return {openMemberCode, memberCode}
}
