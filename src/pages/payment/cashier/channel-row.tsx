/*
 * Draws one way to pay as a row with its icon, name and radio mark. It keeps no choice of its own:
 * the caller passes `isChosen` and reacts to `onPress`, so several rows can act as one group.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {RadioIcon} from '@/kit/radio/radio'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  name: string
  icon: ReactNode
  isChosen: boolean
  onPress: () => void
}

export const ChannelRow = ({name, icon, isChosen, onPress}: Props) => (
  <Touchable role="radio" aria-checked={isChosen} aria-label={name} style={styles.channel} onPress={onPress}>
    <View style={styles.channelIcon}>{icon}</View>
    <Text style={styles.channelText}>{name}</Text>
    <RadioIcon isSelected={isChosen} />
  </Touchable>
)
