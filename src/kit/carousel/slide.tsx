import {useEffect, useRef, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Animated} from 'react-native'
import type {ViewStyle} from 'react-native'
import {hasNativeModules} from '@/kit/platform'

const DIMMED = 0.7

type SlideProps = PropsWithChildren<{
  /** The item is in sight, or one swipe away. Until then its content isn't drawn, so its pictures don't load. */
  isNear: boolean
  isDimmed: boolean
  /** The slide repeats an item, so that the carousel can go round. Screen readers and the keyboard skip it. */
  isCopy: boolean
  style: ViewStyle
}>

export function Slide({isNear, isDimmed, isCopy, style, children}: SlideProps) {
  const [wasNear, setWasNear] = useState(isNear)
  if (isNear && !wasNear) setWasNear(true)

  const [opacity] = useState(() => new Animated.Value(isDimmed ? DIMMED : 1))
  const wasDimmed = useRef(isDimmed)
  useEffect(() => {
    if (wasDimmed.current === isDimmed) return // In the browser even a fade to the same value redraws on every frame.
    wasDimmed.current = isDimmed
    const toValue = isDimmed ? DIMMED : 1
    Animated.timing(opacity, {toValue, duration: 150, useNativeDriver: hasNativeModules}).start()
  }, [isDimmed, opacity])

  return (
    <Animated.View {...{'aria-hidden': isCopy, inert: isCopy}} style={[style, {opacity}]}>
      {wasNear && children}
    </Animated.View>
  )
}
