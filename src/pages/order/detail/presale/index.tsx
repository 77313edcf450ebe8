/*
 * Three sections that only presales show: the progress, the two amounts and the promised time of
 * shipping. Each checks the kind and state of the order itself and returns null if it doesn't
 * apply, so the page can render them for any order.
 */
import type {TradeOrder} from '@/api/trade/order'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {ProgressSteps} from '@/components/order/progress-steps'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {kindOf} from '../kind'
import {styles} from '../style'
import {hasSteps, stepOf} from './steps'

interface Props {
  order: TradeOrder
}

export function PresaleSteps({order}: Props) {
  // Without a timeline the steps still appear, just with no times to format.
  const {depositPaidTime, balancePaidTime, fulfilledTime} = order.timeline ?? {}
  if (!kindOf(order).hasPresaleSteps || !hasSteps(order.displayStatus)) return null
  return (
    <Section>
      <ProgressSteps
        current={stepOf(order.displayStatus)}
        steps={[
          {title: t('trade.order.payDeposit'), description: formatDate(depositPaidTime)},
          {title: t('trade.order.PayBalance'), description: formatDate(balancePaidTime)},
          {title: t('trade.order.MerchantDelivery'), description: formatDate(fulfilledTime)},
        ]}
      />
    </Section>
  )
}

export function PresaleStages({order}: Props) {
  const {preSaleAmount: deposit, balanceSaleAmount: balance} = order.preSaleInfo ?? {}
  // One amount is enough for the section. A stage without an amount, or with 0, is left out below.
  if (!kindOf(order).isPresale || !(deposit || balance)) return null
  // `dueIn` is the state in which this stage has to be paid, and only then is its amount
  // highlighted.
  const stage = (label: string, price: typeof deposit, dueIn: string) =>
    !!price && (
      <InfoRow label={label} value={formatPrice({price})} valueStyle={order.displayStatus === dueIn && styles.dueNow} />
    )
  return (
    <Section>
      {stage(t('trade.order.presaleStage1Tip'), deposit, 'PENDING_DEPOSIT')}
      {stage(t('trade.order.presaleStage2Tip'), balance, 'PENDING_BALANCE')}
    </Section>
  )
}

export function ShippingTime({order}: Props) {
  // The promise matters only between the payment and the delivery.
  if (!kindOf(order).isPresale || order.displayStatus !== 'UN_DELIVERY') return null
  return (
    <Section>
      <InfoRow label={t('trade.order.detail.presaleTime')} value={shippingText(order.preSaleInfo)} />
    </Section>
  )
}

function shippingText(presale: TradeOrder['preSaleInfo']) {
  const {deliveryTimeType, deliveryTimeLimitDict, absoluteTime} = presale ?? {}
  // A missing number of days leaves a gap in the text rather than the word "undefined".
  const days = presale?.relativeDay ?? ''
  if (deliveryTimeType === 'ABSOLUTE_TIME') {
    return t('trade.order.detail.presaleDeliveryAbsoluteTime', {endTime: formatDate(absoluteTime)})
  }
  // An unknown type gives no text, but the row with its label stays.
  if (deliveryTimeType !== 'RELATIVE_TIME') return undefined
  // LATEST promises shipping within the days, as in 最晚7天内发货 for 7. Any other value gives the
  // wording for the earliest time.
  return deliveryTimeLimitDict === 'LATEST'
    ? t('trade.order.presaleDeliveryLatest', {days})
    : t('trade.order.detail.presaleEarliest', {days})
}
