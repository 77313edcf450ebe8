import {use, useEffect, useEffectEvent} from 'react'
import {PlaceContext} from '@/kit/portal/place'
import {useIsScreenShown} from '@/kit/portal/use-is-screen-shown'
import {backKey} from '@/platform/back-key'
import {keyboard} from '@/platform/keyboard'

interface Taker {
  place: string
  isLayer: boolean
  leave: () => void
}

let takers: readonly Taker[] = []

/** Of two handlers in the same place, the newer one counts. */
const findTop = () =>
  takers.reduce<Taker | undefined>((top, taker) => (top && top.place > taker.place ? top : taker), undefined)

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
  const isTaken = useIsScreenShown() && isWanted
  useEffect(() => {
    if (!isTaken) return
    const taker = {place, isLayer, leave: () => leave()}
    takers = [...takers, taker]
    const release = backKey.take(() => findTop()?.leave())
    return () => {
      takers = takers.filter((other) => other !== taker)
      release()
    }
  }, [isTaken, isLayer, place])
}
