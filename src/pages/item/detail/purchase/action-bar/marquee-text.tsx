import {useEffect, useState} from 'react'
import {Animated, Easing, ScrollView} from 'react-native'
import type {ViewStyle} from 'react-native'
import {hasNativeModules} from '@/kit/platform'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  text: string
}

const POINTS_PER_SECOND = 50
/** The pause before each pass. */
const PAUSE_MS = 1000

/** One line of text, which moves only if it is wider than its place. */
export function MarqueeText({text}: Props) {
  const [room, setRoom] = useState(0)
  const [width, setWidth] = useState(0)
  const hidden = room && Math.max(0, width - room)
  const moveMs = (hidden * 1000) / POINTS_PER_SECOND

  const [isMoving, setMoving] = useState(false)
  useEffect(() => {
    if (!hidden) return
    const timer = setTimeout(() => setMoving(!isMoving), isMoving ? moveMs : PAUSE_MS)
    return () => clearTimeout(timer)
  }, [hidden, moveMs, isMoving])

  const [translateX] = useState(() => new Animated.Value(0))
  const duration = isMoving ? moveMs : 0
  const transition = {
    transitionProperty: 'transform',
    transitionTimingFunction: 'linear',
    transitionDuration: `${duration}ms`,
  } as ViewStyle
  useEffect(() => {
    Animated.timing(translateX, {
      toValue: isMoving ? -hidden : 0,
      // In the browser each step of an animation would draw through React. So there the value jumps, and the transition
      // in the style does the moving.
      duration: hasNativeModules ? duration : 0,
      easing: Easing.linear,
      useNativeDriver: hasNativeModules,
    }).start()
  }, [isMoving, hidden, duration, translateX])

  return (
    // A text can be wider than its place only inside of a ScrollView.
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width)}
      onContentSizeChange={setWidth}
      style={styles.marquee}
      contentContainerStyle={styles.marqueeContent}
    >
      <Animated.View style={[{transform: [{translateX}]}, transition]}>
        <Text numberOfLines={1} style={styles.marqueeText}>
          {text}
        </Text>
      </Animated.View>
    </ScrollView>
  )
}
