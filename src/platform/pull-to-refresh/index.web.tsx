import {clamp} from 'es-toolkit/math/clamp'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import type {ViewInstance} from 'react-native'
import {getOuterWindow} from '../outer-window'
import type {PullToRefreshProps} from './types'

const DISC = 36
/**
 * A pull refreshes the list once the disc has come down by this distance. The disc moves at half the finger's speed,
 * and stays here while the list loads.
 */
const ENOUGH = 56
/** Up to this distance the touch may still be a press. */
const SLIP = 8

/** react-native-web's own component draws nothing. The child is the scroll view. */
export function PullToRefresh({refreshing, onRefresh, colors, style, children}: PullToRefreshProps) {
  const frame = useRef<ViewInstance>(null)
  const [pull, setPull] = useState(0)
  const refresh = useEffectEvent(() => refreshing || onRefresh?.())
  useEffect(() => followPulls(frame.current as unknown as HTMLElement, setPull, () => refresh()), [])

  const distance = refreshing ? ENOUGH : pull
  const place = {opacity: distance / ENOUGH, transform: [{translateY: distance}, {rotate: `${distance * 4}deg`}]}
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {children}
      <View aria-hidden={!refreshing} style={[styles.disc, place, !pull && styles.settling]}>
        {distance > 0 && <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={colors?.[0]} />}
      </View>
    </View>
  )
}

/** On an enlarged page a finger moves the part that shows. */
function isEnlarged() {
  const {visualViewport, document} = getOuterWindow()
  return Math.ceil(visualViewport!.width) < document.documentElement.clientWidth
}

function followPulls(frame: HTMLElement, onMove: (distance: number) => void, onPulled: () => void) {
  const scrollView = frame.firstElementChild as HTMLElement
  const begin = ({touches, target}: TouchEvent) => {
    const start = touches[0]!
    const pressed = target as HTMLElement
    if (touches.length > 1 || isEnlarged() || scrollView.scrollTop > 0) return
    const finger = new AbortController()
    let distance = 0

    const move = ({touches: [now]}: TouchEvent) => {
      const down = now!.clientY - start.clientY
      // A touch that begins upwards or sideways is a scroll or a swipe, wherever the finger goes later.
      if (!distance && down < Math.abs(now!.clientX - start.clientX)) return finger.abort()
      // Nothing scrolls here. But react-native-web cancels the press on the row under the finger only on a "scroll"
      // event.
      if (distance <= SLIP && down / 2 > SLIP) scrollView.dispatchEvent(new Event('scroll'))
      onMove((distance = clamp(down / 2, 0, 1.5 * ENOUGH)))
    }
    const end = ({type}: Event) => {
      finger.abort()
      onMove(0)
      if (distance >= ENOUGH && type === 'touchend') onPulled()
    }
    // These listeners belong on the touched element: it gets the touch's events even if an answer removes it from the
    // list.
    const options = {passive: true, signal: finger.signal}
    pressed.addEventListener('touchmove', move, options)
    pressed.addEventListener('touchend', end, options)
    pressed.addEventListener('touchcancel', end, options)
    // With a second finger, wherever it is, people enlarge the page.
    window.addEventListener('touchstart', end, {...options, capture: true})
  }

  // Otherwise the browser's own pull to refresh would load the whole app anew.
  scrollView.style.overscrollBehaviorY = 'contain'
  frame.addEventListener('touchstart', begin, {passive: true})
  return () => frame.removeEventListener('touchstart', begin)
}

const styles = StyleSheet.create({
  frame: {flexGrow: 1, flexShrink: 1, overflow: 'hidden'},
  disc: {
    position: 'absolute',
    top: -DISC,
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: '#FFF',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
  settling: {transition: 'transform 200ms, opacity 200ms'} as object,
})
