import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {styles} from './style'

const box = {icon: {marginRight: 0}}

interface Props {
  name: string
  icon: ReactNode
  isChosen: boolean
  onPress: () => void
}

/** A way to pay. */
export const ChannelRow = ({name, icon, isChosen, onPress}: Props) => (
  <Checkbox checked={isChosen} aria-label={name} style={styles.channel} styles={box} onChange={() => onPress()}>
    <View style={styles.channelName}>
      <View style={styles.channelIcon}>{icon}</View>
      <Text style={styles.channelText}>{name}</Text>
    </View>
  </Checkbox>
)
