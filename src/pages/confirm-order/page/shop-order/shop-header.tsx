/*
 * Heads a shop's order with its name and a link to its licences. For one delivery method it adds a
 * button that opens the screen for switching to another shop.
 */
import {View} from 'react-native'
import type {OrderShop} from '@/api/trade/checkout'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useCheckout} from '../context'
import {styles} from './style'

interface Props {
  shop: OrderShop
  /**
   * The position of this order in the checkout's list. The switch screen receives it along with
   * the shop's id, so it must match the order of that list and not that of a filtered or sorted
   * copy.
   */
  index: number
}

export function ShopHeader({shop: {id: shopId, shopName}, index}: Props) {
  // The method may be undefined, in which case the switch button stays hidden.
  const {method, params} = useCheckout()
  return (
    <View style={styles.shop}>
      <View style={styles.whose}>
        <Text role="heading" numberOfLines={1} style={styles.shopName}>
          {shopName}
        </Text>
        <Touchable
          role="link"
          style={styles.link}
          onPress={() => NavigationService.navigate('ShopQualificationInfo', {shopId})}
        >
          <Text style={styles.note}>{t('shop.info.licences')}</Text>
        </Touchable>
      </View>
      {method === 'SITE_QUICKSHIPPING' && (
        <Touchable
          style={styles.switch}
          onPress={() =>
            NavigationService.navigate('PreorderSwitchShop', {
              shopId,
              tradeType: params.tradeType,
              tradeOrderListIndex: index,
            })
          }
        >
          <Text style={styles.switchText}>{t('trade.preorder.table.switchShop')}</Text>
          <KitIcon name="right" size={12} color={themes.$primaryDeep} />
        </Touchable>
      )}
    </View>
  )
}
