/*
 * Draws a product as a row, with its picture on the left and its name, specification and price on
 * the right.
 */
import {View} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {Price} from '@/components/common/price'
import {ProductImage} from '@/components/common/product-image'
import {ProductName} from '@/components/common/product-name'
import {productNameOf} from '@/components/product/card-parts/name'
import {offeredPicture} from '@/utils/picture-url'
import {styles} from './style'

/**
 * The medicine type has to go along with the image, because packages of prescription medicines
 * must appear blurred.
 */
export const ProductRow = ({item}: {item: FrontItem}) => (
  <View style={styles.product}>
    <ProductImage
      src={offeredPicture(item.mainImage, item.medicineType)}
      size={68}
      resizeMode="cover"
      style={styles.picture}
    />
    <View style={styles.facts}>
      <ProductName name={productNameOf(item)} size={item.specification} style={styles.name} />
      <Price item={item} />
    </View>
  </View>
)
