/*
 * Draws the column at the end of a line: price, tax note, quantity and, for goods sold by weight,
 * a delivered weight below the ordered one. A points order has a branch of its own with points and
 * cash, which doesn't look at `hasPrice`. For other orders a member price takes the main place,
 * and the usual price becomes the former one.
 */
import {View} from 'react-native'
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {FormerPrice} from '@/components/common/former-price'
import {Money} from '@/components/common/money'
import {PointPrice} from '@/components/common/point-price'
import {TRADE_TYPE} from '@/constants/order'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {quantityOf, shortDeliveryOf} from './facts'
import {styles} from './style'

interface Props {
  line: TradeOrderLine
  /**
   * Without an order neither the points nor the tax part applies.
   */
  order: TradeOrder | undefined
  hasPrice: boolean
}

export function Amounts({line, order, hasPrice}: Props) {
  const {displayUnitAmt: price, pointUnitAmt, taxAmt} = line.priceInfo ?? {}
  const delivered = shortDeliveryOf(line)
  const quantity = <Text style={styles.note}>{quantityOf(line)}</Text>
  if (order?.tradeType === TRADE_TYPE.points) {
    return (
      <View style={styles.amounts}>
        <PointPrice
          pointPriceType={order.pointPriceType}
          pointPrc={pointUnitAmt}
          cashPrc={price}
          size="xs"
          color={themes.$colorText}
        />
        {quantity}
      </View>
    )
  }
  // With a price of 12345.67 and a member price of 11699, `Money` gets 11699 and `FormerPrice`
  // gets both. A member price of 0 counts as none, so the usual price is shown in grey.
  return (
    <View style={styles.amounts}>
      {hasPrice &&
        (line.memberPrice ? (
          <Money amount={line.memberPrice} size={14} />
        ) : (
          <Money amount={price} size={14} color={themes.$gray} />
        ))}
      {hasPrice && !!line.memberPrice && <FormerPrice former={price} price={line.memberPrice} style={styles.note} />}
      {order?.tradeType === TRADE_TYPE.cbe && (
        <Text style={styles.note}>
          {taxAmt
            ? t('trade.preorder.table.itemTaxFee', {fee: formatPrice({price: taxAmt})})
            : t('trade.order.taxIncluded')}
        </Text>
      )}
      {quantity}
      {delivered && <Text style={styles.note}>{t('trade.order.actuallyDelivered', {qty: delivered})}</Text>}
    </View>
  )
}
