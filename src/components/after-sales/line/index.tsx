/*
 * Shows one product of an after-sale with its picture, name, pack, unit price and claimed
 * quantity; the whole row is a link. `isGift` and `claimedOf` decide how the amounts read. A count
 * of 2 becomes "x2" and a missing quantity "x-", also for goods sold by weight, so that no unit
 * follows a dash.
 */
import {View} from 'react-native'
import type {ReverseTradeOrderLine} from '@/api/trade/after-sales'
import type {BoughtSku} from '@/api/trade/order'
import {Money} from '@/components/common/money'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {packOf} from '@/components/order/line/facts'
import {LinePicture} from '@/components/order/line/picture'
import {styles} from '@/components/order/line/style'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {roundQuantity} from '@/utils/number'
import {getRewardTag} from '@/utils/product'

interface Props {
  line: ReverseTradeOrderLine
  /**
   * Called without the press event, so a handler with optional parameters of its own doesn't get
   * the event as the first one.
   */
  onPress: () => void
}

/**
 * A gift gets the smaller picture, 48 instead of 88, and the price 0 whatever `averageUnitAmt`
 * says.
 */
export const isGift = ({sourceType}: ReverseTradeOrderLine) => sourceType === 'PREFERENTIAL_GIFT'

export function AfterSaleLine({line, onPress}: Props) {
  // A line may come without its product. The empty object then gives an empty name and no picture,
  // where reading from null would throw.
  const sku = line.shopSku ?? {}
  return (
    <Touchable role="link" style={styles.product} onPress={() => onPress()}>
      <LinePicture
        src={sku.image}
        size={isGift(line) ? 48 : 88}
        isInsured={sku.validMedicalInsuranceItem}
        tag={getRewardTag(line.sourceType)}
      />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {`${sku.skuName ?? ''}${sku.shopItem?.specification ?? ''}`}
        </Text>
        <NameTags medicine={sku} />
        <Text numberOfLines={1} style={styles.note}>
          {packOf(line)}
        </Text>
      </View>
      <View style={styles.amounts}>
        <Money amount={isGift(line) ? 0 : line.averageUnitAmt} color={themes.$primaryDeep} />
        <Text style={styles.note}>{claimedOf(line.shopSku, line.reverseQty)}</Text>
      </View>
    </Touchable>
  )
}

/** The quantity as a text, such as "x2", or "x1.235kg" for goods sold by weight. */
export const claimedOf = (sku: BoughtSku | null | undefined, quantity: number | null | undefined) =>
  sku?.businessType === ITEM_BUSINESS_TYPE_DICT.weight && quantity != null
    ? `x${roundQuantity(quantity)}${sku.marketingUnit ?? ''}`
    : `x${quantity ?? '-'}`
