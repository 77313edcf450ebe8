import {Pressable} from 'react-native'
import type {PressableProps, StyleProp, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  title: string
  /** The one that most people want. */
  isMain?: boolean
  style?: StyleProp<ViewStyle>
}

/** A plain button for the app's own tools; screens for shoppers use the kit's. */
export function Press({title, isMain, style, ...props}: Props) {
  return (
    <Pressable
      role="button"
      {...props}
      style={({pressed}) => [styles.press, isMain && styles.main, pressed && styles.pressed, style]}
    >
      <Text style={[styles.pressText, isMain && styles.mainText]}>{title}</Text>
    </Pressable>
  )
}
