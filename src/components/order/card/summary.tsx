/*
 * Draws the row with the order's total, in a form chosen by the payment state. With no state it
 * shows only the count of goods. A paid points order shows points, with cash if some was paid, and
 * any other order shows money: the paid amount once paid, and the amount from `dueOf` before that.
 */
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {Money} from '@/components/common/money'
import {PointPrice} from '@/components/common/point-price'
import {dueOf, paymentStateOf} from '@/components/order/payment-state'
import {TRADE_TYPE} from '@/constants/order'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

/**
 * The tax is named only for a `cbe` order whose tax isn't 0 or missing. A missing count shows as a
 * dash.
 */
function labelOf({tradeType, taxAmt, skuTotalCount}: TradeOrder, isPaid: boolean) {
  const totalQuantity = skuTotalCount ?? '-'
  if (tradeType === TRADE_TYPE.cbe && taxAmt) {
    const values = {totalQuantity, taxAmt: formatPrice({price: taxAmt})}
    return t(isPaid ? 'trade.order.cbe.orderItemSummary' : 'trade.order.cbe.unpaidOrderItemSummary', values)
  }
  return t(isPaid ? 'trade.order.orderItemSummary' : 'trade.order.unpaidOrderItemSummary', {totalQuantity})
}

export function Summary({order}: {order: TradeOrder}) {
  const {tradeType, paidAmt} = order
  const state = paymentStateOf(order)
  if (!state) {
    return (
      <View style={styles.summary}>
        <Text style={styles.summaryText}>{t('trade.order.Total', {total: order.skuTotalCount ?? '-'})}</Text>
      </View>
    )
  }
  const isPaid = state === 'paid'
  // A points order that isn't paid yet fails this test and shows its `dueOf` amount as money.
  const isInPoints = isPaid && tradeType === TRADE_TYPE.points
  return (
    <View style={styles.summary}>
      <Text style={styles.summaryText}>{isInPoints ? t('trade.order.totalSummary') : labelOf(order, isPaid)}: </Text>
      {isInPoints ? (
        <PointPrice
          pointPriceType={paidAmt ? 'POINT_CASH' : 'POINT'}
          pointPrc={order.actualNeedPayPoints ?? 0}
          cashPrc={paidAmt}
          size="xs"
        />
      ) : (
        <Money amount={isPaid ? (paidAmt ?? 0) : dueOf(order)} />
      )}
    </View>
  )
}
