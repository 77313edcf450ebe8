/*
 * Draws one open group as a row with its sponsor, the places left, a countdown and a button for
 * joining. The row keeps no state of its own. It hands the group's id to its owner on a press and
 * reports the end of the countdown, and the owner decides what follows.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {BuyingGroup} from '@/api/trade/group-buying'
import {Avatar} from '@/components/common/avatar'
import {RestTimeCountdown} from '@/components/common/rest-time-countdown'
import {restTimeUntil} from '@/components/common/rest-time-countdown/rest-time'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {placesLeft, sponsorOf} from './group'
import {styles} from './style'
import {strong} from './title'

interface Props {
  group: BuyingGroup
  /**
   * In the bar and in the sheet's list this only chooses the group. The purchase begins from the
   * view of the chosen group.
   */
  onJoin: (id: number) => void
  onEnd: () => void
  style?: StyleProp<ViewStyle>
}

export function GroupRow({group, onJoin, onEnd, style}: Props) {
  // Undefined when the group has no list of people or nobody in it is the sponsor. The row then
  // has no name and gives the avatar null.
  const sponsor = sponsorOf(group)
  // Serves as the button's text and as the start of its accessible name. The sponsor's name
  // follows there, as in "去拼单 晚风", which tells the buttons of several rows apart.
  const join = t('trade.itemDetail.purchaseGroup.getherOrder')
  return (
    <View style={[styles.group, style]}>
      <Avatar src={sponsor?.icon ?? null} size={36} />
      <Text numberOfLines={1} style={styles.sponsor}>
        {sponsor?.name}
      </Text>
      <View style={styles.state}>
        <Text style={styles.lack}>
          {t('trade.itemDetail.purchaseGroup.preRestCntText', {num: strong(placesLeft(group))})}
        </Text>
        <RestTimeCountdown restTime={restTimeUntil(group.groupExpiredAt)} onEnd={onEnd}>
          {({d, h, m, s}) => (
            <View style={styles.left}>
              <Text style={styles.leftText}>
                {t('trade.itemDetail.purchaseGroup.remain')}
                {Number(d) > 0 && t('common.days', {day: Number(d)})}
              </Text>
              <Text style={styles.leftText}>{`${h}:${m}:${s}`}</Text>
            </View>
          )}
        </RestTimeCountdown>
      </View>
      <Button
        type="primary"
        size="small"
        capsule
        aria-label={`${join} ${sponsor?.name ?? ''}`.trim()}
        onPress={() => onJoin(group.id)}
      >
        {join}
      </Button>
    </View>
  )
}
