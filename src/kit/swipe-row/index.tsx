import {useState} from 'react'
import {Animated, Pressable, View} from 'react-native'
import type {ViewProps, ViewStyle} from 'react-native'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {useSettled} from '@/kit/use-settled'
import {Buttons} from './buttons'
import type {SwipeButton} from './buttons'
import {styles as sheet} from './style'
import {useSwipe} from './use-swipe'

interface SwipeActionProps extends ViewProps {
  left?: SwipeButton[]
  right?: SwipeButton[]
  /** Names the row's content. Screen readers say this with each button. */
  name?: string
  autoClose?: boolean
  /** Closes the row when it becomes true. A list sets this for every row but the one that was opened last. */
  close?: boolean
  disabled?: boolean
  onOpen?: () => void
  onClose?: () => void
  buttonWidth?: number
  contentWidth?: number
  styles?: StyleOverrides<typeof sheet>
}

// In the browser the row gets only sideways swipes, and the page can be scrolled and zoomed. React Native's types don't
// know `touchAction`.
const ownSwipes = {touchAction: 'pan-y pinch-zoom'} as ViewStyle

/** In a list that is scrolled fast, rows are gone after this time. */
const STAY_MS = 1000

export function SwipeAction({left, right, ...props}: SwipeActionProps) {
  if (left || right) return <SwipeRow {...{left, right}} {...props} />
  const {name, autoClose, close, disabled, onOpen, onClose, buttonWidth, contentWidth, styles, ...view} = props
  return <View {...view} />
}

function SwipeRow({left = [], right = [], buttonWidth = 64, contentWidth, ...props}: SwipeActionProps) {
  const {name, autoClose, close, disabled, onOpen, onClose, styles: overrides, style, children, ...view} = props
  const leftWidth = left.length * buttonWidth
  const rightWidth = right.length * buttonWidth
  const row = useSwipe({leftWidth, rightWidth, close, disabled, onOpen, onClose})
  const styles = themed(sheet, overrides)
  // Nobody reaches the buttons of rows that only fly past, and drawing them would slow the list.
  const hasStayed = useSettled(true, STAY_MS)
  // The buttons stay once the row has been moved. While it closes, they still show.
  const [wasMoved, setWasMoved] = useState(false)
  if (row.isMoved && !wasMoved) setWasMoved(true)
  const shared = {name, width: buttonWidth, onPress: () => autoClose && row.close()}
  return (
    <View {...view} style={[styles.row, {width: contentWidth}, style]}>
      <Animated.View
        {...row.panHandlers}
        style={[styles.moveableArea, ownSwipes, {transform: [{translateX: row.offset}]}]}
      >
        {children}
        {/* While the row is aside, a press on it only closes it. */}
        {row.isMoved && <Pressable accessible={false} tabIndex={-1} style={styles.cover} onPress={row.close} />}
      </Animated.View>
      {!disabled && (hasStayed || wasMoved) && (
        <>
          <Buttons
            side="left"
            buttons={left}
            opacity={row.opacity.left}
            onFocus={() => row.open(leftWidth)}
            {...shared}
          />
          <Buttons
            side="right"
            buttons={right}
            opacity={row.opacity.right}
            onFocus={() => row.open(-rightWidth)}
            {...shared}
          />
        </>
      )}
    </View>
  )
}
