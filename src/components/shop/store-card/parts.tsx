/*
 * Draws two pieces of a store's card: its logo, and one row with the delivery promise followed by
 * a tag for each label.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {DeliveryLabel} from '@/components/common/delivery-label'
import {ProductImage} from '@/components/common/product-image'
import {Tag} from '@/kit/tag'
import {getBestDelivery} from '@/utils/product'
import {styles} from './style'

export const StoreLogo = ({src, size, radius = 8}: {src?: string | null; size: number; radius?: number}) => (
  <ProductImage src={src} size={size} style={[styles.logo, {borderRadius: radius}]} />
)

/** How soon the store delivers, and its labels. `shopLabel` must hold names, not codes. */
export function StoreTags({shipType, shopType, shopLabel}: Pick<ShopRecord, 'shipType' | 'shopType' | 'shopLabel'>) {
  const promise = getBestDelivery(shipType, shopType)
  // The row has a fixed height of 19, so without this an empty row would still take up space. A
  // missing list of labels counts the same as an empty one.
  if (!promise && !shopLabel?.length) return null
  return (
    <View style={styles.tags}>
      <DeliveryLabel delivery={promise} style={styles.promise} />
      {shopLabel?.map((name) => (
        <Tag key={name} viewStyle={styles.tag} textStyle={styles.tagText}>
          {name}
        </Tag>
      ))}
    </View>
  )
}
