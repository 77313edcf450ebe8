/*
 * Draws one purchase in the list as a card with the store, the day, some pictures, the total and
 * the order number. A press on the pictures hands the record to the detail page, which therefore
 * doesn't have to load it.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {ConsumptionRecord} from '@/api/trade/consumption'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {StoreInvoice} from '@/pages/order/shared/store-invoice'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

/**
 * Four pictures of 48 with gaps of 6 take 4 × 48 + 3 × 6 = 210, which leaves room for the quantity
 * beside them.
 */
const MOST_PICTURES = 4

export const Purchase = memo(function Purchase({purchase}: {purchase: ConsumptionRecord}) {
  // The three fields taken out here don't travel with `sale`, so the detail page can't count on
  // the day, the quantity or the pictures.
  const {useDay, goodsQty, pictureList, ...sale} = purchase
  // A purchase without pictures gets one `null`, drawn as a single image with an empty address.
  // The link thus still has something to press.
  const pictures = pictureList?.length ? pictureList.slice(0, MOST_PICTURES) : [null]
  return (
    <Section title={sale.chainName} extra={useDay?.slice(0, 10)}>
      <View style={styles.row}>
        <Touchable
          role="link"
          aria-label={`${t('trade.consumption.details')} ${sale.orderSn ?? ''}`}
          style={styles.pictures}
          onPress={() => NavigationService.navigate('ConsumptionDetail', {sale})}
        >
          {pictures.map((src, place) => (
            // Two pictures can have the same address, so it can't be the key.
            <ProductImage key={place} src={src ?? ''} size={48} style={styles.picture} />
          ))}
        </Touchable>
        <Text style={styles.text}>{t('trade.consumption.quantity', {quantity: goodsQty ?? 0})}</Text>
      </View>
      <View style={[styles.row, styles.facts]}>
        <Text style={styles.total}>{t('trade.consumption.total', {amount: formatPrice({price: sale.realmoney})})}</Text>
        <Text style={styles.text}>{t('trade.consumption.number', {number: sale.orderSn ?? '-'})}</Text>
      </View>
      <StoreInvoice sale={sale} style={styles.invoice} />
    </Section>
  )
})
