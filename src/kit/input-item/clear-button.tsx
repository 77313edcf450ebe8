/*
 * Draws the button that empties a field and leaves the emptying to `onPress`. It takes its label
 * from the app's language and spreads `keepFocus` so that a press doesn't blur the field.
 */
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {keepFocus} from './keep-focus'
import {styles} from './style'

interface ClearButtonProps {
  icon?: ReactNode
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export function ClearButton({icon, onPress, style}: ClearButtonProps) {
  const {clear} = getComponentLocale({}, 'InputItem')
  // The `reach` view widens the touch area by 10 on each side, so a button of 24 by 24 takes
  // presses on 44 by 44.
  return (
    <Pressable
      testID="clearIcon"
      role="button"
      aria-label={clear}
      onPress={onPress}
      style={({pressed}) => [style, pressed && styles.pressed]}
      {...keepFocus}
    >
      <View style={styles.reach} collapsable={false} />
      {icon ?? <KitIcon name="error" size={16} color={['#C2C2C2', '#FFFFFF']} />}
    </Pressable>
  )
}
