import {View} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {Price} from '@/components/common/price'
import {ProductImage} from '@/components/common/product-image'
import {nameOf} from '@/components/product/card-parts/name'
import {Text} from '@/kit/text'
import {styles} from './style'

/** What an author needs to know a product by. */
export const ProductRow = ({item}: {item: FrontItem}) => (
  <View style={styles.product}>
    <ProductImage src={item.mainImage ?? ''} size={68} resizeMode="cover" style={styles.picture} />
    <View style={styles.facts}>
      <Text numberOfLines={1} style={styles.name}>
        {nameOf(item)}
      </Text>
      <Price item={item} />
    </View>
  </View>
)
