import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import {useLocale} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** A short word, in a column of its own. */
  label: string
  /** The bar leads on, and ends in an arrow. */
  onPress?: () => void
  children: ReactNode
}

/** One condition of the purchase. Bars stand in a `Section`. */
export function Bar({label, onPress, children}: Props) {
  const isEnglish = useLocale() === 'en-US'
  const content = (
    <>
      <Text style={[styles.label, isEnglish && styles.englishLabel]}>{label}</Text>
      <View style={styles.content}>
        <TextOrElement content={children} style={styles.text} />
      </View>
    </>
  )
  if (!onPress) return <View style={styles.bar}>{content}</View>
  return (
    <Touchable style={[styles.bar, styles.control]} onPress={() => onPress()}>
      {content}
      <Arrow />
    </Touchable>
  )
}
