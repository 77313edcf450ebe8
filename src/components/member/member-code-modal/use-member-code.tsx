import {useState} from 'react'
import {useDebounced} from '@/hooks/use-debounced'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {later} from '@/platform/later'
import {t} from '@/services/intl'

const AreaCardModal = later(() => import('./area-card'))

const PATIENCE_MS = 200

/** The dialog for the card at the area's merchant, drawn from the first press on, and what opens it. */
export function useMemberCode() {
  const [isVisible, setVisible] = useState<boolean>()
  const [openMemberCode, isComing] = useSendOnce(() =>
    AreaCardModal.preload().then(
      () => setVisible(true),
      () => Toast.fail(t('common.loadFailed.text')),
    ),
  )
  const isSlow = useDebounced(isComing, PATIENCE_MS) && isComing
  const memberCode = (
    <>
      <Loading toast visible={isSlow} />
      {isVisible !== undefined && <AreaCardModal {...{isVisible, setVisible}} />}
    </>
  )
  return {openMemberCode, memberCode}
}
