/*
 * Draws the shop's name as a link to the shop, with an optional second link to its licences. Both
 * need a shop id: without one the name stays but can't be pressed, and the licences link isn't
 * drawn. An order without a shop still gets the row, with no name in it.
 */
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {Icon} from '@/components/common/icon'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {TRADE_TYPE} from '@/constants/order'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  order: TradeOrder
  hasLicences: boolean
}

export function Seller({order: {shop, tradeType}, hasLicences}: Props) {
  // The empty object leaves the id and the name undefined if the order has no shop. Destructuring
  // null would throw.
  const {id: shopId, shopName} = shop ?? {}
  return (
    <View style={styles.seller}>
      {tradeType === TRADE_TYPE.points && <Icon type="jifenshangcheng" size={24} />}
      <Touchable
        role="link"
        style={styles.shop}
        disabled={!shopId}
        onPress={() => shopId && NavigationService.navigate('ShopHome', {shopId})}
      >
        {shop && <NameTags shop={{tradeType: shop.tradeType}} />}
        <Text numberOfLines={1} style={styles.shopName}>
          {shopName}
        </Text>
        <KitIcon name="right" size={14} color={themes.$colorIconAssist} />
      </Touchable>
      {hasLicences && !!shopId && (
        <Touchable
          role="link"
          style={styles.licences}
          onPress={() => NavigationService.navigate('ShopQualificationInfo', {shopId})}
        >
          <Text style={styles.licencesText}>{t('shop.info.licences')}</Text>
        </Touchable>
      )}
    </View>
  )
}
