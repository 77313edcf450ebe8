import {useRef} from 'react'
import type {ReactNode} from 'react'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useStillShown} from '@/hooks/use-still-shown'
import {openLayer} from '@/kit/overlay'
import {ShareFrame} from './frame'

const DURATION = 300

/** Opens the frame for sharing, with any content above its cancel button. */
export function useShareLayer() {
  const closeLayer = useRef<() => void>(undefined)
  const onClose = usePersistFn(() => {
    closeLayer.current?.()
    closeLayer.current = undefined
  })

  const isStillShown = useStillShown()
  const open = usePersistFn(async (content: ReactNode) => {
    // Most pages load a code before they open this, and the person may have left since.
    if (!(await isStillShown())) return
    onClose()
    closeLayer.current = openLayer(
      (visible) => (
        <ShareFrame {...{visible, onClose}} duration={DURATION}>
          {content}
        </ShareFrame>
      ),
      DURATION,
    )
  })
  return {open, onClose}
}
