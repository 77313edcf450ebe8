import {useEffect, useState} from 'react'
import {Animated} from 'react-native'
import {SLOW_MS} from '@/kit/use-is-slow'

/** The opacity of elements that take no press while an answer loads. They turn pale once that is slow. */
export function useFade(isOutdated: boolean, delay = SLOW_MS) {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    if (!isOutdated) return
    Animated.timing(opacity, {toValue: 0.5, delay, duration: 150, useNativeDriver: false}).start()
    return () => opacity.setValue(1)
  }, [isOutdated, delay, opacity])
  return opacity
}
