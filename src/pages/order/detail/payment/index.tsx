/*
 * Shows the bill and the facts of an order that isn't paid in presale stages. `paymentStateOf`
 * decides whether the amounts come from what was paid or from what is still due, and the trade
 * type decides whether they appear as points with money or as money alone. `sumOf` feeds both the
 * total and the choice of the point format, so these two agree.
 */
import type {TradeOrder} from '@/api/trade/order'
import {InfoRow} from '@/components/common/info-row'
import {Money} from '@/components/common/money'
import {PointPrice} from '@/components/common/point-price'
import {Section} from '@/components/common/section'
import {dueOf, paymentStateOf} from '@/components/order/payment-state'
import {TRADE_TYPE} from '@/constants/order'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {kindOf} from '../kind'
import {styles} from '../style'
import {FeeRows, Sum} from './bill'
import {OrderFacts, PaymentFacts} from './facts'
import {feesOf} from './fees'

/**
 * The stock-out refund is a row of its own because `feesOf` doesn't contain it. While a payment is
 * due, the row for `thirdAmt` shows what is left to pay instead.
 */
export function Payment({order}: {order: TradeOrder}) {
  const {orderCode, timeline, paymentRecord, ebaoAmt, thirdAmt, stockOutRefundAmt} = order
  // Without an order code nothing is shown, not even the prices.
  if (!orderCode) return null
  // Both are needed: an order paid wholly by gift card has a time of payment but no money, and so
  // no channel or serial number to show.
  const hasPaidMoney = !!timeline?.paidTime && !!order.paidAmt
  return (
    <>
      <Section>
        <InfoRow label={t('trade.order.TotalPrice')} value={<GoodsPrice order={order} />} />
        <FeeRows fees={feesOf(order)} />
        {!!stockOutRefundAmt && (
          <InfoRow label={t('trade.order.refundAmount')} value={formatPrice({price: -stockOutRefundAmt})} />
        )}
        <Total order={order} />
      </Section>
      <Section title={t('trade.order.OrderInformation')}>
        <OrderFacts order={order} />
        {ebaoAmt != null && <InfoRow label={t('trade.order.ebaoAmt')} value={formatPrice({price: ebaoAmt})} />}
        {thirdAmt != null &&
          (paymentStateOf(order) === 'due' ? (
            <InfoRow label={t('trade.insurance.leftToPay')} value={formatPrice({price: dueOf(order)})} />
          ) : (
            <InfoRow label={t('trade.order.thirdAmt')} value={formatPrice({price: thirdAmt})} />
          ))}
        {hasPaidMoney && (
          <PaymentFacts
            record={paymentRecord?.[0]}
            paidTime={timeline.paidTime}
            numberLabel={t('trade.order.paymentNumber')}
          />
        )}
        {!!timeline?.fulfilledTime && (
          <InfoRow label={t('trade.order.fulfillTime')} value={formatDate(timeline.fulfilledTime)} />
        )}
      </Section>
    </>
  )
}

const isFromPointsMall = ({tradeType}: TradeOrder) => tradeType === TRADE_TYPE.points

const isPaid = (order: TradeOrder) => paymentStateOf(order) === 'paid'

/** The part that is paid in money rather than points. */
const sumOf = (order: TradeOrder) => (isPaid(order) ? (order.paidAmt ?? 0) : order.needPayAmt)

/**
 * A sum of 0 or a missing one means that points alone pay, so no amount of money is shown beside
 * them.
 */
const priceTypeOf = (order: TradeOrder) => (sumOf(order) ? 'POINT_CASH' : 'POINT')

function GoodsPrice({order}: {order: TradeOrder}) {
  const {needPaySkuAmt, skuAmt, displaySkuAmt, actualNeedPayPoints} = order
  if (isFromPointsMall(order)) {
    return (
      <PointPrice
        pointPriceType={priceTypeOf(order)}
        pointPrc={actualNeedPayPoints ?? 0}
        cashPrc={isPaid(order) ? skuAmt : needPaySkuAmt}
        size="sm"
        sameSize
        color={themes.$colorText}
      />
    )
  }
  // For a group order, the price to pay for the goods replaces the displayed one.
  const price = kindOf(order).isGroup ? needPaySkuAmt : displaySkuAmt
  return <Text style={styles.amount}>{formatPrice({price})}</Text>
}

function Total({order}: {order: TradeOrder}) {
  const sum = sumOf(order)
  if (isFromPointsMall(order)) {
    return (
      <Sum label={t('trade.order.totalSummary')}>
        <PointPrice
          pointPriceType={priceTypeOf(order)}
          pointPrc={order.actualNeedPayPoints ?? 0}
          cashPrc={sum}
          size="xs"
        />
      </Sum>
    )
  }
  // A paid order with a sum of 0 keeps the neutral label: ¥12.50 is called paid, ¥0.00 only a
  // total.
  return (
    <Sum label={t(isPaid(order) && sum !== 0 ? 'trade.order.actualPaid' : 'trade.order.totalAmount')}>
      <Money amount={sum} size={20} />
    </Sum>
  )
}
