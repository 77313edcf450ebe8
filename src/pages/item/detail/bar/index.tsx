import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import {useLocale} from '@/services/intl'
import {styles} from './style'

interface Props {
  label: string
  /** Makes the whole bar a button, with an arrow at its end. */
  onPress?: () => void
  children: ReactNode
}

/** A labelled row about the purchase, such as its address or freight. Bars stand in a `Section`. */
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
