/*
 * Draws a track with a bar whose width is a percentage of it. `Progress` first brings the value
 * into the range 0 to 100, then uses that one number for both the screen reader and the bar. The
 * bar is either a plain view that jumps to its width or a `GrowingBar` that runs up to it.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing, View} from 'react-native'
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

interface ProgressProps extends Pick<ViewProps, 'aria-label' | 'testID'> {
  /** From 0 to 100. */
  percent?: number | undefined
  /** "fixed" puts the bar along the upper edge of its parent. */
  position?: 'normal' | 'fixed'
  /** The track is the grey ground behind the bar. */
  hasTrack?: boolean
  /** Without a height the track takes the free height of its parent. */
  height?: number
  /** The bar grows from 0 whenever `percent` changes. */
  appearTransition?: boolean
  style?: StyleProp<ViewStyle>
  barStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

export function Progress({
  percent = 0,
  position = 'normal',
  hasTrack = true,
  appearTransition,
  ...props
}: ProgressProps) {
  // What is left in `track` is the label and the test id, which go to the outer view.
  const {height, style, barStyle, styles, ...track} = props
  const look = themed(sheet, styles)
  // `|| 0` is needed for NaN, which `Math.min` and `Math.max` would pass on. So NaN gives 0, -5
  // gives 0 and 150 gives 100.
  const filled = Math.min(Math.max(percent || 0, 0), 100)
  return (
    <View
      {...track}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={filled}
      style={[
        look.progressOuter,
        height === undefined && look.share,
        position === 'fixed' && look.fixed,
        !hasTrack && look.noTrack,
        style,
        height !== undefined && {height},
      ]}
    >
      {appearTransition ? (
        <GrowingBar filled={filled} style={[look.progressBar, barStyle]} />
      ) : (
        <View testID="progress-view" style={[look.progressBar, {width: `${filled}%`}, barStyle]} />
      )}
    </View>
  )
}

function GrowingBar({filled, style}: {filled: number; style: StyleProp<ViewStyle>}) {
  // The state keeps one animated value over all renders. A new one on each render would lose the
  // growth so far.
  const [grown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // Each new value grows from the left edge again: from 60 to 90 the bar runs from 0 to 90.
    grown.setValue(0)
    // The time is the same for every value, so a bar for 60 stands at 30 after half a second. The
    // native driver cannot animate `width`, so it stays off.
    const growth = Animated.timing(grown, {
      toValue: filled,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: false,
    })
    // The cleanup stops this run before the next one begins, or when the bar unmounts.
    growth.start()
    return () => growth.stop()
  }, [filled, grown])
  const width = grown.interpolate({inputRange: [0, 100], outputRange: ['0%', '100%']})
  return <Animated.View testID="progress-animated-view" style={[style, {width}]} />
}
