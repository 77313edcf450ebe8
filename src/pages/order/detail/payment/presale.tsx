/*
 * Shows the bill of a presale and a section for each recorded payment. The state of the order
 * decides which parts appear, and the position in `paymentRecord` tells deposit from balance: the
 * first record takes the deposit's label and time, later ones those of the balance. The records
 * must therefore be in the order of payment.
 */
import type {TradeOrder} from '@/api/trade/order'
import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {stepOf} from '../presale/steps'
import {styles} from '../style'
import {FeeRows, Sum} from './bill'
import {OrderFacts, PaymentFacts} from './facts'
import {presaleFeesOf} from './fees'

export function PresalePayment({order}: {order: TradeOrder}) {
  const {displayStatus: status, timeline, paymentRecord, preSaleInfo, skuTotalCount} = order
  // An amount of coins other than 0 replaces the money in the summary.
  const coins = order.extraInfo?.virtualCoinAmount
  // Fees appear from step 2 on, so not while the balance is due (step 1) or after closing (step
  // -1). Payments stay hidden while the deposit is due.
  return (
    <>
      <Section>
        {stepOf(status) > 1 && <FeeRows fees={presaleFeesOf(order)} />}
        <Sum label={t('trade.order.detailPaymentSummary', {total: skuTotalCount ?? '-'})}>
          <Text style={styles.paid}>
            {coins ? t('trade.order.coins', {coins}) : formatPrice({price: order.paidAmt ?? 0})}
          </Text>
        </Sum>
        {status === 'PENDING_BALANCE' && (
          <Text style={styles.notice}>
            {t('trade.order.PaymentNotification', {time: formatDate(preSaleInfo?.balancePaymentStartTime)})}
          </Text>
        )}
      </Section>
      <Section title={t('trade.order.OrderInformation')}>
        <OrderFacts order={order} />
      </Section>
      {status !== 'PENDING_DEPOSIT' &&
        paymentRecord?.map((record, index) => (
          <Section
            key={index}
            title={
              <Text style={styles.title}>
                {t('trade.order.paymentInfo')}
                <Text style={styles.dueNow}>{t(index ? 'trade.order.finalPayment' : 'trade.order.depositStage')}</Text>
              </Text>
            }
          >
            <PaymentFacts
              record={record}
              paidTime={index ? timeline?.paidTime : timeline?.depositPaidTime}
              numberLabel={t('trade.order.paySerialNo')}
            />
          </Section>
        ))}
    </>
  )
}
