/*
 * Shows a live room as a floating card with a picture, or as a small pill. A press on the card
 * opens the room, while the cross in its corner swaps it for the pill, and a press on the pill
 * brings the card back. The cross is a sibling of the card and drawn after it, so pressing it
 * doesn't open the room too.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {CommonImage} from '@/components/common/image'
import {Touchable} from '@/components/common/touchable'
import {useLive} from '@/components/product/use-live'
import {Float} from '@/components/shortcuts/float'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {pictureSource} from '@/utils/scale'
import {COLLAPSED, EXPANDED, styles} from './style'

interface Props {
  imageUrl?: string
  outNo?: string | number
}

/**
 * Announces a live room that is on air. The person can make it small. It must be a direct child of the page's frame.
 */
export function LiveImageFloat({imageUrl, outNo}: Props) {
  const {toWxLiveRoom} = useLive()
  const [isExpanded, setExpanded] = useState(true)
  // `Float` places itself by this size and remembers where it was dropped. With a page 600 high, a
  // pill dropped at 540 moves up to 600 - 184 = 416 as a card, and returns to 540 when it is small
  // again.
  return (
    <Float size={isExpanded ? EXPANDED : COLLAPSED}>
      {isExpanded ? (
        <>
          <Touchable aria-label={t('common.float.liveRoom')} style={styles.card} onPress={() => toWxLiveRoom(outNo)}>
            <CommonImage source={pictureSource({src: imageUrl, ...EXPANDED})} resizeMode="cover" style={styles.cover} />
            <View style={styles.badge}>
              <Icon type="live-broadcast" size={12} color={themes.$white} />
              <Text style={styles.badgeText}>{t('live.status.living')}</Text>
            </View>
          </Touchable>
          <Touchable aria-label={t('common.float.collapse')} style={styles.close} onPress={() => setExpanded(false)}>
            <View style={styles.cross}>
              <Icon type="cross" size={11} color={themes.$white} />
            </View>
          </Touchable>
        </>
      ) : (
        <Touchable aria-label={t('common.float.expand')} style={styles.small} onPress={() => setExpanded(true)}>
          <View style={styles.pill}>
            <Icon type="live-broadcast" size={18} color={themes.$white} />
            <Text style={styles.pillText}>{t('live.status.living')}</Text>
          </View>
        </Touchable>
      )}
    </Float>
  )
}
