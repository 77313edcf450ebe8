import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  icon: IconType
  title: string
  detail?: string | null | undefined
  /** What a press does, in words. */
  action?: string
  /** Without it, nothing can be changed. */
  onPress?: (() => void) | undefined
}

/** An address or a store. It stands at the top of its section. */
export function Place({icon, title, detail, action, onPress}: Props) {
  const content = (
    <>
      <Icon type={icon} size="md" color={themes.$primaryColor} />
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        {!!detail && <Text style={styles.detail}>{detail}</Text>}
      </View>
    </>
  )
  if (!onPress) return <View style={styles.place}>{content}</View>
  return (
    <Touchable style={styles.place} onPress={() => onPress()}>
      {content}
      <View style={styles.action}>
        {!!action && <Text style={styles.actionText}>{action}</Text>}
        <Arrow />
      </View>
    </Touchable>
  )
}
