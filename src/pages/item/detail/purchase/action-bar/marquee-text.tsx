import {useEffect, useState} from 'react'
import {Animated, Easing, ScrollView} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {hasNativeModules} from '@/kit/platform'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  text: string
  /** In points per second. */
  speed?: number
  /** The pause before each pass, in milliseconds. */
  delay?: number
  style?: {container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle>}
}

/** One line of text, which moves only if it is wider than its place. */
export function MarqueeText({text, speed = 50, delay = 1000, style}: Props) {
  const [room, setRoom] = useState(0)
  const [width, setWidth] = useState(0)
  const [translateX] = useState(() => new Animated.Value(0))
  const hidden = room && Math.max(0, width - room)

  useEffect(() => {
    if (!hidden) return
    const moveTo = (toValue: number, duration: number) =>
      Animated.timing(translateX, {toValue, duration, easing: Easing.linear, useNativeDriver: hasNativeModules})
    const move = moveTo(-hidden, (hidden * 1000) / speed)
    // A loop resets only the first step of a sequence, so the last step leads back.
    const passes = Animated.loop(Animated.sequence([Animated.delay(delay), move, moveTo(0, 0)]))
    passes.start()
    return () => {
      passes.stop()
      translateX.setValue(0)
    }
  }, [hidden, text, speed, delay, translateX])

  return (
    // A text can be wider than its place only inside of a ScrollView.
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width)}
      onContentSizeChange={setWidth}
      style={[styles.marquee, style?.container]}
      contentContainerStyle={styles.marqueeContent}
    >
      <Animated.View style={{transform: [{translateX}]}}>
        <Text numberOfLines={1} style={style?.text}>
          {text}
        </Text>
      </Animated.View>
    </ScrollView>
  )
}
