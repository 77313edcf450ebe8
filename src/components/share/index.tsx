import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {later} from '@/platform/later'
import {styles} from './style'
import {useShareLayer} from './use-share-layer'
import type {ShareProps} from './vocabulary'

export {SHARE_KIND} from './vocabulary'

const ShareSheet = later(() => import('./sheet'), {
  loading: () => <View style={styles.panel} />,
  failed: (_, retry) => <LoadFailed size="small" style={styles.failed} onRetry={retry} />,
})

/** Opens the sheet that shares something as a poster or a card, through another app or the phone's album. */
export function useOpenShareModal() {
  const {open, onClose} = useShareLayer()
  const openShareModal = usePersistFn((props: ShareProps) => open(<ShareSheet {...props} onClose={onClose} />))
  return {openShareModal, onClose}
}
