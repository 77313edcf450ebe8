import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {styles} from './style'

// The browser would take the focus from the field, and with it this button, before the press has landed.
const keepFocus = {onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault()}

interface ClearButtonProps {
  icon?: ReactNode
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export function ClearButton({icon, onPress, style}: ClearButtonProps) {
  const {clear} = getComponentLocale({}, 'InputItem')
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
