const SLACK = 6 // The number of points by which a finger may move during a press.

/**
 * Where `touch-action` leaves a swipe to the app, Chrome still takes a quick one for a scroll, and ignores presses as
 * long as that scroll would go on. So the view with the `touch-action` refuses each movement of the finger. If the whole
 * window did so, every scroll would have to wait for the app's scripts.
 */
export function refuseScrolls() {
  let finger = new AbortController()
  const end = () => finger.abort()
  const begin = ({touches, target}: TouchEvent) => {
    end()
    const view = touches.length === 1 && findOwner(target as Element) // With two fingers people zoom.
    if (!view) return
    finger = new AbortController()
    refuseMovements(view, touches[0]!, finger)
  }
  const options = {passive: true, capture: true}
  window.addEventListener('touchstart', begin, options)
  window.addEventListener('touchend', end, options)
  window.addEventListener('touchcancel', end, options)
}

function findOwner(touched: Element) {
  for (let view: Element | null = touched; view; view = view.parentElement) {
    const {touchAction, overflowX, overflowY} = getComputedStyle(view)
    if (/^(none|pan-y)/.test(touchAction)) return view as HTMLElement
    if (/auto|scroll/.test(overflowX + overflowY)) return null // What scrolls in such a view keeps its swipes.
  }
  return null
}

function refuseMovements(view: HTMLElement, start: Touch, finger: AbortController) {
  const canScroll = getComputedStyle(view).touchAction !== 'none'
  let isSwipe = false
  const refuse = (event: TouchEvent) => {
    if (!isSwipe) {
      const x = Math.abs(event.touches[0]!.clientX - start.clientX)
      const y = Math.abs(event.touches[0]!.clientY - start.clientY)
      if (Math.hypot(x, y) < SLACK) return
      if (canScroll && y >= x) return finger.abort()
      isSwipe = true
    }
    if (event.cancelable) event.preventDefault()
  }
  view.addEventListener('touchmove', refuse, {passive: false, signal: finger.signal})
}
