/*
 * Draws the line above the wheels, with cancel on the left, the title in the middle and confirm on
 * the right. It keeps no state: the sheet passes in the texts, the styles and both handlers.
 */
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import type {styles as sheet} from './style'

export interface ToolbarProps {
  title?: ReactNode
  cancelText?: string
  confirmText?: string
  titleStyle?: StyleProp<TextStyle>
  cancelStyle?: StyleProp<TextStyle>
  confirmStyle?: StyleProp<TextStyle>
}

type Props = ToolbarProps & {
  /**
   * These already contain the caller's overrides, so the toolbar doesn't apply the theme again.
   */
  styles: typeof sheet
  onCancel: () => void
  onConfirm: () => void
}

export function PickerToolbar({title, cancelText, confirmText, styles, onCancel, onConfirm, ...look}: Props) {
  // A plain function that returns an element, not a component, so defining it anew on each drawing
  // doesn't remount the buttons.
  const button = (testID: string, text: string | undefined, textStyle: StyleProp<TextStyle>, onPress: () => void) => (
    <Pressable
      testID={testID}
      role="button"
      onPress={onPress}
      style={({pressed}) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={textStyle}>{text}</Text>
    </Pressable>
  )
  // Only a text title becomes a heading and gets `titleStyle`. Any other node is shown as it is.
  return (
    <View style={styles.pickerToolLine}>
      {button('picker-cancel', cancelText, [styles.cancelText, look.cancelStyle], onCancel)}
      {typeof title === 'string' ? (
        <Text role="heading" numberOfLines={1} style={[styles.titleText, look.titleStyle]}>
          {title}
        </Text>
      ) : (
        title
      )}
      {button('picker-confirm', confirmText, [styles.sureText, look.confirmStyle], onConfirm)}
    </View>
  )
}
