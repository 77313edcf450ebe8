import {useEffect, useState} from 'react'
import {Animated} from 'react-native'

/**
 * The opacity of elements that take no press while an answer loads. They turn pale only if that takes a while, because
 * every short change would flicker.
 */
export function useFade(isOutdated: boolean) {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    if (!isOutdated) return
    Animated.timing(opacity, {toValue: 0.5, delay: 200, duration: 150, useNativeDriver: false}).start()
    return () => opacity.setValue(1)
  }, [isOutdated, opacity])
  return opacity
}
