import {useRef} from 'react'
import type {ReactNode} from 'react'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useStillShown} from '@/hooks/use-still-shown'
import {openLayer} from '@/kit/overlay'
import {ShareFrame} from './frame'

const DURATION = 300

/** The sheet for sharing, with whatever `open` is given above its cancel button. */
export function useShareLayer() {
  const closeLayer = useRef<() => void>(undefined)
  const onClose = usePersistFn(() => {
    closeLayer.current?.()
    closeLayer.current = undefined
  })

  const isStillShown = useStillShown()
  const open = usePersistFn(async (content: ReactNode) => {
    if (!(await isStillShown())) return // most pages have asked for a code first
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
