/*
 * Draws one line in a compact form: a 48-point picture with its reward tag, the name and options,
 * then price and quantity. It shows neither a members' price nor promotions.
 */
import {View} from 'react-native'
import type {CalculatedLine} from '@/api/trade/checkout'
import {Money} from '@/components/common/money'
import {CART_PRODUCT_PROMO_TAG} from '@/constants/cart'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {getRewardTag} from '@/utils/product'
import {Picture} from './picture'
import {SkuOptions} from './sku-options'
import {styles} from './style'

export function GiftRow({line}: {line: CalculatedLine}) {
  const {tradeOrderLineBusinessType: type, tradeOrderLinePrice, tradeQty, shopSku} = line
  // A gift shows 0 whatever price its line carries. Lines of another type show their unit price,
  // so this row also suits goods that the buyer pays for.
  const isFree = type === CART_PRODUCT_PROMO_TAG.gift
  return (
    <View style={styles.product}>
      <Picture line={line} size={48} tag={getRewardTag(type)} />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {shopSku?.shopItem?.itemName}
        </Text>
        <SkuOptions line={line} />
      </View>
      <View style={styles.amounts}>
        <Money amount={isFree ? 0 : tradeOrderLinePrice?.displayUnitAmt} color={themes.$colorText} />
        <Text style={styles.note}>x{tradeQty ?? '-'}</Text>
      </View>
    </View>
  )
}
