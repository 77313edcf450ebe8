import {useRef, useState} from 'react'
import {View} from 'react-native'
import {usePreventRemove} from '@react-navigation/native'
import {LoadFailed} from '@/components/common/load-failed'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useStillShown} from '@/hooks/use-still-shown'
import {openLayer} from '@/kit/overlay'
import {later} from '@/platform/later'
import {useScreenBlurEffect} from '@/services/navigation'
import {styles} from './style'
import {ShareFrame} from './frame'
import type {ShareProps} from './vocabulary'

export {DISTRIBUTE_TYPE} from './vocabulary'

const ShareSheet = later(() => import('./sheet'), {
  loading: () => <View style={styles.panel} />,
  failed: (_, retry) => <LoadFailed size="small" style={styles.failed} onRetry={retry} />,
})

const DURATION = 300

/** Shares something of the page that it stands in: as a poster or a card, through another app or the phone's album. */
export function useOpenShareModal() {
  const closeLayer = useRef<() => void>(undefined)
  const [isOpen, setOpen] = useState(false)

  const onClose = usePersistFn(() => {
    closeLayer.current?.()
    closeLayer.current = undefined
    setOpen(false)
  })

  const isStillShown = useStillShown()
  const openShareModal = usePersistFn(async (props: ShareProps) => {
    if (!(await isStillShown())) return // most pages have asked for a code first
    onClose()
    closeLayer.current = openLayer(
      (visible) => (
        <ShareFrame {...{visible, onClose}} duration={DURATION}>
          <ShareSheet {...props} onClose={onClose} />
        </ShareFrame>
      ),
      DURATION,
    )
    setOpen(true)
  })

  usePreventRemove(isOpen, onClose) // a step back closes the sheet, not the page
  useScreenBlurEffect(onClose) // the login may come over the page while the poster is asked for
  return {openShareModal, onClose}
}
