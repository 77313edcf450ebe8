/*
 * Shows one product of an after-sale: its picture beside the name, the attributes, the price and
 * the quantity. It works nothing out itself, so callers pass a price and a quantity that are ready
 * to show.
 */
import {View} from 'react-native'
import type {BoughtSku} from '@/api/trade/order'
import {Money} from '@/components/common/money'
import {LinePicture} from '@/components/order/line/picture'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import type {PictureTag} from '@/utils/product'
import {styles} from './style'

interface Props {
  sku: BoughtSku | null | undefined
  price: number | string | null | undefined
  quantity: string
  tag?: PictureTag | undefined
}

/**
 * Without a sku the name and the attributes stay empty, but price and quantity still show.
 * Attribute values are joined by a slash, such as 100g/red.
 */
export const Product = ({sku, price, quantity, tag}: Props) => (
  <View style={styles.product}>
    <LinePicture src={sku?.image} size={88} isInsured={sku?.validMedicalInsuranceItem} tag={tag} />
    <View style={styles.facts}>
      <Text numberOfLines={2} style={styles.name}>
        {sku?.skuName}
      </Text>
      <Text numberOfLines={1} style={styles.note}>
        {sku?.attributes?.map(({attrVal}) => attrVal).join('/')}
      </Text>
      <View style={styles.amounts}>
        <Money amount={price} color={themes.$colorText} />
        <Text style={styles.note}>{quantity}</Text>
      </View>
    </View>
  </View>
)
