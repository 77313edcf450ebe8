/*
 * Draws a small pill at the lower left of the parent it is laid over, and a press on it opens the
 * live room of the first stream in the status.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {LiveStatus} from '@/api/item/search'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useLive} from '@/components/product/use-live'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

/**
 * The padding makes the area for presses 91 by 40 (12 + 59 + 20 and 12 + 16 + 12), while the
 * visible pill is only 59 by 16.
 */
const styles = createStyle({
  reach: {position: 'absolute', left: 8, bottom: 4, paddingLeft: 12, paddingRight: 20, paddingVertical: 12},
  badge: {
    width: 59,
    height: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 8,
    backgroundColor: '$groupPurchasing',
  },
  text: {fontSize: 11, lineHeight: 16, color: '$white'},
})

export function LiveBadge({status, style}: {status: LiveStatus; style?: StyleProp<ViewStyle>}) {
  const {toWxLiveRoom} = useLive()
  // The pill is drawn whatever the status holds. Without a stream, `toWxLiveRoom` gets undefined.
  return (
    <Touchable style={[styles.reach, style]} onPress={() => toWxLiveRoom(status.liveStreamingList?.[0]?.outNo)}>
      <View style={styles.badge}>
        <Icon type="live-broadcast" size={12} color="#fff" />
        <Text style={styles.text}>{t('live.status.living')}</Text>
      </View>
    </Touchable>
  )
}
