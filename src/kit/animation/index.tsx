/*
 * Moves or fades its content in, and back out when `isLeaving` is set. One animated value runs
 * between 0, the starting place, and 1, the resting place, and both opacity and offset are derived
 * from it. The caller decides when to remove the content, as nothing here reports the end.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing, useWindowDimensions, View} from 'react-native'
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {hasNativeModules} from '@/kit/platform'

// The place where each animation begins. `x` and `y` are multiples of the window's width and height.
const starts = {
  fadeIn: {x: 0, y: 0, fades: true},
  fadeInLeft: {x: -1, y: 0, fades: true},
  fadeInRight: {x: 1, y: 0, fades: true},
  fadeInUp: {x: 0, y: 1, fades: true},
  slideInUp: {x: 0, y: 1, fades: false},
  slideInDown: {x: 0, y: -1, fades: false},
  slideInLeft: {x: -1, y: 0, fades: false},
  slideInRight: {x: 1, y: 0, fades: false},
}

export type AnimationName = keyof typeof starts

const easing = Easing.out(Easing.poly(4))

type AnimationProps = Omit<ViewProps, 'style'> & {
  /** Without a name the content shows at once. */
  name: AnimationName | false | null
  duration: number
  delay?: number | undefined
  /** Plays the animation backwards, in half the time. */
  isLeaving?: boolean
  style?: StyleProp<ViewStyle>
  inert?: boolean
}

export function Animation({name, duration, delay = 0, isLeaving = false, style, ...props}: AnimationProps) {
  const {width, height} = useWindowDimensions()
  // Made once and kept across renders. Leaving therefore starts from wherever the entrance has got
  // to.
  const [progress] = useState(() => new Animated.Value(0))

  // With a duration of 300 the entrance takes 300 ms after the delay, and leaving takes 150 ms at
  // once.
  useEffect(() => {
    Animated.timing(progress, {
      toValue: isLeaving ? 0 : 1,
      duration: isLeaving ? duration / 2 : duration,
      delay: isLeaving ? 0 : delay,
      easing,
      useNativeDriver: hasNativeModules,
    }).start()
  }, [isLeaving, duration, delay, progress])

  if (!name) return <View {...props} style={style} />
  const {x, y, fades} = starts[name]
  // For `fadeInLeft` in a window 400 wide, `translateX` is -400 at progress 0, -200 at 0.5 and 0
  // at 1.
  const from = (start: number, end: number) => progress.interpolate({inputRange: [0, 1], outputRange: [start, end]})
  const moving = {
    opacity: fades ? progress : 1,
    transform: [{translateX: from(x * width, 0)}, {translateY: from(y * height, 0)}],
  }
  // `moving` comes last, so it replaces any opacity or transform in `style`.
  return <Animated.View {...props} style={[style, moving]} />
}
