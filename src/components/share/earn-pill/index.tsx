/*
 * Draws a pill with an icon and a text inside a taller area that takes the press.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {themes} from '@/constants/themes'
import {styles} from './style'

interface Props {
  text: string
  onPress: () => void
  /** Places the pill. Its shape fits the right edge of the screen. */
  style?: StyleProp<ViewStyle>
}

/**
 * `style` comes after `reach`, so a `marginVertical` from the caller replaces the negative margin,
 * and the taller area then takes up room in the layout.
 */
export const EarnPill = ({text, onPress, style}: Props) => (
  <Touchable style={[styles.reach, style]} onPress={onPress}>
    <GradientWrapper start="#FEAB00" end="#FF9330" style={styles.pill}>
      <Icon type="money" size={16} color={themes.$amberInk} />
      <Text style={styles.text}>{text}</Text>
    </GradientWrapper>
  </Touchable>
)
