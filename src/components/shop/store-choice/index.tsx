/*
 * Draws one store as a radio button with its name, distance, hours and address. It keeps no state:
 * the caller decides which row is chosen, and a press only reports back.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {Touchable} from '@/components/common/touchable'
import {addressOf, hoursOf} from '@/components/shop/store-card/facts'
import {RadioIcon} from '@/kit/radio/radio'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDistance} from '@/utils/distance'
import {styles} from './style'

interface Props {
  store: ShopRecord
  /**
   * Sets both the drawn icon and the state that a screen reader announces, so the two can't
   * differ.
   */
  isChosen: boolean
  onPress: () => void
}

/** The caller draws the white card around this. */
export function StoreChoice({store, isChosen, onPress}: Props) {
  // Without hours the whole line is left out. The `!!` below matters, since React Native can't
  // render a bare empty string outside a `Text`.
  const hours = hoursOf(store)
  return (
    <Touchable role="radio" aria-checked={isChosen} style={styles.row} onPress={onPress}>
      <RadioIcon isSelected={isChosen} />
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={2} style={styles.name}>
            {store.name}
          </Text>
          <Text style={styles.distance}>{formatDistance(store.distance)}</Text>
        </View>
        {!!hours && <Text style={styles.fact}>{t('item.store.hoursAre', {hours})}</Text>}
        <Text numberOfLines={2} style={styles.fact}>
          {addressOf(store)}
        </Text>
      </View>
    </Touchable>
  )
}
