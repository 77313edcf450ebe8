import {useEffect, useState} from 'react'
import {Animated, Easing, ScrollView} from 'react-native'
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
  const [translateX] = useState(() => new Animated.Value(0))
  const hidden = room && Math.max(0, width - room)

  useEffect(() => {
    if (!hidden) return
    const moveTo = (toValue: number, duration: number) =>
      Animated.timing(translateX, {toValue, duration, easing: Easing.linear, useNativeDriver: hasNativeModules})
    const move = moveTo(-hidden, (hidden * 1000) / POINTS_PER_SECOND)
    // A loop resets only the first step of a sequence, so the last step leads back.
    const passes = Animated.loop(Animated.sequence([Animated.delay(PAUSE_MS), move, moveTo(0, 0)]))
    passes.start()
    return () => {
      passes.stop()
      translateX.setValue(0)
    }
  }, [hidden, text, translateX])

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
      <Animated.View style={{transform: [{translateX}]}}>
        <Text numberOfLines={1} style={styles.marqueeText}>
          {text}
        </Text>
      </Animated.View>
    </ScrollView>
  )
}
