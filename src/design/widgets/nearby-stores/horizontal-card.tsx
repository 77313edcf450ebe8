/*
 * Draws one store as a small card for the strip: logo at the left, then name with distance,
 * opening hours, address and a delivery label. It keeps no state and requests nothing, since all
 * it shows is worked out from the store record it gets as props. A press anywhere on the card
 * opens that store's home page.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {DeliveryLabel} from '@/components/common/delivery-label'
import {Touchable} from '@/components/common/touchable'
import {addressOf, hoursOf} from '@/components/shop/store-card/facts'
import {StoreLogo} from '@/components/shop/store-card/parts'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDistance} from '@/utils/distance'
import {getBestDelivery} from '@/utils/product'
import {styles} from './style'

/**
 * The caller spreads the record into the props, so a field's name here is the name in the answer.
 */
export const HorizontalCard = (store: ShopRecord) => (
  <Touchable style={styles.card} onPress={() => NavigationService.navigate('ShopHome', {shopId: store.id})}>
    <StoreLogo src={store.logo} size={64} radius={4} />
    <View style={styles.beside}>
      <View style={styles.nameRow}>
        <Text numberOfLines={1} style={styles.name}>
          {store.name}
        </Text>
        <Text style={[styles.fact, styles.distance]}>{formatDistance(store.distance)}</Text>
      </View>
      <Text numberOfLines={1} style={styles.fact}>
        {t('item.store.hoursAre', {hours: hoursOf(store)})}
      </Text>
      <Text numberOfLines={1} style={styles.fact}>
        {t('item.store.addressIs', {address: addressOf(store)})}
      </Text>
      <DeliveryLabel delivery={getBestDelivery(store.shipType, store.shopType)} style={styles.promise} />
    </View>
  </Touchable>
)
