/*
 * Shows one product of a refund or a check, with its picture, codes, price and quantity, and puts
 * whatever the caller passes as children below it in the same section. It keeps no state and
 * changes nothing.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {RefundLine} from '@/api/order-management/goods'
import {Money} from '@/components/common/money'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * The line's `id` is left out of the type, so goods that have none can be shown as well.
 */
type Props = PropsWithChildren<{
  goods: Omit<RefundLine, 'id'>
  quantity: number
}>

export function GoodsCard({goods, quantity, children}: Props) {
  // `??` falls back only on null or undefined, so an empty code in the first field still wins over
  // the second. The barcode below and the price follow the same rule: an `originPrice` value of 0
  // is shown as 0 and isn't replaced by `price`.
  const code = goods.skuOMSCode ?? goods.posCode
  const barcode = goods.material?.bizBarcode ?? goods.upc
  return (
    <Section>
      <View style={styles.goods}>
        <ProductImage src={goods.imageUrl ?? ''} size={96} />
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.name}>
            {goods.itemName ?? goods.thingName}
          </Text>
          <Text numberOfLines={1} style={styles.note}>
            {t('orderManagement.refund.barcode', {code: barcode ?? ''})}
          </Text>
          <Text numberOfLines={1} style={styles.note}>
            {t('orderManagement.refund.goodsCode', {code: code ?? ''})}
          </Text>
          <View style={styles.amounts}>
            <Money amount={goods.originPrice?.value ?? goods.price} color={themes.$colorText} />
            <Text style={styles.note}>{`x${quantity}`}</Text>
          </View>
        </View>
      </View>
      {children}
    </Section>
  )
}
