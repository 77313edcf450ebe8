/*
 * Draws a button for a header, either an icon or a word. An icon has no text of its own, so the
 * label becomes its `aria-label`; a word is its own label.
 */
import type {StyleProp, TextStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  icon?: IconType
  /** If there is an icon, only screen readers read the label. */
  label: string
  /**
   * Reaches the icon or the word, not the area around it that takes the press.
   */
  style?: StyleProp<TextStyle>
  onPress: () => void
}

export const HeaderButton = ({icon, label, style, onPress}: Props) =>
  icon ? (
    <Touchable aria-label={label} style={styles.iconButton} onPress={onPress}>
      <Icon type={icon} size={24} style={[styles.icon, style]} />
    </Touchable>
  ) : (
    <Touchable style={styles.wordButton} onPress={onPress}>
      <Text style={[styles.word, style]}>{label}</Text>
    </Touchable>
  )
