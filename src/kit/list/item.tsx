/*
 * Draws one row of a list, as a plain view or as a button, depending on whether it has a handler.
 * Either way `RowContent` draws the inside, from the props that are left once the handlers and
 * accessibility props are taken out.
 */
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {PressableProps, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {RowContent} from './row-content'
import type {RowContentProps} from './row-content'
import {styles as sheet} from './style'

/**
 * Any of the first four makes the row a button. `delayLongPress` alone doesn't.
 */
type Handlers = Pick<PressableProps, 'onPress' | 'onPressIn' | 'onPressOut' | 'onLongPress' | 'delayLongPress'>
type AccessibilityProps = Pick<PressableProps, 'role' | 'aria-label' | 'aria-checked'>

export interface ListItemProps extends Omit<RowContentProps, 'styles'>, Handlers, AccessibilityProps {
  /** Wins over `onPress`. */
  onClick?: PressableProps['onPress']
  /** The row doesn't show a press. Its handlers still run. */
  disabled?: boolean
  /** The row can't be pressed. */
  'aria-disabled'?: boolean
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  testID?: string
}

export function Item({testID = 'item-touchable', role, style, disabled, onClick, ...props}: ListItemProps) {
  // `onClick` fills in for a missing `onPress`, so `onClick` alone also makes the row a button. If
  // both are given, only `onClick` runs.
  const {onPress = onClick, onPressIn, onPressOut, onLongPress, delayLongPress, styles: overrides, ...rest} = props
  const {'aria-label': label, 'aria-checked': isChecked, 'aria-disabled': isDisabled, ...content} = rest
  const styles = themed(sheet, overrides)

  // A row without handlers leaves presses to the element around it.
  if (!onPress && !onPressIn && !onPressOut && !onLongPress) {
    return (
      <View testID={testID} role={role} aria-label={label} style={[styles.Item, style]}>
        <RowContent {...content} styles={styles} />
      </View>
    )
  }
  // A row that has just `onLongPress`, for example, takes presses without showing them.
  const shows = (pressed: boolean) => pressed && !disabled && !!onPress
  // `style` goes to the inner view, not to the `Pressable`, so the caller's background lies above
  // the underlay colour. That is why a press changes both layers.
  return (
    <Pressable
      testID={testID}
      role={role ?? 'button'}
      aria-label={label}
      aria-checked={isChecked}
      disabled={isDisabled}
      onPress={onClick ?? onPress}
      {...{onPressIn, onPressOut, onLongPress, delayLongPress}}
      style={({pressed}) => shows(pressed) && styles.underlayColor}
    >
      {({pressed}) => (
        <View style={[styles.Item, style, shows(pressed) && styles.pressed]}>
          <RowContent {...content} styles={styles} />
        </View>
      )}
    </Pressable>
  )
}

interface BriefProps {
  children?: ReactNode
  wrap?: boolean
  style?: StyleProp<TextStyle>
}

// Reads the sheet directly, so the `styles` of an item don't reach it; `style` does, for the text.
// It cuts the text after one line unless `wrap` is set.
Item.Brief = function Brief({children, wrap = false, style}: BriefProps) {
  return (
    <View style={sheet.Brief}>
      <Text testID="brief-text" numberOfLines={wrap ? undefined : 1} style={[sheet.BriefText, style]}>
        {children}
      </Text>
    </View>
  )
}
