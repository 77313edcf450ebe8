import {useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {usePreventRemove} from '@react-navigation/native'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useStillShown} from '@/hooks/use-still-shown'
import {openLayer} from '@/kit/overlay'
import {useScreenBlurEffect} from '@/services/navigation'
import {ShareFrame} from './frame'

const DURATION = 300

/** The sheet for sharing, with whatever `open` is given above its cancel button. It goes with the page. */
export function useShareLayer() {
  const closeLayer = useRef<() => void>(undefined)
  const [isOpen, setOpen] = useState(false)

  const onClose = usePersistFn(() => {
    closeLayer.current?.()
    closeLayer.current = undefined
    setOpen(false)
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
    setOpen(true)
  })

  usePreventRemove(isOpen, onClose) // a step back closes the sheet, not the page
  useScreenBlurEffect(onClose) // the login may come over the page while the poster is asked for
  return {open, onClose}
}
