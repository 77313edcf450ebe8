import {Children, useEffect, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {useClock} from '@/kit/carousel/use-clock'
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
  const [arrived, setArrived] = useState(0)
  const [position] = useState(() => new Animated.Value(0))
  const view = useRef<View>(null)
  useClock(view, lines.length > 1, interval, () => setTurn(turn + 1))

  const isRolling = arrived !== turn
  useEffect(() => {
    if (!isRolling) return
    const roll = Animated.timing(position, {toValue: turn, duration: ROLL_MS, useNativeDriver: hasNativeModules})
    roll.start(({finished}) => finished && setArrived(turn))
    return () => roll.stop()
  }, [isRolling, turn, position])

  return (
    <View ref={view} style={[styles.window, {height}]}>
      {(isRolling ? [turn - 1, turn] : [turn]).map((own) => {
        const translateY = position.interpolate({inputRange: [own - 1, own], outputRange: [height, 0]})
        return (
          <Animated.View key={own} aria-hidden={own !== turn} style={[styles.line, {transform: [{translateY}]}]}>
            {lines[own % lines.length]}
          </Animated.View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  window: {overflow: 'hidden'},
  line: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center'},
})
