/*
 * Recognises orders paid as deposit and balance, and draws their two stages as well as a tip on
 * payment and shipping times. The stages need a deposit presale, while the tip takes any presale
 * information on the first line of the first order.
 */
import {View} from 'react-native'
import type {CalculatedOrder, PresaleInfo} from '@/api/trade/checkout'
import {InfoRow} from '@/components/common/info-row'
import {CAMPAIGN_SUB_TYPE, PRESALE_TYPE} from '@/constants/campaign'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {useCheckout} from '../context'
import {amount} from '../amounts'
import {styles} from './style'

/** The presale of an order that is paid in two steps. Undefined for all other orders. */
export function depositPresaleOf(order: CalculatedOrder | undefined) {
  // Only the first line is looked at, so the result holds for the whole order only if a presale
  // isn't mixed with other goods behind it.
  const line = order?.renderTradeOrderLineRspVOList?.[0]
  const presale = line?.campaignSubType === CAMPAIGN_SUB_TYPE.presale ? line.preSaleInfoTO : null
  return presale?.preSaleEventType === PRESALE_TYPE.deposit ? presale : null
}

/**
 * Both stages always show. isBalance only decides which one is highlighted as due now: the deposit
 * at first, the balance when the buyer comes back to pay the rest.
 */
export function PresaleStages({presale}: {presale: PresaleInfo}) {
  const {isBalance} = useCheckout().params
  const {preSaleAmount: deposit, balanceSaleAmount: balance} = presale
  return (
    <>
      <InfoRow
        label={t('trade.preorder.table.presaleStageOneLabel')}
        value={t('order.presaleStage.goodsDeposit', {amount: amount(deposit)})}
        valueStyle={!isBalance && styles.dueNow}
      />
      <InfoRow
        label={t('trade.preorder.table.presaleStageTwoLabel')}
        value={t('order.presaleStage.goodsLastPay', {amount: amount(balance)})}
        valueStyle={isBalance && styles.dueNow}
      />
    </>
  )
}

export function PresaleTip() {
  const {visible, orders} = useCheckout()
  const presale = orders[0]?.renderTradeOrderLineRspVOList?.[0]?.preSaleInfoTO
  // Without this check an empty tip box would remain when neither the balance time nor the
  // shipping time may be shown.
  if (!presale || !(visible.canShowBalanceTime || visible.shipTimeVisible)) return null
  return (
    <View style={styles.tip}>
      {visible.canShowBalanceTime && (
        <Text style={styles.tipText}>
          {t('trade.preorder.table.balancePayTip', {beginDate: formatDate(presale.balancePaymentStartTime)})}
        </Text>
      )}
      {visible.canShowBalanceTime && !!presale.balancePaymentEndTime && (
        <Text style={styles.tipText}>
          {t('trade.order.presaleBalanceEndTime', {endTime: formatDate(presale.balancePaymentEndTime)})}
        </Text>
      )}
      {visible.shipTimeVisible && (
        <Text style={styles.tipText}>
          {t('trade.preorder.presale.ship.time')}
          {shipTimeText(presale)}
        </Text>
      )}
    </View>
  )
}

/**
 * Words the shipping time as a date or as a number of days.
 */
function shipTimeText({deliveryTimeType, deliveryTimeLimitDict, relativeDay: days, absoluteTime}: PresaleInfo) {
  // Any type but the relative one, even a missing one, is read as a fixed date.
  if (deliveryTimeType !== 'RELATIVE_TIME') {
    return t('trade.preorder.presale.ship.time.absolute.value', {date: formatDate(absoluteTime)})
  }
  // Here too the second wording is the fallback, for any limit other than LATEST.
  return deliveryTimeLimitDict === 'LATEST'
    ? t('trade.preorder.presale.ship.time.latest', {days})
    : t('trade.preorder.presale.ship.time.earliest', {days})
}
