/*
 * Draws an icon with a badge and a single line of text as one touchable entry, and passes other
 * touchable props on.
 */
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import type {TouchableProps} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Badge} from '@/kit/badge'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props extends TouchableProps {
  icon: IconType
  text: string
  color?: string | undefined
  count?: number | undefined
}

/**
 * `style` comes after the spread props, so a caller can't replace the entry's own style. The
 * default colour also applies when `color` is passed as undefined.
 */
export const Entry = ({icon, text, color = themes.$colorIconBase, count, ...props}: Props) => (
  <Touchable {...props} style={styles.entry}>
    <Badge text={count}>
      <Icon type={icon} size={20} color={color} />
    </Badge>
    <Text numberOfLines={1} style={styles.entryText}>
      {text}
    </Text>
  </Touchable>
)
