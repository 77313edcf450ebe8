/*
 * Draws the scanner's viewfinder: four corner marks, a moving line and any children inside a
 * square of 250, with dark areas above and on both sides. The line exists only while `isRunning`
 * is true, so mounting it starts the animation and unmounting it stops it.
 */
import {useEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Animated, Easing, View} from 'react-native'
import {system} from '@/platform/system'
import {LINE_HEIGHT, styles, WINDOW} from './style'

const CYCLE_MS = 1500

const corners = [styles.topLeft, styles.topRight, styles.bottomLeft, styles.bottomRight]

/** Darkens the camera's picture around the square in which the person should hold the code. */
export const ScanWindow = ({isRunning, children}: PropsWithChildren<{isRunning: boolean}>) => (
  <>
    <View style={[styles.dark, styles.above]} />
    <View style={styles.row}>
      <View style={[styles.dark, styles.beside]} />
      <View style={styles.window}>
        {corners.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
        {isRunning && <ScanLine />}
        {children}
      </View>
      <View style={[styles.dark, styles.beside]} />
    </View>
  </>
)

function ScanLine() {
  // The initialiser keeps one animated value for all renders, so a new render doesn't restart the
  // line.
  const [progress] = useState(() => new Animated.Value(0))

  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: CYCLE_MS,
        easing: Easing.linear,
        useNativeDriver: !system.isBrowser,
      }),
    )
    loop.start()
    return () => loop.stop()
  }, [progress])

  // The line's own height is taken off: its top moves from 0 to 248, so its lower edge ends at
  // 250.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [0, WINDOW - LINE_HEIGHT]})
  return <Animated.View style={[styles.line, {transform: [{translateY}]}]} />
}
