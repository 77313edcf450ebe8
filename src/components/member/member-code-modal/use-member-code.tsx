import {useState} from 'react'
import {useIsSlow} from '@/hooks/use-is-slow'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {later} from '@/platform/later'
import {t} from '@/services/intl'

const AreaCardModal = later(() => import('./area-card'))

/** The dialog for the card at the area's merchant, drawn from the first press on, and what opens it. */
export function useMemberCode() {
  const [isVisible, setVisible] = useState<boolean>()
  const [openMemberCode, isComing] = useSendOnce(() =>
    AreaCardModal.preload().then(
      () => setVisible(true),
      () => Toast.fail(t('common.loadFailed.text')),
    ),
  )
  const isSlow = useIsSlow(isComing)
  const memberCode = (
    <>
      <Loading toast visible={isSlow} />
      {isVisible !== undefined && <AreaCardModal {...{isVisible, setVisible}} />}
    </>
  )
  return {openMemberCode, memberCode}
}
