/*
 * Draws a product as a row with its picture, name, pack, price and quantity, and opens that pack
 * when pressed. The name and the pack come from describeProduct, which is exported so that other
 * code can describe a product in the same words. An empty name counts as missing and gives way to
 * the next one.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {BoughtSku} from '@/api/trade/order'
import {Money} from '@/components/common/money'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {packOf, quantityOf} from '@/components/order/line/facts'
import {openPack} from '@/components/product/card-parts/open-item'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  sku: BoughtSku
  /**
   * Null or undefined leaves the place empty, whereas 0 still goes to quantityOf.
   */
  quantity?: number | null | undefined
  style?: StyleProp<ViewStyle>
}

/** The name and the pack of a product that can be evaluated. One order may hold two packs of the same product. */
export const describeProduct = (sku: BoughtSku) => ({
  name: sku.name || sku.shopItem?.itemName || sku.skuName,
  pack: packOf({shopSku: sku}),
})

export const EvaluatedProduct = memo(function EvaluatedProduct({sku, quantity, style}: Props) {
  const {shopItem} = sku
  const {name, pack} = describeProduct(sku)
  // A price of 0 is kept, since `??` moves on to `prc` just for null and undefined, while an empty
  // image address gives way to the item's main image.
  return (
    <Touchable role="link" style={[styles.row, style]} onPress={() => openPack(sku)}>
      <ProductImage src={sku.image || shopItem?.mainImage || ''} size={72} resizeMode="cover" style={styles.picture} />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {!!pack && (
          <Text numberOfLines={1} style={styles.pack}>
            {pack}
          </Text>
        )}
        <View style={styles.amounts}>
          <Money amount={sku.salePrc ?? sku.prc?.value} color={themes.$primaryDeep} />
          <Text style={styles.quantity}>{quantity != null && quantityOf({shopSku: sku, tradeQty: quantity})}</Text>
        </View>
      </View>
    </Touchable>
  )
})
