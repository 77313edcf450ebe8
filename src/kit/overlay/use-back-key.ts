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
 * Does what the back key does on the page in front, and answers whether the page handles that key. The arrow in a page's
 * header calls this. Layers on the page don't count, because the arrow leaves them together with the page.
 */
export function pressPagesBackKey() {
  const page = handlers.findLast(({isLayer}) => !isLayer)
  page?.leave()
  return !!page
}

/**
 * Handles every way back in place of the navigator: the header's arrow, Android's back key, an iPhone's swipe and the
 * browser's Back. It does nothing while another page covers this one or a layer lies above it. Layers do this by
 * themselves, and also handle the browser's Escape key.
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
