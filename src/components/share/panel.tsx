import {useEffect, useState} from 'react'
import {ScrollView, View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {social} from '@/platform/social'
import type {ShareChannel} from '@/platform/social/types'
import {t} from '@/services/intl'
import {channelsFor} from './channels'
import type {Channel} from './channels'
import type {ShareMode} from './content'
import {styles} from './style'

interface Props {
  mode: ShareMode
  onPress: (channel: Channel) => void
}

/** The phone's apps that take what is shared. */
export function SharePanel({mode, onPress}: Props) {
  const [known, setKnown] = useState<ShareChannel[]>([])
  useEffect(() => {
    social.getShareChannels().then(setKnown, () => {}) // then there are none
  }, [])
  return (
    <View style={styles.panel}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.channels}>
        {channelsFor(mode, known).map((channel) => (
          <Touchable key={channel.channel} style={styles.channel} onPress={() => onPress(channel)}>
            <Icon type={channel.icon} size={48} />
            <Text style={styles.channelText}>{t(channel.title)}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  )
}
