import {Pressable} from 'react-native'
import type {PressableProps, StyleProp, ViewStyle} from 'react-native'

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>
  'aria-pressed'?: boolean | undefined
}

/**
 * Any content that can be pressed. It is pale while it is `aria-busy`. If it has buttons inside, give it the props of
 * ./card.
 */
export const Touchable = ({style, ...props}: TouchableProps) => (
  <Pressable
    role="button"
    accessibilityState={{selected: props['aria-pressed']}} // Phones don't know pressed buttons, only selected ones.
    {...props}
    style={({pressed}) => [style, (pressed || props['aria-busy']) && {opacity: 0.6}]}
  />
)
