/*
 * Draws the chosen districts as a column of tabs, followed by a placeholder for the next level if
 * there is one. A press only reports the index of the step, and the owner then changes `current`.
 * The column scrolls to the current step when the path or the layout changes.
 */
import {useEffect, useRef} from 'react'
import {Pressable, ScrollView, View} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import type {DistrictPath} from './selection'
import {ROW_HEIGHT} from './style'
import type {styles as sheet} from './style'

interface Props {
  path: DistrictPath
  current: number
  placeholders: readonly string[]
  showStepArrow?: boolean
  onPress: (step: number) => void
  styles: typeof sheet
}

export function Steps({path, current, placeholders, showStepArrow, onPress, styles}: Props) {
  // With only a province chosen this is 1, so the province and the city placeholder show. With
  // nothing chosen it is 0. With the last level chosen it equals the length of the path, and no
  // placeholder matches.
  const next = path.findLastIndex(Boolean) + 1
  // Keeps the index in the path, because a skipped empty level would make it differ from the
  // position on the screen.
  const shown = path.flatMap((chosen, index) => (chosen || index === next ? [{chosen, index}] : []))

  const view = useRef<ScrollViewInstance>(null)
  // Scrolls by position, not by level: the third visible row starts at 88. This also runs on
  // layout, since a changed height can put the current step out of sight.
  const showCurrent = () => {
    const position = shown.findIndex(({index}) => index === current)
    view.current?.scrollTo({y: position * ROW_HEIGHT, animated: false})
  }
  // A step that was pressed is in sight already, and must not move away from the finger.
  useEffect(showCurrent, [path])

  return (
    <ScrollView ref={view} role="tablist" alwaysBounceVertical={false} onLayout={showCurrent} style={styles.steps}>
      {shown.map(({chosen, index}, position) => {
        const isCurrent = index === current
        return (
          <Pressable
            key={index}
            role="tab"
            aria-selected={isCurrent}
            onPress={() => onPress(index)}
            style={({pressed}) => [styles.step, pressed && styles.pressed]}
          >
            {position > 0 && <View style={styles.line} />}
            <View style={[styles.dot, isCurrent && styles.activeDot]} />
            <Text
              testID="address-picker-steps-content"
              numberOfLines={1}
              style={[styles.stepTitle, !chosen && styles.stepPlaceTitle, isCurrent && styles.stepActiveTitle]}
            >
              {chosen?.name ?? placeholders[index]}
            </Text>
            {showStepArrow && <KitIcon testID="address-picker-arrow" name="right" size={16} color="#8C8C8C" />}
          </Pressable>
        )
      })}
    </ScrollView>
  )
}
