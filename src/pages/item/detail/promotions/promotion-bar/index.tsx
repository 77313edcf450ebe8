/*
 * Shows the first two promotions of an item, each with its label and description, and opens a
 * sheet with all of them on a press. Without promotions it renders nothing.
 */
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {useSheet} from '@/hooks/use-sheet'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {Bar} from '../../bar'
import {useItemDetail} from '../../data/context'
import {styles as shared} from '../style'
import {PromotionLabel} from './label'
import {PromotionSheet} from './sheet'
import {styles} from './style'

export function PromotionBar() {
  const {multiPromotions, coupons} = useItemDetail().dynamicData
  // The sheet isn't mounted until `key` is above 0, and each new key mounts it afresh. The hook
  // has to stay above the early return, so that it runs in every render.
  const {key, open, ...sheet} = useSheet()
  if (!multiPromotions.length) return null
  return (
    <Section style={coupons.length > 0 && shared.second}>
      <Bar label={t('trade.itemDetail.promotionTag')} onPress={open}>
        <>
          {multiPromotions.slice(0, 2).map(({activity}) => (
            <View key={activity.id} style={styles.line}>
              <PromotionLabel promotion={activity} />
              <Text numberOfLines={1} style={styles.description}>
                {activity.playDescription}
              </Text>
            </View>
          ))}
        </>
      </Bar>
      {key > 0 && <PromotionSheet key={key} {...sheet} promotions={multiPromotions} />}
    </Section>
  )
}
