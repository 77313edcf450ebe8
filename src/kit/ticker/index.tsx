import {Children, useEffect, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import type {ViewInstance, ViewStyle} from 'react-native'
import {range} from 'es-toolkit/math/range'
import {useClock} from '@/kit/carousel/use-clock'
import {outOfReach} from '@/kit/out-of-reach'
import {hasNativeModules} from '@/kit/platform'

export interface TickerProps {
  children: ReactNode
  height: number
  /** In milliseconds. */
  interval?: number
}

const ROLL_MS = 300

/** Unlike a vertical carousel, a ticker leaves every swipe to its page. */
export function Ticker({children, height, interval = 3000}: TickerProps) {
  const lines = Children.toArray(children)
  // The turns are counted on and on, so nothing has to jump back after the last line.
  const [turn, setTurn] = useState(0)
  const [position] = useState(() => new Animated.Value(0))
  const view = useRef<ViewInstance>(null)
  useClock(view, lines.length > 1, interval, () => setTurn(turn + 1))

  useEffect(() => {
    // In the browser each step of an animation would draw through React. So there the value jumps, and the transition in
    // the style does the rolling.
    const duration = hasNativeModules ? ROLL_MS : 0
    Animated.timing(position, {toValue: -turn * height, duration, useNativeDriver: hasNativeModules}).start()
  }, [turn, height, position])

  const first = Math.max(turn - 1, 0) // The last line stays above its successor, and rolls away with it.
  return (
    <View ref={view} style={[styles.window, {height}]}>
      <Animated.View style={[styles.roll, {top: first * height, transform: [{translateY: position}]}]}>
        {range(first, turn + 1).map((own) => (
          <View key={own} {...outOfReach(own !== turn)} style={[styles.line, {height}]}>
            {lines[own % lines.length]}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  // With "hidden", the browser scrolls to a line that gets the focus while it rolls in. The next lines would then roll out
  // of sight.
  window: (hasNativeModules ? {overflow: 'hidden'} : {clipPath: 'inset(0)'}) as ViewStyle,
  roll: {transitionProperty: 'transform', transitionDuration: `${ROLL_MS}ms`} as ViewStyle,
  line: {justifyContent: 'center'},
})
