import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {Touchable} from '@/components/common/touchable'
import {addressOf, hoursOf} from '@/components/shop/store-card/facts'
import {RadioIcon} from '@/kit/radio/radio'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  store: ShopRecord
  isChosen: boolean
  onPress: () => void
}

/** One of several stores to choose from. The white card around it is the caller's. */
export function StoreChoice({store, isChosen, onPress}: Props) {
  const hours = hoursOf(store)
  return (
    <Touchable role="radio" aria-checked={isChosen} style={styles.row} onPress={onPress}>
      <RadioIcon isSelected={isChosen} />
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={2} style={styles.name}>
            {store.name}
          </Text>
          <Text style={styles.distance}>{distanceOf(store)}</Text>
        </View>
        {!!hours && <Text style={styles.fact}>{t('item.store.hoursAre', {hours})}</Text>}
        <Text numberOfLines={2} style={styles.fact}>
          {addressOf(store)}
        </Text>
      </View>
    </Touchable>
  )
}

/** In kilometres; what is near, in metres. */
function distanceOf({distance}: ShopRecord) {
  if (!distance) return ''
  return distance < 1 ? `${(distance * 1000).toFixed(2)}m` : `${distance.toFixed(2)}Km`
}
