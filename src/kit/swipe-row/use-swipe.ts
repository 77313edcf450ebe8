import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {Animated, Easing, PanResponder} from 'react-native'
import {hasNativeModules} from '@/kit/platform'

interface Widths {
  leftWidth: number
  rightWidth: number
}

interface Options extends Widths {
  close?: boolean
  disabled?: boolean
  onOpen?: () => void
  onClose?: () => void
}

const getPlace = (resting: number, distance: number, {leftWidth, rightWidth}: Widths) =>
  Math.max(-rightWidth, Math.min(leftWidth, resting + distance))

/** How far, in points, a finger moves before the row follows it. */
const SLACK = 8

/** How long a flick moves the row on after the finger has left it. */
const FLICK_MS = 200

/** An open row closes before it opens to the other side. */
export function getEnd(resting: number, distance: number, speed: number, widths: Widths) {
  const aim = getPlace(resting, distance, widths) + speed * FLICK_MS
  const ends = resting ? [0, resting] : [0, widths.leftWidth, -widths.rightWidth]
  return ends.reduce((nearest, end) => (Math.abs(aim - end) < Math.abs(aim - nearest) ? end : nearest))
}

export function useSwipe(options: Options) {
  const latest = useRef(options)
  useLayoutEffect(() => {
    latest.current = options
  })
  const [isMoved, setMoved] = useState(false)
  const [row] = useState(() => createRow(latest, setMoved))
  const mustClose = options.close || options.disabled
  useEffect(() => {
    if (mustClose) row.close()
  }, [mustClose, row])
  return {...row, isMoved}
}

function createRow(latest: {current: Options}, setMoved: (isMoved: boolean) => void) {
  const offset = new Animated.Value(0)
  let resting = 0
  // The row takes a swipe once the finger has moved further than `SLACK`, and `dx` then begins anew at 0. This is how much
  // further it had moved by then: on a busy phone perhaps the whole way.
  let taken = 0

  const settle = (end: number) => {
    const wasOpen = resting !== 0
    const isOpen = end !== 0
    resting = end
    setMoved(isOpen)
    Animated.timing(offset, {
      toValue: end,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeModules,
    }).start()
    if (isOpen && !wasOpen) latest.current.onOpen?.()
    if (wasOpen && !isOpen) latest.current.onClose?.()
  }
  const close = () => {
    if (resting) settle(0)
  }

  const {panHandlers} = PanResponder.create({
    // Movements up or down belong to the list around the row.
    onMoveShouldSetPanResponder(_event, {dx, dy}) {
      taken = dx - Math.sign(dx) * SLACK
      return !latest.current.disabled && Math.abs(dx) > SLACK && Math.abs(dx) > Math.abs(dy) * 1.5
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => setMoved(true),
    onPanResponderMove: (_event, {dx}) => offset.setValue(getPlace(resting, taken + dx, latest.current)),
    onPanResponderRelease: (_event, {dx, vx}) => settle(getEnd(resting, taken + dx, vx, latest.current)),
    onPanResponderTerminate: () => settle(resting),
  })

  // Buttons behind a closed row are almost invisible, so that they don't show at the row's round corners. With an
  // opacity of 0, screen readers would skip them.
  const opacity = {
    left: offset.interpolate({inputRange: [0, 1], outputRange: [0.012, 1], extrapolate: 'clamp'}),
    right: offset.interpolate({inputRange: [-1, 0], outputRange: [1, 0.012], extrapolate: 'clamp'}),
  }
  return {offset, opacity, panHandlers, open: settle, close}
}
