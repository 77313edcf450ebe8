/*
 * Draws the bar of letters and turns touches on it into section positions. A plain press is
 * handled by the letter itself. Once the finger moves, the bar takes over the touch and works out
 * the letter from the finger's height on the page.
 */
import {useRef} from 'react'
import {Pressable, View} from 'react-native'
import type {GestureResponderEvent, ViewInstance, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import type {Section} from './sections'
import type {styles as sheet} from './style'

interface LettersProps {
  sections: readonly Section<unknown>[]
  /**
   * When undefined, no letter is marked.
   */
  active?: number
  onItemPress: (position: number) => void
  styles: typeof sheet
}

// The browser must not scroll while a finger moves along the letters. React Native's types don't know `touchAction`.
const ownSwipes = {touchAction: 'none'} as ViewStyle

export function Letters({sections, active, onItemPress, styles}: LettersProps) {
  const bar = useRef<ViewInstance>(null)
  // The bar is measured again for each touch event, so the result holds even if the bar has moved
  // on the screen.
  const follow = ({nativeEvent: {pageY}}: GestureResponderEvent) =>
    bar.current?.measureInWindow((_x, top, _width, height) => {
      // The letters are equally high, so the share of the height gives the position. With 10
      // letters in a bar 240 high that starts at 100, a finger at 225 gives 125 / 240 × 10 = 5.2,
      // so position 5.
      const position = Math.floor(((pageY - top) / height) * sections.length)
      // The bar keeps the touch when the finger leaves it. Above the bar this gives the first
      // letter, and below it the last.
      onItemPress(Math.max(0, Math.min(sections.length - 1, position)))
    })
  // The bar claims moves but not the first touch, which leaves taps to the letters. It also
  // refuses to hand a running swipe over to another view.
  return (
    <View
      ref={bar}
      testID="sider-list"
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      style={[styles.section, ownSwipes]}
    >
      {sections.map(({title}, position) => (
        <Pressable
          key={position}
          testID={`sider-item-press${position}`}
          role="button"
          aria-selected={position === active}
          onPress={() => onItemPress(position)}
          style={({pressed}) => [styles.letter, pressed && styles.pressed]}
        >
          <View style={position === active ? styles.selectedView : styles.normalView}>
            <Text
              testID={`sider-item-text${position}`}
              style={position === active ? styles.letterSelected : styles.letterSider}
            >
              {title}
            </Text>
          </View>
        </Pressable>
      ))}
    </View>
  )
}
