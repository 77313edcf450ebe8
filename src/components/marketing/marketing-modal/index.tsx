import {useEffect, useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {markMarketingActivityCount} from '@/api/basic/marketing'
import type {MarketingActivity} from '@/api/basic/marketing'
import {CommonImage} from '@/components/common/image'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Carousel} from '@/kit/carousel'
import {KitIcon} from '@/kit/icon'
import {Modal} from '@/kit/modal'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  data: MarketingActivity
  onClose: () => void
  onItemClick: (url?: string | null) => void
}

/** The height of the dots and the close button. */
const BELOW = 90
const MARGIN = 20

/** One of the operator's pop-ups. Each mount counts as one showing. */
export default function MarketingModal({data: {id, popTimes, photoInfoPOS}, onClose, onItemClick}: Props) {
  const pictures = photoInfoPOS ?? []
  const [shown, setShown] = useState(0)
  const window = useWindowDimensions()
  // The phone's own buttons may lie at the window's lower edge. The pop-up stands in the middle, so it leaves as much room
  // above.
  const margin = Math.max(MARGIN, useSafeAreaInsets().bottom)
  const width = Math.round(Math.min(window.width * 0.8, (window.height - 2 * margin - BELOW) / 1.2))
  const size = {width, height: width * 1.2}

  useEffect(() => {
    // The request layer has shown the message.
    if (id && popTimes !== 'EVERY_TIMES') markMarketingActivityCount({id}).catch(() => {})
  }, [id, popTimes])

  return (
    <Modal visible maskClosable={false} onEscape={onClose} title={t('home.popUp.title')} style={styles.column}>
      <View style={size}>
        <Carousel style={size} infinite={false} afterChange={setShown}>
          {pictures.map(({image, url}, index) => (
            <Touchable key={index} role="link" aria-label={t('home.popUp.open')} onPress={() => onItemClick(url)}>
              <CommonImage source={image ? {uri: image} : undefined} resizeMode="stretch" style={size} />
            </Touchable>
          ))}
        </Carousel>
      </View>
      {pictures.length > 1 && (
        <View style={styles.dots}>
          {pictures.map((_, index) => (
            <View key={index} style={[styles.dot, index === shown && styles.shownDot]} />
          ))}
        </View>
      )}
      <Touchable aria-label={t('common.modal.closeBtn')} style={styles.close} onPress={onClose}>
        <KitIcon name="close" size={25} color={themes.$white} />
      </Touchable>
    </Modal>
  )
}
