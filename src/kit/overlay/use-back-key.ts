import {use, useEffect, useEffectEvent} from 'react'
import {PlaceContext} from '@/kit/portal/place'
import {useIsScreenShown} from '@/kit/portal/use-is-screen-shown'
import {backKey} from '@/platform/back-key'
import {keyboard} from '@/platform/keyboard'

interface BackHandler {
  place: string
  isLayer: boolean
  leave: () => void
}

let handlers: readonly BackHandler[] = []

/** Returns the handler of the top layer. If there are two, it is the newer one. */
const findTop = () =>
  handlers.reduce<BackHandler | undefined>(
    (top, handler) => (top && top.place > handler.place ? top : handler),
    undefined,
  )

keyboard.onEscape(() => {
  const top = findTop()
  if (top?.isLayer) top.leave()
})

/**
 * Handles the phone's back key in place of the navigator, unless another page covers this one or a layer lies above it.
 * Layers do this by themselves, and also handle the browser's Escape key.
 */
export function useBackKey(onBack: () => void, isWanted = true, isLayer = false) {
  const leave = useEffectEvent(onBack)
  const place = use(PlaceContext)
  const isActive = useIsScreenShown() && isWanted
  useEffect(() => {
    if (!isActive) return
    const handler = {place, isLayer, leave: () => leave()}
    handlers = [...handlers, handler]
    const release = backKey.take(() => findTop()?.leave())
    return () => {
      handlers = handlers.filter((other) => other !== handler)
      release()
    }
  }, [isActive, isLayer, place])
}
