import {Animated, Pressable, View} from 'react-native'
import type {ViewProps, ViewStyle} from 'react-native'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {Buttons} from './buttons'
import type {SwipeButton} from './buttons'
import {styles as sheet} from './style'
import {useSwipe} from './use-swipe'

interface SwipeActionProps extends ViewProps {
  /** What a swipe to the right brings up. */
  left?: SwipeButton[]
  /** What a swipe to the left brings up. */
  right?: SwipeButton[]
  /** Of what the row shows. A screen reader says it with each button. */
  name?: string
  /** After a press on a button. */
  autoClose?: boolean
  /** Closes the row when it becomes true. A list gives it to every row but the one that opened last. */
  close?: boolean
  /** The row can't be swiped, and its buttons are out of reach. */
  disabled?: boolean
  onOpen?: () => void
  onClose?: () => void
  buttonWidth?: number
  contentWidth?: number
  styles?: StyleOverrides<typeof sheet>
}

// Tells the browser that swipes sideways are the row's. React Native's types don't know the name.
const ownSwipes = {touchAction: 'pan-y'} as ViewStyle

/** A row that a swipe pushes aside, with buttons behind it. Without buttons it is a plain view. */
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
  const shared = {name, width: buttonWidth, onPress: () => autoClose && row.close()}
  return (
    <View {...view} style={[styles.row, {width: contentWidth}, style]}>
      <Animated.View
        {...row.panHandlers}
        style={[styles.moveableArea, ownSwipes, {transform: [{translateX: row.offset}]}]}
      >
        {children}
        {/* Once the row has moved, a press on it means neither what it shows nor where it leads. */}
        {row.isMoved && <Pressable accessible={false} tabIndex={-1} style={styles.cover} onPress={row.close} />}
      </Animated.View>
      {!disabled && (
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
